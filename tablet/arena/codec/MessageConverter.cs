/*
 * Maps the pair of group name and type label found in a text to a new, unfilled record.
 * Registration fills one table per message group, and Create looks the pair up there and lets the
 * container build the record. MessageSerializer registers everything in its constructor and calls
 * Create for each text it reads.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Text.Json;

namespace Zorvex.Network.ArenaClient.Corran.Messages;

/// <summary>Knows which record a text becomes, by the names of its group and type.</summary>
public sealed class MessageConverter
{
    /// <summary>
    /// Each group has its table from the start, so the only unknown groups are names outside
    /// MessageGroupType. Lookup is case-sensitive: "Request" is found, "request" is not.
    /// </summary>
    private readonly Dictionary<string, Dictionary<string, MessageConverterTypeContainer>> _groups =
        Enum.GetNames<MessageGroupType>().ToDictionary(name => name, _ => new Dictionary<string, MessageConverterTypeContainer>());

    /// <summary>
    /// The label is the enum member's name, so renaming a member changes what is accepted on the
    /// wire.
    /// </summary>
    public MessageConverter RegisterSubtype(MessageGroupType groupType, Type recordClass, Enum typeValue, Type enumType) =>
        RegisterSubtype(groupType, recordClass, typeValue.ToString(), enumType);

    public MessageConverter RegisterSubtype(MessageGroupType groupType, Type recordClass, string label, Type enumType)
    {
        // Both checks come before Add, so a rejected registration leaves the table unchanged. The
        // same label may occur once in each group.
        var types = _groups[groupType.ToString()];
        if (types.ContainsKey(label))
            throw new ArgumentException($"labels must be unique, '{label}' in group '{groupType}' and type '{recordClass.FullName}'");
        if (!typeof(IMessage).IsAssignableFrom(recordClass))
            throw new ArgumentException($"type '{recordClass.Name}' must be subtype of '{nameof(IMessage)}'");
        types.Add(label, new MessageConverterTypeContainer(recordClass, enumType));
        return this;
    }

    /// <summary>Makes the record of a type, still without its id and payload.</summary>
    public IMessage Create(string groupType, string type)
    {
        if (!_groups.TryGetValue(groupType, out var types))
            throw new JsonException($"'{groupType}' is no group of messages");
        if (!types.TryGetValue(type, out var container))
        {
            throw new JsonException($"Can not deserialize '{nameof(IMessage)}' subtype by value '{type}'. "
                + "Did you forget to register a subtype?");
        }
        // Constructing a request gives it a fresh Guid. Emptying it next keeps a text without an
        // id from yielding a request with a made-up one.
        var message = container.Create(type);
        (message as IRequest)?.ClearId();
        return message;
    }
}
