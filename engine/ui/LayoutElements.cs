using System.Numerics;

namespace Engine.UI;

/// <summary>What a rectangle wants on one axis (0 across, 1 up). A negative value says nothing.</summary>
public interface ILayoutSizes
{
    float Minimum(int axis);
    float Preferred(int axis);
    /// <summary>Its share of what is left over.</summary>
    float Flexible(int axis);
}

/// <summary>Sizes that hold over what the content would ask for. -1: not set.</summary>
public sealed class LayoutElement : Component, ILayoutSizes
{
    private float _minWidth = -1, _minHeight = -1, _width = -1, _height = -1, _flexWidth = -1, _flexHeight = -1;
    private bool _ignore;

    public float MinWidth { get => _minWidth; set => Set(ref _minWidth, value); }
    public float MinHeight { get => _minHeight; set => Set(ref _minHeight, value); }
    public float PreferredWidth { get => _width; set => Set(ref _width, value); }
    public float PreferredHeight { get => _height; set => Set(ref _height, value); }
    public float FlexibleWidth { get => _flexWidth; set => Set(ref _flexWidth, value); }
    public float FlexibleHeight { get => _flexHeight; set => Set(ref _flexHeight, value); }
    /// <summary>Keeps its place whatever the group around it does.</summary>
    public bool IgnoreLayout { get => _ignore; set { if (_ignore != value) { _ignore = value; Host?.Rect.LayoutChanged(); } } }

    public float Minimum(int axis) => axis == 0 ? _minWidth : _minHeight;
    public float Preferred(int axis) => axis == 0 ? _width : _height;
    public float Flexible(int axis) => axis == 0 ? _flexWidth : _flexHeight;

    private void Set(ref float field, float value)
    {
        if (field == value) return;
        field = value;
        Host?.Rect.LayoutChanged();
    }
}

public readonly record struct Padding(float Left, float Top, float Right, float Bottom)
{
    public Padding(float all) : this(all, all, all, all) { }
    public Padding(float across, float up) : this(across, up, across, up) { }
}

/// <summary>Places the children of its object.</summary>
public abstract class LayoutGroup : Component, ILayoutSizes
{
    public Padding Padding { get; set; }
    public TextAlignment Alignment { get; set; }
    public VerticalAlignment VerticalAlignment { get; set; }

    public virtual float Minimum(int axis) => 0;
    public virtual float Preferred(int axis) => 0;
    public virtual float Flexible(int axis) => -1;

    /// <summary>Sets the place and size of every child on one axis.</summary>
    protected internal virtual void Arrange(int axis) { }
}

/// <summary>Children in a row or a column.</summary>
public abstract class LineLayoutGroup : LayoutGroup
{
    public float Spacing { get; set; }
    /// <summary>Gives children their wished width; off, they keep their own.</summary>
    public bool ControlWidth { get; set; } = true;
    public bool ControlHeight { get; set; } = true;
    /// <summary>Shares out what is left over even to children that did not ask.</summary>
    public bool ExpandWidth { get; set; }
    public bool ExpandHeight { get; set; }
}

public class VerticalLayoutGroup : LineLayoutGroup;
public class HorizontalLayoutGroup : LineLayoutGroup;

public sealed class GridLayoutGroup : LayoutGroup
{
    public Vector2 CellSize { get; set; } = new(100);
    public Vector2 Spacing { get; set; }
    /// <summary>0: as many as fit.</summary>
    public int Columns { get; set; }
}

/// <summary>Makes its own rectangle as large as its content wants.</summary>
public sealed class ContentSizeFitter : Component
{
    public bool FitWidth { get; set; }
    public bool FitHeight { get; set; } = true;
}

/// <summary>Keeps the proportions of its rectangle.</summary>
public sealed class AspectRatioFitter : Component
{
    private float _ratio = 1;
    /// <summary>Width by height.</summary>
    public float Ratio { get => _ratio; set { if (_ratio != value) { _ratio = value; Host?.Rect.LayoutChanged(); } } }
    /// <summary>Covers the parent instead of standing inside it.</summary>
    public bool Envelope { get; set; }
}
