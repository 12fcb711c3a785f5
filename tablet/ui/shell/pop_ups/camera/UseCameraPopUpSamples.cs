/*
 * Opens the camera pop-up over the gallery screen and lets the stage settle, as a sample.
 */
using Engine;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI.PopUps.UseCamera;

internal static class UseCameraPopUpSamples
{
    [Sample("pop-up-camera")]
    private static void Show(StageDriver driver)
    {
        driver.Show("Gallery");
        UIManager.OpenPopUp<UseCameraPopUpController>();
        driver.Settle();
    }
}
