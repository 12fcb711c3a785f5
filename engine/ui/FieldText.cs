/*
 * Shows one line of an input field and tells which gap between characters lies nearest to a point.
 * Show copies text, selection, composed range and caret from the field, and Draw and IndexAt work
 * from that copy until the next Show. Both take the measured line from Line and its left edge from
 * Start, which also keeps the scroll offset, so a point is looked up where the text was drawn.
 */
using System;
using System.Numerics;
using SkiaSharp;

namespace Engine.UI;

/// <summary>
/// The line inside an <see cref="InputField"/>: its text or the hint, selection and caret, moved so that the caret is in sight.
/// </summary>
public sealed class FieldText : Text
{
    private const float CaretWidth = 4, ShownBeyondCaret = 120;

    private EditLine? _line;
    private (string, TextStyle) _lineIs;
    private float _moved;

    private bool _isHint, _isEdited, _showsCaret;
    private int _caret, _selectionStart, _selectionEnd, _composedStart, _composedEnd;

    internal void Show(InputField field)
    {
        var (editor, composed) = (field.Editor, field.Composition);
        var text = editor.Text;
        (_selectionStart, _selectionEnd, _caret) = (editor.SelectionStart, editor.SelectionEnd, editor.Caret);
        (_composedStart, _composedEnd) = (0, 0);
        // The editor's own text stays as it is; only the shown copy changes. With "abcd",
        // characters 1 to 3 selected and "xy" composed, the line reads "axyd", the composed range
        // is 1 to 3 and the caret counts from 1.
        if (composed.Length > 0)
        {
            // what is being composed takes the place of the selection
            text = text.Remove(_selectionStart, _selectionEnd - _selectionStart).Insert(_selectionStart, composed);
            (_composedStart, _composedEnd, _caret) =
                (_selectionStart, _selectionStart + composed.Length, _selectionStart + field.CompositionCaret);
            // The selected characters are gone from the shown text, so the range is emptied and
            // DrawSelection paints no bar for it.
            _selectionEnd = _selectionStart;
        }
        // Judged after the composed text went in, so the hint gives way as soon as composing
        // starts.
        _isHint = text.Length == 0;
        (_isEdited, _showsCaret) = (field.IsEditing, field.ShowsCaret);
        // One dot for each character keeps the caret and selection indexes valid in a masked line.
        Value = _isHint ? field.Placeholder : field.IsMasked ? new string('•', text.Length) : text;
        Changed();
    }

    /// <summary>The gap between characters nearest to a point of the stage.</summary>
    internal int IndexAt(Vector2 stagePoint)
    {
        // The hint's characters are not in the editor, so no index but 0 would fit its empty text.
        if (_isHint) return 0;
        var size = Rect.Size;
        return Line().IndexAt(Rect.ToLocal(stagePoint).X - Rect.Local.X - Start(size.X));
    }

    protected internal override void HandleDestroy()
    {
        _line?.Dispose();
        base.HandleDestroy();
    }

    protected internal override void Draw(SKCanvas canvas, Vector2 size)
    {
        canvas.Save();
        // the caret may stand at the very edge
        canvas.ClipRect(new SKRect(-CaretWidth, 0, size.X + CaretWidth, size.Y));
        var (line, start) = (Line(), Start(size.X));
        canvas.Translate(start, 0);
        if (_isEdited && !_isHint) DrawSelection(canvas, line, size.Y);
        line.Draw(canvas, size.Y, Brush.Fill(_isHint ? Theme.MutedText.WithAlpha(ShownColor.A) : ShownColor));
        if (_isEdited && _showsCaret) DrawCaret(canvas, _isHint ? HintCaret(size.X, start) : line.PlaceOf(_caret), size.Y);
        canvas.Restore();
    }

    private EditLine Line()
    {
        // The cached line is good only for the same text and style. Otherwise it is disposed, so
        // don't hold on to a returned line across a change of either.
        if (_line is not null && _lineIs == (Value, Style)) return _line;
        _line?.Dispose();
        _lineIs = (Value, Style);
        return _line = new EditLine(Value, Style);
    }

    /// <summary>Where the line begins inside the box.</summary>
    private float Start(float width)
    {
        var line = Line();
        var free = width - line.Width;
        if (free >= 0 || _isHint)
        {
            _moved = 0;
            return Math.Max(0, Alignment switch { TextAlignment.Center => free / 2, TextAlignment.Right => free, _ => 0 });
        }
        // A long line that isn't edited shows its beginning, and the next edit starts scrolling
        // from there.
        if (!_isEdited) return _moved = 0;
        var caret = line.PlaceOf(_caret);
        // with a little of what stands beyond the caret
        var margin = Math.Min(ShownBeyondCaret, width / 4);
        _moved = Math.Clamp(_moved, margin - caret, width - margin - caret);
        // no empty space behind a text that is longer than the box
        return _moved = Math.Clamp(_moved, free, 0);
    }

    /// <summary>
    /// Draw has already shifted the canvas by start, so it is taken off again to reach the middle
    /// or right edge of the box.
    /// </summary>
    private float HintCaret(float width, float start) => Alignment switch
    {
        TextAlignment.Center => width / 2 - start,
        TextAlignment.Right => width - start,
        _ => 0,
    };

    private void DrawSelection(SKCanvas canvas, EditLine line, float height)
    {
        var half = Style.LineHeight / 2;
        if (_selectionEnd > _selectionStart) Bar(_selectionStart, _selectionEnd, height / 2 - half, height / 2 + half, Theme.Chosen);
        if (_composedEnd > _composedStart) Bar(_composedStart, _composedEnd, height / 2 + half - 4, height / 2 + half, Theme.Accent);

        void Bar(int from, int to, float top, float bottom, Color color)
        {
            // Sorted, because in right-to-left text the later index can lie further left.
            var (a, b) = (line.PlaceOf(from), line.PlaceOf(to));
            canvas.DrawRect(new SKRect(Math.Min(a, b), top, Math.Max(a, b), bottom), Brush.Fill(color));
        }
    }

    private void DrawCaret(SKCanvas canvas, float place, float height)
    {
        var half = Style.Size * 0.6f;
        canvas.DrawRect(
            new SKRect(place - CaretWidth / 2, height / 2 - half, place + CaretWidth / 2, height / 2 + half), Brush.Fill(Theme.Accent));
    }
}
