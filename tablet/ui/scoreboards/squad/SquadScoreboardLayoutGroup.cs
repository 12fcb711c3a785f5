using System;
using Engine.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Stands the plates in the middle at one width, whatever is written on them, so that no figure moves a plate.</summary>
public sealed class SquadScoreboardLayoutGroup(float gap) : LayoutGroup
{
    private const float MostWidth = 598;

    protected override void Arrange(int axis)
    {
        var count = Members.Count;
        if (count == 0) return;
        var width = Math.Clamp((OwnSize(0) - gap * (count - 1)) / count, 0, MostWidth);
        var start = (OwnSize(0) - count * (width + gap) + gap) / 2;
        for (var i = 0; i < count; i++)
        {
            if (axis == 0) Place(Members[i], 0, start + i * (width + gap), width);
            else Place(Members[i], 1, 0, OwnSize(1));
        }
    }
}
