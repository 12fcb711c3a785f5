using System;
using Trevano;
using Trevano.Core;
using Trevano.UI;
using Zorvex.CorranCustomer.UI;

namespace Zorvex.CorranCustomer;

/// <summary>Loads screens through the history, also for code that belongs to no screen.</summary>
public static class CorranCustomerUIManager
{
    public static void LoadScene(Type type, params object?[] args) => LoadScene(AppCache.Instance.SceneNavigation.Next(type, args));

    public static void LoadSceneWithStrategy<TScene, TStrategy>(params object?[] args)
        where TScene : UICorranCustomerSceneController where TStrategy : UIControllerStrategy =>
        LoadScene(AppCache.Instance.SceneNavigation.NextWithStrategy(typeof(TScene), typeof(TStrategy), args));

    public static void LoadSignIn() => LoadScene(typeof(LoginSceneController));

    /// <summary>Ends the current screen's work, then loads. Without a request the operator's menu opens.</summary>
    public static void LoadScene(SceneData? data)
    {
        // a step back out of the history
        if (data is { Type: null }) data = AppCache.Instance.SceneNavigation.Next(typeof(LoginSceneController), []);
        if (UIManager.CurrentSceneController is UICorranCustomerSceneController current)
            current.StateMachine.ApplyState<StateCommand>();

        var type = data?.Type ?? typeof(AdminSceneController);
        Logger.LogFormat(AppLogChannel.Scene, "Loading scene {0}", type);
        UIManager.Load(type, [.. data?.Args ?? []]);
    }

    /// <summary>The screen to load when this one is asked for: itself, or the sign-in where the operator's gate refuses it.</summary>
    internal static Type Admit(Type screen)
    {
        if (OperatorGate.Admits(screen)) return screen;

        Logger.LogWarning(AppLogChannel.Scene, $"{screen.Name} is not loaded: no operator is signed in");
        // no step back may lead to the refused screen
        AppController.Instance.Cache?.SceneNavigation.Next(typeof(LoginSceneController), []);
        return typeof(LoginSceneController);
    }

    public static void SwitchToScene(bool forced, Type? sceneType)
    {
        if (sceneType is not null && (forced || UIManager.CurrentSceneController?.GetType() != sceneType)) LoadScene(sceneType);
    }
}
