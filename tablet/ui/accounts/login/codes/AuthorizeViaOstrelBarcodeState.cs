using Zorvex.CorranCustomer.GlobalServer;
using Zorvex.Network.RestClient;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Signs a player in with a partner's card.</summary>
public sealed class AuthorizeViaOstrelBarcodeState : AuthorizeViaCodeState
{
    private InputParams _card = null!;

    /// <param name="Barcode">As it was scanned.</param>
    /// <param name="IsRequiredRegistration">A card that the cloud does not know may be given an account.</param>
    public sealed record InputParams(string Barcode, bool IsRequiredRegistration) : RecordWithSecret;

    protected override string UserNotFoundDescription => "User not found by specified barcode";

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        _card = (InputParams)args[0]!;
        Authorize(GlobalServerSecurityController.Instance.VelkanClient.AuthorizeViaBarcode(_card.Barcode));
    }

    protected override PlayerCredential MakeCredential(string accessToken) => new PlayerCredential.Card(_card.Barcode, accessToken);

    protected override void OnRefused(bool isUserNotFound)
    {
        if (isUserNotFound && _card.IsRequiredRegistration) StateMachine.ApplyState<RegisterVelkanOstrelAccountState>(_card.Barcode);
        else ReturnToStart("Unable to authorize Velkan via barcode");
    }
}
