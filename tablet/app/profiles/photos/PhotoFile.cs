using System;
using System.IO;
using System.Threading.Tasks;
using Trevano;

namespace Zorvex.CorranCustomer;

/// <summary>
/// Strangers share the tablet, so a visitor's photo stays on it no longer than it is needed. The next photo has the same path, so
/// the work on these files is done in the order in which the main thread asks for it.
/// </summary>
public static class PhotoFile
{
    private static Task _lastWork = Task.CompletedTask;

    /// <summary>Writes or reads on a worker thread, after all that was asked for before.</summary>
    public static Task<T> InTurn<T>(Func<T> work) => (Task<T>)(_lastWork = _lastWork.ContinueWith(_ => work(), TaskScheduler.Default));

    /// <inheritdoc cref="InTurn{T}"/>
    public static Task InTurn(Action work) => _lastWork = _lastWork.ContinueWith(_ => work(), TaskScheduler.Default);

    /// <summary>At once, unless earlier work is still under way.</summary>
    public static void Delete(string path) =>
        _lastWork = _lastWork.ContinueWith(_ => DeleteNow(path), TaskContinuationOptions.ExecuteSynchronously);

    private static void DeleteNow(string path)
    {
        try
        {
            if (File.Exists(path)) File.Delete(path);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Logger.Log(AppLogChannel.Exceptions, "Unable to delete the photo " + path, exception);
        }
    }
}
