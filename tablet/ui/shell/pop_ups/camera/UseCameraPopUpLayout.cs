using Engine;
using Engine.UI;
using Trevano.UI;
using static Engine.UI.Kit;

namespace Zorvex.CorranCustomer.UI.PopUps.UseCamera;

internal static class UseCameraPopUpLayout
{
    [Template("PopUps/UseCamera/UseCameraPopUp")]
    private static SceneObject UseCameraPopUp()
    {
        var camera = new SceneObject("camera").Add(new RawImage { Color = Theme.Control, RaycastTarget = false });
        var photo = new SceneObject("photo").Add(new Image { Cover = true, RaycastTarget = false }).Over();
        var (cancel, rotate, take) = (Secondary("Cancel"), Secondary(Icon.CameraSwitch, "Rotate camera"), Primary(Icon.Camera, "Take"));
        var (retake, use) = (Secondary("Retake"), Primary("Use"));
        var view = new UseCameraPopUpView
        {
            CameraBackground = camera,
            Fit = camera.Host.Add(new AspectRatioFitter { Envelope = true }),
            PhotoBackground = photo,
            CancelBtn = cancel,
            RotateCameraBtn = rotate,
            TakePhotoBtn = take,
            RetakePhotoBtn = retake,
            UsePhotoBtn = use,
            TakePhotoView = Step(camera, cancel, rotate, take),
            UsePhotoView = Step(photo, retake, use).Hidden(),
        };
        var close = IconButton(Icon.Close);
        return PopUp<UseCameraPopUpController>(c => (c.View, c.CloseButton) = (view, close),
            Sheet(Title("Photo"), close, Layers(view.TakePhotoView, view.UsePhotoView)));
    }

    /// <summary>A picture in a square, which is what the profile shows of it, above its buttons.</summary>
    private static SceneObject Step(SceneObject picture, params SceneObject[] buttons)
    {
        var square = new SceneObject("square", picture).With(new Clip { Corner = Corner.Card }).With(new AspectRatioFitter());
        foreach (var button in buttons) button.FillWidth().Get<Button>()!.Large();
        return Column(Space.L, new SceneObject("free space", square).FillHeight(), Row(Space.M, buttons));
    }
}
