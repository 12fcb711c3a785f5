/*
 * Parse reads the arguments into one map of names and values. For looks at that map on behalf of
 * one server, and With makes a copy with one value set, so existing options do not change. Text
 * prefers a server's own value to the common one, and Whole and Number build on it.
 */
using System;
using System.Collections.Generic;
using System.Globalization;

namespace Practice;

/// <summary>
/// The command line of one server. "--port 5" goes to every server, "--cloud-port 5" to the cloud only.
/// </summary>
public sealed class ServerOptions
{
    /// <summary>Where the cloud listens, for an arena that is started beside it.</summary>
    public const string CloudAddress = "cloud-address";

    private const string UntilStdinClosesSwitch = "until-stdin-closes";

    /// <summary>
    /// These take no value; any other name takes the argument after it.
    /// </summary>
    private static readonly HashSet<string> Switches = [UntilStdinClosesSwitch, "play", "verbose"];

    private readonly string _server;
    private readonly IReadOnlyDictionary<string, string> _values;

    private ServerOptions(string server, IReadOnlyDictionary<string, string> values)
    {
        _server = server;
        _values = values;
    }

    public bool UntilStdinCloses => Has(UntilStdinClosesSwitch);

    /// <summary>
    /// A name given twice keeps its last value. An argument without "--" or a last name without its
    /// value throws an ArgumentException, which the program reports.
    /// </summary>
    public static ServerOptions Parse(ReadOnlySpan<string> arguments)
    {
        var values = new Dictionary<string, string>();
        for (var i = 0; i < arguments.Length; i++)
        {
            if (!arguments[i].StartsWith("--", StringComparison.Ordinal))
                throw new ArgumentException($"unexpected argument {arguments[i]}");

            var name = arguments[i][2..];
            // The argument after a name is taken as it is, so "--seed -5" works.
            if (Switches.Contains(name))
                values[name] = "";
            else if (i + 1 < arguments.Length)
                values[name] = arguments[++i];
            else
                throw new ArgumentException($"--{name} needs a value");
        }

        return new ServerOptions("", values);
    }

    public ServerOptions For(string server) => new(server, _values);

    public ServerOptions With(string name, string value) => new(_server, new Dictionary<string, string>(_values) { [name] = value });

    /// <summary>
    /// Looks for the name alone, without the server's prefix, unlike Text.
    /// </summary>
    public bool Has(string name) => _values.ContainsKey(name);

    /// <summary>
    /// With "--port 5 --cloud-port 6" the cloud gets 6 and the arena 5.
    /// </summary>
    public string? Text(string name) =>
        _values.GetValueOrDefault($"{_server}-{name}") ?? _values.GetValueOrDefault(name);

    /// <summary>
    /// Null means not given, which leaves the default to the caller; text that is no whole number,
    /// such as "5.5", throws.
    /// </summary>
    public int? Whole(string name) => Text(name) is { } text
        ? int.TryParse(text, CultureInfo.InvariantCulture, out var value) ? value : throw Unreadable(name, text)
        : null;

    /// <summary>
    /// Reads "1.5" with a point, whatever the language of the machine.
    /// </summary>
    public double? Number(string name) => Text(name) is { } text
        ? double.TryParse(text, CultureInfo.InvariantCulture, out var value) ? value : throw Unreadable(name, text)
        : null;

    private static ArgumentException Unreadable(string name, string text) => new($"--{name}: \"{text}\" is not a number");
}
