using Trevano.Core;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>A player of a game as the cell of a scoreboard shows him.</summary>
public abstract class AbstractPlayerModel : Observable
{
    protected AbstractPlayerModel(ActiveGamePlayerInfo player, ActiveGameTeamInfo? team) => Update(player, team);

    public int Id { get; private set; }
    public string Nickname { get; private set; } = "";

    /// <summary>What he plays; may be empty.</summary>
    public string PlayerTypeName { get; private set; } = "";
    public int Score { get; private set; }
    public int Kills { get; private set; }
    public int Deaths { get; private set; }
    public float KillsToDeath { get; private set; }

    /// <summary>In percent.</summary>
    public int Accuracy { get; private set; }
    public int MaxConsecutiveKills { get; private set; }
    public string? AvatarUrl { get; private set; }
    public PlayerKind PlayerKind { get; private set; }
    public ActiveGameTeamInfo? Team { get; private set; }
    public JoinedPlayerInGameStateDto PlayerInGameState { get; private set; }
    public DeviceStateDto GunState { get; private set; }

    /// <summary>Takes the player's figures as they are now, and notifies no observer.</summary>
    public virtual void Update(ActiveGamePlayerInfo player, ActiveGameTeamInfo? team)
    {
        (Id, Nickname, AvatarUrl) = (player.Id, player.Nickname, player.AvatarUrl);
        (PlayerTypeName, PlayerKind) = (player.PlayerTypeName ?? "", player.PlayerKind);
        (Score, Kills, Deaths, KillsToDeath) = (player.Score, player.Kills, player.Deaths, player.KillsToDeath);
        (Accuracy, MaxConsecutiveKills) = (player.Accuracy, player.MaxConsecutiveKills);
        Team = team;
        PlayerInGameState = player.CurrentState;
        GunState = player.Gun?.State ?? DeviceStateDto.Disconnected;
    }

    /// <summary>Takes the figures of another session than the one that the player is in.</summary>
    protected void TakeResults(PlayerSessionDto session)
    {
        (Score, Kills, Deaths) = (session.Score, session.Kills, session.Deaths);
        (Accuracy, MaxConsecutiveKills) = (session.Accuracy, session.MaxConsecutiveKills);
        KillsToDeath = PlayerService.CalculateKillsToDeath(Kills, Deaths);
    }
}
