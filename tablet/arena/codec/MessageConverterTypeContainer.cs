using System;
using System.Linq;
using System.Reflection;

namespace Zorvex.Network.ArenaClient.Corran.Messages;

/// <summary>The record class registered under a name, and the enumeration that the name belongs to.</summary>
internal sealed class MessageConverterTypeContainer(Type subType, Type fieldType)
{
    public Type SubType { get; } = subType;
    public Type FieldType { get; } = fieldType;

    private ConstructorInfo Constructor => field ??= SubType.GetConstructors().MinBy(candidate => candidate.GetParameters().Length)!;

    /// <summary>A record that travels under several names is built with the one it came under.</summary>
    public IMessage Create(string label) =>
        (IMessage)Constructor.Invoke(Constructor.GetParameters().Length == 0 ? null : [Enum.Parse(FieldType, label)]);
}
