using System;
using System.Globalization;
using Engine;
using Engine.UI;
using Trevano.Core;
using Trevano.UI;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.UI;

/// <summary>
/// Follows the running game up to its result. Whenever the game is another one or the arena link comes or goes, the screen
/// begins anew.
/// </summary>
[UISceneName("GameActive")]
[ScreenPortraitOrientation]
[WaitForAppReadyTrigger]
[DetectInternetReachabilityTrigger]
[DetectCorranReachability]
[DecorCorranConnection]
[BattleCoinsStatus]
[FloatingNotification]
[ActivateScene]
public sealed partial class GameActiveSceneController : UICorranCustomerSceneController
{
    public const string NoGame = "The game is not active any more";
    private const string ScoreFault = "The score of {0} has not been changed. Please try again";
    private const string Offline = "Not connected to the arena.\nThe game comes back with the connection.";
    private const string NothingToShow = "There is no active game";

    /// <summary>The link was lost since the last record of the game.</summary>
    private bool _missesNews;

    public GameActiveView View { get; set; } = null!;

    /// <summary>Null before there was a game to show.</summary>
    public GameActiveModel? Model { get; set; }

    /// <summary>The team that the buttons score for. Kept here, or a pause would hand the next points to another team.</summary>
    public string? ScoringTeamId { get; set; }

    /// <summary>On the last game that waited for one.</summary>
    public Verdict? Verdict { get; set; }

    /// <summary>A game with buttons needs the main panel too, for its winner and its result.</summary>
    public static bool HasButtonPanel =>
        RoutedGame is { Buttons.Count: > 0, State: not (GameStateDto.ManualEnd or GameStateDto.Finishing or GameStateDto.GameOver) };

    private static IGameController Game => GameController.Instance;
    private static ActiveGameInfo? RoutedGame => GameBrowserUIManager.Instance.Game;

    private bool HasUnsentVerdict => Verdict is { IsBegun: true, IsSent: false } verdict
        && RoutedGame is { State: GameStateDto.ManualEnd } game && game.GameId == verdict.GameId;

    /// <summary>The screens that led here are of no use to a game that has begun.</summary>
    public override void GotoBack()
    {
        if (UIManager.IsShowedBlocker) return;
        if (InterruptedUsers is null && !HasUnsentVerdict) LoadScene<AdminSceneController>();
        else Lifetime.Ask(PendingChanges.BackConfirmParams, () => LoadScene<AdminSceneController>());
    }

    public void ChangeTeamScore(string teamId, int score)
    {
        if (Game.CurrentGame?.FindTeam(teamId) is not { } team)
        {
            ShowTrueScore(teamId);
            Warn(NoGame);
            return;
        }
        var order = Game.SetTeamsScore(new() { [teamId] = score });
        // the screen waits for the answer, not a state: each pause of the game begins the states anew
        When(order, null, () => ShowTrueScore(teamId));
        var isTold = ListenForScore(teamId, score);
        order.TellIfUndone(
            string.Format(CultureInfo.InvariantCulture, ScoreFault, team.Name.Isolated()),
            game => !isTold() && game.FindTeam(teamId)?.Score != score);
    }

    /// <summary>Takes in the game as it is now and shows the panel that goes with it.</summary>
    public void BeginAnew()
    {
        // the operator may be on the way to another screen
        if (UIManager.CurrentSceneController != this) return;
        KeepChangesThatStillApply();
        if (HasButtonPanel) StateMachine.ApplyState<GameActiveButtonsInitState>();
        else StateMachine.ApplyState<GameActiveInitState>();
        Model?.UsersModel = null;
    }

    /// <summary>
    /// Gives the panel a new model of the game. False when it can't be steered: the screen then says why, or goes back to the players.
    /// </summary>
    public bool LoadGame(TrvComponentWithModel<GameActiveModel> panel)
    {
        if (RoutedGame is { } game)
        {
            Model = new GameActiveModel(game);
            panel.Model = Model;
        }

        if (!ArenaLink.IsUp) View.ShowUnavailable(Icon.WifiOff, Offline);
        else if (RoutedGame is null) View.ShowUnavailable(Icon.Play, NothingToShow);
        else if (InterruptedUsers is not null) StateMachine.ApplyState<GameActiveManagePlayersInitState>();
        else return true;
        return false;
    }

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        FollowPlayers();
        // subscribed here and not in the states, since all this can happen before the next of them has begun
        Listen(Game.ChangedGame, () =>
        {
            if (!_missesNews && Users is { } users && users.Phase.Includes(RoutedGame) && users.IsUpToDate(RoutedGame!)) return;
            _missesNews = false;
            BeginAnew();
        });
        Lifetime.ListenToLink(_ =>
        {
            _missesNews = true;
            BeginAnew();
        });
        BeginAnew();
    }

    /// <summary>
    /// Whether the arena has told this score since. Somebody may have scored again by the time it is asked, and the operator be elsewhere.
    /// </summary>
    private static Func<bool> ListenForScore(string teamId, int score)
    {
        var (news, isTold) = (new Lifetime(), false);
        news.Listen(Game.GameResultsReceived, news.End);
        news.Listen(Game.ChangedTeamScore, (changedId, newScore) =>
        {
            if (changedId != teamId || newScore != score) return;
            isTold = true;
            news.End();
        });
        return () => isTold;
    }

    /// <summary>The typed text gives way to it.</summary>
    private void ShowTrueScore(string teamId) => Model?.LstTeams.Find(team => team.TeamId == teamId)?.SetChanged();
}
