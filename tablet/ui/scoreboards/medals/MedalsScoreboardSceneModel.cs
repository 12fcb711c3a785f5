using System.Collections.Generic;
using System.Linq;
using Engine.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Who won the last game.</summary>
public sealed class MedalsScoreboardSceneModel(ScoreboardModel scoreboard) : BaseScoreboardSceneModel(scoreboard)
{
    public override ActiveGameInfo? Game => GameController.Instance.FinishedGame;

    /// <summary>The arena has told the result, and nobody won. Whoever names every player names nobody.</summary>
    public bool IsDrow => Game is { HasResult: true, WinTeamIds: null or [] } game
        && (game.WinPlayerIds is null or [] || game.Players.TrueForAll(player => game.WinPlayerIds.Contains(player.Id)));

    /// <summary>The team that won alone.</summary>
    public ActiveGameTeamInfo? WinningTeam => Game is { SingleWinnerEnabled: false, WinTeamIds: [var id] } game ? game.FindTeam(id) : null;

    /// <summary>Empty until the arena has told the result.</summary>
    public string WinnerLine => Game switch
    {
        null => "",
        _ when IsDrow => "DRAW",
        { SingleWinnerEnabled: true } game => Announce(", ", game.WinPlayerIds?.Select(id => game.FindPlayer(id)?.Nickname)),
        var game => Announce("$ ", game.WinTeamIds?.Select(id => game.FindTeam(id)?.Name)),
    };

    private static string Announce(string separator, IEnumerable<string?>? winners) => winners?.OfType<string>().ToList() switch
    {
        null or [] => "",
        [var winner] => $"{winner.Isolated()} WINS",
        var names => $"{names.JoinIsolated(separator)} WIN",
    };
}
