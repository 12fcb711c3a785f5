using System;
using System.Collections.Generic;
using Engine;
using Trevano.Core;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Zorvex.CorranCustomer;

/// <inheritdoc cref="IGameController"/>
public sealed class GameController : TrvBehaviour, IStateMachineContainer, IGameController
{
    /// <summary>An arena takes its time when it has many guns to prepare.</summary>
    public const double MostSecondsToMoveOn = 30;

    private RepeatedRequest? _previousGameRequest;
    /// <summary>The arena has named its previous game since the current one's record came.</summary>
    private bool _isPreviousGameNewer;
    /// <summary>The last one whose result was told.</summary>
    private ActiveGameInfo? _decidedGame;
    /// <summary>The last order to take the game on, from which state of which game, and until when the arena has agreed to do it.</summary>
    private (object Order, string GameId, GameStateDto State, double Until)? _agreement;

    public GameController()
    {
        StateMachine = new StateMachine(this);
        StateMachine.Changed.Add(_ => ControllerStateChanged.Raise(State));
    }

    public Signal<GameControllerState> ControllerStateChanged { get; } = new();
    public Signal<bool> ChangedGame { get; } = new();
    public Signal ChangedPreviousGame { get; } = new();
    public Signal<GameStateDto> ChangedGameState { get; } = new();
    public Signal GameResultsReceived { get; } = new();
    public Signal<string, int> ChangedTeamScore { get; } = new();
    public Signal<ActiveGamePlayerInfo> PlayerAddedToGame { get; } = new();
    public Signal<ActiveGamePlayerInfo> PlayerRemovedFromGame { get; } = new();
    public Signal<ActiveGamePlayerInfo> PlayerTeamChanged { get; } = new();
    public Signal<ActiveGamePlayerInfo> ChangedPlayer { get; } = new();
    public Signal<ActiveGamePlayerInfo> PlayerDeviceStateChanged { get; } = new();
    public Signal<ActiveGamePlayerInfo> PlayerStateChanged { get; } = new();
    public Signal<ActiveGamePlayerInfo> GunDetachedFromPlayer { get; } = new();
    public Signal<ActiveGamePlayerInfo> GunAttachedToPlayer { get; } = new();

    /// <summary>Null before the application has begun to start.</summary>
    public static IGameController Instance => AppController.Instance.GameController!;

    public StateMachine StateMachine { get; }
    public SceneObject HostObject => Host;
    public ActiveGameInfo? PreviousGame { get; private set; }
    public ActiveGameInfo? CurrentGame { get; private set; }
    public ActiveGameInfo? FinishedGame => CurrentGame is { } game && game.State.IsFinished() ? game : PreviousGame;
    public bool HasActiveGame => CurrentGame is { State: not GameStateDto.GameOver };

    public double SecondsToMoveOn =>
        CurrentGame is { } game && IsAgreedFor(game) ? Math.Max(0, _agreement!.Value.Until - Clock.RealTime) : 0;

    public GameControllerState State => StateMachine.State switch
    {
        null or DeactivatedGameControllerState => GameControllerState.Deactivated,
        ActivatingGameControllerState => GameControllerState.Activating,
        _ => GameControllerState.Activated,
    };

    private static IGamesEndpoint Games => CorranGateway.Instance.Games;
    private string GameId => Identify(CurrentGame);
    private string FinishedGameId => Identify(FinishedGame);

    public void Next(StateCommand previousState) { }

    public void Activate()
    {
        if (State == GameControllerState.Deactivated) Reactivate();
    }

    public EmptyAsyncCall ReinitGame() => Games.ReinitiateGame(GameId);

    public AsyncCall<ChangeGameStateResponse> SetupGame() => AwaitAgreement(Games.SetupGame(GameId));

    public AsyncCall<ChangeGameStateResponse> StartGame() => AwaitAgreement(Games.StartGame(GameId));

    public EmptyAsyncCall EndGame()
    {
        if (AppCache.Instance.Admin is { } admin) admin.CashedGameSettings = null;
        return Games.EndGame(GameId);
    }

    public EmptyAsyncCall Pause() => Games.Pause(GameId);

    public EmptyAsyncCall UnPause() => Games.UnPause(GameId);

    public void ShowCorranMedals() => Games.ShowCorranMedals(FinishedGameId);

    public void ShowCorranLeaderboard() => Games.ShowCorranLeaderboard(FinishedGameId);

    public EmptyAsyncCall ManualEndGame(string winTeamId, Dictionary<string, int> teamIdToScore) =>
        Games.SetManualEndGameResults(GameId, winTeamId, teamIdToScore);

    public EmptyAsyncCall ManualPlayerEndGame(int[] winnerIds) => Games.SetManualPlayerEndGameResults(GameId, winnerIds);

    public EmptyAsyncCall SetTeamsScore(Dictionary<string, int> teamIdToScore) => Games.SetTeamsScore(GameId, teamIdToScore);

    public EmptyAsyncCall StartGameForPlayers(List<int> playersIds) => Games.StartDeferredGameForPlayers(GameId, playersIds);

    public EmptyAsyncCall ResetPlayers(List<int> playersIds) => Games.ResetPlayers(GameId, playersIds);

    internal void Deactivate()
    {
        if (StateMachine.State is not DeactivatedGameControllerState { IsRunning: true })
            StateMachine.ApplyState<DeactivatedGameControllerState>();
    }

