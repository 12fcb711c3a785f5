namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>How a box is used. Times are seconds; a "current" one is what was left of it when the display opened.</summary>
public interface IActivationSettings;

/// <summary>A box with a button, which has to be held if there is a hold time.</summary>
public interface IButtonActivationSettings : IActivationSettings
{
    int? HoldTime { get; }
    int? CurrentHoldTime { get; }
}

/// <summary>A box that is shot at.</summary>
public interface IDamageActivationSettings : IActivationSettings
{
    int CurrentHealth { get; }
}

/// <summary>A box with a delay after each use, and a number of uses left; null is no limit.</summary>
public abstract record AmountActivationSettings(int? DelayTime, int? CurrentDelayTime, int? Amount) : IActivationSettings;

/// <summary>A box that is used by its button.</summary>
public sealed record ButtonActivationSettings(int? DelayTime, int? CurrentDelayTime, int? Amount, int? HoldTime, int? CurrentHoldTime)
    : AmountActivationSettings(DelayTime, CurrentDelayTime, Amount), IButtonActivationSettings;

/// <summary>A box that is used by shooting it down.</summary>
public sealed record DamageActivationSettings(int? DelayTime, int? CurrentDelayTime, int? Amount, int CurrentHealth)
    : AmountActivationSettings(DelayTime, CurrentDelayTime, Amount), IDamageActivationSettings;

/// <summary>A box that has a button and takes damage.</summary>
public sealed record ButtonAndDamageActivationSettings(
    int? DelayTime, int? CurrentDelayTime, int? Amount, int? HoldTime, int? CurrentHoldTime, int CurrentHealth)
    : AmountActivationSettings(DelayTime, CurrentDelayTime, Amount), IButtonActivationSettings, IDamageActivationSettings;

/// <summary>A box that acts by itself at a steady pace.</summary>
public sealed record PingActivationSettings(int PingSpeedTimer, int? LeftTimeForNextPing) : IActivationSettings;
