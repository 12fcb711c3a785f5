namespace Zorvex.CorranCustomer;

/// <summary>The base of the game controller's states.</summary>
public abstract class AbstractGameControllerState : GameControllerCommand;
