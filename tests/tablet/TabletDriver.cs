using System;
using System.IO;
using System.Linq;
using Engine;
using Microsoft.Extensions.Configuration;
using Trevano.Core;
using Xunit;
using Zorvex.CorranCustomer;

namespace Vorbelkantis.Tests;

/// <summary>A tablet without a window: settings and folder of its own, a stage stepped by hand, a silent log.</summary>
public sealed class TabletDriver : IDisposable
{
    public TabletDriver()
    {
        Log.Sink = null;
        // nobody listens there, so that no test waits for the network
        Configure(("FileHost", "http://127.0.0.1:9"), ("CloudAddress", "http://127.0.0.1:9"), ("ResetCodePassPhrase", "of this test"));
        Folders.PersistentData = Folder;
        Layouts.AddFrom(typeof(DeploymentSettings).Assembly);
        Driver = new StageDriver();
    }

    public string Folder { get; } = Directory.CreateTempSubdirectory("vorbelkantis").FullName;
    public StageDriver Driver { get; }

    /// <summary>The settings of the example file, with some of them replaced.</summary>
    public static void Configure(params (string Name, string Value)[] replaced) => DeploymentSettings.Current = new DeploymentSettings(
        new ConfigurationBuilder().AddJsonFile(Path.Combine(AppContext.BaseDirectory, "settings.example.json"))
            .AddInMemoryCollection(replaced.ToDictionary(static setting => setting.Name, static setting => (string?)setting.Value)).Build());

    public void StartApplication() =>
        Assert.True(Driver.Until(static () => AppController.Instance.IsReady), "the application does not start");

    public void OpenSignIn()
    {
        Driver.Stage.Scenes.Load("Login");
        Assert.True(Driver.Until(() => Driver.Shows("arena wifi")), "the sign-in screen does not open");
        Driver.Frames(3);
    }

    public void Dispose()
    {
        Driver.Dispose();
        Statics.Reset();
        Directory.Delete(Folder, recursive: true);
    }
}
