/*
 * Carries what happens in the arena outside a single game: waiting players, battle coins,
 * packages, devices and armories. Each class names its type twice, in the attribute and in the
 * base constructor call, and the two constants must stay the same. Some messages hold a whole new
 * state that replaces the old one, while others hold only an id or an addition that has to be
 * applied to data the receiver already has. Properties are set once, at creation.
 */
using System.Collections.Generic;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using static Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer.CorranCustomerNotificationType;

namespace Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

/// <summary>A player waits on a deck.</summary>
[RegisterMessageProducer(MessageProducer.Corran)]
[RegisterNotificationType(PLAYER_ADDED_TO_POOL)]
public sealed class PlayerAddedToPoolNotification() : CorranCutomerNotification(PLAYER_ADDED_TO_POOL)
{
    /// <summary>
    /// Required, so an object initializer that leaves it out does not compile. The gun, if there is
    /// one, is in the player's AssignedGunId.
    /// </summary>
    public required PlayerInPoolDto Player { get; init; }
    public int DeckId { get; init; }
}

/// <summary>A player waits no longer.</summary>
[RegisterMessageProducer(MessageProducer.Corran)]
[RegisterNotificationType(PLAYER_REMOVED_FROM_POOL)]
public sealed class PlayerRemovedFromPoolNotification() : CorranCutomerNotification(PLAYER_REMOVED_FROM_POOL)
{
    /// <summary>
    /// Matches Profile.Id of the waiting player. No deck is given, so the player has to be found by
    /// id alone.
    /// </summary>
    public int PlayerId { get; init; }
}

/// <summary>A waiting player got another gun, or none.</summary>
[RegisterMessageProducer(MessageProducer.Corran)]
[RegisterNotificationType(GUN_ASSIGNMENT_CHANGED_IN_POOL)]
public sealed class GunAssignmentChangedInPoolNotification()
    : CorranCutomerNotification(GUN_ASSIGNMENT_CHANGED_IN_POOL)
{
    /// <summary>
    /// Holds the state after the change: AssignedGunId is the new gun, or null when the player has
    /// none now.
    /// </summary>
    public required PlayerInPoolDto Player { get; init; }
    public int DeckId { get; init; }
    /// <summary>
    /// Null when the player had no gun before. A swap from gun 4 to gun 7 gives 4 here and 7 in
    /// Player.AssignedGunId.
    /// </summary>
    public int? PreviouslyAssignedGunId { get; init; }
}

/// <summary>The arena has another number of battle coins.</summary>
[RegisterMessageProducer(MessageProducer.Corran)]
[RegisterNotificationType(BATTLE_COINS_BALANCE_CHANGED)]
public sealed class BattleCoinsBalanceChangedNotification() : CorranCutomerNotification(BATTLE_COINS_BALANCE_CHANGED)
{
    /// <summary>
    /// The full balance, available and reserved, not a difference.
    /// </summary>
    public required BattleCoinsBalanceDto Balance { get; init; }
}

/// <summary>The arena got battle coins.</summary>
[RegisterMessageProducer(MessageProducer.Corran)]
[RegisterNotificationType(BATTLE_COINS_BALANCE_ADDED)]
public sealed class BattleCoinsBalanceAddedNotification() : CorranCutomerNotification(BATTLE_COINS_BALANCE_ADDED)
{
    /// <summary>
    /// An amount that came in, not the resulting total.
    /// </summary>
    public int BattleCoinsAdded { get; init; }
}

/// <summary>A player was given a package.</summary>
[RegisterMessageProducer(MessageProducer.Corran)]
[RegisterNotificationType(UPSELL_PACKAGE_ASSIGNED)]
public sealed class UpsellPackageAssignedNotification() : CorranCutomerNotification(UPSELL_PACKAGE_ASSIGNED)
{
    public int PlayerId { get; init; }
    public int UpsellPackageId { get; init; }
}

/// <summary>A player's package was taken away.</summary>
[RegisterMessageProducer(MessageProducer.Corran)]
[RegisterNotificationType(UPSELL_PACKAGE_DEASSIGNED)]
public sealed class UpsellPackageDeassignedNotification() : CorranCutomerNotification(UPSELL_PACKAGE_DEASSIGNED)
{
    /// <summary>
    /// The package is not named, so a receiver that needs it must remember what the player held.
    /// </summary>
    public int PlayerId { get; init; }
}

