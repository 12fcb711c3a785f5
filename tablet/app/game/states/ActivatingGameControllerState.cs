using Engine;
using Trevano;
using Trevano.Core;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer;

/// <summary>Asks the arena for its games.</summary>
public sealed class ActivatingGameControllerState : ActiveGameControllerState
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Logger.Log(AppLogChannel.GameController, "Activating");
        GamesEndpoint.GetPreviousGame().AddListener(new AsyncListener<ActiveGameDto?>(OnPreviousGameReceived, ReloadGame));
    }

    private void OnPreviousGameReceived(ActiveGameDto? game)
    {
        Guard(() => Controller.UpdatePreviousGame(game, Clock.Now));
        ReloadGame();
    }
}
