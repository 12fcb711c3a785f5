using System;
using System.Net;
using System.Threading.Tasks;
using Engine;
using Trevano.UI;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.UI;

namespace Vorbelkantis.Tests.App;

/// <summary>Nobody comes to the operator's menu by going back.</summary>
public sealed class WayBackTests : IDisposable
{
    private readonly TabletDriver _tablet = new();

    public WayBackTests() => Layouts.AddScene("Aside", static () => new SceneObject("screen").With(new Aside()));

    private StageDriver Driver => _tablet.Driver;

    public void Dispose() => _tablet.Dispose();

    [UISceneName("Aside")]
    [PublicScene]
    private sealed class Aside : UICorranCustomerSceneController;

    private sealed class SilentHost : LocalWebHost
    {
        protected override Task Answer(HttpListenerContext call) => Task.CompletedTask;
    }

    private void Await<T>() => Assert.True(Driver.Until(() => UIManager.CurrentSceneController is T), $"no {typeof(T).Name} opens");

    [Fact]
    public void There_is_no_way_round_the_start_and_it_ends_though_the_file_host_is_silent()
    {
        using var host = new SilentHost();
        TabletDriver.Configure(("FileHost", host.Address));
        Driver.Stage.Scenes.Load("Splash");
        Assert.True(Driver.Until(() => AppController.Instance.StateMachine.State is AppSetupState));

        Driver.Press(Key.Escape);
        Driver.Seconds(3);
        Assert.IsType<SplashSceneController>(UIManager.CurrentSceneController);
        Await<LoginSceneController>();
    }

    [Fact]
    public void A_request_without_a_screen_opens_the_menu_only_after_an_operator_has_signed_in()
    {
        Driver.Stage.Scenes.Load("Splash");
        Await<LoginSceneController>();
        CorranCustomerUIManager.LoadScene(typeof(Aside));
        Await<Aside>();
        CorranCustomerUIManager.LoadScene((SceneData?)null);
        Await<LoginSceneController>();

        OperatorGate.SignIn();
        CorranCustomerUIManager.LoadScene((SceneData?)null);
        Await<AdminSceneController>();
    }
}
