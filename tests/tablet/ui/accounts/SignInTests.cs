using System;
using System.Linq;
using Engine;
using Tablet.Tests.Arena;
using Trevano.UI;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.GlobalServer;
using Zorvex.CorranCustomer.UI;

namespace Vorbelkantis.Tests.UI;

/// <summary>The way from the start of the program to the operator's menu, against the practice servers.</summary>
public sealed class SignInTests : IDisposable
{
    private readonly PracticePlace _place;

    public SignInTests()
    {
        // the sign-in screen looks for them as it is built
        Layouts.AddFrom(typeof(DeploymentSettings).Assembly);
        StandIn<ProfileSceneController>("Profile");
        StandIn<WaiversSceneController>("Waivers");
        _place = new PracticePlace();
    }

    /// <summary>A screen of other work, where it is not there yet.</summary>
    private static void StandIn<T>(string scene) where T : Component, new()
    {
        if (!Layouts.SceneNames.Contains(scene)) Layouts.AddScene(scene, static () => new SceneObject("screen").With(new T()));
    }

    private StageDriver Driver => _place.Driver;

    public void Dispose() => _place.Dispose();

    [Fact]
    public void Only_the_operator_of_this_arena_gets_in()
    {
        OpenOperatorView();
        _place.SignIn("", "");
        Driver.Await("Login and password should not be empty");
        _place.SignIn("operator", "Practice");
        Driver.Await("Unable to login, wrong login or password");
        _place.SignIn("stranger", "practice");
        Driver.Await("Unable to login. Another CORRAN administrator account authorised.");
        _place.SignIn("kim", "1111");
        Driver.Await(LoginFault.AdministrationAccessDeniedFaultMessage);
        Assert.Null(AppCache.Instance.Admin);

        _place.SignIn("operator", "practice");
        _place.AwaitMenu();
    }

    [Fact]
    public void Without_the_cloud_the_arena_checks_the_password()
    {
        OpenOperatorView();
        _place.Cloud.Stop();
        _place.SignIn("operator", "Practice");
        Driver.Await("Unable to login offline, wrong login or password");

        _place.Arena.Tell("down");
        Driver.Await(() => AppModel.Instance.Arena is null);
        Driver.Tap("Log In");
        Driver.Await("Not connected to Corran");
        _place.Arena.Tell("up");
        Driver.Await(() => AppModel.Instance.Arena is not null, speed: 10);

        _place.SignIn("Operator", "practice");
        _place.AwaitMenu();
    }

    [Fact]
    public void Nothing_of_an_operator_who_gave_up_waits_for_the_next_visitor()
    {
        _place.Arena.Tell("ignore GET_IS_ADMINISTRATOR");
        OpenOperatorView();
        Driver.Tap("eye");
        _place.SignIn("operator", "practice");
        Driver.Await(() => GlobalServerSecurityController.Instance.SessionKey is not null && !UIManager.IsShowedBlocker);
        Driver.Tap("back");
        OpenOperatorView();
        Assert.False(GlobalServerSecurityController.Instance.Client.IsAuthorized);
        var password = Driver.Find<Engine.UI.InputField>("password field");
        Assert.Equal("", password.Value);
        Assert.True(password.IsMasked);
    }

    [Fact]
    public void Back_at_the_start_view_nobody_is_signed_in_and_no_operators_screen_loads()
    {
        OpenOperatorView();
        _place.SignIn("operator", "practice");
        _place.AwaitMenu();
        Driver.AwaitButton("Create new game");
        Driver.Press(Key.Escape);
        Driver.TapWhenReady("Ok");

        // a request that comes late, in the very frame in which the sign-in wakes
        Assert.True(Driver.Until(() => UIManager.CurrentSceneController is LoginSceneController));
        CorranCustomerUIManager.LoadScene(typeof(ScoreboardManageSceneController));
        Driver.AwaitButton("Login as Admin");
        UIManager.Load(typeof(AdminSceneController));
        Driver.Frames(10);

        Assert.IsType<LoginSceneController>(UIManager.CurrentSceneController);
        Assert.Null(AppCache.Instance.Admin);
        Assert.False(GlobalServerSecurityController.Instance.Client.IsAuthorized);
    }

    [Fact]
    public void A_token_that_comes_after_the_sign_out_is_not_used()
    {
        var (session, hasEnded, isGranted) = (GlobalServerSecurityController.Instance, false, false);
        session.Authenticate("operator", "practice").AddListener(_ => hasEnded = true);
        session.VelkanClient.AuthorizeViaSigninCode("kim-signs-in").AddListener(answer => isGranted = answer.IsSuccessful);
        OperatorGate.SignOut();
        Driver.Await(() => hasEnded && isGranted);
        Assert.False(session.Client.IsAuthorized);
        Assert.Null(session.SessionKey);
    }

    [Fact]
    public void An_outdated_tablet_stops_before_anybody_signs_in()
    {
        OpenOperatorView();
        _place.Cloud.Tell("lowest-version?version=7.0");
        _place.SignIn("operator", "practice");
        Driver.Await("Application is outdated. Please update. Compatible version starts from 7.0");
        Driver.Press(Key.Escape);
        Driver.Frames(5);
        Assert.IsType<IncompatibleAppVersionSceneController>(UIManager.CurrentSceneController);
    }

    [Theory]
    [InlineData("kim", "1111", typeof(ProfileSceneController))]
    [InlineData("newcomer", "4444", typeof(WaiversSceneController))]
    public void A_player_signs_in_with_a_PIN(string login, string pin, Type next)
    {
        Driver.Tap("Log In");
        Driver.Await("Login should not be empty");
        Driver.Retype("login field", login);
        Driver.Tap("Log In");
        EnterPin("0000");
        Driver.Await("Unable to login, wrong login or password");
        EnterPin(pin);
        Driver.Await(() => UIManager.CurrentSceneController?.GetType() == next);
        Assert.False(UIManager.IsShowedBlocker);
        Assert.Null(AppCache.Instance.Admin);
    }

    private void EnterPin(string pin)
    {
        Driver.Await(() => Driver.Shows("Enter your PIN") && Driver.CanTap("1"));
        foreach (var digit in pin) Driver.Tap($"{digit}");
        Driver.Tap("Proceed");
    }

    private void OpenOperatorView()
    {
        Driver.TapWhenReady("Login as Admin");
        Driver.Await("password field");
    }
}
