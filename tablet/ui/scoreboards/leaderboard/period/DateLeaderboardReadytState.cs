using Zorvex.CorranCustomer.Gateway;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Shows a period, and loads it anew when results come that may count in it.</summary>
public sealed class DateLeaderboardReadytState : DateLeaderboardCommand
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        View.SelectedDate.Value = Model.SelectedPeriodTitle;
        Run<HandleScrollAdapterRequestsCommand>();
        if (Model.CurrentScoreboardType == ScoreboardType.DailyLeaderBoard || Model.IsCurrentPeriod())
            Listen(CorranGateway.Instance.Arena.GameStatisticUploaded, View.ScrollAdapter.ResetScroll);
    }
}
