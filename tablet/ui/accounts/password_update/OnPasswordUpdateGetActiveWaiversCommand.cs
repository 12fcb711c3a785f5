namespace Zorvex.CorranCustomer.UI;

/// <summary>Reads the waivers for a player who has set a PIN, or kept his password.</summary>
public sealed class OnPasswordUpdateGetActiveWaiversCommand : ArenaWaiversCommand<PasswordUpdateController>;
