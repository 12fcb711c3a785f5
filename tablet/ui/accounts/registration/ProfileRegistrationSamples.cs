/*
 * Puts the sign-up scene into fixed situations for the sample gallery. Each sample goes through
 * FillIn, which starts the tablet, opens the scene and types a nickname and an e-mail address, and
 * then changes what FillIn left behind.
 */
using Engine;
using Vorbelkantis.UI.Gallery;

namespace Zorvex.CorranCustomer.UI;

internal static class ProfileRegistrationSamples
{
    [Sample("sign-up", SampleShapes.Portrait)]
    private static void ShowForm(StageDriver driver) => FillIn(driver);

    [Sample("sign-up-taken", SampleShapes.Portrait)]
    private static void ShowTakenName(StageDriver driver)
    {
        var form = FillIn(driver).View.RegisterLoginSubView;
        form.TxtError.Value = LoginRegistrationState.NicknameTaken;
        form.InptNickname.HighlightView(true);
    }

    [Sample("sign-up-pin", SampleShapes.Portrait)]
    private static void ShowPin(StageDriver driver)
    {
        var screen = FillIn(driver);
        // The uniqueness check that stores the login is bypassed here, so it is set by hand;
        // PinRegistrationState reads it for its "for Nightjar" line.
        screen.Model.Login = "Nightjar";
        screen.StateMachine.ApplyState<PinRegistrationState>();
        driver.Settle();
        screen.StateMachine.ApplyState<PinVerificationState>();
        driver.Settle();
        foreach (var digit in "12") driver.Tap($"{digit}");
    }

    private static ProfileRegistrationSceneController FillIn(StageDriver driver)
    {
        SampleTablet.Start(driver);
        driver.Show("ProfileRegistration");
        // LoginRegistrationState activates the empty nickname field; typing sooner would have no
        // field to go to.
        driver.Await(() => driver.Stage.Find<VerifyNickNameField>() is { InputField.IsEditing: true });
        driver.Type("Nightjar");
        driver.Tap("e-mail field");
        driver.Type("ilva@example.org");
        return driver.Stage.Find<ProfileRegistrationSceneController>()!;
    }
}
