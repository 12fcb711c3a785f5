/*
 * Fills the row of an armory from its model and writes the operator's tick back into it. The two
 * directions are kept apart: the row sets the toggle without a notification, and the toggle
 * changes the model without reporting a change.
 */
using System.Globalization;
using Engine.UI;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI.PopUps.AssignGun;

/// <summary>The row of an armory.</summary>
public sealed class ArmoryItemRenderer : TrvComponentWithModel<ArmoryItemModel>
{
    public Text ArmoryName { get; set; } = null!;
    public Image Background { get; set; } = null!;
    public Image GunSign { get; set; } = null!;
    public Text AllGunsCount { get; set; } = null!;
    public Text AvailableGunsCount { get; set; } = null!;
    public Text GunIdsText { get; set; } = null!;
    public Toggle ToggleSelect { get; set; } = null!;

    protected override void OnStart()
    {
        base.OnStart();
        // A spare row has no model, and the assignment is then skipped.
        Listen(ToggleSelect.ValueChanged, isOn => Model?.IsSelected = isOn);
    }

    protected override void OnModelChanged(ArmoryItemModel model)
    {
        Background.Color = model.Color;
        GunSign.Color = TeamColors.InkOn(model.Color);
        ArmoryName.Value = model.ArmoryName;
        AllGunsCount.Value = model.AllGunsCount.ToString(CultureInfo.InvariantCulture);
        AvailableGunsCount.Value = model.AvailableGunsCount.ToString(CultureInfo.InvariantCulture);
        GunIdsText.Value = model.FormIdsString();
        // Without guns the id text is empty, so its line is switched off too.
        GunIdsText.Host.Active = model.AllGunsCount > 0;
        ToggleSelect.SetWithoutNotify(model.IsSelected);
    }
}
