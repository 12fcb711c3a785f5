using System.Collections.Generic;

namespace Zorvex.CorranCustomer;

/// <summary>An order of the players in a list.</summary>
public abstract class SortByComparer : IComparer<PlayerProxyWithUpsells>
{
    public abstract int Compare(PlayerProxyWithUpsells? x, PlayerProxyWithUpsells? y);
}
