/*
 * Reads the build's number, date and version prefix from a text file in the Resources folder under
 * the program's base directory. Properties loads the pairs on construction, and each member looks
 * up its value when asked.
 */
using System;
using System.Globalization;
using System.IO;
using Trevano.Core;

namespace Trevano.Version;

/// <summary>The version file of a build.</summary>
public sealed class AppVersion() : Properties(FilePath)
{
    public const string FILE_NAME = "AppVersion.txt";
    public const string BUILD_NUMBER = "build.number";
    public const string BUILD_DATE = "build.date";
    public const string VERSION_PREFIX = "version.prefix";

    public static string FilePath { get; } = BuildStandaloneTargetFilePath(AppContext.BaseDirectory);

    /// <summary>
    /// A missing or unreadable number counts as 0, so prefix "1.2" without one gives version
    /// "1.2.0".
    /// </summary>
    public int BuildNumber =>
        int.TryParse(get(BUILD_NUMBER), NumberStyles.Integer, CultureInfo.InvariantCulture, out var number) ? number : 0;

    public string BuildDate => get(BUILD_DATE, "Unknown");

    public string VersionNumber => $"{VersionPrefix}.{BuildNumber}";

    private string VersionPrefix => get(VERSION_PREFIX, "0");

    private static string BuildStandaloneTargetFilePath(string dataPath) => Path.Combine(dataPath, "Resources", FILE_NAME);
}
