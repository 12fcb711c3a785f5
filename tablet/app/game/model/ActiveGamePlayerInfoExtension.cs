using System.Linq;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using PlayerState = Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.JoinedPlayerInGameStateDto;

namespace Zorvex.CorranCustomer;

/// <summary>What a player does in his game, and the session he is judged by.</summary>
public static class ActiveGamePlayerInfoExtension
{
    /// <summary>The player's state in the game, whatever happens to his gun.</summary>
    public static PlayerState GetCurrentState(this ActiveGamePlayerInfo player)
    {
        if (!player.CurrentState.IsAffectedByGun()) return player.CurrentState;
        if (!player.PreviousState.IsAffectedByGun()) return player.PreviousState;

        return player.GameInfo.State switch
        {
            GameStateDto.Starting => PlayerState.Starting,
            GameStateDto.Playing => PlayerState.Playing,
            GameStateDto.Pausing => PlayerState.Pausing,
            GameStateDto.Paused => PlayerState.Paused,
            GameStateDto.Resuming => PlayerState.Resuming,
            GameStateDto.ManualEnd or GameStateDto.Finishing => PlayerState.Finishing,
            _ => PlayerState.Unknown,
        };
    }

    /// <summary>The profile belongs to this tablet alone.</summary>
    public static bool IsLocalProfile(this ActiveGamePlayerInfo player) => player.Id < 0;

    /// <summary>The best of the finished sessions, or of all once the player has finished.</summary>
    public static PlayerSessionDto? GetBestSession(this ActiveGamePlayerInfo player)
    {
        var hasFinished = player.GetCurrentState().IsFinished();
        return player.PlayerSessions?
            .Where(session => hasFinished || session.FinishedTimeInTicks is not null)
            .OrderByDescending(session => session.Score)
            .ThenByDescending(session => PlayerService.CalculateKillsToDeath(session.Kills, session.Deaths))
            .ThenByDescending(session => session.MaxConsecutiveKills)
            .ThenByDescending(session => session.Accuracy)
            .FirstOrDefault();
    }

    public static PlayerSessionDto? GetFinalSession(this ActiveGamePlayerInfo player) =>
        player.IsLocalProfile() ? player.GetBestSession() : player.PlayerSessions[^1];
}
