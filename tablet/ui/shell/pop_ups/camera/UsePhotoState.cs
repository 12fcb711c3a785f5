/*
 * Shows the middle square of the texture that TakePhotoState passes on, then either goes back to
 * that state or closes the pop-up as not cancelled.
 */
using System;
using System.Numerics;
using Engine;

namespace Zorvex.CorranCustomer.UI.PopUps.UseCamera;

/// <summary>Shows the photo taken, to be used or taken again.</summary>
public sealed class UsePhotoState : UseCameraState
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        var photo = (Texture)args[0]!;
        (View.TakePhotoView.Active, View.UsePhotoView.Active) = (false, true);
        Listen(View.RetakePhotoBtn.Clicked, Retake);
        Listen(View.UsePhotoBtn.Clicked, Use);
        // For a photo of 480 by 640 the side is 480 and the cut starts at 0, 80.
        var side = Math.Min(photo.Width, photo.Height);
        View.PhotoBackground.Sprite = new Sprite(
            photo, new Rect((photo.Width - side) / 2, (photo.Height - side) / 2, side, side), Vector2.Zero);
    }

    private void Retake() => StateMachine.ApplyState<TakePhotoState>();

    private void Use() => Controller.ClosePopUp(canceled: false);
}
