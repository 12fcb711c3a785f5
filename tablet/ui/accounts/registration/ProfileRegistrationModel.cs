using Engine;
using Zorvex.Network.Cloud.Velkan;

namespace Zorvex.CorranCustomer.UI;

/// <summary>What a new player has said of himself so far.</summary>
public sealed class ProfileRegistrationModel
{
    /// <summary>0 when the cloud's answer was lost.</summary>
    public int RegisteredUserId { get; set; }

    /// <summary>Asked for an account, and was not answered: the account may exist.</summary>
    public RegisterAccountRequest? Unanswered { get; set; }
    public string Login { get; set; } = "";
    public string Email { get; set; } = "";
    public string Pin { get; set; } = "";
    public string PinVerification { get; set; } = "";

    /// <summary>Null unless he chose one.</summary>
    public Sprite? Picture { get; set; }
}
