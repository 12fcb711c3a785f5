/*
 * Defines the identifiers that tie an answer of the arena server to its request, together with the
 * plainest answers. CorranCustomerResponse hands its type up to the generic Response base, and the
 * RegisterResponseType attributes pair request types with the class that answers them.
 * OperationResponse and EmptyResponse each serve several types, so their constructors take the
 * type as an argument instead of fixing it. For either class to answer a further request, the enum
 * needs the member and the class needs an attribute that names it.
 */
using static Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.CorranCustomerResponseType;

namespace Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

/// <summary>The requests that the arena server answers.</summary>
public enum CorranCustomerResponseType
{
    /// <summary>
    /// Numbering starts at 0, so GET_PLAYER_PROFILE is 4. A member added or removed in the middle
    /// shifts the numbers of those after it, up to the next explicit value.
    /// </summary>
    GET_IS_ADMINISTRATOR, AUTHORIZE_AS_ADMIN, GET_ARENA_INFO, GET_PLAYER_REGISTRATION, GET_PLAYER_PROFILE,
    GET_PLAYER_ENTITY_DATA, SET_PLAYER_DATA, REGISTER_PLAYER, START_PLAYER_GAME, END_PLAYER_GAME, RESET_PLAYER_GAME,
    RETURN_PLAYER_IN_GAME, KILL_PLAYER, BAN_PLAYER, RESPAWN_PLAYER, SUBSCRIBE_TO_PLAYER_CHANGE_EVENTS,
    UNSUBSCRIBE_FORM_PLAYER_CHANGE_EVENTS, ENABLE_MEDALS, GET_PLAYERS_IN_POOL, REMOVE_PLAYERS_FROM_POOL,
    ENTER_PLAYER_TO_ARENA, ADD_PLAYERS_TO_POOL, MANAGE_PLAYERS, MANAGE_ONDECK_PLAYERS, DISTRIBUTE_GUNS_IN_DECK,
    CLEAR_PLAYERS_SESSION, GET_GAME_CONFIGURATIONS, GET_PLAYERS_IN_ARENA, GET_ACTIVE_GAME, CREATE_GAME, SETUP_GAME,
    REINITIATE_GAME, START_GAME, END_GAME, PAUSE_GAME, UNPAUSE_GAME, SET_MANUAL_END_GAME_RESULTS,
    SET_MANUAL_PLAYER_END_GAME_RESULTS, SUBSCRIBE_TO_GAME_EVENTS, UNSUBSCRIBE_FORM_GAME_EVENTS, ADD_PLAYER_TO_TEAM,
    CHANGE_PLAYER_TEAM, START_DEFERRED_GAME_FOR_PLAYERS, RESET_PLAYERS_IN_GAME, GET_PREVIOUS_GAME, SET_TEAMS_SCORE,
    GET_UBOX_DISPLAY_DATA, GET_REGISTERED_UBOX_DEVICES, GET_ACTIVE_GAME_WEAPONS, SUBSCRIBE_TO_UBOX_EVENTS,
    UNSUBSCRIBE_FROM_UBOX_EVENTS, USE_ACCESSORY, SIMULATE_ACCESSORY_INPUT, GET_BATTLE_COINS_BALANCE,
    ASSIGN_UPSELL_PACKAGE, DEASSIGN_UPSELL_PACKAGE, GET_UPSELL_PACKAGES, GET_UPSELL_ASSIGNING_INFO,
    /// <summary>
    /// MAKE_GUN_FLASH comes to 59 by counting, and the explicit 61 leaves 60 without a name.
    /// Counting goes on from there: GET_LEADERBOARD_SUMMARY is 62 and GET_ALL_WEAPONS is 67.
    /// Without the explicit value the last seven members would move down by one.
    /// </summary>
    GET_ARMORIES_INFO, MAKE_GUN_FLASH, GET_PREVIOUS_SESSION = 61, GET_LEADERBOARD_SUMMARY,
    GET_DATE_LEADERBOARD_DATA, GET_MANUAL_SCORING_CONFIGURATIONS, PLAY_MANUAL_SCORING_SOUND_REQUEST,
    GET_GAME_LOBBY_SETTINGS, GET_ALL_WEAPONS,
}

