using System;
using System.Collections.Generic;
using Trevano;
using Trevano.Core;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Gets one page of the leaderboard of a period.</summary>
public abstract class LoadLeaderboardDataCommand : StateCommand
{
    public const string DefaultError = "Unable to load leaderboard data";

    public Parameters Params { get; private set; } = null!;

    /// <summary>Empty after a failure.</summary>
    public List<PeriodLeaderboardPlayerItemModel> PlayersData { get; private set; } = [];

    /// <summary>Why it failed.</summary>
    public string Error { get; private set; } = DefaultError;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Params = (Parameters)args[0]!;
    }

    protected void OnLoad(List<PeriodLeaderboardPlayerItemModel> rows)
    {
        PlayersData = rows;
        Logger.Log(
            AppLogChannel.Scoreboard, $"Loaded {rows.Count} players: start index = {Params.StartIndex}, end index = {Params.EndIndex}.");
        FinishCommand(true);
    }

    protected void OnError(string error)
    {
        Error = error;
        FinishCommand(false);
    }

    /// <summary>The rows from the start index up to, but without, the end index, of the period that ends at this local time.</summary>
    public sealed record Parameters(int StartIndex, int EndIndex, DateTime PeriodEnd, ScoreboardType Type);
}
