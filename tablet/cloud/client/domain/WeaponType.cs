namespace Zorvex.Network.Cloud;

public enum WeaponShotType
{
    Semi,
    Burst,
    Auto,
    Charge,
    Laser,
}

/// <summary>A weapon as the cloud describes it.</summary>
public sealed class WeaponType
{
    public string? Id { get; init; }
    public string? Name { get; init; }
    public int Bullets { get; init; }
    public int Magazines { get; init; }
    public int ReloadDelay { get; init; }
    public int Damage { get; init; }
    public int RPM { get; init; }
    public int Range { get; init; }
    public WeaponShotType ShotType { get; init; }
    public int CategoryId { get; init; }
}
