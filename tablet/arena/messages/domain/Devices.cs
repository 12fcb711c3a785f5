namespace Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

/// <summary>Colours of teams, armories, devices and buttons.</summary>
public enum ColorTypeDto
{
    Red, Blue, Yellow, Green, Purple, Cyan, All,
}

/// <summary>Whether a device can be used.</summary>
public enum DeviceStateDto
{
    Disconnected, Connected, Broken,
}

/// <summary>The kinds of equipment that report their connection.</summary>
public enum EquipmentDeviceTypeDto
{
    Gun, UBox,
}

/// <summary>A gun with its state and the colour of its armory.</summary>
public sealed class DeviceDto
{
    public int Id { get; set; }
    public DeviceStateDto State { get; set; }
    public ColorTypeDto ArmoryColor { get; set; }
}
