/*
 * Sends game requests to the arena server and turns its notifications into signals. A request
 * method builds one message and gives it to a base class helper, which returns a call object at
 * once and ends it when the answer or a failure comes. The helper chosen decides what success
 * means: a response of the expected type, a result code of Success, or just any response.
 * Notifications take the other way: the base class listens from HandleStart until its resources
 * are released and passes them to OnNotificationReceived. No current game is remembered here, so
 * callers name the game wherever a request needs one.
 */
using System.Collections.Generic;
using Engine;
using Trevano.Core;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;
using static Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.CorranCustomerRequestType;

namespace Zorvex.CorranCustomer.Gateway;

/// <summary>Asks the arena server and passes its notifications on, of every game.</summary>
public sealed class LiveGamesEndpoint : LiveCorranEndpoint, IGamesEndpoint
{
    /// <summary>
    /// Raised for a GameCreatedNotification, which does not reach GameNotificationReceived as well,
    /// because the switch below stops at its first match.
    /// </summary>
    public Signal<GameCreatedNotification> GameCreated { get; } = new();
    public Signal<GameNotification> GameNotificationReceived { get; } = new();
    public Signal<PlayerEntityChangedNotification> PlayerChanged { get; } = new();

    /// <summary>
    /// The conversion runs while the response is being read, so an exception in it, such as from a
    /// null list, is logged by the base class and ends the call with a fault.
    /// </summary>
    public AsyncCall<GameConfigurationsData> GetGameConfigurations() =>
        AsyncRequest(new EmptyOutRequest(GET_GAME_CONFIGURATIONS), (GetGameConfigurationsResponse response) =>
            new GameConfigurationsData(response.GameTypes, response.GameCategories, response.IsContainsActivePlayers));

    /// <summary>
    /// One button of an unknown type makes the conversion throw, and the whole call then ends with
    /// a fault instead of a shorter list. An unknown button shape does no such harm, as it becomes
    /// a rectangle.
    /// </summary>
    public AsyncCall<ManualScoringConfigurationsData> GetManualScoringConfigurations() =>
        AsyncRequest(
            new EmptyOutRequest(GET_MANUAL_SCORING_CONFIGURATIONS),
            (GetManualScoringConfigurationsResponse response) => new ManualScoringConfigurationsData(response.GameTypes));

    /// <summary>
    /// Any response ends this with success and no result code is read, so success tells that the
    /// server answered, not that the sound was played.
    /// </summary>
    public EmptyAsyncCall PlayManualScoringSound(string soundName) =>
        EmptyAsyncRequest(new PlayManualScoringSoundRequest { SoundName = soundName });

    /// <summary>
    /// Success hands over the whole response without looking into it, so the caller has to read the
    /// outcome from it. Many neighbouring parameters share a type, and the ability weapons come as
    /// left, right, mode here but are set as left, mode, right below; the compiler will not notice
    /// two swapped ids. A null deck or weapon id goes into the request as null.
    /// </summary>
    public AsyncCall<CreateGameResponse> CreateGame(
        string gameTypeId, int? selectedDeckId, int duration, bool scoreToWinEnabled, int scoreToWin, bool nightMode,
        bool kidsMode, bool friendlyFire, int lives, int maxHealth, int startingArmor, bool autoRespawn, int volume,
        bool rankedWeapon, bool unlimitedAmmo, string? primaryWeaponTypeId, string? secondaryWeaponTypeId,
        string? meleeWeaponTypeId, string? abilityLeftButtonWeaponTypeId, string? abilityRightButtonWeaponTypeId,
        string? abilityModeButtonWeaponTypeId, List<string> availableWeaponTypeIds, int activationButton) =>
        AsyncRequest<CreateGameResponse>(new CreateGameRequest
        {
            GameTypeId = gameTypeId,
            ActiveDeckId = selectedDeckId,
            Duration = duration,
            ScoreToWinEnabled = scoreToWinEnabled,
            ScoreToWin = scoreToWin,
            NightMode = nightMode,
            KidsMode = kidsMode,
            FriendlyFire = friendlyFire,
            Lives = lives,
            MaxHealth = maxHealth,
            StartingArmor = startingArmor,
            AutoRespawn = autoRespawn,
            Volume = volume,
            RankedWeapon = rankedWeapon,
            UnlimitedAmmo = unlimitedAmmo,
            PrimaryWeaponTypeId = primaryWeaponTypeId,
            SecondaryWeaponTypeId = secondaryWeaponTypeId,
            MeleeWeaponTypeId = meleeWeaponTypeId,
            AbilityLeftButtonWeaponTypeId = abilityLeftButtonWeaponTypeId,
            AbilityModeButtonWeaponTypeId = abilityModeButtonWeaponTypeId,
            AbilityRightButtonWeaponTypeId = abilityRightButtonWeaponTypeId,
            AvailableWeaponTypeIds = availableWeaponTypeIds,
            ActivationButtonIndex = activationButton,
        });

