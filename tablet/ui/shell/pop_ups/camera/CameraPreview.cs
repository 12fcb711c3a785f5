using System.Numerics;
using Engine;
using Engine.UI;

namespace Zorvex.CorranCustomer.UI.PopUps;

/// <summary>Shows what a camera sees, upright.</summary>
internal static class CameraPreview
{
    /// <summary>The picture is turned about its middle, so the fitter must cover a square.</summary>
    public static void Show(this RawImage image, AspectRatioFitter fitter, LiveCamera camera, bool isFrontFacing)
    {
        if (camera.Texture.Version == 0) return;
        (image.Texture, image.Color) = (camera.Texture, Color.White);
        fitter.Ratio = (float)camera.Width / camera.Height;
        var angle = camera.RotationAngle;
        // people know themselves from mirrors
        var isMirrored = camera.IsVerticallyMirrored || (isFrontFacing && angle != 0);
        image.Rect.Scale = new Vector3(isFrontFacing && angle == 0 ? -1 : 1, isMirrored ? -1 : 1, 1);
        image.Rect.Rotation = new Vector3(0, 0, -angle);
    }
}
