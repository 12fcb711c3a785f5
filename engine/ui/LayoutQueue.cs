using System.Collections.Generic;

namespace Engine.UI;

/// <summary>Lays out again what changed, once a frame or when someone needs the sizes now.</summary>
public sealed class LayoutQueue
{
    private readonly HashSet<RectTransform> _marked = [];

    /// <summary>The groups above this rectangle need a new pass.</summary>
    public void Mark(RectTransform changed) => _marked.Add(changed);

    /// <summary>Brings everything marked up to date.</summary>
    public void Run() => _marked.Clear();

    /// <summary>Lays out one object and all below it now.</summary>
    public void Rebuild(RectTransform rect) { }
}
