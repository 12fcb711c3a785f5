/*
 * Follows operators, and some players, from the start view through the sign-in, with the cloud and
 * the arena made to fail in turn. An operator is checked by the cloud and then by the arena, and
 * when the cloud is out of order the arena checks the password instead. Most operator tests open
 * the view, arrange a fault, sign in, and end in AwaitMenu or AwaitFailure. The session, AppCache
 * and AppModel are shared, so the tests also check that nothing of one person is left there for
 * the next.
 */
using System;
using System.Linq;
using Engine;
using Trevano.Data;
using Trevano.UI;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.GlobalServer;
using Zorvex.CorranCustomer.UI;
using Zorvex.CorranCustomer.UI.Components;

namespace Vorbelkantis.Tests.UI;

/// <summary>The way from the start of the program to the operator's menu, against the practice servers.</summary>
public sealed class SignInTests : KioskTest
{
    private const string NotThisArenas = "Unable to login. Another CORRAN administrator account authorised.",
        NoAnswer = "The arena server does not answer. Please try again";

    [Fact]
    public void Only_the_operator_of_this_arena_gets_in()
    {
        OpenOperatorView();
        // All attempts use the same view, so the success at the end also shows that no failure
        // blocks a later try.
        SignIn("", "");
        Await("Login and password should not be empty");
        SignIn("operator", "Practice");
        AwaitFailure("Unable to login, wrong login or password");
        SignIn("stranger", "practice");
        AwaitFailure(NotThisArenas);
        // A valid login of a player: the cloud knows it, yet it carries no right to administer.
        SignIn("kim", "1111");
        AwaitFailure(LoginFault.AdministrationAccessDeniedFaultMessage);
        Arena.Tell("ignore GET_IS_ADMINISTRATOR");
        SignIn("operator", "practice");
        // The session key shows that the cloud has agreed, so only the arena's answer is
        // outstanding. Waiting at a higher speed then shortens the time until the program gives
        // up.
        Await(() => GlobalServerSecurityController.Instance.SessionKey is not null && !UIManager.IsShowedBlocker);
        AwaitFailure(NoAnswer, speed: 5);
        Assert.Null(AppCache.Instance.Admin);

        SignIn("operator", "practice");
        AwaitMenu();
    }

    [Fact]
    public void Without_the_cloud_the_arena_checks_the_password()
    {
        OpenOperatorView();
        Cloud.Stop();
        // Differs from the right password only in its capital letter, so case counts in passwords.
        // The login "Operator" further down gets in, so there it does not.
        SignIn("operator", "Practice");
        AwaitFailure("Unable to login offline, wrong login or password");
        Arena.Tell("ignore AUTHORIZE_AS_ADMIN");
        SignIn();
        AwaitFailure(NoAnswer, speed: 5);

        Arena.Tell("down");
        // The program must have noticed the loss first, or the sign-in would wait for an answer
        // instead of reporting that there is no connection.
        Await(() => AppModel.Instance.Arena is null);
        // Uncovers the password, so that AwaitFailure has something to find masked again.
        Tap("eye");
        SignIn();
        AwaitFailure("Not connected to Corran");
        Arena.Tell("up");
        Await(() => AppModel.Instance.Arena is not null, speed: 10);

        SignIn("Operator", "practice");
        AwaitMenu();
    }

    [Fact]
    public void Nobody_can_paste_a_login_that_puts_the_cloud_out_of_order()
    {
        OpenOperatorView();
        foreach (var field in new[] { "operator field", "password field" })
        {
            Retype(field, new string('x', 10_000));
            Assert.Equal(256, Driver.Find<Engine.UI.InputField>(field).Value.Length);
        }
    }

