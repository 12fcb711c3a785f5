/*
 * Brings the password change to the moments shown in the gallery. Each sample begins with Show,
 * which loads the screen for a sample login.
 */
using Engine;
using Vorbelkantis.UI.Gallery;

namespace Zorvex.CorranCustomer.UI;

internal static class PasswordUpdateSamples
{
    [Sample("password-update", SampleShapes.Portrait)]
    private static void ShowPassword(StageDriver driver)
    {
        Show(driver);
        driver.Type("falconry");
    }

    [Sample("password-update-refused", SampleShapes.Portrait)]
    private static void ShowRefusal(StageDriver driver)
    {
        Show(driver);
        // The field is still empty, so Continue refuses without a request.
        driver.Tap("Continue");
    }

    [Sample("password-update-pin", SampleShapes.Portrait)]
    private static void ShowPin(StageDriver driver)
    {
        // Skips the old password and the cloud, so the model holds no credential here.
        Show(driver).StateMachine.ApplyState<NewPinState>();
        driver.Settle();
        driver.Tap("4");
    }

    private static PasswordUpdateController Show(StageDriver driver)
    {
        SampleTablet.Start(driver);
        CorranCustomerUIManager.LoadScene(typeof(PasswordUpdateController), new PasswordUpdateController.Parameters("falcon"));
        // Keys typed before CurrentPasswordState has activated the field would miss it.
        driver.Await(() => driver.Stage.Find<PasswordUpdateView>() is { PasswordInput.IsEditing: true });
        return driver.Stage.Find<PasswordUpdateController>()!;
    }
}
