/*
 * Decides what becomes of the pending changes while the operator edits. Apply hands them to the
 * applying state, Cancel drops them and loads the players again, and Back asks first if there are
 * some. Each notice from the model or the list redraws the rows in the base class and then sets
 * Apply and Cancel by whether anything is pending.
 */
using System.Linq;
using Trevano.Core;
using Zorvex.CorranCustomer.UI.PopUps.AssignGun;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The operator edits the players. Nothing reaches the arena before he applies it.</summary>
public sealed class GameActiveManagePlayersReadyState : GameActiveManagePlayersState
{
    public override void OnObjectChanged(Observable observable)
    {
        base.OnObjectChanged(observable);
        UpdateButtonsState();
    }

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Listen(Panel.BtnApply.Clicked, OnBtnApplyClicked);
        Listen(Panel.BtnCancel.Clicked, OnBtnCancelClicked);
        Listen(Panel.AssignGunButton.Clicked, OnAssignGunButtonClicked);
        // Must follow the base's start, which switches these controls off.
        EnableTopControls(true);
    }

    protected override void OnBackClicked()
    {
        if (Users.Result.IsEmpty) Leave();
        else Ask(PendingChanges.BackConfirmParams, Leave);
    }

    private void Leave()
    {
        Users.Result.Clear();
        Controller.BeginAnew();
    }

    private void UpdateButtonsState()
    {
        Panel.BtnApply.MakeInteractable(!Users.Result.IsEmpty);
        Panel.BtnCancel.MakeInteractable(!Users.Result.IsEmpty);
    }

    private void OnBtnApplyClicked() => StateMachine.ApplyState<GameActiveManagePlayersApplyState>();

    private void OnBtnCancelClicked()
    {
        // Clearing the result does not put the rows back, as they show the planned places; the new
        // load does that.
        Users.Result.Clear();
        StateMachine.ApplyState<GameActiveManagePlayersInitState>();
    }

    /// <summary>
    /// A newcomer is on a deck only in the plan. If all players on decks are newcomers,
    /// hasAppliedPlayers is false; one whom the arena already has there makes it true.
    /// </summary>
    private void OnAssignGunButtonClicked() => Lifetime.AssignGuns(
        Users.OnDeckFilterType,
        hasAppliedPlayers: Players.Values.Any(
            player => player.DeckId is not null && !Users.Result.IsNewcomer(player.Id)));
}
