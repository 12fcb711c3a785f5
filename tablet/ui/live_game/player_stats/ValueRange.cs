namespace Zorvex.CorranCustomer.UI.PopUps.PlayerStats;

/// <summary>The bounds of a value; both belong to it.</summary>
public sealed record ValueRange(int MinValue, int MaxValue);
