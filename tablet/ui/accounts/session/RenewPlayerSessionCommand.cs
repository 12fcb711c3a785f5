using Trevano.Core;
using Zorvex.CorranCustomer.GlobalServer;
using Zorvex.Network.Cloud;
using Zorvex.Network.RestClient;

namespace Zorvex.CorranCustomer.UI;

/// <summary>
/// Gives the cloud session back to a player after the tablet has used it as the terminal. Started with his
/// <see cref="PlayerCredential"/>, it always succeeds: without a new token, as for a code that is good once, he keeps his former one.
/// </summary>
public sealed class RenewPlayerSessionCommand : StateCommand
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        var credential = (PlayerCredential)args[0]!;
        var cloud = GlobalServerSecurityController.Instance;
        // a new token replaces this one
        cloud.Client.SetAccessToken(credential.AccessToken);
        switch (credential)
        {
            case PlayerCredential.Password password:
                Run<GlobalServerAuthenticateCommand>(Finish, Finish, password.Username, password.Pin);
                break;
            case PlayerCredential.QrCode code:
                FinishAfter(cloud.VelkanClient.AuthorizeViaSigninCode(code.SigningQrCode));
                break;
            case PlayerCredential.Card card:
                FinishAfter(cloud.VelkanClient.AuthorizeViaBarcode(card.Barcode));
                break;
        }
    }

    private void FinishAfter(IWebCall<GetAccessTokenResponse> grant) => When(grant, _ => FinishCommand(true));

    private void Finish(Command grant) => FinishCommand(true);
}
