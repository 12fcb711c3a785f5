using Engine;
using Engine.UI;

namespace Trevano.UI;

/// <summary>The objects every screen and pop-up needs.</summary>
internal static class ScreenTemplates
{
    [Template("Trevano/UI/UIPopUpGlass")]
    private static SceneObject Glass()
    {
        var image = new Image { Color = Color.Hex("#040609").WithAlpha(0.72f) };
        var button = new Button();
        var glass = new SceneObject("Glass").With(image).With(button)
            .With(new UIPopUpGlass { BackgroundImage = image, BackgroundButton = button });
        glass.Rect.Stretch();
        return glass;
    }

    [Template("Trevano/UI/PopUpCamera")]
    private static SceneObject PopUpCamera() => new SceneObject("PopUpCamera").With(new Camera { Depth = 1 }).With(new PopUpCamera());
}
