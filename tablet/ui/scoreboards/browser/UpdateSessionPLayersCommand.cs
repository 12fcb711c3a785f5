using System.Collections.Generic;
using System.Linq;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Players;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Ranks the players of the last session, each with all the games he played in it.</summary>
public sealed class UpdateSessionPLayersCommand : ScoreboardBrowserCommand
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        When(CorranGateway.Instance.Arena.GetLastSessionPlayers(), OnPlayersReceived, () => FinishCommand(false));
    }

    private void OnPlayersReceived(List<JoinedPlayerDto> players)
    {
        var rows = players
            .Where(static player => player.PlayerSessions.Count > 0)
            .GroupBy(static player => player.Profile.Id)
            .Select(static games => Sum([.. games]))
            .OrderByDescending(static row => row.Score)
            .ThenByDescending(static row => row.KillsDeaths)
            .ThenByDescending(static row => row.LongestStreak)
            .ThenByDescending(static row => row.Accuracy)
            .ToList();
        for (var i = 0; i < rows.Count; i++) rows[i].Place = i + 1;
        Manager.Scoreboard.SessionPlayers.Clear();
        Manager.Scoreboard.SessionPlayers.AddRange(rows);
        FinishCommand(true);
    }

    private static PeriodLeaderboardPlayerItemModel Sum(List<JoinedPlayerDto> games)
    {
        var profile = games[0].Profile;
        var sessions = games.ConvertAll(static game => game.PlayerSessions[^1]);
        var (kills, deaths) = (sessions.Sum(static session => session.Kills), sessions.Sum(static session => session.Deaths));
        return new PeriodLeaderboardPlayerItemModel(profile.Id, 1, (profile as VelkanArenaProfileDto)?.AvatartUrl ?? "", profile.Nickname,
            kills, deaths, PlayerService.CalculateKillsToDeath(kills, deaths), sessions[0].Accuracy,
            sessions.Max(static session => session.MaxConsecutiveKills), sessions.Sum(static session => session.Score));
    }
}
