using System;

namespace Trevano.Core;

/// <summary>What to do when a call without a result succeeds or fails.</summary>
public sealed class EmptyAsyncListener(Action success, Action? fault)
{
    public EmptyAsyncListener(Action success) : this(success, null) { }

    public Action success { get; } = success;

    public Action? fault { get; } = fault;
}
