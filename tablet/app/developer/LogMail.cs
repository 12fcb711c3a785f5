using System;
using System.Globalization;
using Engine;
using Vorbelkantis;

namespace Zorvex.CorranCustomer;

/// <summary>Hands the end of the logs to the machine's mail program.</summary>
internal static class LogMail
{
    /// <summary>Of each log. The link is an argument of a program, and escaping makes it several times as long.</summary>
    private const int MostCharacters = 4000;

    public static void Open(string console, string protocol)
    {
        var now = Clock.Now;
        var subject = string.Create(CultureInfo.InvariantCulture, $"Logs {now:MMddyyyy_HHmmss}");
        var body = $"{EndOf(console)}\n\nProtocol\n{EndOf(protocol)}\n\nDate:{now}\n"
            + $"Version:{AppConfig.AppFullVersion} build at {AppConfig.AppBuildDate}";
        var recipient = Uri.EscapeDataString(DeploymentSettings.Current.LogRecipient);
        Device.Links.Open($"mailto:{recipient}?subject={Uri.EscapeDataString(subject)}&body={Uri.EscapeDataString(body)}&attachment=");
    }

    private static string EndOf(string log) => log.Length > MostCharacters ? "..." + log[^MostCharacters..] : log;
}
