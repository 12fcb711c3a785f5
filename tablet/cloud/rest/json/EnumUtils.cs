/*
 * The public methods all lead to ParseEnum, which returns null for a value the enumeration does
 * not define. Parse turns that null into an ArgumentException, ParseSafe passes it on, and
 * ParseOrDefault puts the given default in its place.
 */
using System;
using System.Collections.Generic;

namespace Zorvex.Network.RestClient.Utils;

/// <summary>Reads enumeration values from their exact names or their numbers, and from nothing else.</summary>
public static class EnumUtils
{
    public static object Parse(Type type, object? value)
    {
        if (value is null)
            throw new ArgumentException("Value should not be null");
        if (!type.IsEnum)
            throw new ArgumentException($"Provided type '{type}' must be an Enum");
        return ParseEnum(type, value) ?? throw new ArgumentException($"Value '{value}' is not defined for Enum type '{type}'");
    }

    public static TEnum Parse<TEnum>(object? value) where TEnum : struct, Enum => (TEnum)Parse(typeof(TEnum), value);

    /// <summary>
    /// Works on the value's text, so the number 2 and the string "2" are read alike. Digits are
    /// tried first and must match a defined value, which leaves out combined flags that have no
    /// name of their own.
    /// </summary>
    public static object? ParseEnum(Type type, object value)
    {
        var text = value.ToString() ?? "";
        if (int.TryParse(text, out var number))
            return Enum.IsDefined(type, number) ? Enum.ToObject(type, number) : null;
        // Names are compared with their case. The check comes before Enum.Parse because that alone
        // would also accept lists such as "A, B".
        return Array.IndexOf(Enum.GetNames(type), text) >= 0 ? Enum.Parse(type, text) : null;
    }

    public static object? ParseSafe(Type type, object? value)
    {
        // ParseEnum itself throws ArgumentException when the type is no enumeration, or when its
        // underlying type is not int and a number is looked up; both end as null here.
        try
        {
            return value is null ? null : ParseEnum(type, value);
        }
        catch (ArgumentException)
        {
            return null;
        }
    }

    public static TEnum? ParseSafe<TEnum>(object? value) where TEnum : struct, Enum => (TEnum?)ParseSafe(typeof(TEnum), value);

    public static TEnum ParseOrDefault<TEnum>(object? value, TEnum defaultValue) where TEnum : struct, Enum =>
        ParseSafe<TEnum>(value) ?? defaultValue;

    public static IReadOnlyList<TEnum> GetValues<TEnum>() where TEnum : struct, Enum => Enum.GetValues<TEnum>();
}
