/*
 * Breaks a text into lines of placed glyphs once, so that it can be measured and then drawn again
 * and again. Make cleans the text and tries it as one plain line; failing that, Paragraphs splits
 * it into spans of one size and AddParagraph fits each paragraph into the rows still free.
 * Left-to-right text is broken by the rich layout but shaped by TextShaper, while a paragraph with
 * right-to-left letters takes its glyphs from the rich layout too. Every path ends in the AddLine
 * that keeps Width and Height. The layout owns its glyphs until Dispose.
 */
using System;
using System.Collections.Generic;
using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;
using Engine.UI;
using SkiaSharp;
using Topten.RichTextKit;
using TextAlignment = Engine.UI.TextAlignment;

namespace Engine;

/// <summary>A text broken into lines of glyphs. Knows no colour, so that a change of colour costs nothing.</summary>
internal sealed partial class TextLayout : IDisposable
{
    private const string Ellipsis = "…";
    /// <summary>
    /// Shared by all layouts and emptied by its Build, so each line must be built before the next
    /// one begins, and layouts must be made one at a time.
    /// </summary>
    private static readonly SKTextBlobBuilder Builder = new();

    private readonly record struct Span(string Text, float Size);
    /// <summary>
    /// Glyphs is null for a blank line, which still takes up its height. BaseLine is counted down
    /// from the top of the line.
    /// </summary>
    private readonly record struct Line(SKTextBlob? Glyphs, float Width, float Height, float BaseLine);

    private readonly List<Line> _lines = [];
    private readonly TextStyle _style;
    private readonly float _size;

    private TextLayout(TextStyle style, float size) => (_style, _size) = (style, size);

    public float Width { get; private set; }
    public float Height { get; private set; }
    public int LineCount => _lines.Count;
    /// <summary>Some of the text had to go.</summary>
    public bool IsCut { get; private set; }
    /// <summary>A word was too long for its line and goes on in the next one.</summary>
    public bool SplitsWord { get; private set; }

    /// <summary>Lays out in a style at a size; no more lines than wanted (0: any number) and than the height holds.</summary>
    public static TextLayout Make(string text, TextStyle style, float size, float width, float height, int maxLines, bool hasTags = false)
    {
        var layout = new TextLayout(style, size);
        // fonts have a sign for "unknown" in place of these
        text = text.Replace('\t', ' ').Replace('\v', '\n').ReplaceLineEndings("\n");
        // Line breaks are all '\n' by now, so no other has to be looked for. Empty text gives a
        // layout without lines and of no size. A failed try as a plain line leaves nothing behind,
        // so the long way starts afresh.
        if (text.Length == 0 || (IndexOfMark(text, hasTags) < 0 && layout.TryAddPlainLine(text, width))) return layout;
        var paragraphs = layout.Paragraphs(text, hasTags);
        var lineHeight = layout.LineHeight(size);
        // A wanted number of lines goes before the height. Otherwise the height is given one unit
        // of slack against rounding: 59 high with lines of 20 gives 60 / 20 = 3 rows. One row is
        // granted even if it is too tall.
        var most = maxLines > 0 ? maxLines : float.IsFinite(height) ? Math.Max(1, (int)((height + 1) / lineHeight)) : int.MaxValue;
        for (var i = 0; i < paragraphs.Count; i++)
        {
            // A right-to-left paragraph can fill the last row without regard to what follows, so
            // the loss of later paragraphs is noted here.
            if (layout._lines.Count == most) { layout.IsCut = true; break; }
            layout.AddParagraph(paragraphs[i], width, most, isLast: i == paragraphs.Count - 1);
        }
        return layout;
    }

    /// <summary>Nearly all texts are one line that fits: no need to take them apart.</summary>
    private bool TryAddPlainLine(string text, float width)
    {
        if (IsRightToLeft(text)) return false;
        var length = TextShaper.Build(Builder, text, _size, _style.Weight, _style.Spacing, 0);
        var glyphs = Builder.Build();
        // The builder had to be emptied before this check, or the rejected glyphs would turn up in
        // the next line. The half unit forgives rounding, as in AddParagraph.
        if (length > width + 0.5f)
        {
            glyphs?.Dispose();
            return false;
        }
        AddLine(glyphs, length, _size);
        return true;
    }

