using Engine;
using Engine.UI;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>A bar of points.</summary>
public sealed class WeaponStatsView(Image[] points) : TrvComponent
{
    /// <summary>Lights every point that the share, from 0 to 1, reaches into; null for 0 of 0, which is not a number.</summary>
    public void SetValue(float value)
    {
        for (var i = 0; i < points.Length; i++)
            if (value * points.Length > i) points[i].Color = Color.White;
    }
}
