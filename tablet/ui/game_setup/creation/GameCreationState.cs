/*
 * Gives the screen's states their view and their back and create buttons, and makes a restart
 * begin again at GameCreationInitState.
 */
using Engine.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The base of the creation screen's states.</summary>
public abstract class GameCreationState : NewGameState<GameCreationSceneController>
{
    protected GameCreationView View => Controller.View;
    protected override Button BtnBack => View.BtnBack;
    protected override Button BtnGoOn => View.BtnCreate;

    protected override void Restart() => Controller.StateMachine.ApplyState<GameCreationInitState>();
}
