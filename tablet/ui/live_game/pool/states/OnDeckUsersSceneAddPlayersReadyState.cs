using System.Collections.Generic;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The operator picks players for the deck on show, among those who are neither in the pool nor in the game.</summary>
public sealed class OnDeckUsersSceneAddPlayersReadyState : OnDeckUsersSceneCommand
{
    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        var panel = Controller.View.AddPlayersSubview.addPlayersComponent;
        panel.Init([.. Model.PlayerIdToModel.Keys, .. Model.ActivePlayers], Model.OnDeckFilterType.ToString());
        AtRelease(panel.Deinit);
        Listen(panel.OnPlayersAdded, players => AddPlayersToDeck(players, (int)Model.OnDeckFilterType));
        Listen(panel.OnCancel, OnAddPlayersComponentClosed);
    }

    private void AddPlayersToDeck(List<ArenaPlayerInfo> playersToAdd, int deckId)
    {
        // some may have joined by themselves while the panel was open
        foreach (var player in playersToAdd.FindAll(player => !Model.PlayerIdToModel.ContainsKey(player.Id)))
            Model.AddPlayerToPool(new PlayerProxyWithUpsells(player), deckId, isDirty: true, addToPool: true);
        OnAddPlayersComponentClosed();
    }

    private void OnAddPlayersComponentClosed() => Controller.StateMachine.ApplyState<OnDeckUsersSceneReadyState>();
}
