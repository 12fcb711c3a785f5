using System;
using System.IO;

namespace Engine;

/// <summary>Makes folders and files that no other user of the machine can read.</summary>
public static class PrivateFiles
{
    private const UnixFileMode OwnerOnly = UnixFileMode.UserRead | UnixFileMode.UserWrite;

    /// <summary>A folder that is there already is closed to others, and with it all it holds.</summary>
    public static string MakeFolder(string path)
    {
        Directory.CreateDirectory(path);
        try
        {
            // on Windows a user's own folders are private as they are
            if (!OperatingSystem.IsWindows()) File.SetUnixFileMode(path, OwnerOnly | UnixFileMode.UserExecute);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"The folder {path} can not be closed to other users: {exception.Message}");
        }
        return path;
    }

    public static FileStream Create(string path)
    {
        var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows()) options.UnixCreateMode = OwnerOnly;
        return new FileStream(path, options);
    }
}
