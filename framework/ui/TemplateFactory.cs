using System;
using Engine;
using Trevano.Core;

namespace Trevano.UI;

/// <summary>Makes objects from templates; a class and its namespace say where its template lies.</summary>
public static class TemplateFactory
{
    static TemplateFactory() => Layouts.AddFrom(typeof(TemplateFactory).Assembly);

    /// <summary>Null when there is no template for the class, or its root has no such component.</summary>
    public static Component? CreateInstance(Type type)
    {
        if (InstantiateTemplate(GetPath(type)) is not { } created)
            return null;

        created.Name = type.Name;
        return created.Get(type);
    }

    /// <inheritdoc cref="CreateInstance(Type)"/>
    public static T? CreateInstance<T>() where T : Component => (T?)CreateInstance(typeof(T));

    /// <summary>The template of one value of an enumeration.</summary>
    public static SceneObject? CreateInstance(Enum key)
    {
        if (InstantiateTemplate($"{GetPath(key.GetType())}/{key}") is not { } created)
            return null;

        created.Name = key.ToString();
        return created;
    }

    public static T? CreateInstance<T>(Template template) where T : Component
    {
        var created = Instantiate(template);
        created.Name = typeof(T).Name;
        return created.Get<T>();
    }

    /// <summary>A fresh copy at the root of the stage, awake; null when nothing is known under the path.</summary>
    public static SceneObject? InstantiateTemplate(string path)
    {
        if (Layouts.FindTemplate(path) is { } template)
            return Instantiate(template);

        Logger.LogWarning(LogChannel.Core, $"Template '{path}' not found");
        return null;
    }

    /// <summary>Where the template of a class is registered.</summary>
    public static string GetPath(Type type)
    {
        var name = "." + type.Name.Replace("Controller", "");
        if (name.EndsWith("View", StringComparison.Ordinal))
            name = name[..^"View".Length];
        var folder = (type.Namespace ?? "").Split("UI.")[^1];
        return (folder.Replace(name, "") + name).Replace('.', '/');
    }

    private static SceneObject Instantiate(Template template)
    {
        var created = template.Make();
        Stage.Current.Add(created);
        return created;
    }
}
