/*
 * Gives the starting screen's states their view, tells the base which buttons go back and on, and
 * restarts by applying GameStartingInitState.
 */
using Engine.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The base of the starting screen's states.</summary>
public abstract class GameStartingState : NewGameState<GameStaringSceneController>
{
    protected GameStartingView View => Controller.View;
    protected override Button BtnBack => View.BtnBack;
    protected override Button BtnGoOn => View.BtnStartGame;

    protected override void Restart() => Controller.StateMachine.ApplyState<GameStartingInitState>();
}
