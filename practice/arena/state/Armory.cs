using System.Collections.Generic;

namespace Practice.Arena.State;

/// <summary>A rack of guns.</summary>
public sealed class Armory(string id, string name, Colour colour)
{
    public string Id { get; } = id;
    public string Name { get; set; } = name;
    public Colour Colour { get; } = colour;
    public List<Gun> Guns { get; } = [];
}

/// <summary>A gun, with the player who was given it.</summary>
public sealed class Gun(int id, Armory armory)
{
    public int Id { get; } = id;
    public Armory Armory { get; } = armory;
    public DeviceState State { get; set; } = DeviceState.Connected;

    /// <summary>Its firmware is too old for any game.</summary>
    public bool Outdated { get; init; }

    public int? PlayerId { get; set; }
}
