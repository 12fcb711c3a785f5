/*
 * Carries what was chosen for one game to the players who take part in it. GameSettings joins a
 * game type and a duration to a LobbySettings, and its computed properties read that lobby each
 * time, so they cannot drift away from it. GamePlayer takes the loadout from it when he is made,
 * and lives, health and armor whenever Rearm or Revive runs. The properties are init-only, so a
 * variant is made as a copy by a with expression.
 */
using System.Collections.Generic;

namespace Practice.Arena.State;

/// <summary>What the operator can choose for a game; each game type has values to begin with.</summary>
public sealed record LobbySettings
{
    public const int UnlimitedLives = 101;

    public bool ScoreToWinEnabled { get; init; }
    public int ScoreToWin { get; init; } = 500;
    public bool NightMode { get; init; }
    public bool KidsMode { get; init; }
    public bool FriendlyFire { get; init; }
    public int Lives { get; init; } = UnlimitedLives;
    public int MaxHealth { get; init; } = 100;
    public int StartingArmor { get; init; }
    public int MaxArmor { get; init; } = 100;
    public bool AutoRespawn { get; init; } = true;
    public int Volume { get; init; } = 2;
    public bool RankedWeapon { get; init; }
    public bool UnlimitedAmmo { get; init; }
    public string? PrimaryWeaponTypeId { get; init; } = "gun-4";
    public string? SecondaryWeaponTypeId { get; init; } = "gun-1";
    public string? MeleeWeaponTypeId { get; init; } = "melee-1";
    public string? AbilityLeftButtonWeaponTypeId { get; init; } = "ability-1";
    public string? AbilityModeButtonWeaponTypeId { get; init; } = "";
    public string? AbilityRightButtonWeaponTypeId { get; init; } = "ability-3";
    public IReadOnlyList<string>? AvailableWeaponTypeIds { get; init; } = ["gun-2", "gun-5", "gun-8"];
}

/// <summary>The weapons of one player, by id.</summary>
public sealed record Loadout(
    string? Primary, string? Secondary, string? Melee, IReadOnlyList<string> Available, string? Left, string? Mode, string? Right);

/// <summary>A game type with what was chosen for one game.</summary>
public sealed record GameSettings(GameType Type, int Duration, LobbySettings Lobby)
{
    /// <summary>Which button of the gun strikes with the melee weapon.</summary>
    public int ActivationButtonIndex { get; init; }

    public int StartDelay => 10;
    /// <summary>
    /// Null while the switch is off, whatever number the lobby holds: the preset of open-range sets
    /// 100 without the switch and gives null, that of first-to-300 gives 300.
    /// </summary>
    public int? ScoreToWin => Lobby.ScoreToWinEnabled ? Lobby.ScoreToWin : null;
    public int Lives => Lobby.Lives;
    public int MaxHealth => Lobby.MaxHealth;
    public int StartingArmor => Lobby.StartingArmor;

    /// <summary>
    /// Made anew at each read. A missing list of available weapons becomes an empty one, so
    /// Available can be walked without a null check; the single ids pass through as they are, null
    /// included.
    /// </summary>
    public Loadout Loadout => new(
        Lobby.PrimaryWeaponTypeId, Lobby.SecondaryWeaponTypeId, Lobby.MeleeWeaponTypeId, Lobby.AvailableWeaponTypeIds ?? [],
        Lobby.AbilityLeftButtonWeaponTypeId, Lobby.AbilityModeButtonWeaponTypeId, Lobby.AbilityRightButtonWeaponTypeId);
}
