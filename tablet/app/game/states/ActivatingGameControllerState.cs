/*
 * Asks for the previous game first, and for the active one as soon as that request is answered or
 * reports a failure.
 */
using Engine;
using Trevano;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer;

/// <summary>Asks the arena for its games.</summary>
public sealed class ActivatingGameControllerState : ActiveGameControllerState
{
    private bool _isGameRequested;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Logger.Log(AppLogChannel.GameController, "Activating");
        // the active game does not wait for a second attempt
        Controller.KeepPreviousGameRequest(RepeatedRequest.Send(GamesEndpoint.GetPreviousGame, OnPreviousGameReceived, GoOn));
    }

    private void OnPreviousGameReceived(ActiveGameDto? game)
    {
        // Guard logs a bad record instead of throwing, so the active game is still asked for.
        Guard(() => Controller.UpdatePreviousGame(game, Clock.RealTime));
        GoOn();
    }

    private void GoOn()
    {
        // A failure and a later answer can both lead here; only the first may ask.
        if (!IsRunning || _isGameRequested) return;
        _isGameRequested = true;
        ReloadGame();
    }
}
