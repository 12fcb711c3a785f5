using System;
using System.Collections.Generic;

namespace Engine;

/// <summary>One request to load a scene.</summary>
public sealed class SceneLoad
{
    internal SceneLoad(string name, bool additive) => (Name, IsAdditive) = (name, additive);

    public string Name { get; }
    public bool IsAdditive { get; }
    public bool IsDone { get; internal set; }
    /// <summary>A newer load took its place before it began.</summary>
    public bool IsDropped { get; internal set; }
}

/// <summary>Changes scenes between two frames: the old one is gone before the new one wakes.</summary>
public sealed class SceneLoader
{
    private readonly Stage _stage;
    private readonly List<SceneLoad> _pending = [];

    internal SceneLoader(Stage stage) => _stage = stage;

    /// <summary>The name of the scene loaded last.</summary>
    public string Current { get; private set; } = "";
    public bool IsLoading => _pending.Count > 0;

    /// <summary>Raised when a newer load drops one that has not begun.</summary>
    public event Action<SceneLoad>? Dropped;

    /// <summary>Loads at the start of the next frame. A replacing load drops every other that has not begun.</summary>
    public SceneLoad Load(string name, bool additive = false)
    {
        var load = new SceneLoad(name, additive);
        if (!additive)
        {
            foreach (var older in _pending.ToArray())
            {
                older.IsDropped = true;
                _pending.Remove(older);
                Dropped?.Invoke(older);
            }
        }
        _pending.Add(load);
        return load;
    }

    internal void Proceed()
    {
        // a load asked for while a scene wakes waits for the next frame
        var count = _pending.Count;
        while (count-- > 0 && _pending.Count > 0)
        {
            var load = _pending[0];
            _pending.RemoveAt(0);
            Perform(load);
        }
    }

    private void Perform(SceneLoad load)
    {
        if (Make(load.Name) is not { } scene)
        {
            load.IsDone = true;
            return;
        }

        if (!load.IsAdditive)
            foreach (var root in _stage.RootList.ToArray())
                if (!root.SurvivesSceneLoads) _stage.Life.End(root);

        Current = load.Name;
        _stage.TimeOfSceneLoad = Clock.RealTime;
        _stage.Add(scene);
        load.IsDone = true;
        _stage.Invalidate();
    }

    private static SceneObject? Make(string name)
    {
        try
        {
            if (Layouts.MakeScene(name) is { } scene) return scene;
            Log.Error($"There is no scene '{name}'.");
        }
        catch (Exception exception) { Log.Exception(exception, $"The scene '{name}' could not be made: {exception.Message}"); }
        return null;
    }
}
