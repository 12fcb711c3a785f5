using System.Collections.Generic;
using System.Linq;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>The tabs of the panel, in their order.</summary>
public enum PlayerKindFilterType
{
    Velkan, Guest,
}

/// <summary>The players on offer during one use of the panel. They hold the ticks, so that these outlast a search.</summary>
public sealed class AddPlayersComponentModel(List<int> activePlayersIds, AddPlayersComponentModel? interrupted = null)
{
    private readonly HashSet<int> _tickedBefore = interrupted?.TickedIds ?? [];
    private List<AddPlayersListItemModel> _foundVelkans = [], _foundGuests = [];

    public HashSet<int> ActivePlayersIds { get; } = [.. activePlayersIds];

    /// <summary>In the order of the register.</summary>
    public List<AddPlayersListItemModel> AllPlayerModels { get; } = [];

    public PlayerKindFilterType PlayerKindFilterType { get; set; } = interrupted?.PlayerKindFilterType ?? default;

    /// <summary>The latest attempt to load it has failed.</summary>
    public bool LacksRegister { get; set; }

    public IEnumerable<ArenaPlayerInfo> Ticked => AllPlayerModels.Where(static row => row.IsSelected).Select(static row => row.Player);

    private HashSet<int> TickedIds => AllPlayerModels.Count == 0 ? _tickedBefore : [.. Ticked.Select(static player => player.Id)];

    /// <summary>What the latest search found for a tab, in the chosen order.</summary>
    public List<AddPlayersListItemModel> FilteredPlayerModels(PlayerKind kind) => kind == PlayerKind.Velkan ? _foundVelkans : _foundGuests;

    /// <summary>Leaves out whom the owner has already.</summary>
    public void Offer(ArenaPlayerInfo player)
    {
        if (!ActivePlayersIds.Contains(player.Id))
            AllPlayerModels.Add(new AddPlayersListItemModel(player) { IsSelected = _tickedBefore.Contains(player.Id) });
    }

    public void TakeSearchResult(List<IFilterAndSortPlayerModel> found)
    {
        (_foundVelkans, _foundGuests) = ([], []);
        foreach (AddPlayersListItemModel row in found) FilteredPlayerModels(row.Player.Kind).Add(row);
    }
}
