/*
 * Drives the reset screen to the moments shown in the gallery, mostly by typing codes as staff
 * would. Enter stores the code before it loads the scene, because PasswordResetReadyState copies
 * it when it starts.
 */
using Engine;
using Vorbelkantis.UI.Gallery;

namespace Zorvex.CorranCustomer.UI;

internal static class PasswordResetSamples
{
    private const string Code = "2580";

    /// <summary>
    /// Three of four digits are too few to be judged, so they stay in the field.
    /// </summary>
    [Sample("pin-reset-code", SampleShapes.Portrait)]
    private static void ShowCode(StageDriver driver) => Enter(driver, "258");

    [Sample("pin-reset-wrong-code", SampleShapes.Portrait)]
    private static void ShowWrongCode(StageDriver driver) => Enter(driver, "1234");

    /// <summary>
    /// Each of these is judged and counted at its fourth digit, with no key between them.
    /// </summary>
    [Sample("pin-reset-paused", SampleShapes.Portrait)]
    private static void ShowPause(StageDriver driver) => Enter(driver, "1111", "2222", "3333", "4444", "5555");

    [Sample("pin-reset-pin", SampleShapes.Portrait)]
    private static void ShowPin(StageDriver driver) => Enter(driver, Code);

    [Sample("pin-reset-staff", SampleShapes.Portrait)]
    private static void ShowStaff(StageDriver driver)
    {
        Enter(driver);
        driver.Press(Key.Enter);
        // Must come before the state is applied, which otherwise loads the sign-in screen instead
        // of showing the code.
        OperatorGate.SignIn();
        driver.Stage.Find<PasswordResetSceneController>()!.StateMachine.ApplyState<PasswordResetReadyAdminState>();
        driver.Settle();
    }

    private static void Enter(StageDriver driver, params string[] codes)
    {
        SampleTablet.Start(driver);
        AppModel.Instance.ResetCode = Code;
        CorranCustomerUIManager.LoadScene(typeof(PasswordResetSceneController), "kim");
        driver.Settle();
        foreach (var code in codes) driver.Type(code);
        driver.Settle();
    }
}
