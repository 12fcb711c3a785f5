using System;
using System.Globalization;
using System.IO;
using System.Text.RegularExpressions;
using Engine;
using Trevano.Data.Serialization;

namespace Zorvex.CorranCustomer;

/// <summary>Knows the application's own version and compares versions.</summary>
public static partial class AppVersionService
{
    private static AppVersion? _asset;

    public static AppVersion LoadAsset()
    {
        var path = Path.Combine(Folders.Assets, "AppVersion.json");
        if (_asset is null && File.Exists(path)) _asset = JSonSerializer.Deserialize<AppVersion>(File.ReadAllText(path));
        return _asset ?? new AppVersion();
    }

    public static string GetFullVersion() => LoadAsset().PrintFullVersion();

    public static string GetBuildDate() => LoadAsset().PrintLocalBuildDate();

    /// <summary>Numbers with dots and at most a word after them. A comparison alone takes any page with a digit for a version.</summary>
    public static bool IsVersion(string text) => WholeVersion().IsMatch(text);

    /// <summary>
    /// 1 when the first version is newer, -1 when it is older. Missing pieces count as 0; a piece without digits is an error.
    /// </summary>
    public static int CompareAppVersions(string version1, string version2)
    {
        var (first, second) = (Pieces(version1), Pieces(version2));
        for (var i = 0; i < Math.Max(first.Length, second.Length); i++)
        {
            var order = Piece(first, i).CompareTo(Piece(second, i));
            if (order != 0) return order;
        }
        return 0;
    }

    private static string[] Pieces(string version) => NotVersion().Replace(version, "").Split('.');

    private static int Piece(string[] pieces, int index) =>
        index < pieces.Length ? int.Parse(pieces[index], CultureInfo.InvariantCulture) : 0;

    [GeneratedRegex(@"^v?[0-9]+((\.[0-9]+)+([ -]\p{L}+)?)?$")]
    private static partial Regex WholeVersion();

    [GeneratedRegex("[^0-9.]")]
    private static partial Regex NotVersion();
}
