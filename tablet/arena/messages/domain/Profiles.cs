namespace Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Players;

/// <summary>Whether a player has an account.</summary>
public enum PlayerKindDto
{
    Guest, Velkan,
}

/// <summary>A player as the arena server knows him.</summary>
public abstract class PlayerArenaProfileDto(PlayerKindDto playerKind)
{
    public PlayerKindDto PlayerKind { get; init; } = playerKind;
    public int Id { get; init; }
    public string Nickname { get; init; } = "";
    public string FirstName { get; init; } = "";
    public string LastName { get; init; } = "";
}

/// <summary>A registered player.</summary>
public sealed class VelkanArenaProfileDto() : PlayerArenaProfileDto(PlayerKindDto.Velkan)
{
    public int Level { get; init; }
    public int Experience { get; init; }
    public int MaxExperience { get; init; }
    public bool Member { get; init; }
    public string AvatartUrl { get; init; } = "";
}

/// <summary>A player without an account.</summary>
public sealed class GuestArenaProfileDto() : PlayerArenaProfileDto(PlayerKindDto.Guest);
