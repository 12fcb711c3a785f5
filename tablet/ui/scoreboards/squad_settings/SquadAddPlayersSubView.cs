/*
 * Shows the found players in two lists, one for each kind, of which one is visible at a time.
 * ShowRows fills both lists, so a change of tab only has to switch their hosts through ShowKind
 * and needs no new search.
 */
using System.Collections.Generic;
using Engine.UI;
using Trevano.UI;
using Zorvex.CorranCustomer.UI.Components;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The players of the team to choose from: those with an account, or the guests.</summary>
public sealed class SquadAddPlayersSubView : TrvComponent
{
    public ManagePlayersInSquadScrollRectAdapter ScrollAdapterVelkan { get; set; } = null!;
    public ManagePlayersInSquadScrollRectAdapter ScrollAdapterGuests { get; set; } = null!;
    public Button Add { get; set; } = null!;
    public Button Cancel { get; set; } = null!;
    public SearchSortControl SearchSortControl { get; set; } = null!;

    /// <summary>In the order of <see cref="PlayerKindFilterType"/>.</summary>
    public TabButton[] TabBtnsFilterUsers { get; set; } = [];

    public void ShowKind(PlayerKindFilterType kind)
    {
        // The number of the kind serves as the index of the tab, so enum and tabs must change
        // together.
        TabBtnsFilterUsers.Choose((int)kind);
        ScrollAdapterVelkan.Host.Active = kind == PlayerKindFilterType.Velkan;
        ScrollAdapterGuests.Host.Active = kind == PlayerKindFilterType.Guest;
    }

    public void ShowRows(List<ManagePlayerInSquadListItemModel> rows)
    {
        // FindAll keeps the order of the rows, so both lists stay sorted as the search left them.
        ScrollAdapterVelkan.UpdateList(rows.FindAll(static row => row.Player.Kind == PlayerKind.Velkan));
        ScrollAdapterGuests.UpdateList(rows.FindAll(static row => row.Player.Kind == PlayerKind.Guest));
    }
}
