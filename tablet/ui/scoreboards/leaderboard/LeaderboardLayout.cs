/*
 * Builds the scene of the session and period leaderboards, with the list, the empty notice and the
 * failure notice layered in one place. The loader and both notices start hidden, and the view's
 * ShowLoading and ShowLoadEnded switch them.
 */
using Engine;
using Engine.UI;
using static Engine.UI.Kit;
using static Zorvex.CorranCustomer.UI.ScoreboardKit;

namespace Zorvex.CorranCustomer.UI;

internal static class LeaderboardLayout
{
    /// <summary>
    /// Ten rows of 121 and 9 gaps of 10 make 1300 in all.
    /// </summary>
    private const float RowHeight = 121, RowGap = 10, LoaderSize = 64;

    [Scene("Leaderboard")]
    private static SceneObject Leaderboard()
    {
        var view = new LeaderboardView();
        var list = BoardList(LeaderboardModel.RowsAtScreenAllowed, RowHeight, RowGap);
        view.ScrollAdapter = list.Host.Add<LeaderboardScrollAdapter>();
        var period = Row(Space.M, view.Loader = Spinner(LoaderSize).Hidden(), view.SelectedDate = Title("").In(Theme.MutedText));
        return Screen<LeaderboardController>(c => c.View = view,
            Board(view, period,
                RankingRow.Titles(),
                Layers(
                    Column(0, list),
                    view.NoPlayers = Empty(Icon.Trophy, "Nobody has played yet").Hidden(),
                    view.LoadFailed = Empty(Icon.Warning, LoadLeaderboardDataCommand.DefaultError).Hidden()).Fill())).With(view);
    }
}
