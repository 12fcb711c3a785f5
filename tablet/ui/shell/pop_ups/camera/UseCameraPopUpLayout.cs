/*
 * Builds the camera pop-up with both of its steps in one sheet, laid over each other, and collects
 * their controls in the view that the states work on. The step with the photo starts hidden; each
 * state shows its own step and hides the other when it starts.
 */
using Engine;
using Engine.UI;
using static Engine.UI.Kit;

namespace Zorvex.CorranCustomer.UI.PopUps.UseCamera;

internal static class UseCameraPopUpLayout
{
    [Template("PopUps/UseCamera/UseCameraPopUp")]
    private static SceneObject UseCameraPopUp()
    {
        // Envelope makes the preview cover the whole square, also while it is turned; what juts
        // out is clipped in Step.
        var view = new UseCameraPopUpView { Fit = new AspectRatioFitter { Envelope = true } };
        var popUp = new UseCameraPopUpController { View = view };
        view.CameraBackground = new SceneObject("camera").With(view.Fit).Add(new RawImage { Color = Theme.Control, RaycastTarget = false });
        // Lies over the preview and stays hidden until TakePhotoState has found no device.
        view.NoCamera = Empty(Icon.Camera, "No camera found").Over().Hidden();
        return PopUp(Sheet(Title("Photo"), popUp.CloseButton = IconButton(Icon.Close), Layers(
            view.TakePhotoView = Step(
                new SceneObject("preview", view.CameraBackground, view.NoCamera).Over(),
                view.CancelBtn = Secondary("Cancel"),
                view.RotateCameraBtn = Secondary(Icon.CameraSwitch, "Rotate camera"),
                view.TakePhotoBtn = Primary(Icon.Camera, "Take")),
            view.UsePhotoView = Step(
                view.PhotoBackground = new SceneObject("photo").Add(new Image { Cover = true, RaycastTarget = false }).Over(),
                view.RetakePhotoBtn = Secondary("Retake"),
                view.UsePhotoBtn = Primary("Use")).Hidden()))).With(popUp);
    }

    /// <summary>A picture in a square, which is what the profile shows of it, above its buttons.</summary>
    private static SceneObject Step(SceneObject picture, params SceneObject[] buttons)
    {
        // The fitter keeps its default ratio here, and the clip cuts off what the picture has
        // beyond the square.
        var square = new SceneObject("square", picture).With(new Clip { Corner = Corner.Card }).With(new AspectRatioFitter());
        foreach (var button in buttons) button.FillWidth().Get<Button>()!.Large();
        return Column(Space.L, new SceneObject("free space", square).FillHeight(), Row(Space.M, buttons));
    }
}
