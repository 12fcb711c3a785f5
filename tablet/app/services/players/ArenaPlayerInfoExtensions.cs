/*
 * Flattens two sources into ArenaPlayerInfo: the arena's profiles, which carry progress only for
 * registered players, and the players of an active game, which already have every field.
 */
using System.Collections.Generic;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Players;

namespace Zorvex.CorranCustomer;

/// <summary>Makes one kind of record of the players that the arena and its games describe.</summary>
public static class ArenaPlayerInfoExtensions
{
    /// <summary>
    /// A missing key yields the enum's zero value, which is Guest; putting another member first in
    /// PlayerKind would change that fallback.
    /// </summary>
    private static readonly Dictionary<PlayerKindDto, PlayerKind> PlayerKindMap = new()
    {
        [PlayerKindDto.Guest] = PlayerKind.Guest,
        [PlayerKindDto.Velkan] = PlayerKind.Velkan,
    };

    /// <summary>A kind that a newer server may send is a guest here.</summary>
    public static PlayerKind Convert(this PlayerKindDto kind) => PlayerKindMap.GetValueOrDefault(kind);

    public static ArenaPlayerInfo ConvertToArenaInfo(this PlayerArenaProfileDto profile)
    {
        // Starts with zero progress, no membership and no avatar, which is what a profile of any
        // other type keeps.
        var player = new ArenaPlayerInfo(
            profile.PlayerKind.Convert(), profile.Id, profile.Nickname, profile.FirstName, profile.LastName, 0, 0, 0, false, null);
        // The profile's runtime type decides here, not its PlayerKind, since only this subclass
        // has these values.
        return profile is VelkanArenaProfileDto registered
            ? player with
            {
                Level = registered.Level,
                Experience = registered.Experience,
                MaxExperience = registered.MaxExperience,
                Member = registered.Member,
                AvatarUrl = registered.AvatartUrl,
            }
            : player;
    }

    public static ArenaPlayerInfo ConvertToArenaInfo(this ActiveGamePlayerInfo player) => new(
        player.PlayerKind, player.Id, player.Nickname, player.FirstName, player.LastName, player.Level, player.Experience,
        player.MaxExperience, player.Member, player.AvatarUrl);
}
