using System;
using System.IO;
using System.Threading.Tasks;
using Trevano;

namespace Zorvex.CorranCustomer;

/// <summary>Strangers share the tablet, so a visitor's photo stays on it no longer than it is needed.</summary>
internal static class PhotoFile
{
    /// <summary>Deletes the file as soon as it is no longer being written.</summary>
    public static void Delete(string path, Task writing) =>
        writing.ContinueWith(_ => Delete(path), TaskContinuationOptions.ExecuteSynchronously);

    private static void Delete(string path)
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
