using System;
using Engine.UI;

namespace Vorbelkantis.UI;

/// <summary>Fits any number of score buttons into its room: the operator never has to scroll for one.</summary>
public sealed class ScoreButtonsLayoutGroup : LayoutGroup
{
    private const float Gap = Space.L, MostHeight = 440;

    /// <summary>Three up to a dozen buttons, and one more whenever the lines would get too low.</summary>
    private int Columns => Members.Count <= 4 ? 2 : Math.Max(3, (int)Math.Ceiling(Math.Sqrt(Members.Count * 0.75)));

    protected override void Arrange(int axis)
    {
        if (Members.Count == 0) return;
        var (columns, lines) = (Columns, (Members.Count + Columns - 1) / Columns);
        var width = Share(0, columns);
        var height = Math.Min(Share(1, lines), Math.Min(width, MostHeight));
        for (var i = 0; i < Members.Count; i++)
        {
            var (line, column) = Math.DivRem(i, columns);
            if (axis == 1)
            {
                Place(Members[i], 1, Start(1, line, lines, height), height);
                continue;
            }

            var own = Members[i].Host.Get<ScoreButton>() is { IsRound: true } ? Math.Min(width, MostHeight) : width;
            var inLine = Math.Min(columns, Members.Count - line * columns);
            Place(Members[i], 0, Start(0, column, inLine, width) + (width - own) / 2, own);
        }
    }

    private float Share(int axis, int cells) => Math.Max(0, (OwnSize(axis) - Gap * (cells - 1)) / cells);

    /// <summary>The cells stand in the middle of the room.</summary>
    private float Start(int axis, int index, int cells, float size) =>
        (OwnSize(axis) - cells * (size + Gap) + Gap) / 2 + index * (size + Gap);
}
