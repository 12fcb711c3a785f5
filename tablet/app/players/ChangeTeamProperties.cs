namespace Zorvex.CorranCustomer;

/// <summary>A player's move from one team to another, or out of his team.</summary>
public sealed class ChangeTeamProperties(string oldTeam, string? newTeam = null)
{
    public string OldTeam { get; set; } = oldTeam;
    public string? NewTeam { get; set; } = newTeam;
}
