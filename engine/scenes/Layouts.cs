using System;
using System.Collections.Generic;
using System.Reflection;

namespace Engine;

/// <summary>A layout that can be made as often as wanted.</summary>
public sealed class Template(Func<SceneObject> make, string name = "")
{
    public string Name { get; } = name;

    /// <summary>A fresh copy below an object; it wakes at once when that one is active on the stage.</summary>
    public SceneObject Make(SceneObject? parent = null)
    {
        var copy = make();
        if (parent is not null) copy.SetParent(parent);
        return copy;
    }
}

/// <summary>All scenes by name and all templates by path.</summary>
public static class Layouts
{
    private static readonly Dictionary<string, Func<SceneObject>> Scenes = [];
    private static readonly Dictionary<string, Template> Templates = [];
    private static readonly HashSet<Assembly> Known = [];
    private static readonly List<string> ScenesOfStage = [], TemplatesOfStage = [];

    static Layouts() => Stage.Closed += ForgetThoseOfStage;

    public static IReadOnlyCollection<string> SceneNames => Scenes.Keys;

    /// <summary>Adds a scene until the stage closes.</summary>
    public static void AddScene(string name, Func<SceneObject> make)
    {
        Add(Scenes, name, make);
        ScenesOfStage.Add(name);
    }

    /// <summary>Adds a template until the stage closes.</summary>
    public static void AddTemplate(string path, Func<SceneObject> make)
    {
        Add(Templates, path, new Template(make, path));
        TemplatesOfStage.Add(path);
    }

    /// <summary>
    /// Takes in every method of the assembly that carries <see cref="SceneAttribute"/> or <see cref="TemplateAttribute"/>.
    /// </summary>
    public static void AddFrom(Assembly assembly)
    {
        if (!Known.Add(assembly)) return;
        foreach (var type in assembly.GetTypes())
            foreach (var method in type.GetMethods(
                BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
            {
                if (method.ReturnType != typeof(SceneObject) || method.GetParameters().Length > 0) continue;
                foreach (var scene in method.GetCustomAttributes<SceneAttribute>())
                    Add(Scenes, scene.Name, method.CreateDelegate<Func<SceneObject>>());
                foreach (var template in method.GetCustomAttributes<TemplateAttribute>())
                    Add(Templates, template.Path, new Template(method.CreateDelegate<Func<SceneObject>>(), template.Path));
            }
    }

    public static SceneObject? MakeScene(string name) => Scenes.TryGetValue(name, out var make) ? make() : null;

    public static Template? FindTemplate(string path)
    {
        if (Templates.TryGetValue(path, out var template)) return template;
        Log.Warning($"There is no template '{path}'.");
        return null;
    }

    private static void Add<T>(Dictionary<string, T> layouts, string name, T layout)
    {
        if (!layouts.TryAdd(name, layout)) throw new InvalidOperationException($"Two layouts are named '{name}'.");
    }

    private static void ForgetThoseOfStage()
    {
        foreach (var name in ScenesOfStage) Scenes.Remove(name);
        foreach (var path in TemplatesOfStage) Templates.Remove(path);
        ScenesOfStage.Clear();
        TemplatesOfStage.Clear();
    }
}