    [Fact]
    public void Without_the_cloud_a_visitors_own_server_makes_nobody_an_operator()
    {
        // The configured arena gets another address than the practice arena, which is then typed
        // in by hand, as a visitor could do with a server of his own.
        Settings["ArenaAddress"] = "192.168.0.10";
        Tap(Driver.Stage.Find<ConnectToCorranComponent>()!.Host);
        Tap("Disconnect");
        Retype("address field", $"{Arena.Address.Address}");
        Tap("Connect");
        Await("Disconnect");
        Tap("Close");
        Await(() => AppModel.Instance.Arena is not null);

        OpenOperatorView();
        // Holds for one request only, which is why the next sign-in reaches the cloud.
        CloudAnswers("/oauth", 503);
        SignIn();
        AwaitFailure("Unable to login at this arena without the internet");
        Assert.True(Log.Has("No sign-in without the cloud at 127.0.0.1"));
        Assert.Null(AppCache.Instance.Admin);

        // once the cloud has known an operator there, it is an arena
        SignIn();
        AwaitMenu();
        AwaitButton("Create new game");
        Press(Key.Escape);
        Tap("Ok");
        OpenOperatorView();
        // The same fault as before, but now the arena may check the password, because the cloud
        // has confirmed an operator there in between.
        CloudAnswers("/oauth", 503);
        SignIn();
        AwaitMenu();
        // Loaded anew from storage, since the trust has to outlive the running program.
        Assert.True(AppModel.Load(StorageType.Documents, AppModel.FILE_NAME).CorranConnection.IsTrusted);
    }

    [Theory]
    [InlineData(500)]
    [InlineData(502)]
    [InlineData(503)]
    [InlineData(504)]
    public void A_cloud_that_is_out_of_order_counts_as_none(int status)
    {
        // An answer does arrive, but with these statuses it says nothing about the login, so the
        // arena has to decide as if there were no cloud.
        OpenOperatorView();
        CloudAnswers("/oauth", status, "<html>Bad Gateway</html>");
        SignIn();
        AwaitMenu();
    }

    [Fact]
    public void A_cloud_without_a_secure_connection_counts_as_no_cloud_and_the_log_says_why()
    {
        Log.Expect("No secure connection");
        // what answers there does not speak TLS, as a router with a page of its own
        GlobalServerSecurityController.Instance.Client.Endpoint = Cloud.Address.Replace("http:", "https:");
        OpenOperatorView();
        // A wrong password first: the refusal proves that the arena does check, and that a missing
        // cloud does not simply open the door.
        SignIn("operator", "wrong");
        AwaitFailure(LoginFault.LoginFaultOfflineMessage);
        SignIn();
        AwaitMenu();
    }

    [Fact]
    public void Only_a_refusal_of_the_login_blames_the_password()
    {
        // Expected because of two answers below: "{}" is JSON without a token, and a page that
        // starts with "<" is no JSON.
        Log.Expect("holds no access token");
        Log.Expect("invalid start of a value");
        (int Status, string Body)[] faults =
        [
            (200, "{}"), (200, "<html>Hotel wifi</html>"), (401, "<html>Proxy</html>"),
            (401, """{"error":"invalid_client"}"""),
        ];
        OpenOperatorView();
        // None of these answers judges the password, not even the 401s: one is a page from
        // something in between, the other refuses the client. Only invalid_grant at the end may
        // blame the login.
        foreach (var (status, body) in faults)
        {
            CloudAnswers("/oauth", status, body);
            SignIn();
            AwaitFailure("Server is unreachable");
        }
        Assert.True(Log.Has("HTTP 401 invalid_client"));

        Tap("back");
        EnterLogin("kim");
        // The three added statuses would send an operator to the arena's own check. A player has
        // no such second way, so for him they too mean an unreachable server.
        foreach (var (status, body) in faults.Append((500, "{}")).Append((502, "")).Append((503, "")))
        {
            CloudAnswers("/oauth", status, body);
            EnterPin("Enter your PIN", "1111");
            Await("Server is unreachable");
        }
        CloudAnswers("/oauth", 400, """{"error":"invalid_grant"}""");
        EnterPin("Enter your PIN", "1111");
        Await(LoginFault.LoginFaultMessage);
    }

    [Fact]
    public void Nothing_of_an_operator_who_gave_up_waits_for_the_next_visitor()
    {
        Arena.Tell("ignore GET_IS_ADMINISTRATOR");
        OpenOperatorView();
        Tap("eye");
        SignIn("operator", "practice");
        // The operator leaves at the moment when the cloud has accepted him and the arena has not
        // yet answered.
        Await(() => GlobalServerSecurityController.Instance.SessionKey is not null && !UIManager.IsShowedBlocker);
        Tap("back");
        OpenOperatorView();
        // Going back has to undo the half-finished sign-in, and the reopened view must be empty
        // and masked although the eye was used.
        Assert.False(GlobalServerSecurityController.Instance.Client.IsAuthorized);
        var password = Driver.Find<Engine.UI.InputField>("password field");
        Assert.Equal("", password.Value);
        Assert.True(password.IsMasked);
    }

