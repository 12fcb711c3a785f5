/*
 * Turns character indices into horizontal places and back, for carets and pointer hits. Plain text
 * is measured with TextShaper; text that runs to the left goes to a rich text block, whose code
 * point counts are converted from and to string indices. The text is fixed at construction, so a
 * changed text needs a new EditLine, and the old one must be disposed.
 */
using System;
using System.Numerics;
using SkiaSharp;
using Topten.RichTextKit;

namespace Engine.UI;

/// <summary>One line of text that knows where its characters stand.</summary>
internal sealed class EditLine : IDisposable
{
    private readonly string _text;
    private readonly TextStyle _style;
    private readonly TextLayout _layout;
    private readonly TextBlock? _mixed;

    public EditLine(string text, TextStyle style)
    {
        (_text, _style) = (text, style);
        _layout = TextLayout.Make(text, style, style.Size, float.PositiveInfinity, float.PositiveInfinity, 1);
        if (!TextLayout.IsRightToLeft(text)) return;
        _mixed = TextLayout.RichLine(text, style);
        // it knows no places before
        _mixed.Layout();
    }

    public float Width => _layout.Width;

    /// <summary>Where a caret before this character stands.</summary>
    public float PlaceOf(int index)
    {
        if (_mixed is not null) return _mixed.GetCaretInfo(new CaretPosition(CodePoints(index))).CaretXCoord;
        // The end takes the layout's own width, so no second measuring is needed.
        return index == _text.Length ? Width : Measure(index);
    }

    /// <summary>The gap between two characters that is nearest to a place.</summary>
    public int IndexAt(float place)
    {
        if (_mixed is not null) return Index(_mixed.HitTest(place, _mixed.MeasuredHeight / 2).ClosestCodePointIndex);
        if (place <= 0) return 0;
        // Compares the gaps on both sides of the character under the place: with gaps at 30 and
        // 50, a place of 38 gives the first, 40 already the second.
        var before = TextShaper.CountFitting(_text, _style.Size, _style.Weight, _style.Spacing, place);
        var after = TextSteps.Next(_text, before);
        return place - PlaceOf(before) < PlaceOf(after) - place ? before : after;
    }

    public void Draw(SKCanvas canvas, float height, SKPaint paint) =>
        _layout.Draw(canvas, new Vector2(Width, height), TextAlignment.Left, VerticalAlignment.Middle, paint);

    public void Dispose() => _layout.Dispose();

    private float Measure(int length) => TextShaper.Measure(_text.AsSpan(0, length), _style.Size, _style.Weight, _style.Spacing);

    /// <summary>The rich layout counts pairs as one.</summary>
    private int CodePoints(int index)
    {
        // Takes one off for each pair that ends before the index: in "a😀b", index 3 becomes 2, and
        // Index(2) leads back to 3.
        var count = index;
        for (var i = 1; i < index; i++)
            if (char.IsSurrogatePair(_text, i - 1)) count--;
        return count;
    }

    private int Index(int codePoints)
    {
        // A count beyond the text stops at its end.
        var index = 0;
        while (codePoints-- > 0 && index < _text.Length) index += char.IsSurrogatePair(_text, index) ? 2 : 1;
        return index;
    }
}
