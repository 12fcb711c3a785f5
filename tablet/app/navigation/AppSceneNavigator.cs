using System;
using System.Collections.Generic;
using System.Linq;

namespace Zorvex.CorranCustomer;

/// <summary>The history of screens: decides what is remembered, and where a step back leads.</summary>
public sealed class AppSceneNavigator
{
    private readonly Stack<SceneData?> _loadedScenes = new();

    public AppSceneNavigator(AppSceneFlow flow)
    {
        Flow = flow;
        Transition = AppSceneFlow.Flows[0];
        FindTransitionByFlow();
        UpdateFlow(flow.TypeByIndex(0));
    }

    /// <summary>The current screen first, when it belongs to a flow.</summary>
    public IReadOnlyCollection<SceneData?> LoadedScenes => _loadedScenes;
    public AppSceneFlow Flow { get; private set; }

    /// <summary>Stays that of the flow before when the current one has none of its own.</summary>
    public AppSceneTransition Transition { get; private set; }

    /// <summary>The place of the current screen in the transition's flow, or -1.</summary>
    public int SceneIndex { get; private set; }

    /// <summary>Enters a screen. One that was visited before is returned to, and everything after it is forgotten.</summary>
    public SceneData? Next(Type type, object?[] args)
    {
        if (TryToRevertToPreviousScene(type)) return Previous(args);
        UpdateFlow(type);
        var scene = new SceneData(type, Transition, Flow, args);
        if (Flow.IndexByType(type) >= 0) _loadedScenes.Push(scene);
        return scene;
    }

    /// <summary>As <see cref="Next"/>, for a screen that works differently in the flow that gives it this strategy.</summary>
    public SceneData? NextWithStrategy(Type type, Type strategyType, object?[] args)
    {
        if (TryToRevertToPreviousSceneWithStrategy(type, strategyType)) return Previous(args);
        UpdateFlowWithStrategy(type, strategyType);
        var scene = new SceneData(type, Transition, Flow, args);
        _loadedScenes.Push(scene);
        return scene;
    }

    public SceneData? Previous(object?[] args)
    {
        if (!_loadedScenes.TryPop(out _)) return null;
        if (!_loadedScenes.TryPeek(out var top) || top?.Type is null) return new SceneData(args);
        Transition = top.Transition!;
        Flow = top.Flow!;
        SceneIndex = Flow.IndexByType(top.Type);
        return new SceneData(top.Type, Transition, Flow, args);
    }

    public bool TryToRevertToPreviousScene(Type type) => TryToRevert(scene => scene?.Type == type);

    public bool TryToRevertToPreviousSceneWithStrategy(Type type, Type strategyType) =>
        TryToRevert(scene => scene?.Type == type && scene.Flow!.IsContainsStrategyByType(type, strategyType));

    /// <summary>Brings the newest match to the second place, so that the next step back lands on it.</summary>
    private bool TryToRevert(Func<SceneData?, bool> isWanted)
    {
        var distance = _loadedScenes.TakeWhile(scene => !isWanted(scene)).Count();
        if (distance == _loadedScenes.Count) return false;
        if (distance == 0) _loadedScenes.Push(null);
        for (; distance > 1; distance--) _loadedScenes.Pop();
        return true;
    }

    private void UpdateFlow(Type type)
    {
        SceneIndex = Transition.Flow.IndexByType(type);
        if (SceneIndex < 0) EnterFlow(flow => flow.TypeByIndex(0) == type, type);
    }

    private void UpdateFlowWithStrategy(Type type, Type strategyType) =>
        EnterFlow(flow => flow.TypeByIndex(0) == type && flow.IsContainsStrategyByType(type, strategyType), type);

    private void EnterFlow(Func<AppSceneFlow, bool> isWanted, Type type)
    {
        if (Transition.Flows.FirstOrDefault(isWanted) is not { } flow) return;
        Flow = flow;
        FindTransitionByFlow();
        SceneIndex = Transition.Flow.IndexByType(type);
    }

    private void FindTransitionByFlow() =>
        Transition = AppSceneFlow.Flows.FirstOrDefault(transition => transition.Flow == Flow) ?? Transition;
}
