using System;
using Engine;

namespace Trevano.Core;

/// <summary>A process-wide component: made on first use on an object of its own, kept across screen loads.</summary>
public abstract class Singleton<T> : Singleton where T : Singleton<T>
{
    private static readonly bool IsCustomInitialized =
        Attribute.IsDefined(typeof(T), typeof(CustomInitializedAttribute), inherit: true);

    private static T? _instance;
    private static bool _instantiated;

    static Singleton() => Statics.OnReset(static () => (_instance, _instantiated) = (null, false));

    /// <summary>
    /// The one component. There is none yet of a class with <see cref="CustomInitializedAttribute"/> before its
    /// <see cref="Initialize"/>; while the program ends nothing new is made, and the last one answers until the end.
    /// </summary>
    public static T Instance
    {
        get
        {
            if (!_instantiated && !IsCustomInitialized && Stage.IsRunning)
                Initialize();
            return _instance!;
        }
    }

    /// <summary>Takes the component that a loaded scene holds, or makes one.</summary>
    public static void Initialize()
    {
        _instance = Stage.Current.Find<T>(includeInactive: true) ?? Create();
        _instantiated = true;
    }

    private static T Create()
    {
        var root = GetRootObject();
        var host = SceneObject.OnStage(typeof(T).FullName!);
        var created = (T)host.Add(typeof(T));
        host.SurvivesSceneLoads = true;
        host.SetParent(root);
        return created;
    }

    /// <summary>The object wakes; <see cref="Instance"/> may not be set yet.</summary>
    protected virtual void Init() { }

    protected virtual void OnStart() { }

    protected override void HandleWake()
    {
        base.HandleWake();
        Init();
    }

    protected override void HandleStart()
    {
        base.HandleStart();
        OnStart();
    }

    protected override void OnReleaseResources()
    {
        base.OnReleaseResources();
        if (_instance == this && Stage.IsRunning)
            (_instance, _instantiated) = (null, false);
    }
}
