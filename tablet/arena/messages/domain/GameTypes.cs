using System.Collections.Generic;

namespace Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

/// <summary>What a category of game types stands for.</summary>
public enum GameCategorySpecificationTypeDto
{
    Custom, Premium,
}

/// <summary>A game type the arena offers.</summary>
public sealed class GameTypeDto
{
    public string Id { get; init; } = "";
    public string Name { get; init; } = "";
    public int Duration { get; init; }
    public bool EnableContinuousDurationMode { get; init; }
    public bool BattleRoyaleModeEnabled { get; init; }
}

/// <summary>A category of game types.</summary>
public sealed class GameCategoryTypeDto
{
    public string Id { get; init; } = "";
    public string Name { get; init; } = "";
    public List<string> GameIDs { get; init; } = [];
    public GameCategorySpecificationTypeDto GameCategorySpecificationType { get; init; }
}
