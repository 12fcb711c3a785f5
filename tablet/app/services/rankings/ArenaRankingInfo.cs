using System.Collections.Generic;
using Trevano.Core;

namespace Zorvex.CorranCustomer;

/// <summary>One thing to win on a level of the arena.</summary>
public sealed class ArenaRankingInfo(string name, int level, bool isLocked) : DomainObject
{
    public ArenaRankingInfo() : this("", 0, false) { }

    public string Name { get; } = name;

    /// <summary>The player has not reached the level yet.</summary>
    public bool IsLocked { get; } = isLocked;
    public int Level { get; } = level;
}

/// <summary>All there is to win on a level of the arena.</summary>
public sealed class ArenaLevelRankingInfo(List<ArenaRankingInfo> rankings, int level) : DomainObject
{
    public int Level { get; } = level;
    public List<ArenaRankingInfo> Rankings { get; } = rankings;
}
