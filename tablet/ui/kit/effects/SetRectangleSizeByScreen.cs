using System.Numerics;
using Engine;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>Gives a rectangle other margins in landscape than in portrait. It does not follow when the screen is turned later.</summary>
public sealed class SetRectangleSizeByScreen : TrvComponent
{
    /// <summary>The left and the right margin in landscape.</summary>
    public Vector2 minMaxWidthHeight { get; init; }

    /// <summary>The left and the right margin in portrait.</summary>
    public Vector2 minMaxHeightWidth { get; init; }

    public RectTransform rectTransform { get; set; } = null!;

    protected override void OnStart()
    {
        base.OnStart();
        var margins = Host.Stage!.Screen.IsLandscape ? minMaxWidthHeight : minMaxHeightWidth;
        rectTransform.OffsetMin = rectTransform.OffsetMin with { X = margins.X };
        rectTransform.OffsetMax = rectTransform.OffsetMax with { X = -margins.Y };
    }
}
