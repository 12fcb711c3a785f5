using System;
using System.Collections;
using System.IO;
using Engine;
using Trevano.Core;
using Trevano.Data;

namespace Trevano.Utils;

/// <summary>Loads one file: from the cache folder when it is there, else from the address the class knows.</summary>
public abstract class DownloadManagerCommand : StateCommand
{
    private DynamicFile _file = null!;
    private WebFetch? _request;

    public DynamicFile File => _file;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        _file = (DynamicFile)args[0]!;
        if (System.IO.File.Exists(_file.Path))
            StartRoutine(LoadFile(_file.Path));
        else
            Download();
    }

    protected override void OnReleaseResources()
    {
        base.OnReleaseResources();
        _request?.Dispose();
        _request = null;
    }

    /// <summary>Starts <see cref="LoadURL"/> with the file's address.</summary>
    protected abstract void Download();

    protected IEnumerator LoadFile(string path) => LoadURL("file://" + path);

    protected IEnumerator LoadURL(string url)
    {
        var request = _request = new WebFetch(url);
        yield return request;
        if (!IsRunning)
            yield break;

        if (Take(request) is { } error)
        {
            // what follows the path may be a key to it
            Logger.Log(LogChannel.Core, "Unable to load url " + url.Split('?')[0] + ". Error:" + error);
            _file.IsLoaded = false;
            FinishCommand(false);
            yield break;
        }

        _file.IsLoaded = true;
        Store(request.Bytes);
        FinishCommand(true);
    }

    /// <summary>Gives the file what has arrived; returns what went wrong, if anything did.</summary>
    private string? Take(WebFetch request)
    {
        if (request.Error.Length > 0)
            return request.Error;

        try
        {
            _file.Load(request);
            return null;
        }
        catch (Exception exception)
        {
            return exception.Message;
        }
    }

    private void Store(byte[] content)
    {
        if (System.IO.File.Exists(_file.Path))
            return;

        try
        {
            SafeFile.Write(_file.Path, stream => stream.Write(content));
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Logger.LogException(LogChannel.Core, exception, "Unable to store file to path {0}", _file.Path);
        }
    }
}
