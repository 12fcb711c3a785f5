/*
 * Shows the leaderboard of a continuous game. On start it hands its model to the controller,
 * reveals the arcade view and draws the ranking; after that a changed player leads to a full
 * redraw, but only if he is in a finished state.
 */
using System.Linq;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Ranks the players of a continuous game anew whenever one of them finishes.</summary>
public sealed class ArcadeLeaderboardScoreboardReadyState : ScoreboardSceneCommand<LeaderboardScoreboardSceneController>
{
    private readonly ArcadeLeaderboardScoreboardSceneModel _model = new(Scoreboard);

    private LeaderboardScoreboardSceneView View => Controller.View;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Controller.Model = _model;
        View.Arcade.Host.Active = true;
        ShowNameAndClock(View, _model);
        ListenToBack(View.BackButton);
        ListenToPlayers(OnPlayerChanged);
        ShowPlayers();
    }

    private void OnPlayerChanged(ActiveGamePlayerInfo player)
    {
        if (player.GetCurrentState().IsFinished()) ShowPlayers();
    }

    private void ShowPlayers()
    {
        var (players, arcade) = (_model.GetTopPlayers(), View.Arcade);
        // The cut goes by rank, so nobody appears twice: with 5 top views and 8 ranked players,
        // the last 3 go below, latest finish first. Whoever plays again has no finish time, and
        // null sorts last here.
        var others = players.Skip(arcade.TopFivePlayerViews.Count).OrderByDescending(static row => row.FinishedTimeInTicks).ToList();
        View.ShowCount(players.Count);
        arcade.TopFivePlayerViews.ShowEach(players, static (row, player) => row.SetModelImmediately(player));
        arcade.LatestPlayersHeader.Active = others.Count > 0;
        arcade.OtherPlayerViews.ShowEach(others, static (row, player) => row.SetModelImmediately(player));
    }
}
