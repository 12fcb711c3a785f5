using System;
using System.Collections.Generic;
using System.Threading;
using Engine;
using Engine.UI;
using Trevano.Core;
using Trevano.UI.Commands;
using Trevano.Utils;

namespace Trevano.UI;

/// <summary>Opens screens and pop-ups by the class of their controller, and keeps all input away while work is under way.</summary>
public sealed class UIManager : BlockerHandler
{
    public const int StartingSortingOrder = 100;
    private const int SortingOrdersPerPopUp = 10;
    private const int MostCountedPopUps = 100;

    private static readonly List<UIController> _controllers = [];
    private static readonly List<PendingArguments> _args = [];
    private static UIManager? _instance;

    private readonly Lock _blockerLock = new();
    // one that went with its screen leaves a null: it still counts, but must not keep that screen in memory
    private readonly List<UIPopUpController?> _openedPopUps = [];

    static UIManager()
    {
        Reset();
        Statics.OnReset(Reset);
    }

    private UIManager() { }

    public static Signal SceneLoaded { get; private set; } = new();
    public static Signal<UISceneController> SceneUnloaded { get; private set; } = new();
    public static Signal<UIPopUpController> PopUpIsOpen { get; private set; } = new();
    public static Signal<ExtendedButton> ButtonClicked { get; private set; } = new();

    /// <summary>Title and text of the device's loading dialog.</summary>
    public static string TitleText { get; set; } = "";
    public static string LoadingText { get; set; } = "";

    /// <summary>Null from the call that loads a screen until the new one wakes.</summary>
    public static UISceneController? CurrentSceneController { get; private set; }

    /// <summary>Is asked at every load: returns the screen asked for, or the one that takes its place.</summary>
    public static Func<Type, Type>? Gate { get; set; }

    public static bool IsShowedBlocker => BlockerHandler.GetIsShowedBlocker();

    public static int CountOpenedPopUps => Instance._openedPopUps.FindAll(static popUp => popUp is { IsAlive: true }).Count;

    internal static UIManager Instance => _instance ??= new UIManager();

    /// <summary>What the blocker switches off; it belongs to the screen that was there first.</summary>
    internal static EventSystem? InputEvents { get; set; }

    /// <summary>What pop-ups are seen through.</summary>
    internal Camera? PopUpCamera { get; set; }

    private static BlockerHandler BlockerHandler => Instance;

    /// <summary>Arguments wait for a controller of the class they were given for; a load that was dropped takes them along.</summary>
    private sealed record PendingArguments(object?[] Args, Type? Target)
    {
        public SceneLoad? Load { get; set; }
    }

    public static SceneLoad Load(Type type) => Load(type, []);

    public static SceneLoad Load(Type type, params object?[] args) => Load(type, args, isAdditive: null);

    public static SceneLoad LoadAdditive(Type type, params object?[] args) => Load(type, args, isAdditive: true);

    /// <summary>The stage changes scenes between two frames: the caller may belong to the one that goes.</summary>
    public static void LoadImmediately(Type type, params object?[] args) => Load(type, args, isAdditive: null);

    private static SceneLoad Load(Type type, object?[] args, bool? isAdditive)
    {
        if (Gate?.Invoke(type) is { } admitted && admitted != type)
            (type, args, isAdditive) = (admitted, [], null);

        CurrentSceneController = null;
        var pending = new PendingArguments(args, type);
        _args.Add(pending);
        var scene = GetSceneNameAttribute(type)
            ?? throw new InvalidOperationException($"Scene name for type {type.FullName} not defined. Use UISceneNameAttribute");
        Logger.Log(LogChannel.Scene, "Load scene " + scene.Name);
        pending.Load = Stage.Current.Scenes.Load(scene.Name, isAdditive ?? scene.IsAdditive);
        return pending.Load;
    }

    public static UISceneNameAttribute? GetSceneNameAttribute(Type type) =>
        (UISceneNameAttribute?)Attribute.GetCustomAttribute(type, typeof(UISceneNameAttribute), inherit: true);

    /// <summary>Leaves arguments for the next controller that wakes.</summary>
    public static void PushArgs(params object?[] args) => _args.Add(new PendingArguments(args, null));

    /// <summary>A waking controller takes the newest arguments that are meant for it; there may be none.</summary>
    public static object?[] PollArgs(UIController controller)
    {
        if (controller is UISceneController scene)
            CurrentSceneController = scene;

        _args.RemoveAll(static pending => pending.Load is { IsDropped: true });
        var index = _args.FindLastIndex(pending => pending.Target is null || pending.Target.IsInstanceOfType(controller));
        if (index < 0)
            return [];

        var args = _args[index].Args;
        _args.RemoveAt(index);
        return args;
    }

    internal static void RegisterController(UIController controller)
    {
        _controllers.Add(controller);
        if (controller is not UISceneController scene)
            return;

        CurrentSceneController = scene;
        SceneLoaded.Raise();
    }

