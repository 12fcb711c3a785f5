/*
 * Maps a storage to its root folder: the persistent data folder for Documents, the Configs folder
 * under the assets for other values.
 */
using System.IO;
using Engine;
using Trevano.Core;

namespace Trevano.Data;

/// <summary>Knows the root folder of each storage.</summary>
public static class ConfigHelper
{
    public const string CONFIGS_FOLDER = "Configs";

    private static string? _documentsPath;

    static ConfigHelper() => Statics.OnReset(() => _documentsPath = null);

    public static string GetPath(StorageType storage) =>
        storage == StorageType.Documents ? GetDocumentsPath() : Path.Combine(Folders.Assets, CONFIGS_FOLDER);

    private static string GetDocumentsPath()
    {
        _documentsPath ??= Folders.PersistentData;
        // Checked on each call, since the folder can vanish after its path was cached.
        return Directory.Exists(_documentsPath) ? _documentsPath : PrivateFiles.MakeFolder(_documentsPath);
    }
}
