using System;
using System.Collections.Generic;
using Trevano;
using Trevano.Core;

namespace Zorvex.CorranCustomer.UI.ManualScoring;

/// <summary>Finds the players with a text in their name, off the main thread; their order stays.</summary>
public sealed class SortVelkansCommand : AsyncFinishStateCommand
{
    public sealed record Params(string NameFilter, IEnumerable<ManualPlayerItemModel> Items);

    /// <summary>There once the command has succeeded.</summary>
    public List<ManualPlayerItemModel> Items { get; private set; } = [];

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        var search = (Params)args[0]!;
        // the worker gets a list that nobody else changes
        List<ManualPlayerItemModel> players = [.. search.Items];
        ThreadJobs.ExecuteAsyncJob(_ => players.FindAll(player => SearchText.IsPlainlyIn(search.NameFilter, player.PlayerName)), null,
            new ThreadJobResponder(OnFound, OnFault));
    }

    private void OnFound(object? players)
    {
        Items = (List<ManualPlayerItemModel>)players!;
        if (IsRunning) FinishCommandAsync(true);
    }

    private void OnFault(Exception exception)
    {
        Logger.LogException(AppLogChannel.Admin, exception, "The registered players can not be searched");
        if (IsRunning) FinishCommandAsync(false);
    }
}
