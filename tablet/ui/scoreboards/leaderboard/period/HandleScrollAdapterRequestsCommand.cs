using Trevano.Core;
using Zorvex.CorranCustomer.UI.Components;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Gives the list the pages that it asks for. A page that fails is asked for again.</summary>
public sealed class HandleScrollAdapterRequestsCommand : DateLeaderboardCommand
{
    private readonly Lifetime _request = new();

    private LeaderboardScrollAdapter Rows => View.ScrollAdapter;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        AtRelease(_request.End);
        Rows.Init(Model.FetchedItemsCount, LeaderboardModel.RowsAtScreenAllowed, Model.AutoScrollEnabled);
        // the first page is here already, and its rows ask for the second
        Listen(Rows.FetchingRequested, LoadPage);
        // a copy: the list adds the later pages to what it is given
        Rows.CompleteFetching([.. Model.PlayersData]);
    }

    private void LoadPage(FetchingRequestedEvent rows)
    {
        var page = new LoadLeaderboardDataCommand.Parameters(
            rows.StartIndex, rows.EndIndex, Model.EndPeriodDate, Model.CurrentScoreboardType);
        View.ShowLoading();
        Request(page);
    }

    private void Request(LoadLeaderboardDataCommand.Parameters page)
    {
        _request.Clear();
        _request.Own(ExecuteOn<HandleLoadingLeaderboardDataRequestCommand>(Host, page), OnPageLoaded, _ => OnPageFailed(page));
    }

    private void OnPageLoaded(HandleLoadingLeaderboardDataRequestCommand request)
    {
        // before the rows go in, since they may ask for the next page
        View.Loader.Active = View.LoadFailed.Active = false;
        if (request.PlayersData.Count > 0) Rows.CompleteFetching(request.PlayersData);
        else View.ShowLoadEnded(success: true);
    }

    private void OnPageFailed(LoadLeaderboardDataCommand.Parameters page)
    {
        View.ShowLoadEnded(success: false);
        _request.AtEnd(StartRoutine(RepeatedRequest.AfterPause(() => Request(page))).Stop);
    }
}
