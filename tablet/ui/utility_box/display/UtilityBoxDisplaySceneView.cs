using Engine;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>What the display shows by itself; the box is a pop-up over it.</summary>
public sealed class UtilityBoxDisplaySceneView : TrvComponent
{
    public SceneObject WaitAnimation { get; set; } = null!;
    public UtilityBoxDisplayBackgroundAnimation BackgroundAnimation { get; set; } = null!;
}
