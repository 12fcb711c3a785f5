/*
 * Shows the outdated-version screen in the gallery, loaded through UIManager with 6.2.0 so that
 * the controller formats its real message.
 */
using Engine;
using Trevano.UI;
using Vorbelkantis.UI.Gallery;

namespace Zorvex.CorranCustomer.UI;

internal static class IncompatibleAppVersionSamples
{
    [Sample("incompatible-version", SampleShapes.Portrait)]
    private static void Show(StageDriver driver)
    {
        SampleTablet.Start(driver);
        UIManager.Load(typeof(IncompatibleAppVersionSceneController), new IncompatibleAppVersionSceneController.InputParams("6.2.0"));
        driver.Settle();
    }
}
