using System;
using System.Collections.Generic;
using Zorvex.Network.Cloud.Velkan;
using Zorvex.Network.Cloud.Velkan.Rankings.Rewards;

namespace Zorvex.Network.RestClient;

/// <summary>Every record that marks or is a subtype; a fixed list, because searching all classes is slow.</summary>
public static class PolymorphicRecords
{
    public static IReadOnlyCollection<Type> All { get; } =
    [
        typeof(LevelReward), typeof(WeaponLevelReward), typeof(CustomLevelReward),
        typeof(ArenaGiftItem), typeof(WeaponGiftItem), typeof(CustomGiftItem), typeof(ExperienceGiftItem),
    ];
}
