using System.Numerics;
using Engine;
using Engine.UI;
using static Engine.UI.Kit;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>What the display and its pop-ups are laid out with. They lie over each other, so each part has a fixed place.</summary>
internal static class BoxKit
{
    public const float ScreenWidth = 2560, Margin = Space.Huge, ContentWidth = ScreenWidth - 2 * Margin;
    public const float PictureTop = 270, PictureSize = 860;

    /// <summary>The line between the picture and the foot of the display.</summary>
    public const float NoticeTop = 1136, NoticeHeight = 120;

    /// <summary>Places a part in the middle of the screen's width, or so far to the right of it.</summary>
    public static SceneObject FromTop(float top, float width, float height, SceneObject part, float right = 0) =>
        part.At(new Vector2(0.5f, 1), new Vector2(right, -top), new Vector2(width, height));

    /// <summary>A short message below the picture. Those of one width cover each other fully.</summary>
    public static SceneObject Notice(Image sign, string text, float width = 800) => FromTop(NoticeTop, width, NoticeHeight,
        Row(Space.L, sign, Display(text)).Aligned(TextAlignment.Center)
            .With(new Image { Color = Theme.Raised, Corner = Corner.Control, RaycastTarget = false }));
}
