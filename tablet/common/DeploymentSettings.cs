using System;
using System.Globalization;
using System.IO;
using Engine;
using Microsoft.Extensions.Configuration;
using Trevano.Core;

namespace Vorbelkantis;

/// <summary>
/// The addresses and secrets of one arena: "settings.local.json" in the data folder, or else the nearest one above the program,
/// with environment variables named VORBELKANTIS_ and the member over it.
/// </summary>
public sealed class DeploymentSettings(IConfiguration values)
{
    public const string FileName = "settings.local.json";
    public const string VariablePrefix = "VORBELKANTIS_";

    private static readonly Lazy<DeploymentSettings> OfThisMachine = new(() => Read(FindFile()));
    private static DeploymentSettings? _current;

    static DeploymentSettings() => Statics.OnReset(() => _current = null);

    /// <summary>The settings in force. Tests put their own in place.</summary>
    public static DeploymentSettings Current
    {
        get => _current ?? OfThisMachine.Value;
        set => _current = value;
    }

    /// <summary>The arena asked for at this start, whatever the tablet was connected to before.</summary>
    public string ArenaOfThisRun => values["ArenaOfThisRun"] ?? "";

    /// <summary>Where this start keeps its data in place of the user's usual folder, if anywhere.</summary>
    public string DataFolder => values["DataFolder"] ?? "";

    /// <summary>Shows the developer panel over every screen, those of the players too.</summary>
    public bool DeveloperPanel => bool.TryParse(values["DeveloperPanel"], out var isOn) && isOn;

    /// <summary>Whom the developer panel's mail is addressed to, if anybody.</summary>
    public string LogRecipient => values["LogRecipient"] ?? "";

    /// <summary>The folder whose pictures visitors may choose from, if it is not the usual one.</summary>
    public string AlbumFolder => values["AlbumFolder"] ?? "";

    /// <summary>The pictures that stand in for a camera on a machine without one, if any.</summary>
    public string PretendCameraFolder => values["PretendCameraFolder"] ?? "";

    /// <summary>Opens the players' QR codes; a tablet without it reads partner cards only.</summary>
    public string QrKey => values["QrKey"] ?? "";

    public string ArenaAddress => Text("ArenaAddress");
    public int ArenaPort => int.Parse(Text("ArenaPort"), CultureInfo.InvariantCulture);
    public string CloudAddress => Text("CloudAddress");
    public string OfflinePassPhrase => Text("OfflinePassPhrase");
    public string CipherSalt => Text("CipherSalt");
    public string ResetCodePassPhrase => Text("ResetCodePassPhrase");

    /// <summary>The arena's application in the social network; without an id the network is switched off.</summary>
    public FacebookSettings Facebook => new(
        values["Facebook:AppId"] ?? "",
        values["Facebook:GraphAddress"] ?? "https://graph.facebook.com",
        values["Facebook:PagesAddress"] ?? "https://www.facebook.com",
        int.Parse(values["Facebook:ReturnPort"] ?? "27014", CultureInfo.InvariantCulture));

    public string ClientSecret(string clientId) => Text("ClientSecrets:" + clientId);

    /// <summary>The address of a file on the cloud's file host; the path begins with a slash.</summary>
    public string FileUrl(string path) => $"{Text("FileHost").TrimEnd('/')}/{Text("FileFolder").Trim('/')}{path}";

    public static DeploymentSettings Read(string? path) => new(ReadValues(path));

    internal static IConfigurationRoot ReadValues(string? path)
    {
        var builder = new ConfigurationBuilder();
        if (path is not null) builder.AddJsonFile(Path.GetFullPath(path), optional: false);
        return builder.AddEnvironmentVariables(VariablePrefix).Build();
    }

    /// <summary>Where the settings of an installed program lie.</summary>
    internal static string FileInDataFolder =>
        Path.Combine(Read(null).DataFolder is { Length: > 0 } folder ? folder : Folders.UsualData, FileName);

    internal static string? FindFile()
    {
        if (File.Exists(FileInDataFolder)) return FileInDataFolder;
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder is not null; folder = folder.Parent)
        {
            var path = Path.Combine(folder.FullName, FileName);
            if (File.Exists(path)) return path;
        }
        return null;
    }

    private string Text(string name) =>
        values[name] is { Length: > 0 } value
            ? value
            : throw new InvalidOperationException($"The setting {name} is missing in {FileName}; the README says how to set it up.");
}

/// <param name="PagesAddress">Where people sign in and share.</param>
/// <param name="ReturnPort">Where the browser comes back to on this machine afterwards.</param>
public sealed record FacebookSettings(string AppId, string GraphAddress, string PagesAddress, int ReturnPort);
