using System;

namespace Zorvex.CorranCustomer;

/// <summary>A visited screen, or a request to load one.</summary>
public sealed class SceneData(Type? type, AppSceneTransition? transition, AppSceneFlow? flow, object?[] args)
{
    public SceneData(object?[] args) : this(null, null, null, args) { }

    /// <summary>Null when a step back led out of the history.</summary>
    public Type? Type { get; } = type;
    public AppSceneTransition? Transition { get; } = transition;
    public AppSceneFlow? Flow { get; } = flow;
    public object?[] Args { get; } = args;
}
