/*
 * Builds the registration scene from two steps, login and PIN, and a cover for the time the
 * account is being created. Each step fills a sub view with its controls, and the main view holds
 * both along with the stack that lists them. The PIN step starts hidden, so the player begins with
 * his name and e-mail.
 */
using Engine;
using Engine.UI;
using Trevano.UI.Controls.Containers;
using static Engine.UI.Kit;
using static Vorbelkantis.UI.TabletKit;

namespace Zorvex.CorranCustomer.UI;

internal static class ProfileRegistrationLayout
{
    /// <summary>
    /// The PIN step has the smaller photo because it shares the page with the PIN panel.
    /// </summary>
    private const float LargePhoto = 480, SmallPhoto = 320;

    [Scene("ProfileRegistration")]
    private static SceneObject ProfileRegistration()
    {
        var view = new ProfileRegistrationView();
        var steps = Layers(
            view.RegisterLoginSubView = LoginStep(),
            view.RegisterPinSubView = PinStep().Hidden(),
            view.LoadingFader = LoadingCover("Creating your account..."));
        // Has to follow the layers, whose expressions assign the two sub views.
        view.ViewStack = new TrvViewStack { Views = [view.RegisterLoginSubView, view.RegisterPinSubView] };
        return Screen<ProfileRegistrationSceneController>(c => c.View = view,
            KioskHeader(view.BtnBack = IconButton(Icon.Back)),
            steps.With(view.ViewStack).With(view).FillHeight());
    }

    private static RegisterLoginSubView LoginStep()
    {
        var view = new RegisterLoginSubView();
        var photo = OwnPhoto(LargePhoto, out var picture, out var change);
        (view.PlayerIcon, view.BtnPlayerIcon) = (picture, change);
        // The view keeps the verifying component, not the bare field; it is added to the field's
        // own host.
        view.InptNickname = Field(Icon.Player).ForKiosk("nickname field").Host.Add<VerifyNickNameField>();
        view.InptEmail = Field(Icon.Mail).ForKiosk("e-mail field").Host.Add<VerifyEmailAdressField>();
        // The fault line shares a tight column with the nickname, so a message appears right
        // beneath that field. The photo card takes the height left over, which keeps the button at
        // the bottom.
        return KioskForm(Column(Space.M,
            KioskHeading("Join the ranks", "Choose the name the arena will know you by"),
            Gap(Space.Xs),
            Column(Space.Xs, Captioned("Velkan (4-12 characters)", view.InptNickname), view.TxtError = FaultLine()),
            Captioned("E-mail (optional)", view.InptEmail),
            Gap(Space.L),
            Card(Middle(photo, Gap(Space.Xs), Label("Your photo (optional)", TextStyle.DialogText, Theme.MutedText))).FillHeight(),
            Gap(Space.Xs),
            view.BtnReady = Primary("Ready").ExtraLarge())).Add(view);
    }

    private static RegisterPinSubView PinStep()
    {
        var view = new RegisterPinSubView();
        // A picture and button of its own, separate from those of the login step.
        var photo = OwnPhoto(SmallPhoto, out var picture, out var change);
        (view.PlayerIcon, view.BtnPlayerIcon) = (picture, change);
        // The fault line is handed to the PIN panel and also kept in the view as ErrorText, so
        // both refer to the same text. The title starts empty.
        return Column(0,
            Row(0, photo).Aligned(TextAlignment.Center),
            PinPage(
                view.Title = Label("", TextStyle.DisplayM),
                view.PinPanel = PinPanel(view.ErrorText = FaultLine(isCentered: true)),
                owner: view.Owner = PinOwner()).FillHeight()).Add(view);
    }
}
