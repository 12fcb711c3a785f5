using System;
using System.IO;
using Trevano.Core;
using Trevano.Data.Serialization;

namespace Trevano.Data;

/// <summary>A settings object that lives in a file of its own; the policy decides the file's form.</summary>
public abstract class Config<TConfig, TSerializationPolicy>(string name) : Observable
    where TConfig : Config<TConfig, TSerializationPolicy>, new()
    where TSerializationPolicy : SerializationPolicy, new()
{
    private readonly string _name = name;
    private string? _path;

    /// <summary>Fails when the file is missing or can't be read; a copy of an unreadable one is kept beside it.</summary>
    public static TConfig Load(StorageType storage, string name)
    {
        var path = BuildPath(storage, name);
        try
        {
            return Load(path);
        }
        catch (Exception exception) when (storage == StorageType.Documents && exception is not FileNotFoundException)
        {
            Logger.LogWarning(LogChannel.Configs, $"Config {path} can not be read, kept as {SafeFile.KeepUnreadable(path)}");
            throw;
        }
    }

    /// <summary>Restores from bytes that the caller has read; the stream is closed.</summary>
    public static TConfig Load(StorageType storage, string name, Stream stream) =>
        Restore(stream, BuildPath(storage, name));

    public static bool IsExists(StorageType storage, string name) => File.Exists(BuildPath(storage, name));

    public static string GetPath(StorageType storage) => ConfigHelper.GetPath(storage);

    public void Save(StorageType storage) => Save(storage, _name);

    /// <summary>Writes to the file the object came from or was first saved to; storage and name count only before that.</summary>
    public void Save(StorageType storage, string filename)
    {
        if (_path is null)
        {
            Directory.CreateDirectory(GetPath(storage));
            _path = BuildPath(storage, filename);
        }

        Logger.Log(LogChannel.Configs, "Saving config " + _path);
        SafeFile.Write(_path, stream => new TSerializationPolicy().Store(this, stream));
    }

    /// <summary>Called after every load.</summary>
    protected virtual void OnRestored() { }

    private static TConfig Load(string filepath) => Restore(File.OpenRead(filepath), filepath);

    private static TConfig Restore(Stream stream, string path)
    {
        using (stream)
        {
            var config = new TSerializationPolicy().Restore<TConfig>(stream)
                ?? throw new FormatException($"Config {path} is empty");
            config._path = path;
            config.OnRestored();
            return config;
        }
    }

    private static string BuildPath(StorageType storage, string name) =>
        Path.Combine(GetPath(storage), GetNameWithExtension(name));

    private static string GetNameWithExtension(string name) => $"{name}.{new TSerializationPolicy().FileExtention}";
}
