using System.Collections.Generic;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>The tabs of the panel, in their order.</summary>
public enum PlayerKindFilterType
{
    Velkan, Guest,
}

/// <summary>The players on offer during one use of the panel. They hold the ticks, so that these outlast a search.</summary>
public sealed class AddPlayersComponentModel(List<int> activePlayersIds)
{
    private List<AddPlayersListItemModel> _foundVelkans = [], _foundGuests = [];

    public HashSet<int> ActivePlayersIds { get; } = [.. activePlayersIds];

    /// <summary>In the order of the register.</summary>
    public List<AddPlayersListItemModel> AllPlayerModels { get; } = [];

    public PlayerKindFilterType PlayerKindFilterType { get; set; }

    /// <summary>What the latest search found for a tab, in the chosen order.</summary>
    public List<AddPlayersListItemModel> FilteredPlayerModels(PlayerKind kind) => kind == PlayerKind.Velkan ? _foundVelkans : _foundGuests;

    /// <summary>Leaves out whom the owner has already.</summary>
    public void Offer(ArenaPlayerInfo player)
    {
        if (!ActivePlayersIds.Contains(player.Id)) AllPlayerModels.Add(new AddPlayersListItemModel(player));
    }

    public void TakeSearchResult(List<IFilterAndSortPlayerModel> found)
    {
        (_foundVelkans, _foundGuests) = ([], []);
        foreach (AddPlayersListItemModel row in found) FilteredPlayerModels(row.Player.Kind).Add(row);
    }
}