/// <summary>Whether an operation was done.</summary>
public enum OperationResultCodeDto
{
    /// <summary>
    /// Success is 0 and Fault is 1, which makes Success the default value of this type.
    /// </summary>
    Success, Fault,
}

/// <summary>An answer of the arena server to a request of the tablet.</summary>
public abstract class CorranCustomerResponse(CorranCustomerResponseType type)
    : Response<CorranCustomerResponseType>(type);

/// <summary>Says only whether the operation was done.</summary>
[RegisterMessageProducer(MessageProducer.Corran)]
[RegisterResponseType(ADD_PLAYER_TO_TEAM), RegisterResponseType(CHANGE_PLAYER_TEAM),
    RegisterResponseType(REMOVE_PLAYERS_FROM_POOL), RegisterResponseType(ENTER_PLAYER_TO_ARENA),
    RegisterResponseType(ADD_PLAYERS_TO_POOL), RegisterResponseType(DISTRIBUTE_GUNS_IN_DECK),
    RegisterResponseType(REINITIATE_GAME), RegisterResponseType(END_GAME), RegisterResponseType(PAUSE_GAME),
    RegisterResponseType(UNPAUSE_GAME), RegisterResponseType(SET_MANUAL_END_GAME_RESULTS),
    RegisterResponseType(SET_MANUAL_PLAYER_END_GAME_RESULTS), RegisterResponseType(SUBSCRIBE_TO_GAME_EVENTS),
    RegisterResponseType(UNSUBSCRIBE_FORM_GAME_EVENTS), RegisterResponseType(START_DEFERRED_GAME_FOR_PLAYERS),
    RegisterResponseType(RESET_PLAYERS_IN_GAME), RegisterResponseType(AUTHORIZE_AS_ADMIN),
    RegisterResponseType(SUBSCRIBE_TO_UBOX_EVENTS), RegisterResponseType(UNSUBSCRIBE_FROM_UBOX_EVENTS),
    RegisterResponseType(SET_PLAYER_DATA), RegisterResponseType(START_PLAYER_GAME),
    RegisterResponseType(END_PLAYER_GAME), RegisterResponseType(RESET_PLAYER_GAME),
    RegisterResponseType(RETURN_PLAYER_IN_GAME), RegisterResponseType(KILL_PLAYER), RegisterResponseType(BAN_PLAYER),
    RegisterResponseType(RESPAWN_PLAYER), RegisterResponseType(SUBSCRIBE_TO_PLAYER_CHANGE_EVENTS),
    RegisterResponseType(UNSUBSCRIBE_FORM_PLAYER_CHANGE_EVENTS), RegisterResponseType(SIMULATE_ACCESSORY_INPUT),
    RegisterResponseType(SET_TEAMS_SCORE), RegisterResponseType(ENABLE_MEDALS),
    RegisterResponseType(DEASSIGN_UPSELL_PACKAGE), RegisterResponseType(MAKE_GUN_FLASH)]
public sealed class OperationResponse(CorranCustomerResponseType type) : CorranCustomerResponse(type)
{
    // Can be set only while the object is built. Left unset it reads as Success, so whoever builds
    // the answer to a failed operation has to set Fault explicitly.
    public OperationResultCodeDto ResultCode { get; init; }
}

/// <summary>Says that the request was done.</summary>
[RegisterMessageProducer(MessageProducer.Corran)]
[RegisterResponseType(REGISTER_PLAYER), RegisterResponseType(CLEAR_PLAYERS_SESSION),
    RegisterResponseType(PLAY_MANUAL_SCORING_SOUND_REQUEST)]
public sealed class EmptyResponse(CorranCustomerResponseType type) : CorranCustomerResponse(type);
