using System;

namespace Trevano.Core;

/// <summary>What to do when a result object has completed.</summary>
public sealed class AsyncResponder<TAsyncObject>(Action<TAsyncObject> callback)
{
    public readonly Action<TAsyncObject> Callback = callback;
}
