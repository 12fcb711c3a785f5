using System;
using System.Collections.Generic;
using System.Linq;
using Trevano.Core;
using Zorvex.CorranCustomer.UI.GameActive.Components;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The base of the states in which the operator ticks players for the action of their tab.</summary>
public abstract class GameActiveManagePlayersSelectingState(string hint) : GameActiveManagePlayersProcessingState(hint)
{
    /// <summary>Also those whom the search hides, but nobody whom the arena has put out of the action's reach meanwhile.</summary>
    protected IEnumerable<PlayerProxyWithUpsells> SelectedPlayers =>
        Players.Values.Where(player => player.IsSelected == true && CanBeSelected(player));

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        OnActionStart();
    }

    protected abstract bool CanBeSelected(PlayerProxy player);

    protected override void UpdateListRowTeams(GamePlayerListItem row, PlayerProxy playerProxy)
    {
        foreach (var team in row.Teams!) team.IsAvailable = false;
    }

    protected override void UpdateListRowSelection(GamePlayerListItem row, PlayerProxy playerProxy)
    {
        BulkEdit.MakeSelectable(playerProxy);
        row.Interactable = CanBeSelected(playerProxy);
    }

    /// <summary>Ends the selection at once; the rows change when the arena tells of their players.</summary>
    /// <param name="send">The request for these players.</param>
    /// <param name="fault">What the operator reads when it fails.</param>
    /// <param name="isUndone">Whether a player in this state still waits for it.</param>
    protected void SendForSelected(
        Func<List<int>, EmptyAsyncCall> send, string fault, Func<JoinedPlayerInGameStateDto, bool> isUndone)
    {
        var playerIds = SelectedPlayers.Select(static player => player.Id).ToList();
        if (GameController.CurrentGame is null) Warn(GameActiveSceneController.NoGame);
        else if (playerIds.Count > 0)
            send(playerIds).TellIfUndone(fault, game => game.Players.Exists(
                player => playerIds.Contains(player.Id) && isUndone(player.CurrentState)));
        GoToReady();
    }

    private void OnActionStart()
    {
        // rows out of sight were not drawn again after the last selection
        foreach (var player in Players.Values) player.IsSelected = null;
        Panel.BtnCancel.MakeInteractable(true);
        BulkEdit.OfferCancel(Lifetime, Panel.BtnCancel, GoToReady);
    }
}
