using System;

namespace Trevano.Data.Serialization;

/// <summary>Keeps a member out of JSON; on a class, the inherited members it names.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property | AttributeTargets.Class)]
public sealed class JsonIgnore(params string[] inherited) : Attribute
{
    public string[] Inherited { get; } = inherited;
}
