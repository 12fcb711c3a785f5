/*
 * Checks an arena's settings and returns the faults as lines of text, an empty list meaning that
 * none was found. FindFaults reads the values as the application will, from the file with
 * environment variables over it, and tests them against a table of rules. It then compares some of
 * them with the example built into the assembly. Source names the place to correct in each case.
 * An unreadable file or a complete lack of settings ends the check early with a single line.
 */
using System;
using System.Collections.Generic;
using System.Globalization;
using System.IO;
using System.Linq;
using System.Text.Json;
using Engine;
using Microsoft.Extensions.Configuration;
using Microsoft.Extensions.Configuration.EnvironmentVariables;

namespace Vorbelkantis;

/// <summary>Finds what is wrong with the <see cref="DeploymentSettings"/> before the application starts on them.</summary>
public static class SettingsCheck
{
    /// <summary>
    /// Expected completes the sentence "must be ...", so word it to fit.
    /// </summary>
    private sealed record Form(Predicate<string> Fits, string Expected);

    /// <summary>
    /// Without a Form, any text but an empty one will do. IsOptional excuses a setting that is
    /// absent, not one that is present but empty.
    /// </summary>
    private sealed record Rule(string Member, Form? Form = null, bool IsOptional = false);

    /// <summary>
    /// Static fields are set in the order they are written, so the forms must stay above Rules;
    /// below it they would still be null there, and their checks would be skipped.
    /// </summary>
    private static readonly Form Address = new(text => ArenaIp.Parse(text) is not null, "an IPv4 address such as 192.168.0.10");
    private static readonly Form WebAddress = new(SafeAddress.IsSafe, "an https address, or an http address of this machine");
    /// <summary>
    /// "0" parses but fails the comparison, and "70000" does not fit a ushort, so both are refused.
    /// </summary>
    private static readonly Form Port = new(
        text => ushort.TryParse(text, CultureInfo.InvariantCulture, out var port) && port > 0, "a number from 1 to 65535");

    private static readonly Form WritableFolder = new(CanKeepData, "the absolute path of a folder that can be made and written to");

    private static readonly Rule[] Rules =
    [
        new("ArenaAddress", Address),
        new("ArenaOfThisRun", Address, IsOptional: true),
        new("ArenaPort", Port),
        new("CloudAddress", WebAddress),
        new("FileHost", WebAddress),
        new("FileFolder"),
        new("ClientSecrets:corranterminalbyuserclient"),
        new("ClientSecrets:corranterminalclient"),
        new("ClientSecrets:velkanclient"),
        new("OfflinePassPhrase"),
        new("CipherSalt"),
        new("ResetCodePassPhrase"),
        new("DataFolder", WritableFolder, IsOptional: true),
        new("DeveloperPanel", new Form(text => bool.TryParse(text, out _), "true or false"), IsOptional: true),
        new("Facebook:GraphAddress", WebAddress, IsOptional: true),
        new("Facebook:PagesAddress", WebAddress, IsOptional: true),
        new("Facebook:ReturnPort", Port, IsOptional: true),
    ];

    /// <summary>What the example says for these is right in no arena, and its phrases are known to all.</summary>
    private static readonly string[] OwnToEachArena =
    [
        "CloudAddress", "FileHost", .. Rules.Select(rule => rule.Member).Where(member => member.StartsWith("ClientSecrets:")),
        "OfflinePassPhrase", "CipherSalt", "QrKey", "ResetCodePassPhrase",
    ];

    /// <summary>A line for each fault, with where it stands. No line quotes a value: it may be a secret.</summary>
    /// <param name="path">The settings file; null when there is none.</param>
    public static IReadOnlyList<string> FindFaults(string? path)
    {
        IConfigurationRoot values;
        try
        {
            values = DeploymentSettings.ReadValues(path);
        }
        catch (Exception exception) when (exception is InvalidDataException or IOException or UnauthorizedAccessException)
        {
            // The JSON error lies wrapped inside others, so the innermost exception is the one
            // explained.
            return [$"{path}: {WhyUnreadable(exception.GetBaseException())}"];
        }

        // Replaces a long list of missing members by one line. A single required setting in an
        // environment variable is enough to get the full list.
        if (path is null && Array.TrueForAll(Rules, rule => rule.IsOptional || values[rule.Member] is null))
            return [$"{DeploymentSettings.FileInDataFolder} is missing."];

        var faults = new List<string>();
        foreach (var rule in Rules)
            if (Check(rule, values[rule.Member]) is { } fault)
                faults.Add($"{Source(values, rule.Member, path)}: {rule.Member} {fault}");
        // Grouping by source gives one line for each place: two members left unchanged in the file
        // share a line, and one from a variable gets its own.
        foreach (var members in LeftAsInExample(values).GroupBy(member => Source(values, member, path)))
            faults.Add($"{members.Key}: fill in {string.Join(", ", members)}; the example's values will not do.");
        return faults;
    }

    /// <summary>Without a name it is the usual folder.</summary>
    internal static bool CanKeepData(string folder)
    {
        if (folder.Length == 0) return true;
        if (!Path.IsPathFullyQualified(folder)) return false;
        try
        {
            // Only creating a file proves that the folder can be written to. The random name with
            // CreateNew touches no existing file, and the trial is deleted when closed.
            using var trial = new FileStream(
                Path.Combine(PrivateFiles.MakeFolder(folder), Path.GetRandomFileName()),
                new FileStreamOptions { Mode = FileMode.CreateNew, Access = FileAccess.Write, Options = FileOptions.DeleteOnClose });
            return true;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }

    private static IEnumerable<string> LeftAsInExample(IConfigurationRoot values)
    {
        using var file = typeof(SettingsCheck).Assembly.GetManifestResourceStream("settings.example.json")!;
        var example = new ConfigurationBuilder().AddJsonStream(file).Build();
        // A missing member is not reported here as long as the example has a value for it; Check
        // reports it if a rule requires it.
        return OwnToEachArena.Where(member => values[member] == example[member]);
    }

    /// <summary>
    /// The order of the cases matters. An empty DataFolder fits its form and passes before the
    /// empty case is reached, while an empty ArenaPort "is missing." and "70000" "must be a number
    /// from 1 to 65535."
    /// </summary>
    private static string? Check(Rule rule, string? value) => value switch
    {
        null when rule.IsOptional => null,
        { } when rule.Form?.Fits(value) == true => null,
        null or "" => "is missing.",
        _ => rule.Form is { } form ? $"must be {form.Expected}." : null,
    };

    /// <summary>
    /// Variables are asked first because they override the file. Facebook:ReturnPort is then named
    /// VORBELKANTIS_FACEBOOK__RETURNPORT, the double underscore standing for the colon.
    /// </summary>
    private static string Source(IConfigurationRoot values, string member, string? path) =>
        values.Providers.OfType<EnvironmentVariablesConfigurationProvider>().Any(variables => variables.TryGet(member, out _))
            ? DeploymentSettings.VariablePrefix + member.Replace(":", "__").ToUpperInvariant()
            : path ?? $"{DeploymentSettings.FileInDataFolder} (not found)";

    private static string WhyUnreadable(Exception cause) =>
        cause is JsonException { LineNumber: { } line } ? $"line {line + 1} is not valid JSON." : cause.Message;
}
