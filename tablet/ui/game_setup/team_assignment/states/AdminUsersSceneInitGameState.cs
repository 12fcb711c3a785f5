using Zorvex.CorranCustomer.Gateway;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>
/// Loads the game and the pool as the arena has them, and keeps the changes that are still pending. Waits for the arena link as
/// long as it takes.
/// </summary>
public sealed class AdminUsersSceneInitGameState : AdminUsersSceneState
{
    public const string GameFault = "Can`t get current game from corran";

    private const double SecondsBetweenLooks = 0.1;

    /// <summary>Follows the arena from the game's answer on, since others may move players before the pool's.</summary>
    private AdminSortedUsersProxy? _players;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Controller.View.ViewStack.SelectedView = View;
        ShowWaiting("Wait");
        View.LstUsers.ListController = null;
        if (Controller.Model is { Result.IsEmpty: true }) Controller.Model = null;
        View.LstUsers.Host.Active = View.NoPlayers.Active = false;
        View.ShowTab(Controller.Model?.FilterType ?? AdminUsersFilterType.All);
        // the rule that was chosen last has nothing to do with the players to come
        View.OrderDropdown.ChooseNone("Distribute");
        EnableTopControls(false);
        ScheduleUpdate(SecondsBetweenLooks, repeat: true);
    }

    protected override void OnScheduledUpdate()
    {
        base.OnScheduledUpdate();
        if (!ArenaLink.IsUp)
        {
            View.BtnBack.ShowInPlace(true);
            // its numbers may be old by now
            View.TitleListItem.Host.Active = false;
            ShowWaiting("No connection to corran");
            return;
        }
        UnscheduleUpdate();
        When(CorranGateway.Instance.Games.GetActiveGame(), report => OnGameReceived(report.Message), OnGameFault);
    }

    protected override void OnReleaseResources()
    {
        base.OnReleaseResources();
        _players?.Dispose();
        View.GoWaitPanel.Active = false;
    }

    private void ShowWaiting(string text)
    {
        View.GoWaitPanel.Active = true;
        View.TxtInfoMessage.Value = text;
    }

    private void OnGameReceived(ActiveGameDto? game)
    {
        if (Controller.Model is { } earlier && earlier.GameId != game?.Id)
        {
            Controller.DropChanges();
            Controller.StateMachine.ApplyState<AdminUsersSceneInitGameState>();
            return;
        }
        if (game is null)
        {
            Warn(GameFault, Controller.LoadPreviousScene);
            return;
        }
        _players?.Dispose();
        var players = _players = new AdminSortedUsersProxy(AppModel.Instance.Arena?.Id ?? 0, game);
        When(CorranGateway.Instance.PlayersPool.GetPlayersInPool(), pool =>
        {
            players.AddPool(pool);
            ShowRoster(game, players);
        }, () => OnFault("Can`t get players pool from corran"));
    }

    private void ShowRoster(ActiveGameDto game, AdminSortedUsersProxy players)
    {
        var model = new AdminUsersSceneModel(game, players);
        if (Controller.Model is { } earlier)
        {
            (model.FilterType, model.OnDeckFilterType) = (earlier.FilterType, earlier.OnDeckFilterType);
            if (!model.RepeatChanges(earlier)) Warn(PendingChanges.SomeChangesLost);
        }
        (Controller.Model, _players) = (model, null);
        players.ApplySort(View.InptSearch.Value, Model.FilterType, Model.OnDeckFilterType, (AdminUsersSortType)View.DrpSort.Value);
        View.LstUsers.ListController = Controller;
        View.TitleListItem.Teams = players.Teams;
        Controller.HasShownPlayers = true;
        GoToReady();
    }

    private void OnGameFault() => OnFault(GameFault);

    private void OnFault(string fault)
    {
        if (!Controller.HasShownPlayers) Warn(fault, Controller.LoadPreviousScene);
        else
        {
            // the operator is at work here, and leaving would drop his changes
            View.BtnBack.ShowInPlace(true);
            ShowWaiting(fault);
            ScheduleUpdate(RepeatedRequest.SecondsOfPause, repeat: true);
        }
    }
}
