using System;
using System.Collections.Generic;
using System.Linq;
using System.Reflection;
using System.Text.Json;

namespace Trevano.Data.Serialization;

/// <summary>Finds the class that a settings file names; a file can't have a class of its choice created.</summary>
internal static class JsonSubtypes
{
    private static readonly Assembly Framework = typeof(JsonSubtypes).Assembly;

    /// <summary>The declared class or one derived from it, of our own libraries or among the known ones.</summary>
    public static Type Find(Type declared, string name, IEnumerable<Type> known)
    {
        var type = declared.FullName == name
            ? declared
            : known.FirstOrDefault(candidate => candidate.FullName == name) ?? FindOwn(name);
        return type is { IsAbstract: false } && declared.IsAssignableFrom(type)
            ? type
            : throw new JsonException($"'{name}' is no {declared.FullName}");
    }

    private static Type? FindOwn(string name) => AppDomain.CurrentDomain.GetAssemblies()
        .Where(IsOwn)
        .Select(assembly => assembly.GetType(name))
        .FirstOrDefault(type => type is { ContainsGenericParameters: false });

    private static bool IsOwn(Assembly assembly) => assembly == Framework
        || assembly.GetReferencedAssemblies().Any(reference => reference.Name == Framework.GetName().Name);
}
