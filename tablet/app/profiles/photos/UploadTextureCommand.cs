using System.Collections;
using System.IO;
using Engine;
using Trevano;
using Trevano.Core;
using Trevano.Data;
using Zorvex.CorranCustomer.GlobalServer;

namespace Zorvex.CorranCustomer;

/// <summary>Makes a photo the signed-in player's picture. Started with the photo, his nickname and his id in the cloud.</summary>
public sealed class UploadTextureCommand : StateCommand
{
    private const string Folder = "Images";

    /// <summary>The cloud has the photo. Raised also after the command was terminated: a request on its way cannot be taken back.</summary>
    public Signal Uploaded { get; } = new();

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        StartRoutine(Upload((Texture)args[0]!, (int)args[2]!));
    }

    private IEnumerator Upload(Texture photo, int userId)
    {
        var path = Path.Combine(ConfigHelper.GetPath(StorageType.Documents), Folder, $"{userId}.jpg");
        var storing = PhotoFile.InTurn(() => Store(photo, path));
        AtRelease(() => PhotoFile.Delete(path));
        yield return Wait.Until(() => storing.IsCompleted);
        if (storing.Exception is { InnerException: { } exception })
        {
            // what lies there now would be an older photo
            Logger.Log(AppLogChannel.Exceptions, "Unable to store image to path " + path, exception);
            FinishCommand(false);
            yield break;
        }

        GlobalServerSecurityController.Instance.UpdateProfileAvatar(path).AddListener(answer =>
        {
            if (answer.IsSuccessful)
            {
                AvatarManager.Instance.RemoveAvatar(userId);
                Uploaded.Raise();
            }
            FinishCommand(answer.IsSuccessful);
        });
    }

    private static void Store(Texture photo, string path)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        SafeFile.Write(path, file => file.Write(photo.EncodeJpeg()));
    }
}