    internal void Reactivate()
    {
        // it may still be subscribed
        Games.GameCreated.Remove(OnGameCreated);
        Games.GameCreated.Add(OnGameCreated);
        StateMachine.ApplyState<ActivatingGameControllerState>();
    }

    internal void ApplyCurrentGame(MessageReport<ActiveGameDto?> report)
    {
        if (report.Message is null) StateMachine.ApplyState<NoActiveGameState>();
        else StateMachine.ApplyState<HasActiveGameState>(report);
    }

    /// <summary>The request outlives the state that sent it; the one before is given up.</summary>
    internal void KeepPreviousGameRequest(RepeatedRequest? request)
    {
        _previousGameRequest?.Dispose();
        _previousGameRequest = request;
    }

    internal void ClearGame() => ChangeGame(null);

    internal void UpdateGame(ActiveGameDto? game, double synchronizationTime) =>
        ChangeGame(game is null ? null : new ActiveGameInfo(game, synchronizationTime));

    internal void UpdatePreviousGame(ActiveGameDto? game, double synchronizationTime)
    {
        var known = PreviousGame;
        PreviousGame = game is null ? null : new ActiveGameInfo(game, synchronizationTime);
        PreviousGame?.KeepResultOf(_decidedGame);
        _isPreviousGameNewer = true;
        if ((known?.GameId, known?.State) != (PreviousGame?.GameId, PreviousGame?.State)) ChangedPreviousGame.Raise();
    }

    internal void OnChangedGameState(GameStateDto state) => ChangedGameState.Raise(state);

    internal void OnGameResultsReceived()
    {
        _decidedGame = CurrentGame;
        GameResultsReceived.Raise();
        ClearGame();
    }

    internal void OnChangedTeamScore(string teamId, int score) => ChangedTeamScore.Raise(teamId, score);

    internal void OnPlayerAddedToGame(ActiveGamePlayerInfo player) => PlayerAddedToGame.Raise(player);

    internal void OnPlayerRemovedFromGame(ActiveGamePlayerInfo player) => PlayerRemovedFromGame.Raise(player);

    internal void OnPlayerTeamChanged(ActiveGamePlayerInfo player) => PlayerTeamChanged.Raise(player);

    internal void OnChangedPlayer(ActiveGamePlayerInfo player) => ChangedPlayer.Raise(player);

    internal void OnPlayerDeviceStateChanged(ActiveGamePlayerInfo player) => PlayerDeviceStateChanged.Raise(player);

    internal void OnPlayerStateChanged(ActiveGamePlayerInfo player) => PlayerStateChanged.Raise(player);

    internal void OnGunDetachedFromPlayer(ActiveGamePlayerInfo player) => GunDetachedFromPlayer.Raise(player);

    internal void OnGunAttachedToPlayer(ActiveGamePlayerInfo player) => GunAttachedToPlayer.Raise(player);

    protected override void HandleWake()
    {
        base.HandleWake();
        Deactivate();
    }

    protected override void HandleStart()
    {
        base.HandleStart();
        Host.Name = nameof(GameController);
    }

    // subscribed here and not in a state, since a game can be created before the next state has begun
    private void OnGameCreated(GameCreatedNotification notification)
    {
        if (State != GameControllerState.Deactivated)
            ApplyCurrentGame(new MessageReport<ActiveGameDto?>(Clock.RealTime, notification.Game));
    }

    private static string Identify(ActiveGameInfo? game) =>
        game?.GameId ?? throw new InvalidOperationException("There is no game");

    /// <summary>Kept here, since the operator may leave the screen and come back meanwhile.</summary>
    private AsyncCall<ChangeGameStateResponse> AwaitAgreement(AsyncCall<ChangeGameStateResponse> order)
    {
        _agreement = (order, GameId, CurrentGame!.State, Until: 0);
        order.AddListener(new(answer =>
        {
            // the game may have been taken on and back again by now, which has ended the order
            if (answer.Error is null && _agreement is { } agreement && agreement.Order == order)
                _agreement = agreement with { Until = Clock.RealTime + MostSecondsToMoveOn };
        }, static () => { }));
        return order;
    }

    private bool IsAgreedFor(ActiveGameInfo game) =>
        _agreement is { } agreed && (agreed.GameId, agreed.State) == (game.GameId, game.State);

    private void ChangeGame(ActiveGameInfo? game)
    {
        var isReplaced = (CurrentGame, game) switch
        {
            (null, null) => false,
            ({ } current, { Players.Count: 0 } next) => current.GameId != next.GameId,
            _ => true,
        };
        // a game that only comes anew, or that no screen follows any more, goes on in the arena
        var isPast = CurrentGame?.GameId != game?.GameId && State != GameControllerState.Deactivated;
        // the arena knows better what became of a game whose end was not heard: after a restart it has never been
        var isStale = _isPreviousGameNewer && CurrentGame is { HasResult: false };
        if (isPast && !isStale && CurrentGame is { IsGameStarted: true }) PreviousGame = CurrentGame;
        // an arena may give a later game the same id
        if (game?.State.IsFinished() == false && game.GameId == _decidedGame?.GameId) _decidedGame = null;
        PreviousGame?.KeepResultOf(_decidedGame);
        game?.KeepResultOf(_decidedGame);
        (CurrentGame, _isPreviousGameNewer) = (game, false);
        // on a screen that follows no game it is only out of sight
        if (game is not null && !IsAgreedFor(game)) _agreement = null;
        ChangedGame.Raise(isReplaced);
    }
}
