using System.Collections.Generic;
using Zorvex.Network.Cloud;
using Zorvex.Network.Cloud.Velkan;
using Zorvex.Network.Cloud.Velkan.Rankings.Rewards;

namespace Zorvex.CorranCustomer;

/// <summary>Names what a level of the arena holds for a player.</summary>
public static class ArenaRankingInfoBuilder
{
    /// <summary>A row for each reward; an empty one for a kind that is not known here.</summary>
    public static List<ArenaRankingInfo> Build(ArenaRankingsLevel arenaRankingsLevel, List<WeaponType> weaponTypes, int currentLevel) =>
        (arenaRankingsLevel.Rewards ?? []).ConvertAll(reward => reward switch
        {
            WeaponLevelReward weapon => BuildWeaponRankingInfo(weapon, weaponTypes, arenaRankingsLevel.Level, currentLevel),
            CustomLevelReward custom => BuildCustomRankingInfo(custom, arenaRankingsLevel.Level, currentLevel),
            _ => new ArenaRankingInfo(),
        });

    public static ArenaRankingInfo BuildCustomRankingInfo(CustomLevelReward reward, int level, int currentLevel) =>
        new(reward.Label ?? "", level, currentLevel < level);

    public static ArenaRankingInfo BuildWeaponRankingInfo(
        WeaponLevelReward reward, List<WeaponType> weaponTypes, int level, int currentLevel) =>
        new(weaponTypes.Find(weapon => weapon.Id == reward.WeaponTypeId)?.Name ?? "", level, currentLevel < level);
}
