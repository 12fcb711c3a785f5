using System;
using System.Collections.Generic;
using System.Linq;
using System.Reflection;
using System.Xml.Serialization;

namespace Trevano.Data.Serialization;

/// <summary>Selects the members of a class that are members of its JSON object, and their order.</summary>
internal static class JsonMemberRules
{
    private const BindingFlags Declared =
        BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    public static JsonMember[] Select(Type type, JsonMapper mapper)
    {
        var left = new List<string>();
        var found = new List<(MemberInfo Info, JsonMember Member)>();
        for (var current = type; current is not null && current != typeof(object); current = current.BaseType)
        {
            left.AddRange(current.GetCustomAttribute<JsonIgnore>(false)?.Inherited ?? []);
            foreach (var member in OwnMembers(current, mapper.Dialect))
            {
                var name = NameOf(member, mapper.Dialect);
                if (!left.Contains(member.Name) && found.All(other => other.Member.Name != name))
                    found.Add((member, Make(name, member, mapper)));
            }
        }

        return found
            .OrderBy(member => member.Info.IsDefined(typeof(JsonFirst)) ? 0 : 1)
            .Select(member => member.Member)
            .ToArray();
    }

    /// <summary>The members that a class declares, in the order of their storage, which is that of the source.</summary>
    private static IEnumerable<MemberInfo> OwnMembers(Type type, JsonDialect dialect)
    {
        var properties = type.GetProperties(Declared).ToDictionary(property => BackingFieldName(property.Name));
        foreach (var field in type.GetFields(Declared).OrderBy(field => field.MetadataToken))
        {
            if (properties.Remove(field.Name, out var property))
            {
                if (IsMember(property, dialect))
                    yield return property;
            }
            else if (IsMember(field, field.FieldType, field.IsPublic))
            {
                yield return field;
            }
        }

        foreach (var property in properties.Values)
            if (property.CanRead && property.CanWrite && IsMember(property, property.PropertyType, false))
                yield return property;
    }

    private static bool IsMember(PropertyInfo property, JsonDialect dialect)
    {
        var isStored = property.GetMethod?.IsPublic == true && (property.CanWrite || !dialect.IsConfiguration);
        return IsMember(property, property.PropertyType, isStored);
    }

    private static bool IsMember(MemberInfo member, Type type, bool isOpen) =>
        (isOpen || member.IsDefined(typeof(JsonProperty)))
        && !typeof(Delegate).IsAssignableFrom(type)
        && !member.IsDefined(typeof(JsonIgnore))
        && !member.IsDefined(typeof(XmlIgnoreAttribute))
        && !member.IsDefined(typeof(NonSerializedAttribute));

    private static string NameOf(MemberInfo member, JsonDialect dialect)
    {
        if (member.GetCustomAttribute<JsonProperty>() is { Name.Length: > 0 } given)
            return given.Name;
        return dialect.IsCamelCase ? char.ToLowerInvariant(member.Name[0]) + member.Name[1..] : member.Name;
    }

    private static JsonMember Make(string name, MemberInfo member, JsonMapper mapper)
    {
        var storage = member is PropertyInfo property
            ? property.DeclaringType!.GetField(BackingFieldName(property.Name), Declared) ?? member
            : member;
        var type = (member as FieldInfo)?.FieldType ?? ((PropertyInfo)member).PropertyType;
        var reader = member.GetCustomAttribute<JsonReadWith>()?.Reader;
        var findShape = () => reader is null ? mapper.Shape(type) : JsonShapeFactory.ReadWith(reader, mapper.Shape(type), type);
        return (JsonMember)Activator.CreateInstance(typeof(JsonMember<>).MakeGenericType(type),
            name, MemberAccess.Getter(storage, type), MemberAccess.Setter(storage, type), findShape)!;
    }

    private static string BackingFieldName(string property) => $"<{property}>k__BackingField";
}
