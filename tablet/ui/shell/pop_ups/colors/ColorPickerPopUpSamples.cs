/*
 * Opens the colour pop-up over the gallery screen and lets the stage settle, as a sample.
 */
using Engine;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI.PopUps.ColorPicker;

internal static class ColorPickerPopUpSamples
{
    [Sample("pop-up-color-picker")]
    private static void Show(StageDriver driver)
    {
        driver.Show("Gallery");
        UIManager.OpenPopUp<ColorPickerPopUpController>();
        driver.Settle();
    }
}
