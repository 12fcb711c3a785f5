/*
 * Takes a screen or pop-up controller from waking to its destruction. HandleWake fetches the
 * waiting arguments from UIManager before OnInitialize, so Args can already be read there.
 * HandleStart queues the trigger attributes of the class, registers the controller and runs the
 * triggers one at a time. OnStart and then OnAfterStart follow once the queue is empty, at once if
 * there are no triggers.
 */
using System;
using System.Collections.Generic;
using Trevano.Core;

namespace Trevano.UI;

/// <summary>
/// Drives a screen or a pop-up. It gets its arguments as it wakes; once its triggers have finished one after another,
/// <see cref="OnStart"/> begins its work.
/// </summary>
public abstract class UIController : ScheduledBehaviour, UIControllerStrategyFactory
{
    private readonly Queue<UIControllerTriggerAttribute> _triggers = new();

    public object?[] Args { get; private set; } = [];

    protected UIControllerStrategy? Strategy { get; set; }

    public virtual UIControllerStrategy? CreateStrategy(UIController controller) => CreateStrategy();

    public virtual UIControllerStrategy? CreateStrategy() => null;

    /// <summary>The controller wakes; nothing of its scene has started.</summary>
    protected virtual void OnInitialize() { }

    protected virtual void OnAfterStart() { }

    protected virtual void OnStart(object?[] args) { }

    public virtual void LoadScene<T>() where T : UISceneController => LoadScene<T>([]);

    public virtual void LoadScene<T>(object?[] args) where T : UISceneController
    {
        Logger.LogFormat(LogChannel.UI, "Loading scene {0}", typeof(T).FullName);
        UIManager.Load(typeof(T), args);
    }

    public virtual T OpenPopUp<T>(params object?[] args) where T : UIPopUpController => UIManager.OpenPopUp<T>(args);

    protected override void HandleWake()
    {
        base.HandleWake();
        Args = UIManager.PollArgs(this);
        OnInitialize();
    }

    protected override void HandleStart()
    {
        base.HandleStart();
        _triggers.Clear();
        foreach (var attribute in Attribute.GetCustomAttributes(GetType(), typeof(UIControllerTriggerAttribute), inherit: true))
            _triggers.Enqueue((UIControllerTriggerAttribute)attribute);
        // For a screen this raises SceneLoaded, so its listeners run before the triggers and
        // before OnStart.
        UIManager.RegisterController(this);
        ProcessTriggers();
    }

    protected override void HandleDestroy()
    {
        try
        {
            base.HandleDestroy();
        }
        finally
        {
            // Must run even if the base throws, or UIManager's static list would keep the
            // destroyed controller.
            UIManager.UnregisterController(this);
        }
    }

    private void ProcessTriggers()
    {
        if (_triggers.TryDequeue(out var trigger))
        {
            // Subscribed first, because a trigger may finish inside OnControllerStart; the next
            // one then starts within this same call.
            trigger.Finish.Add(OnTriggerFinished);
            trigger.OnControllerStart(this);
            return;
        }

        OnStart(Args);
        OnAfterStart();
    }

    private void OnTriggerFinished(UIControllerTriggerAttribute trigger)
    {
        trigger.Finish.Remove(OnTriggerFinished);
        // The controller may have been destroyed while the trigger was running; the remaining
        // triggers and OnStart are then dropped.
        if (IsAlive)
            ProcessTriggers();
    }
}