/// <summary>A package was replaced.</summary>
[RegisterMessageProducer(MessageProducer.Corran)]
[RegisterNotificationType(UPSELL_PACKAGE_UPDATED)]
public sealed class UpsellPackageUpdatedNotification() : CorranCutomerNotification(UPSELL_PACKAGE_UPDATED)
{
    /// <summary>
    /// The complete new package; its Id may differ from OldPackageId.
    /// </summary>
    public required UpsellPackageDto Package { get; init; }
    /// <summary>
    /// Finds the entry to replace, since Package.Id already belongs to the new one.
    /// </summary>
    public int OldPackageId { get; init; }
}

/// <summary>There is a new set of packages.</summary>
[RegisterMessageProducer(MessageProducer.Corran)]
[RegisterNotificationType(UPSELL_PACKAGES_RESETED)]
public sealed class UpsellPackagesResetedNotification() : CorranCutomerNotification(UPSELL_PACKAGES_RESETED)
{
    /// <summary>
    /// The whole set, not an addition; an empty list means there are no packages.
    /// </summary>
    public List<UpsellPackageDto> Packages { get; init; } = [];
}

/// <summary>A device came or went.</summary>
[RegisterMessageProducer(MessageProducer.Corran)]
[RegisterNotificationType(EQPT_DEVICE_CONNECTION_CHANGED)]
public sealed class EquipmentDeviceConnectionChangedNotification()
    : EquipmentDeviceChangedNotification(EQPT_DEVICE_CONNECTION_CHANGED)
{
    /// <summary>
    /// True when the device came, false when it went. DeviceId and DeviceType of the base class say
    /// which device it is.
    /// </summary>
    public bool Connected { get; init; }
}

/// <summary>A device was taken or given back.</summary>
[RegisterMessageProducer(MessageProducer.Corran)]
[RegisterNotificationType(EQPT_DEVICE_ASSIGNMENT_CHANGED)]
public sealed class EquipmentDeviceAssignmentChangedNotification()
    : EquipmentDeviceChangedNotification(EQPT_DEVICE_ASSIGNMENT_CHANGED)
{
    public bool Assigned { get; init; }
}

/// <summary>There is a new armory.</summary>
[RegisterMessageProducer(MessageProducer.Corran)]
[RegisterNotificationType(ARMORY_ADDED)]
public sealed class ArmoryAddedNotification() : CorranCutomerNotification(ARMORY_ADDED)
{
    /// <summary>
    /// Comes with its guns in GunInfos.
    /// </summary>
    public required ArmoryInfoDto Armory { get; init; }
}

/// <summary>An armory is gone.</summary>
[RegisterMessageProducer(MessageProducer.Corran)]
[RegisterNotificationType(ARMORY_REMOVED)]
public sealed class ArmoryRemovedNotification() : CorranCutomerNotification(ARMORY_REMOVED)
{
    /// <summary>
    /// Refers to ArmoryInfoDto.Id.
    /// </summary>
    public string ArmoryId { get; init; } = "";
}

/// <summary>An armory has another name or colour.</summary>
[RegisterMessageProducer(MessageProducer.Corran)]
[RegisterNotificationType(ARMORY_CHANGED)]
public sealed class ArmoryChangedNotification() : CorranCutomerNotification(ARMORY_CHANGED)
{
    /// <summary>
    /// Identifies the armory and is not itself a changed value; the guns are not sent, so those
    /// already known stay.
    /// </summary>
    public string ArmoryId { get; init; } = "";
    public string ArmoryName { get; init; } = "";
    public ColorTypeDto ArmoryColor { get; init; }
}

/// <summary>An armory has more guns.</summary>
[RegisterMessageProducer(MessageProducer.Corran)]
[RegisterNotificationType(ITEMS_ADDED_TO_ARMORY)]
public sealed class ItemsAddedToArmoryNotification() : CorranCutomerNotification(ITEMS_ADDED_TO_ARMORY)
{
    public string ArmoryId { get; init; } = "";
    /// <summary>
    /// Only the added guns, to be joined to the rack rather than put in its place.
    /// </summary>
    public List<GunInfoDto> Guns { get; init; } = [];
}

/// <summary>All armories anew.</summary>
[RegisterMessageProducer(MessageProducer.Corran)]
[RegisterNotificationType(ARMORIES_RELOAD)]
public sealed class ArmoriesReloadedNotification() : CorranCutomerNotification(ARMORIES_RELOAD)
{
    /// <summary>
    /// The complete list; an armory missing from it no longer exists for the receiver.
    /// </summary>
    public List<ArmoryInfoDto> Armories { get; init; } = [];
}
