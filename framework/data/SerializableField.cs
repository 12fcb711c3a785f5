using System;

namespace Trevano.Data.Serialization;

/// <summary>Marks a field that a <see cref="BinarySerializableObject"/> keeps in its copies, under a number.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class SerializableField(int index) : Attribute
{
    public SerializableField() : this(0) { }

    public int Index { get; } = index;
}
