/*
 * Holds a token and an object for each registered tween until it ends. OnCompleteTween reports
 * success; the scheduled check reports a fault for ids that no running tween of the stage carries.
 * Both go through Take, which removes the entry, so a token is fired once at most.
 */
using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using Engine;
using Trevano.Core;

namespace Trevano.Utils;

/// <summary>Tells how tweens ended: as a success when they completed, as a fault when they vanished before that.</summary>
public sealed class TweenManager : Singleton<TweenManager>
{
    private const double SecondsBetweenChecks = 1;

    private readonly Dictionary<int, AsyncToken<SceneObject>> _resultsMap = [];
    private readonly Dictionary<int, SceneObject> _objectsMap = [];
    private int _id;

    public AsyncToken<SceneObject> RegisterTween(out int id, SceneObject go)
    {
        id = _id++;
        _objectsMap[id] = go;
        return _resultsMap[id] = new AsyncToken<SceneObject>(go);
    }

    /// <summary>A fade has reached another transparency.</summary>
    public void OnUpdateAlpha(int id, float alpha)
    {
        // An id that has already ended is passed over.
        if (_objectsMap.TryGetValue(id, out var go))
            SceneObjectUtils.SetAlpha(go, alpha);
    }

    public void OnCompleteTween(int id) => Take(id)?.FireResponse();

    protected override void OnStart()
    {
        base.OnStart();
        ScheduleUpdate(SecondsBetweenChecks, true);
    }

    protected override void OnScheduledUpdate()
    {
        base.OnScheduledUpdate();
        var running = Stage.Current.Tweens.Running.Where(static tween => tween.IsRunning).Select(static tween => tween.Id).ToHashSet();
        // The ids are copied before the loop, since Take changes the map and code answering a
        // fault may register new tweens.
        foreach (var id in _resultsMap.Keys.Where(id => !running.Contains(GetTweenId(id))).ToArray())
            Take(id)?.FireFault();
    }

    /// <summary>
    /// Register gives the stage this same text as the tween's id; the check finds the tween only
    /// while both agree.
    /// </summary>
    internal static string GetTweenId(int id) => id.ToString(CultureInfo.InvariantCulture);

    /// <summary>
    /// Gives null for an id already taken, which makes a second ending do nothing.
    /// </summary>
    private AsyncToken<SceneObject>? Take(int id)
    {
        _objectsMap.Remove(id);
        return _resultsMap.Remove(id, out var token) ? token : null;
    }
}
