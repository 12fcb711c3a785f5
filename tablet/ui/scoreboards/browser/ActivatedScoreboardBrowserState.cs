using System;
using System.Collections;
using Engine;
using Trevano;
using Trevano.Core;
using Trevano.UI;
using Zorvex.CorranCustomer.Gateway;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Opens its screen, and again for another game.</summary>
public abstract class ActivatedScoreboardBrowserState : ScoreboardBrowserCommand
{
    private UpdateSessionPLayersCommand? _sessionUpdate;
    private (string? Current, string? Previous) _gameIds;

    /// <summary>For the log.</summary>
    protected abstract string Purpose { get; }

    /// <summary>Its screen is also opened again when the same game goes on to its next state.</summary>
    protected virtual bool FollowsEachState => false;

    private static IArenaEndpoint Arena => CorranGateway.Instance.Arena;
    private static (string? Current, string? Previous) GameIds => (GameController.CurrentGame?.GameId, GameController.PreviousGame?.GameId);

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Manager.StateMachine.Execute<ControlScoreboardBrowserStatesCommand>();
        UpdateSessionPlayers();
        _gameIds = GameIds;
        SwitchScreen(forced: true);
        Listen(GameController.ChangedGame, OnChangedGame);
        Listen(GameController.ChangedPreviousGame, () => OnChangedGame(replaced: true));
        Listen(Arena.GameSessionChanged, UpdateSessionPlayers);
        Lifetime.ListenToLink(isUp =>
        {
            if (isUp) UpdateSessionPlayers();
        });
        Logger.Log(AppLogChannel.ScoreboardBrowser, $"Activated {Purpose}");
    }

    /// <summary>Opens the screen that belongs here; when forced, also in place of itself.</summary>
    protected abstract void DoSwitchScreen(bool forced);

    protected virtual void SwitchScreenOnUpdateSessionPLayers() { }

    private void SwitchScreen(bool forced)
    {
        if (forced) Manager.ResetSelectedTeams(selectAllTeamsByDefault: false);
        DoSwitchScreen(forced);
    }

    private void UpdateSessionPlayers()
    {
        _sessionUpdate?.Terminate(false);
        _sessionUpdate = Run<UpdateSessionPLayersCommand>(OnSessionPlayersUpdated);
    }

    private void OnChangedGame(bool replaced)
    {
        // by the present set-up, since the operator may have turned to the other game himself
        var lastId = Manager.Choose(_gameIds.Current, _gameIds.Previous);
        _gameIds = GameIds;
        // the set-up of a board of dates is about no game: it stays as the operator has it
        var isAnother = lastId != Manager.Game?.GameId && !Manager.Scoreboard.Type.IsOfDates();
        StartRoutine(SwitchLater(() => SwitchScreen(forced: FollowsEachState ? replaced : isAnother)));
    }

    private void OnSessionPlayersUpdated(StateCommand command)
    {
        Manager.InvokeSessionPlayersUpdatedEvent();
        if (Manager.Scoreboard.Type == ScoreboardType.OnSessionLeaderBoard) StartRoutine(SwitchLater(SwitchScreenOnUpdateSessionPLayers));
    }

    private static IEnumerator SwitchLater(Action switchScreen)
    {
        // a screen that is on its way may lead the operator away from the scoreboards, which ends this state
        yield return Wait.Until(static () => UIManager.CurrentSceneController is not null);
        switchScreen();
    }
}
