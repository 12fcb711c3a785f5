/*
 * Writes JSonSerializer's text as UTF-8 without a byte order mark and reads a stream to its end
 * before parsing; closing the stream is left to the caller.
 */
using System;
using System.IO;
using System.Text;

namespace Trevano.Data.Serialization;

/// <summary>Compact JSON.</summary>
public sealed class JSonSerializationPolicy : SerializationPolicy
{
    public override string FileExtention => "json";

    public override void Store(object item, Stream stream) =>
        stream.Write(Encoding.UTF8.GetBytes(JSonSerializer.Serialize(item)));

    public override object? Restore(Stream stream, Type type) =>
        JSonSerializer.Deserialize(new StreamReader(stream).ReadToEnd(), type);
}
