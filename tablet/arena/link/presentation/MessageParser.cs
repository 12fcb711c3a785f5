using System.Collections.Generic;
using System.Linq;

namespace Zorvex.Network.ArenaClient.Corran.Presentation;

/// <summary>The complete texts of a piece of stream, and the beginning of the next one.</summary>
public sealed record DeserializationResult(List<string> Messages, string Tail);

/// <summary>Ends each message with a line end and cuts a stream of texts there.</summary>
public sealed class MessageParser
{
    private const string LineEnd = "\r\n";

    public string Serialize(string text) => text + LineEnd;

    public DeserializationResult Parse(string data)
    {
        var texts = data.Split(LineEnd).ToList();
        var tail = texts[^1];
        texts.RemoveAt(texts.Count - 1);
        texts.RemoveAll(static text => text.Length == 0);
        return new DeserializationResult(texts, tail);
    }
}