    /// <summary>
    /// Shares its message class with StartGame, and only the request type tells the two apart. The
    /// response comes back unchecked, unlike with the operations below, which are refused on any
    /// result code but Success.
    /// </summary>
    public AsyncCall<ChangeGameStateResponse> SetupGame(string gameId) =>
        AsyncRequest<ChangeGameStateResponse>(new ChaneGameStateRequest(SETUP_GAME) { GameId = gameId });

    public EmptyAsyncCall ReinitiateGame(string gameId) =>
        AsyncOperationRequest(new ActiveGameActionRequest(REINITIATE_GAME) { GameId = gameId });

    public AsyncCall<ChangeGameStateResponse> StartGame(string gameId) =>
        AsyncRequest<ChangeGameStateResponse>(new ChaneGameStateRequest(START_GAME) { GameId = gameId });

    public EmptyAsyncCall EndGame(string gameId) =>
        AsyncOperationRequest(new ActiveGameActionRequest(END_GAME) { GameId = gameId });

    public EmptyAsyncCall Pause(string gameId) =>
        AsyncOperationRequest(new ActiveGameActionRequest(PAUSE_GAME) { GameId = gameId });

    public EmptyAsyncCall UnPause(string gameId) =>
        AsyncOperationRequest(new ActiveGameActionRequest(UNPAUSE_GAME) { GameId = gameId });

    public EmptyAsyncCall ShowCorranMedals(string gameId) =>
        AsyncOperationRequest(new ActiveGameActionRequest(SHOW_CORRAN_MEDALS) { GameId = gameId });

    public EmptyAsyncCall ShowCorranLeaderboard(string gameId) =>
        AsyncOperationRequest(new ActiveGameActionRequest(SHOW_CORRAN_LEADERBOARD) { GameId = gameId });

    /// <summary>
    /// The winner is sent as given and is not worked out from the scores: with scores of 3 for "a"
    /// and 5 for "b" and a winTeamId of "a", the request still names "a".
    /// </summary>
    public EmptyAsyncCall SetManualEndGameResults(string gameId, string winTeamId, Dictionary<string, int> teamIdToScore) =>
        AsyncOperationRequest(new SetManualEndGameResultsRequest
        {
            GameId = gameId,
            WinTeamId = winTeamId,
            TeamIdToScore = teamIdToScore,
        });

    public EmptyAsyncCall SetManualPlayerEndGameResults(string gameId, int[] winnerIds) =>
        AsyncOperationRequest(new SetManualPlayerEndGameResultsRequest { GameId = gameId, WinnerIds = winnerIds });

    /// <summary>
    /// Only asks the server to send; the local listener is already there from the start of the
    /// endpoint. GameNotificationReceived is not filtered by this id, so with two games subscribed
    /// its listeners get the notifications of both.
    /// </summary>
    public EmptyAsyncCall SubscribeToGameNotifications(string gameId) =>
        AsyncOperationRequest(new ActiveGameActionRequest(SUBSCRIBE_TO_GAME_EVENTS) { GameId = gameId });

