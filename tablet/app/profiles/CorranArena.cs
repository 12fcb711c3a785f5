namespace Zorvex.CorranCustomer;

/// <summary>The arena that the connected server runs.</summary>
public sealed class CorranArena(int id, string name)
{
    public int Id { get; } = id;
    public string Name { get; } = name;
}
