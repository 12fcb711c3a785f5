using System;
using System.Text;
using HarfBuzzSharp;
using SkiaSharp;
using Buffer = HarfBuzzSharp.Buffer;

namespace Engine;

/// <summary>Turns a piece of text without line breaks into glyphs with places.</summary>
internal static class TextShaper
{
    private static readonly Feature[] Features = [new(Tag.Parse("tnum"), 1)];
    /// <summary>Letters that are spaced out must not be joined.</summary>
    private static readonly Feature[] SpacedFeatures = [new(Tag.Parse("tnum"), 1), new(Tag.Parse("liga"), 0), new(Tag.Parse("clig"), 0)];
    private static readonly Buffer Buffer = new();
    private static ushort[] _glyphs = new ushort[64];
    private static SKPoint[] _places = new SKPoint[64];
    private static int[] _clusters = new int[64];
    private static int _count;

    /// <summary>The width of the text at a size.</summary>
    public static float Measure(ReadOnlySpan<char> text, float size, int weight, float spacing) =>
        Shape(text, size, weight, spacing, null, 0);

    /// <summary>Adds the text's glyphs from a place on; returns the width.</summary>
    public static float Build(SKTextBlobBuilder builder, ReadOnlySpan<char> text, float size, int weight, float spacing, float start) =>
        Shape(text, size, weight, spacing, builder, start);

    /// <summary>How many characters fit into a width.</summary>
    public static int CountFitting(ReadOnlySpan<char> text, float size, int weight, float spacing, float width)
    {
        var (x, at) = (0f, 0);
        while (at < text.Length)
        {
            var face = NextRun(text[at..], weight, out var length);
            ShapeRun(text.Slice(at, length), face, size, spacing, ref x);
            for (var i = 0; i < _count; i++)
            {
                var end = i + 1 < _count ? _places[i + 1].X : x;
                if (end > width) return at + _clusters[i];
            }
            at += length;
        }
        return text.Length;
    }

    private static float Shape(ReadOnlySpan<char> text, float size, int weight, float spacing, SKTextBlobBuilder? builder, float start)
    {
        var (x, at) = (start, 0);
        while (at < text.Length)
        {
            var face = NextRun(text[at..], weight, out var length);
            ShapeRun(text.Slice(at, length), face, size, spacing, ref x);
            if (builder is not null && _count > 0)
                builder.AddPositionedRun(_glyphs.AsSpan(0, _count), face.At(size), _places.AsSpan(0, _count));
            at += length;
        }
        return x - start;
    }

    /// <summary>The part at the beginning that one font can draw.</summary>
    private static FontFace NextRun(ReadOnlySpan<char> text, int weight, out int length)
    {
        FontFace? face = null;
        length = 0;
        foreach (var character in text.EnumerateRunes())
        {
            // joiners stay with the letters around them; a blank does not, as that of emojis is as wide as they are
            var neutral = face is not null && Rune.GetUnicodeCategory(character)
                is System.Globalization.UnicodeCategory.Format or System.Globalization.UnicodeCategory.NonSpacingMark;
            if (!neutral)
            {
                var wanted = Fonts.For(character, weight);
                if (face is not null && wanted != face) break;
                face = wanted;
            }
            length += character.Utf16SequenceLength;
        }
        // a stray half of a pair counts as one replacement character
        length = Math.Min(Math.Max(length, 1), text.Length);
        return face ?? Fonts.Of(weight);
    }

    private static void ShapeRun(ReadOnlySpan<char> text, FontFace face, float size, float spacing, ref float x)
    {
        Buffer.ClearContents();
        Buffer.AddUtf16(text);
        Buffer.GuessSegmentProperties();
        face.Shaper.Shape(Buffer, spacing == 0 ? Features : SpacedFeatures);
        var infos = Buffer.GetGlyphInfoSpan();
        var positions = Buffer.GetGlyphPositionSpan();
        _count = infos.Length;
        if (_glyphs.Length < _count)
            (_glyphs, _places, _clusters) = (new ushort[_count * 2], new SKPoint[_count * 2], new int[_count * 2]);
        var scale = size / face.Typeface.UnitsPerEm;
        for (var i = 0; i < _count; i++)
        {
            _glyphs[i] = (ushort)infos[i].Codepoint;
            _clusters[i] = (int)infos[i].Cluster;
            _places[i] = new SKPoint(x + positions[i].XOffset * scale, -positions[i].YOffset * scale);
            x += positions[i].XAdvance * scale + spacing * size;
        }
    }
}
