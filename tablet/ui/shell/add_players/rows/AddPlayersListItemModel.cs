using Trevano.Core;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>A player of the register and his tick.</summary>
public sealed class AddPlayersListItemModel(ArenaPlayerInfo player) : Observable, IFilterAndSortPlayerModel
{
    public ArenaPlayerInfo Player { get; } = player;
    public override object Subject => Player.Id;
    public bool IsSelected { get; set; }
}
