using System;

namespace Trevano.Core;

/// <summary>Says where <see cref="Command.Execute{T}(object?[])"/> puts commands of the class.</summary>
[AttributeUsage(AttributeTargets.Class)]
public class CommandScopeAttribute(bool isApplication) : Attribute
{
    public readonly bool IsApplication = isApplication;
}

public sealed class CommandScopeApplicationAttribute() : CommandScopeAttribute(true);

public sealed class CommandScopeSceneAttribute() : CommandScopeAttribute(false);

/// <summary>There is at most one unfinished command, or open pop-up, of the class.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class SingletoneAttribute : Attribute;

/// <summary>Does something each time a command of the class starts.</summary>
[AttributeUsage(AttributeTargets.Class)]
public abstract class CommandTriggerAttribute : Attribute
{
    public virtual void OnCommandStart(Command command, object?[] args) { }
}
