namespace Zorvex.CorranCustomer.UI;

/// <summary>Waits until the game browser opens another screen. When nothing comes of it the menu works again.</summary>
public abstract class AdminSceneLeavingState : AdminSceneState
{
    private const double MostSeconds = 10;

    protected abstract string Fault { get; }

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        SetButtonInteractable(false);
        Wait();
    }

    protected void Wait() => ScheduleUpdate(MostSeconds, repeat: false);

    protected override void OnScheduledUpdate()
    {
        base.OnScheduledUpdate();
        Warn(Fault);
        Controller.StateMachine.ApplyState<AdminSceneReadyState>();
    }
}
