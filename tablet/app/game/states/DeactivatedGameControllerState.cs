/*
 * Hands the controller null in place of the previous-game request that the activating state left
 * there, then clears the game.
 */
using Trevano;

namespace Zorvex.CorranCustomer;

/// <summary>No screen needs the game.</summary>
public sealed class DeactivatedGameControllerState : AbstractGameControllerState
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Logger.Log(AppLogChannel.GameController, "Deactivated");
        Controller.KeepPreviousGameRequest(null);
        Controller.ClearGame();
    }
}
