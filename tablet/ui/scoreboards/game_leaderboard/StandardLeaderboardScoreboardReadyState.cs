/*
 * Shows the ranking of a finished game as one list. On start it hands its model to the controller,
 * reveals the list and fills it, and it fills it again when the game state changes to a finished
 * one.
 */
using System.Linq;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Ranks everybody once the game is over.</summary>
public sealed class StandardLeaderboardScoreboardReadyState : ScoreboardSceneCommand<LeaderboardScoreboardSceneController>
{
    private const int RowsAtScreen = StandardLeaderboardScoreboardSceneModel.PlayerItemsAtScreenAllowed;

    private readonly StandardLeaderboardScoreboardSceneModel _model = new(Scoreboard);

    private LeaderboardScoreboardSceneView View => Controller.View;
    private LeaderbordScoreboardScrollRectAdapter Rows => View.Standard.StandartScrollRectAdapter;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Controller.Model = _model;
        View.Standard.Host.Active = true;
        View.GameTitle.Value = _model.GameName;
        ListenToBack(View.BackButton);
        Listen(GameController.ChangedGameState, OnChangedGameState);
        // With no finished game the model gives no players, so this draws the empty notice until a
        // game ends.
        ShowPlayers();
        WatchLink();
        if (Scoreboard.ShowAutoScroll) StartRoutine(AutoScroll.Of(RowsAtScreen, Rows.List));
    }

    private void OnChangedGameState(GameStateDto state)
    {
        if (state.IsFinished()) ShowPlayers();
    }

    private void ShowPlayers()
    {
        var players = _model.GetTopPlayers();
        View.ShowCount(players.Count);
        // Of 21 players, only the first 13 become rows when auto-scroll is off, while the count
        // above still says 21.
        Rows.AddItems(Scoreboard.ShowAutoScroll ? players : players.Take(RowsAtScreen));
    }
}
