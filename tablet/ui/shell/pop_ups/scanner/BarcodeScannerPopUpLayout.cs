/*
 * Builds the scanner pop-up: the camera's picture at the back, and over it a finder that darkens
 * everything but a square frame. The finder is a column of three bands, with the hint in the top
 * one, the clear frame between two shades in the middle one, and the button for the other camera
 * in the bottom one. Shade and Frame make its pieces. The view is a plain object, so it is only
 * handed to the controller and not attached to the tree.
 */
using System.Numerics;
using Engine;
using Engine.UI;
using static Engine.UI.Kit;

namespace Zorvex.CorranCustomer.UI.PopUps.BarcodeScanner;

internal static class BarcodeScannerPopUpLayout
{
    private const float FrameSide = 880, CornerLength = 176, CornerLine = 16;

    [Template("PopUps/BarcodeScanner/BarcodeScannerPopUp")]
    private static SceneObject BarcodeScannerPopUp()
    {
        // The fitter is made along with the view because the picture's object needs it next, and
        // the controller passes the same one on when it shows a camera frame.
        var view = new BarcodeScannerPopUpView { AspectRatio = new AspectRatioFitter { Envelope = true } };
        var popUp = new BarcodeScannerPopUpController { View = view };
        view.CameraImage = new SceneObject("camera").With(view.AspectRatio)
            .Add(new RawImage { Color = Theme.Control, RaycastTarget = false });
        var square = new SceneObject("square", view.CameraImage).With(new AspectRatioFitter { Envelope = true });
        view.Hint = Display(BarcodeScannerPopUpView.Instruction).Centered().Lines(2).ShrinkTo(TextStyle.Body);
        var finder = Column(0,
            Shade(view.Hint.Over(Space.L, 0, Space.L)),
            Row(0, Shade(), Frame(), Shade()).High(FrameSide),
            Shade(Middle(view.SwitchCameraButton = Secondary(Icon.CameraSwitch, "Switch camera")).Over()));
        // The finder comes after the picture so that it lies on top. The clip cuts off what the
        // enveloping picture has beyond the window, and rounds the corners.
        var window = new SceneObject("window", square, finder.Over()).With(new Clip { Corner = Corner.Card }).FillHeight();
        return PopUp(Sheet(Title("Scan code"), popUp.CloseButton = IconButton(Icon.Close), window)).With(popUp);
    }

    /// <summary>
    /// Fills the room that is left in its band. It takes no touches itself, and may hold content
    /// such as the hint.
    /// </summary>
    private static SceneObject Shade(SceneObject? content = null) =>
        new SceneObject("shade", content).With(new Image { Color = Theme.Glass.WithAlpha(0.5f), RaycastTarget = false }).Fill();

    private static SceneObject Frame()
    {
        var frame = new SceneObject("frame").Wide(FrameSide).High(FrameSide);
        // Each corner gets two plates at the same anchor, one 176 by 16 and one 16 by 176, which
        // together form an L.
        foreach (var corner in (Vector2[])[new(0, 0), new(0, 1), new(1, 0), new(1, 1)])
        {
            Plate(Theme.Accent, Corner.Round).At(corner, default, new Vector2(CornerLength, CornerLine)).Host.SetParent(frame);
            Plate(Theme.Accent, Corner.Round).At(corner, default, new Vector2(CornerLine, CornerLength)).Host.SetParent(frame);
        }
        return frame;
    }
}
