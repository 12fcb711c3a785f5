/*
 * Watches a group of texts and, late in a frame, measures them again if a value, a box or the
 * visibility of one has changed. ApplySizes finds the smallest of the fitted sizes and makes it
 * the upper limit for all visible texts.
 */
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Engine;
using Engine.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Gives texts that shrink to their boxes one size: the largest at which all of those on show fit.</summary>
public sealed class EvenTextSizes(IReadOnlyList<Text> texts) : Component
{
    /// <summary>
    /// What each text held when last fitted. A hidden text counts as default, so showing or hiding
    /// one is a change as well.
    /// </summary>
    private readonly Content[] _fitted = new Content[texts.Count];

    /// <summary>Texts that would be smaller than this on one line get two.</summary>
    public float WrapsBelow { get; init; }

    protected override void HandleLateFrame()
    {
        if (!HasChanged()) return;
        var shown = texts.Where(static text => text.IsActiveAndEnabled).ToList();
        if (shown.Count > 0) ApplySizes(shown);
        // Read after the layout, so that boxes altered by the new size do not count as a change in
        // the next frame.
        for (var i = 0; i < texts.Count; i++) _fitted[i] = ContentOf(texts[i]);
    }

    private bool HasChanged()
    {
        for (var i = 0; i < texts.Count; i++)
            if (_fitted[i] != ContentOf(texts[i])) return true;
        return false;
    }

    private void ApplySizes(List<Text> shown)
    {
        // Fits of 60, 44 and 52 give 44 to all. With WrapsBelow at 48 that is too small, and all
        // are measured again on two lines.
        var size = SmallestFit(shown, lines: 1);
        if (size < WrapsBelow) size = SmallestFit(shown, lines: 2);
        foreach (var text in shown) text.LargestSize = size;
        Canvas.ForceLayout();
    }

    private static float SmallestFit(List<Text> shown, int lines)
    {
        // Lifts the limit of the last run, which would otherwise keep the texts from growing
        // again.
        foreach (var text in shown) (text.LargestSize, text.MaxLines) = (0, lines);
        Canvas.ForceLayout();
        return shown.Min(static text => text.FittedSize);
    }

    private static Content ContentOf(Text text) => text.IsActiveAndEnabled ? new Content(text.Value, text.Rect.Size) : default;

    private readonly record struct Content(string Value, Vector2 Box);
}
