using System.Collections.Generic;
using System.Linq;
using System.Threading;
using Trevano.Core;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>Searches and orders the rows of long player lists beside the main thread. Started with <see cref="Params"/>.</summary>
public sealed class PlayerModelSortAndFilterCommand : AsyncFinishStateCommand
{
    // one list at a time: each may hold every player of the arena
    private static readonly Lock SyncLock = new();

    /// <summary>The rows that are left, in order, once the command has succeeded.</summary>
    public List<IFilterAndSortPlayerModel>? Items { get; private set; }

    /// <param name="NameFilter">A part of the nickname in any case; empty for all players.</param>
    /// <param name="SortType">The order.</param>
    /// <param name="Items">Nobody else may change them meanwhile.</param>
    public sealed record Params(string? NameFilter, PlayersSortType SortType, IEnumerable<IFilterAndSortPlayerModel> Items);

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        ThreadJobs.ExecuteAsyncJob(_ => Order((Params)args[0]!), null, new ThreadJobResponder(
            found =>
            {
                if (!IsRunning || found is null) return;
                Items = (List<IFilterAndSortPlayerModel>)found;
                FinishCommandAsync(true);
            },
            _ => { if (IsRunning) FinishCommandAsync(false); }));
    }

    private List<IFilterAndSortPlayerModel>? Order(Params wish)
    {
        lock (SyncLock)
        {
            if (!IsRunning) return null;
            var rows = wish.Items;
            if (!string.IsNullOrEmpty(wish.NameFilter))
            {
                var part = wish.NameFilter.ToLower();
                rows = rows.Where(row => row.Player.Nickname.ToLower().Contains(part));
            }
            using var comparer = new AddPlayersSortComparer(wish.SortType);
            return [.. rows.Order(comparer)];
        }
    }
}
