/*
 * Handles the main editing mode of the roster: it opens the pop-ups, starts the other states and
 * sets up the game. Changes of the model or of the player list arrive in OnObjectChanged, which
 * updates the buttons and redraws the list. Setting up locks the ready button, sends the request
 * and, once it is accepted, waits for the game to move on. If the state is still running when that
 * time is over, GoOnAfter unlocks the button and warns.
 */
using System.Linq;
using Engine.UI;
using Trevano.Core;
using Zorvex.CorranCustomer.UI.AdminUsers.Components;
using Zorvex.CorranCustomer.UI.PopUps.AdminUserStats;
using Zorvex.CorranCustomer.UI.PopUps.AssignGun;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The operator edits the roster.</summary>
public sealed class AdminUsersSceneReadyState() : AdminUsersSceneState(
    isActiveBack: true, isActiveCancel: true, isActiveApply: true, isActiveReady: true, isActiveBulk: true), IObserver
{
    private const string SetupFault = "The game has not been set up. Please try again";

    /// <summary>
    /// The dropdown lists the rules in this order and OnRuleChosen looks the type up by index, so
    /// index 1 means Balanced.
    /// </summary>
    private static readonly (string Name, PlayerDistributionType Type)[] Rules =
    [
        ("Order", PlayerDistributionType.Order), ("Balanced", PlayerDistributionType.Balanced), ("Random", PlayerDistributionType.Random),
    ];

    /// <summary>
    /// Called for the model as well as for its player list, but only a change of the model
    /// withdraws the consent to give up changes.
    /// </summary>
    public void OnObjectChanged(Observable observable)
    {
        // what is changed after the question is not part of its answer
        if (observable == Model) Model.AreChangesGivenUp = false;
        UpdateApplyAndCancel();
        ShowPlayers();
        Controller.NeedToRedrawList();
    }

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Controller.View.ViewStack.SelectedView = View;
        Listen(Model, this);
        Listen(Model.CurrentUsersProxy, this);
        Listen(View.BtnCancel.Clicked, OnCancelClick);
        Listen(View.BtnApply.Clicked, OnApplyClick);
        Listen(View.BtnReady.Clicked, OnReadyClick);
        Listen(View.BtnBulkEdit.Clicked, () => Controller.StateMachine.ApplyState<AdminUsersSceneBulkEditState>());
        Listen(View.AddMoreButton.Clicked, () => Controller.StateMachine.ApplyState<AdminUsersSceneAddPlayersInitState>());
        Listen(View.AssignGunButton.Clicked, OnAssignGunClick);
        Listen(Controller.PlayerClicked, OnPlayerClicked);
        Listen(GameController.Instance.ChangedGame, OfferReady);
        OfferReady();
        // The game may already be moving on when this state starts, for example after a return
        // from bulk editing, so the wait is taken up again here.
        AwaitGame();
        Model.AreChangesGivenUp = false;
        View.TitleListItem.Model = Model.CurrentUsersProxy;
        View.TitleListItem.Host.Active = true;
        FillDropdowns();
        UpdateApplyAndCancel();
        ShowPlayers();
        Controller.StateMachine.Execute<AdminFilterUsersCommand>();
        EnableTopControls(true);
    }

    /// <summary>
    /// Comes only from the timer of AwaitGame: the time to move on has passed and this state is
    /// still there.
    /// </summary>
    protected override void OnScheduledUpdate()
    {
        base.OnScheduledUpdate();
        GoOnAfter(SetupFault);
    }

    /// <summary>Nobody is being selected here.</summary>
    protected override void OnPlayerViewCreated(AdminPlayerListItem row, PlayerProxy player) => player.IsSelected = null;

    /// <summary>
    /// Without a current game the pattern does not match and the button stays locked, as it does
    /// while seconds are left.
    /// </summary>
    private void OfferReady() => View.BtnReady.Interactable =
        GameController.Instance is { CurrentGame.State: GameStateDto.Initiated, SecondsToMoveOn: 0 };

    private void AwaitGame()
    {
        // With 5 seconds left, one update is scheduled in 5 seconds; with 0, none is.
        if (GameController.Instance.SecondsToMoveOn is > 0 and var seconds) ScheduleUpdate(seconds, repeat: false);
    }

    private void FillDropdowns()
    {
        View.OrderDropdown.SetOptions(Rules.Select(static rule => new DropdownOption(rule.Name)));
        // the latest rule stays to be read, and can be chosen once more
        View.OrderDropdown.ChooseNone(View.OrderDropdown.Caption);
        // Attached after the options and caption are set, so that filling the dropdown cannot
        // start a distribution.
        Listen(View.OrderDropdown.ValueChanged, OnRuleChosen);
        View.OnDeckDropdown.SetOptions(OnDeckExtensions.OnDeckMap.Select(static deck => new DropdownOption(deck.Key)));
        // The filter command turns this index back into a deck through the same map, so both must
        // use its order.
        View.OnDeckDropdown.Value = OnDeckExtensions.OnDeckMap.ToList().FindIndex(deck => deck.Value == Model.OnDeckFilterType);
    }

    private void UpdateApplyAndCancel()
    {
        var hasChanges = !Model.Result.IsEmpty;
        View.BtnApply.MakeInteractable(hasChanges);
        View.BtnCancel.MakeInteractable(hasChanges);
    }

    private void OnPlayerClicked(PlayerProxyWithUpsells player)
    {
        // The player counts as applied unless the pending changes list him as a newcomer. The gun
        // assignments are handed over as a copy of the collection.
        var details = Open<AdminUserStatsPopUpController>(null, new AdminUserStatsPopUpController.Parameters(
            player, [.. Model.Result.PlayersGunAssignment.Values], Model.UnassignedGunIds,
            PlayerIsAddedAndApplied: !Model.Result.IsNewcomer(player.Id)));
        Listen(details.OnDeckTabSelected, Model.AddPlayerToPool);
        Listen(details.OnUpsellPackageChanged, Model.ChangeUpsellAssignment);
        Listen(details.OnAssignGunChanged, Model.ChangeGunAssignment);
    }

    private void OnAssignGunClick()
    {
        var players = Model.CurrentUsersProxy;
        // A roster made up of newcomers alone gives false, and so does an empty one.
        var hasAppliedPlayers = players.Count > 0 && players.Values.Any(player => !Model.Result.IsNewcomer(player.Id));
        Lifetime.AssignGuns(Model.OnDeckFilterType, hasAppliedPlayers);
    }

    private void OnRuleChosen(int index) => Controller.StateMachine.ApplyState<AdminUsersSceneDistributionState>(Rules[index].Type);

    private void OnCancelClick()
    {
        // Cleared first, since the init state drops the old model only when no changes are
        // pending; otherwise it would repeat them on the new one.
        Model.Result.Clear();
        Controller.StateMachine.ApplyState<AdminUsersSceneInitGameState>();
    }

    private void OnApplyClick() => Controller.StateMachine.ApplyState<AdminUsersSceneApplyState>();

    private void OnReadyClick()
    {
        if (Model.Result.IsEmpty) SetUpGame();
        else AskToGiveUpChanges(SetUpGame);
    }

    private void SetUpGame()
    {
        // the game is gone, and the screen is about to notice
        if (GameController.Instance.CurrentGame is null) return;
        View.BtnReady.Interactable = false;
        // Set before the request goes out; a fault or a later change of the model takes it back.
        Model.AreChangesGivenUp = true;
        When(GameController.Instance.SetupGame(), OnGameSetUp, () => GoOnAfter(GameSetupFaults.NoAnswer));
    }

    private void OnGameSetUp(ChangeGameStateResponse response)
    {
        // An accepted request does not end this state. It only starts the wait, after which the
        // setup counts as failed.
        if (response.Error is { } error) GoOnAfter(GameSetupFaults.Describe(error));
        else AwaitGame();
    }

    private void GoOnAfter(string fault)
    {
        View.BtnReady.Interactable = true;
        Model.AreChangesGivenUp = false;
        Warn(fault);
    }
}
