/*
 * Gallery samples that open the connection pop-up over the login screen, each with another state
 * of the link.
 */
using Engine;
using Trevano.UI;
using Vorbelkantis.UI.Gallery;
using Zorvex.Network.ArenaClient.Corran;

namespace Zorvex.CorranCustomer.UI.PopUps.ConnectToCorran;

internal static class ConnectToCorranPopUpSamples
{
    [Sample("pop-up-arena-connection")] private static void Online(StageDriver driver) => Show(driver, CorranClientState.Connected);
    [Sample("pop-up-arena-connection-offline")]
    private static void Offline(StageDriver driver) =>
        Show(driver, CorranClientState.Disconnected);
    /// <summary>
    /// Connecting has no case in the processing state, so the pop-up stays there with its spinner
    /// and Cancel.
    /// </summary>
    [Sample("pop-up-arena-connection-waiting")]
    private static void Waiting(StageDriver driver) =>
        Show(driver, CorranClientState.Connecting);
    [Sample("pop-up-arena-connection-outdated")]
    private static void Outdated(StageDriver driver) =>
        Show(driver, CorranClientState.Incompatible);

    private static void Show(StageDriver driver, CorranClientState link)
    {
        // The link is given before the pop-up opens, since the processing state looks at it on
        // start.
        SampleTablet.Start(driver, link);
        driver.Show("Login");
        driver.Settle();
        // The strategy type is required: the controller casts the first argument and throws for an
        // unknown one.
        UIManager.OpenPopUp<ConnectToCorranPopUpController>(ConnectToCorranPopUpStrategyType.Standard);
        driver.Settle();
    }
}
