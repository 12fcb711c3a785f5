using System;
using System.Collections.Generic;
using System.IO;
using Engine;
using Microsoft.Extensions.Configuration;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.Network.ArenaClient.Corran;

namespace Vorbelkantis.UI.Gallery;

/// <summary>Starts the application for samples, with settings, a folder and an arena that are made up.</summary>
internal static class SampleTablet
{
    private const string CloudAddress = "http://127.0.0.1:9";

    /// <summary>The arena can be given more answers before a screen asks for them.</summary>
    public static SampleArena Start(StageDriver driver, CorranClientState link = CorranClientState.Connected)
    {
        var folder = SampleFolder.Make();
        var endpointFolder = Directory.CreateDirectory(Path.Combine(folder, "tablet", "endpoint"));
        File.WriteAllText(Path.Combine(endpointFolder.FullName, "corran-terminal_6.1.txt"), CloudAddress);
        Folders.PersistentData = folder;
        DeploymentSettings.Current = MakeSettings(folder);

        var arena = new SampleArena(link);
        CorranClientAdapter.MakeClient = _ => arena;
        if (!driver.Until(() => AppController.Instance.IsReady)) throw new InvalidOperationException("The application does not start.");
        driver.Frames(4);
        return arena;
    }

    private static DeploymentSettings MakeSettings(string folder) => new(new ConfigurationBuilder()
        .AddInMemoryCollection(new Dictionary<string, string?>
        {
            ["ArenaAddress"] = "192.168.0.10",
            ["ArenaPort"] = "27012",
            ["CloudAddress"] = CloudAddress,
            ["FileHost"] = new Uri(folder).AbsoluteUri,
            ["FileFolder"] = "tablet",
            ["OfflinePassPhrase"] = "sample",
            ["CipherSalt"] = "SampleOfASalt1",
            ["ResetCodePassPhrase"] = "sample",
        })
        .Build());
}
