#pragma warning disable CS0672 // copies in memory still go through these records
using System.Collections.Generic;
using System.Linq;
using System.Runtime.Serialization;

namespace Trevano.Data.Serialization;

/// <summary>A dictionary with text keys that copies as one entry for each pair.</summary>
public sealed class SerializableBinaryDictionary<T> : Dictionary<string, T>
{
    private const string KEYS = "___keys";

    public SerializableBinaryDictionary() { }

    private SerializableBinaryDictionary(SerializationInfo info, StreamingContext context)
    {
        foreach (var key in (string[])info.GetValue(KEYS, typeof(string[]))!)
            Add(key, (T)info.GetValue(key, typeof(T))!);
    }

    public override void GetObjectData(SerializationInfo info, StreamingContext context)
    {
        foreach (var (key, value) in this)
            info.AddValue(key, value, typeof(T));
        info.AddValue(KEYS, Keys.ToArray());
    }
}
