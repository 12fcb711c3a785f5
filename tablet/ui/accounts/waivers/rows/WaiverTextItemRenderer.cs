using Engine.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Shows the wording of a waiver, whole.</summary>
public sealed class WaiverTextItemRenderer : WaiverItemRenderer<WaiverTextItemModel>
{
    public Text Text { get; set; } = null!;

    protected override void OnModelChanged(WaiverTextItemModel model) => Text.Value = model.HeaderText;
}
