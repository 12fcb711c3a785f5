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
    public HashSet<int> ActivePlayersIds { get; } = [.. activePlayersIds];

    /// <summary>In the order of the register.</summary>
    public List<AddPlayersListItemModel> AllPlayerModels { get; set; } = [];

    /// <summary>What the latest search found, in the chosen order.</summary>
    public List<AddPlayersListItemModel> FilteredPlayerModels { get; set; } = [];

    public PlayerKindFilterType PlayerKindFilterType { get; set; }

    public List<AddPlayersListItemModel> Found(PlayerKind kind) => FilteredPlayerModels.FindAll(row => row.Player.Kind == kind);
}
