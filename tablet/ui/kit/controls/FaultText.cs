using Engine;
using Engine.UI;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>Says what went wrong. Its place stays free while there is nothing to say, so that nothing jumps.</summary>
public sealed class FaultText : Component
{
    public Text Label { get; set; } = null!;

    /// <summary>The text with its sign.</summary>
    public SceneObject Content { get; set; } = null!;

    public string Value
    {
        get => Label.Value;
        set
        {
            Label.Value = value;
            Content.Active = value.Length > 0;
        }
    }
}
