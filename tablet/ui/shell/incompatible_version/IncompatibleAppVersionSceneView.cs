using Engine.UI;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>What an outdated application still shows.</summary>
public sealed class IncompatibleAppVersionSceneView : TrvComponent
{
    public Text DescriptionText { get; set; } = null!;
}
