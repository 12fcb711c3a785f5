using System;
using System.Collections.Generic;
using System.IO;
using Engine;
using Microsoft.Extensions.Configuration;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.Network.ArenaClient.Corran;

namespace Vorbelkantis.UI.Gallery;

/// <summary>The made-up tablet that samples and tests run on: folder, settings and arena, which go with the stage.</summary>
public sealed class SampleTablet
{
    // nobody listens there, so that nothing waits for the network
    private const string CloudAddress = "http://127.0.0.1:9";

    private static SampleTablet? _current;
    private SampleArena? _arena;

    static SampleTablet() => Stage.Closed += static () => _current = null;

    private SampleTablet()
    {
        var fileHost = SampleFolder.Make();
        var endpointFolder = Directory.CreateDirectory(Path.Combine(fileHost, "tablet", "endpoint"));
        File.WriteAllText(Path.Combine(endpointFolder.FullName, "corran-terminal_6.1.txt"), CloudAddress);
        Folders.PersistentData = Folder;
        Settings.AddInMemoryCollection(new Dictionary<string, string?>
        {
            ["ArenaAddress"] = "192.168.0.10",
            ["ArenaPort"] = "27012",
            ["CloudAddress"] = CloudAddress,
            ["FileHost"] = new Uri(fileHost).AbsoluteUri,
            ["FileFolder"] = "tablet",
            ["OfflinePassPhrase"] = "SampleOfAPhrase1",
            ["CipherSalt"] = "SampleOfASalt1",
            ["ResetCodePassPhrase"] = "sample",
        });
        DeploymentSettings.Current = new DeploymentSettings(Settings);
    }

    /// <summary>That of the running stage; the first use puts its folder and settings in force.</summary>
    public static SampleTablet Current => _current ??= new SampleTablet();

    public string Folder { get; } = SampleFolder.Make();

    /// <summary>Changes count at once.</summary>
    public ConfigurationManager Settings { get; } = new();

    /// <summary>The first use puts it in the place of the real link.</summary>
    public SampleArena Arena
    {
        get
        {
            if (_arena is not null) return _arena;
            CorranClientAdapter.MakeClient = _ => Arena;
            return _arena = SampleGames.MakeArena();
        }
    }

    /// <summary>Starts the application. The arena can be given more answers before a screen asks for them.</summary>
    public static SampleArena Start(StageDriver driver, CorranClientState link = CorranClientState.Connected)
    {
        Current.Arena.StateWhenCalled = link;
        StartApplication(driver);
        return Current.Arena;
    }

    public static void StartApplication(StageDriver driver)
    {
        driver.Await(static () => AppController.Instance.IsReady);
        driver.Settle();
    }
}
