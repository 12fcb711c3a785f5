/*
 * Copies the facts of a device notification into read-only events for the application. The base
 * class takes the device's id and type, and the derived classes add the one flag that changed.
 * Values are read during construction, so the notification must not be null and is not kept
 * afterwards.
 */
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Zorvex.CorranCustomer.Gateway;

/// <summary>Something that happened to a device.</summary>
public abstract class EquipmentDeviceChangedEvent(EquipmentDeviceChangedNotification notification)
{
    public int DeviceId { get; } = notification.DeviceId;
    public EquipmentDeviceTypeDto DeviceType { get; } = notification.DeviceType;
}

/// <summary>A device came or went.</summary>
public sealed class EquipmentDeviceConnectionChangedEvent(EquipmentDeviceConnectionChangedNotification notification)
    : EquipmentDeviceChangedEvent(notification)
{
    public bool Connected { get; } = notification.Connected;
}

/// <summary>A device was taken or given back.</summary>
public sealed class EquipmentDeviceAssignmentChangedEvent(EquipmentDeviceAssignmentChangedNotification notification)
    : EquipmentDeviceChangedEvent(notification)
{
    public bool Assigned { get; } = notification.Assigned;
}
