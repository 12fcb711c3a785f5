using System.Collections.Generic;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using static Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.CorranCustomerRequestType;

namespace Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

/// <summary>Moves a game on to its next state.</summary>
[RegisterMessageProducer(MessageProducer.CorranCustomer)]
[RegisterRequestType(START_GAME), RegisterRequestType(SETUP_GAME)]
public sealed class ChaneGameStateRequest(CorranCustomerRequestType type) : CorranCustomerRequest(type)
{
    public required string GameId { get; init; }
}

/// <summary>An action on a game that needs no more than its id.</summary>
[RegisterMessageProducer(MessageProducer.CorranCustomer)]
[RegisterRequestType(REINITIATE_GAME), RegisterRequestType(END_GAME), RegisterRequestType(PAUSE_GAME),
    RegisterRequestType(UNPAUSE_GAME), RegisterRequestType(SUBSCRIBE_TO_GAME_EVENTS),
    RegisterRequestType(UNSUBSCRIBE_FORM_GAME_EVENTS)]
public sealed class ActiveGameActionRequest(CorranCustomerRequestType type) : GameRequest(type);

/// <summary>Shows a game's medals on the arena's screens.</summary>
[RegisterMessageProducer(MessageProducer.CorranCustomer)]
[RegisterRequestType(SHOW_CORRAN_MEDALS)]
public sealed class ShowCorranMedalsRequest() : GameRequest(SHOW_CORRAN_MEDALS);

/// <summary>Shows a game's leaderboard on the arena's screens.</summary>
[RegisterMessageProducer(MessageProducer.CorranCustomer)]
[RegisterRequestType(SHOW_CORRAN_LEADERBOARD)]
public sealed class ShowCorranLederboardRequest() : GameRequest(SHOW_CORRAN_LEADERBOARD);

/// <summary>Asks for the weapons usable in a game.</summary>
[RegisterMessageProducer(MessageProducer.CorranCustomer)]
[RegisterRequestType(GET_ACTIVE_GAME_WEAPONS)]
public sealed class GetActiveGameWeaponsRequest() : GameRequest(GET_ACTIVE_GAME_WEAPONS);

/// <summary>Creates a game with the settings of the lobby.</summary>
[RegisterMessageProducer(MessageProducer.CorranCustomer)]
[RegisterRequestType(CREATE_GAME)]
public sealed class CreateGameRequest() : CorranCustomerRequest(CREATE_GAME)
{
    public required string GameTypeId { get; init; }
    public required int? ActiveDeckId { get; init; } // the deck whose players join, or none
    public required int Duration { get; init; } // seconds
    public required bool ScoreToWinEnabled { get; init; }
    public required int ScoreToWin { get; init; }
    public required bool NightMode { get; init; }
    public required bool KidsMode { get; init; }
    public required bool FriendlyFire { get; init; }
    public required int Lives { get; init; }
    public required int MaxHealth { get; init; }
    public required int StartingArmor { get; init; }
    public required bool AutoRespawn { get; init; }
    public required int Volume { get; init; }
    public required bool RankedWeapon { get; init; }
    public required bool UnlimitedAmmo { get; init; }
    public required string? PrimaryWeaponTypeId { get; init; }
    public required string? SecondaryWeaponTypeId { get; init; }
    public required string? MeleeWeaponTypeId { get; init; }
    public required string? AbilityLeftButtonWeaponTypeId { get; init; }
    public required string? AbilityModeButtonWeaponTypeId { get; init; }
    public required string? AbilityRightButtonWeaponTypeId { get; init; }
    public required List<string> AvailableWeaponTypeIds { get; init; }
    public required int ActivationButtonIndex { get; init; }
}

/// <summary>Asks for the lobby defaults of a game type.</summary>
[RegisterMessageProducer(MessageProducer.CorranCustomer)]
[RegisterRequestType(GET_GAME_LOBBY_SETTINGS)]
public sealed class GetGameLobbySettingsRequest() : CorranCustomerRequest(GET_GAME_LOBBY_SETTINGS)
{
    public required string GameTypeId { get; init; }
}

