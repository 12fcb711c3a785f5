using System;

namespace Zorvex.Network.RestClient;

/// <summary>Marks the member of a base record that tells which subtype an answer holds; without a name, its own.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class JsonSubtypePropertyAttribute(string propertyName = "") : Attribute
{
    public string PropertyName { get; } = propertyName;
}

/// <summary>Names a value of that member for which this subtype stands.</summary>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true, Inherited = false)]
public sealed class JsonSubtypeRegistrationAttribute(object label) : Attribute
{
    public string Label { get; } = label.ToString()!;
}
