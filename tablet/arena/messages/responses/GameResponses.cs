/*
 * Carries the arena server's answers about games, from the types on offer and the current or
 * previous game to creation, state changes, lobby defaults, weapons and manual scoring. Classes
 * for one request type fix it in the base call, while ChangeGameStateResponse is told whether it
 * answers START_GAME or SETUP_GAME. A refusal travels as data in an Error property, so readers
 * check that before they use the rest.
 */
using System.Collections.Generic;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.Responses.Games.Errors;
using static Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.CorranCustomerResponseType;

namespace Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

/// <summary>The game types on offer.</summary>
[RegisterMessageProducer(MessageProducer.Corran)]
[RegisterResponseType(GET_GAME_CONFIGURATIONS)]
public sealed class GetGameConfigurationsResponse() : CorranCustomerResponse(GET_GAME_CONFIGURATIONS)
{
    /// <summary>
    /// Starts as an empty list, so a reader can loop over it even when the answer sets no types.
    /// </summary>
    public List<GameTypeDto> GameTypes { get; init; } = [];
    public List<GameCategoryTypeDto> GameCategories { get; init; } = [];
    public bool IsContainsActivePlayers { get; init; }
}

/// <summary>The current game, if there is one.</summary>
[RegisterMessageProducer(MessageProducer.Corran)]
[RegisterResponseType(GET_ACTIVE_GAME)]
public sealed class GetActiveGameResponse() : CorranCustomerResponse(GET_ACTIVE_GAME)
{
    /// <summary>
    /// Null is an ordinary outcome here, as this response has no Error property to explain it.
    /// </summary>
    public ActiveGameDto? Game { get; init; }
}

/// <summary>The last finished game, if there is one.</summary>
[RegisterMessageProducer(MessageProducer.Corran)]
[RegisterResponseType(GET_PREVIOUS_GAME)]
public sealed class GetPreviousGameResponse() : CorranCustomerResponse(GET_PREVIOUS_GAME)
{
    /// <summary>
    /// Shares ActiveGameDto with the current game, so only the response class tells the two apart.
    /// </summary>
    public ActiveGameDto? Game { get; init; }
}

/// <summary>The new game, or why there is none.</summary>
[RegisterMessageProducer(MessageProducer.Corran)]
[RegisterResponseType(CREATE_GAME)]
public sealed class CreateGameResponse() : CorranCustomerResponse(CREATE_GAME)
{
    /// <summary>
    /// Game and Error are independent, and the type doesn't enforce that exactly one of them is
    /// set.
    /// </summary>
    public ActiveGameDto? Game { get; init; }
    /// <summary>
    /// The only named cause is Unknown, so a value here tells that creation failed but not why.
    /// </summary>
    public CreateGameErrorDto? Error { get; init; }
}

/// <summary>Whether a game moved on to its next state.</summary>
[RegisterMessageProducer(MessageProducer.Corran)]
[RegisterResponseType(START_GAME), RegisterResponseType(SETUP_GAME)]
public sealed class ChangeGameStateResponse(CorranCustomerResponseType type) : CorranCustomerResponse(type)
{
    /// <summary>
    /// Null when nothing stopped the change. A pattern match on
    /// UnsupportedFirmwareChangeGameErrorDto gives access to the ids of the guns concerned.
    /// </summary>
    public ChangeGameStateErrorDto? Error { get; init; }
}

/// <summary>The lobby defaults of a game type.</summary>
[RegisterMessageProducer(MessageProducer.Corran)]
[RegisterResponseType(GET_GAME_LOBBY_SETTINGS)]
public sealed class GetGameLobbySettingsResponse() : CorranCustomerResponse(GET_GAME_LOBBY_SETTINGS)
{
    public bool ScoreToWinEnabled { get; init; }
    public int ScoreToWin { get; init; }
    public bool NightMode { get; init; }
    public bool KidsMode { get; init; }
    public bool FriendlyFire { get; init; }
    public int Lives { get; init; }
    public int MaxHealth { get; init; }
    public int StartingArmor { get; init; }
    public int MaxArmor { get; init; }
    public bool AutoRespawn { get; init; }
    public int Volume { get; init; }
    public bool RankedWeapon { get; init; }
    public bool UnlimitedAmmo { get; init; }
    /// <summary>
    /// Weapon slots hold a type id, or null when none is set.
    /// </summary>
    public string? PrimaryWeaponTypeId { get; init; }
    public string? SecondaryWeaponTypeId { get; init; }
    public string? MeleeWeaponTypeId { get; init; }
    public string? AbilityLeftButtonWeaponTypeId { get; init; }
    public string? AbilityModeButtonWeaponTypeId { get; init; }
    public string? AbilityRightButtonWeaponTypeId { get; init; }
    public List<string> AvailableWeaponTypeIds { get; init; } = [];
    /// <summary>
    /// Check this first: with an error, an unset Lives of 0 would look like a real setting.
    /// </summary>
    public CreateGameErrorDto? Error { get; init; }
}

/// <summary>The weapons usable in a game.</summary>
[RegisterMessageProducer(MessageProducer.Corran)]
[RegisterResponseType(GET_ACTIVE_GAME_WEAPONS)]
public sealed class GetActiveGameWeaponsResponse() : CorranCustomerResponse(GET_ACTIVE_GAME_WEAPONS)
{
    /// <summary>
    /// An initializer that leaves this out doesn't compile, in contrast to the optional Game of
    /// GetActiveGameResponse.
    /// </summary>
    public required GameWeaponsDto Weapons { get; init; }
}

/// <summary>The game types scored by hand.</summary>
[RegisterMessageProducer(MessageProducer.Corran)]
[RegisterResponseType(GET_MANUAL_SCORING_CONFIGURATIONS)]
public sealed class GetManualScoringConfigurationsResponse()
    : CorranCustomerResponse(GET_MANUAL_SCORING_CONFIGURATIONS)
{
    public List<ManualScoringGameTypeDto> GameTypes { get; init; } = [];
}
