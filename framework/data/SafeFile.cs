using System;
using System.IO;
using Engine;

namespace Trevano.Data;

/// <summary>Replaces files in one step, so that a crash or a full disk never costs the content they had.</summary>
public static class SafeFile
{
    public static void Write(string path, Action<Stream> write)
    {
        var fresh = path + ".new";
        try
        {
            using (var stream = PrivateFiles.Create(fresh))
            {
                write(stream);
                stream.Flush(flushToDisk: true);
            }

            File.Move(fresh, path, overwrite: true);
        }
        catch
        {
            File.Delete(fresh);
            throw;
        }
    }

    /// <summary>Keeps a file that can't be read under a name beside it, before something new takes its place.</summary>
    /// <returns>The path it is kept under.</returns>
    public static string KeepUnreadable(string path)
    {
        // the same file gives the same name, however often it is tried
        var copy = $"{path}.{File.GetLastWriteTimeUtc(path):yyyyMMdd-HHmmss}.unreadable";
        try
        {
            File.Copy(path, copy, overwrite: true);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // also what can't be opened, or copied to a full disk, can still be put aside
            File.Move(path, copy, overwrite: true);
        }

        return copy;
    }
}
