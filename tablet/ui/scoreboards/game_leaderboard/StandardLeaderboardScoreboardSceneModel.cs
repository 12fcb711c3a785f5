/*
 * Supplies the standard leaderboard with the players of the finished game, or with none if there
 * is no such game.
 */
using System.Collections.Generic;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Ranks all players of a game that is over.</summary>
public sealed class StandardLeaderboardScoreboardSceneModel(ScoreboardModel scoreboard) : LeaderboardScoreboardSceneModel(scoreboard)
{
    public const int PlayerItemsAtScreenAllowed = 13;

    public override ActiveGameInfo? Game => GameController.Instance.FinishedGame;
    /// <summary>
    /// Falls back to the current game, so a title can stand over the still empty list.
    /// </summary>
    public string GameName => (Game ?? CurrentGame)?.Name ?? "";

    protected override IEnumerable<ActiveGamePlayerInfo> GetPlayers() => Game?.Players ?? [];
}
