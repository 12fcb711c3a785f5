using System;

namespace Trevano.Core;

/// <summary>What to do when a call succeeds or fails.</summary>
public sealed class AsyncListener<TResult>(Action<TResult> success, Action? fault)
{
    public AsyncListener(Action<TResult> success) : this(success, null) { }

    public Action<TResult> success { get; } = success;

    public Action? fault { get; } = fault;
}
