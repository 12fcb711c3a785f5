using System;

namespace Zorvex.CorranCustomer;

/// <summary>Sorts by a text as the user's language does; players without one come first.</summary>
public sealed class SortByFunctionComparer(Func<PlayerProxyWithUpsells, string?> function) : SortByComparer
{
    public override int Compare(PlayerProxyWithUpsells? x, PlayerProxyWithUpsells? y) =>
        string.Compare(function(x!), function(y!), StringComparison.CurrentCulture);
}