    internal static void UnregisterController(UIController controller)
    {
        if (controller is UIPopUpController popUp && _instance?._openedPopUps.IndexOf(popUp) is >= 0 and var place)
            _instance._openedPopUps[place] = null;

        // one that was closed before its start never registered
        if (!_controllers.Remove(controller))
            return;

        if (controller is UISceneController scene)
            SceneUnloaded.Raise(scene);
        if (_controllers.Count > 0 && _controllers[^1] is UISceneController newest)
            CurrentSceneController = newest;
    }

    public static T OpenPopUp<T>() where T : UIPopUpController => OpenPopUp<T>([]);

    public static T OpenPopUp<T>(params object?[] args) where T : UIPopUpController => (T)OpenPopUp(typeof(T), args);

    /// <summary>Opens a pop-up above everything open so far. Its start follows later; null when it has no template.</summary>
    public static UIPopUpController OpenPopUp(Type type, params object?[] args)
    {
        // one closed in this frame is still there, so the first that is found need not be the open one
        if (Attribute.IsDefined(type, typeof(SingletoneAttribute), inherit: false))
            Stage.Current.FindAll<UIPopUpController>(includeInactive: true).FindAll(open => open.GetType() == type).ForEach(ClosePopUp);

        _args.Add(new PendingArguments(args, type));
        if (TemplateFactory.CreateInstance(type) is not UIPopUpController popUp)
            return null!;

        PopUpIsOpen.Raise(popUp);
        var opened = Instance._openedPopUps;
        // those that went with their screen still count, but in a run of weeks they would lift the next one above all dialogs
        if (opened.Count >= MostCountedPopUps)
            opened.RemoveAll(static gone => gone is not { IsAlive: true });
        opened.Add(popUp);
        popUp.SortingOrder = opened.Count * SortingOrdersPerPopUp;
        return popUp;
    }

    /// <summary>The pop-up goes at the end of the frame, so that its result can still be read.</summary>
    public static void ClosePopUp(UIPopUpController controller)
    {
        Instance._openedPopUps.Remove(controller);
        controller.IsClosed = true;
        controller.Host.Destroy();
    }

    public static void ShowBlocker(bool withLoadingMessage) => BlockerHandler.HandleShowBlocker(withLoadingMessage);

    /// <summary>Input is free again, however often it was blocked.</summary>
    public static void HideBlocker() => BlockerHandler.HandleHideBlocker();

    public static void ShowWarningDialog(string message) => ShowWarning(message);

    public static void ShowWarningDialog(string message, Action<PromptDialogCommand> onPromtDialogClose) =>
        ShowWarning(message).AsyncToken.AddResponder(new Responder<PromptDialogCommand>(onPromtDialogClose));

    /// <summary>This warning is open, so there is no need for another one.</summary>
    public static bool IsWarned(string message) =>
        Stage.Current.FindAll<PromptDialogCommand>().Exists(warning => !warning.IsFinishing && warning.Message == message);

    /// <summary>Takes down every warning and alert unanswered; they would outlive their screen.</summary>
    public static void CloseWarnings() =>
        Stage.Current.FindAll<Command>().FindAll(static command => command is PromptDialogCommand or ShowNativePromtDialogCommand)
            .ForEach(static warning => warning.Terminate(false));

    internal static void FireButtonClicked(ExtendedButton button) => ButtonClicked.Raise(button);

    private static PromptDialogCommand ShowWarning(string message)
    {
        Logger.LogWarning(LogChannel.UI, message);
        return Command.Execute<PromptDialogCommand>(new PromptDialogCommand.Parameters(message));
    }

    void BlockerHandler.HandleShowBlocker(bool withLoadingMessage)
    {
        lock (_blockerLock)
        {
            if (InputEvents.OrNull() is not { } inputEvents)
                return;

            if (withLoadingMessage && inputEvents.Enabled)
                NativePluginProxy.showProgressDialog(TitleText, LoadingText);
            inputEvents.Enabled = false;
        }
    }

    void BlockerHandler.HandleHideBlocker()
    {
        lock (_blockerLock)
        {
            NativePluginProxy.hideProgressDialog();
            if (InputEvents.OrNull() is { } inputEvents)
                inputEvents.Enabled = true;
        }
    }

    bool BlockerHandler.GetIsShowedBlocker() => InputEvents.OrNull() is { Enabled: false };

    private static void Reset()
    {
        _controllers.Clear();
        _args.Clear();
        _instance = null;
        (SceneLoaded, SceneUnloaded, PopUpIsOpen, ButtonClicked) = (new(), new(), new(), new());
        (CurrentSceneController, InputEvents, Gate) = (null, null, null);
        (TitleText, LoadingText) = ("Title", "Loading...");
    }
}
