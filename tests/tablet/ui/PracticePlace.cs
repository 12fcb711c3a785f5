using System;
using Engine;
using Engine.UI;
using Microsoft.Extensions.Configuration;
using Tablet.Tests.Arena;
using Tablet.Tests.Cloud;
using Trevano.UI;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.UI;

namespace Vorbelkantis.Tests.UI;

/// <summary>An arena and a cloud to practise with, and a tablet that has just been switched on there.</summary>
internal sealed class PracticePlace : IDisposable
{
    private readonly TabletDriver _tablet = new();

    public PracticePlace()
    {
        Arena = new PracticeArena(Cloud.SettingsFile);
        DeploymentSettings.Current = new DeploymentSettings(new ConfigurationBuilder().AddJsonFile(Cloud.SettingsFile)
            .AddInMemoryCollection([new("FileHost", Cloud.Address), new("ArenaPort", $"{Arena.Address.Port}")]).Build());
        Layouts.AddFrom(typeof(DeploymentSettings).Assembly);
        Driver.Stage.Scenes.Load("Splash");
        Await("Login as Admin");
        Driver.Await(() => AppModel.Instance.Arena is not null);
    }

    public PracticeCloud Cloud { get; } = new();
    public PracticeArena Arena { get; }
    public StageDriver Driver => _tablet.Driver;

    public void Dispose()
    {
        _tablet.Dispose();
        Arena.Dispose();
        Cloud.Dispose();
    }

    public void SignIn(string login, string password)
    {
        Type("operator field", login);
        Type("password field", password);
        Driver.Tap("Log In");
    }

    public void AwaitMenu()
    {
        Await<AdminSceneController>();
        Assert.Equal("practice", AppCache.Instance.Admin!.CorranAdminPassword);
    }

    /// <summary>Puts a text in the place of what stands in a field.</summary>
    public void Type(string field, string text)
    {
        Driver.Tap(field);
        Driver.Press(Key.A, KeyModifiers.Control);
        Driver.Press(Key.Delete);
        Driver.Type(text);
    }

    public void Await(string text, double speed = 1) => Driver.Await(() => Driver.Shows(text), speed);

    public void Await<T>() where T : UISceneController => Driver.Await(() => UIManager.CurrentSceneController is T);

    public void TapWhenReady(string button)
    {
        Driver.Await(() => Driver.Shows(button) && Driver.Find<Button>(button).IsInteractable);
        Driver.Tap(button);
    }
}
