using System;

namespace Trevano.Data.Serialization;

/// <summary>Has one member, or every value of a type, read by a <see cref="JsonValueReader"/> of its own.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property | AttributeTargets.Class | AttributeTargets.Enum)]
public sealed class JsonReadWith(Type reader) : Attribute
{
    public Type Reader { get; } = reader;
}
