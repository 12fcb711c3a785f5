/*
 * Defines the notification types and the base classes that concrete notifications build on. A
 * concrete class hands its type constant up the constructor chain to the generic Notification
 * base, and the class it derives from decides whether it also carries a game, player or device id.
 */
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

/// <summary>What the arena server tells without being asked.</summary>
public enum CorranCustomerNotificationType
{
    /// <summary>
    /// Values count up from 0 in order, so inserting or moving a name shifts the numbers after it.
    /// </summary>
    GAME_CREATED, GAME_STATE_CHANGED, GAME_OVER_RESULTS, TEAM_SCORE_CHANGED, PLAYER_ADDED_TO_GAME,
    PLAYER_REMOVED_FROM_GAME, GUN_ATTACHED_TO_PLAYER, GUN_DETTACHED_FROM_PLAYER, GAME_DEVICE_STATE_CHANGED,
    PLAYER_STATE_CHANGED, PLAYER_TEAM_CHANGED, PLAYER_ADDED_TO_POOL, PLAYER_REMOVED_FROM_POOL,
    GUN_ASSIGNMENT_CHANGED_IN_POOL, PLAYER_CHANGED, PLAYER_ENTITY_CHANGED, ACCESSORY_EVENT_OCCURRED,
    UBOX_ASSIGNED_TO_ACCESSORY, BATTLE_COINS_BALANCE_CHANGED, BATTLE_COINS_BALANCE_ADDED, UPSELL_PACKAGE_ASSIGNED,
    UPSELL_PACKAGE_DEASSIGNED, UPSELL_PACKAGE_UPDATED, UPSELL_PACKAGES_RESETED, EQPT_DEVICE_CONNECTION_CHANGED,
    EQPT_DEVICE_ASSIGNMENT_CHANGED, ARMORY_ADDED, ARMORY_REMOVED, ARMORY_CHANGED, ITEMS_ADDED_TO_ARMORY,
    /// <summary>
    /// ARMORIES_RELOAD is 30; the explicit 32 leaves 31 unused and makes GAME_STATISTIC_UPLOADED
    /// 33.
    /// </summary>
    ARMORIES_RELOAD, SESSION_CHANGED = 32, GAME_STATISTIC_UPLOADED,
}

/// <summary>Something that happened in the arena.</summary>
public abstract class CorranCutomerNotification(CorranCustomerNotificationType type)
    : Notification<CorranCustomerNotificationType>(type);

/// <summary>Something that happened to a game.</summary>
public abstract class GameNotification(CorranCustomerNotificationType type) : CorranCutomerNotification(type)
{
    public string GameId { get; init; } = "";
}

/// <summary>Something that happened to a player of a game.</summary>
public abstract class PlayerNotification(CorranCustomerNotificationType type) : GameNotification(type)
{
    /// <summary>
    /// Some game notifications declare their own PlayerId without this base, so a check for
    /// PlayerNotification misses them.
    /// </summary>
    public int PlayerId { get; init; }
}

/// <summary>Something that happened to a device.</summary>
public abstract class EquipmentDeviceChangedNotification(CorranCustomerNotificationType type)
    : CorranCutomerNotification(type)
{
    public int DeviceId { get; init; }
    /// <summary>
    /// Reads as Gun, the zero value, when not set.
    /// </summary>
    public EquipmentDeviceTypeDto DeviceType { get; init; }
}
