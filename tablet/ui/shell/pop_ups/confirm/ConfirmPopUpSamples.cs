/*
 * Shows the confirm pop-up in its variants: a question, a warning, a message and a long text. Each
 * sample only chooses the parameters, and the shared Show opens the pop-up with them over the
 * gallery screen.
 */
using System.Linq;
using Engine;
using Trevano.UI;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.Responses.Games.Errors;

namespace Zorvex.CorranCustomer.UI.PopUps.Confirm;

internal static class ConfirmPopUpSamples
{
    [Sample("pop-up-confirm")]
    private static void Question(StageDriver driver) =>
        Show(driver, new("Info", "Are you sure you want to exit the admin menu?", "Ok", "Cancel"));

    [Sample("pop-up-confirm-warning")]
    private static void Warning(StageDriver driver) =>
        Show(driver, new("Warning", "Active game will be terminated. Are you sure to proceed?", "Confirm", "Cancel", isWarning: true));

    /// <summary>
    /// Null as the cancel label hides that button, and Enter then gives the only answer.
    /// </summary>
    [Sample("pop-up-confirm-message")]
    private static void Message(StageDriver driver) => Show(driver, new("Info", "All players of active session are cleared", "Ok", null));

    /// <summary>
    /// Sixty guns, 101 to 160, go through the real description of the fault, which shows how the
    /// dialog copes with many ids.
    /// </summary>
    [Sample("pop-up-confirm-guns")]
    private static void Guns(StageDriver driver) => Show(driver, new("Warning", GameSetupFaults.Describe(
        new UnsupportedFirmwareChangeGameErrorDto { UnsupportedGunIds = [.. Enumerable.Range(101, 60)] }), "Ok", null, isWarning: true));

    private static void Show(StageDriver driver, ConfirmPopUpController.Params texts)
    {
        driver.Show("Gallery");
        UIManager.OpenPopUp<ConfirmPopUpController>(texts);
        driver.Settle();
    }
}
