/*
 * Wires up the players page of the squad settings. Picking a colour and adding or deleting players
 * carry on from here, while Back and Start go through Leave, which saves the squad before it goes
 * on.
 */
using System;
using Zorvex.CorranCustomer.UI.PopUps.ColorPicker;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Shows the squad, to change it or to start its scoreboard.</summary>
public sealed class SquadSettingsReadyState : SquadSettingsCommand
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        var page = View.PlayersSubView;
        View.ViewStack.SelectedView = page;
        page.Model = Model;
        Listen(page.ColorPicker.Clicked, () => Open<ColorPickerPopUpController>(TakeColor));
        Listen(page.AddMorePlayers.Clicked, () => StateMachine.ApplyState<SquadAddPlayersInitState>());
        Listen(page.Delete.Clicked, () => StateMachine.ApplyState<SquadDeletePlayersInitState>());
        Listen(page.Back.Clicked, () => Leave(SquadSettingsController.GoBack));
        Listen(page.StartBtn.Clicked, () => Leave(ScoreboardBrowserUIManager.Instance.ActivateGameViewer));
    }

    private void TakeColor(ColorPickerPopUpController popUp)
    {
        // A pop-up that ends without a colour leaves the squad's colour as it was.
        if (popUp.SelectedColor is not { } color) return;
        // at once: this screen is loaded anew for another game
        Model.PickColor(color);
    }

    private void Leave(Action goOn)
    {
        // Saving comes first, so the squad is stored by the time goOn goes back or opens the game
        // viewer.
        Model.SaveSquadPlayers();
        goOn();
    }
}
