using System.Linq;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Ends when every player in sight has his picture, or is known to have none.</summary>
public sealed class ObserveSceneLoadingCompletionCommand : PlayersScoreboardCommand
{
    private const double Interval = 0.1;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        ScheduleUpdate(Interval, repeat: true);
    }

    protected override void OnScheduledUpdate()
    {
        base.OnScheduledUpdate();
        if (Lists.All(static shown => IsComplete(shown.List.ScrollAdapter))) FinishCommand(true);
    }

    private static bool IsComplete(PlayersScoreboardPlayersScrollRectAdapter players)
    {
        var rows = players.List.VisibleRows;
        // the rows come into sight only with the layout
        return (rows.Count > 0 || players.Rows.Count == 0)
            && rows.SelectMany(static row => ((PlayersScoreboardRowViewHolder)row).View.PlayersViewsInRow)
                .All(static cell => !cell.IsActiveAndEnabled || cell.IsComplete);
    }
}
