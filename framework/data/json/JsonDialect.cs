using System;
using System.Collections.Frozen;
using System.Collections.Generic;

namespace Trevano.Data.Serialization;

/// <summary>The rules by which a <see cref="JsonMapper"/> names, writes and reads values.</summary>
public sealed record JsonDialect
{
    /// <summary>How dates are written to the arena server and the cloud.</summary>
    public const string IsoDateTimeFormat = "yyyy'-'MM'-'dd'T'HH':'mm':'ss'.'fff'Z'";

    /// <summary>Settings files: type and reference marks after the members, every character above 127 escaped.</summary>
    public static readonly JsonDialect Configuration = new() { IsConfiguration = true };

    /// <summary>Compact one-line texts with exact names, dates with milliseconds and a leading type mark.</summary>
    public static readonly JsonDialect Link = new() { SkipsNullItems = true };

    /// <summary>Camel-case names in indented texts; reads names and enumeration values in any case.</summary>
    public static readonly JsonDialect Cloud = new()
    {
        IsCamelCase = true,
        IsIndented = true,
        IsNullAbsent = true,
        ReadsQuotedValues = true,
        SkipsNullItems = true,
    };

    /// <summary>The classes that "$type" may name in the link's dialect, by their exact texts.</summary>
    public IReadOnlyDictionary<string, Type> Subtypes { get; init; } = FrozenDictionary<string, Type>.Empty;

    /// <summary>Readers that take over whole classes; the first that can read a class gets it.</summary>
    public IReadOnlyList<JsonValueReader> Readers { get; init; } = [];

    public bool AreEnumsNumbers { get; init; }

    public bool IsIndented { get; init; }

    /// <summary>Member names begin in lower case; names and enumeration values are read in any case.</summary>
    public bool IsCamelCase { get; init; }

    /// <summary>A null leaves a text, list or object as its owner's class made it.</summary>
    public bool NullKeepsValue { get; init; }

    /// <summary>A null counts as an absent member, also where a number or a flag belongs.</summary>
    public bool IsNullAbsent { get; init; }

    /// <summary>Numbers and flags may stand in quotes.</summary>
    public bool ReadsQuotedValues { get; init; }

    /// <summary>A null in a list or map is left out, so that nobody who goes through a peer's answer meets one.</summary>
    public bool SkipsNullItems { get; init; }

    internal bool IsConfiguration { get; private init; }
}
