/*
 * Stores an object as JSON text that CryptUtils enciphers, and restores it by the reverse steps.
 * The static Key is shared by all instances and read at each call, so it has to be the same for
 * writing and reading; a Statics reset clears it.
 */
using System;
using System.IO;
using System.Text;
using Trevano.Core;
using Trevano.Utils;

namespace Trevano.Data.Serialization;

/// <summary>JSON enciphered with the pass phrase <see cref="Key"/>, which has to be set first.</summary>
public sealed class EncryptedJSonSerializationPolicy : SerializationPolicy
{
    static EncryptedJSonSerializationPolicy() => Statics.OnReset(() => Key = "");

    public static string Key { get; set; } = "";

    public override string FileExtention => "json";

    public override void Store(object item, Stream stream) =>
        stream.Write(Encoding.UTF8.GetBytes(CryptUtils.EncryptStringAES(JSonSerializer.Serialize(item), Key)));

    public override object? Restore(Stream stream, Type type) =>
        JSonSerializer.Deserialize(CryptUtils.DecryptStringAES(new StreamReader(stream).ReadToEnd(), Key), type);
}