    public void Draw(SKCanvas canvas, System.Numerics.Vector2 size, TextAlignment across, VerticalAlignment up, SKPaint paint)
    {
        // Text taller than its box gives a negative start: in the middle it sticks out equally
        // above and below, at the bottom only above.
        var y = up switch
        {
            VerticalAlignment.Top => 0,
            VerticalAlignment.Middle => (size.Y - Height) / 2,
            _ => size.Y - Height,
        };
        foreach (var line in _lines)
        {
            var x = across switch
            {
                TextAlignment.Left => 0,
                TextAlignment.Center => (size.X - line.Width) / 2,
                _ => size.X - line.Width,
            };
            if (line.Glyphs is not null) canvas.DrawText(line.Glyphs, x, y + line.BaseLine, paint);
            y += line.Height;
        }
    }

    public void Dispose()
    {
        // Clearing the list as well makes a second call harmless, and a later Draw finds no lines.
        foreach (var line in _lines) line.Glyphs?.Dispose();
        _lines.Clear();
    }

    /// <summary>
    /// The style's line height belongs to the style's own size and is scaled along: 30 at size 20
    /// becomes 15 at size 10.
    /// </summary>
    private float LineHeight(float size) => size * _style.LineHeight / _style.Size;

    private void AddParagraph(List<Span> spans, float width, int most, bool isLast)
    {
        // The last free row with more paragraphs to come: even a text that fits must get dots
        // there, to show that something is missing.
        var mustCut = !isLast && _lines.Count == most - 1;
        if (IsRightToLeft(spans)) { AddMixedDirections(spans, width, most); return; }
        if (!mustCut && Measure(spans) <= width + 0.5f) { AddLine(spans); return; }
        if (_lines.Count == most - 1) { AddCutLine(spans, width); return; }

        var rest = spans;
        foreach (var length in BreakLines(spans, width))
        {
            // On the last row, the whole rest goes to AddCutLine and not just this line's part, so
            // that the dots come where the width ends and not at the earlier word break.
            if (_lines.Count == most - 1 && (length < Length(rest) || !isLast))
            {
                AddCutLine(rest, width);
                return;
            }
            SplitsWord |= IsInsideWord(Joined(rest), length);
            // Blanks at the break would count towards the width and shift centred or right-aligned
            // lines.
            AddLine(TrimEnd(Part(rest, 0, length)));
            rest = Part(rest, length, int.MaxValue);
        }
    }

    /// <summary>Scripts from the far east on may break between any two of their letters.</summary>
    private static bool IsInsideWord(string text, int at) => at < text.Length && IsOfWord(text[at - 1]) && IsOfWord(text[at]);

    private static bool IsOfWord(char character) => character < '\u2e80' && char.IsLetterOrDigit(character);

    private float Measure(List<Span> spans)
    {
        var width = 0f;
        foreach (var span in spans) width += TextShaper.Measure(span.Text, span.Size, _style.Weight, _style.Spacing);
        return width;
    }

    private void AddLine(List<Span> spans)
    {
        var (x, largest) = (0f, 0f);
        foreach (var span in spans)
        {
            x += TextShaper.Build(Builder, span.Text, span.Size, _style.Weight, _style.Spacing, x);
            largest = Math.Max(largest, span.Size);
        }
        // Without spans there are no glyphs, and the layout's own size gives the blank line its
        // height.
        AddLine(Builder.Build(), x, largest == 0 ? _size : largest);
    }

    private void AddLine(SKTextBlob? glyphs, float width, float size)
    {
        var face = Fonts.Of(_style.Weight);
        var height = LineHeight(size);
        // Centres the font's height in the line. With height 30, size 20, ascent 0.9 and descent
        // 0.3 it is (30 + 12) / 2 = 21: 3 of free space above, then 18 of ascent.
        _lines.Add(new Line(glyphs, width, height, (height + (face.Ascent - face.Descent) * size) / 2));
        Width = Math.Max(Width, width);
        Height += height;
    }

