using System.Collections.Generic;
using Engine;
using Trevano.Core;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Zorvex.CorranCustomer.Gateway;

/// <summary>What concerns games, from their types to the players in them.</summary>
public interface IGamesEndpoint
{
    Signal<GameCreatedNotification> GameCreated { get; }
    Signal<GameNotification> GameNotificationReceived { get; }
    Signal<PlayerEntityChangedNotification> PlayerChanged { get; }

    AsyncCall<GameConfigurationsData> GetGameConfigurations();
    AsyncCall<ManualScoringConfigurationsData> GetManualScoringConfigurations();
    EmptyAsyncCall PlayManualScoringSound(string soundName);
    /// <summary>A refusal is a success with an error.</summary>
    AsyncCall<CreateGameResponse> CreateGame(
        string gameTypeId, int? selectedDeckId, int duration, bool scoreToWinEnabled, int scoreToWin, bool nightMode,
        bool kidsMode, bool friendlyFire, int lives, int maxHealth, int startingArmor, bool autoRespawn, int volume,
        bool rankedWeapon, bool unlimitedAmmo, string? primaryWeaponTypeId, string? secondaryWeaponTypeId,
        string? meleeWeaponTypeId, string? abilityLeftButtonWeaponTypeId, string? abilityRightButtonWeaponTypeId,
        string? abilityModeButtonWeaponTypeId, List<string> availableWeaponTypeIds, int activationButton);
    /// <summary>A refusal is a success with an error.</summary>
    AsyncCall<ChangeGameStateResponse> SetupGame(string gameId);
    EmptyAsyncCall ReinitiateGame(string gameId);
    /// <summary>A refusal is a success with an error.</summary>
    AsyncCall<ChangeGameStateResponse> StartGame(string gameId);
    EmptyAsyncCall EndGame(string gameId);
    EmptyAsyncCall Pause(string gameId);
    EmptyAsyncCall UnPause(string gameId);
    /// <summary>The server acts on it but never answers.</summary>
    EmptyAsyncCall ShowCorranMedals(string gameId);
    /// <summary>The server acts on it but never answers.</summary>
    EmptyAsyncCall ShowCorranLeaderboard(string gameId);
    EmptyAsyncCall SetManualEndGameResults(string gameId, string winTeamId, Dictionary<string, int> teamIdToScore);
    EmptyAsyncCall SetManualPlayerEndGameResults(string gameId, int[] winnerIds);
    EmptyAsyncCall SubscribeToGameNotifications(string gameId);
    EmptyAsyncCall UnsubscribeFromGameNotifications(string gameId);
    EmptyAsyncCall SetTeamsScore(string gameId, Dictionary<string, int> teamIdToScore);
    EmptyAsyncCall EnableCorranMedalsScreen(bool enable);
    /// <summary>Succeeds without a game when none is active.</summary>
    AsyncCall<MessageReport<ActiveGameDto?>> GetActiveGame();
    /// <summary>Succeeds without a game when there was none.</summary>
    AsyncCall<ActiveGameDto?> GetPreviousGame();
    EmptyAsyncCall ChangePlayerTeam(int playerId, string gameId, string newTeamId);
    EmptyAsyncCall AddPlayerToTeam(int playerId, string gameId, string teamId);
    EmptyAsyncCall StartDeferredGameForPlayers(string gameId, List<int> playerIds);
    EmptyAsyncCall ResetPlayers(string gameId, List<int> playerIds);
    AsyncCall<List<PlayerGameEntityDto>> GetPlayerEntitiesData(List<int> playerIds, GameExistenceSign sign);
    EmptyAsyncCall PlayerStartGame(int playerId);
    EmptyAsyncCall PlayerEndGame(int playerId);
    EmptyAsyncCall PlayerKill(int playerId);
    EmptyAsyncCall PlayerRespawn(int playerId);
    EmptyAsyncCall PlayerReset(int playerId);
    EmptyAsyncCall PlayerBan(int playerId);
    EmptyAsyncCall PlayerReturnInGame(int playerId);
    EmptyAsyncCall SubscribeToPlayerChangeNotifications(List<int> playerIds);
    EmptyAsyncCall UnsubscribeFromPlayerChangeNotifications(List<int> playerIds);
    EmptyAsyncCall ChangePlayerData(int playerId, PlayerPropertiesDto properties);
    /// <summary>The server acts on it but never answers.</summary>
    EmptyAsyncCall ZorvexButtonClicked(ColorTypeDto? teamColor, string soundName, int score, ButtonTypeDto buttonType);
    AsyncCall<GameWeaponsDto> GetGameWeapons(string gameId);
    /// <summary>A refusal is a success with an error.</summary>
    AsyncCall<GetGameLobbySettingsResponse> GetGameLobbySettings(string gameTypeId);
}
