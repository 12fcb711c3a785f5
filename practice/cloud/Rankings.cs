/*
 * Builds the answer to a rankings request from two fixed tables, one of level names and one of
 * weapons. The arena id affects only the ids of the rewards. The sequences are lazy, so they run
 * when the answer is serialised.
 */
using System.Collections.Generic;
using System.Linq;

namespace Practice.Cloud;

/// <summary>The levels that players climb, and what waits for them there.</summary>
public static class Rankings
{
    /// <summary>
    /// The position gives the level and its threshold: Recruit is level 1 at 0 experience, Legend
    /// level 10 at 4500.
    /// </summary>
    private static readonly string[] Names =
        ["Recruit", "Scout", "Ranger", "Guard", "Sentinel", "Captain", "Commander", "Champion", "Hero", "Legend"];

    private static readonly (string Id, string Name, int Damage)[] Weapons =
        [("w1", "Rifle", 20), ("w2", "Shotgun", 45), ("w3", "Sniper", 90)];

    public static object Of(int arenaId) => new
    {
        Levels = Names.Select((name, index) => new
        {
            Level = index + 1,
            Name = name,
            Experience = index * 500,
            Rewards = Rewards(arenaId, index + 1),
        }),
        WeaponTypes = Weapons.Select(weapon => new
        {
            weapon.Id,
            weapon.Name,
            Bullets = 30,
            Magazines = 4,
            ReloadDelay = 2,
            weapon.Damage,
            Rpm = 300,
            Range = 60,
            ShotType = "Auto",
            CategoryId = 1,
        }),
    };

    private static IEnumerable<object> Rewards(int arenaId, int level)
    {
        // Levels 3, 6 and 9 unlock the weapons at index 0, 1 and 2. A twelfth level name would
        // need a fourth weapon, or the index runs past the table. Level 6 is also even, so it
        // yields both rewards.
        if (level % 3 == 0)
            yield return new { Type = "WeaponType", Id = $"{arenaId}-weapon-{level}", WeaponTypeId = Weapons[level / 3 - 1].Id };
        if (level % 2 == 0)
            yield return new
            {
                Type = "Custom",
                Id = $"{arenaId}-gift-{level}",
                Label = "Free drink",
                Description = "Ask for it at the bar"
            };
    }
}
