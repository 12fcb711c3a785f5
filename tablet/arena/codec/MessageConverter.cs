using System;
using System.Collections.Generic;
using System.Linq;
using System.Reflection;
using System.Text.Json;

namespace Zorvex.Network.ArenaClient.Corran.Messages;

/// <summary>Knows which record a text becomes, by the names of its group and type.</summary>
public sealed class MessageConverter
{
    private readonly Dictionary<string, Dictionary<string, Entry>> _groups =
        Enum.GetNames<MessageGroupType>().ToDictionary(name => name, _ => new Dictionary<string, Entry>());

    public MessageConverter RegisterSubtype(MessageGroupType groupType, Type recordClass, Enum typeValue)
    {
        var label = typeValue.ToString();
        if (!_groups[groupType.ToString()].TryAdd(label, new Entry(recordClass, typeValue)))
        {
            throw new ArgumentException(
                $"labels must be unique, '{label}' in group '{groupType}' and type '{recordClass.FullName}'");
        }
        return this;
    }

    /// <summary>Makes the record of a type, still without its payload.</summary>
    public IMessage Create(string groupType, string type)
    {
        if (!_groups.TryGetValue(groupType, out var types))
            throw new JsonException($"'{groupType}' is no group of messages");
        if (!types.TryGetValue(type, out var entry))
        {
            throw new JsonException($"Can not deserialize '{nameof(IMessage)}' subtype by value '{type}'. "
                + "Did you forget to register a subtype?");
        }
        return entry.Create();
    }

    private sealed class Entry
    {
        private readonly ConstructorInvoker _constructor;
        private readonly object?[] _arguments;

        public Entry(Type recordClass, Enum type)
        {
            if (!typeof(IMessage).IsAssignableFrom(recordClass))
                throw new ArgumentException($"type '{recordClass.Name}' must be subtype of '{nameof(IMessage)}'");
            // records with several types are built with the type they get
            var constructor = recordClass.GetConstructors().MinBy(candidate => candidate.GetParameters().Length)!;
            _constructor = ConstructorInvoker.Create(constructor);
            _arguments = constructor.GetParameters().Length == 0 ? [] : [type];
        }

        public IMessage Create() => (IMessage)_constructor.Invoke(_arguments.AsSpan());
    }
}
