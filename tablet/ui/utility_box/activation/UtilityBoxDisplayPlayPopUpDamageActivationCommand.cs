/*
 * Puts the current health up at once, then repaints it with each value that the host's damage
 * event controller reports.
 */
using Trevano.Utils;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>Shows the health of a box that is shot at.</summary>
public sealed class UtilityBoxDisplayPlayPopUpDamageActivationCommand
    : UtilityBoxDisplayPlayPopUpActivationCommand<IDamageActivationSettings>
{
    protected override void Follow(object?[] args)
    {
        View.CenterInfoComponent.SetTitle("Box health");
        // Fills the field straight away, without waiting for a first event.
        ShowHealth(Settings.CurrentHealth);
        Listen(Host.AddChildComponent<DamageActivationEventController>().OnValueChanged, ShowHealth);
    }

    private void ShowHealth(int health) => View.CenterInfoComponent.SetData($"{health}");
}
