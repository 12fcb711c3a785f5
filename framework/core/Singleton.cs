/*
 * Returns the cached root object while it is alive, else looks it up by name on the current stage,
 * and makes one only if that finds nothing.
 */
using Engine;

namespace Trevano.Core;

/// <summary>The root object below which all process-wide components live.</summary>
public abstract class Singleton : ScheduledBehaviour
{
    private const string RootObjectName = "Trevano";

    private static SceneObject? _rootObject;

    static Singleton() => Statics.OnReset(static () => _rootObject = null);

    public static SceneObject GetRootObject()
    {
        // The static reference can outlast the object, so a dead one counts as missing.
        if (_rootObject is { IsAlive: true })
            return _rootObject;

        _rootObject = Stage.Current.FindByName(RootObjectName, includeInactive: true);
        if (_rootObject is not null)
            return _rootObject;

        _rootObject = SceneObject.OnStage(RootObjectName);
        _rootObject.SurvivesSceneLoads = true;
        return _rootObject;
    }
}
