/*
 * Holds the view stack and its three pages, which the layout fills in; the states reach the pages
 * here and switch them through ViewStack.SelectedView.
 */
using Trevano.UI;
using Trevano.UI.Controls.Containers;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The squad, and the two pages that change it.</summary>
public sealed class SquadSettingsView : TrvComponent
{
    public TrvViewStack ViewStack { get; set; } = null!;
    public SquadPlayersSubView PlayersSubView { get; set; } = null!;
    public SquadAddPlayersSubView AddPlayersSubView { get; set; } = null!;
    public SquadDeletePlayersSubView DeletePlayersSubView { get; set; } = null!;
}
