using System;
using System.Collections;
using System.Numerics;
using Engine;
using Engine.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Moves long lists slowly to their end and back to the top, so that everybody is seen in turn.</summary>
public static class AutoScroll
{
    /// <summary>In canvas units a second.</summary>
    private const float ScrollDownVelocity = 100;
    private const double NotScrollingTime = 2;

    /// <summary>A routine without end. The lists move together, while one of them has more rows than fit on the screen.</summary>
    public static IEnumerator Of(int rowsAtScreen, params RecyclingList[] lists)
    {
        Predicate<RecyclingList> isLong = list => list.Count > rowsAtScreen;
        Predicate<RecyclingList> hasMoreBelow = list => isLong(list) && list.NormalizedPosition.Y < 1;
        while (true)
        {
            yield return Wait.Until(() => Array.Exists(lists, isLong));
            yield return Wait.Seconds(NotScrollingTime);
            while (Array.Exists(lists, hasMoreBelow))
            {
                // set anew each frame: lists slow down by themselves
                foreach (var list in lists) list.Velocity = new Vector2(0, ScrollDownVelocity);
                yield return null;
            }
            yield return Wait.Seconds(NotScrollingTime);
            foreach (var list in lists) list.ScrollTo(0);
        }
    }
}
