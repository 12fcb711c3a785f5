/*
 * Opens the play pop-up with the model's display data, and goes back to the wait state as soon as
 * a signal finds the box out of play.
 */
namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>Shows the box for as long as its game goes on and it takes part.</summary>
public sealed class UtilityBoxDisplayReadyState : UtilityBoxDisplayState
{
    /// <summary>
    /// The model's data belong to the game they came in, so another game in play does not count.
    /// </summary>
    private bool IsBoxInPlay => CurrentGame is { } game && game.GameId == Model.GameId && game.State.IsInPlay() && IsBoxActive;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        // Tested before anything opens, since the signals listened to below tell only of later
        // changes.
        if (!AnimationController.IsCanStartAimation() || !IsBoxInPlay)
        {
            StartOver();
            return;
        }

        Run<UtilityBoxDisplayStartBackgroundAnimationCommand>();
        Listen(AnimationController.ChangedGame, CheckBox);
        Listen(AnimationController.ChangedGameState, CheckBox);
        Listen(AnimationController.UtilityBoxChangedStatus, CheckBox);
        Open<UtilityBoxDisplayPlayPopUpController>(null, new UtilityBoxDisplayPlayPopUpController.InputParams(Model.DisplayData));
    }

    private void CheckBox()
    {
        if (!IsBoxInPlay) StartOver();
    }
}
