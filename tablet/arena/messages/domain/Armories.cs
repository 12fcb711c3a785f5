using System.Collections.Generic;

namespace Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

/// <summary>An armory, a rack of guns.</summary>
public sealed class ArmoryInfoDto
{
    public string Id { get; init; } = "";
    public string Name { get; init; } = "";
    public ColorTypeDto Color { get; init; }
    public List<GunInfoDto> GunInfos { get; init; } = [];
}

/// <summary>A gun of an armory.</summary>
public sealed class GunInfoDto
{
    public int Id { get; init; } // device number
    public bool Connected { get; init; }
    public bool Assigned { get; init; } // held by a player
}
