namespace Zorvex.CorranCustomer.UI;

/// <summary>
/// Where a player is on the roster. In a team he keeps the deck to which he goes back when he is taken out; without either the arena
/// chooses one for him.
/// </summary>
public readonly record struct RosterPlace(string? TeamId, int? DeckId)
{
    public static RosterPlace? Of(PlayerProxy? player) =>
        player is null ? null : new RosterPlace(string.IsNullOrEmpty(player.TeamId) ? null : player.TeamId, player.DeckId);

    public bool Equals(RosterPlace other) => TeamId == other.TeamId && (TeamId is not null || DeckId == other.DeckId);

    public override int GetHashCode() => TeamId?.GetHashCode() ?? DeckId.GetHashCode();
}
