namespace Zorvex.CorranCustomer.UI;

/// <summary>Reads the waivers for a player who has just signed up.</summary>
public sealed class OnRegistrationGetWaiversCommand : ArenaWaiversCommand<ProfileRegistrationSceneController>;
