/*
 * Maps the mine's events, and the context found at the start, onto one state change. ShowBox
 * subscribes Enter to the four events and lets UpdateCurrentBoxState pick up a mine that is
 * already planted. Enter sets the title, the countdown and the clock permission together, so a
 * state looks the same whichever way it is reached.
 */
namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>Follows a mine from its planting to its detonation.</summary>
public sealed class UtilityBoxDisplayPlayPopUpProximityMineCommand
    : UtilityBoxDisplayPlayPopUpBoxWithEventCommand<IUtilityBoxDisplayProximityEventController, UtilityBoxProximityMineSettings>
{
    private const string _kPlantingTitle = "Planting!", _kPlantedTitle = "Planted!", _kTimeLeftFormat = "Time Left: {0}";

    private Countdown _timer = null!;

    private enum UtilityBoxProximityMineState { Default, Arming, Armed, Detonating }

    protected override void ShowBox()
    {
        _timer = CreateCountdown(time => Description.SetData(string.Format(_kTimeLeftFormat, time)));
        Listen(EventController.Arming, () => Enter(UtilityBoxProximityMineState.Arming, Settings.CountdownTime));
        Listen(EventController.Armed, () => Enter(UtilityBoxProximityMineState.Armed));
        Listen(EventController.Detonating, () => Enter(UtilityBoxProximityMineState.Detonating, Settings.DetonationTime));
        Listen(EventController.Detonated, () => Enter(UtilityBoxProximityMineState.Default));
        if (Settings.Context is UtilityBoxProximityMineContext context) UpdateCurrentBoxState(context);
    }

    /// <summary>
    /// Tests the latest timed stage first, so that times left from earlier stages cannot win over
    /// it. The context's times count as seconds gone by: with a CountdownTime of 10 and an
    /// ArmingTime of 4, arming has 6 left. If no test matches, Enter is not called and the starting
    /// view stays.
    /// </summary>
    private void UpdateCurrentBoxState(UtilityBoxProximityMineContext context)
    {
        if (Settings.DetonationTime - context.DetonationTime is > 0 and var toDetonation)
            Enter(UtilityBoxProximityMineState.Detonating, toDetonation);
        else if (Settings.CountdownTime - context.ArmingTime is > 0 and var toArmed)
            Enter(UtilityBoxProximityMineState.Arming, toArmed);
        else if (context.ArmedTime is not null)
            Enter(UtilityBoxProximityMineState.Armed);
    }

    private void Enter(UtilityBoxProximityMineState state, float? remaining = null)
    {
        Controller.CanShowClockAndHoldPopUp = state == UtilityBoxProximityMineState.Default;
        // Stops the previous stage's countdown, which would otherwise go on writing its time under
        // the new title.
        _timer.Reset();
        if (state == UtilityBoxProximityMineState.Default) Description.Hide();
        else Describe(state == UtilityBoxProximityMineState.Arming ? _kPlantingTitle : _kPlantedTitle);
        // Null fails this comparison, so Armed and Default start no countdown.
        if (remaining > 0) _timer.Begin(remaining.Value);
    }
}
