using System;
using System.Collections.Generic;
using System.Linq;
using Engine;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The guns or the packages that the operator gives to players. Null stands for none.</summary>
/// <param name="planned">By player, as they will be sent.</param>
internal sealed class PlannedItems(Dictionary<int, int?> planned)
{
    /// <summary>The arena tells of a move as a departure and an arrival. Who is away for longer had gone home.</summary>
    private const double MostSecondsOfAMove = 2;

    private readonly Dictionary<int, (int? Id, double Since)> _setAside = [];

    public Dictionary<int, int?> Planned => planned;

    /// <summary>For each player who gets something else here, what he has as far as the arena knows.</summary>
    public Dictionary<int, int?> InArena { get; } = [];

    /// <param name="present">What the player's row shows before.</param>
    public void Change(int playerId, int? present, int? id)
    {
        InArena.TryAdd(playerId, present);
        if (InArena[playerId] == id) Forget(playerId);
        else planned[playerId] = id;
    }

    public void Forget(int playerId)
    {
        planned.Remove(playerId);
        InArena.Remove(playerId);
    }

    /// <summary>The arena no longer has it, or has it under another id.</summary>
    public void Replace(int oldId, int? id)
    {
        foreach (var (playerId, _) in InArena.Where(held => held.Value == oldId).ToList()) InArena[playerId] = id;
    }

    /// <summary>The arena has taken the player from his place. Nothing is sent for him, unless he turns up at another.</summary>
    public void SetAside(int playerId)
    {
        if (planned.TryGetValue(playerId, out var id)) _setAside[playerId] = (id, Clock.RealTime);
        Forget(playerId);
    }

    /// <summary>For a row that shows again what the arena knows. False when nothing is planned for its player.</summary>
    public bool TryResume(int playerId, out int? id)
    {
        InArena.Remove(playerId);
        if (_setAside.Remove(playerId, out var plan) && Clock.RealTime - plan.Since < MostSecondsOfAMove) planned[playerId] = plan.Id;
        return planned.TryGetValue(playerId, out id);
    }

    /// <summary>
    /// After a reload: gives a player what was planned for him before. False when that is lost, because the arena has given him
    /// something else meanwhile.
    /// </summary>
    public bool Repeat(int playerId, int? present, Action<int?> give)
    {
        if (!planned.TryGetValue(playerId, out var id) || present == id) return true;
        if (present != InArena.GetValueOrDefault(playerId)) return false;
        give(id);
        return true;
    }
}
