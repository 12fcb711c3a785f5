using Engine;

namespace Zorvex.CorranCustomer.UI;

/// <summary>What a new player has said of himself so far.</summary>
public sealed class ProfileRegistrationModel
{
    public int RegisteredUserId { get; set; }
    public string Login { get; set; } = "";
    public string Email { get; set; } = "";
    public string Pin { get; set; } = "";
    public string PinVerification { get; set; } = "";

    /// <summary>Null unless he chose one.</summary>
    public Sprite? Picture { get; set; }
}
