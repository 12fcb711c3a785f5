using Zorvex.Network.RestClient;

namespace Zorvex.CorranCustomer.UI;

/// <summary>
/// What the cloud last accepted from the player at the kiosk, with the token that it gave for it. Make one only from a granted
/// sign-in, never from what stands in a field: <see cref="RenewPlayerSessionCommand"/> signs in whomever it names.
/// </summary>
public abstract record PlayerCredential(string AccessToken) : RecordWithSecret
{
    /// <summary>A login with its PIN, or with its password of letters.</summary>
    public sealed record Password(string Username, string Pin, string AccessToken) : PlayerCredential(AccessToken);

    /// <summary>The sign-in code out of the player's own QR code.</summary>
    public sealed record QrCode(string SigningQrCode, string AccessToken) : PlayerCredential(AccessToken);

    /// <summary>A partner's card.</summary>
    public sealed record Card(string Barcode, string AccessToken) : PlayerCredential(AccessToken);
}
