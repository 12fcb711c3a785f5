/*
 * Runs the camera step of the pop-up: it starts a camera, refreshes the preview in each frame and
 * turns a tap into a stored photo. The tap starts a routine that copies the picture, leaves
 * turning and writing to a worker and then passes the finished texture to UsePhotoState. The
 * chosen side is kept in the controller, so it outlasts this state.
 */
using System.Collections;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Engine;
using Trevano;
using Trevano.Data;

namespace Zorvex.CorranCustomer.UI.PopUps.UseCamera;

/// <summary>Shows what a camera sees until a photo is taken.</summary>
public sealed class TakePhotoState : UseCameraState
{
    private const string Folder = "Photos", FileName = "photo.png";

    private IReadOnlyList<CameraDevice> _devices = [];
    private LiveCamera? _camera;
    /// <summary>
    /// True from the tap until the photo is stored or has failed, which keeps a second one from
    /// starting meanwhile.
    /// </summary>
    private bool _isTaking;

    /// <summary>A camera that has only just started has no picture yet.</summary>
    private bool CanTake => !_isTaking && _camera is { IsPlaying: true, Texture.Version: > 0 };

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Controller.TakedPhotoPath = Path.Combine(Folders.PersistentData, Folder, FileName);
        (View.TakePhotoView.Active, View.UsePhotoView.Active) = (true, false);
        Listen(View.CancelBtn.Clicked, Cancel);
        Listen(View.TakePhotoBtn.Clicked, Take);
        Listen(View.RotateCameraBtn.Clicked, RotateCamera);
        _devices = Device.Cameras.Devices;
        View.NoCamera.Active = _devices.Count == 0;
        // One camera is enough: turning then flips the side, finds no match, and StartCamera
        // restarts the same camera and sets the side back.
        View.RotateCameraBtn.Interactable = _devices.Count > 0;
        StartCamera();
    }

    protected override void HandleFrame()
    {
        base.HandleFrame();
        View.TakePhotoBtn.Interactable = CanTake;
        if (_camera is { IsPlaying: true } camera) View.CameraBackground.Show(View.Fit, camera, FrontFacing);
    }

    protected override void OnReleaseResources()
    {
        base.OnReleaseResources();
        _camera.OrNull()?.Destroy();
    }

    private void StartCamera()
    {
        // a single camera serves for both sides
        if ((_devices.FirstOrDefault(device => device.IsFrontFacing == FrontFacing) ?? _devices.FirstOrDefault()) is { } device)
        {
            FrontFacing = device.IsFrontFacing;
            var screen = Host.Stage!.Screen.CanvasSize;
            // The former camera is given up before the next is made.
            _camera?.Destroy();
            _camera = LiveCamera.Make(device, (int)screen.X, (int)screen.Y);
        }
        _camera?.Play();
    }

    private void RotateCamera()
    {
        _camera?.Stop();
        FrontFacing = !FrontFacing;
        StartCamera();
    }

    private void Cancel() => Controller.ClosePopUp(canceled: true);

    private void Take()
    {
        // The button's state dates from the last frame, so the condition is checked anew.
        if (CanTake) StartRoutine(Take(_camera!));
    }

    private IEnumerator Take(LiveCamera camera)
    {
        _isTaking = true;
        yield return Wait.EndOfFrame;
        // Copied before the worker starts, as the camera may be destroyed meanwhile. Turn swaps
        // the sides: 640 by 480 becomes 480 by 640.
        var (pixels, width, height, isMirrored) = (camera.GetPixels(), camera.Width, camera.Height, FrontFacing);
        // the pop-up may be gone before the worker begins
        var path = Controller.TakedPhotoPath;
        var storing = PhotoFile.InTurn(() => Store(CameraPhoto.Turn(pixels, width, height, isMirrored), path));
        yield return Wait.Until(() => storing.IsCompleted);
        // Cleared before the outcome is looked at, so after a fault the operator can try again.
        _isTaking = false;
        if (storing.Exception is { } exception)
        {
            Logger.LogException(exception);
            Warn("Unable to store the photo");
            yield break;
        }
        StateMachine.ApplyState<UsePhotoState>(storing.Result);
    }

    /// <summary>
    /// Returns the texture it was given, so the next step shows it without reading the file.
    /// </summary>
    private static Texture Store(Texture photo, string path)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        SafeFile.Write(path, file => file.Write(photo.EncodePng()));
        return photo;
    }
}