    [Fact]
    public void Back_at_the_start_view_nobody_is_signed_in_and_no_operators_screen_loads()
    {
        OpenOperatorView();
        SignIn();
        AwaitMenu();
        AwaitButton("Create new game");
        Press(Key.Escape);
        Tap("Ok");

        // a request that comes late, in the very frame in which the sign-in wakes
        Await(() => UIManager.CurrentSceneController is LoginSceneController);
        CorranCustomerUIManager.LoadScene(typeof(ScoreboardManageSceneController));
        AwaitButton("Login as Admin");
        // The second way to load a scene, past CorranCustomerUIManager, has to be barred as well.
        UIManager.Load(typeof(AdminSceneController));
        Settle();

        Assert.IsType<LoginSceneController>(UIManager.CurrentSceneController);
        Assert.Null(AppCache.Instance.Admin);
        Assert.False(GlobalServerSecurityController.Instance.Client.IsAuthorized);
    }

    [Fact]
    public void A_token_that_comes_after_the_sign_out_is_not_used()
    {
        var (session, hasEnded, isGranted) = (GlobalServerSecurityController.Instance, false, false);
        // Both requests are sent before the sign-out and answered after it. The second flag makes
        // sure that a token was really granted, as otherwise the checks below would prove nothing.
        session.Authenticate("operator", "practice").AddListener(_ => hasEnded = true);
        session.VelkanClient.AuthorizeViaSigninCode("kim-signs-in").AddListener(answer => isGranted = answer.IsSuccessful);
        OperatorGate.SignOut();
        Await(() => hasEnded && isGranted);
        Assert.False(session.Client.IsAuthorized);
        Assert.Null(session.SessionKey);
    }

    [Fact]
    public void An_outdated_tablet_stops_before_anybody_signs_in()
    {
        OpenOperatorView();
        // Raised only after the view is open, so it is the sign-in itself that has to notice.
        Cloud.Tell("lowest-version?version=7.0");
        SignIn("operator", "practice");
        Await("Application is outdated. Please update. Compatible version starts from 7.0");
        // Escape must not lead around the notice.
        Press(Key.Escape);
        Assert.IsType<IncompatibleAppVersionSceneController>(UIManager.CurrentSceneController);
    }

    [Theory]
    [InlineData("kim", "1111", typeof(ProfileSceneController))]
    [InlineData("newcomer", "4444", typeof(WaiversSceneController))]
    public void A_player_signs_in_with_a_PIN(string login, string pin, Type next)
    {
        Tap("Log In");
        Await("Login should not be empty");
        EnterLogin(login);
        // After a wrong PIN, the right one is accepted without the login being entered again.
        EnterPin("Enter your PIN", "0000");
        Await("Unable to login, wrong login or password");
        EnterPin("Enter your PIN", pin);
        Await(() => UIManager.CurrentSceneController?.GetType() == next);
        Assert.False(UIManager.IsShowedBlocker);
        Assert.Null(AppCache.Instance.Admin);
    }

    /// <summary>
    /// Also requires that the password is kept with the operator, so it serves only after a sign-in
    /// with "practice".
    /// </summary>
    private void AwaitMenu()
    {
        Await<AdminSceneController>();
        Assert.Equal("practice", AppCache.Instance.Admin!.CorranAdminPassword);
    }

    /// <summary>Neither the eye nor undo shows the next person what the operator has tried.</summary>
    private void AwaitFailure(string text, double speed = 1)
    {
        Await(text, speed);
        // Undo goes to the field that has the focus, so the tap has to come first.
        Tap("password field");
        Driver.Press(Key.Z, KeyModifiers.Control);
        var password = Driver.Find<Engine.UI.InputField>("password field");
        Assert.Equal(("", true), (password.Value, password.IsMasked));
    }

    /// <summary>
    /// Works only from the start view, and returns once the fields are there to be typed into.
    /// </summary>
    private void OpenOperatorView()
    {
        Tap("Login as Admin");
        Await("password field");
    }
}
