namespace Practice.Arena.State;

public enum BoxMode
{
    Ammo, Medic, Respawn, RespawnWithWeapon, Weapon, Death, KingOfHill, Flag, FlagBase, Domination,
    Armor, ProximityMine, Bomb, Target, Cover, Shield, StreakBox, BombBase,
}

public enum BoxActivation { Button, Damage, ButtonAndDamage, Ping }

/// <summary>What a box does in a game, with its times in seconds. No limit of uses is 0.</summary>
public sealed record BoxRole(BoxMode Mode, string Name, BoxActivation Activation = BoxActivation.Button)
{
    /// <summary>The name as one word, for the control port.</summary>
    public string Id => Name.ToLowerInvariant().Replace(' ', '-');

    public int HoldTime { get; init; } = 2;
    public int UsageLimit { get; init; }
    public int UsageDelay { get; init; } = 5;
    public int PingTime { get; init; }

    /// <summary>The display may be held in place of the button.</summary>
    public bool TakesTouch { get; init; } = true;

    /// <summary>The bullets, health, armor, shield or damage it gives, where it has a set amount.</summary>
    public int? Quantity { get; init; }

    /// <summary>The weapon it hands out; without one it is left to chance.</summary>
    public string? WeaponId { get; init; }

    /// <summary>A domination box stays with its holder until it is shot free.</summary>
    public bool Locks { get; init; }

    public bool SingleCarrier { get; init; }
    public bool ShootsBack { get; init; }

    public bool HasButton => Activation is BoxActivation.Button or BoxActivation.ButtonAndDamage;
    public bool TakesDamage => Activation is BoxActivation.Damage or BoxActivation.ButtonAndDamage;
}
