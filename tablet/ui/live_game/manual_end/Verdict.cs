using System.Collections.Generic;
using System.Linq;

namespace Zorvex.CorranCustomer.UI;

/// <summary>What the operator has decided so far about a game that waits for its end.</summary>
public sealed class Verdict(string gameId)
{
    public string GameId { get; } = gameId;

    /// <summary>Empty until he has chosen; <see cref="GameActiveVerdictState{T}.kDraw"/> for a draw.</summary>
    public string WinnerTeamId { get; set; } = "";

    /// <summary>By team. They take the place of the live scores.</summary>
    public Dictionary<string, int> CorrectedScores { get; } = [];

    public HashSet<int> WinnerIds { get; } = [];

    /// <summary>He has said himself that no player wins.</summary>
    public bool IsDrawOfPlayers { get; set; }

    /// <summary>It is on its way to the arena, or there.</summary>
    public bool IsSent { get; set; }

    public bool IsBegun => WinnerTeamId.Length > 0 || CorrectedScores.Count > 0 || WinnerIds.Count > 0 || IsDrawOfPlayers;

    /// <summary>Whether the game, whose result is known, has ended as he has decided.</summary>
    public bool IsResultOf(ActiveGameInfo game)
    {
        return game.SingleWinnerEnabled ? FindWinners(WinnerIds).SetEquals(FindWinners(game.WinPlayerIds ?? []))
            : game.WinTeamIds is { Count: > 0 } teams ? teams.Contains(WinnerTeamId)
            : WinnerTeamId == GameActiveManualEndState.kDraw;

        // all of them make a draw, as none does
        HashSet<int> FindWinners(IEnumerable<int> ids) =>
            game.Players.Select(static player => player.Id).Intersect(ids).ToHashSet() is var winners
            && winners.Count < game.Players.Count ? winners : [];
    }
}
