using System.Collections.Generic;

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
}
