/*
 * Shows a model's time as text and blinks it during a pause. Assigning Model drives it: the setter
 * lets go of the old model and its command, starts a ScoreboardTimerCommand if the new one wants a
 * clock, and observes it. From then on the command's changes arrive through OnObjectChanged and
 * are drawn by ShowTime.
 */
using System.Collections;
using Engine;
using Engine.UI;
using Trevano.Core;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The clock of the game on a scoreboard. It blinks while the game is paused.</summary>
public sealed class TimerComponent : TrvComponent, IStateMachineContainer, IObserver
{
    private const double BlinkTime = 0.5;

    private ScoreboardTimerCommand? _command;
    private ITimerModel? _model;
    private Routine? _blinking;

    public TimerComponent() => StateMachine = new StateMachine(this);

    public Text GameTime { get; set; } = null!;

    /// <summary>Hides the time in its place, so that nothing beside it moves while it blinks.</summary>
    public CanvasGroup Blinker { get; set; } = null!;
    public StateMachine StateMachine { get; }
    public SceneObject HostObject => Host;

    public ITimerModel? Model
    {
        get => _model;
        set
        {
            _model?.RemoveObserver(this);
            _command?.Terminate(true);
            (_model, _command) = (value, null);
            // Comes after the new model is stored, because StopBlinking reads it to decide whether
            // the time takes room; null hides it.
            StopBlinking();
            if (value is null) return;
            if (value.EnableTimer) _command = StateMachine.Execute<ScoreboardTimerCommand>(value);
            value.AddObserver(this);
            ShowTime(value);
        }
    }

    public void Next(StateCommand previousState) { }

    public void OnObjectChanged(Observable observable)
    {
        if (_model is not null) ShowTime(_model);
    }

    protected override void OnReleaseResources()
    {
        // The setter removes the observer, ends the command and stops the blinking.
        Model = null;
        base.OnReleaseResources();
    }

    private void ShowTime(ITimerModel model)
    {
        GameTime.Value = TimerService.GetFormattedTime(model.GameTime);
        // A blink that is running is left alone, or each change of the model would start its
        // rhythm again.
        if (model is not { IsPaused: true, EnableTimer: true }) StopBlinking();
        else if (_blinking is not { IsRunning: true }) _blinking = StartRoutine(Blink());
    }

    private void StopBlinking()
    {
        _blinking?.Stop();
        // The stop may fall in the hidden half of a blink.
        Blinker.Alpha = 1;
        GameTime.Host.Active = _model is { EnableTimer: true };
    }

    private IEnumerator Blink()
    {
        while (true)
        {
            yield return Wait.Seconds(BlinkTime);
            Blinker.Alpha = 1 - Blinker.Alpha;
        }
    }
}
