/*
 * Turns a box's loose figures into the settings record of its activation mode, whose type then
 * decides which pop-up commands can work with it. Figures that the mode does not use are dropped.
 */
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Games.Accessories;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>Picks from a box's figures those that its way of being used needs.</summary>
public static class ActivationSettingsBuilder
{
    /// <summary>Null for a way that is not known here.</summary>
    public static IActivationSettings? Build(
        ActivationModeDto activationMode, int holdButton, int? currentHoldTime, int? amount, int usageDelay, int? currentUsageDelay,
        int health, int pingSpeed, int? currentPingSpeed)
    {
        // Zero or less means that nothing has to be held: 0 becomes null, while 5 stays 5.
        // Followers test for null alone, so a zero must not get through.
        int? holdTime = holdButton > 0 ? holdButton : null;
        return activationMode switch
        {
            ActivationModeDto.Button => new ButtonActivationSettings(usageDelay, currentUsageDelay, amount, holdTime, currentHoldTime),
            ActivationModeDto.Damage => new DamageActivationSettings(usageDelay, currentUsageDelay, amount, health),
            ActivationModeDto.ButtonAndDamage =>
                new ButtonAndDamageActivationSettings(usageDelay, currentUsageDelay, amount, holdTime, currentHoldTime, health),
            ActivationModeDto.Ping => new PingActivationSettings(pingSpeed, currentPingSpeed),
            _ => null,
        };
    }
}
