using System;
using System.Linq;
using Engine;
using Microsoft.Extensions.Configuration;
using Tablet.Tests.Arena;
using Tablet.Tests.Cloud;
using Trevano.UI;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.UI;

namespace Vorbelkantis.Tests.UI;

/// <summary>The way from the start of the program to the operator's menu, against the practice servers.</summary>
public sealed class SignInTests : IDisposable
{
    private readonly PracticeCloud _cloud = new();
    private readonly PracticeArena _arena;
    private readonly TabletDriver _tablet = new();

    public SignInTests()
    {
        _arena = new PracticeArena(_cloud.SettingsFile);
        DeploymentSettings.Current = new DeploymentSettings(new ConfigurationBuilder().AddJsonFile(_cloud.SettingsFile)
            .AddInMemoryCollection([new("FileHost", _cloud.Address), new("ArenaPort", $"{_arena.Address.Port}")]).Build());
        Layouts.AddFrom(typeof(DeploymentSettings).Assembly);
        StandIn<AdminSceneController>("Admin");
        StandIn<ProfileSceneController>("Profile");
        StandIn<WaiversSceneController>("Waivers");

        Driver.Stage.Scenes.Load("Splash");
        Await("Login as Admin");
        Driver.Await(() => AppModel.Instance.Arena is not null);
    }

    /// <summary>A screen of other work, where it is not there yet.</summary>
    private static void StandIn<T>(string scene) where T : Component, new()
    {
        if (!Layouts.SceneNames.Contains(scene)) Layouts.AddScene(scene, static () => new SceneObject("screen").With(new T()));
    }

    private StageDriver Driver => _tablet.Driver;

    public void Dispose()
    {
        _tablet.Dispose();
        _arena.Dispose();
        _cloud.Dispose();
    }

    [Fact]
    public void Only_the_operator_of_this_arena_gets_in()
    {
        OpenOperatorView();
        SignIn("", "");
        Await("Login and password should not be empty");
        SignIn("operator", "Practice");
        Await("Unable to login, wrong login or password");
        SignIn("stranger", "practice");
        Await("Unable to login. Another CORRAN administrator account authorised.");
        SignIn("kim", "1111");
        Await(LoginFault.AdministrationAccessDeniedFaultMessage);
        Assert.Null(AppCache.Instance.Admin);

        SignIn("operator", "practice");
        AwaitMenu();
    }

    [Fact]
    public void Without_the_cloud_the_arena_checks_the_password()
    {
        OpenOperatorView();
        _cloud.Stop();
        SignIn("operator", "Practice");
        Await("Unable to login offline, wrong login or password");

        _arena.Tell("down");
        Driver.Await(() => AppModel.Instance.Arena is null);
        Driver.Tap("Log In");
        Await("Not connected to Corran");
        _arena.Tell("up");
        Driver.Await(() => AppModel.Instance.Arena is not null, speed: 10);

        SignIn("Operator", "practice");
        AwaitMenu();
    }

    [Fact]
    public void A_password_does_not_wait_for_the_next_visitor()
    {
        OpenOperatorView();
        Type("password field", "practice");
        Driver.Tap("eye");
        Driver.Tap("back");
        OpenOperatorView();
        var password = Driver.Find<Engine.UI.InputField>("password field");
        Assert.Equal("", password.Value);
        Assert.True(password.IsMasked);
    }

    [Fact]
    public void An_outdated_tablet_stops_before_anybody_signs_in()
    {
        OpenOperatorView();
        _cloud.Tell("lowest-version?version=7.0");
        SignIn("operator", "practice");
        Await("Application is outdated. Please update. Compatible version starts from 7.0");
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
        Await("Login should not be empty");
        Type("login field", login);
        Driver.Tap("Log In");
        EnterPin("0000");
        Await("Unable to login, wrong login or password");
        EnterPin(pin);
        Driver.Await(() => UIManager.CurrentSceneController?.GetType() == next);
        Assert.False(UIManager.IsShowedBlocker);
        Assert.Null(AppCache.Instance.Admin);
    }

    private void EnterPin(string pin)
    {
        Driver.Await(() => Driver.Shows("Enter your PIN") && Driver.Find<Engine.UI.Button>("1").IsInteractable);
        foreach (var digit in pin) Driver.Tap($"{digit}");
        Driver.Tap("Proceed");
    }

    private void OpenOperatorView()
    {
        Await("Login as Admin");
        Driver.Tap("Login as Admin");
        Await("password field");
    }

    private void SignIn(string login, string password)
    {
        Type("operator field", login);
        Type("password field", password);
        Driver.Tap("Log In");
    }

    private void Type(string field, string text)
    {
        Driver.Tap(field);
        Driver.Press(Key.A, KeyModifiers.Control);
        Driver.Press(Key.Delete);
        Driver.Type(text);
    }

    private void Await(string text) => Driver.Await(() => Driver.Shows(text));

    private void AwaitMenu()
    {
        Driver.Await(() => UIManager.CurrentSceneController is AdminSceneController);
        Assert.Equal("practice", AppCache.Instance.Admin!.CorranAdminPassword);
    }
}
