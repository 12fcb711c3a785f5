/*
 * Keeps one view of a list active and finds views by index, host or component. TrvViewStack passes
 * a selected index through Limit before Show, which relies on it not being negative.
 */
using System;
using System.Collections.Generic;
using Engine;

namespace Trevano.UI.Controls;

/// <summary>Views of which one is shown at a time.</summary>
internal static class ViewSet
{
    /// <summary>The nearest index there is; 0 when there are no views.</summary>
    public static int Limit(List<Component> views, int index) => Math.Clamp(index, 0, Math.Max(0, views.Count - 1));

    public static void Show(List<Component> views, int index)
    {
        // An empty list ends here as well: Limit gives 0 for it, and 0 >= 0.
        if (index >= views.Count || !views[index].IsAlive)
            return;

        foreach (var view in views)
            if (view.IsAlive)
                view.Host.Active = view == views[index];
    }

    public static int IndexOf(List<Component> views, Component view) => views.FindIndex(known => known.Host == view.Host);

    public static T? Get<T>(List<Component> views) where T : class
    {
        if (views is not [{ IsAlive: true }, ..])
            return null;

        foreach (var view in views)
            if (view.Host.Get<T>() is { } found)
                return found;
        return null;
    }

    /// <summary>
    /// Positions match those in the list, with null where a view's host has no such component.
    /// </summary>
    public static List<T?>? GetAll<T>(List<Component> views) where T : class =>
        views is [{ IsAlive: true }, ..] ? views.ConvertAll(view => view.Host.Get<T>()) : null;
}
