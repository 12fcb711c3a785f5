/*
 * Builds a value for a given type by reflection, so that a request can be filled without writing
 * it out by hand. Of picks the value by type and hands lists to ListOf and everything it has no
 * fixed value for to RecordOf; both call Of again for what lies inside. Whole numbers are handed
 * out one per member name and remembered, which lets Explain turn them back into names in a text
 * afterwards. Explain therefore has to run on the same instance that made the values.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.IO;
using System.Linq;

namespace Tablet.Tests.Cloud;

/// <summary>Fills requests with values that can be traced back to the members they came from.</summary>
internal sealed class Sample(string file)
{
    /// <summary>
    /// Member name to its number as text: the first name gets 70000, the second 70001.
    /// </summary>
    private readonly Dictionary<string, string> _numbers = [];

    public object? Of(Type type, string name)
    {
        // Constructor parameters and properties differ in their first letter; with "userId" and
        // "UserId" made equal, both share one number.
        name = char.ToUpperInvariant(name[0]) + name[1..];
        type = Nullable.GetUnderlyingType(type) ?? type;
        if (type == typeof(int) || type == typeof(long)) return Convert.ChangeType(NumberFor(name), type);
        if (type == typeof(string)) return name.EndsWith("FilePath") ? file : name;
        if (type == typeof(bool)) return true;
        if (type == typeof(double)) return 0.00001;
        if (type == typeof(decimal)) return 9.99m;
        if (type == typeof(DateTime)) return new DateTime(2024, 3, 5, 14, 7, 9, 120, DateTimeKind.Utc);
        if (type == typeof(byte[])) return File.ReadAllBytes(file);
        if (type.IsEnum) return Enum.GetValues(type).Cast<object>().Last();
        // Strings and byte arrays are enumerable too, so they have to be dealt with before this
        // test.
        return type.IsAssignableTo(typeof(IEnumerable)) ? ListOf(type, name) : RecordOf(type);
    }

    /// <summary>Puts the members' names in place of their numbers.</summary>
    public string Explain(string text) =>
        _numbers.Aggregate(text, (explained, number) => explained.Replace(number.Value, $"{{{number.Key}}}"));

    private int NumberFor(string name)
    {
        _numbers.TryAdd(name, $"{70_000 + _numbers.Count}");
        return int.Parse(_numbers[name]);
    }

    private object ListOf(Type type, string name)
    {
        var item = type.GetElementType() ?? type.GetGenericArguments()[0];
        var array = Array.CreateInstance(item, 1);
        // The element takes the list's own name, so a number inside it is explained as that
        // member.
        array.SetValue(Of(item, name), 0);
        return type.IsArray ? array : Activator.CreateInstance(type, array)!;
    }

    private object RecordOf(Type type)
    {
        if (type.IsAbstract)
            type = type.Assembly.GetTypes().First(candidate => candidate.IsSubclassOf(type));

        var constructor = type.GetConstructors().MaxBy(candidate => candidate.GetParameters().Length)!;
        var record = constructor.Invoke([.. constructor.GetParameters().Select(parameter => Of(parameter.ParameterType, parameter.Name!))]);
        // Without constructor parameters the values go in through the setters. Plain enum
        // properties keep what the constructor gave them, but a nullable enum passes this filter
        // and is filled.
        if (constructor.GetParameters().Length == 0)
            foreach (var property in type.GetProperties().Where(property => property.CanWrite && !property.PropertyType.IsEnum))
                property.SetValue(record, Of(property.PropertyType, property.Name));
        return record;
    }
}
