using System;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Where a player is: in a team, on a deck or, with neither, not on the roster at all.</summary>
internal readonly record struct RosterPlace(string? TeamId, int? DeckId)
{
    public static RosterPlace Of(PlayerProxy? player) =>
        string.IsNullOrEmpty(player?.TeamId) ? new(null, player?.DeckId) : new(player.TeamId, null);

    /// <summary>
    /// For a player whom a reload finds here: makes the move that was planned before it, if that still applies. False when it is lost,
    /// because the arena has placed him elsewhere meanwhile.
    /// </summary>
    public bool RepeatMove(RosterPlace from, RosterPlace target, Action move)
    {
        if (this == target) return true;
        if (this != from) return from == target;
        move();
        return true;
    }
}
