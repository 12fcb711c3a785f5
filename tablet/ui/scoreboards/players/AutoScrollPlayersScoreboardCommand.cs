using System.Linq;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Scrolls the lists of the teams on show together.</summary>
public sealed class AutoScrollPlayersScoreboardCommand : PlayersScoreboardCommand
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        var lists = Lists.Select(static shown => shown.List.ScrollAdapter.List);
        StartRoutine(AutoScroll.Of(PlayersScoreboardSceneModel.RowsAtScreenAllowed, [.. lists]));
    }
}
