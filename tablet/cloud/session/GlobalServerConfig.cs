using System;
using System.IO;
using System.Xml.Serialization;
using Trevano;
using Trevano.Core;
using Trevano.Data;
using Trevano.Data.Serialization;
using Vorbelkantis;

namespace Zorvex.CorranCustomer.GlobalServer;

/// <summary>Remembers where the cloud is.</summary>
public sealed class GlobalServerConfig() : Config<GlobalServerConfig, XmlSerializationPolicy>(FILE_NAME)
{
    public const string FILE_NAME = "global-server-config";
    public const StorageType STORAGE = StorageType.Documents;

    private static GlobalServerConfig? _instance;

    static GlobalServerConfig() => Statics.OnReset(() => _instance = null);

    public static GlobalServerConfig Instance => _instance ??= LoadOrCreate();

    public string ServicesEndpoint => ChosenEndpoint is { Length: > 0 } ? ChosenEndpoint : DeploymentSettings.Current.CloudAddress;

    /// <summary>Empty unless the endpoint file names another address than the settings, so that a corrected setting counts.</summary>
    [XmlElement(nameof(ServicesEndpoint))]
    public string ChosenEndpoint { get; set; } = "";

    /// <summary>
    /// Takes an address that came over the network, if passwords may be sent there: by https, or to this machine.
    /// Clients that are built already keep theirs.
    /// </summary>
    public bool UpdateServerEndpoint(string serverEndpoint)
    {
        if (!SafeAddress.IsSafe(serverEndpoint))
        {
            Logger.LogWarning(GlobalServerLogChannel.GlobalServer,
                $"The new server endpoint is no secure address; {ServicesEndpoint} stays. It began with: "
                + $"{serverEndpoint[..Math.Min(80, serverEndpoint.Length)]}");
            return false;
        }

        // what practising saves here would outlast it, and hold for the arena's own cloud too
        ChosenEndpoint = serverEndpoint == DeploymentSettings.Current.CloudAddress ? "" : serverEndpoint;
        TrySave();
        return true;
    }

    protected override void OnRestored()
    {
        base.OnRestored();
        if (!SafeAddress.IsSafe(ServicesEndpoint)) throw new FormatException("The saved server endpoint is no secure address");
    }

    private static GlobalServerConfig LoadOrCreate()
    {
        try
        {
            return Load(STORAGE, FILE_NAME);
        }
        catch (Exception exception)
            when (exception is IOException or UnauthorizedAccessException or InvalidOperationException or FormatException)
        {
            var config = new GlobalServerConfig();
            config.TrySave();
            return config;
        }
    }

    private void TrySave()
    {
        try
        {
            Save(STORAGE);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Logger.LogWarning(GlobalServerLogChannel.GlobalServer, $"The cloud's address could not be saved: {exception.Message}");
        }
    }
}
