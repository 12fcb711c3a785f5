/*
 * Builds in code the glass that lies behind a pop-up and the camera that pop-ups are seen through.
 */
using Engine;
using Engine.UI;

namespace Trevano.UI;

/// <summary>The objects every screen and pop-up needs.</summary>
internal static class ScreenTemplates
{
    [Template("Trevano/UI/UIPopUpGlass")]
    private static SceneObject Glass()
    {
        var image = Kit.Glass();
        var button = new Button { IsPassedByKeys = true };
        return image.Host.With(button).With(new UIPopUpGlass { BackgroundImage = image, BackgroundButton = button });
    }

    /// <summary>
    /// UISceneController reads the Camera from the host of the PopUpCamera component, so both must
    /// stay on one object.
    /// </summary>
    [Template("Trevano/UI/PopUpCamera")]
    private static SceneObject PopUpCamera() => new SceneObject("PopUpCamera").With(new Camera { Depth = 1 }).With(new PopUpCamera());
}
