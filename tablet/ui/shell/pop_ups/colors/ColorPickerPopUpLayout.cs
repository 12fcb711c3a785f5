using Engine;
using Trevano.UI;
using static Engine.UI.Kit;

namespace Zorvex.CorranCustomer.UI.PopUps.ColorPicker;

internal static class ColorPickerPopUpLayout
{
    [Template("PopUps/ColorPicker/ColorPickerPopUp")]
    private static SceneObject ColorPickerPopUp()
    {
        var (palette, cancel) = (ColorPalette(), Secondary("Cancel"));
        return PopUp<ColorPickerPopUpController>(c => (c.Picker, c.CloseButton) = (palette, cancel),
            DialogWith(palette, Title("Choose a color"), Body("Let go of the palette on the color you want."), cancel));
    }
}
