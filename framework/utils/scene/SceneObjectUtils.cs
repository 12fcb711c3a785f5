using System;
using System.Collections.Generic;
using System.Numerics;
using Engine;
using Engine.UI;

namespace Trevano.Utils;

/// <summary>Searches, fades and layers trees of scene objects.</summary>
public static class SceneObjectUtils
{
    /// <summary>Fades the object and all below it; what is switched off keeps its look, with its whole subtree.</summary>
    public static void SetAlpha(SceneObject item, float alpha)
    {
        if (!item.Active)
            return;

        foreach (var child in item.Children)
            SetAlpha(child, alpha);
        if (item.Get<Graphic>() is { } graphic)
            graphic.Color = graphic.Color with { A = alpha };
    }

    public static SceneObject? ChildByName(SceneObject parent, string name)
    {
        foreach (var child in parent.Children)
            if (child.Name == name)
                return child;
        return null;
    }

    /// <summary>The first match below the object, else the object itself if it matches. Case does not count.</summary>
    public static SceneObject? RecursiveChildByName(SceneObject parent, string name, bool findInactive)
    {
        foreach (var child in parent.Children)
            if ((findInactive || child.Active) && RecursiveChildByName(child, name, findInactive) is { } found)
                return found;
        return IsNamed(parent, name) ? parent : null;
    }

    /// <summary>All matches, those below an object before the object itself. Case does not count.</summary>
    public static SceneObject[] RecursiveChildsByName(SceneObject parent, string name, bool findInactive) =>
        FindAll(parent, item => IsNamed(item, name), findInactive);

    /// <summary>As <see cref="RecursiveChildsByName"/>, for a part of the name given in lower case.</summary>
    public static SceneObject[] RecursiveChildsContainsName(SceneObject parent, string name, bool findInactive) =>
        FindAll(parent, item => item.Name.ToLower().Contains(name), findInactive);

    /// <summary>Where the object stands: <c>Canvas_(0).Panel_(2).Button_(0)</c>.</summary>
    public static string FullNameByTransform(SceneObject item)
    {
        var name = $"{item.Name}_({item.SiblingIndex})";
        return item.Parent is null ? name : $"{FullNameByTransform(item.Parent)}.{name}";
    }

    /// <summary>The children in the order of their names; they keep their places.</summary>
    public static List<SceneObject> SortChildByNames(SceneObject parent)
    {
        var children = new List<SceneObject>(parent.Children);
        children.Sort(static (a, b) => string.Compare(a.Name, b.Name, StringComparison.CurrentCulture));
        return children;
    }

    public static void SetLayer(SceneObject item, int layer)
    {
        item.Layer = layer;
        foreach (var child in item.Children)
            SetLayer(child, layer);
    }

    public static void SetLayer(Component component, int layer) => SetLayer(component.Host, layer);

    /// <summary>Gives every canvas of the tree one place in the drawing order.</summary>
    public static void SetOrderLayer(SceneObject item, int orderLayer)
    {
        foreach (var canvas in item.GetAllInChildren<Canvas>(includeInactive: true))
            canvas.SortingOrder = orderLayer;
    }

    public static bool Intersects(BoxCollider first, BoxCollider second) => IntersectBox(first, second);

    /// <summary>Whether two boxes touch or overlap, seen from the front and not turned.</summary>
    public static bool IntersectBox(BoxCollider first, BoxCollider second)
    {
        var (firstLow, firstHigh) = GetBounds(first);
        var (secondLow, secondHigh) = GetBounds(second);
        return firstLow.X <= secondHigh.X && secondLow.X <= firstHigh.X
            && firstLow.Y <= secondHigh.Y && secondLow.Y <= firstHigh.Y;
    }

    public static T AddChildComponent<T>(SceneObject parent) where T : Component =>
        SceneObjectsExtentions.AddChildComponent<T>(parent);

    public static void DestroyComponentInChilds<T>(SceneObject item) where T : Component
    {
        foreach (var component in item.GetAllInChildren<T>())
            component.Destroy();
    }

    public static T? FindInParents<T>(SceneObject? item) where T : class => item?.GetInParents<T>();

    private static bool IsNamed(SceneObject item, string name) =>
        string.Equals(item.Name, name, StringComparison.CurrentCultureIgnoreCase);

    private static SceneObject[] FindAll(SceneObject parent, Predicate<SceneObject> isMatch, bool findInactive)
    {
        var found = new List<SceneObject>();
        Collect(parent);
        return found.ToArray();

        void Collect(SceneObject item)
        {
            foreach (var child in item.Children)
                if (findInactive || child.Active)
                    Collect(child);
            if (isMatch(item))
                found.Add(item);
        }
    }

    private static (Vector3 Low, Vector3 High) GetBounds(BoxCollider box)
    {
        var center = box.Rect.WorldPosition + box.Center;
        var half = box.Size * box.Rect.WorldScale / 2;
        return (center - half, center + half);
    }
}
