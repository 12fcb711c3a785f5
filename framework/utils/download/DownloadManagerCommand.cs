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

        if (request.Error.Length > 0)
        {
            // what follows the path may be a key to it
            Logger.Log(LogChannel.Core, "Unable to load url " + url.Split('?')[0] + ". Error:" + request.Error);
            _file.IsLoaded = false;
            FinishCommand(false);
            yield break;
        }

        _file.Load(request);
        _file.IsLoaded = true;
        Store(request.Bytes);
        FinishCommand(true);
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
