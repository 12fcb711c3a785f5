/*
 * Fills a new GameUsersModel through three requests that run side by side: the pool, the game's
 * record and its weapons. Each success counts down, and the last one opens the ready state. If
 * changes were interrupted, loading first waits for the arena and the game, and the changes are
 * repeated on the new model before the ready state begins. The first failure makes the controller
 * begin anew, after a warning or, with interrupted changes, after a pause.
 */
using System.Collections;
using Engine;
using Zorvex.CorranCustomer.Gateway;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Loads the players and the game's weapons, for a new list of players. Only changes that were interrupted are kept.</summary>
public sealed class GameActiveManagePlayersInitState : GameActiveState<GameActivePanelManagePlayers>
{
    private const string PoolFault = "Can`t get players pool from corran";
    private const string WeaponsFault = "Can`t get weapon list from corran";

    /// <summary>The loads that have not succeeded yet.</summary>
    private int _actions = 3;
    private bool _hasFailed;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Panel.ShowLoading(true);
        Panel.OnDeckDropdown.Value = 0;
        // Drops the earlier model, so none is set until the arena and the game are known.
        Model.UsersModel = null;
        if (Controller.InterruptedUsers is null) Load();
        else StartRoutine(LoadOnceTheGameIsKnown());
    }

    private IEnumerator LoadOnceTheGameIsKnown()
    {
        // After an interruption both may still be missing for a while, which Load would treat as a
        // fault.
        yield return Wait.Until(static () => AppModel.Instance.Arena is not null && GameController.State == GameControllerState.Activated);
        Load();
    }

    private void Load()
    {
        if (AppModel.Instance.Arena is not { } arena) OnFault(PoolFault);
        else if (GameController.CurrentGame is not { } game) OnFault(WeaponsFault);
        // the screen's own record may be from before a pause
        else Load(Model.UsersModel = new GameUsersModel(arena.Id, game), game.GameId);
    }

    private void Load(GameUsersModel users, string gameId)
    {
        When(CorranGateway.Instance.PlayersPool.GetPlayersInPool(), pool =>
        {
            users.UsersProxy.AddUsers(pool);
            OnLoaded();
        }, () => OnFault(PoolFault));
        // the record of the game knows nobody in its hidden teams
        When(CorranGateway.Instance.Games.GetActiveGame(), report =>
        {
            // Without a record, or with one of another game, no teams are added, but the load
            // still counts as done.
            if (report.Message is { } record && record.Id == gameId) users.UsersProxy.AddTeams(record);
            OnLoaded();
        }, () => OnFault(AdminUsersSceneInitGameState.GameFault));
        When(CorranGateway.Instance.Games.GetGameWeapons(gameId), weapons =>
        {
            Model.UpdateWeapons(weapons);
            OnLoaded();
        }, () => OnFault(WeaponsFault));
    }

    private void OnLoaded()
    {
        // Goes 3, 2, 1, 0 in whatever order the answers come. A failed load never counts down, so
        // the ready state cannot open after a fault.
        if (--_actions > 0) return;
        // Has to wait for all loads, because the changes are repeated on the players found in the
        // new list.
        if (Controller.InterruptedUsers is { } earlier) GoOnFrom(earlier, Model.UsersModel!);
        StateMachine.ApplyState<GameActiveManagePlayersReadyState>();
    }

    private void GoOnFrom(GameUsersModel earlier, GameUsersModel users)
    {
        // Taken off the controller so that the same changes are not repeated at the next load.
        Controller.InterruptedUsers = null;
        (users.FilterType, users.OnDeckFilterType) = (earlier.FilterType, earlier.OnDeckFilterType);
        // Turns the deck into the index of its choice: OnDeck1 gives 0.
        Panel.OnDeckDropdown.Value = users.OnDeckFilterType - OnDeckUsersFilterType.OnDeck1;
        if (!users.RepeatChanges(earlier)) Warn(PendingChanges.SomeChangesLost);
    }

    private void OnFault(string text)
    {
        // a silent arena fails both loads
        if (_hasFailed) return;
        _hasFailed = true;
        // With interrupted changes there is no question to the operator: they stay with the
        // controller, and loading is tried again by itself.
        if (Controller.InterruptedUsers is null) Warn(text, Controller.BeginAnew);
        else StartRoutine(RepeatedRequest.AfterPause(Controller.BeginAnew));
    }
}
