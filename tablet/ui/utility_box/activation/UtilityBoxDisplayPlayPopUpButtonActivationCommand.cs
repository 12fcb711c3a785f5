/*
 * Follows two sources of a hold, the box's button and the screen, which both run through
 * StartHolding and EndHolding. One countdown serves them: _activationTimeEvents knows what is
 * held, _currentActivationType which of them is counted. When the count ends, OnHeldToTheEnd acts
 * for the screen alone: it asks the arena to use the box or, where the box takes damage, presses
 * its button from afar until the finger leaves. Reset ends a hold on a pause, a use or barred
 * input.
 */
using System.Collections.Generic;
using Engine;
using Trevano.Utils;
using Zorvex.CorranCustomer.Gateway;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>
/// Counts down the hold of the box's button or of the screen. The arena sees the button by itself; only for a completed hold of the
/// screen does the tablet ask for something.
/// </summary>
public sealed class UtilityBoxDisplayPlayPopUpButtonActivationCommand
    : UtilityBoxDisplayPlayPopUpActivationCommand<IButtonActivationSettings>
{
    private const string LinkError = "Oops, something's gone wrong!", ActivationError = "Forbidden to activate";

    /// <summary>What is held, and since when.</summary>
    private readonly Dictionary<ActivationType, double> _activationTimeEvents = [];

    private Countdown _holdTimer = null!;
    private UtilityBoxDisplayHoldAlertPopUpController? _holdAlertPopUp;
    private ActivationType? _currentActivationType;
    /// <summary>
    /// Set while the arena believes the button pressed by this tablet; it has to be released
    /// exactly once.
    /// </summary>
    private BoxButton? _simulatedPress;
    /// <summary>
    /// _activatesWhenHeld is true only for a hold that the screen began, and is taken back at its
    /// end, so one hold asks once.
    /// </summary>
    private bool _canReceiveEvents, _activatesWhenHeld;

    private enum ActivationType { Button, Screen }

    private bool TakesInput => _canReceiveEvents && !Controller.Pause;

    private static UtilityBoxEventController Box => UtilityBoxDisplaySceneController.EventController;
    /// <summary>
    /// False for null, which is no limit.
    /// </summary>
    private static bool IsUsedUp => Box.Dynamics?.RemainingUses <= 0;

    protected override void Follow(object?[] args)
    {
        // With neither a hold to count nor a screen to touch there is nothing to follow, which
        // counts as success.
        if (Settings.HoldTime is null && !Controller.CanActivateByTouch)
        {
            FinishCommand(true);
            return;
        }

        MainSubView.SecondDescription.SetTitle("Hold time:");
        _holdTimer = CreateCountdown(MainSubView.SecondDescription.SetData, OnHeldToTheEnd);
        // the box may have been found busy before this command began
        _canReceiveEvents = Controller.CanShowClockAndHoldPopUp;
        Listen(Controller.OnReceiveInputEvents, OnReceiveInputEvents);
        // Needs the timer and _canReceiveEvents from above, since it may resume a running hold at
        // once.
        FollowButton();
        if (Controller.CanActivateByTouch) FollowScreen();
    }

    protected override void OnGamePaused(bool paused)
    {
        if (paused) Reset();
    }

    private void FollowButton()
    {
        var button = Host.AddChildComponent<ButtonActivationEventController>();
        Listen(button.OnUsed, Reset);
        if (Settings.HoldTime is not { } holdTime) return;

        Listen(button.OnButtonDown, () => StartHolding(ActivationType.Button));
        Listen(button.OnButtonUp, () => EndHolding(ActivationType.Button));
        // The button was already down when the display opened. Its start is dated back: with 3 of
        // 5 seconds left it began 2 seconds ago, and CountHold comes to 3 again.
        if (Settings.CurrentHoldTime is not { } left || !TakesInput) return;
        _activationTimeEvents[ActivationType.Button] = Clock.RealTime - (holdTime - left);
        CountHold(ActivationType.Button);
    }

    private void FollowScreen()
    {
        var screen = Host.Add<ScreenTouchActivationEventController>();
        Listen(screen.OnButtonDown, OnTouchDown);
        Listen(screen.OnButtonUp, OnTouchUp);
        // If the display goes while the finger is down, no touch up follows, and the button would
        // stay pressed in the arena.
        AtRelease(ReleaseSimulatedPress);
    }

    private void OnReceiveInputEvents(bool allow)
    {
        // Drops the hold only on the change from allowed to barred; a repeated false does nothing
        // more.
        if (_canReceiveEvents && !allow) Reset();
        _canReceiveEvents = allow;
    }

    private void OnTouchDown()
    {
        if (!TakesInput || GameController.Instance.CurrentGame is null) return;
        if (ArenaLink.IsUp) StartHolding(ActivationType.Screen);
        else Controller.ShowError(LinkError);
    }

    private void OnTouchUp()
    {
        // Not bound to TakesInput: a press sent before a pause still has to be let go.
        ReleaseSimulatedPress();
        EndHolding(ActivationType.Screen);
    }

    private void StartHolding(ActivationType source)
    {
        if (!TakesInput) return;
        // Noted even if the other source is being counted, so that EndHolding can hand the count
        // over to this one.
        _activationTimeEvents[source] = Clock.RealTime;
        // the button that the held screen has pressed has a hold of its own
        if (_currentActivationType is not null && _simulatedPress is null) return;

        CloseHoldAlert();
        _activatesWhenHeld = source == ActivationType.Screen;
        CountHold(source);
        // Without a hold time the touch itself is the completed hold.
        if (Settings.HoldTime is null) OnHeldToTheEnd();
        if (IsUsedUp) Controller.ShowError(ActivationError);
    }

    private void CountHold(ActivationType source)
    {
        _currentActivationType = source;
        if (Settings.HoldTime is not { } holdTime) return;
        MainSubView.SecondDescription.Show();
        // Counts from the source's own start: held for 2 of 5 seconds, it has 3 left when it takes
        // over.
        _holdTimer.Begin((float)(_activationTimeEvents[source] + holdTime - Clock.RealTime));
    }

    private void EndHolding(ActivationType source)
    {
        _activationTimeEvents.Remove(source);
        // Also ends here after a completed hold, where Reset has cleared the type, so letting go
        // then brings no alert.
        if (source != _currentActivationType) return;

        // the other one takes over the count, but not the right to use the box at its end
        _activatesWhenHeld = false;
        var other = source == ActivationType.Button ? ActivationType.Screen : ActivationType.Button;
        if (_activationTimeEvents.ContainsKey(other))
        {
            CountHold(other);
            return;
        }

        // Reset comes first, as it closes the alert that is kept and would close the new one too.
        Reset();
        if (!IsUsedUp) KeepHoldAlert(Open<UtilityBoxDisplayHoldAlertPopUpController>(_ => KeepHoldAlert(null)));
    }

    private void OnHeldToTheEnd()
    {
        if (!_activatesWhenHeld || GameController.Instance.CurrentGame is not { } game) return;
        _activatesWhenHeld = false;
        var button = new BoxButton(Box.AccessoryId, game.GameId);
        // A box that takes damage gets a press instead of a use. The hold is not reset, and the
        // button's own event may take over the count.
        if (Controller.IsDamageActivation)
        {
            _simulatedPress = button;
            CorranGateway.Instance.UBoxDisplay.SimulateAccessoryInput(button.AccessoryId, button.GameId, pressed: true);
            return;
        }

        // Clears the hold before the request, so that lifting the finger meanwhile is not taken
        // for letting go too early.
        Reset();
        Run<UtilityBoxDisplayActivateBoxCommand>(_ => CloseHoldAlert(), _ => OnRefused(), button);
    }

    private void OnRefused()
    {
        CloseHoldAlert();
        Controller.ShowError(ActivationError);
    }

    private void ReleaseSimulatedPress()
    {
        // Clearing the field afterwards keeps a touch up and the later release of this command
        // from sending twice.
        if (_simulatedPress is { } button && Stage.IsRunning) Execute<ReleaseBoxButtonCommand>(button);
        _simulatedPress = null;
    }

    /// <summary>
    /// Leaves _simulatedPress alone, because the finger may still be down and its release has yet
    /// to be sent.
    /// </summary>
    private void Reset()
    {
        CloseHoldAlert();
        _activationTimeEvents.Clear();
        (_currentActivationType, _activatesWhenHeld) = (null, false);
        MainSubView.SecondDescription.Hide();
        _holdTimer.Reset();
    }

    private void KeepHoldAlert(UtilityBoxDisplayHoldAlertPopUpController? alert) =>
        (_holdAlertPopUp, Controller.IsHoldAlertShown) = (alert, alert is not null);

    private void CloseHoldAlert() => _holdAlertPopUp?.ClosePopUp();
}
