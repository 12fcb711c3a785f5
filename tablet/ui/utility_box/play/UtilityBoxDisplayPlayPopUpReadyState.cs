/*
 * Takes the mode, the command type and the settings from its one argument, and the way of
 * activation from the controller's model, which must be set before this state is applied. The
 * controller holds back the scene's events before that, and a routine started last lets them
 * through.
 */
using System;
using System.Collections;
using Engine;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>Starts the commands that the kind of box and its way of being used call for; they run until the pop-up closes.</summary>
public sealed class UtilityBoxDisplayPlayPopUpReadyState : UtilityBoxDisplayPlayPopUpState
{
    public sealed record InputParams(UtilityBoxMode UtilityBoxMode, Type? CommandType, BaseUtilityBoxSettings UtilityBoxSettings);

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        if (args is not [InputParams input])
        {
            Controller.ClosePopUp();
            return;
        }

        if (input.CommandType is { } playCommand) Controller.StateMachine.Execute(playCommand, input.UtilityBoxSettings);
        ExecuteActivationCommands(Controller.Model.ActivationSettings, input.UtilityBoxMode);
        Run<UtilityBoxDisplayPlayAnimationPopUpCommand>();
        Run<UtilityBoxDisplayPlayCheckErrorPopUpCommand>();
        Run<UtilityBoxDisplayPlayCheckPausePopUpCommand>();
        Run<UtilityBoxDisplayPlayPopUpGameTimerCommand>();
        StartRoutine(PassEventsOnceAllListen());
    }

    /// <summary>
    /// Waits for the end of this frame and then for one more, since events passed sooner could find
    /// commands that do not listen yet. The controller also passes them at its release, which
    /// covers a pop-up that closes before this routine is done.
    /// </summary>
    private static IEnumerator PassEventsOnceAllListen()
    {
        yield return Wait.EndOfFrame;
        yield return null;
        UtilityBoxDisplaySceneController.EventController.PassHeldEvents();
    }

    /// <summary>
    /// These are separate tests because one settings object may implement both the button and the
    /// damage interface, and then needs both commands. Null matches none of them and leaves damage
    /// activation off.
    /// </summary>
    private void ExecuteActivationCommands(IActivationSettings? settings, UtilityBoxMode mode)
    {
        var commands = Controller.StateMachine;
        Controller.IsDamageActivation = settings is IDamageActivationSettings;
        if (settings is PingActivationSettings) commands.Execute<UtilityBoxDisplayPlayPopUpPingActivationCommand>(settings);
        if (settings is AmountActivationSettings) commands.Execute<UtilityBoxDisplayPlayPopUpAmountActivationCommand>(settings, mode);
        if (settings is IButtonActivationSettings) commands.Execute<UtilityBoxDisplayPlayPopUpButtonActivationCommand>(settings);
        if (settings is IDamageActivationSettings) commands.Execute<UtilityBoxDisplayPlayPopUpDamageActivationCommand>(settings);
    }
}
