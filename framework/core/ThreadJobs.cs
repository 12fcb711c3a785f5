using System;
using System.Threading;

namespace Trevano.Core;

/// <summary>Runs long work on the thread pool.</summary>
public static class ThreadJobs
{
    public delegate object? ThreadJobAction(object? input);

    public static void ExecuteAsyncJob(ThreadJobAction job, object? input, ThreadJobResponder? responder) =>
        ThreadPool.QueueUserWorkItem(_ => Run(job, input, responder));

    private static void Run(ThreadJobAction job, object? input, ThreadJobResponder? responder)
    {
        object? output;
        try
        {
            output = job(input);
        }
        catch (Exception exception)
        {
            // without a responder the exception would be lost
            Report(responder?.OnJobFault ?? Logger.LogException, exception);
            return;
        }

        Report(responder?.OnJobSuccess, output);
    }

    // nothing above a pool thread would catch what a callback throws
    private static void Report<T>(Action<T>? callback, T outcome)
    {
        try
        {
            callback?.Invoke(outcome);
        }
        catch (Exception exception)
        {
            Logger.LogException(exception);
        }
    }
}
