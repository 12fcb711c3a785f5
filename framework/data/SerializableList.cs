/*
 * Makes GraphCopy save and rebuild the list through one array entry instead of copying its private
 * fields.
 */
using System.Collections.Generic;
using System.Runtime.Serialization;

namespace Trevano.Data.Serialization;

/// <summary>A list that copies as one array of its elements.</summary>
public class SerializableList<T> : List<T>, ISerializable
{
    private const string Items = "1";

    public SerializableList() { }

    /// <summary>
    /// A derived class must declare this constructor too, because GraphCopy looks for it on the
    /// run-time class.
    /// </summary>
    protected SerializableList(SerializationInfo info, StreamingContext context) =>
        AddRange((T[])info.GetValue(Items, typeof(T[]))!);

    public virtual void GetObjectData(SerializationInfo info, StreamingContext context) =>
        info.AddValue(Items, ToArray());
}
