using System.Collections.Generic;
using Trevano.Core;

namespace Zorvex.CorranCustomer.UI;

/// <summary>A screen's request for a page, started with <see cref="LoadLeaderboardDataCommand.Parameters"/>.</summary>
public sealed class HandleLoadingLeaderboardDataRequestCommand : StateCommand
{
    /// <summary>Empty after a failure.</summary>
    public List<PeriodLeaderboardPlayerItemModel> PlayersData { get; private set; } = [];

    /// <summary>Why it failed.</summary>
    public string Error { get; private set; } = LoadLeaderboardDataCommand.DefaultError;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Run<TrueLoadLeaderboardDataCommand>(OnEnded, OnEnded, args);
    }

    private void OnEnded(LoadLeaderboardDataCommand load)
    {
        (PlayersData, Error) = (load.PlayersData, load.Error);
        FinishCommand(load.FinishedWithSuccess);
    }
}
