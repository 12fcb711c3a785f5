using System;
using System.Globalization;

namespace Trevano.Utils;

/// <summary>Reads enumeration values from their exact names or their numbers.</summary>
public class EnumUtils
{
    /// <summary>Null for a text that is neither the name nor the number of a member.</summary>
    public static object? ParseEnum(Type enumType, object value)
    {
        var text = value.ToString()!;
        if (int.TryParse(text, NumberStyles.Integer, CultureInfo.CurrentCulture, out var number))
            return Enum.IsDefined(enumType, number) ? Enum.ToObject(enumType, number) : null;
        return Enum.IsDefined(enumType, text) ? Enum.Parse(enumType, text) : null;
    }

    /// <summary>Null for everything that is no member, whatever the reason.</summary>
    public static object? ParseSafe(Type enumType, object? value)
    {
        try
        {
            return value is null ? null : ParseEnum(enumType, value);
        }
        catch (ArgumentException)
        {
            return null;
        }
    }

    public static object Parse(Type enumType, object? value)
    {
        if (value is null)
            throw new ArgumentException("Value should not be null");
        if (!enumType.IsEnum)
            throw new ArgumentException($"Provided type '{enumType.FullName}' must be an Enum");
        return ParseEnum(enumType, value)
            ?? throw new ArgumentException($"Value '{value}' is not defined for Enum type '{enumType.FullName}'");
    }

    public static T Parse<T>(object? value) where T : struct, Enum => (T)Parse(typeof(T), value);

    public static T? ParseSafe<T>(object? value) where T : struct, Enum => (T?)ParseSafe(typeof(T), value);

    public static T[] GetValues<T>() where T : struct, Enum => Enum.GetValues<T>();
}
