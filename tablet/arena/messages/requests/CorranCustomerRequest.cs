/*
 * Gives the tablet's requests their common base: the enum of what can be asked, a root class that
 * hands its enum value to Request, and abstract layers that add a game, an accessory, one player
 * or several. A concrete request inherits the layer that fits, adds its own required values and is
 * tied to its enum values by attributes. Classes for one type pass a constant up; those for
 * several, such as EmptyOutRequest, take the type from the caller, who must choose one registered
 * on that class.
 */
using System.Collections.Generic;
using static Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.CorranCustomerRequestType;

namespace Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

/// <summary>What the tablet can ask of the arena server.</summary>
public enum CorranCustomerRequestType
{
    /// <summary>
    /// Values count up from 0 by position, so GET_IS_ADMINISTRATOR is 0 and GET_PLAYER_PROFILE is
    /// 4. A member put in the middle shifts those after it, up to the next explicit value.
    /// </summary>
    GET_IS_ADMINISTRATOR, AUTHORIZE_AS_ADMIN, GET_ARENA_INFO, GET_PLAYER_REGISTRATION, GET_PLAYER_PROFILE,
    GET_PLAYER_ENTITY_DATA, SET_PLAYER_DATA, REGISTER_PLAYER, START_PLAYER_GAME, END_PLAYER_GAME, RESET_PLAYER_GAME,
    RETURN_PLAYER_IN_GAME, KILL_PLAYER, BAN_PLAYER, RESPAWN_PLAYER, SUBSCRIBE_TO_PLAYER_CHANGE_EVENTS,
    UNSUBSCRIBE_FORM_PLAYER_CHANGE_EVENTS, ENABLE_MEDALS, GET_PLAYERS_IN_POOL, REMOVE_PLAYERS_FROM_POOL,
    ENTER_PLAYER_TO_ARENA, ADD_PLAYERS_TO_POOL, MANAGE_PLAYERS, MANAGE_ONDECK_PLAYERS, DISTRIBUTE_GUNS_IN_DECK,
    CLEAR_PLAYERS_SESSION, GET_GAME_CONFIGURATIONS, GET_PLAYERS_IN_ARENA, GET_ACTIVE_GAME, CREATE_GAME, SETUP_GAME,
    REINITIATE_GAME, START_GAME, END_GAME, PAUSE_GAME, UNPAUSE_GAME, SUBSCRIBE_TO_GAME_EVENTS,
    UNSUBSCRIBE_FORM_GAME_EVENTS, ADD_PLAYER_TO_TEAM, CHANGE_PLAYER_TEAM, SET_MANUAL_END_GAME_RESULTS,
    SET_MANUAL_PLAYER_END_GAME_RESULTS, START_DEFERRED_GAME_FOR_PLAYERS, RESET_PLAYERS_IN_GAME, GET_PREVIOUS_GAME,
    SET_TEAMS_SCORE, GET_REGISTERED_UBOX_DEVICES, GET_ACTIVE_GAME_WEAPONS, GET_UBOX_DISPLAY_DATA,
    SUBSCRIBE_TO_UBOX_EVENTS, UNSUBSCRIBE_FROM_UBOX_EVENTS, USE_ACCESSORY, SIMULATE_ACCESSORY_INPUT,
    GET_BATTLE_COINS_BALANCE, ASSIGN_UPSELL_PACKAGE, DEASSIGN_UPSELL_PACKAGE, GET_UPSELL_PACKAGES,
    /// <summary>
    /// Counting by position reaches 59 at MAKE_GUN_FLASH; the explicit 61 leaves 60 without a name
    /// and restarts the count, so GET_LEADERBOARD_SUMMARY is 62 and ZORVEX_BUTTON_CLICKED is 71.
    /// </summary>
    GET_UPSELL_ASSIGNING_INFO, GET_ARMORIES_INFO, MAKE_GUN_FLASH, GET_PREVIOUS_SESSION = 61,
    GET_LEADERBOARD_SUMMARY, GET_DATE_LEADERBOARD_DATA, CHANGE_PLAYERS_AVATAR, GET_MANUAL_SCORING_CONFIGURATIONS,
    PLAY_MANUAL_SCORING_SOUND_REQUEST, SHOW_CORRAN_MEDALS, SHOW_CORRAN_LEADERBOARD, GET_GAME_LOBBY_SETTINGS,
    GET_ALL_WEAPONS, ZORVEX_BUTTON_CLICKED,
}

/// <summary>A request of the tablet to the arena server.</summary>
public abstract class CorranCustomerRequest(CorranCustomerRequestType type) : Request<CorranCustomerRequestType>(type);

/// <summary>A request about one game.</summary>
public abstract class GameRequest(CorranCustomerRequestType type) : CorranCustomerRequest(type)
{
    /// <summary>
    /// ChaneGameStateRequest and ManagePlayersRequest declare a GameId of their own instead of
    /// inheriting this one, so code that matches on GameRequest does not catch START_GAME,
    /// SETUP_GAME or MANAGE_PLAYERS.
    /// </summary>
    public required string GameId { get; init; }
}

/// <summary>A request about an accessory of a game.</summary>
public abstract class AccessoryGameRequest(CorranCustomerRequestType type) : GameRequest(type)
{
    public required string AccessoryId { get; init; }
}

/// <summary>A request about one player.</summary>
public abstract class CorranCustomerPlayerRequest(CorranCustomerRequestType type) : CorranCustomerRequest(type)
{
    public required int PlayerId { get; init; }
}

/// <summary>A request about several players.</summary>
public abstract class CorranCustomerPlayersRequest(CorranCustomerRequestType type) : CorranCustomerRequest(type)
{
    /// <summary>
    /// Spelled PlayersId here, while the pool and game requests that carry such a list call it
    /// PlayerIds.
    /// </summary>
    public required List<int> PlayersId { get; init; }
}

/// <summary>A request that says all by its type.</summary>
[RegisterMessageProducer(MessageProducer.CorranCustomer)]
[RegisterRequestType(GET_ARENA_INFO), RegisterRequestType(GET_ACTIVE_GAME), RegisterRequestType(GET_PLAYERS_IN_POOL),
    RegisterRequestType(GET_PLAYERS_IN_ARENA), RegisterRequestType(GET_GAME_CONFIGURATIONS),
    RegisterRequestType(CLEAR_PLAYERS_SESSION), RegisterRequestType(GET_PREVIOUS_GAME),
    RegisterRequestType(GET_REGISTERED_UBOX_DEVICES), RegisterRequestType(GET_BATTLE_COINS_BALANCE),
    RegisterRequestType(GET_UPSELL_PACKAGES), RegisterRequestType(GET_UPSELL_ASSIGNING_INFO),
    RegisterRequestType(GET_ARMORIES_INFO), RegisterRequestType(GET_PREVIOUS_SESSION),
    RegisterRequestType(GET_MANUAL_SCORING_CONFIGURATIONS), RegisterRequestType(GET_ALL_WEAPONS)]
public sealed class EmptyOutRequest(CorranCustomerRequestType type) : CorranCustomerRequest(type);
