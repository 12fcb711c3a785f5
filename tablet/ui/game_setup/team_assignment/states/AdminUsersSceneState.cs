using System;
using Engine.UI;
using Zorvex.CorranCustomer.UI.AdminUsers.Components;
using Zorvex.CorranCustomer.UI.PopUps.Confirm;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The base of the screen's states. Each shows its own set of the bottom buttons; the others stay in place unseen.</summary>
public abstract class AdminUsersSceneState(
    bool isActiveBack = false, bool isActiveCancel = false, bool isActiveDelete = false, bool isActiveApply = false,
    bool isActiveReady = false, bool isActiveBulk = false, bool isActiveMoveTo = false, bool isActiveUpsells = false)
    : UICorranCustomerCommand<AdminUsersSceneController>
{
    private const float LockedTabsAlpha = 0.7f;

    private static readonly ConfirmPopUpController.Params BackConfirmParams = new(
        "Warning", "You have unsaved changes that will be lost if you leave. Are you sure to proceed?", "Confirm", "Cancel", isWarning: true);

    protected AdminUsersSceneModel Model => Controller.Model!;
    protected AdminUsersMainSubview View => Controller.View.MainSubview;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        EnableButton(View.BtnBack, isActiveBack);
        EnableButton(View.BtnCancel, isActiveCancel);
        EnableButton(View.BtnDelete, isActiveDelete);
        EnableButton(View.BtnApply, isActiveApply);
        EnableButton(View.BtnReady, isActiveReady);
        EnableButton(View.BtnBulkEdit, isActiveBulk);
        EnableButton(View.BtnMoveTo, isActiveMoveTo);
        EnableButton(View.BtnUpsells, isActiveUpsells);
        Listen(View.BtnBack.Clicked, OnBtnBackClick);
        Listen(Controller.PlayerViewCreated, OnPlayerViewCreated);
    }

    protected virtual void OnBtnBackClick()
    {
        if (Model.Result.IsEmpty) Controller.LoadScene<GameLobbyController>();
        else AskToGiveUpChanges(Controller.LoadPreviousScene);
    }

    protected void AskToGiveUpChanges(Action leave) => Ask(BackConfirmParams, leave);

    /// <summary>A row is about to show a player.</summary>
    protected virtual void OnPlayerViewCreated(AdminPlayerListItem row, PlayerProxy player) { }

    protected virtual void EnableTopControls(bool isEnabled)
    {
        View.TabBtnsPanel.Alpha = isEnabled ? 1 : LockedTabsAlpha;
        View.TabBtnsPanel.Interactable = isEnabled;
        View.AddMoreButton.Interactable = View.AssignGunButton.Interactable = isEnabled;
        View.OnDeckDropdown.Interactable = View.OrderDropdown.Interactable = isEnabled;
    }

    protected static void EnableButton(Button button, bool isEnabled)
    {
        var group = button.Host.Get<CanvasGroup>()!;
        group.Alpha = isEnabled ? 1 : 0;
        group.Interactable = group.BlocksRaycasts = isEnabled;
    }
}
