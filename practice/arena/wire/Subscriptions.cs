using System.Collections.Generic;

namespace Practice.Arena.Wire;

/// <summary>What one tablet wants to hear of beyond the news for everybody; it ends with the connection.</summary>
public sealed class Subscriptions
{
    public HashSet<string> Games { get; } = [];
    public HashSet<int> Players { get; } = [];
    public HashSet<int> Boxes { get; } = [];
}
