using System;
using System.Collections.Generic;
using System.Reflection;

namespace Trevano.Utils;

/// <summary>Deep copies, and copies of members that two objects have in common.</summary>
public static class CloneUtils
{
    public static object? Clone(object? obj) => GenericCopier<object>.DeepCopy(obj);

    public static T? Clone<T>(T? obj) => GenericCopier<T>.DeepCopy(obj);

    /// <summary>Copies the public fields that both have with the same name and type.</summary>
    public static void ApplyAvailableFields(object target, object source)
    {
        var targets = GetFieldsMap(target);
        foreach (var (key, field) in GetFieldsMap(source))
            if (targets.TryGetValue(key, out var found))
                found.SetValue(target, field.GetValue(source));
    }

    /// <summary>Copies the public properties that both have with the same name and type.</summary>
    public static void ApplyAvailableProperties(object target, object source)
    {
        var targets = GetPropertiesMap(target);
        foreach (var (key, property) in GetPropertiesMap(source))
            if (targets.TryGetValue(key, out var found))
                found.SetValue(target, property.GetValue(source));
    }

    private static Dictionary<(string, Type), FieldInfo> GetFieldsMap(object obj)
    {
        var map = new Dictionary<(string, Type), FieldInfo>();
        foreach (var field in obj.GetType().GetFields())
            if (!field.IsStatic)
                map.TryAdd((field.Name, field.FieldType), field);
        return map;
    }

    private static Dictionary<(string, Type), PropertyInfo> GetPropertiesMap(object obj)
    {
        var map = new Dictionary<(string, Type), PropertyInfo>();
        foreach (var property in obj.GetType().GetProperties(BindingFlags.Instance | BindingFlags.Public))
            if (property is { CanRead: true, CanWrite: true } && property.GetIndexParameters().Length == 0)
                map.TryAdd((property.Name, property.PropertyType), property);
        return map;
    }
}
