using Zorvex.CorranCustomer.Gateway;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Loads the pool and the game's weapons, for a new list of players without any pending change.</summary>
public sealed class GameActiveManagePlayersInitState : GameActiveState<GameActivePanelManagePlayers>
{
    private const string PoolFault = "Can`t get players pool from corran";
    private const string WeaponsFault = "Can`t get weapon list from corran";

    /// <summary>The loads that have not succeeded yet.</summary>
    private int _actions = 2;
    private bool _hasFailed;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Panel.ShowLoading(true);
        Panel.OnDeckDropdown.Value = 0;
        Model.UsersModel = null;
        if (AppModel.Instance.Arena is not { } arena) OnFault(PoolFault);
        else if (GameController.CurrentGame is not { } game) OnFault(WeaponsFault);
        else Load(Model.UsersModel = new GameUsersModel(arena.Id, Model.Game), game.GameId);
    }

    private void Load(GameUsersModel users, string gameId)
    {
        When(CorranGateway.Instance.PlayersPool.GetPlayersInPool(), pool =>
        {
            users.UsersProxy.AddUsers(pool);
            OnLoaded();
        }, () => OnFault(PoolFault));
        When(CorranGateway.Instance.Games.GetGameWeapons(gameId), weapons =>
        {
            Model.UpdateWeapons(weapons);
            OnLoaded();
        }, () => OnFault(WeaponsFault));
    }

    private void OnLoaded()
    {
        if (--_actions == 0) StateMachine.ApplyState<GameActiveManagePlayersReadyState>();
    }

    private void OnFault(string text)
    {
        // a silent arena fails both loads
        if (_hasFailed) return;
        _hasFailed = true;
        Warn(text, Controller.BeginAnew);
    }
}
