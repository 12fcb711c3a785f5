/*
 * Plays one game at a time in memory. GetGameConfigurations makes up the game types, CreateGame
 * turns one of them into the active game, and later calls move that game from state to state
 * through TryMove. A move takes effect at once, but its notification waits in a field until
 * OnScheduledUpdate raises it, which needs a subscription to the active game. While the game is
 * playing, the same update also gives a random team a point. Player commands such as PlayerKill
 * are acknowledged without touching the game.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Engine;
using Trevano;
using Trevano.Core;
using Trevano.Utils;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.Responses.Games.Errors;

namespace Zorvex.CorranCustomer.Gateway.Simulated;

/// <summary>An arena that plays one made-up game.</summary>
public sealed class StubGamesEndpoint : StubCorranEndpoint, IGamesEndpoint
{
    private const double SecondsBetweenNews = 2;

    /// <summary>
    /// Empty until GetGameConfigurations is called, so CreateGame ends in a fault before that.
    /// </summary>
    private List<GameTypeDto> _gameTypes = [];
    /// <summary>
    /// Null before the first CreateGame, and again once the end of a game has been announced.
    /// </summary>
    private ActiveGameDto? _activeGame;
    /// <summary>
    /// Belongs to the active game: CreateGame clears it, so a new game needs a new subscription.
    /// </summary>
    private bool _subscribedToGameNotifications;
    /// <summary>
    /// Holds one notification at most. Of two moves between updates, such as Ready to Playing and
    /// then to Paused, just the later is announced.
    /// </summary>
    private GameStateChangedNotification? _gameStateChangedNotification;

    public Signal<GameCreatedNotification> GameCreated { get; } = new();
    public Signal<GameNotification> GameNotificationReceived { get; } = new();

    public Signal<PlayerEntityChangedNotification> PlayerChanged { get; } = new();

    public AsyncCall<GameConfigurationsData> GetGameConfigurations() => Succeed(CreateConfigurations());

    public AsyncCall<ManualScoringConfigurationsData> GetManualScoringConfigurations() =>
        Succeed(new ManualScoringConfigurationsData([]));

    public EmptyAsyncCall PlayManualScoringSound(string soundName) => Fail();

    /// <summary>
    /// Looks the id up among the types of the latest GetGameConfigurations, and an unknown id ends
    /// in a fault. The game is built from the type found, so its name and duration come from there.
    /// </summary>
    public AsyncCall<CreateGameResponse> CreateGame(
        string gameTypeId, int? selectedDeckId, int duration, bool scoreToWinEnabled, int scoreToWin, bool nightMode,
        bool kidsMode, bool friendlyFire, int lives, int maxHealth, int startingArmor, bool autoRespawn, int volume,
        bool rankedWeapon, bool unlimitedAmmo, string? primaryWeaponTypeId, string? secondaryWeaponTypeId,
        string? meleeWeaponTypeId, string? abilityLeftButtonWeaponTypeId, string? abilityRightButtonWeaponTypeId,
        string? abilityModeButtonWeaponTypeId, List<string> availableWeaponTypeIds, int activationButton) =>
        _gameTypes.Find(type => type.Id == gameTypeId) is { } gameType
            ? Succeed(new CreateGameResponse { Id = "", Game = CreateGame(gameType) })
            : Fail<CreateGameResponse>();

    /// <summary>
    /// The order of states is Initiated, Ready, Playing, with Paused as a detour. A call from
    /// another state, or for another game, leaves the game unchanged.
    /// </summary>
    public AsyncCall<ChangeGameStateResponse> SetupGame(string gameId) =>
        Move(gameId, CorranCustomerResponseType.SETUP_GAME, GameStateDto.Initiated, GameStateDto.Ready);

    public EmptyAsyncCall ReinitiateGame(string gameId) =>
        End(TryMove(gameId, GameStateDto.Initiated, GameStateDto.Setup, GameStateDto.Ready));

    public AsyncCall<ChangeGameStateResponse> StartGame(string gameId) =>
        Move(gameId, CorranCustomerResponseType.START_GAME, GameStateDto.Ready, GameStateDto.Playing);

    /// <summary>
    /// Picks one of two endings at random, so that callers meet both. GameOver finishes the game,
    /// while ManualEnd still waits for SetManualEndGameResults or SetManualPlayerEndGameResults.
    /// </summary>
    public EmptyAsyncCall EndGame(string gameId) =>
        End(TryMove(gameId, MathUtil.RandomBool ? GameStateDto.ManualEnd : GameStateDto.GameOver, GameStateDto.Playing));

    public EmptyAsyncCall Pause(string gameId) => End(TryMove(gameId, GameStateDto.Paused, GameStateDto.Playing));

    public EmptyAsyncCall UnPause(string gameId) => End(TryMove(gameId, GameStateDto.Playing, GameStateDto.Paused));

    public EmptyAsyncCall ShowCorranMedals(string gameId) => Succeed();

    public EmptyAsyncCall ShowCorranLeaderboard(string gameId) => Succeed();

    public EmptyAsyncCall SetManualEndGameResults(string gameId, string winTeamId, Dictionary<string, int> teamIdToScore)
    {
        // The move comes first because it checks the game and its state; past this line the active
        // game can't be null.
        if (!TryMove(gameId, GameStateDto.GameOver, GameStateDto.ManualEnd)) return Fail();
        // Teams missing from the dictionary keep the score they had, and ids of no team are passed
        // over.
        foreach (var team in _activeGame!.Teams)
            if (teamIdToScore.TryGetValue(team.Id, out var score)) team.Score = score;
        return Succeed();
    }

    public EmptyAsyncCall SetManualPlayerEndGameResults(string gameId, int[] winnerIds) =>
        End(TryMove(gameId, GameStateDto.GameOver, GameStateDto.ManualEnd));

    public EmptyAsyncCall SubscribeToGameNotifications(string gameId) => End(TrySubscribe(gameId, true));

    public EmptyAsyncCall UnsubscribeFromGameNotifications(string gameId) => End(TrySubscribe(gameId, false));

    /// <summary>
    /// Succeeds for the active game while it is playing or paused, and leaves the scores of its
    /// teams as they are.
    /// </summary>
    public EmptyAsyncCall SetTeamsScore(string gameId, Dictionary<string, int> teamIdToScore) =>
        End(Is(gameId, GameStateDto.Playing, GameStateDto.Paused));

    public EmptyAsyncCall EnableCorranMedalsScreen(bool enable) => Succeed();

    /// <summary>
    /// Without an active game this still succeeds, with a null game in the report. The clone keeps
    /// callers away from the instance that goes on changing here.
    /// </summary>
    public AsyncCall<MessageReport<ActiveGameDto?>> GetActiveGame() =>
        Succeed(new MessageReport<ActiveGameDto?>(Clock.RealTime, CloneUtils.Clone(_activeGame)));

    /// <summary>
    /// Answers from the same field as GetActiveGame, so it gives null once a game over has been
    /// announced.
    /// </summary>
    public AsyncCall<ActiveGameDto?> GetPreviousGame() => Succeed(CloneUtils.Clone(_activeGame));

    public EmptyAsyncCall ChangePlayerTeam(int playerId, string gameId, string newTeamId) => Succeed();

    public EmptyAsyncCall AddPlayerToTeam(int playerId, string gameId, string teamId) => Fail();

    public EmptyAsyncCall StartDeferredGameForPlayers(string gameId, List<int> playerIds) => Succeed();

    public EmptyAsyncCall ResetPlayers(string gameId, List<int> playerIds) => Succeed();

    public AsyncCall<List<PlayerGameEntityDto>> GetPlayerEntitiesData(List<int> playerIds, GameExistenceSign sign) =>
        Succeed(new List<PlayerGameEntityDto>());

    public EmptyAsyncCall PlayerStartGame(int playerId) => Succeed();

    public EmptyAsyncCall PlayerEndGame(int playerId) => Succeed();

    public EmptyAsyncCall PlayerKill(int playerId) => Succeed();

    public EmptyAsyncCall PlayerRespawn(int playerId) => Succeed();

    public EmptyAsyncCall PlayerReset(int playerId) => Succeed();

    public EmptyAsyncCall PlayerBan(int playerId) => Succeed();

    public EmptyAsyncCall PlayerReturnInGame(int playerId) => Succeed();

    public EmptyAsyncCall SubscribeToPlayerChangeNotifications(List<int> playerIds) => Succeed();

    public EmptyAsyncCall UnsubscribeFromPlayerChangeNotifications(List<int> playerIds) => Succeed();

    public EmptyAsyncCall ChangePlayerData(int playerId, PlayerPropertiesDto properties) => Succeed();

    public EmptyAsyncCall ZorvexButtonClicked(ColorTypeDto? teamColor, string soundName, int score, ButtonTypeDto buttonType) =>
        Fail();

    public AsyncCall<GameWeaponsDto> GetGameWeapons(string gameId) => Succeed(new GameWeaponsDto());

    public AsyncCall<GetGameLobbySettingsResponse> GetGameLobbySettings(string gameTypeId) =>
        Succeed(new GetGameLobbySettingsResponse { Id = "" });

    protected override void HandleStart()
    {
        base.HandleStart();
        ScheduleUpdate(SecondsBetweenNews, true);
    }

    /// <summary>
    /// Without a subscription nothing is raised and no points are scored. A waiting notification is
    /// kept, and goes out at the first update after subscribing.
    /// </summary>
    protected override void OnScheduledUpdate()
    {
        base.OnScheduledUpdate();
        if (_activeGame is null || !_subscribedToGameNotifications) return;
        if (_activeGame.State == GameStateDto.Playing) ScorePoint(_activeGame);
        if (_gameStateChangedNotification is not { } changed) return;
        // Cleared before raising, so that a move made by a handler leaves its own notification for
        // the next update.
        _gameStateChangedNotification = null;
        // A finished game is dropped before handlers hear of it: if they ask for the active game
        // they get none, and if they create a new one it isn't wiped out afterwards.
        if (_activeGame.State == GameStateDto.GameOver) _activeGame = null;
        GameNotificationReceived.Raise(changed);
    }

    /// <summary>
    /// Changes the live game before raising, so GetActiveGame agrees with the score announced.
    /// </summary>
    private void ScorePoint(ActiveGameDto game)
    {
        var team = game.Teams[MathUtil.Random(0, game.Teams.Count - 1)];
        team.Score++;
        GameNotificationReceived.Raise(
            new TeamScoreChangedNotification { GameId = game.Id, TeamId = team.Id, Score = team.Score });
    }

    /// <summary>
    /// False when there is no active game to match the given id, or when its state isn't among
    /// those listed.
    /// </summary>
    private bool Is(string gameId, params ReadOnlySpan<GameStateDto> states) =>
        _activeGame?.Id == gameId && states.Contains(_activeGame.State);

    /// <summary>
    /// The target state comes before the allowed ones, since these take a variable number of
    /// arguments. On refusal neither the state nor the waiting notification changes.
    /// </summary>
    private bool TryMove(string gameId, GameStateDto to, params ReadOnlySpan<GameStateDto> from)
    {
        if (!Is(gameId, from)) return false;
        MoveTo(to);
        return true;
    }

    /// <summary>
    /// Needs an active game: TryMove has checked for one, and CreateGame has just assigned it. A
    /// notification still waiting is replaced.
    /// </summary>
    private void MoveTo(GameStateDto state)
    {
        _activeGame!.State = state;
        _gameStateChangedNotification = new GameStateChangedNotification(_activeGame);
    }

    /// <summary>A refusal is an error within the response, as with the arena server.</summary>
    private AsyncCall<ChangeGameStateResponse> Move(
        string gameId, CorranCustomerResponseType type, GameStateDto from, GameStateDto to) =>
        Succeed(new ChangeGameStateResponse(type)
        {
            Id = "",
            Error = TryMove(gameId, to, from) ? null : new ChangeGameStateErrorDto { Type = ChangeGameStateErrorTypeDto.Unknown },
        });

    /// <summary>
    /// Succeeds for the active game in whatever state it is, and repeating a call does no harm. For
    /// another id the current subscription stays as it was.
    /// </summary>
    private bool TrySubscribe(string gameId, bool isSubscribed)
    {
        if (_activeGame?.Id != gameId) return false;
        _subscribedToGameNotifications = isSubscribed;
        return true;
    }

    private GameConfigurationsData CreateConfigurations()
    {
        // Ids count from "0", so with three types they are "0", "1" and "2". The duration equals
        // the index, which gives the first type a duration of 0. A further call replaces the list.
        _gameTypes = Enumerable.Range(0, MathUtil.Random(3, 9)).Select(i => new GameTypeDto
        {
            Id = $"{i}",
            Name = $"Fake Game {i}",
            Duration = i,
            EnableContinuousDurationMode = MathUtil.RandomBool,
        }).ToList();
        return new GameConfigurationsData(_gameTypes, [], false);
    }

    private ActiveGameDto CreateGame(GameTypeDto type)
    {
        _subscribedToGameNotifications = false;
        _activeGame = SimulatedGame.Create(type);
        Logger.LogError("CreateInStub"); // nobody may take this for a game in an arena
        // Replaces the Playing state that SimulatedGame sets, and leaves a notification for the
        // first update after a subscription.
        MoveTo(GameStateDto.Initiated);
        // Raised while CreateGame is still running, so listeners learn of the game before the
        // caller gets the response. Both receive clones, as the stub keeps changing its own
        // instance.
        GameCreated.Raise(new GameCreatedNotification { Game = CloneUtils.Clone(_activeGame)! });
        return CloneUtils.Clone(_activeGame)!;
    }
}