    /// <summary>
    /// Needs the id that was subscribed. Releasing the endpoint only removes the local listener and
    /// does not send this request.
    /// </summary>
    public EmptyAsyncCall UnsubscribeFromGameNotifications(string gameId) =>
        AsyncOperationRequest(new ActiveGameActionRequest(UNSUBSCRIBE_FORM_GAME_EVENTS) { GameId = gameId });

    public EmptyAsyncCall SetTeamsScore(string gameId, Dictionary<string, int> teamIdToScore) =>
        AsyncOperationRequest(new SetTeamsScoreGameRequest { GameId = gameId, TeamIdToScore = teamIdToScore });

    /// <summary>
    /// The flag is the wanted state, not a toggle, and the request names no game, unlike
    /// ShowCorranMedals.
    /// </summary>
    public EmptyAsyncCall EnableCorranMedalsScreen(bool enable) =>
        AsyncOperationRequest(new EnableMedalsScreenRequest { EnableMedals = enable });

    /// <summary>
    /// The time of arrival travels with the game so that a caller can tell how old the data is:
    /// received at 100.0 and used at 100.5, it is 0.5 old. A null game is still a success, with a
    /// report whose Message is null.
    /// </summary>
    public AsyncCall<MessageReport<ActiveGameDto?>> GetActiveGame() =>
        AsyncRequest(new EmptyOutRequest(GET_ACTIVE_GAME), (GetActiveGameResponse response, double receivedAt) =>
            new MessageReport<ActiveGameDto?>(receivedAt, response.Game));

    /// <summary>
    /// A null game ends in success here too, so callers must check the result before using it.
    /// </summary>
    public AsyncCall<ActiveGameDto?> GetPreviousGame() =>
        AsyncRequest(new EmptyOutRequest(GET_PREVIOUS_GAME), (GetPreviousGameResponse response) => response.Game);

    /// <summary>
    /// Takes the player before the game, and both later ids are strings, so a swapped game and team
    /// would still compile.
    /// </summary>
    public EmptyAsyncCall ChangePlayerTeam(int playerId, string gameId, string newTeamId) =>
        AsyncOperationRequest(
            new ChangePlayerTeamRequest { GameId = gameId, PlayerId = playerId, NewTeamId = newTeamId });

    public EmptyAsyncCall AddPlayerToTeam(int playerId, string gameId, string teamId) =>
        AsyncOperationRequest(new AddPlayerToTeamRequest { GameId = gameId, PlayerId = playerId, TeamId = teamId });

    public EmptyAsyncCall StartDeferredGameForPlayers(string gameId, List<int> playerIds) =>
        AsyncOperationRequest(new StartDeferredGameForPlayersRequest { GameId = gameId, PlayerIds = playerIds });

    public EmptyAsyncCall ResetPlayers(string gameId, List<int> playerIds) =>
        AsyncOperationRequest(new ResetPlayersInGameRequest { GameId = gameId, PlayerIds = playerIds });

    /// <summary>
    /// The sign is cast by number, Current being 0 and Previous 1, so reordering GameExistenceSign
    /// would silently ask for another game. A cast does not throw on a number without a name.
    /// </summary>
    public AsyncCall<List<PlayerGameEntityDto>> GetPlayerEntitiesData(List<int> playerIds, GameExistenceSign sign) =>
        AsyncRequest(
            new GetPlayerEntityDataRequest { PlayersId = playerIds, GameExistenceSign = (GameExistenceSignDto)sign },
            (GetPlayerEntityDataResponse response) => response.Players);

    /// <summary>
    /// The player actions from here to PlayerReturnInGame share one message class and differ only
    /// in the request type. They carry no game id, so the choice of game is left to the server.
    /// </summary>
    public EmptyAsyncCall PlayerStartGame(int playerId) =>
        AsyncOperationRequest(new PlayerActionRequest(START_PLAYER_GAME) { PlayerId = playerId });

