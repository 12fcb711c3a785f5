/*
 * Sorts players into on deck, in game, finished and deferred by team, state and whether they are
 * launched on the device. Deferred is what the other three leave over, so a change to one of them
 * also moves players in or out of it.
 */
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer;

/// <summary>In which part of a running game's player list a player stands.</summary>
public static class GameSortedUsersStateExtensions
{
    public static bool IsOnDeckFilter(this PlayerProxy player) =>
        string.IsNullOrEmpty(player.TeamId) || player.PlayerInGameState == JoinedPlayerInGameStateDto.Unknown;

    /// <summary>
    /// Being launched on the device is enough before play begins: a player with a team in
    /// DeferredReady counts as in game once launched, and as deferred until then.
    /// </summary>
    public static bool IsInGameFilter(this PlayerProxy player) =>
        !string.IsNullOrEmpty(player.TeamId) && !player.IsFinishedFilter()
        && (player.PlayerInGameState.IsInPlay() || player.IsLaunchedOnDevice);

    public static bool IsFinishedFilter(this PlayerProxy player) => player.PlayerInGameState.IsFinished();

    public static bool IsDeferredFilter(this PlayerProxy player) =>
        !player.IsOnDeckFilter() && !player.IsInGameFilter() && !player.IsFinishedFilter();

    public static bool IsActivePlayer(this PlayerProxy player) => !player.IsOnDeckFilter();
}
