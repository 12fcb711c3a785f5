using System;
using System.Collections.Generic;
using System.Linq;
using System.Reflection;
using Engine;
using Engine.UI;
using Trevano.Core;
using Trevano.UI;
using Zorvex.CorranCustomer.UI.Components;

namespace Zorvex.CorranCustomer;

/// <summary>
/// The base of every screen: its states, its strategy, the back key, the way to other screens and its shared decorations.
/// </summary>
public abstract class UICorranCustomerSceneController : UISceneController, IStateMachineContainer, IGotoBackHandler, IBackHandler
{
    private readonly Dictionary<Type, Component> _ui = [];

    protected UICorranCustomerSceneController() => StateMachine = new StateMachine(this);

    public StateMachine StateMachine { get; }

    /// <summary>Who answers the back key where no Back button does: the current state if it can, else the screen.</summary>
    public IGotoBackHandler GotoBackHandler => StateMachine.State as IGotoBackHandler ?? this;
    public SceneObject HostObject => Host;

    public string Title { set => GetUI<GameTitleComponent>().Title = value; }
    public Color TitleColor { set => GetUI<GameTitleComponent>().TitleColor = value; }
    public Signal BtnBackClicked => GetUI<GameBottomPanelComponent>().OnBackClick;

    private static AppSceneNavigator SceneNavigation => AppCache.Instance.SceneNavigation;

    public static string GetFlow() => $"{SceneNavigation.Flow} - {SceneNavigation.SceneIndex}";

    protected override void OnInitialize()
    {
        base.OnInitialize();
        if (AppController.Instance.Model is null) return;

        var byDefault = GetType().GetCustomAttribute<DefaultStrategyAttribute>(inherit: true);
        if (byDefault is not null) Bind((UIControllerStrategy?)Activator.CreateInstance(byDefault.Type));
        if (byDefault is not { IsMainStrategy: true }) Bind(SceneNavigation.Flow.StrategyByType(GetType()));
    }

    private void Bind(UIControllerStrategy? strategy)
    {
        if (strategy is null) return;
        Strategy = strategy;
        strategy.SetController(this);
        strategy.Initialize();
    }

    void IBackHandler.OnBack()
    {
        // a state that has not started yet could not ask
        if (StateMachine.State is not { IsRunning: false }) OnBackClick();
    }

    public void OnBackClick() => GotoBackHandler.GotoBack();

    /// <summary>Does nothing while a request is under way.</summary>
    public virtual void GotoBack()
    {
        if (!UIManager.IsShowedBlocker) LoadPreviousScene();
    }

    /// <summary>The screen's states choose what follows them themselves.</summary>
    public virtual void Next(StateCommand previousState) { }

    public void LoadPreviousScene() => LoadScene(SceneNavigation.Previous([]));

    public override void LoadScene<T>() => LoadScene(typeof(T));

    public override void LoadScene<T>(object?[] args) => LoadScene(typeof(T), args);

    public void LoadScene(Type type, params object?[] args) => LoadScene(SceneNavigation.Next(type, args));

    /// <summary>The one of two screens that comes next in the flow, else the one that was visited before.</summary>
    public void LoadScene<T1, T2>(params object?[] args) => LoadScene([typeof(T1), typeof(T2)], args);

    public void LoadScene(Type[] types, params object?[] args)
    {
        if (SceneNavigation.Transition.FindAvailableType(SceneNavigation.SceneIndex + 1, types) is { } next) LoadScene(next, args);
        else if (types.Any(SceneNavigation.TryToRevertToPreviousScene)) LoadPreviousScene();
    }

    public void LoadSceneWithStrategy<TScene, TStrategy>(params object?[] args) where TStrategy : UIControllerStrategy =>
        LoadScene(SceneNavigation.NextWithStrategy(typeof(TScene), typeof(TStrategy), args));

    public void LoadScene(SceneData? data)
    {
        StateMachine.ApplyState<StateCommand>();
        CorranCustomerUIManager.LoadScene(data);
    }

    /// <summary>Adds a shared decoration to the screen; there is one of each class.</summary>
    public T? CreateUI<T>() where T : Component
    {
        if (TemplateFactory.CreateInstance<T>() is not { } part) return null;
        part.Host.SetParent(Host);
        if (part.Host.GetInChildren<Canvas>() is { } canvas) canvas.Camera = Camera.Main;
        _ui.Add(typeof(T), part);
        return part;
    }

    public T GetUI<T>() where T : Component => (T)_ui[typeof(T)];

    public IReadOnlyCollection<Component> GetAllUIs() => _ui.Values;
}
