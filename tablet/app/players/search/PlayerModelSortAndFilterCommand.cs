using System;
using System.Collections.Generic;
using System.Linq;
using Trevano;
using Trevano.Core;

namespace Zorvex.CorranCustomer;

/// <summary>Searches and sorts the rows of a long register off the main thread.</summary>
public sealed class PlayerModelSortAndFilterCommand : AsyncFinishStateCommand
{
    /// <summary>There once the command has succeeded.</summary>
    public List<IFilterAndSortPlayerModel>? Items { get; private set; }

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        var search = (Params)args[0]!;
        // the worker gets a list that nobody else changes
        ThreadJobs.ExecuteAsyncJob(
            AsyncJob, search with { Items = [.. search.Items] }, new ThreadJobResponder(OnJobSuccess, OnJobFault));
    }

    private List<IFilterAndSortPlayerModel>? AsyncJob(object? input)
    {
        // the next letter may have ended this search while it waited for a thread
        if (!IsRunning) return null;
        var search = (Params)input!;
        var order = new AddPlayersSortComparer(search.SortType);
        return search.Items.Where(row => SearchText.IsPlainlyIn(search.NameFilter, row.Player.Nickname))
            .OrderBy(row => order.NameOf(row) is null).ThenBy(row => row, order).ToList();
    }

    private void OnJobSuccess(object? rows)
    {
        if (!IsRunning) return;
        Items = (List<IFilterAndSortPlayerModel>)rows!;
        FinishCommandAsync(true);
    }

    private void OnJobFault(Exception exception)
    {
        Logger.LogException(AppLogChannel.Admin, exception, "The players can not be searched");
        if (IsRunning) FinishCommandAsync(false);
    }

    /// <param name="NameFilter">Everybody is kept without one.</param>
    public sealed record Params(string? NameFilter, PlayersSortType SortType, IEnumerable<IFilterAndSortPlayerModel> Items);
}
