namespace Zorvex.CorranCustomer.UI;

/// <summary>When the periods of the leaderboards began.</summary>
public sealed class LeaderboardSummary;
