/*
 * Runs the page on which players are picked and adds the picked ones to the model. The panel
 * reports a list or a cancel; the deck comes from the tab on show or, if that has none, from a
 * pop-up. Once players are added the ready state takes over.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Zorvex.CorranCustomer.UI.Components;
using Zorvex.CorranCustomer.UI.PopUps.BulkEditMove;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The operator picks players of the arena for the deck on show; on the other tabs he is asked for a deck.</summary>
public sealed class AdminUsersSceneAddPlayersReadyState : AdminUsersSceneState
{
    private AddPlayersComponent Panel => Controller.View.AddPlayersSubview.AddPlayersComponent;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Panel.Init([.. Model.CurrentUsersProxy.Values.Select(static player => player.Id)], Model.ShownDeck?.ToString());
        AtRelease(Panel.Deinit);
        Listen(Panel.OnPlayersAdded, OnPlayersAdded);
        Listen(Panel.OnCancel, GoToReady);
    }

    private void OnPlayersAdded(List<ArenaPlayerInfo> players)
    {
        // The empty list is tested first, so nobody is asked for a deck when there is nothing to
        // add.
        if (players.Count == 0) GoToReady();
        else if (Model.ShownDeck is { } deck) AddToDeck(players, deck);
        else Open<BulkEditMovePopUpController>(OnClosed, new BulkEditMovePopUpController.Params(Enum.GetValues<OnDeckUsersFilterType>()));

        void OnClosed(BulkEditMovePopUpController popUp)
        {
            // If the pop-up closes without a deck, nothing is added and the picking page stays
            // open.
            if (popUp.Result is OnDeckUsersFilterType chosen) AddToDeck(players, chosen);
        }
    }

    private void AddToDeck(List<ArenaPlayerInfo> players, OnDeckUsersFilterType deck)
    {
        Model.AddPlayersFromArena(players, (int)deck);
        GoToReady();
    }
}
