/*
 * Checks which screens can be reached without an operator: by going back, during the start, or
 * through a request that names no screen. An empty public screen serves as a neutral place to
 * leave from, and a web host that never answers keeps the start waiting.
 */
using System;
using System.Linq;
using System.Net;
using System.Threading.Tasks;
using Engine;
using Trevano.UI;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.UI;

namespace Vorbelkantis.Tests.App;

/// <summary>Nobody comes to the operator's menu by going back.</summary>
public sealed class WayBackTests : ScriptedTest
{
    public WayBackTests() => AddEmptyScreen<Aside>();

    [UISceneName("Aside")]
    [PublicScene]
    private sealed class Aside : UICorranCustomerSceneController;

    /// <summary>
    /// Completes without closing the response, so the caller gets no answer and has to give up by
    /// itself.
    /// </summary>
    private sealed class SilentHost : LocalWebHost
    {
        protected override Task Answer(HttpListenerContext call) => Task.CompletedTask;
    }

    /// <summary>
    /// A newly public screen fails this test until it is listed. Aside does not appear, since only
    /// the application's assembly is searched, and inherited attributes do not count.
    /// </summary>
    [Fact]
    public void Only_these_screens_open_without_an_operator() => Assert.Equal(
        ["IncompatibleAppVersion", "Login", "PasswordReset", "PasswordUpdate", "Profile", "ProfileRegistration", "Splash", "Waivers"],
        typeof(OperatorGate).Assembly.GetTypes()
            .Where(static type => type.IsDefined(typeof(PublicSceneAttribute), inherit: false))
            .Select(static screen => UIManager.GetSceneNameAttribute(screen)!.Name).Order(StringComparer.Ordinal));

    [Fact]
    public void There_is_no_way_round_the_start_and_it_ends_though_the_file_host_is_silent()
    {
        using var host = new SilentHost();
        Settings["FileHost"] = host.Address;
        Driver.Stage.Scenes.Load("Splash");
        Await(() => AppController.Instance.StateMachine.State is AppSetupState);

        Press(Key.Escape);
        // Three seconds after Escape the splash screen must still be there; after five more the
        // start has to go on to the login despite the silent host.
        Driver.Seconds(3);
        Assert.IsType<SplashSceneController>(UIManager.CurrentSceneController);
        Driver.Seconds(5);
        Await<LoginSceneController>();
    }

    [Fact]
    public void A_request_without_a_screen_opens_the_menu_only_after_an_operator_has_signed_in()
    {
        Driver.Stage.Scenes.Load("Splash");
        Await<LoginSceneController>();
        CorranCustomerUIManager.LoadScene(typeof(Aside));
        Await<Aside>();
        // The cast selects the overload for scene data. Null means no particular screen, which
        // leads to the login now and to the menu once the operator has signed in.
        CorranCustomerUIManager.LoadScene((SceneData?)null);
        Await<LoginSceneController>();

        OperatorGate.SignIn();
        CorranCustomerUIManager.LoadScene((SceneData?)null);
        Await<AdminSceneController>();
    }
}
