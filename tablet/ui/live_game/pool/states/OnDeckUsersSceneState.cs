using Zorvex.CorranCustomer.UI.OnDeckUsers.Components;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The base of the states that show the decks. Each has its own set of the buttons; the others stay in place unseen.</summary>
public abstract class OnDeckUsersSceneState(
    bool isActiveBack = false, bool isActiveCancel = false, bool isActiveMove = false, bool isActiveBulk = false,
    bool isActiveDelete = false, bool isActiveApply = false, bool isActiveUpsells = false) : OnDeckUsersSceneCommand
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Controller.View.ViewStack.SelectedView = MainSubview;
        MainSubview.BtnBack.ShowInPlace(isActiveBack);
        MainSubview.BtnCancel.ShowInPlace(isActiveCancel);
        MainSubview.BtnMove.ShowInPlace(isActiveMove);
        MainSubview.BtnBulk.ShowInPlace(isActiveBulk);
        MainSubview.BtnDelete.ShowInPlace(isActiveDelete);
        MainSubview.BtnApply.ShowInPlace(isActiveApply);
        // it has no other button to share its place with, and would leave a gap
        MainSubview.BtnUpsells.Host.Active = isActiveUpsells;
        MainSubview.EnableTopControls(false);
        Listen(MainSubview.BtnBack.Clicked, OnBtnBackClick);
        Listen(Controller.PlayerViewCreated, OnPlayerViewCreated);
    }

    /// <summary>A row is about to show a player.</summary>
    protected virtual void OnPlayerViewCreated(OnDeckPlayerListItem item, PlayerProxy player) => item.CanExpand = false;

    /// <summary>Shows the model, and keeps to it while the state runs.</summary>
    protected void FollowModel()
    {
        Listen(Model, OnObjectChanged);
        OnObjectChanged();
    }

    protected virtual void OnObjectChanged()
    {
        MainSubview.UpdateTabs(Model);
        MainSubview.NoPlayers.Active = Model.CurrentOnDeckPlayers.Count == 0;
        Controller.NeedToRedrawList();
    }

    protected void ReloadIfOutdated()
    {
        if (Model.MissesNews) Controller.StateMachine.ApplyState<OnDeckUsersSceneInitState>(Model.OnDeckFilterType);
    }

    private void OnBtnBackClick()
    {
        if (Controller.Model is { Result.IsEmpty: false }) Ask(PendingChanges.BackConfirmParams, Controller.LoadPreviousScene);
        else Controller.LoadPreviousScene();
    }
}
