/*
 * Opens the password pop-up over the Gallery screen, waits for it to settle, types a text and taps
 * the button by its caption, so "Confirm" has to match the layout.
 */
using Engine;
using Trevano.UI;
using Vorbelkantis.UI.Gallery;

namespace Zorvex.CorranCustomer.UI.PopUps.ManualScoringGame;

internal static class ManualScoringPasswordRequiredPopupSamples
{
    [Sample("pop-up-password-required")]
    private static void Show(StageDriver driver)
    {
        SampleTablet.Start(driver);
        driver.Show("Gallery");
        UIManager.OpenPopUp<ManualScoringPasswordRequiredPopupController>();
        driver.Settle();
        driver.Type("guess");
        driver.Tap("Confirm");
    }
}
