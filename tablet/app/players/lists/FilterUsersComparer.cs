using System;
using System.Collections.Generic;
using System.Linq;

namespace Zorvex.CorranCustomer;

/// <summary>Keeps the players whose nickname has the search text in it.</summary>
public class FilterUsersComparer(string? filter)
{
    private readonly SearchText _filter = new(filter);

    public virtual IEnumerable<PlayerProxyWithUpsells> ApplyFilter(IEnumerable<PlayerProxyWithUpsells> players) =>
        _filter.Find(players, player => player.Nickname);
}

/// <summary>Keeps of these the players for whom a condition holds.</summary>
public sealed class FilterUsersFunctionComparer(string? filter, Func<PlayerProxy, bool> function) : FilterUsersComparer(filter)
{
    public override IEnumerable<PlayerProxyWithUpsells> ApplyFilter(IEnumerable<PlayerProxyWithUpsells> players) =>
        base.ApplyFilter(players).Where(player => function(player));
}
