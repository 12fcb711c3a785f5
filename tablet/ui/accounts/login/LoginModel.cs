namespace Zorvex.CorranCustomer.UI;

/// <summary>What the sign-in screen knows of who stands before it.</summary>
public sealed class LoginModel
{
    /// <summary>The player's login, once the cloud has said how it is protected.</summary>
    public string? UserLogin { get; set; }

    /// <summary>The PIN that the cloud accepted for that login.</summary>
    public string? Pin { get; set; }
}
