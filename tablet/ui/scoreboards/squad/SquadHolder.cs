using System.Collections.Generic;
using System.Linq;
using Engine;

namespace Zorvex.CorranCustomer.UI;

/// <summary>A row of plates of one form.</summary>
public sealed class SquadHolder(PlatePlayerView[] playerViews) : Component
{
    public IReadOnlyList<PlatePlayerView> PlayerViews { get; } = playerViews;

    /// <summary>Plates beyond the players are hidden, and the whole row without any.</summary>
    public void Show(IReadOnlyList<PlatePlayerModel> players)
    {
        Host.Active = players.Count > 0;
        foreach (var (index, plate) in PlayerViews.Index()) plate.Model = players.ElementAtOrDefault(index);
    }
}
