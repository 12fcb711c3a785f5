using System.Collections.Generic;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>
/// Loads the pool into a new model, with the changes that are still pending, and waits for the arena link as long as it takes. Its
/// argument is the deck to show; without one that is the first.
/// </summary>
public sealed class OnDeckUsersSceneInitState : OnDeckUsersSceneState
{
    private const double SecondsBetweenLooks = 0.1;
    private const string kWait = "Wait";
    private const string kNoActiveGameCreated = "No connection to corran";
    private const string kCantGetPlayersPool = "Can`t get players pool from corran";

    private OnDeckUsersFilterType _deck;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        _deck = args is [OnDeckUsersFilterType deck] ? deck : OnDeckUsersFilterType.OnDeck1;
        MainSubview.LstUsers.ListController = null;
        MainSubview.TitleListItem.Model = null;
        MainSubview.LstUsers.Host.Active = MainSubview.NoPlayers.Active = false;
        MainSubview.GoWaitPanel.Active = true;
        AtRelease(() => MainSubview.GoWaitPanel.Active = false);
        ShowInfo(kWait);
        ScheduleUpdate(SecondsBetweenLooks, repeat: true);
    }

    protected override void OnScheduledUpdate()
    {
        base.OnScheduledUpdate();
        if (!ArenaLink.IsUp)
        {
            ShowInfoWithBackButton(kNoActiveGameCreated);
            return;
        }
        UnscheduleUpdate();
        ShowInfo(kWait);
        // who is missing from the pool may be in the game, and so may a gun
        if (Controller.Model is { Result.IsEmpty: false })
            When(CorranGateway.Instance.Games.GetActiveGame(), report => LoadPool(report.Message), OnFault);
        else LoadPool(null);
    }

    private void LoadPool(ActiveGameDto? game) =>
        When(CorranGateway.Instance.PlayersPool.GetPlayersInPool(), pool => OnPoolReceived(pool, game), OnFault);

    private void ShowInfo(string message) => MainSubview.TxtInfoMessage.Value = message;

    private void ShowInfoWithBackButton(string message)
    {
        MainSubview.BtnBack.ShowInPlace(true);
        ShowInfo(message);
    }

    private void OnPoolReceived(Dictionary<int, List<PlayerInPoolDto>> pool, ActiveGameDto? game)
    {
        var players = new AdminSortedUsersProxy(AppModel.Instance.Arena?.Id ?? 0, pool);
        var model = new OnDeckUsersSceneModel(players) { OnDeckFilterType = _deck };
        MainSubview.ApplySearchSortTo(model);
        if (Controller.Model is { } earlier && !(earlier.LeaveToGame(game) & model.RepeatChanges(earlier)))
            Warn(PendingChanges.SomeChangesLost);
        Controller.Model = model;
        MainSubview.TitleListItem.Model = Model;
        MainSubview.LstUsers.ListController = Controller;
        MainSubview.LstUsers.Host.Active = true;
        if (Controller.InterruptedAdding is null) Controller.StateMachine.ApplyState<OnDeckUsersSceneReadyState>();
        else Controller.StateMachine.ApplyState<OnDeckUsersSceneAddPlayersInitState>();
    }

    private void OnFault()
    {
        if (Controller.Model is null) Warn(kCantGetPlayersPool, Controller.LoadPreviousScene);
        else
        {
            // the operator is at work here, and leaving would drop his changes
            ShowInfoWithBackButton(kCantGetPlayersPool);
            ScheduleUpdate(RepeatedRequest.SecondsOfPause, repeat: true);
        }
    }
}
