using System;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Practice.Arena.Wire;

/// <summary>A message from a tablet with its envelope taken off.</summary>
public sealed record Message(string Id, string Type, string Group, JsonObject Body)
{
    public const string Request = "Request", Response = "Response", Notification = "Notification";

    private static readonly JsonDocumentOptions Strict = new() { AllowDuplicateProperties = false };

    public T Get<T>(string member) => Body[member].Deserialize<T>(Json.Options)!;

    /// <summary>Reads the members that a record shares with this message.</summary>
    public T Read<T>() => Body.Deserialize<T>(Json.Options)!;

    /// <summary>Reads a frame's text, which has to be exactly one message on a line of its own.</summary>
    public static Message Read(string text)
    {
        if (!text.EndsWith("\r\n", StringComparison.Ordinal) || text.IndexOfAny(['\r', '\n']) != text.Length - 2)
            throw new ProtocolBreach($"a frame does not hold exactly one line: {Beginning(text)}");

        JsonObject body;
        try
        {
            body = JsonNode.Parse(text, documentOptions: Strict) as JsonObject ?? throw new ProtocolBreach($"no object: {Beginning(text)}");
        }
        catch (JsonException error)
        {
            throw new ProtocolBreach($"no JSON: {error.Message}");
        }

        var message = new Message(Take(body, "Id"), Take(body, "Type"), Take(body, "GroupType"), body);
        if (!Guid.TryParseExact(message.Id, "D", out var id) || message.Id != id.ToString("D"))
            throw new ProtocolBreach($"{message.Type}: the Id {message.Id} is no GUID in lower case");
        return message;
    }

    /// <summary>Enough to know a message by, and too little for the credentials that some carry.</summary>
    private static string Beginning(string text) => text[..Math.Min(text.Length, 90)];

    private static string Take(JsonObject body, string member)
    {
        if (body[member] is not JsonValue value || !value.TryGetValue(out string? text))
            throw new ProtocolBreach($"{member} is missing or no text: {Beginning(body.ToJsonString())}");

        body.Remove(member);
        return text;
    }
}
