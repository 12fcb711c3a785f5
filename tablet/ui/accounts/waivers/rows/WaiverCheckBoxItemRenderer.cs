/*
 * Ties a box to its model both ways: a tap goes to Tick, and the model's change comes back through
 * OnModelChanged.
 */
using Engine.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Shows a statement with its box.</summary>
public sealed class WaiverCheckBoxItemRenderer : WaiverQuestionRenderer<WaiverCheckBoxItemModel>
{
    public Toggle CustomToggle { get; set; } = null!;

    protected override void OnStart()
    {
        base.OnStart();
        Listen(CustomToggle.ValueChanged, isOn => Model!.Tick(isOn));
    }

    protected override void OnModelChanged(WaiverCheckBoxItemModel model)
    {
        base.OnModelChanged(model);
        // Set silently, or drawing a row would count as a tap and clear its missing mark.
        CustomToggle.SetWithoutNotify(model.IsAnswered);
    }
}
