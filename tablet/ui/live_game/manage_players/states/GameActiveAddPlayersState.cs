using System.Collections.Generic;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The operator picks players of the arena for the deck on show.</summary>
public sealed class GameActiveAddPlayersState : GameActiveState<GameActivePanelAddPlayers>
{
    private GameUsersModel Users => Model.UsersModel!;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        // the register has a header of its own, without Back
        View.Header.Active = false;
        RestoreAtEnd(() => View.Header.Active = true);

        var register = Panel.AddPlayersComponent;
        register.Init([.. Users.UsersProxy.PlacedPlayerIds], Users.OnDeckFilterType.ToString());
        AtRelease(register.Deinit);
        Listen(register.OnPlayersAdded, OnPlayersAdded);
        Listen(register.OnCancel, GoToReady);
    }

    private void OnPlayersAdded(List<ArenaPlayerInfo> players)
    {
        Users.AddPlayersFromArena(players, (int)Users.OnDeckFilterType);
        GoToReady();
    }

    private void GoToReady() => StateMachine.ApplyState<GameActiveManagePlayersReadyState>();
}
