/*
 * Clears the game under Guard, so an exception there is logged and the state goes on.
 */
namespace Zorvex.CorranCustomer;

/// <summary>The arena runs no game.</summary>
public sealed class NoActiveGameState : ActiveGameControllerState
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Guard(Controller.ClearGame);
    }
}
