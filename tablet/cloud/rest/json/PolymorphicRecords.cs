/*
 * WebSerializer hands this list to SubtypesByFieldDeserializationConverterGenerator, which makes
 * one reader for each type that marks a discriminator and registers the labelled subtypes with it.
 */
using System;
using System.Collections.Generic;
using Zorvex.Network.Cloud.BusinessOwner;
using Zorvex.Network.Cloud.Velkan;
using Zorvex.Network.Cloud.Velkan.Rankings.Rewards;

namespace Zorvex.Network.RestClient;

/// <summary>Every record that marks or is a subtype; a fixed list, because searching all classes is slow.</summary>
public static class PolymorphicRecords
{
    /// <summary>
    /// A new subtype has to be added here as well as given its attribute, or answers with its label
    /// fail with a JsonException. Its marked base must be listed too. The order is free, since the
    /// generator collects the bases before it registers subtypes.
    /// </summary>
    public static IReadOnlyCollection<Type> All { get; } =
    [
        typeof(LevelReward), typeof(WeaponLevelReward), typeof(CustomLevelReward),
        typeof(ArenaGiftItem), typeof(WeaponGiftItem), typeof(CustomGiftItem), typeof(ExperienceGiftItem),
        typeof(ArenaMessageInfo), typeof(SentArenaMessageInfo), typeof(ScheduledArenaMessageInfo),
        typeof(Cloud.BusinessOwner.ArenaMessage), typeof(SentArenaMessage), typeof(ScheduledArenaMessage),
        typeof(ArenaLootBoxItem), typeof(ArenaLootBoxWeaponItem), typeof(ArenaLootBoxCustomItem), typeof(ArenaLootBoxExperienceItem),
        typeof(Upsell), typeof(WeaponUpsell), typeof(VoiceProfileUpsell), typeof(ExperienceUpsell),
        typeof(UpsellPurchaseInfo), typeof(WeaponUpsellPurchaseInfo),
        typeof(VoiceProfileUpsellPurchaseInfo), typeof(ExperienceUpsellPurchaseInfo),
    ];
}
