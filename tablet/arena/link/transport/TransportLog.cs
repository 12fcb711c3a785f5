/*
 * Picks the log channel for a received or sent text, and replaces the sign-in code in texts passed
 * to Mask. Empty texts and keep-alive messages go to the hidden channels, the rest to the normal
 * ones.
 */
using System.Text.RegularExpressions;
using static Zorvex.Network.ArenaClient.Corran.CorranClientLogChannel;

namespace Zorvex.Network.ArenaClient.Corran.Transport;

/// <summary>What the log may show of the texts on the link.</summary>
internal static partial class TransportLog
{
    public static CorranClientLogChannel ChannelOfReceived(string text) =>
        text.Length == 0 || KeepAliveQuery.IsMatch(text) ? CorranClient_IN_Hidden : CorranClient_IN;

    public static CorranClientLogChannel ChannelOfSent(string text) =>
        text.Length == 0 || KeepAliveAnswer.IsMatch(text) ? CorranClient_OUT_Hidden : CorranClient_OUT;

    /// <summary>The text without the code that alone signs an operator in.</summary>
    public static string Mask(string text) => AuthCode.Replace(text, "AuthCode\":\"***");

    [GeneratedRegex("""\{"Id":"[\w,-]+","Type":"PING","GroupType":"Request"\}""", RegexOptions.IgnoreCase)]
    private static partial Regex KeepAliveQuery { get; }

    [GeneratedRegex("""\{"Id":"[\w,-]+","Type":"PONG","GroupType":"Response"\}""", RegexOptions.IgnoreCase)]
    private static partial Regex KeepAliveAnswer { get; }

    /// <summary>
    /// An escaped quote doesn't end the match, and the closing quote stays outside it, so
    /// AuthCode":"a\"b" becomes AuthCode":"***".
    /// </summary>
    [GeneratedRegex("""AuthCode":"(?:[^"\\]|\\.)*""")]
    private static partial Regex AuthCode { get; }
}