    private void AddCutLine(List<Span> spans, float width)
    {
        IsCut = true;
        var (kept, left) = (new List<Span>(), width);
        foreach (var span in spans)
        {
            var dots = TextShaper.Measure(Ellipsis, span.Size, _style.Weight, _style.Spacing);
            var whole = TextShaper.Measure(span.Text, span.Size, _style.Weight, _style.Spacing);
            // A span stays whole only if dots would still fit behind it. With 100 left, a span of
            // 60 and dots of 10, it is kept and 40 remain for the next.
            if (whole + dots <= left && span != spans[^1])
            {
                kept.Add(span);
                left -= whole;
                continue;
            }
            // If not even the dots fit, the count is 0 and the dots stand alone.
            var count = TextShaper.CountFitting(span.Text, span.Size, _style.Weight, _style.Spacing, left - dots);
            kept.Add(span with { Text = span.Text[..count].TrimEnd() + Ellipsis });
            break;
        }
        AddLine(kept);
    }

    /// <summary>The lengths of the lines by the rules for breaking text of all alphabets.</summary>
    private List<int> BreakLines(List<Span> spans, float width)
    {
        var text = Joined(spans);
        // the rich layout gives each figure its own width; even its widest is a little narrower than all are drawn
        var room = Figure().IsMatch(text) ? width * 0.98f : width;
        // Both replacements swap one character for one, so the lengths found also hold for the
        // real text: "1,2,3,4" is laid out as "4|4|4|4", but "1,234,567" keeps its two commas.
        var block = Block(spans.ConvertAll(static span => span with { Text = Figure().Replace(WithBreaks(span.Text), "4") }), room);
        var lengths = new List<int>();
        var at = 0;
        foreach (var line in block.Lines)
        {
            var start = at;
            // The block counts code points, the strings UTF-16 units: an emoji stored as a pair,
            // followed by a letter, is 2 there and 3 here.
            for (var i = 0; i < line.Length && at < text.Length; i++) at += char.IsSurrogatePair(text, at) ? 2 : 1;
            if (at > start) lengths.Add(at - start);
        }
        return lengths;
    }

    /// <summary>Numbers joined by commas count as one word, which would break anywhere. After this sign a line may end.</summary>
    private static string WithBreaks(string text) => NumberList().Replace(text, static list => list.Value.Replace(',', '|'));

    [GeneratedRegex("[0-9]")]
    private static partial Regex Figure();

    /// <summary>With fewer commas it may be one large number.</summary>
    [GeneratedRegex("[0-9]+(,[0-9]+){3,}")]
    private static partial Regex NumberList();

    /// <summary>Text that runs to the left is put in order by the rich layout, which also places its glyphs.</summary>
    private void AddMixedDirections(List<Span> spans, float width, int most)
    {
        var block = Block(spans, width);
        // the block calls every single line truncated once it may have no other
        if (block.Lines.Count > most - _lines.Count)
        {
            (block.MaxLines, block.EllipsisEnabled) = (most - _lines.Count, true);
            IsCut = true;
        }
        foreach (var line in block.Lines)
        {
            var largest = 0f;
            // The first run need not be the leftmost. Taking off the smallest X lets the glyphs
            // begin at 0, as Draw expects of every line.
            var left = line.Runs.Count > 0 ? line.Runs[0].XCoord : 0;
            foreach (var run in line.Runs) left = Math.Min(left, run.XCoord);
            foreach (var run in line.Runs)
            {
                largest = Math.Max(largest, run.Style.FontSize);
                if (run.Glyphs.Length == 0) continue;
                var places = new SKPoint[run.GlyphPositions.Length];
                for (var i = 0; i < places.Length; i++)
                    places[i] = new SKPoint(run.GlyphPositions[i].X - left, run.GlyphPositions[i].Y - line.YCoord - line.BaseLine);
                // Glyph numbers mean something only in the typeface they were shaped with, so the
                // font comes from the run and not from the style.
                Builder.AddPositionedRun(run.Glyphs.ToArray(), Fonts.Of(run.Typeface).At(run.Style.FontSize), places);
            }
            AddLine(Builder.Build(), line.Width, largest == 0 ? _size : largest);
        }
    }

    private TextBlock Block(List<Span> spans, float width)
    {
        // No MaxWidth means no wrapping. Letter spacing is a share of the font size, as in
        // TextShaper, so that both measure alike.
        var block = new TextBlock { MaxWidth = float.IsFinite(width) ? width : null, FontMapper = ProgramFonts.Instance };
        foreach (var span in spans)
            block.AddText(
                span.Text, new Style { FontSize = span.Size, FontWeight = _style.Weight, LetterSpacing = _style.Spacing * span.Size });
        return block;
    }

