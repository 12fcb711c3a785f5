using System.Collections.Generic;
using System.Linq;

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
        // some may have joined by themselves while the register was open
        foreach (var player in players)
            if (!Users.UsersProxy.PlacedPlayerIds.Contains(player.Id)) Users.AddPlayerFromArena(player, (int)Users.OnDeckFilterType);
        GoToReady();
    }

    private void GoToReady() => StateMachine.ApplyState<GameActiveManagePlayersReadyState>();
}
