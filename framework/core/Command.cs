using System;
using System.Collections.Generic;
using Engine;
using Trevano.UI;

namespace Trevano.Core;

/// <summary>
/// A piece of work on a scene object. It starts at the next start pass after it was made, finishes once, with success
/// or failure, and is removed a second later.
/// </summary>
public abstract class Command : ScheduledBehaviour
{
    private const double SecondsKeptAfterFinish = 1;

    private object?[] _args = [];
    private bool _running = true;
    private bool _started;
    private bool _resourcesReleased;
    private bool _success;

    protected Command() => Logger.Log(LogChannel.Core, $"Created command {GetType().Name}");

    public CommandScope Scope { get; private set; }

    /// <summary>Started and not finished.</summary>
    public bool IsRunning => _running && _started;

    public bool IsFinishing => !_running;

    public bool FinishedWithSuccess => _success;

    /// <summary>Tells whether it succeeded, once it has finished and given back what it held.</summary>
    public Signal<bool> Finished { get; } = new();

    protected override bool RunsRoutines => _running;

    /// <summary>
    /// Starts a command in the scope its class asks for, by default the application's. A class for the scope of a screen
    /// gives null while there is no screen.
    /// </summary>
    public static T Execute<T>(params object?[] args) where T : Command => Execute<T>(typeof(T), args);

    /// <summary>As for <typeparamref name="T"/>, but the command made is of a derived class.</summary>
    public static T Execute<T>(Type type, params object?[] args) where T : Command
    {
        var root = Singleton.GetRootObject();
        if (IsSingletone(typeof(T)) && FindUnfinished(Stage.Current.FindAll<T>(includeInactive: true)) is { } existing)
            return existing;

        var scope = Attribute.GetCustomAttributes(
            typeof(T), typeof(CommandScopeAttribute)) is [CommandScopeAttribute { IsApplication: false }, ..]
            ? CommandScope.Scene
            : CommandScope.Application;
        var host = scope == CommandScope.Scene ? UIManager.CurrentSceneController.OrNull()?.Host : MakeHost(typeof(T).Name, root);
        return host is null ? null! : (T)Create(type, host, scope, args);
    }

    public static StateCommand ExecuteStateCommand(Type type, params object?[] args) => Execute<StateCommand>(type, args);

    public static T ExecuteOn<T>(SceneObject host, params object?[] args) where T : Command =>
        IsSingletone(typeof(T)) && FindUnfinished(host.GetAll<T>()) is { } existing
            ? existing
            : (T)Create(typeof(T), host, CommandScope.Host, args);

    public static Command ExecuteOn(Type type, SceneObject host, params object?[] args) =>
        Create(type, host, CommandScope.Host, args);

    private static bool IsSingletone(Type type) => Attribute.IsDefined(type, typeof(SingletoneAttribute), inherit: true);

    private static T? FindUnfinished<T>(List<T> commands) where T : Command
    {
        var existing = commands.Find(command => command._running);
        if (existing is not null)
            Logger.Log(LogChannel.Core, $"Found existing command {existing.Host.Name} ({existing.GetType().Name})");
        return existing;
    }

    private static SceneObject MakeHost(string name, SceneObject root)
    {
        var host = new SceneObject(name) { SurvivesSceneLoads = true };
        host.SetParent(root);
        return host;
    }

    private static Command Create(Type type, SceneObject host, CommandScope scope, object?[] args)
    {
        var command = (Command)host.Add(type);
        command._args = args;
        command.Scope = scope;
        return command;
    }

    /// <summary>Ends the command from outside, if it has not finished.</summary>
    public void Terminate(bool success)
    {
        if (_running)
            FinishCommand(success);
    }

    /// <summary>The work begins; an exception ends it as a failure.</summary>
    protected abstract void OnStart(object?[] args);

    protected virtual void OnFinishCommand(bool success) { }

    /// <summary>The program came back from the background while the command runs.</summary>
    protected virtual void OnApplicationResumed() { }

    /// <summary>Ends the command; only the first call counts.</summary>
    protected void FinishCommand(bool success)
    {
        if (!_running)
            return;

        _success = success;
        StopWork();
        // no frame calls either
        Enabled = false;
        Logger.Log(LogChannel.Core, "Finishing command " + GetType().Name);
        try
        {
            OnFinishCommand(success);
        }
        finally
        {
            Release();
            RemoveLater();
            Finished.Raise(success);
        }
    }

    protected override void HandleStart()
    {
        base.HandleStart();
        if (!_running)
            return;

        _started = true;
        RunTriggers();
        Logger.Log(LogChannel.Core, $"Executing command {GetType().Name}");
        try
        {
            OnStart(_args);
        }
        catch (Exception exception)
        {
            Logger.LogException(LogChannel.Core, exception, "Unable to execute command {0}", GetType().Name);
            FinishCommand(false);
        }
    }

    protected override void HandleApplicationPause(bool paused)
    {
        base.HandleApplicationPause(paused);
        if (!paused && IsRunning)
            OnApplicationResumed();
    }

    protected override void HandleApplicationQuit()
    {
        // one that has not started holds nothing, and one that has finished has released it
        if (_started && !_resourcesReleased)
            base.HandleApplicationQuit();
        _resourcesReleased = true;
        EndScheduling();
    }

    protected override void HandleDestroy()
    {
        Logger.Log(LogChannel.Core, $"Command {GetType().Name} has beed destroyed");
        Release();
    }

    private void RunTriggers()
    {
        foreach (var attribute in Attribute.GetCustomAttributes(GetType(), typeof(CommandTriggerAttribute), inherit: true))
        {
            try
            {
                ((CommandTriggerAttribute)attribute).OnCommandStart(this, _args);
            }
            catch (Exception exception)
            {
                Logger.LogException(LogChannel.Core, exception, "Unable to execute trigger {0}", attribute.GetType().Name);
            }
        }
    }

    // the object is kept for a moment after its end, and must not act in that time
    private void StopWork()
    {
        _running = false;
        StopRoutines();
        Lifetime.End();
    }

    private void Release()
    {
        StopWork();
        if (!_resourcesReleased && _started)
        {
            try
            {
                OnReleaseResources();
            }
            catch (Exception exception)
            {
                Logger.LogException(LogChannel.Core, exception, "Error during release command resources");
            }
        }

        _resourcesReleased = true;
        EndScheduling();
    }

    private void RemoveLater()
    {
        if (Scope == CommandScope.Application)
            Host.Destroy(SecondsKeptAfterFinish);
        else
            Destroy(SecondsKeptAfterFinish);
    }
}
