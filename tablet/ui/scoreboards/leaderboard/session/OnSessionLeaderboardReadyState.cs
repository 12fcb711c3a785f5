/*
 * Sizes the list for all the ranked rows, hands them over in one go and then ends the loading
 * display.
 */
namespace Zorvex.CorranCustomer.UI;

/// <summary>Shows the whole session as one page.</summary>
public sealed class OnSessionLeaderboardReadyState : OnSessionLeaderboardState
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        View.ScrollAdapter.Init(Model.PlayersData.Count, LeaderboardModel.RowsAtScreenAllowed, Model.AutoScrollEnabled);
        // A new list, so the adapter does not work on the model's own.
        View.ScrollAdapter.CompleteFetching([.. Model.PlayersData]);
        View.ShowLoadEnded(success: true);
    }
}
