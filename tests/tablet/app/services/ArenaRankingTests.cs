/*
 * Checks the rows built for a level's rewards: each reward gives one, even if its weapon or its
 * kind is unknown.
 */
using System.Linq;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.Network.Cloud;
using Zorvex.Network.Cloud.Velkan;
using Zorvex.Network.Cloud.Velkan.Rankings.Rewards;

namespace Vorbelkantis.Tests.App;

public sealed class ArenaRankingTests
{
    private sealed class OddReward : LevelReward;

    /// <summary>
    /// Level 3 is locked at 2 and open at 3. "W" finds no weapon "w", so its name stays empty; the
    /// unknown kind gives a row with level 0, never locked.
    /// </summary>
    [Theory]
    [InlineData(2, "Bow 3 True, Party 3 True,  0 False,  3 True")]
    [InlineData(3, "Bow 3 False, Party 3 False,  0 False,  3 False")]
    public void Each_reward_of_a_level_gets_a_row(int currentLevel, string expected)
    {
        var level = new ArenaRankingsLevel
        {
            Level = 3,
            Rewards =
            [
                new WeaponLevelReward { WeaponTypeId = "w" }, new CustomLevelReward { Label = "Party" },
                new OddReward(), new WeaponLevelReward { WeaponTypeId = "W" },
            ],
        };
        var rows = ArenaRankingInfoBuilder.Build(level, [new WeaponType { Id = "w", Name = "Bow" }], currentLevel);
        Assert.Equal(expected, string.Join(", ", rows.Select(row => $"{row.Name} {row.Level} {row.IsLocked}")));
    }
}
