/*
 * Gives a test a practice cloud, an arena that reads the cloud's settings file, and a driven
 * tablet that has got as far as the sign-in. The constructor joins them through
 * DeploymentSettings.Current, after which a test calls SignIn and then AwaitMenu.
 */
using System;
using Engine;
using Microsoft.Extensions.Configuration;
using Tablet.Tests.Arena;
using Tablet.Tests.Cloud;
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
        // Of two sources with the same key the later one wins, so the addresses of the running
        // servers replace any in the file.
        DeploymentSettings.Current = new DeploymentSettings(new ConfigurationBuilder().AddJsonFile(Cloud.SettingsFile)
            .AddInMemoryCollection([new("FileHost", Cloud.Address), new("ArenaPort", $"{Arena.Address.Port}")]).Build());
        Driver.Stage.Scenes.Load("Splash");
        Driver.Await("Login as Admin");
        Driver.Await(() => AppModel.Instance.Arena is not null);
    }

    public PracticeCloud Cloud { get; } = new();
    public PracticeArena Arena { get; }
    public StageDriver Driver => _tablet.Driver;

    public void Dispose()
    {
        // Goes before the arena and the cloud that it talks to.
        _tablet.Dispose();
        Arena.Dispose();
        Cloud.Dispose();
    }

    public void SignIn(string login, string password)
    {
        Driver.Retype("operator field", login);
        Driver.Retype("password field", password);
        Driver.Tap("Log In");
    }

    public void AwaitMenu()
    {
        Driver.Await<AdminSceneController>();
        Assert.Equal("practice", AppCache.Instance.Admin!.CorranAdminPassword);
    }
}
