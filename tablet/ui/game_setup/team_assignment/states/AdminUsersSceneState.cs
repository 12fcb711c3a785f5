/*
 * Gives the screen's states their common start, the back button, the lock of the top controls and
 * the refresh of the list. A derived state names its visible buttons in the constructor, and
 * OnStart applies them and attaches the shared handlers. An override of OnStart therefore has to
 * call the base, or the buttons of the previous state stay on show.
 */
using System;
using Zorvex.CorranCustomer.UI.AdminUsers.Components;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The base of the screen's states. Each shows its own set of the bottom buttons; the others stay in place unseen.</summary>
public abstract class AdminUsersSceneState(
    bool isActiveBack = false, bool isActiveCancel = false, bool isActiveDelete = false, bool isActiveApply = false,
    bool isActiveReady = false, bool isActiveBulk = false, bool isActiveMoveTo = false, bool isActiveUpsells = false)
    : UICorranCustomerCommand<AdminUsersSceneController>
{
    private const float LockedTabsAlpha = 0.7f;

    /// <summary>
    /// Valid only once a model is loaded. While the game is loading it can be null, so code that
    /// may run then asks Controller.Model instead.
    /// </summary>
    protected AdminUsersSceneModel Model => Controller.Model!;
    protected AdminUsersMainSubview View => Controller.View.MainSubview;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        View.BtnBack.ShowInPlace(isActiveBack);
        View.BtnCancel.ShowInPlace(isActiveCancel);
        View.BtnDelete.ShowInPlace(isActiveDelete);
        View.BtnApply.ShowInPlace(isActiveApply);
        View.BtnReady.ShowInPlace(isActiveReady);
        View.BtnBulkEdit.ShowInPlace(isActiveBulk);
        View.BtnMoveTo.ShowInPlace(isActiveMoveTo);
        View.BtnUpsells.ShowInPlace(isActiveUpsells);
        Listen(View.BtnBack.Clicked, OnBtnBackClick);
        Listen(Controller.PlayerViewCreated, OnPlayerViewCreated);
    }

    /// <summary>
    /// With pending changes the operator is asked first and then goes to the previous scene.
    /// Without them, or without a model, he goes straight to the lobby.
    /// </summary>
    protected virtual void OnBtnBackClick()
    {
        if (Controller.Model is { Result.IsEmpty: false }) AskToGiveUpChanges(Controller.LoadPreviousScene);
        else Controller.LoadScene<GameLobbyController>();
    }

    protected void AskToGiveUpChanges(Action leave) => Ask(PendingChanges.BackConfirmParams, leave);

    /// <summary>A row is about to show a player.</summary>
    protected virtual void OnPlayerViewCreated(AdminPlayerListItem row, PlayerProxy player) { }

    /// <summary>
    /// Search text and sort order are left out, so they stay usable while the tabs and dropdowns
    /// are locked.
    /// </summary>
    protected virtual void EnableTopControls(bool isEnabled)
    {
        View.TabBtnsPanel.Alpha = isEnabled ? 1 : LockedTabsAlpha;
        View.TabBtnsPanel.Interactable = isEnabled;
        View.AddMoreButton.Interactable = View.AssignGunButton.Interactable = isEnabled;
        View.OnDeckDropdown.Interactable = View.OrderDropdown.Interactable = isEnabled;
    }

    /// <summary>The list has changed.</summary>
    protected void ShowPlayers()
    {
        // Either the list or the notice of no players is visible, never both.
        var isEmpty = Controller.GetListRowCount() == 0;
        View.LstUsers.Host.Active = !isEmpty;
        View.NoPlayers.Active = isEmpty;
        View.LstUsers.InvalidateData();
    }

    protected void GoToReady() => Controller.StateMachine.ApplyState<AdminUsersSceneReadyState>();
}
