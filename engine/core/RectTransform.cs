using System;
using System.Numerics;
using Engine.UI;

namespace Engine;

/// <summary>
/// Place and size of a scene object in canvas units, y up. The anchors are shares of the parent's rectangle;
/// <see cref="SizeDelta"/> is how much larger the rectangle is than the area they span.
/// </summary>
public sealed class RectTransform
{
    private Vector2 _anchorMin = new(0.5f), _anchorMax = new(0.5f), _pivot = new(0.5f), _position, _sizeDelta = new(100);
    private Vector3 _scale = Vector3.One, _rotation;
    private float _depth;
    private Rect _rect;
    private int _rectVersion = -1;

    internal RectTransform(SceneObject host) => Host = host;

    public SceneObject Host { get; }

    internal LayoutGroup? Group { get; set; }
    internal IFitter? Fitter { get; set; }
    internal ISizeListener? SizeListener { get; set; }
    /// <summary>The size that layout below this rectangle was made for.</summary>
    internal Vector2 LaidOutSize { get; set; } = new(float.NaN);
    internal bool AwaitsLayout { get; set; }
    /// <summary>When the object came or changed its meaning by itself; see <see cref="Surprises"/>.</summary>
    internal double NewSince { get; set; } = double.MinValue;
    /// <summary>When and how far the layout moved it by itself.</summary>
    internal (double At, Vector2 Way) Shift { get; set; } = (double.MinValue, default);
    /// <summary>When and how fast a list has last carried it on by itself.</summary>
    internal (double At, Vector2 Speed) Carried { get; set; } = (double.MinValue, default);
    /// <summary>The user has brought the object, and until then waits for what belongs into it.</summary>
    internal double AwaitedUntil { get; set; } = double.MinValue;

    public RectTransform? Parent => Host.Parent?.Rect;

    /// <summary>
    /// Raised when anything that decides about the place or size below this rectangle changed; bumped for the whole tree.
    /// </summary>
    internal static int Version { get; private set; }

    public Vector2 AnchorMin { get => _anchorMin; set => Resize(ref _anchorMin, value); }
    public Vector2 AnchorMax { get => _anchorMax; set => Resize(ref _anchorMax, value); }
    public Vector2 Pivot { get => _pivot; set => Set(ref _pivot, value); }

    /// <summary>From the anchors' reference point to the pivot.</summary>
    public Vector2 AnchoredPosition { get => _position; set => Set(ref _position, value); }
    public Vector2 SizeDelta { get => _sizeDelta; set => Resize(ref _sizeDelta, value); }

    /// <summary>Lower left corner relative to the lower left anchor.</summary>
    public Vector2 OffsetMin
    {
        get => _position - _sizeDelta * _pivot;
        set
        {
            var change = value - OffsetMin;
            SizeDelta -= change;
            AnchoredPosition += change * (Vector2.One - _pivot);
        }
    }

    /// <summary>Upper right corner relative to the upper right anchor.</summary>
    public Vector2 OffsetMax
    {
        get => _position + _sizeDelta * (Vector2.One - _pivot);
        set
        {
            var change = value - OffsetMax;
            SizeDelta += change;
            AnchoredPosition += change * _pivot;
        }
    }

    public Vector3 Scale { get => _scale; set { if (_scale != value) { _scale = value; Moved(); } } }

    /// <summary>Turns about the three axes in degrees.</summary>
    public Vector3 Rotation { get => _rotation; set { if (_rotation != value) { _rotation = value; Moved(); } } }

    /// <summary>The rectangle relative to the pivot.</summary>
    public Rect Local
    {
        get
        {
            if (_rectVersion == Version) return _rect;
            var span = Parent is { } parent ? parent.Local.Size * (_anchorMax - _anchorMin) : Vector2.Zero;
            var size = span + _sizeDelta;
            _rect = new Rect(-size.X * _pivot.X, -size.Y * _pivot.Y, size.X, size.Y);
            _rectVersion = Version;
            return _rect;
        }
    }

    public Vector2 Size => Local.Size;

    public float Width
    {
        get => Local.Width;
        set => SizeDelta = _sizeDelta with { X = value - (Parent?.Local.Width ?? 0) * (_anchorMax.X - _anchorMin.X) };
    }

