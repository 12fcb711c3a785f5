namespace Zorvex.CorranCustomer.UI;

/// <summary>Reads the waivers for a player who has just signed in.</summary>
public sealed class GetActiveArenaWaiversCommand : ArenaWaiversCommand<LoginSceneController>;
