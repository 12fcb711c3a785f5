using Engine;
using Engine.UI;
using Trevano.UI.Controls.Containers;
using Vorbelkantis.UI;
using Zorvex.CorranCustomer.UI.Components;
using Zorvex.Network.ArenaClient.Corran;
using static Engine.UI.Kit;
using static Vorbelkantis.UI.TabletKit;

namespace Zorvex.CorranCustomer.UI;

internal static class LoginLayout
{
    [Scene("Login")]
    private static SceneObject Login()
    {
        var (back, deck, operatorSign) = (IconButton(Icon.Back).Hidden(), Strong(""), IconButton(Icon.Lock));
        var deckLine = Inset(new Padding(Space.M, 0, 0, 0), Row(Space.M, Sign(Icon.Deck, Measure.IconM, Theme.MutedText), deck));
        var start = StartView(deck, operatorSign, [deckLine, operatorSign]);
        var (admin, player) = (OperatorView(), PlayerView());
        var fader = Layers(Loading("Signing in..."))
            .With(new Image { Color = Theme.Background.WithAlpha(0.8f) })
            .With(new LowBrightnessView())
            .Over(-Space.Huge, -Space.M, -Space.Huge, -Space.M)
            .Hidden();
        var stack = new TrvViewStack { Views = [start, admin, player] };
        var view = new LoginView
        {
            ViewStack = stack,
            LoginInitView = start,
            AdminLoginView = admin,
            VelkanLoginView = player,
            LoadingFader = fader,
            Back = back,
        };
        return Screen<LoginSceneController>(c => c.View = view,
            KioskHeader(Row(0, back, deckLine), operatorSign, Gap(SwitchWidth)),
            Layers(start, admin.Hidden(), player.Hidden(), fader).With(stack).With(view).FillHeight());
    }

    private static LoginInitView StartView(Text deck, Button operatorSign, SceneObject[] headerParts)
    {
        var (login, fault, logIn) = (ForKiosk(Field(Icon.Player), "login field"), FaultLine(), Primary("Log In").ExtraLarge());
        var (scan, join, admin) = (KioskTile(Icon.QrCode, "Scan code"), KioskTile(Icon.PlayerAdd, "Join the ranks"), Quiet(Icon.Lock, "Login as Admin"));
        scan.Interactable = false;
        join.Interactable = CorranCustomerUIManager.HasScreen<ProfileRegistrationSceneController>();

        var form = Column(Space.M,
            Label("Welcome\nto Zorvex", TextStyle.DisplayM).Lines(2),
            Label("Log in to join the next game", TextStyle.DialogText, Theme.MutedText),
            Gap(Space.M),
            Captioned("Login", login), fault, logIn);
        var others = Column(Space.L, Tiles(2, 1, Space.M, scan, join).FillHeight(), admin.High(Measure.ControlL)).FillHeight();
        return Halves(form, others).Add(new LoginInitView
        {
            OnDeckStatus = deck,
            InptLogin = login,
            BtnVelkanLogin = logIn,
            BtnAdminLogin = admin,
            BtnAdminLogin2 = operatorSign,
            BtnJointTheRanks = join,
            BtnScanCode = scan,
            TxtLoginFaultState = fault,
            HeaderParts = headerParts,
        });
    }

    private static SceneObject Halves(SceneObject first, SceneObject second) =>
        Inset(new Padding(Space.L, Space.Xl, Space.L, 0), Sides(Space.Huge, first, second).Aligned(VerticalAlignment.Middle));

    private static InputField ForKiosk(InputField field, string name)
    {
        field.Line!.Style = TextStyle.Heading with { Weight = TextStyle.Body.Weight };
        return field.Named(name).High(Measure.ControlXl);
    }

    private static AdminLoginView OperatorView()
    {
        var (login, password) = (ForKiosk(Field(), "operator field"), ForKiosk(SecretField(), "password field"));
        var (fault, logIn) = (FaultLine(), Primary("Log In").ExtraLarge());
        var heading = Column(Space.L, Row(0, Sign(Icon.Lock, 128, Theme.MutedText)), Label("Arena\noperator", TextStyle.DisplayM).Lines(2));
        var form = Column(Space.L, Captioned("Login", login), Captioned("Password", password), fault, logIn);
        return Halves(heading, form).Add(new AdminLoginView
        {
            InptLogin = login,
            InptPassword = password,
            BtnLogin = logIn,
            TxtLoginFaultState = fault,
        });
    }

    private static VelkanLoginView PlayerView()
    {
        var (fault, forgot) = (FaultLine(isCentered: true), Quiet("Forgot PIN").ExtraLarge());
        var panel = PinPanel(fault);
        forgot.Interactable = CorranCustomerUIManager.HasScreen<PasswordResetSceneController>();
        panel.Proceed.Host.Add(new CanvasGroup { Interactable = CorranCustomerUIManager.HasScreen<ProfileSceneController>() });
        panel.Host.Get<VerticalLayoutGroup>()!.Spacing = Space.Xl;
        return Column(Space.Xl,
            Gap(Space.S), Label("Enter your PIN", TextStyle.DisplayM).Centered(),
            Inset(new Padding(Space.Xl, Space.L, Space.Xl, 0), panel),
            Spacer(), forgot).Add(new VelkanLoginView { PinPanel = panel, ForgotPin = forgot, TxtLoginFaultState = fault });
    }
}
