/*
 * Turns on one of two notices, by whether the flag has a single carrier, and closes itself on any
 * other argument.
 */
using Engine;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>Says whether one player or many may carry the flag.</summary>
public sealed class UtilityBoxDisplayFlagInfoPopUpController(SceneObject singleCarrierOnView, SceneObject singleCarrierOffView)
    : UtilityBoxPopUpController
{
    public sealed record InputParams(bool SingleCarrier);

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        // Nothing needs hiding here, as the layout creates both views hidden.
        if (args is [InputParams input]) (input.SingleCarrier ? singleCarrierOnView : singleCarrierOffView).Active = true;
        else Close();
    }
}
