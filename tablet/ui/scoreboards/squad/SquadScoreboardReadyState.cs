/*
 * Carries the game's player news into the model and redraws what depends on it. Once the
 * subscription stands, the players are loaded anew and the plates rebuilt; a failed load is tried
 * again after a pause. Single changes then update the plates' models in place.
 */
using Zorvex.CorranCustomer.UI.Components;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Keeps the plates and the total up with the game.</summary>
public sealed class SquadScoreboardReadyState : SquadScoreboardCommand
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        var news = Host.Add<PlayerChangeEventController>();
        AtRelease(() => news.Destroy());
        // Listened to before Register is called, so that even a prompt confirmation leads to the
        // catch-up.
        Listen(news.Subscribed, CatchUp);
        news.Register(PlayersId);
        Listen(news.OnPlayerChanged, OnPlayerChanged);
        Listen(news.OnPlayerRemovedFromGame, Model.RemovePlayer);
        Listen(news.OnPlayerAddedToGame, Model.RestorePlayer);
    }

    /// <summary>What happened between the load and the subscription was not notified.</summary>
    private void CatchUp() =>
        Run<LoadPlayersDataInGameCommand>(OnCaughtUp, _ => StartRoutine(RepeatedRequest.AfterPause(CatchUp)), PlayersId);

    private void OnCaughtUp(LoadPlayersDataInGameCommand game)
    {
        Model.SetPlayersModels(game.PlayersData);
        ShowPlates();
    }

    private void OnPlayerChanged(PlayerGameEntityDto player)
    {
        Model.UpdatePlayersData(player);
        // Score is read after the update, so the pulse runs to the new total.
        View.SquadScore.PulseTo(Model.Score);
    }
}
