using System.Collections.Generic;
using System.Linq;
using Zorvex.CorranCustomer.Gateway;

namespace Zorvex.CorranCustomer.UI;

/// <summary>
/// Moves players, given as a map from player to deck, by taking them out of the pool and adding them again one deck after the other.
/// A deck that fails does not stop the others.
/// </summary>
public sealed class OnDeckMovePlayersInPoolCommand : OnDeckUsersSceneCommand
{
    private Queue<IGrouping<int, int>> _decksQueue = [];

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        var playersToAdd = (Dictionary<int, int>)args[0]!;
        _decksQueue = new(playersToAdd.GroupBy(static move => move.Value, static move => move.Key));
        Model.Progress!.AddAction(_decksQueue.Count + 1);
        Run<OnDeckDeletePlayersFromPoolCommand>(_ => OnStepEnded(), _ => FinishCommand(false), playersToAdd.Keys.ToList());
    }

    private void OnStepEnded()
    {
        Model.Progress!.CompleteAction();
        ProcessPlayer();
    }

    private void ProcessPlayer()
    {
        if (!_decksQueue.TryDequeue(out var deck)) FinishCommand(true);
        else When(CorranGateway.Instance.PlayersPool.AddPlayersToPool([.. deck], deck.Key), OnStepEnded, OnStepEnded);
    }
}
