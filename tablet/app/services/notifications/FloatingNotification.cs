/*
 * Pairs a finished text with a type that each concrete class fixes, so a consumer can tell
 * notifications apart by Type without testing for classes. The generators create them, and the
 * producer passes the same object to its consumers.
 */
namespace Zorvex.CorranCustomer;

public enum FloatingNotificationType
{
    Info, Warning, Alert, BattleCoinsLowRemaining, YouGotBattleCoins,
}

/// <summary>A short message that stays until the operator closes it.</summary>
public abstract class FloatingNotification(string message)
{
    public string Message { get; } = message;
    public abstract FloatingNotificationType Type { get; }
}

public sealed class LowBattleCoinsNotification(string message) : FloatingNotification(message)
{
    public override FloatingNotificationType Type => FloatingNotificationType.BattleCoinsLowRemaining;
}

public sealed class YouGotBattleCoinsNotification(string message) : FloatingNotification(message)
{
    public override FloatingNotificationType Type => FloatingNotificationType.YouGotBattleCoins;
}
