/*
 * Gives the states and commands short ways to the scene controller's parts and to the current
 * game. The properties keep nothing and read anew at each access, so a replaced game is seen at
 * once. StartOver leads back to the wait state from wherever a condition fails.
 */
namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>The base of the display's states and commands.</summary>
public abstract class UtilityBoxDisplayState : UICorranCustomerCommand<UtilityBoxDisplaySceneController>
{
    protected UtilityBoxDisplaySceneView View => Controller.View;
    protected UtilityBoxDisplaySceneModel Model => Controller.Model;
    protected IUtilityBoxDisplayAnimationController AnimationController => Controller.AnimationController;
    protected bool IsBoxActive => AnimationController.IsUtilityBoxActiveAndUseInCurrentGame(Model.UtilityBoxDeviceId);

    protected static UtilityBoxEventController EventController => UtilityBoxDisplaySceneController.EventController;
    protected static ActiveGameInfo? CurrentGame => GameController.Instance.CurrentGame;

    protected void StartOver() => Controller.StateMachine.ApplyState<UtilityBoxDisplayWaitState>();
}
