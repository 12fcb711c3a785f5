namespace Practice.Arena.State;

/// <summary>A utility box on the field.</summary>
public sealed class Box(int id, Colour colour)
{
    public int Id { get; } = id;
    public Colour Colour { get; } = colour;
    public DeviceState State { get; set; } = DeviceState.Connected;

    /// <summary>The role it plays in the active game, if any.</summary>
    public Accessory? Accessory { get; set; }
}
