namespace Zorvex.CorranCustomer.UI;

/// <summary>What the sign-in screen knows of who stands before it.</summary>
public sealed class LoginModel
{
    /// <summary>The player's login, once the cloud has said how it is protected.</summary>
    public string? UserLogin { get; set; }
}
