/*
 * Searches in reverse drawing order: canvases from last to first, and within a canvas the last
 * child first and children before their parent, so the first hit is the topmost. Each step down
 * turns the point into the object's own space. The unchanged stage point and the canvas travel
 * along for the hit filters.
 */
using System.Numerics;

namespace Engine.UI;

/// <summary>Finds what lies under a point: the other way round than things are drawn.</summary>
public static class HitTest
{
    public static SceneObject? First(Stage stage, Vector2 stagePoint)
    {
        var canvases = stage.Canvases.All;
        for (var i = canvases.Count - 1; i >= 0; i--)
            if (First(canvases[i], stagePoint) is { } hit) return hit;
        return null;
    }

    public static SceneObject? First(Canvas canvas, Vector2 stagePoint)
    {
        if (!canvas.IsActiveAndEnabled || IsShutOut(canvas.Host.Parent, stagePoint)) return null;
        // The search undoes the canvas object's own transform itself, so it must start in the
        // space of the parent.
        var point = canvas.Host.Parent is { } parent ? parent.Rect.ToLocal(stagePoint) : stagePoint;
        return Search(canvas.Host, point, new Query(stagePoint, canvas));
    }

    private readonly record struct Query(Vector2 StagePoint, Canvas Canvas);

    /// <summary>A canvas with its own sorting still obeys the groups and clips around it.</summary>
    private static bool IsShutOut(SceneObject? item, Vector2 stagePoint)
    {
        for (; item is not null; item = item.Parent)
            if (item.Get<CanvasGroup>() is { Enabled: true, BlocksRaycasts: false }
                || (IsClipping(item) && !item.Rect.Contains(stagePoint))) return true;
        return false;
    }

    private static bool IsClipping(SceneObject item) => item.Get<Clip>() is { Enabled: true };

    private static SceneObject? Search(SceneObject item, Vector2 parentPoint, in Query query)
    {
        if (!item.Active || item.Get<CanvasGroup>() is { Enabled: true, BlocksRaycasts: false }) return null;
        // An object scaled to zero has no inverse, so it and everything below it is passed over.
        if (!Matrix3x2.Invert(item.Rect.ToParent, out var toLocal)) return null;
        var point = Vector2.Transform(parentPoint, toLocal);
        var isInside = item.Rect.Local.Contains(point);
        // Without a clip the search goes on, as children may reach beyond their parent.
        if (!isInside && IsClipping(item)) return null;

        var children = item.ChildList;
        for (var i = children.Count - 1; i >= 0; i--)
        {
            // Its place among the canvases decides when it is searched, not its place in this
            // tree.
            if (children[i].Get<Canvas>() is { HasOwnSorting: true }) continue;
            if (Search(children[i], point, query) is { } hit) return hit;
        }
        return isInside && TakesTouches(item, query) ? item : null;
    }

    private static bool TakesTouches(SceneObject item, in Query query)
    {
        var takes = false;
        foreach (var component in item.ComponentList)
        {
            if (!component.IsActiveAndEnabled) continue;
            // a list is dragged by the free space between its rows too
            if (component is Graphic { RaycastTarget: true } or ScrollView) takes = true;
            // One refusal outweighs any component that takes touches, so the loop cannot stop at
            // the first taker.
            if (component is IHitFilter filter && !filter.IsHit(query.StagePoint, query.Canvas.Camera)) return false;
        }
        return takes;
    }
}
