using System.Numerics;
using SkiaSharp;

namespace Engine.UI;

public enum TextAlignment { Left, Center, Right }
public enum VerticalAlignment { Top, Middle, Bottom }

/// <summary>Text in a rectangle. Understands line breaks and the tag <c>&lt;size=25&gt;..&lt;/size&gt;</c>.</summary>
public class Text : Graphic
{
    private string _value = "";
    private TextStyle _style = TextStyle.Body;

    public string Value { get => _value; set { value ??= ""; if (_value != value) { _value = value; ContentChanged(); } } }
    public TextStyle Style { get => _style; set { if (_style != value) { _style = value; ContentChanged(); } } }
    public TextAlignment Alignment { get; set; }
    public VerticalAlignment VerticalAlignment { get; set; } = VerticalAlignment.Middle;

    /// <summary>Most lines shown; the last one ends with an ellipsis when there is more. 0: as many as fit.</summary>
    public int MaxLines { get; set; } = 1;

    /// <summary>Shrinks the text to its rectangle, not below <see cref="SmallestSize"/>.</summary>
    public bool BestFit { get; set; }
    public float SmallestSize { get; set; } = 34;
    public float LargestSize { get; set; }

    /// <summary>The size the last layout chose.</summary>
    public float FittedSize { get; protected set; }

    protected virtual void ContentChanged()
    {
        Host?.Rect.LayoutChanged();
        Changed();
    }

    protected internal override void Draw(SKCanvas canvas, Vector2 size) { }
}
