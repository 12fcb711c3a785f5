using System;
using System.Collections.Generic;
using System.Numerics;
using SkiaSharp;

namespace Engine.UI;

public enum TextAlignment { Left, Center, Right }
public enum VerticalAlignment { Top, Middle, Bottom }

/// <summary>Text in a rectangle. Understands line breaks, and tags only when it <see cref="HasTags"/>.</summary>
public class Text : Graphic, ILayoutSizes
{
    private string _value = "";
    private TextStyle _style = TextStyle.Body;
    private TextAlignment _alignment;
    private VerticalAlignment _verticalAlignment = VerticalAlignment.Middle;
    private int _maxLines = 1;
    private bool _bestFit, _keepsWidth, _hasTags;
    private float _smallest = 34, _largest;

    private TextLayout? _layout;
    private Vector2 _layoutArea;
    private float _fittedSize, _naturalWidth = -1, _measuredWidth = -1, _measuredHeight;

    public string Value
    {
        get => _value;
        set
        {
            value ??= "";
            if (_value == value) return;
            var width = _naturalWidth;
            _value = value;
            Host?.StandsForAnother();
            Forget();
            // figures that count up leave everything around them where it is
            if (!HasFixedSize() && !(width >= 0 && IsOneLine && NaturalWidth() == width)) Host?.Rect.LayoutChanged();
            Changed();
        }
    }

    public TextStyle Style { get => _style; set => SetContent(ref _style, value); }
    public TextAlignment Alignment { get => _alignment; set => Set(ref _alignment, value); }
    public VerticalAlignment VerticalAlignment { get => _verticalAlignment; set => Set(ref _verticalAlignment, value); }

    /// <summary>Most lines shown; the last one ends with an ellipsis when there is more. 0: as many as fit.</summary>
    public int MaxLines { get => _maxLines; set => SetContent(ref _maxLines, value); }

    /// <summary><c>&lt;size=25&gt;..&lt;/size&gt;</c> counts. Off, it is shown letter for letter, as a text from outside must be.</summary>
    public bool HasTags { get => _hasTags; set => SetContent(ref _hasTags, value); }

    /// <summary>Is shown whole where the parts beside it have to give way.</summary>
    public bool KeepsWidth { get => _keepsWidth; set => SetContent(ref _keepsWidth, value); }

    /// <summary>Shrinks the text to its rectangle, not below <see cref="SmallestSize"/>.</summary>
    public bool BestFit { get => _bestFit; set => SetContent(ref _bestFit, value); }
    public float SmallestSize { get => _smallest; set => SetContent(ref _smallest, value); }
    /// <summary>0: the size of the style.</summary>
    public float LargestSize { get => _largest; set => SetContent(ref _largest, value); }

    /// <summary>The size that the text has in its rectangle as it is now.</summary>
    public float FittedSize
    {
        get
        {
            LayOut(Rect.Size);
            return _fittedSize;
        }
    }

    /// <summary>Some of the text has no room in its rectangle, or a word goes on in the next line.</summary>
    public bool IsCut => LayOut(Rect.Size) is { IsCut: true } or { SplitsWord: true };

    private bool IsOneLine => _maxLines == 1 && !(_hasTags && _value.Contains('<'));

    /// <summary>The layout never asks for this text's preferred size.</summary>
    private bool HasFixedSize() => IsOneLine && Host?.Get<LayoutElement>() is { MinWidth: >= 0, PreferredWidth: >= 0 };

    private float FullSize => _bestFit && _largest > 0 ? _largest : _style.Size;

    public float Minimum(int axis) => axis == 0 ? _keepsWidth ? NaturalWidth() : 0 : _bestFit ? 0 : Preferred(1);

    public float Preferred(int axis)
    {
        if (axis == 0) return NaturalWidth();
        // a single line is as high as its style says, without measuring it
        if (IsOneLine) return FullSize * _style.LineHeight / _style.Size;
        var width = Rect.Size.X;
        if (_measuredWidth != width) (_measuredWidth, _measuredHeight) = (width, MeasureHeight(width));
        return _measuredHeight;
    }

    private float MeasureHeight(float width)
    {
        // the layout laid out for drawing usually answers, without a second one
        if (!_bestFit && _layout is { } ready && _layoutArea.X == width && (_maxLines > 0 || !ready.IsCut)) return HeightOf(ready);
        using var layout = MakeLayout(FullSize, width, float.PositiveInfinity);
        return HeightOf(layout);
    }

    public float Flexible(int axis) => -1;

    protected internal override void HandleDestroy() => Forget();

    private void SetContent<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        Forget();
        Host?.Rect.LayoutChanged();
        Changed();
    }

    protected internal override void Draw(SKCanvas canvas, Vector2 size)
    {
        if (_value.Length == 0) return;
        LayOut(size).Draw(canvas, size, _alignment, _verticalAlignment, Brush.Fill(ShownColor));
    }

    private TextLayout MakeLayout(float size, float width, float height) =>
        TextLayout.Make(_value, _style, size, width, height, _maxLines, _hasTags);

    private void Forget()
    {
        _layout?.Dispose();
        _layout = null;
        _naturalWidth = _measuredWidth = -1;
    }

    private float HeightOf(TextLayout layout) => Math.Max(layout.Height, FullSize * _style.LineHeight / _style.Size);

    private float NaturalWidth()
    {
        if (_naturalWidth >= 0) return _naturalWidth;
        if (_layout is null && _maxLines == 1 && !_bestFit) LayOut(new Vector2(float.PositiveInfinity));
        // rounded up, so that a box of just this width never cuts the last letter
        if (_layout is { IsCut: false, LineCount: 1 } && !_bestFit) return _naturalWidth = MathF.Ceiling(_layout.Width);
        using var layout = MakeLayout(FullSize, float.PositiveInfinity, float.PositiveInfinity);
        return _naturalWidth = MathF.Ceiling(layout.Width);
    }

    private TextLayout LayOut(Vector2 area)
    {
        if (_layout is not null && _layoutArea == area) return _layout;
        // a line that has room enough stays as it is, wherever its box ends
        if (_layout is { LineCount: 1, IsCut: false } && !_bestFit && _layout.Width <= area.X && _maxLines == 1)
        {
            _layoutArea = area;
            return _layout;
        }
        _layout?.Dispose();
        _layoutArea = area;
        _fittedSize = _bestFit ? FindSize(area) : FullSize;
        return _layout = MakeLayout(_fittedSize, area.X, _maxLines == 0 ? area.Y : float.PositiveInfinity);
    }

    /// <summary>The largest whole size at which nothing has to go.</summary>
    private float FindSize(Vector2 area)
    {
        var (low, high) = ((int)Math.Min(_smallest, FullSize), (int)FullSize);
        if (Fits(high, area)) return high;
        while (high - low > 1)
        {
            var middle = (low + high) / 2;
            if (Fits(middle, area)) low = middle;
            else high = middle;
        }
        return low;
    }

    private bool Fits(float size, Vector2 area)
    {
        using var layout = MakeLayout(size, area.X, float.PositiveInfinity);
        // a box may be a little lower than its lines, as only empty space is lost, unless its height says how many there are
        var height = _maxLines == 0 ? area.Y : area.Y * 1.1f;
        return layout is { IsCut: false, SplitsWord: false } && layout.Width <= area.X + 0.5f && layout.Height <= height + 1;
    }
}
