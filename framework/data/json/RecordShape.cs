/*
 * Turns an object of T into a JSON object and back, member by member. Writing boxes the value once
 * and lets each member write from that box; in the configuration dialect a reference object met
 * again shrinks to a $ref. Reading creates a target, then Fill matches the JSON properties to
 * members by name and passes over unknown ones. Fill also works on an object that already exists,
 * where members missing from the JSON keep their values. A T of object bypasses all this when read
 * and takes the JSON value by its kind.
 */
using System;
using System.Collections.Generic;
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Text.Json;

namespace Trevano.Data.Serialization;

/// <summary>Objects with members.</summary>
internal sealed class RecordShape<T>(JsonMapper mapper) : ObjectShape<T>(mapper), IMarkedShape
{
    /// <summary>
    /// Looked up once for each T. Null for an abstract T or one without a parameterless
    /// constructor, two cases that Create tells apart.
    /// </summary>
    private static readonly ConstructorInvoker? Constructor = typeof(T).GetConstructor(
        BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic, Type.EmptyTypes) is { } constructor
        && !typeof(T).IsAbstract ? ConstructorInvoker.Create(constructor) : null;

    private JsonMember[]? _members;

    private JsonMember[] Members => _members ??= JsonMemberRules.Select(typeof(T), Mapper);

    protected override IEnumerable<Type> KnownSubtypes => typeof(T) == typeof(object) ? ScalarShapes.Types : [];

    public void WriteMarked(JsonText text, object value, string? label) => WriteContent(text, (T)value, label);

    protected override void WriteContent(JsonText text, T value, string? label)
    {
        var isConfiguration = Mapper.Dialect.IsConfiguration;
        object boxed = value!;
        // Value types are left out because boxing makes a new object each time, so identity says
        // nothing about them. The check must come before the first member, as a $ref object holds
        // nothing else.
        if (isConfiguration && !typeof(T).IsValueType && text.IsMetAgain(boxed, out var id))
        {
            text.BeginObject();
            WriteMember(text, "$ref", id);
            text.EndObject();
            return;
        }

        text.BeginObject();
        if (!isConfiguration)
            WriteLabel(text, label);
        foreach (var member in Members)
            member.Write(text, boxed);
        if (isConfiguration)
            WriteMarks(text, boxed, label);
        text.EndObject();
    }

    protected override T ReadContent(JsonReading reading, JsonElement json)
    {
        if (typeof(T) == typeof(object))
            return (T)ReadAny(json);
        if (json.ValueKind != JsonValueKind.Object)
            throw new JsonException($"'{typeof(T).Name}' can not be read from a JSON {json.ValueKind}");

        var target = Create();
        // The $id stands after the members in the text, so it is looked up by name. Remembering
        // the target before Fill makes the id known while nested values are read.
        if (reading.Mapper.Dialect.IsConfiguration && json.TryGetProperty("$id", out var id))
            reading.Remember(id.GetString()!, target);
        Fill(reading, target, json, skipNulls: false);
        // Unboxing copies, so a struct may be cast only after Fill has set its members in the box.
        return (T)target;
    }

    public override void Fill(JsonReading reading, object target, JsonElement json, bool skipNulls)
    {
        var expected = 0;
        foreach (var property in json.EnumerateObject())
        {
            var index = Find(property, expected);
            if (index < 0)
                continue;

            expected = index + 1;
            // A null is skipped if the caller or the dialect says so. Under NullKeepsValue that
            // holds only for members that can be null; for the others the null goes on to the
            // member's reader.
            if (property.Value.ValueKind == JsonValueKind.Null
                && (skipNulls || Mapper.Dialect.IsNullAbsent || Mapper.Dialect.NullKeepsValue && Members[index].CanBeNull))
                continue;
            ReadMember(reading, Members[index], target, property.Value);
        }
    }

    private static void ReadMember(JsonReading reading, JsonMember member, object target, JsonElement json)
    {
        try
        {
            member.Read(reading, target, json);
        }
        catch (Exception exception) when (JsonReading.IsMismatch(exception))
        {
            throw new JsonException($"{typeof(T).Name}.{member.Name}: {exception.Message}", exception);
        }
    }

    /// <summary>Texts usually hold the members in their own order, so the search begins at the next one.</summary>
    private int Find(System.Text.Json.JsonProperty property, int expected)
    {
        var name = JsonMarshal.GetRawUtf8PropertyName(property);
        var members = Members;
        for (var i = 0; i < members.Length; i++)
        {
            // Wraps round: with three members and 2 expected, the order tried is 2, 0, 1. Without
            // members the loop never runs, so the remainder is never taken by zero.
            var index = (expected + i) % members.Length;
            if (name.SequenceEqual(members[index].Utf8Name))
                return index;
        }

        // An exact match wins over one that differs in case, because this is tried last. The -1
        // makes Fill skip the property.
        return Mapper.Dialect.IsCamelCase ? FindInAnyCase(property.Name) : -1;
    }

    private int FindInAnyCase(string name) =>
        Array.FindIndex(Members, member => member.Name.Equals(name, StringComparison.OrdinalIgnoreCase));

    /// <summary>
    /// GetUninitializedObject runs no constructor and no field initializers, so whatever the JSON
    /// leaves out stays at its default.
    /// </summary>
    private static object Create()
    {
        if (typeof(T).IsAbstract)
            throw new JsonException($"'{typeof(T).Name}' is abstract and the JSON object names no class");
        // a class without an empty constructor has nothing to set beside its members
        return Constructor?.Invoke() ?? RuntimeHelpers.GetUninitializedObject(typeof(T));
    }

    /// <summary>
    /// Null, arrays and objects stay JSON elements; the clone keeps them readable after the
    /// document they came from is disposed.
    /// </summary>
    private static object ReadAny(JsonElement json) => json.ValueKind switch
    {
        JsonValueKind.String => json.GetString()!,
        JsonValueKind.True or JsonValueKind.False => json.GetBoolean(),
        JsonValueKind.Number => json.TryGetInt64(out var whole) ? whole : json.GetDouble(),
        _ => json.Clone(),
    };

    private static void WriteMarks(JsonText text, object value, string? label)
    {
        WriteLabel(text, label);
        if (text.IdForOthers(value) is { } id)
            WriteMember(text, "$id", id);
    }

    private static void WriteMember(JsonText text, string name, string value)
    {
        text.Name(name);
        text.Text(value);
    }
}
