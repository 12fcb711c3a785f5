using System;
using Engine;

namespace Trevano.Utils;

/// <summary>Builds service objects below their owner.</summary>
public static class SceneObjectsExtentions
{
    /// <summary>Adds a component on a child object of its own, named after the class.</summary>
    public static Component AddChildComponent(this SceneObject parent, Type type)
    {
        var child = new SceneObject(type.Name) { SurvivesSceneLoads = true };
        child.SetParent(parent);
        return child.Add(type);
    }

    /// <inheritdoc cref="AddChildComponent(SceneObject, Type)"/>
    public static T AddChildComponent<T>(this SceneObject parent) where T : Component =>
        (T)AddChildComponent(parent, typeof(T));

    /// <summary>Adds a copy of a template and gives its component of the class, if it has one.</summary>
    public static T? AddChildComponent<T>(this SceneObject parent, Template template) where T : Component
    {
        var child = template.Make();
        child.SurvivesSceneLoads = true;
        child.Name = typeof(T).Name;
        child.SetParent(parent);
        return child.Get<T>();
    }

    /// <summary>True for a reference to an object that is gone, false for no reference.</summary>
    public static bool IsDestroyed(this SceneObject? item) => item is { IsAlive: false };
}
