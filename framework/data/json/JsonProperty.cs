using System;

namespace Trevano.Data.Serialization;

/// <summary>Names a member in JSON and makes it one even when it isn't public.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class JsonProperty(string name) : Attribute
{
    public JsonProperty() : this("") { }

    public string Name { get; } = name;
}
