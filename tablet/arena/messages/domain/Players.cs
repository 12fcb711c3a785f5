using System.Collections.Generic;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Players;

namespace Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

/// <summary>The state of a player in the game he joined.</summary>
public enum JoinedPlayerInGameStateDto
{
    Unknown, Initiated, Setup, Ready, Starting, Playing, Pausing, Paused, Resuming, Ending, Ended, Finishing,
    GameOver, Banning, DeferredSetup, DeferredReady, DeferredStarting, Disconnected, Restoring,
}

/// <summary>The state of a player as his own game sees it.</summary>
public enum PlayerGameStateDto
{
    Unknown, Initiating, Initiated, Reinitiating, Setup, Ready, Starting, Playing, Pause, Ending, Ended, Finishing,
    GameOver,
}

/// <summary>A player who joined a game, or a player of the last session.</summary>
public sealed class JoinedPlayerDto
{
    public required PlayerArenaProfileDto Profile { get; init; }
    public DeviceDto? Gun { get; init; }
    public JoinedPlayerInGameStateDto State { get; init; }
    public JoinedPlayerInGameStateDto PreviousState { get; init; }
    public bool IsLaunchedOnDevice { get; init; }
    public string PlayerTypeName { get; init; } = "";
    public List<PlayerSessionDto> PlayerSessions { get; init; } = [];
}

/// <summary>One game session of a player.</summary>
public sealed class PlayerSessionDto
{
    public int Score { get; init; }
    public int Kills { get; init; }
    public int Deaths { get; init; }
    public int Accuracy { get; init; }
    public int MaxConsecutiveKills { get; init; }
    public long? FinishedTimeInTicks { get; init; } // null while the session runs
    public List<PlayerMedalDto> Medals { get; init; } = [];
}

/// <summary>A medal won in a game session.</summary>
public sealed class PlayerMedalDto
{
    public PlayerMedalDto(int typeId, string assignmentDetails) =>
        (TypeId, AssignmentDetails, CountMedals) = (typeId, assignmentDetails, 1);

    /// <summary>For the reader: a medal that comes without a count counts 0.</summary>
    public PlayerMedalDto() { }

    public int TypeId { get; init; }
    public string AssignmentDetails { get; init; } = "";
    public int CountMedals { get; set; }
}

/// <summary>A player waiting for a game.</summary>
public sealed class PlayerInPoolDto
{
    public required PlayerArenaProfileDto Profile { get; init; }
    public int? AssignedGunId { get; init; }
}

/// <summary>A player's live state in a game.</summary>
public abstract class BasePlayerGameEntityDto
{
    public PlayerGameStateDto State { get; init; }
    public int Lives { get; init; }
    public int Health { get; init; }
    public int Armor { get; init; }
    public int Experience { get; init; }
    public int Score { get; init; }
    public int Streak { get; init; }
    public int Kills { get; init; }
    public int Deaths { get; init; }
    public int Accuracy { get; init; }
    public int Assists { get; init; }
    public int LongestStreaks { get; init; }
    public PlayerWeaponEntityDto? CurrentWeapon { get; init; }
}

/// <summary>A player's live state with his name and loadout.</summary>
public sealed class PlayerGameEntityDto : BasePlayerGameEntityDto
{
    public required PlayerMainInfoDto MainInfo { get; init; }
    public bool IsLaunchedOnDevice { get; init; }
    public required PlayerWeaponSettingsDto WeaponSettings { get; init; }
    public string PlayerTypeName { get; init; } = "";
}

/// <summary>Who a player is.</summary>
public sealed class PlayerMainInfoDto
{
    public int Id { get; init; }
    public string Name { get; init; } = "";
    public string? AvatarUrl { get; init; }
}

/// <summary>What the operator changed of a player in a game; null leaves a value as it is.</summary>
public sealed class PlayerPropertiesDto
{
    public int? Lives { get; init; }
    public int? Health { get; init; }
    public int? Ammo { get; init; }
    public int? Magazines { get; init; }
    public int? Kills { get; init; }
    public int? Deaths { get; init; }
    public int? Streak { get; init; }
    public int? LongestStreaks { get; init; }
    public int? Score { get; init; }
    public PlayerWeaponSettingsDto? WeaponSettings { get; init; }
    public AssignedGunDescriptorDto? AssignedGun { get; init; }
}

/// <summary>The gun a player is to have from now on, or none.</summary>
public sealed class AssignedGunDescriptorDto
{
    public int? GunId { get; init; }
}

/// <summary>A player's move between teams.</summary>
public sealed class ChangeTeamPropertiesDto
{
    public string OldTeam { get; init; } = "";
    public string? NewTeam { get; init; }
}
