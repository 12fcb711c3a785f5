using System;
using System.IO;

namespace Trevano.Data.Serialization;

/// <summary>The form in which objects stand in files.</summary>
public abstract class SerializationPolicy
{
    public abstract string FileExtention { get; }

    public abstract void Store(object item, Stream stream);

    public virtual T? Restore<T>(Stream stream) => (T?)Restore(stream, typeof(T));

    public abstract object? Restore(Stream stream, Type type);
}
