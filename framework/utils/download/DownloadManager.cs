using System;
using System.Collections.Generic;
using System.IO;
using Engine;
using Trevano.Core;

namespace Trevano.Utils;

/// <summary>Keeps files fetched by address in a folder and loads each only once.</summary>
public sealed class DownloadManager : Singleton<DownloadManager>, IStateMachineContainer
{
    private const string FOLDER = "DownloadCache";

    private readonly StateMachine _stateMachine;
    private readonly Dictionary<Type, Type> _fileToCommand = [];
    private readonly List<string> _downloadQueue = [];
    private readonly Dictionary<string, DynamicFile> _cache = [];
    private string _folderPath = "";

    static DownloadManager() => Statics.OnReset(static () => (Complete, Fault) = (null, null));

    public DownloadManager() => _stateMachine = new StateMachine(this);

    public delegate void CompleteEventDelegate(DynamicFile file);
    public delegate void FaultEventDelegate(DynamicFile file);

    public static event CompleteEventDelegate? Complete;
    public static event FaultEventDelegate? Fault;

    public SceneObject HostObject => Host;

    public void Next(StateCommand previousState) { }

    /// <summary>Says which command loads files of a class.</summary>
    public void RegisterType<TFile, TCommand>() where TFile : DynamicFile where TCommand : DownloadManagerCommand =>
        _fileToCommand.Add(typeof(TFile), typeof(TCommand));

    /// <summary>The record of the file's name, which loads later unless it was asked for before.</summary>
    public DynamicFile Download(DynamicFile file)
    {
        // a name with a folder in it could lead anywhere
        if (file.FileName.Length == 0 || file.FileName is "." or ".." || Path.GetFileName(file.FileName) != file.FileName)
            throw new ArgumentException($"'{file.FileName}' is not a plain file name.", nameof(file));

        file.Path = Path.Combine(_folderPath, file.FileName);
        if (_cache.TryGetValue(file.Path, out var known))
            return known;

        _downloadQueue.Add(file.Path);
        _cache.Add(file.Path, file);
        _stateMachine.Execute(_fileToCommand[file.GetType()], file).AsyncToken
            .AddResponder(new Responder<StateCommand>(OnDownloadFinished, OnDownloadFault));
        return file;
    }

    protected override void Init()
    {
        base.Init();
        _folderPath = Path.Combine(Folders.PersistentData, FOLDER);
        Directory.CreateDirectory(_folderPath);
    }

    private void OnDownloadFinished(StateCommand command) => Complete?.Invoke(TakeFile(command));

    private void OnDownloadFault(StateCommand command) => Fault?.Invoke(TakeFile(command));

    private DynamicFile TakeFile(StateCommand command)
    {
        var file = ((DownloadManagerCommand)command).File;
        _downloadQueue.Remove(file.Path);
        return file;
    }
}
