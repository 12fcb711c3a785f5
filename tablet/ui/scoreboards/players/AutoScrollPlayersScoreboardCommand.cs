using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Engine;
using Engine.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Moves long lists slowly to their end and back to the top, so that everybody is seen in turn.</summary>
public sealed class AutoScrollPlayersScoreboardCommand : PlayersScoreboardCommand
{
    /// <summary>In canvas units a second.</summary>
    private const float ScrollDownVelocity = 100;
    private const double NotScrollingTime = 2;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        StartRoutine(Scroll([.. Lists.Select(static shown => shown.List.ScrollAdapter.List)]));
    }

    private static IEnumerator Scroll(List<RecyclingList> lists)
    {
        while (true)
        {
            yield return Wait.Until(() => lists.Exists(IsLong));
            yield return Wait.Seconds(NotScrollingTime);
            while (lists.Exists(static list => IsLong(list) && list.NormalizedPosition.Y < 1))
            {
                // set anew each frame: lists slow down by themselves
                foreach (var list in lists) list.Velocity = new Vector2(0, ScrollDownVelocity);
                yield return null;
            }
            yield return Wait.Seconds(NotScrollingTime);
            foreach (var list in lists)
            {
                list.StopMovement();
                list.NormalizedPosition = Vector2.Zero;
            }
        }
    }

    private static bool IsLong(RecyclingList list) => list.Count > PlayersScoreboardSceneModel.RowsAtScreenAllowed;
}
