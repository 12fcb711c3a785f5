using System.Collections.Generic;
using System.Linq;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer.Gateway;

/// <summary>Which of the two games the arena remembers.</summary>
public enum GameExistenceSign
{
    Current, Previous,
}

/// <summary>What a category of game types stands for.</summary>
public enum GameCategorySpecificationType
{
    Custom, Premium,
}

/// <summary>A game type the arena offers.</summary>
public sealed record GameType(
    string Id, string Name, int Duration, bool EnableContinuousDurationMode, bool BattleRoyaleModeEnabled);

/// <summary>A category of game types.</summary>
public record GameCategoryType(
    string Id, string Name, List<string> GameIDs, GameCategorySpecificationType GameCategorySpecificationType);

/// <summary>The game types on offer and whether players wait for one.</summary>
public sealed class GameConfigurationsData(
    IEnumerable<GameTypeDto> gameTypes, IEnumerable<GameCategoryTypeDto> gameCategories, bool hasActivePlayers)
{
    public List<GameType> GameTypes { get; } = gameTypes
        .Select(type => new GameType(
            type.Id, type.Name, type.Duration, type.EnableContinuousDurationMode, type.BattleRoyaleModeEnabled))
        .ToList();

    public List<GameCategoryType> GameCategories { get; } = gameCategories
        .Select(category => new GameCategoryType(
            category.Id, category.Name, category.GameIDs,
            (GameCategorySpecificationType)category.GameCategorySpecificationType))
        .ToList();

    public bool HasActivePlayers { get; } = hasActivePlayers;
}
