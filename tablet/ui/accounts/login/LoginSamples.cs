/*
 * Brings the sign-in scene into five situations for the sample gallery. Each sample goes through
 * Show, which starts the sample tablet, opens the scene and lets it settle; then it taps, types,
 * applies a state or writes a fault text.
 */
using Engine;
using Vorbelkantis.UI.Gallery;
using Zorvex.Network.ArenaClient.Corran;

namespace Zorvex.CorranCustomer.UI;

internal static class LoginSamples
{
    [Sample("login")]
    private static void ShowStart(StageDriver driver) => Show(driver);

    [Sample("login-fault")]
    private static void ShowFault(StageDriver driver)
    {
        Show(driver);
        // Nothing has been typed, so the press meets an empty login field.
        driver.Tap("Log In");
    }

    [Sample("login-operator")]
    private static void ShowOperator(StageDriver driver)
    {
        Show(driver, CorranClientState.Disconnected);
        driver.Tap("Login as Admin");
        driver.Settle();
        driver.Tap("operator field");
        driver.Type("operator");
        driver.Tap("password field");
        driver.Type("practice");
        driver.Tap("Log In");
    }

    [Sample("login-operator-refused")]
    private static void ShowRefusedOperator(StageDriver driver)
    {
        Show(driver);
        driver.Tap("Login as Admin");
        driver.Settle();
        // Written straight into the view, so the refusal is shown without any server having to
        // give it.
        driver.Stage.Find<AdminLoginView>()!.TxtLoginFaultState.Value = LoginFault.AdministrationAccessDeniedFaultMessage;
    }

    [Sample("login-pin", SampleShapes.Portrait)]
    private static void ShowPin(StageDriver driver)
    {
        Show(driver);
        // Applying the state skips the login field and the question to the cloud that would
        // otherwise come before the PIN.
        driver.Stage.Find<LoginSceneController>()!.StateMachine.ApplyState<LoginAsVelkanState>();
        driver.Settle();
        foreach (var digit in "123") driver.Tap(digit.ToString());
        driver.Stage.Find<VelkanLoginView>()!.TxtLoginFaultState.Value = LoginFault.NotVelkanAccountMessage;
    }

    private static void Show(StageDriver driver, CorranClientState link = CorranClientState.Connected)
    {
        SampleTablet.Start(driver, link);
        driver.Show("Login");
        driver.Settle();
    }
}
