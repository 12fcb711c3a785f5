namespace Zorvex.CorranCustomer.UI;

/// <summary>The rules of a game being set up.</summary>
public sealed class GameLobbyModel;
