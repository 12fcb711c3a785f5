/*
 * Opens the connection warning over the Gallery screen in landscape and waits until it has
 * settled.
 */
using Engine;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI.PopUps.Scoreboards;

internal static class ScoreboardConnectToCorranLostPopUpSamples
{
    [Sample("pop-up-scoreboard-connection-lost", SampleShapes.Landscape)]
    private static void Show(StageDriver driver)
    {
        driver.Show("Gallery");
        UIManager.OpenPopUp<ScoreboardConnectToCorranLostPopUpController>();
        driver.Settle();
    }
}
