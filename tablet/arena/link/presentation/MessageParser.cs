using System;
using System.Collections.Generic;
using System.Linq;

namespace Zorvex.Network.ArenaClient.Corran.Presentation;

/// <summary>The complete texts of a piece of stream, and the beginning of the next one.</summary>
public sealed record DeserializationResult(List<string> Messages, string? Tail);

/// <summary>Ends each message with a line end and cuts a stream of texts there.</summary>
public sealed class MessageParser
{
    private const string LineEnd = "\r\n";

    public string Serialize(string text) => text + LineEnd;

    public DeserializationResult Parse(string data)
    {
        var end = data.LastIndexOf(LineEnd, StringComparison.Ordinal);
        if (end < 0) return new DeserializationResult([], data);
        var tail = data[(end + LineEnd.Length)..];
        var messages = data[..end].Split(LineEnd, StringSplitOptions.RemoveEmptyEntries).ToList();
        return new DeserializationResult(messages, tail.Length == 0 ? null : tail);
    }
}