    public EmptyAsyncCall PlayerEndGame(int playerId) =>
        AsyncOperationRequest(new PlayerActionRequest(END_PLAYER_GAME) { PlayerId = playerId });

    public EmptyAsyncCall PlayerKill(int playerId) =>
        AsyncOperationRequest(new PlayerActionRequest(KILL_PLAYER) { PlayerId = playerId });

    public EmptyAsyncCall PlayerRespawn(int playerId) =>
        AsyncOperationRequest(new PlayerActionRequest(RESPAWN_PLAYER) { PlayerId = playerId });

    public EmptyAsyncCall PlayerReset(int playerId) =>
        AsyncOperationRequest(new PlayerActionRequest(RESET_PLAYER_GAME) { PlayerId = playerId });

    public EmptyAsyncCall PlayerBan(int playerId) =>
        AsyncOperationRequest(new PlayerActionRequest(BAN_PLAYER) { PlayerId = playerId });

    public EmptyAsyncCall PlayerReturnInGame(int playerId) =>
        AsyncOperationRequest(new PlayerActionRequest(RETURN_PLAYER_IN_GAME) { PlayerId = playerId });

    /// <summary>
    /// PlayerChanged is raised for whichever players the server reports, without a check against
    /// this list, so listeners must look at the notification themselves.
    /// </summary>
    public EmptyAsyncCall SubscribeToPlayerChangeNotifications(List<int> playerIds) =>
        AsyncOperationRequest(
            new PlayerChangeEventsSubscribtionRequest(SUBSCRIBE_TO_PLAYER_CHANGE_EVENTS) { PlayersId = playerIds });

    public EmptyAsyncCall UnsubscribeFromPlayerChangeNotifications(List<int> playerIds) =>
        AsyncOperationRequest(
            new PlayerChangeEventsSubscribtionRequest(UNSUBSCRIBE_FORM_PLAYER_CHANGE_EVENTS) { PlayersId = playerIds });

    public EmptyAsyncCall ChangePlayerData(int playerId, PlayerPropertiesDto properties) =>
        AsyncOperationRequest(new ChangePlayerRequest { PlayerId = playerId, Properties = properties });

    /// <summary>
    /// All four values go out whatever the button type is; a score is not dropped for a sound
    /// button. The type is the server's enum, so the ButtonType of a ManualScoringButton has to be
    /// mapped back first. Any response counts as success.
    /// </summary>
    public EmptyAsyncCall ZorvexButtonClicked(ColorTypeDto? teamColor, string soundName, int score, ButtonTypeDto buttonType) =>
        EmptyAsyncRequest(new ZorvexButtonClickedRequest
        {
            TeamColor = teamColor,
            SoundName = soundName,
            Score = score,
            ButtonType = buttonType,
        });

    public AsyncCall<GameWeaponsDto> GetGameWeapons(string gameId) =>
        AsyncRequest(
            new GetActiveGameWeaponsRequest { GameId = gameId },
            (GetActiveGameWeaponsResponse response) => response.Weapons);

    public AsyncCall<GetGameLobbySettingsResponse> GetGameLobbySettings(string gameTypeId) =>
        AsyncRequest<GetGameLobbySettingsResponse>(new GetGameLobbySettingsRequest { GameTypeId = gameTypeId });

    protected override void OnNotificationReceived(CorranCutomerNotification notification)
    {
        // The client is shared, so notifications meant for other endpoints arrive here too; those
        // that match no case are dropped without a trace.
        switch (notification)
        {
            case PlayerEntityChangedNotification changed:
                PlayerChanged.Raise(changed);
                break;
            case GameCreatedNotification created:
                GameCreated.Raise(created);
                break;
            // Stays last because the first match wins: a more specific notification that is also a
            // GameNotification must reach its own signal.
            case GameNotification other:
                GameNotificationReceived.Raise(other);
                break;
        }
    }
}
