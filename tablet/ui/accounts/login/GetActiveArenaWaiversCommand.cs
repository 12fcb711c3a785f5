using Zorvex.CorranCustomer.GlobalServer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Reads the waivers for a player who has just signed in, with a PIN or with the code that is the second argument.</summary>
public sealed class GetActiveArenaWaiversCommand : ArenaWaiversCommand<LoginSceneController>
{
    private string? _signingQrCode;

    protected override void OnStart(object?[] args)
    {
        _signingQrCode = (string?)args[1];
        base.OnStart(args);
    }

    protected override void HideLoading() => Controller.View.LoadingFader.Active = false;

    protected override void SignInAgain()
    {
        if (_signingQrCode is null) SignInAgain(Controller.Model.UserLogin, Controller.Model.Pin);
        else When(GlobalServerSecurityController.Instance.VelkanClient.AuthorizeViaSigninCode(_signingQrCode), _ => Finish());
    }
}
