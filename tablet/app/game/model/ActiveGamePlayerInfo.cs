/*
 * Holds one player's identity, team, states, gun and figures within a game. The constructor fixes
 * the profile values and the link to the game, then runs UpdateWith, which processors also call
 * when a fresh player record arrives. Narrower notifications set the states, the gun or HasLeft
 * directly, while the figures change only through UpdateWith. The object is changed in place, and
 * the processors tell the GameController afterwards.
 */
using System;
using System.Collections.Generic;
using Trevano.Core;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Players;

namespace Zorvex.CorranCustomer;

/// <summary>A player of a game. Who he is never changes; his state, gun and figures do.</summary>
public sealed class ActiveGamePlayerInfo : DomainObject
{
    public ActiveGamePlayerInfo(ActiveGameInfo gameInfo, JoinedPlayerDto player, string teamId)
    {
        var profile = player.Profile;
        Id = profile.Id;
        Nickname = profile.Nickname;
        FirstName = profile.FirstName;
        LastName = profile.LastName;
        // Only a registered profile carries these values; for any other kind Level, Experience and
        // MaxExperience stay 0, Member stays false and AvatarUrl stays null.
        if (profile is VelkanArenaProfileDto registered)
        {
            Level = registered.Level;
            Experience = registered.Experience;
            MaxExperience = registered.MaxExperience;
            Member = registered.Member;
            AvatarUrl = registered.AvatartUrl;
        }

        PlayerKind = ConvertPlayerKind(profile.PlayerKind);
        GameInfo = gameInfo;
        // Fills the properties declared with null!, so it must run before the constructor ends; a
        // record without sessions makes construction fail here.
        UpdateWith(player, teamId);
    }

    /// <summary>The arena's id of the player.</summary>
    public new int Id { get; }
    public string Nickname { get; }
    public string FirstName { get; }
    public string LastName { get; }
    public int Level { get; }
    public int Experience { get; }
    public int MaxExperience { get; }
    public bool Member { get; }
    public string? AvatarUrl { get; }
    public PlayerKind PlayerKind { get; }
    public string TeamId { get; set; } = null!;
    public JoinedPlayerInGameStateDto CurrentState { get; set; }
    /// <summary>
    /// GetCurrentState falls back to this while CurrentState is Disconnected or Restoring.
    /// </summary>
    public JoinedPlayerInGameStateDto PreviousState { get; set; }
    public bool IsLaunchedOnDevice { get; private set; }

    /// <summary>He was taken out of the game while it was played, and is listed only for its results.</summary>
    public bool HasLeft { get; set; }

    public ActiveGameInfo GameInfo { get; }
    public DeviceDto? Gun { get; set; }
    public string PlayerTypeName { get; private set; } = null!;
    public int Score { get; private set; }
    public int Kills { get; private set; }
    public int Deaths { get; private set; }
    public int Accuracy { get; private set; }
    public int MaxConsecutiveKills { get; private set; }
    public float KillsToDeath { get; private set; }
    public long? FinishedTimeInTicks { get; private set; }
    public List<PlayerSessionDto> PlayerSessions { get; private set; } = null!;

    public static PlayerKind ConvertPlayerKind(PlayerKindDto kind) => kind.Convert();

    public ActiveGamePlayerInfo UpdateWith(JoinedPlayerDto player, string teamId)
    {
        TeamId = teamId;
        return UpdateWith(player);
    }

    public ActiveGamePlayerInfo UpdateWith(JoinedPlayerDto player)
    {
        // The list pattern fails for a null list as well as an empty one, and it runs before any
        // assignment below. Otherwise it picks the last session: with two sessions scoring 300 and
        // 120, Score becomes 120, not the sum or the best.
        if (player.PlayerSessions is not [.., var session])
            throw new ArgumentException($"Player {Id} has no session", nameof(player));

        CurrentState = player.State;
        PreviousState = player.PreviousState;
        IsLaunchedOnDevice = player.IsLaunchedOnDevice;
        Gun = player.Gun;
        PlayerTypeName = player.PlayerTypeName;
        Score = session.Score;
        Kills = session.Kills;
        Deaths = session.Deaths;
        Accuracy = session.Accuracy;
        MaxConsecutiveKills = session.MaxConsecutiveKills;
        // Derived from the two figures just set, so it must follow them.
        KillsToDeath = PlayerService.CalculateKillsToDeath(Kills, Deaths);
        FinishedTimeInTicks = session.FinishedTimeInTicks;
        // The record's list itself is kept, not a copy; GetBestSession and GetFinalSession read
        // it.
        PlayerSessions = player.PlayerSessions;
        return this;
    }
}
