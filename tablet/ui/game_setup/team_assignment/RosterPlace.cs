namespace Zorvex.CorranCustomer.UI;

/// <summary>Where a player is: in a team, on a deck or, with neither, not on the roster at all.</summary>
internal readonly record struct RosterPlace(string? TeamId, int? DeckId)
{
    public static RosterPlace Of(PlayerProxy? player) =>
        string.IsNullOrEmpty(player?.TeamId) ? new(null, player?.DeckId) : new(player.TeamId, null);
}
