using System;
using System.Collections.Generic;

namespace Engine.UI;

/// <summary>Lays out again what changed, once a frame or when someone needs the sizes now. Widths are settled before heights.</summary>
public sealed class LayoutQueue
{
    private const int MostRounds = 16;

    private readonly List<ISizeListener> _resized = [];
    private List<RectTransform> _waiting = [], _running = [];
    private bool _isArranging;

    /// <summary>The groups above this rectangle need a new pass.</summary>
    public void Mark(RectTransform changed)
    {
        changed.Group?.Forget(0);
        changed.Group?.Forget(1);
        var top = Forget(changed, 0);
        Forget(changed, 1);
        if (top != changed || changed.Group is not null || changed.Fitter is not null) Enqueue(top);
    }

    /// <summary>Someone gave this rectangle another size; what depends on it follows.</summary>
    internal void Resized(RectTransform rect)
    {
        // a group that is at work looks at the sizes of its children by itself
        if (_isArranging) return;
        Enqueue(rect.Parent?.Group is null ? rect : Forget(rect, 0));
        if (rect.Parent?.Group is not null) Forget(rect, 1);
    }

    /// <summary>Makes the unbroken line of groups above compute anew, and gives the topmost one.</summary>
    private static RectTransform Forget(RectTransform rect, int axis)
    {
        var top = rect;
        for (var above = rect.Parent; above?.Group is { } group; above = above.Parent)
        {
            group.Forget(axis);
            top = above;
        }
        return top;
    }

    private void Enqueue(RectTransform rect)
    {
        if (rect.AwaitsLayout) return;
        rect.AwaitsLayout = true;
        _waiting.Add(rect);
    }

    /// <summary>Brings everything marked up to date.</summary>
    public void Run()
    {
        if (_isArranging) return;
        for (var round = 0; _waiting.Count > 0; round++)
        {
            (_running, _waiting) = (_waiting, _running);
            if (round == MostRounds) { GiveUp(); return; }
            Arrange();
            TellListeners();
        }
    }

    private void Arrange()
    {
        _isArranging = true;
        try
        {
            foreach (var rect in _running)
            {
                rect.AwaitsLayout = false;
                if (!rect.Host.ActiveInHierarchy) continue;
                Visit(rect, 0);
                Visit(rect, 1);
            }
        }
        finally
        {
            _running.Clear();
            _isArranging = false;
        }
    }

    private void GiveUp()
    {
        Log.Warning($"The layout of '{_running[0].Host.Name}' does not settle.");
        foreach (var rect in _running) rect.AwaitsLayout = false;
        _running.Clear();
    }

    private void TellListeners()
    {
        for (var i = 0; i < _resized.Count; i++)
        {
            try { _resized[i].SizeChanged(); }
            catch (Exception exception) { Log.Exception(exception); }
        }
        _resized.Clear();
    }

    private void Visit(RectTransform rect, int axis)
    {
        if (rect.Parent?.Group is null || IsLeftAlone(rect)) Fit(rect, axis);
        var size = rect.Size;
        var isResized = rect.LaidOutSize[axis] != size[axis];
        if (isResized) TakeSize(rect, axis, size[axis]);
        // a fitter may settle the width only now
        if (axis == 1 && rect.LaidOutSize.X != size.X) Enqueue(rect);

        if (rect.Group is { } group && (isResized || group.IsStale(axis))) Settle(group, axis);
        var children = rect.Host.ChildList;
        for (var i = 0; i < children.Count; i++)
            if (children[i].Active && NeedsVisit(children[i].Rect, axis)) Visit(children[i].Rect, axis);
    }

    private void TakeSize(RectTransform rect, int axis, float size)
    {
        var laidOut = rect.LaidOutSize;
        laidOut[axis] = size;
        rect.LaidOutSize = laidOut;
        if (rect.SizeListener is { } listener && !_resized.Contains(listener)) _resized.Add(listener);
        if (axis == 1) return;
        // heights may follow from widths: text wraps
        rect.Group?.Forget(1);
        var top = Forget(rect, 1);
        if (top.Group is not null || top.Fitter is not null) Enqueue(top);
    }

    /// <summary>The group around it does not place it.</summary>
    internal static bool IsLeftAlone(RectTransform rect) => rect.Host.Get<LayoutElement>() is { IgnoreLayout: true, Enabled: true };

    private static bool NeedsVisit(RectTransform rect, int axis) =>
        rect.LaidOutSize[axis] != rect.Size[axis] || rect.Fitter is not null || rect.Group?.IsStale(axis) == true;

    private static void Fit(RectTransform rect, int axis)
    {
        try { rect.Fitter?.Fit(axis); }
        catch (Exception exception)
        {
            Log.Exception(exception, $"The size of '{rect.Host.Name}' could not be fitted: {exception.Message}");
        }
    }

    private static void Settle(LayoutGroup group, int axis)
    {
        try { group.Settle(axis); }
        catch (Exception exception) { Log.Exception(exception, $"{group.GetType().Name} on '{group.Host.Name}': {exception.Message}"); }
    }

    /// <summary>Lays out one object and all below it now, whether it seems to have changed or not.</summary>
    public void Rebuild(RectTransform rect)
    {
        ForgetBelow(rect);
        Mark(rect);
        Enqueue(rect);
        Run();
    }

    private void ForgetBelow(RectTransform rect)
    {
        if (rect.Group is { } group)
        {
            group.Forget(0);
            group.Forget(1);
            Enqueue(rect);
        }
        foreach (var child in rect.Host.ChildList)
            if (child.Active) ForgetBelow(child.Rect);
    }
}
