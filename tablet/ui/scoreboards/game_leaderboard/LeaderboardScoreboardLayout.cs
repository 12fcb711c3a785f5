/*
 * Builds the scene of the game leaderboard: the player count and column titles over three layers,
 * which are the standard list, the arcade rows and the empty notice. All three start hidden; the
 * state applied by the controller reveals one ranking, and ShowCount switches the notice. The view
 * collects the parts during building, and the controller and its states reach them through it.
 */
using Engine;
using Engine.UI;
using static Engine.UI.Kit;
using static Zorvex.CorranCustomer.UI.ScoreboardKit;

namespace Zorvex.CorranCustomer.UI;

internal static class LeaderboardScoreboardLayout
{
    /// <summary>
    /// TopRows also sets where the arcade state cuts its ranking, since that skips as many players
    /// as there are top views.
    /// </summary>
    private const int TopRows = 5, LatestRows = 4;
    /// <summary>
    /// The arcade column adds up to 5 × 148 + 86 + 4 × 96 = 1210, and 9 gaps of 10 make it 1300.
    /// </summary>
    private const float RowHeight = 93, TopRowHeight = 148, LatestRowHeight = 96, ArcadeGap = 10, HeadingHeight = 86;

    [Scene("LeaderboardScoreboard")]
    private static SceneObject LeaderboardScoreboard()
    {
        var view = new LeaderboardScoreboardSceneView();
        var count = Row(Space.S,
            Sign(Icon.Players, 64, Theme.MutedText), Heading("Players").In(Theme.MutedText), view.PlayersCount = Display(""));
        return Screen<LeaderboardScoreboardSceneController>(c => c.View = view,
            Board(view, count,
                RankingRow.Titles(),
                Layers(
                    view.Standard = Standard().Hidden(),
                    view.Arcade = Arcade().Hidden(),
                    view.NoPlayers = Empty(Icon.Trophy, "Nobody has finished yet").Hidden()).Fill())).With(view);
    }

    private static StandardLeaderboardView Standard()
    {
        // The row count is the same constant by which the ready state cuts the ranking when
        // auto-scroll is off.
        var list = BoardList(StandardLeaderboardScoreboardSceneModel.PlayerItemsAtScreenAllowed, RowHeight, Space.Xs);
        var rows = list.Host.Add<LeaderbordScoreboardScrollRectAdapter>();
        return Column(0, list).Add(new StandardLeaderboardView { StandartScrollRectAdapter = rows });
    }

    private static ArcadeLeaderboardView Arcade()
    {
        var view = new ArcadeLeaderboardView
        {
            TopFivePlayerViews = Several(TopRows, static () => LeaderbordPlayerItemView.Make(TopRowHeight).Hidden()),
            LatestPlayersHeader = Row(Space.S, Sign(Icon.Clock, Measure.IconM, Theme.MutedText), Heading("Latest players"))
                .Padded(new Padding(0, Space.S, 0, 0)).High(HeadingHeight).Hidden(),
            OtherPlayerViews = Several(LatestRows, static () => LeaderbordPlayerItemView.Make(LatestRowHeight).Hidden()),
        };
        return Column(ArcadeGap, [.. view.TopFivePlayerViews, view.LatestPlayersHeader, .. view.OtherPlayerViews]).Add(view);
    }
}
