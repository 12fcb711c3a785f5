using System.Runtime.Serialization;

namespace Trevano.Data.Serialization;

/// <summary>A dictionary with text keys that copies as one entry for each pair.</summary>
public sealed class SerializableBinaryDictionary<T> : SerializableDictionary<string, T>
{
    public SerializableBinaryDictionary() { }

    private SerializableBinaryDictionary(SerializationInfo info, StreamingContext context) : base(info, context) { }
}
