using System;
using System.IO;
using Engine;
using Microsoft.Extensions.Configuration;
using Trevano.Core;

namespace Vorbelkantis.Tests;

/// <summary>A tablet without a window: settings and folder of its own, a stage stepped by hand, a silent log.</summary>
public sealed class TabletDriver : IDisposable
{
    public TabletDriver()
    {
        Log.Sink = null;
        DeploymentSettings.Current = new DeploymentSettings(new ConfigurationBuilder()
            .AddJsonFile(Path.Combine(AppContext.BaseDirectory, "settings.example.json"))
            // nobody listens there, so that no test waits for the network
            .AddInMemoryCollection([new("FileHost", "http://127.0.0.1:9"), new("CloudAddress", "http://127.0.0.1:9"), new("ResetCodePassPhrase", "of this test")]).Build());
        Folders.PersistentData = Folder;
        Driver = new StageDriver();
    }

    public string Folder { get; } = Directory.CreateTempSubdirectory("vorbelkantis").FullName;
    public StageDriver Driver { get; }

    public void Dispose()
    {
        Driver.Dispose();
        Statics.Reset();
        Directory.Delete(Folder, recursive: true);
    }
}
