using System.Numerics;
using Engine;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>The corner of a description that stands at the picture.</summary>
public enum DescriptionAnchorType { LeftBottom, RightBottom }

/// <summary>A block beside the box's picture. The object around it is as large as the screen.</summary>
public abstract class UtilityBoxDisplayDescriptionComponent(DescriptionAnchorType anchorType) : TrvComponent
{
    public void Init(Vector2 worldPosition)
    {
        var y = ToViewport(worldPosition).Y;
        (Rect.AnchorMin, Rect.AnchorMax) = (Rect.AnchorMin with { Y = y }, Rect.AnchorMax with { Y = y });
        UpdatePosition(worldPosition);
    }

    /// <summary>Follows the point sideways only.</summary>
    public void UpdatePosition(Vector2 worldPosition)
    {
        var x = ToViewport(worldPosition).X;
        if (anchorType == DescriptionAnchorType.LeftBottom) Rect.AnchorMin = Rect.AnchorMin with { X = x };
        else Rect.AnchorMax = Rect.AnchorMax with { X = x };
    }

    public void Show() => Host.Active = true;

    public void Hide() => Host.Active = false;

    private static Vector2 ToViewport(Vector2 worldPosition) => worldPosition / Stage.Current.Screen.CanvasSize;
}
