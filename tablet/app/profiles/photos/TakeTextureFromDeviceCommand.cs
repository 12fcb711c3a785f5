/*
 * Gets a permission, then a path from the camera pop-up or the file picker, and decodes that file
 * off the main thread. Both ways meet in FinishWith, which sets the texture before it finishes the
 * command, so whoever is told of success can read it. A refusal, a cancelled choice and an
 * unreadable picture all finish the command as failed.
 */
using System.Collections;
using System.Threading.Tasks;
using Engine;
using Trevano;
using Trevano.Core;
using Zorvex.CorranCustomer.UI.PopUps.UseCamera;

namespace Zorvex.CorranCustomer;

/// <summary>Gets a photo from the camera or, started with false, from the album.</summary>
public sealed class TakeTextureFromDeviceCommand : StateCommand
{
    private const string CameraPermission = "android.permission.CAMERA";
    private const string AlbumPermission = "android.permission.READ_EXTERNAL_STORAGE";
    /// <summary>The device does not say when somebody refuses.</summary>
    private const double SecondsToAgree = 60;

    /// <summary>Upright; there once the command has succeeded.</summary>
    public Texture? Texture { get; private set; }

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        StartRoutine(args is [true] ? UseCamera() : UseAlbum());
    }

    private IEnumerator UseCamera()
    {
        yield return Ask(CameraPermission);
        // Ask also returns when its time is up, so the answer has to be checked again here.
        if (!Device.Permissions.IsGranted(CameraPermission))
        {
            FinishCommand(false);
            yield break;
        }
        var popUp = Open<UseCameraPopUpController>(camera =>
        {
            var path = camera.TakedPhotoPath;
            // The load takes its turn in PhotoFile's queue, so it can't overlap other work queued
            // there on the same path.
            if (camera.Canceled) FinishCommand(false);
            else StartRoutine(FinishWith(PhotoFile.InTurn(() => UprightPhoto.Load(path))));
        });
        // Registered outside the callback, so it covers a cancelled camera as well.
        AtRelease(popUp.DeletePhoto);
    }

    private IEnumerator UseAlbum()
    {
        yield return Ask(AlbumPermission);
        if (!Device.Permissions.IsGranted(AlbumPermission))
        {
            FinishCommand(false);
            yield break;
        }
        var choice = Device.FilePicker.PickPicture();
        yield return Wait.Until(() => choice.IsCompleted);
        // Result would throw for a failed or cancelled task, so such a task becomes a choice
        // without a path.
        var picked = choice.IsCompletedSuccessfully ? choice.Result : new PickedFile(null, choice.Exception?.Message ?? "");
        if (picked.Path is { } path)
        {
            yield return FinishWith(Task.Run(() => UprightPhoto.Load(path)));
            yield break;
        }
        if (!picked.IsCancelled) Logger.Log(AppLogChannel.Exceptions, "PickerEventListener Error: " + picked.Error);
        FinishCommand(false);
    }

    private static IEnumerator Ask(string permission)
    {
        Device.Permissions.Request(permission);
        // Without this limit a refusal would keep the routine waiting for ever.
        var limit = Clock.RealTime + SecondsToAgree;
        yield return Wait.Until(() => Device.Permissions.IsGranted(permission) || Clock.RealTime > limit);
    }

    private IEnumerator FinishWith(Task<Texture?> loading)
    {
        yield return Wait.Until(() => loading.IsCompleted);
        if (loading.Exception is { } exception) Logger.LogException(exception);
        // Load gives null for a file that is no picture, so a task that ran well can still mean
        // failure.
        Texture = loading.IsCompletedSuccessfully ? loading.Result : null;
        FinishCommand(Texture is not null);
    }
}
