using System.Collections.Generic;

namespace Engine.UI;

/// <summary>The canvases of a stage in the order in which they are drawn, looked up anew only after the tree changed.</summary>
public sealed class CanvasOrder(Stage stage)
{
    private readonly List<Canvas> _canvases = [];
    private int _version = -1;

    /// <summary>Switched-off ones included.</summary>
    public List<Canvas> All
    {
        get
        {
            if (_version == stage.TreeVersion) return _canvases;
            _version = stage.TreeVersion;
            _canvases.Clear();
            foreach (var root in stage.RootList) Collect(root, isInside: false);
            return _canvases;
        }
    }

    private void Collect(SceneObject item, bool isInside)
    {
        if (item.Get<Canvas>() is { } canvas)
        {
            if (!isInside || canvas.HasOwnSorting) Insert(canvas);
            isInside = true;
        }
        foreach (var child in item.ChildList) Collect(child, isInside);
    }

    private void Insert(Canvas canvas)
    {
        var at = _canvases.Count;
        while (at > 0 && _canvases[at - 1].SortingOrder > canvas.SortingOrder) at--;
        _canvases.Insert(at, canvas);
    }
}
