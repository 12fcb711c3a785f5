/*
 * Replaces the platform's record of a set with a single array entry. The constructor adds the
 * elements at once, with the default comparer, rather than waiting for OnDeserialization.
 */
#pragma warning disable CS0672 // copies in memory still go through these records
using System.Collections.Generic;
using System.Linq;
using System.Runtime.Serialization;

namespace Trevano.Data.Serialization;

/// <summary>A set that copies as one array of its elements.</summary>
public class SerializableHashSet<T> : HashSet<T>
{
    private const string Items = "1";

    public SerializableHashSet() { }

    protected SerializableHashSet(SerializationInfo info, StreamingContext context) =>
        UnionWith((T[])info.GetValue(Items, typeof(T[]))!);

    public override void GetObjectData(SerializationInfo info, StreamingContext context) =>
        info.AddValue(Items, this.ToArray());
}
