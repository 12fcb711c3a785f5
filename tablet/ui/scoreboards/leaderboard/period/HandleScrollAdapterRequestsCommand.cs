using Trevano.Core;
using Zorvex.CorranCustomer.UI.Components;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Gives the list the pages that it asks for. After a page that failed it asks for no more until it is reset.</summary>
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
        _request.Clear();
        _request.Own(ExecuteOn<HandleLoadingLeaderboardDataRequestCommand>(Host, page), OnPageEnded, OnPageEnded);
    }

    private void OnPageEnded(HandleLoadingLeaderboardDataRequestCommand request)
    {
        // before the rows go in, since they may ask for the next page
        View.Loader.Active = false;
        if (request.PlayersData.Count > 0) Rows.CompleteFetching(request.PlayersData);
        else View.ShowLoadEnded(request.FinishedWithSuccess);
    }
}
