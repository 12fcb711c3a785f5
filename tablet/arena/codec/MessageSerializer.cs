/*
 * Converts messages to JSON text and back through one shared mapper and a table of accepted
 * message types for each serializer. The constructor picks the message classes whose producer
 * attributes match the chosen peers and registers them under each of their type names. Deserialize
 * parses the text, reads Type and GroupType, has the converter create the matching record, and
 * then fills that record from the same JSON.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Reflection;
using System.Text.Json;
using Trevano.Data.Serialization;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Games.Accessories.Dynamics.Context;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Games.Accessories.Events;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Games.Accessories.Specifications;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Players;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.Responses.Games.Errors;

namespace Zorvex.Network.ArenaClient.Corran.Messages;

/// <summary>
/// Turns messages into one-line texts, and the texts of chosen peers into messages. Safe to use from several threads.
/// </summary>
public sealed class MessageSerializer
{
    /// <summary>The library that the server names in type marks.</summary>
    private const string ServerLibrary = "ArenaCorranMessaging";

    /// <summary>
    /// Only direct subclasses of these bases get a type mark, because the filter below compares
    /// BaseType itself. A class two levels down is left out.
    /// </summary>
    private static readonly Type[] DeclaredBases =
    [
        typeof(PlayerArenaProfileDto), typeof(ChangeGameStateErrorDto), typeof(AccessoryEventDto),
        typeof(AccessoryContextDto), typeof(AccessorySpecificationDto),
    ];

    /// <summary>
    /// Static fields are initialised in textual order, so this and DeclaredBases must stay above
    /// Messages and Mapper, which read them.
    /// </summary>
    private static readonly Type[] Records = typeof(IMessage).Assembly.GetTypes();

    private static readonly Type[] Messages = Records
        .Where(type => type is { IsClass: true, IsAbstract: false } && typeof(IMessage).IsAssignableFrom(type))
        .ToArray();

    /// <summary>
    /// Subtypes are keyed by full type name plus the server's library name, so a class N.A is
    /// looked up as "N.A, ArenaCorranMessaging", whatever assembly holds it here.
    /// </summary>
    private static readonly JsonMapper Mapper = new(JsonDialect.Link with
    {
        NullKeepsValue = true,
        Subtypes = Records
            .Where(type => DeclaredBases.Contains(type.BaseType))
            .ToDictionary(type => $"{type.FullName}, {ServerLibrary}"),
    });

    /// <summary>
    /// Written only by the constructor and merely read afterwards, which is why Deserialize needs
    /// no lock around it.
    /// </summary>
    private readonly MessageConverter _converter = new();

    /// <summary>
    /// With no producers nothing is registered, and Deserialize then rejects every text that is not
    /// empty.
    /// </summary>
    public MessageSerializer(params IReadOnlyCollection<MessageProducer> producers)
    {
        foreach (var message in Messages)
        {
            // One matching producer is enough. A message class without a producer attribute is
            // never accepted for reading, though Serialize can still write it.
            if (!message.GetCustomAttributes<RegisterMessageProducerAttribute>().Any(from => producers.Contains(from.Producer)))
                continue;
            // A class may travel under several names, one for each attribute. Two chosen classes
            // that share a name within a group make the constructor throw, even if the names come
            // from different enums.
            foreach (var registration in message.GetCustomAttributes<RegisterMessageTypeAttribute>())
                _converter.RegisterSubtype(registration.GroupType, message, registration.Type, registration.Type.GetType());
        }
    }

    public string Serialize(IMessage message) => Mapper.Write(message);

    /// <exception cref="JsonException">The text is no message that these peers send.</exception>
    public IMessage? Deserialize(string text)
    {
        // Only a zero-length text gives null; blanks go on to the parser.
        if (text.Length == 0) return null;
        using var document = Mapper.Parse(text);
        return Read(document.RootElement);
    }

    private IMessage Read(JsonElement json)
    {
        // Type is read first, so a text lacking both names is reported as lacking Type.
        var type = ReadName(json, "Type");
        var message = _converter.Create(ReadName(json, "GroupType"), type);
        Mapper.Fill(message, json, skipNulls: true);
        return message;
    }

    private static string ReadName(JsonElement json, string member)
    {
        // TryGetProperty throws InvalidOperationException on anything but an object, so this check
        // keeps the failure a JsonException, as Deserialize promises.
        if (json.ValueKind != JsonValueKind.Object) throw new JsonException("A message must be a JSON object");
        if (!json.TryGetProperty(member, out var value))
        {
            throw new JsonException(
                $"Can not deserialize '{nameof(IMessage)}' because it does not define a field named '{member}'");
        }
        // A value that is not a string is returned as its raw JSON. A GroupType of 1 becomes "1",
        // which is not the name "Request", so Create refuses it.
        return value.ValueKind == JsonValueKind.String ? value.GetString()! : value.GetRawText();
    }
}
