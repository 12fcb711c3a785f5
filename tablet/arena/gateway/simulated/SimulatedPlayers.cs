/*
 * Creates player profiles without storing them: a fixed crowd through CreateAll, and the players
 * of a SimulatedGame through Create.
 */
using System.Collections.Generic;
using System.Linq;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Players;

namespace Zorvex.CorranCustomer.Gateway.Simulated;

/// <summary>Makes up registered players.</summary>
internal static class SimulatedPlayers
{
    /// <summary>
    /// Ids run from 100 to 153, and those divisible by 3 belong to members: 102 does, 100 doesn't.
    /// </summary>
    public static List<PlayerArenaProfileDto> CreateAll() =>
        Enumerable.Range(100, 54).Select(id => Create(id, 7, 40, 128, id % 3 == 0)).ToList();

    public static PlayerArenaProfileDto Create(int id, int level, int experience, int maxExperience, bool isMember) =>
        new VelkanArenaProfileDto
        {
            Id = id,
            Nickname = $"Player {id}",
            FirstName = "First",
            LastName = "Last",
            Level = level,
            Experience = experience,
            MaxExperience = maxExperience,
            Member = isMember,
        };
}
