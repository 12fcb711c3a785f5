/*
 * Carries an arena's levels and their rewards between JSON and the program, with custom and weapon
 * rewards in separate lists.
 */
using System.Collections.Generic;
using Trevano.Data.Serialization;

namespace Zorvex.CorranCustomer.GlobalServer.Domain;

public enum LevelRewardType
{
    /// <summary>
    /// Being first it has the value 0, so a reward whose JSON has no type reads as WeaponType, even
    /// in the list of custom rewards.
    /// </summary>
    WeaponType,
    Custom,
}

public sealed class ArenaRankingsTO
{
    [JsonProperty("levels")] public List<ArenaRankingsLevelTO>? Levels { get; init; }
}

public sealed class ArenaRankingsLevelTO
{
    [JsonProperty("level")] public int Level { get; init; }
    [JsonProperty("name")] public string? Name { get; init; }
    [JsonProperty("experience")] public int Experience { get; init; }
    [JsonProperty("customRewards")] public List<LevelRewardTO>? CustomRewards { get; init; }
    /// <summary>
    /// The list's element type, not the reward's Type, decides that WeaponTypeId is read.
    /// </summary>
    [JsonProperty("weaponRewards")] public List<WeaponLevelRewardTO>? WeaponRewards { get; init; }
}

public class LevelRewardTO
{
    [JsonProperty("id")] public string? Id { get; init; }
    [JsonProperty("type")] public LevelRewardType Type { get; init; }
    [JsonProperty("label")] public string? Label { get; init; }
}

public sealed class WeaponLevelRewardTO : LevelRewardTO
{
    [JsonProperty("weaponTypeId")] public string? WeaponTypeId { get; init; }
}

public sealed class ArenaRankingTO
{
    [JsonProperty("id")] public int Id { get; init; }
    [JsonProperty("name")] public string? Name { get; init; }
}
