using System;
using System.IO;
using System.Net;
using Engine;
using Trevano;
using Trevano.Core;
using Trevano.Data;
using Zorvex.CorranCustomer.GlobalServer;
using Zorvex.Network.RestClient;

namespace Zorvex.CorranCustomer;

/// <summary>
/// Brings one player's picture from the file host or, when that has nothing newer or is out of reach, from this tablet.
/// Started with whether the picture was loaded before in this run.
/// </summary>
public sealed class LoadAvatarCommand : StateCommand
{
    private const string Folder = "Avatars";
    private const double SecondsUntilFinish = 0.0001;

    private string _path = "";
    // written by the worker before it asks for the update that reads them
    private Picture? _picture;
    private bool _isFailed;

    private sealed record Picture(byte[] Data, Texture Decoded);

    /// <summary>What the command fulfils; set before it starts.</summary>
    public AvatarLoadingResult? Result { get; set; }

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        if (Result is null)
        {
            Logger.LogWarning(AppLogChannel.AvatarManager, "No input data to load avatar");
            FinishCommand(false);
            return;
        }

        var folder = Path.Combine(ConfigHelper.GetPath(StorageType.Documents), Folder);
        _path = Path.Combine(folder, $"{Result.Profile.UserGlobalId}.jpg");
        if (args is [true])
        {
            if (File.Exists(_path)) Work(Read);
            else FinishAsLoaded(null);
            return;
        }

        Directory.CreateDirectory(folder);
        if (string.IsNullOrEmpty(Result.Profile.UserAvatarUrl)) FinishAsLoaded(null);
        else When(GlobalServerSecurityController.Instance.DownloadProfileAvatar(_path, Result.Profile.UserAvatarUrl), OnDownloaded);
    }

    protected override void OnScheduledUpdate()
    {
        base.OnScheduledUpdate();
        if (_isFailed) FinishCommand(false);
        else FinishAsLoaded(_picture);
    }

    protected override void OnFinishCommand(bool success)
    {
        // whatever went wrong, nobody may wait for ever
        if (Result is { IsLoaded: false } result) result.Finish(AvatarLoadingStatus.Error);
        base.OnFinishCommand(success);
    }

    private void OnDownloaded(IWebServiceResult<DownloadFileRequest, byte[], WebCallEmptyFault> answer)
    {
        if (answer.IsSuccessful) Work(() => Save(answer.Response ?? []));
        else if (answer.HttpStatus == HttpStatusCode.NotFound) Work(DeleteCopy);
        else if (answer.HttpStatus == HttpStatusCode.NotModified || answer.Error!.Status.IsServerFullUnreachable()) ReadCopy();
        else
        {
            Logger.Log(AppLogChannel.AvatarManager, "Unable to download Velkan avatar: " + _path);
            FinishCommand(false);
        }
    }

    private void ReadCopy()
    {
        if (File.Exists(_path)) Work(Read);
        else FinishCommand(false);
    }

    private Picture? Save(byte[] data)
    {
        // what answers with a page of its own in the host's place must not cost the copy
        if (Decode(data) is not { } picture) return File.Exists(_path) ? Read() : null;
        SafeFile.Write(_path, file => file.Write(data));
        return picture;
    }

    private Picture? Read() => Decode(File.ReadAllBytes(_path));

    private Picture? DeleteCopy()
    {
        File.Delete(_path);
        return null;
    }

    private Picture? Decode(byte[] data)
    {
        if (AvatarLoadingResult.Decode(data) is { } decoded) return new Picture(data, decoded);
        Logger.LogWarning(AppLogChannel.AvatarManager, $"'{_path}' is no picture that can be shown");
        return null;
    }

    /// <summary>Touches files and decodes on a worker thread and lets the main thread finish.</summary>
    private void Work(Func<Picture?> job) => ThreadJobs.ExecuteAsyncJob(_ => job(), null, new ThreadJobResponder(
        picture =>
        {
            _picture = (Picture?)picture;
            ScheduleUpdate(SecondsUntilFinish, repeat: false);
        },
        exception =>
        {
            Logger.LogWarning(
                AppLogChannel.AvatarManager, $"Unable to load velkan avatar image from file system: {_path}. Error:{exception}");
            _isFailed = true;
            ScheduleUpdate(SecondsUntilFinish, repeat: false);
        }));

    private void FinishAsLoaded(Picture? picture)
    {
        try
        {
            Result!.Finish(AvatarLoadingStatus.Loaded, picture?.Data, picture?.Decoded);
        }
        finally
        {
            FinishCommand(true);
        }
    }
}
