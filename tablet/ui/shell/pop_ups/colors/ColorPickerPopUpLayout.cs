/*
 * Builds the dialog around a colour palette and hands the palette to the controller, which listens
 * to it; the cancel button is the plain close button, so it leaves no colour.
 */
using Engine;
using static Engine.UI.Kit;

namespace Zorvex.CorranCustomer.UI.PopUps.ColorPicker;

internal static class ColorPickerPopUpLayout
{
    [Template("PopUps/ColorPicker/ColorPickerPopUp")]
    private static SceneObject ColorPickerPopUp()
    {
        var popUp = new ColorPickerPopUpController();
        return PopUp(DialogWith(
            popUp.Picker = ColorPalette(),
            Title("Choose a color"),
            Body("Let go of the palette on the color you want."),
            popUp.CloseButton = Secondary("Cancel"))).With(popUp);
    }
}
