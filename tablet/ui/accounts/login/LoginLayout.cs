using Engine;
using Engine.UI;
using Trevano.UI.Controls.Containers;
using Zorvex.CorranCustomer.UI.Components;
using static Engine.UI.Kit;
using static Vorbelkantis.UI.TabletKit;

namespace Zorvex.CorranCustomer.UI;

internal static class LoginLayout
{
    [Scene("Login")]
    private static SceneObject Login()
    {
        var view = new LoginView();
        var panels = Layers(
            view.LoginInitView = StartView(),
            view.AdminLoginView = OperatorView().Hidden(),
            view.VelkanLoginView = PlayerView().Hidden(),
            view.LoadingFader = Fader().Hidden());
        view.ViewStack = new TrvViewStack { Views = [view.LoginInitView, view.AdminLoginView, view.VelkanLoginView] };
        return Screen<LoginSceneController>(c => c.View = view,
            TopLine(view, view.LoginInitView),
            panels.With(view.ViewStack).With(view).FillHeight());
    }

    private static SceneObject TopLine(LoginView view, LoginInitView start)
    {
        var deck = Inset(new Padding(Space.M, 0, 0, 0),
            Row(Space.M, Sign(Icon.Deck, Measure.IconM, Theme.MutedText), start.OnDeckStatus = Strong("")));
        var header = KioskHeader(
            Row(0, view.Back = IconButton(Icon.Back).Hidden(), deck),
            start.BtnAdminLogin2 = IconButton(Icon.Lock),
            Gap(SwitchWidth));
        start.HeaderParts = [deck, start.BtnAdminLogin2];
        return header;
    }

    private static SceneObject Fader() => Layers(Loading("Signing in..."))
        .With(new Image { Color = Theme.Background.WithAlpha(0.8f) })
        .With(new LowBrightnessView())
        .Over(-Space.Huge, -Space.M, -Space.Huge, -Space.M);

    private static LoginInitView StartView()
    {
        var view = new LoginInitView();
        var form = Column(Space.M,
            Label("Welcome\nto Zorvex", TextStyle.DisplayM).Lines(2),
            Label("Log in to join the next game", TextStyle.DialogText, Theme.MutedText),
            Gap(Space.M),
            Captioned("Login", view.InptLogin = ForKiosk(Field(Icon.Player), "login field")),
            view.TxtLoginFaultState = FaultLine(),
            view.BtnVelkanLogin = Primary("Log In").ExtraLarge());
        var others = Column(Space.L,
            Tiles(2, 1, Space.M,
                view.BtnScanCode = KioskTile(Icon.QrCode, "Scan code").Disabled(),
                view.BtnJointTheRanks = KioskTile(Icon.PlayerAdd, "Join the ranks")).FillHeight(),
            view.BtnAdminLogin = Quiet(Icon.Lock, "Login as Admin").Large());
        view.BtnJointTheRanks.Interactable = CorranCustomerUIManager.HasScreen<ProfileRegistrationSceneController>();
        return Halves(form, others.FillHeight()).Add(view);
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
        var view = new AdminLoginView();
        return Halves(
            Column(Space.L, Row(0, Sign(Icon.Lock, 128, Theme.MutedText)), Label("Arena\noperator", TextStyle.DisplayM).Lines(2)),
            Column(Space.L,
                Captioned("Login", view.InptLogin = ForKiosk(Field(), "operator field")),
                Captioned("Password", view.InptPassword = ForKiosk(SecretField(), "password field")),
                view.TxtLoginFaultState = FaultLine(),
                view.BtnLogin = Primary("Log In").ExtraLarge())).Add(view);
    }

    private static VelkanLoginView PlayerView()
    {
        var view = new VelkanLoginView();
        Column(Space.Xl,
            Gap(Space.S),
            Label("Enter your PIN", TextStyle.DisplayM).Centered(),
            Inset(new Padding(Space.Xl, Space.L, Space.Xl, 0),
                view.PinPanel = PinPanel(view.TxtLoginFaultState = FaultLine(isCentered: true))),
            Spacer(),
            view.ForgotPin = Quiet("Forgot PIN").ExtraLarge()).Add(view);
        view.ForgotPin.Interactable = CorranCustomerUIManager.HasScreen<PasswordResetSceneController>();
        view.PinPanel.Proceed.Host.Add(new CanvasGroup { Interactable = CorranCustomerUIManager.HasScreen<ProfileSceneController>() });
        view.PinPanel.Host.Get<VerticalLayoutGroup>()!.Spacing = Space.Xl;
        return view;
    }
}
