using System;

namespace Zorvex.CorranCustomer;

/// <summary>The strategy of a screen where its flow names none. A main one is not replaced by the flow's.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class DefaultStrategyAttribute(Type type, bool isMainStrategy = false) : Attribute
{
    public Type Type { get; } = type;
    public bool IsMainStrategy { get; } = isMainStrategy;
}
