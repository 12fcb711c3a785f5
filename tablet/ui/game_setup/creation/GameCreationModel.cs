using System.Collections.Generic;
using Trevano.Core;
using Zorvex.CorranCustomer.Gateway;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The game types of the arena and what is chosen of them.</summary>
public sealed class GameCreationModel(List<GameType> gameTypes, List<GameCategoryType> gameCategories) : DomainObject
{
    public List<GameType> LstGameTypes { get; } = gameTypes;
    public List<GameCategoryType> LstGameCategories { get; } = gameCategories;

    /// <summary>A place in <see cref="FilteredGameTypes"/>.</summary>
    public int CurrentGameTypeIndex { get; set; }

    /// <summary>0 is every category, 1 the first one.</summary>
    public int CurrentGameCategoryTypeIndex { get; set; }

    /// <summary>The deck whose players join; null for a game without them.</summary>
    public int? CurrentDeckIndex { get; set; }

    /// <summary>The types of the chosen category.</summary>
    public List<GameType> FilteredGameTypes { get; } = [.. gameTypes];

    public GameType? CurrentGameType => FilteredGameTypes.Count == 0 ? null : FilteredGameTypes[CurrentGameTypeIndex];

    public GameCategoryType? CurrentGameCategoryType =>
        CurrentGameCategoryTypeIndex <= 0 ? null : LstGameCategories[CurrentGameCategoryTypeIndex - 1];

    /// <summary>A category may name types that the arena no longer has; they are left out.</summary>
    public void FilterGamesByCategory()
    {
        FilteredGameTypes.Clear();
        if (CurrentGameCategoryType is not { } category)
        {
            FilteredGameTypes.AddRange(LstGameTypes);
            return;
        }
        foreach (var id in category.GameIDs)
            if (LstGameTypes.Find(type => type.Id == id) is { } type) FilteredGameTypes.Add(type);
    }
}
