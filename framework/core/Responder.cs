using System;

namespace Trevano.Core;

/// <summary>What to do when a command succeeds and, if wanted, when it fails.</summary>
public class Responder<T>(Action<T> result, Action<T>? fault = null)
{
    public readonly Action<T> result = result;
    public readonly Action<T>? fault = fault;
}
