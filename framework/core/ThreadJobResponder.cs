using System;

namespace Trevano.Core;

/// <summary>Gets the outcome of a job, still on the worker thread: store it and let the main thread apply it.</summary>
public sealed class ThreadJobResponder(Action<object?> onJobSuccess, Action<Exception> onJobFault)
{
    public readonly Action<object?> OnJobSuccess = onJobSuccess;
    public readonly Action<Exception> OnJobFault = onJobFault;
}
