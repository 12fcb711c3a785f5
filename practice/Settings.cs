using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Security.Cryptography;
using System.Text.Json;
using Microsoft.Extensions.Configuration;

namespace Practice;

/// <summary>The addresses and secrets that the tablet and the practice servers must agree on.</summary>
public sealed record Settings
{
    public const string FileName = "settings.local.json";
    public const string VariablePrefix = "VORBELKANTIS_";

    private const string LettersAndDigits = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789";

    private static readonly string[] ClientIds = ["corranterminalbyuserclient", "corranterminalclient", "velkanclient"];

    public string ArenaAddress { get; init; } = "127.0.0.1";
    public int ArenaPort { get; init; } = 27012;
    public string CloudAddress { get; init; } = "http://127.0.0.1:27080";
    public string FileHost { get; init; } = "http://127.0.0.1:27080";
    public string FileFolder { get; init; } = "files";
    public Dictionary<string, string> ClientSecrets { get; init; } = [];
    public string OfflinePassPhrase { get; init; } = "";
    public string CipherSalt { get; init; } = "";
    public string QrKey { get; init; } = "";
    public string ResetCodePassPhrase { get; init; } = "";

    /// <summary>Settings for one machine, with secrets that no one else has.</summary>
    public static Settings Fresh() => new()
    {
        ClientSecrets = ClientIds.ToDictionary(id => id, _ => "$2a$10$" + RandomText(53)),
        OfflinePassPhrase = RandomText(16),
        CipherSalt = RandomText(14),
        QrKey = RandomText(16),
        ResetCodePassPhrase = RandomText(24),
    };

    /// <summary>Reads a settings file; environment variables win over it.</summary>
    public static Settings Read(string path) =>
        new ConfigurationBuilder()
            .AddJsonFile(Path.GetFullPath(path), optional: false)
            .AddEnvironmentVariables(VariablePrefix)
            .Build()
            .Get<Settings>() ?? new Settings();

    /// <summary>Reads the settings file of this checkout: the nearest one above the program.</summary>
    public static Settings ReadNearest()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder is not null; folder = folder.Parent)
        {
            var path = Path.Combine(folder.FullName, FileName);
            if (File.Exists(path))
                return Read(path);
        }
        throw new FileNotFoundException($"There is no {FileName}; \"practice settings {FileName}\" writes one.");
    }

    /// <summary>Writes a new file that only its owner can read, and never replaces one that is there.</summary>
    public void Write(string path)
    {
        var options = new FileStreamOptions { Mode = FileMode.CreateNew, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows())
            options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        using var file = new FileStream(path, options);
        JsonSerializer.Serialize(file, this, new JsonSerializerOptions { WriteIndented = true });
    }

    private static string RandomText(int length) => RandomNumberGenerator.GetString(LettersAndDigits, length);
}
