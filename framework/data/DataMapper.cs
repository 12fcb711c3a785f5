using System;
using System.IO;
using Trevano.Core;
using Trevano.Data.Serialization;

namespace Trevano.Data;

/// <summary>Keeps domain objects in files, one for each id.</summary>
public abstract class DataMapper<T, TSerializationPolicy>
    where T : DomainObject
    where TSerializationPolicy : SerializationPolicy, new()
{
    private TSerializationPolicy? _serializer;

    protected TSerializationPolicy Serializer => _serializer ??= new();

    /// <summary>The folder of one object's file.</summary>
    protected abstract string BuildFolderPath(string objectId);

    protected virtual string BuildPath(string objectId)
    {
        // an id from outside must not lead out of the folder
        if (Path.GetFileName(objectId) != objectId || objectId is "" or "." or "..")
            throw new ArgumentException($"'{objectId}' is no file name", nameof(objectId));
        return Path.Combine(BuildFolderPath(objectId), Path.ChangeExtension(objectId, Serializer.FileExtention));
    }

    public virtual void Save(T item)
    {
        var path = BuildPath(item.Id);
        Directory.CreateDirectory(BuildFolderPath(item.Id));
        SafeFile.Write(path, stream => Serializer.Store(item, stream));
    }

    public virtual T? LoadById(string id)
    {
        using var stream = File.OpenRead(BuildPath(id));
        return Serializer.Restore<T>(stream);
    }
}
