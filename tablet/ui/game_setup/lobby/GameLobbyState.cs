/*
 * Gives the lobby's states their shared access to the controller's view and model, ties the back
 * and create buttons to the base class, and switches between the four panels.
 */
using Engine.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The base of the lobby's states.</summary>
public abstract class GameLobbyState : NewGameState<GameLobbyController>
{
    protected GameLobbyView View => Controller.View;
    protected GameLobbyModel Model => Controller.Model;
    protected override Button BtnBack => View.BtnBack;
    protected override Button BtnGoOn => View.BtnCreate;

    protected override void Restart() => Controller.StateMachine.ApplyState<GameLobbyInitState>();

    protected override void SetInteractible(bool on)
    {
        base.SetInteractible(on);
        View.Rules.Interactable = on;
    }

    /// <summary>
    /// Goes through all four pairs, so opening one panel closes the other three and marks just its
    /// own button.
    /// </summary>
    protected void ShowPanel(TabButton chosen)
    {
        foreach (var (button, panel) in new[]
        {
            (View.GamePanelBtn, View.GamePanel), (View.WeaponPanelBtn, View.WeaponPanel),
            (View.PlayerPanelBtn, View.PlayerPanel), (View.GunPanelBtn, View.GunPanel),
        })
            panel.Active = button.IsChosen = button == chosen;
    }
}
