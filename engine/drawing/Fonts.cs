/*
 * Finds the font for a weight or a character and keeps it for later calls. `Fonts.Of` settles on a
 * typeface for a weight, and `For` looks beyond it only when that typeface lacks the character.
 * Both get their `FontFace` through a lookup by handle, so one typeface is opened for shaping
 * once. A `FontFace` pairs a HarfBuzz font for shaping with Skia fonts by size for drawing.
 */
using System;
using System.Collections.Generic;
using System.Text;
using HarfBuzzSharp;
using SkiaSharp;
using SkiaSharp.HarfBuzz;

namespace Engine;

/// <summary>One weight of a font, ready to be shaped and drawn.</summary>
internal sealed class FontFace
{
    private readonly Dictionary<float, SKFont> _sizes = [];

    public FontFace(SKTypeface typeface)
    {
        Typeface = typeface;
        using var stream = typeface.OpenStream(out var index);
        // HarfBuzz counts references, so the shaper keeps the face and its data after these
        // wrappers are disposed.
        using var blob = stream.ToHarfBuzzBlob();
        using var face = new Face(blob, index) { UnitsPerEm = typeface.UnitsPerEm };
        Shaper = new Font(face);
        Shaper.SetScale(typeface.UnitsPerEm, typeface.UnitsPerEm);
        Shaper.SetFunctionsOpenType();
        using var font = new SKFont(typeface, 1);
        // Skia gives the ascent as a negative number because y runs down; turned round, both
        // values are distances to multiply by the font size.
        var metrics = font.Metrics;
        (Ascent, Descent) = (-metrics.Ascent, metrics.Descent);
    }

    public SKTypeface Typeface { get; }
    public Font Shaper { get; }
    /// <summary>Above and below the base line, for size 1.</summary>
    public float Ascent { get; }
    public float Descent { get; }

    public bool Has(Rune character) => Shaper.TryGetNominalGlyph(character.Value, out _);

    /// <summary>
    /// The font is shared by all who ask for this size, so callers must not change or dispose it.
    /// Sizes match exactly: 12 and 12.01 are two entries, and the 66th empties the cache.
    /// </summary>
    public SKFont At(float size)
    {
        if (_sizes.TryGetValue(size, out var font)) return font;
        // sizes found by fitting are many; the usual ones come back at once
        if (_sizes.Count > 64) _sizes.Clear();
        return _sizes[size] = new SKFont(Typeface, size)
        {
            Subpixel = true,
            Edging = SKFontEdging.Antialias,
            Hinting = SKFontHinting.None,
            LinearMetrics = true,
        };
    }
}

/// <summary>The program's font in all weights, and the system's fonts for characters it lacks.</summary>
internal static class Fonts
{
    private const string Family = "Inter";
    private static readonly Dictionary<int, FontFace> Weights = [];
    private static readonly Dictionary<(int Weight, int Character), FontFace> Substitutes = [];
    private static readonly Dictionary<IntPtr, FontFace> ByTypeface = [];

    public static FontFace Of(int weight)
    {
        if (Weights.TryGetValue(weight, out var face)) return face;
        using var style = Upright(weight);
        var typeface = SKTypeface.FromFamilyName(Family, style);
        // The system may answer an unknown family with another one, so the name is checked too.
        if (typeface is null || typeface.FamilyName != Family)
            typeface = SKTypeface.FromFamilyName("sans-serif", style) ?? SKTypeface.Default;
        return Weights[weight] = Of(typeface);
    }

    private static SKFontStyle Upright(int weight) => new(weight, (int)SKFontStyleWidth.Normal, SKFontStyleSlant.Upright);

    public static FontFace Of(SKTypeface typeface) =>
        ByTypeface.TryGetValue(typeface.Handle, out var face) ? face : ByTypeface[typeface.Handle] = new FontFace(typeface);

    /// <summary>A font that has the character; the program's own when none does.</summary>
    public static FontFace For(Rune character, int weight)
    {
        var own = Of(weight);
        if (character.IsAscii || own.Has(character)) return own;
        if (Substitutes.TryGetValue((weight, character.Value), out var face)) return face;
        using var style = Upright(weight);
        var found = SKFontManager.Default.MatchCharacter(null, style, null, character.Value);
        // A failed search is stored as the program's own face, so it isn't repeated for this
        // weight and character.
        return Substitutes[(weight, character.Value)] = found is null ? own : Of(found);
    }
}