    public float Height
    {
        get => Local.Height;
        set => SizeDelta = _sizeDelta with { Y = value - (Parent?.Local.Height ?? 0) * (_anchorMax.Y - _anchorMin.Y) };
    }

    /// <summary>The pivot relative to the parent's pivot.</summary>
    public Vector3 LocalPosition
    {
        get => new(AnchorReference + _position, _depth);
        set
        {
            _depth = value.Z;
            AnchoredPosition = new Vector2(value.X, value.Y) - AnchorReference;
        }
    }

    private Vector2 AnchorReference
    {
        get
        {
            if (Parent is not { } parent) return Vector2.Zero;
            var area = parent.Local;
            return new Vector2(area.X, area.Y) + area.Size * (_anchorMin + (_anchorMax - _anchorMin) * _pivot);
        }
    }

    /// <summary>From this rectangle's own space to that of its parent.</summary>
    public Matrix3x2 ToParent
    {
        get
        {
            var place = LocalPosition;
            var matrix = Matrix3x2.CreateScale(
                _scale.X * MathF.Cos(_rotation.Y * MathF.PI / 180), _scale.Y * MathF.Cos(_rotation.X * MathF.PI / 180));
            if (_rotation.Z != 0) matrix *= Matrix3x2.CreateRotation(_rotation.Z * MathF.PI / 180);
            matrix.Translation += new Vector2(place.X, place.Y);
            return matrix;
        }
    }

    /// <summary>From this rectangle's own space to canvas units of the stage.</summary>
    public Matrix3x2 ToWorld
    {
        get
        {
            var matrix = ToParent;
            for (var above = Parent; above is not null; above = above.Parent) matrix *= above.ToParent;
            return matrix;
        }
    }

    public Vector3 WorldPosition
    {
        get => new(ToWorld.Translation, _depth);
        set
        {
            var place = new Vector2(value.X, value.Y);
            if (Parent is { } parent && Matrix3x2.Invert(parent.ToWorld, out var back)) place = Vector2.Transform(place, back);
            LocalPosition = new Vector3(place, value.Z);
        }
    }

    public Vector3 WorldScale
    {
        get
        {
            var scale = _scale;
            for (var above = Parent; above is not null; above = above.Parent) scale *= above._scale;
            return scale;
        }
    }

    /// <summary>The area covered on the stage, as an upright rectangle.</summary>
    public Rect WorldRect
    {
        get
        {
            var (matrix, area) = (ToWorld, Local);
            Vector2 low = new(float.MaxValue), high = new(float.MinValue);
            foreach (var corner in (ReadOnlySpan<Vector2>)[new(area.X, area.Y),
                new(area.Right, area.Y), new(area.X, area.Top), new(area.Right, area.Top)])
            {
                var point = Vector2.Transform(corner, matrix);
                (low, high) = (Vector2.Min(low, point), Vector2.Max(high, point));
            }
            return new Rect(low.X, low.Y, high.X - low.X, high.Y - low.Y);
        }
    }

    public Vector2 ToLocal(Vector2 stagePoint) =>
        Matrix3x2.Invert(ToWorld, out var back) ? Vector2.Transform(stagePoint, back) : new Vector2(float.NaN);

    public bool Contains(Vector2 stagePoint) => Local.Contains(ToLocal(stagePoint));

    /// <summary>Fills the parent, less the given margins.</summary>
    public RectTransform Stretch(float left = 0, float top = 0, float right = 0, float bottom = 0)
    {
        AnchorMin = Vector2.Zero;
        AnchorMax = Vector2.One;
        OffsetMin = new Vector2(left, bottom);
        OffsetMax = new Vector2(-right, -top);
        return this;
    }

    private void Set(ref Vector2 field, Vector2 value)
    {
        if (field == value) return;
        field = value;
        Moved();
    }

    private void Resize(ref Vector2 field, Vector2 value)
    {
        if (field == value) return;
        field = value;
        Moved();
        Host.Stage?.Layout.Resized(this);
    }

    private void Moved()
    {
        Version++;
        Host.Stage?.Invalidate();
    }

    internal void ParentChanged() => Moved();

    /// <summary>Asks the layout groups above for a new pass: a child came, went, was switched or changed its preferred size.</summary>
    public void LayoutChanged()
    {
        Version++;
        if (Host.Stage is not { } stage) return;
        stage.Layout.Mark(this);
        stage.Invalidate();
    }
}