    private sealed class ProgramFonts : FontMapper
    {
        public static readonly ProgramFonts Instance = new();
        public override SKTypeface TypefaceFromStyle(IStyle style, bool ignoreFontVariants) => Fonts.Of(style.FontWeight).Typeface;
    }

    private static bool IsRightToLeft(List<Span> spans) => spans.Exists(static span => IsRightToLeft(span.Text));

    /// <summary>
    /// A single such letter is enough to send its whole paragraph to the rich layout.
    /// </summary>
    internal static bool IsRightToLeft(string text)
    {
        foreach (var character in text)
            if (character is >= '\u0590' and <= '\u08ff' or >= '\ufb1d' and <= '\ufdff' or >= '\ufe70' and <= '\ufefc') return true;
        return false;
    }

    /// <summary>One line as the rich layout sees it, which knows where a caret stands in mixed directions.</summary>
    internal static TextBlock RichLine(string text, TextStyle style) =>
        new TextLayout(style, style.Size).Block([new Span(text, style.Size)], float.PositiveInfinity);

    private static int IndexOfMark(ReadOnlySpan<char> text, bool hasTags) => hasTags ? text.IndexOfAny('\n', '<') : text.IndexOf('\n');

    /// <summary>Splits at line breaks and takes out the size tags, where they count.</summary>
    private List<List<Span>> Paragraphs(string text, bool hasTags)
    {
        var paragraphs = new List<List<Span>> { new() };
        // The size lasts across line breaks, and tags do not nest: "a<size=30>b\nc</size>d" gives
        // a at the base size and b at 30, then c at 30 and d at the base size.
        var (size, at) = (_size, 0);
        while (at < text.Length)
        {
            var next = IndexOfMark(text.AsSpan(at), hasTags);
            var end = next < 0 ? text.Length : at + next;
            Append(text[at..end], size);
            if (end == text.Length) break;
            if (text[end] == '\n') { paragraphs.Add([]); at = end + 1; }
            else if (TryTag(text, end, out at) is { } wanted) size = wanted == 0 ? _size : wanted;
            else { Append("<", size); at = end + 1; }
        }
        return paragraphs;

        void Append(string part, float partSize)
        {
            if (part.Length == 0) return;
            var spans = paragraphs[^1];
            // Joining neighbours of equal size lets "a < b" be shaped as one piece, although it
            // arrives in three.
            if (spans.Count > 0 && spans[^1].Size == partSize) spans[^1] = spans[^1] with { Text = spans[^1].Text + part };
            else spans.Add(new Span(part, partSize));
        }
    }

    /// <summary>The size a tag asks for, 0 at its end; null when this is no tag.</summary>
    private static float? TryTag(string text, int at, out int after)
    {
        after = at;
        var close = text.IndexOf('>', at);
        if (close < 0) return null;
        var tag = text.AsSpan(at + 1, close - at - 1);
        after = close + 1;
        if (tag is "/size") return 0;
        // Sizes must be above 0, which leaves 0 free to mean the closing tag.
        return tag.StartsWith("size=")
            && float.TryParse(tag[5..], NumberStyles.Float, CultureInfo.InvariantCulture, out var size) && size > 0 ? size : null;
    }

    private static int Length(List<Span> spans)
    {
        var length = 0;
        foreach (var span in spans) length += span.Text.Length;
        return length;
    }

    private static string Joined(List<Span> spans)
    {
        if (spans.Count == 1) return spans[0].Text;
        var text = new StringBuilder();
        foreach (var span in spans) text.Append(span.Text);
        return text.ToString();
    }

    private static List<Span> Part(List<Span> spans, int start, int length)
    {
        var (part, at) = (new List<Span>(), 0);
        foreach (var span in spans)
        {
            var from = Math.Max(0, start - at);
            // The long keeps start + int.MaxValue, used for "all the rest", from overflowing. From
            // "abc" and "defg", start 2 and length 3 take "c" and "de".
            var to = (int)Math.Min(span.Text.Length, (long)start + length - at);
            if (to > from) part.Add(span with { Text = span.Text[from..to] });
            at += span.Text.Length;
        }
        return part;
    }

    private static List<Span> TrimEnd(List<Span> spans)
    {
        // Changes the list it is given, so it must get one of its own, such as a new one from
        // Part.
        if (spans.Count > 0) spans[^1] = spans[^1] with { Text = spans[^1].Text.TrimEnd() };
        return spans;
    }
}
