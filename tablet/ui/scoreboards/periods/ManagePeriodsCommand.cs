using System;
using Engine;
using Trevano.Core;
using Zorvex.CorranCustomer.Gateway;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Lets the operator choose a period in the builder, and loads its first rows: Start is on only once they are there.</summary>
public abstract class ManagePeriodsCommand : ScoreboardManageCommand
{
    private const string NoDataMessage = "No data for the selected period to show";

    private readonly Lifetime _request = new();

    protected abstract ScoreboardType Type { get; }

    /// <summary>The summary leaves at least one period to choose.</summary>
    protected abstract bool HasPeriods { get; }

    /// <summary>From local midnight to the reset, by today's distance from universal time. May be negative or more than a day.</summary>
    protected TimeSpan ResetOffset => UtcOffset + TimeSpan.FromMinutes(Model.Summary!.MinutesLeaderboardResetAt);

    protected static TimeSpan UtcOffset => TimeZoneInfo.Local.GetUtcOffset(Clock.UtcNow);

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        AtRelease(_request.End);
        AtRelease(View.ShowNoPeriod);
        Run<LoadSummaryAndCreateDropDownModelsCommand>(OnListsMade, _ => FinishCommand(false));
    }

    protected virtual void InitView()
    {
        Listen(View.NextPeriod.Clicked, NextPeriod);
        Listen(View.PreviousPeriod.Clicked, PreviousPeriod);
        Listen(CorranGateway.Instance.Arena.GameStatisticUploaded, OnResultsUploaded);
        ListenToLink(isUp =>
        {
            if (isUp) RequestRowsLater();
        });
    }

    protected abstract void NextPeriod();

    protected abstract void PreviousPeriod();

    /// <summary>Makes this the chosen period. Its ends are reckoned with <see cref="ResetOffset"/>.</summary>
    protected void ChoosePeriod(Period period)
    {
        Model.Period = new Period(CorrectForDaylightSaving(period.Start), CorrectForDaylightSaving(period.End));
        LoadDataForSelectedPeriod();
    }

    protected string GetPeriodText() => $"{Model.Period!.Start.ToDayAndTime()} - {Model.Period.End.ToDayAndTime()}";

    protected void ShowWarningAndDisableStart(string message)
    {
        Warn(message);
        EnableStartButton(false);
    }

    /// <summary>The reset keeps its universal time all year, so in the other season the clock shows another hour for it.</summary>
    private static DateTime CorrectForDaylightSaving(DateTime time) =>
        DateTime.SpecifyKind(time - UtcOffset, DateTimeKind.Utc).ToLocalTime();

    private void OnListsMade(StateCommand command)
    {
        if (HasPeriods)
        {
            InitView();
            return;
        }

        // the next attempt asks the arena again
        Model.Summary = null;
        ShowWarningAndDisableStart(LoadLeaderboardSummaryCommand.DefaultError);
        FinishCommand(false);
    }

    /// <summary>They count in a period that still runs, and the board begins with the rows from here.</summary>
    private void OnResultsUploaded()
    {
        if (Model.Period!.End > Clock.Now) RequestRowsLater();
    }

    private void LoadDataForSelectedPeriod()
    {
        EnableStartButton(Model.CanStart);
        if (Model.CanStart) return;
        Model.ForgetRows();
        View.LoadingFader.Active = true;
        RequestRows();
    }

    /// <summary>Without the loading cover: the operator goes on working meanwhile.</summary>
    private void RequestRowsLater() => _request.AtEnd(StartRoutine(RepeatedRequest.AfterPause(RequestRows)).Stop);

    private void RequestRows()
    {
        var firstPage = new LoadLeaderboardDataCommand.Parameters(0, Model.FetchedDataItemsCount, Model.Period!.End, Type);
        _request.Clear();
        _request.Own(ExecuteOn<HandleLoadingLeaderboardDataRequestCommand>(Host, firstPage), OnPageEnded, OnPageEnded);
    }

    private void OnPageEnded(HandleLoadingLeaderboardDataRequestCommand request)
    {
        var isAwaited = View.LoadingFader.Active;
        View.LoadingFader.Active = false;
        if (!request.FinishedWithSuccess)
        {
            RequestRowsLater();
            if (!isAwaited) return;
        }
        if (request.PlayersData.Count == 0)
        {
            Model.ForgetRows();
            ShowWarningAndDisableStart(request.FinishedWithSuccess ? NoDataMessage : request.Error);
            return;
        }

        Model.KeepRows(request.PlayersData);
        EnableStartButton(true);
    }
}
