using Engine;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI.PopUps.ColorPicker;

/// <summary>Lets a colour be chosen; the first one closes the pop-up.</summary>
public sealed class ColorPickerPopUpController : UIPopUpController
{
    public Engine.UI.ColorPicker Picker { get; set; } = null!;

    /// <summary>Null when the pop-up was closed without a choice.</summary>
    public Color? SelectedColor { get; private set; }

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Picker.Changed = new Signal();
        Listen(Picker.Changed, OnColorPicker);
    }

    private void OnColorPicker()
    {
        SelectedColor = Picker.Result;
        Close();
    }
}
