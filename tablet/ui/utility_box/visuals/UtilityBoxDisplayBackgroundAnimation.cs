using Trevano.UI;
using Zorvex.CorranCustomer.UI.Components;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>The moving background of a box in play; it is made when it is first shown.</summary>
public sealed class UtilityBoxDisplayBackgroundAnimation(HexFullScreenAnimationComponent hexAnimation) : TrvComponent
{
    protected override void OnStart()
    {
        base.OnStart();
        hexAnimation.StartAnimation();
    }
}