/// <summary>Puts a player into a team.</summary>
[RegisterMessageProducer(MessageProducer.CorranCustomer)]
[RegisterRequestType(ADD_PLAYER_TO_TEAM)]
public sealed class AddPlayerToTeamRequest() : GameRequest(ADD_PLAYER_TO_TEAM)
{
    public required int PlayerId { get; init; }
    public required string TeamId { get; init; }
}

/// <summary>Moves a player to another team.</summary>
[RegisterMessageProducer(MessageProducer.CorranCustomer)]
[RegisterRequestType(CHANGE_PLAYER_TEAM)]
public sealed class ChangePlayerTeamRequest() : GameRequest(CHANGE_PLAYER_TEAM)
{
    public required int PlayerId { get; init; }
    public required string NewTeamId { get; init; }
}

/// <summary>Starts a running game for players who came late.</summary>
[RegisterMessageProducer(MessageProducer.CorranCustomer)]
[RegisterRequestType(START_DEFERRED_GAME_FOR_PLAYERS)]
public sealed class StartDeferredGameForPlayersRequest() : GameRequest(START_DEFERRED_GAME_FOR_PLAYERS)
{
    public required List<int> PlayerIds { get; init; }
}

/// <summary>Lets players of a game begin anew.</summary>
[RegisterMessageProducer(MessageProducer.CorranCustomer)]
[RegisterRequestType(RESET_PLAYERS_IN_GAME)]
public sealed class ResetPlayersInGameRequest() : GameRequest(RESET_PLAYERS_IN_GAME)
{
    public required List<int> PlayerIds { get; init; }
}

/// <summary>Names the winning team and the scores of a game ended by hand.</summary>
[RegisterMessageProducer(MessageProducer.CorranCustomer)]
[RegisterRequestType(SET_MANUAL_END_GAME_RESULTS)]
public sealed class SetManualEndGameResultsRequest() : GameRequest(SET_MANUAL_END_GAME_RESULTS)
{
    public required string WinTeamId { get; init; }
    public required Dictionary<string, int> TeamIdToScore { get; init; }
}

/// <summary>Names the winning players of a game ended by hand.</summary>
[RegisterMessageProducer(MessageProducer.CorranCustomer)]
[RegisterRequestType(SET_MANUAL_PLAYER_END_GAME_RESULTS)]
public sealed class SetManualPlayerEndGameResultsRequest() : GameRequest(SET_MANUAL_PLAYER_END_GAME_RESULTS)
{
    public required int[] WinnerIds { get; init; }
}

/// <summary>Corrects the scores of teams.</summary>
[RegisterMessageProducer(MessageProducer.CorranCustomer)]
[RegisterRequestType(SET_TEAMS_SCORE)]
public sealed class SetTeamsScoreGameRequest() : GameRequest(SET_TEAMS_SCORE)
{
    public required Dictionary<string, int> TeamIdToScore { get; init; }
}

/// <summary>Switches the medals on the arena's screens on or off.</summary>
[RegisterMessageProducer(MessageProducer.CorranCustomer)]
[RegisterRequestType(ENABLE_MEDALS)]
public sealed class EnableMedalsScreenRequest() : CorranCustomerRequest(ENABLE_MEDALS)
{
    public required bool EnableMedals { get; init; }
}

/// <summary>Plays a sound of a game scored by hand.</summary>
[RegisterMessageProducer(MessageProducer.CorranCustomer)]
[RegisterRequestType(PLAY_MANUAL_SCORING_SOUND_REQUEST)]
public sealed class PlayManualScoringSoundRequest() : CorranCustomerRequest(PLAY_MANUAL_SCORING_SOUND_REQUEST)
{
    public required string SoundName { get; init; }
}

/// <summary>Tells that a scoring button was pressed.</summary>
[RegisterMessageProducer(MessageProducer.CorranCustomer)]
[RegisterRequestType(ZORVEX_BUTTON_CLICKED)]
public sealed class ZorvexButtonClickedRequest() : CorranCustomerRequest(ZORVEX_BUTTON_CLICKED)
{
    public required ColorTypeDto? TeamColor { get; init; }
    public required string SoundName { get; init; }
    public required int Score { get; init; }
    public required ButtonTypeDto ButtonType { get; init; }
}
