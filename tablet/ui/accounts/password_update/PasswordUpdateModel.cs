namespace Zorvex.CorranCustomer.UI;

/// <summary>How far a player has come with the change of his password.</summary>
public sealed class PasswordUpdateModel(string login)
{
    public string Login { get; } = login;

    /// <summary>The new PIN as first typed; the cloud may not know it.</summary>
    public string Pin { get; set; } = "";

    /// <summary>The first PIN that was sent in vain as far as the tablet knows. The cloud may have saved it all the same.</summary>
    public string? UnconfirmedPin { get; set; }

    /// <summary>Holds the old password once that is accepted, and the PIN once that is saved.</summary>
    public PlayerCredential.Password Credential { get; set; } = null!;
}
