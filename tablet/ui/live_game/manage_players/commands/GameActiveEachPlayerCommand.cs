using System.Collections.Generic;
using Trevano.Core;

namespace Zorvex.CorranCustomer.UI;

/// <summary>
/// Sends a request for one player after the other; it is started with their queue and the players' model. A request that fails does
/// not stop the others.
/// </summary>
public abstract class GameActiveEachPlayerCommand : GameActiveCommand
{
    private Queue<PlayerProxy> _players = [];
    private GameUsersModel _users = null!;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        (_players, _users) = ((Queue<PlayerProxy>)args[0]!, (GameUsersModel)args[1]!);
        (_users.Progress ??= new ProgressInfo()).AddAction(_players.Count);
        ProcessPlayer();
    }

    protected abstract EmptyAsyncCall Send(int playerId, string gameId, string teamId);

    private void ProcessPlayer()
    {
        if (_players.TryDequeue(out var player)) When(Send(player.Id, _users.GameId, player.TeamId ?? ""), OnEnded, OnEnded);
        else FinishCommand(true);
    }

    private void OnEnded()
    {
        _users.Progress?.CompleteAction();
        ProcessPlayer();
    }
}
