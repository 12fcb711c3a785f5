/*
 * Builds the PasswordUpdate scene and fills its PasswordUpdateView on the way. The password step
 * and the PIN step lie in the same layers; the PIN step starts hidden until the view's AskForPin
 * swaps them.
 */
using Engine;
using Engine.UI;
using static Engine.UI.Kit;
using static Vorbelkantis.UI.TabletKit;

namespace Zorvex.CorranCustomer.UI;

internal static class PasswordUpdateLayout
{
    [Scene("PasswordUpdate")]
    private static SceneObject PasswordUpdate()
    {
        var view = new PasswordUpdateView();
        // Gives the controller its view, which its OnStart already writes to.
        return Screen<PasswordUpdateController>(c => c.View = view,
            KioskHeader(view.Back = IconButton(Icon.Back)),
            Layers(
                view.PasswordStep = PasswordStep(view),
                view.PinStep = PinStep(view).Hidden(),
                view.LoadingFader = LoadingCover("Please wait...")).FillHeight()).With(view);
    }

    private static SceneObject PasswordStep(PasswordUpdateView view) => KioskForm(Column(Space.M,
        KioskHeading("Enter your password", "Then choose a 4 digit PIN to log in with from now on"),
        Gap(Space.M),
        Captioned("Password", view.PasswordInput = SecretField().ForKiosk("password field")),
        view.WebErrorMessage = FaultLine(),
        view.Continue = Primary("Continue").ExtraLarge(),
        Spacer(),
        view.ForgotPassword = Quiet("Forgot password").ExtraLarge()));

    private static SceneObject PinStep(PasswordUpdateView view)
    {
        // Made before the page, because the note below needs its host as parent and the PIN panel
        // takes the finished line.
        view.FaultPasswordMessage = FaultLine(isCentered: true);
        view.PasswordAccepted = Row(Space.S, Sign(Icon.Check, Measure.IconS, Theme.Mint), Body("Password accepted").In(Theme.Mint))
            .Aligned(TextAlignment.Center);
        // Puts the note where the fault line stands. ShowPinFault hides it when it writes a fault,
        // so the two do not overlap.
        view.PasswordAccepted.SetParent(view.FaultPasswordMessage.Host);
        return PinPage(
            view.Title = Label("", TextStyle.DisplayM),
            view.PinPanel = PinPanel(view.FaultPasswordMessage),
            view.Skip = Quiet("Skip").ExtraLarge(),
            view.Owner = PinOwner());
    }
}
