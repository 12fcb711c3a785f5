/*
 * Copies the model's current choice into the main item and hands a touch of that item to the
 * controller, which then applies the opened state.
 */
using System;

namespace Trevano.UI.ComboBox.State;

/// <summary>Shows the current choice and opens at a touch.</summary>
public sealed class ClosedComboboxState : ComboBoxState
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        var model = Controller.Model;
        View.MainItemInList.Index = model.CurrentItemIndex;
        // An index outside the list shows the nearest entry: of three, -1 gives the first and 7
        // the last. An empty list has to skip the clamp, which throws when its maximum is -1.
        View.MainItemInList.Label = model.Items.Length == 0
            ? ""
            : model.Items[Math.Clamp(model.CurrentItemIndex, 0, model.Items.Length - 1)];
        View.MainItemInList.Clicked.Add(OnMainItemClicked);
        if (View.ImgBackground is { } background)
            background.Host.Active = false;
        ShowDecoration(isOpened: false);
    }

    protected override void OnReleaseResources()
    {
        base.OnReleaseResources();
        View.MainItemInList.Clicked.Remove(OnMainItemClicked);
    }

    private void OnMainItemClicked(ComboBoxItem item) => Controller.Open();
}
