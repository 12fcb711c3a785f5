/*
 * Generate goes through the types twice: the first pass makes a reader for each type that marks a
 * discriminator, the second gives each labelled subtype to the reader of its nearest marked
 * ancestor. The passes can not be merged, because a subtype may stand before its base in the list.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Reflection;

namespace Zorvex.Network.RestClient;

/// <summary>Makes the readers of records that declare their subtypes with attributes.</summary>
public static class SubtypesByFieldDeserializationConverterGenerator
{
    /// <summary>
    /// Mistakes in the attributes show here as exceptions: a label used twice under one base, or a
    /// subtype without a marked ancestor. Listing a labelled type twice also repeats its label and
    /// fails.
    /// </summary>
    public static IReadOnlyCollection<SubtypesByFieldDeserializationConverter> Generate(IReadOnlyCollection<Type> types)
    {
        var converters = new Dictionary<Type, SubtypesByFieldDeserializationConverter>();
        foreach (var type in types)
            if (DiscriminatorOf(type) is { } discriminator)
                converters[type] = new SubtypesByFieldDeserializationConverter(type, discriminator);

        foreach (var type in types)
            foreach (var registration in type.GetCustomAttributes<JsonSubtypeRegistrationAttribute>(inherit: false))
                NearestBase(type, converters).RegisterSubtype(type, registration.Label);
        return converters.Values;
    }

    /// <summary>
    /// Gives the JSON name of the marked member, or null for a type without a mark. A bare mark on
    /// a member Kind gives "Kind"; with a name, that name is used. Only members declared by the
    /// type itself count, so a subtype does not become a base through the mark it inherits.
    /// </summary>
    private static string? DiscriminatorOf(Type type) => type
        .GetMembers(BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly)
        .Select(member => member.GetCustomAttribute<JsonSubtypePropertyAttribute>() is { } mark
            ? mark.PropertyName.Length > 0 ? mark.PropertyName : member.Name
            : null)
        .FirstOrDefault(name => name is not null);

    private static SubtypesByFieldDeserializationConverter NearestBase(
        Type subtype, Dictionary<Type, SubtypesByFieldDeserializationConverter> converters)
    {
        // Starts at the parent, not the type itself, so a type that is both labelled and marked
        // registers with its ancestor's reader instead of its own.
        for (var type = subtype.BaseType; type is not null; type = type.BaseType)
            if (converters.TryGetValue(type, out var converter))
                return converter;

        throw new InvalidOperationException(
            $"Unable to find base type for registered subtype '{subtype.Name}'. Did you forget to register base type with "
            + $"attribute ['{nameof(JsonSubtypePropertyAttribute)}']?");
    }
}
