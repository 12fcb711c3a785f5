using System;
using System.Collections.Generic;

namespace Zorvex.CorranCustomer.UI;

/// <summary>When the leaderboards of days, weeks and months renew, and since when the arena keeps each of them.</summary>
/// <param name="MinutesLeaderboardResetAt">After midnight, universal time.</param>
/// <param name="TypeToLeaderboardStart">Universal times.</param>
public sealed record LeaderboardSummary(
    int MinutesLeaderboardResetAt, IReadOnlyDictionary<ScoreboardType, DateTime> TypeToLeaderboardStart);
