/*
 * Builds the sign-in scene: a start view, an operator view and a PIN view in layers, with a
 * loading cover and a header. Login creates the LoginView and calls the builders, which store each
 * control in a view's field as they make it; the controller and its states then reach the controls
 * through these fields. The start view has to exist before TopLine runs, because the header's deck
 * status and second lock button are stored in it.
 */
using Engine;
using Engine.UI;
using Trevano.UI.Controls.Containers;
using static Engine.UI.Kit;
using static Vorbelkantis.UI.TabletKit;

namespace Zorvex.CorranCustomer.UI;

internal static class LoginLayout
{
    [Scene("Login")]
    private static SceneObject Login()
    {
        var view = new LoginView();
        // The operator and PIN views begin hidden, so the screen opens on the start view.
        var panels = Layers(
            view.LoginInitView = StartView(),
            view.AdminLoginView = OperatorView().Hidden(),
            view.VelkanLoginView = PlayerView().Hidden(),
            view.LoadingFader = LoadingCover("Signing in..."));
        // The list takes its views from the fields that the call above has just filled, so it
        // cannot be built sooner.
        view.ViewStack = new TrvViewStack { Views = [view.LoginInitView, view.AdminLoginView, view.VelkanLoginView] };
        return Screen<LoginSceneController>(c => c.View = view,
            TopLine(view, view.LoginInitView),
            panels.With(view.ViewStack).With(view).FillHeight());
    }

    /// <summary>
    /// Back begins hidden, and the states that wait for a password or a PIN switch it on.
    /// </summary>
    private static SceneObject TopLine(LoginView view, LoginInitView start)
    {
        var deck = Inset(new Padding(Space.M, 0, 0, 0),
            Row(Space.M, Sign(Icon.Deck, Measure.IconM, Theme.MutedText), start.OnDeckStatus = Strong("")));
        var header = KioskHeader(
            Row(0, view.Back = IconButton(Icon.Back).Hidden(), deck),
            start.BtnAdminLogin2 = IconButton(Icon.Lock),
            Gap(SwitchWidth));
        // These two belong to the start view but stand outside its panel, so hiding that panel
        // alone would leave them in sight; the list gives the view a hold on them.
        start.HeaderParts = [deck, start.BtnAdminLogin2];
        return header;
    }

    private static LoginInitView StartView()
    {
        var view = new LoginInitView();
        var form = Column(Space.M,
            Label("Welcome\nto Zorvex", TextStyle.DisplayM).Lines(2),
            Label("Log in to join the next game", TextStyle.DialogText, Theme.MutedText),
            Gap(Space.M),
            Captioned("Login", view.InptLogin = Field(Icon.Player).ForKiosk("login field")),
            view.TxtLoginFaultState = FaultLine(),
            view.BtnVelkanLogin = Primary("Log In").ExtraLarge());
        var others = Column(Space.L,
            Tiles(2, 1, Space.M,
                view.BtnScanCode = KioskTile(Icon.QrCode, "Scan code"),
                view.BtnJointTheRanks = KioskTile(Icon.PlayerAdd, "Join the ranks")).FillHeight(),
            view.BtnAdminLogin = Quiet(Icon.Lock, "Login as Admin").Large());
        return Halves(form, others.FillHeight()).Add(view);
    }

    private static SceneObject Halves(SceneObject first, SceneObject second) =>
        Inset(new Padding(Space.L, Space.Xl, Space.L, 0), Sides(Space.Huge, first, second).Aligned(VerticalAlignment.Middle));

    private static AdminLoginView OperatorView()
    {
        // the lines of the sign begin so far inside it, and stand above the first letter
        const float signInset = 20;
        var view = new AdminLoginView();
        // The negative padding moves the sign 20 to the left, so lines that begin 20 inside it
        // land at 0, the edge of the text below.
        var sign = Row(0, Sign(Icon.Lock, 128, Theme.MutedText)).Padded(new Padding(-signInset, 0, 0, 0));
        return Halves(
            Column(Space.L, sign, Label("Arena\noperator", TextStyle.DisplayM).Lines(2)),
            Column(Space.L,
                Captioned("Login", view.InptLogin = Field().ForKiosk("operator field")),
                Captioned("Password", view.InptPassword = SecretField().ForKiosk("password field")),
                view.TxtLoginFaultState = FaultLine(),
                view.BtnLogin = Primary("Log In").ExtraLarge())).Add(view);
    }

    /// <summary>
    /// The fault line is made within the call that builds the PIN panel, so it is part of the panel
    /// and the states can still write to it through the view.
    /// </summary>
    private static VelkanLoginView PlayerView()
    {
        var view = new VelkanLoginView();
        return PinPage(
            Label("Enter your PIN", TextStyle.DisplayM),
            view.PinPanel = PinPanel(view.TxtLoginFaultState = FaultLine(isCentered: true)),
            view.ForgotPin = Quiet("Forgot PIN").ExtraLarge()).Add(view);
    }
}
