/*
 * Copies a graph of objects by recursion. Of returns null and fixed values as they are, looks up
 * references it has already met and hands the rest to Copy, which picks a way by kind; those ways
 * call Of again for what the object holds. These calls share _copies, so one instance serves one
 * graph, and GenericCopier makes a new one for each copy. When the outermost Of ends, it completes
 * the collections that put off their restoring.
 */
#pragma warning disable SYSLIB0050 // copies stay in memory: nothing read from outside is ever created this way
using System;
using System.Collections;
using System.Collections.Concurrent;
using System.Collections.Generic;
using System.Linq;
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Runtime.ConstrainedExecution;
using System.Runtime.Serialization;

namespace Trevano.Utils;

/// <summary>One deep copy of a graph of objects.</summary>
internal sealed class GraphCopy
{
    private const BindingFlags Declared =
        BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private static readonly ConcurrentDictionary<Type, FieldInfo[]> FieldsByType = new();

    /// <summary>
    /// Keyed by reference, so that two equal but separate objects stay separate in the copy.
    /// </summary>
    private readonly Dictionary<object, object> _copies = new(ReferenceEqualityComparer.Instance);
    private readonly List<IDeserializationCallback> _unfinished = [];
    private int _depth;

    public object? Of(object? value)
    {
        if (value is null || IsFixed(value))
            return value;
        if (_copies.TryGetValue(value, out var known))
            return known;

        _depth++;
        var copy = Copy(value);
        _depth--;
        // The platform's Dictionary and HashSet fill themselves only in OnDeserialization, where
        // they hash their elements. That waits for depth 0, because in a cycle an element may
        // still be blank before.
        if (_depth == 0)
            foreach (var collection in _unfinished)
                collection.OnDeserialization(null);
        return copy;
    }

    /// <summary>
    /// Delegates implement ISerializable too, so the refusal has to stand before that case.
    /// </summary>
    private object Copy(object value) => value switch
    {
        Array array => CopyArray(array),
        Delegate or MarshalByRefObject or CriticalFinalizerObject or Pointer =>
            throw new SerializationException($"A '{value.GetType().FullName}' can not be copied"),
        ISerializable serializable => CopyThroughRecord(serializable),
        _ => CopyFields(value),
    };

    /// <summary>Values that nobody can change may be shared.</summary>
    private static bool IsFixed(object value) =>
        value is string or Type or DateTime or decimal or Guid or TimeSpan or IEqualityComparer
        || value.GetType() is { IsPrimitive: true } or { IsEnum: true }
        || value.GetType() is { Namespace: "System.Collections.Generic" } type
            && type.GetInterfaces().Any(face => face.IsGenericType && face.GetGenericTypeDefinition() == typeof(IEqualityComparer<>));

    private Array CopyArray(Array array)
    {
        var copy = (Array)array.Clone();
        // Recorded before the elements are copied, so that an array that holds itself finds its
        // copy instead of recursing without end.
        _copies.Add(array, copy);
        if (array.GetType().GetElementType()!.IsPrimitive)
            return copy;

        var index = new int[array.Rank];
        foreach (var item in array)
        {
            copy.SetValue(Of(item), index);
            Advance(index, array);
        }

        return copy;
    }

    /// <summary>
    /// Counts up with the last rank fastest, the order in which foreach walks an array. In a 2 by 3
    /// array [0,2] becomes [1,0].
    /// </summary>
    private static void Advance(int[] index, Array array)
    {
        for (var rank = index.Length - 1; rank >= 0; rank--)
        {
            if (++index[rank] < array.GetLength(rank))
                return;
            index[rank] = 0;
        }
    }

    /// <summary>Such an object decides itself what a copy keeps.</summary>
    private object CopyThroughRecord(ISerializable original)
    {
        var type = original.GetType();
        var constructor = type.GetConstructor(Declared, [typeof(SerializationInfo), typeof(StreamingContext)])
            ?? throw new SerializationException($"'{type.FullName}' has no constructor that restores a copy");
        var copy = RuntimeHelpers.GetUninitializedObject(type);
        // The copy is still blank while its entries are copied. A cycle back to it gets this same
        // object, which the constructor fills afterwards.
        _copies.Add(original, copy);

        var saved = new SerializationInfo(type, new FormatterConverter());
        original.GetObjectData(saved, default);
        var copied = new SerializationInfo(type, new FormatterConverter());
        foreach (var entry in saved)
            copied.AddValue(entry.Name, Of(entry.Value), entry.ObjectType);

        constructor.Invoke(copy, BindingFlags.DoNotWrapExceptions, null, [copied, default(StreamingContext)], null);
        if (copy is IDeserializationCallback unfinished)
            _unfinished.Add(unfinished);
        return copy;
    }

    private object CopyFields(object original)
    {
        var copy = RuntimeHelpers.GetUninitializedObject(original.GetType());
        if (!original.GetType().IsValueType)
            _copies.Add(original, copy);
        foreach (var field in FieldsByType.GetOrAdd(original.GetType(), FindFields))
            field.SetValue(copy, Of(field.GetValue(original)));
        return copy;
    }

    /// <summary>
    /// Goes up class by class, since reflection on a derived class does not return the private
    /// fields of its bases. Fields marked NonSerialized are left out and keep their default in the
    /// copy.
    /// </summary>
    private static FieldInfo[] FindFields(Type type)
    {
        var fields = new List<FieldInfo>();
        for (var current = type; current is not null; current = current.BaseType)
            fields.AddRange(current.GetFields(Declared).Where(field => !field.IsNotSerialized));
        return [.. fields];
    }
}
