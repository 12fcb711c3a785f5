using System;
using System.Collections.Generic;
using System.IO;

namespace Engine;

/// <summary>A folder or a picture in an album.</summary>
internal sealed record AlbumEntry(string Path, bool IsFolder)
{
    private static readonly string[] Endings = [".png", ".jpg", ".jpeg"];

    public string Name => System.IO.Path.GetFileName(Path);

    /// <summary>What a folder holds: folders by name, then pictures, the newest first.</summary>
    public static List<AlbumEntry> In(string folder)
    {
        // a link could lead out of the album
        var options = new EnumerationOptions
        {
            AttributesToSkip = FileAttributes.Hidden | FileAttributes.System | FileAttributes.ReparsePoint,
        };
        var (folders, pictures) = (new List<AlbumEntry>(), new List<FileInfo>());
        foreach (var item in new DirectoryInfo(folder).EnumerateFileSystemInfos("*", options))
        {
            if (item is DirectoryInfo) folders.Add(new AlbumEntry(item.FullName, true));
            else if (Array.Exists(Endings, ending => item.Name.EndsWith(ending, StringComparison.OrdinalIgnoreCase)))
                pictures.Add((FileInfo)item);
        }
        folders.Sort(static (a, b) => string.Compare(a.Name, b.Name, StringComparison.CurrentCultureIgnoreCase));
        pictures.Sort(static (a, b) => b.LastWriteTimeUtc.CompareTo(a.LastWriteTimeUtc));
        return [.. folders, .. pictures.ConvertAll(static file => new AlbumEntry(file.FullName, false))];
    }
}
