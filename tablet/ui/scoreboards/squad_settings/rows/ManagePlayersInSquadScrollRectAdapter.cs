/*
 * Feeds a recycling list with player rows. UpdateList copies the rows and resets the list to their
 * count; holders are then made by CreateViewsHolder and bound by index in UpdateViewsHolder.
 */
using System.Collections.Generic;
using Engine;
using Engine.UI;
using Zorvex.CorranCustomer.UI.Components;

namespace Zorvex.CorranCustomer.UI;

/// <summary>One of the lists of the squad settings.</summary>
public sealed class ManagePlayersInSquadScrollRectAdapter
    : ScrollRectAdapter<ManagePlayerInSquadListItemModel, AddPlayersToSquadListItemHolder,
        BaseParamsWithData<ManagePlayerInSquadListItemModel>>
{
    public bool CanBeMarked { get; init; }
    public SceneObject NoPlayers { get; init; } = null!;

    /// <summary>They take the place of the rows before; the list stays where it is.</summary>
    public void UpdateList(IEnumerable<ManagePlayerInSquadListItemModel> rows)
    {
        // Data goes in before the list is reset, because binding a holder reads it by index. The
        // copy keeps the list apart from later changes to the caller's collection.
        Params.Data = [.. rows];
        List.Reset(Params.Data.Count);
        NoPlayers.Active = Params.Data.Count == 0;
    }

    /// <summary>
    /// Empties the list without claiming that there are no players, for the time before a search
    /// has answered. UpdateList shows the notice for zero rows, so it is hidden afterwards.
    /// </summary>
    public void Reset()
    {
        UpdateList([]);
        NoPlayers.Active = false;
    }

    protected override AddPlayersToSquadListItemHolder CreateViewsHolder(int itemIndex) =>
        new(ManagePlayerInSquadListItemRenderer.Make(CanBeMarked));

    protected override void UpdateViewsHolder(AddPlayersToSquadListItemHolder newOrRecycled)
    {
        base.UpdateViewsHolder(newOrRecycled);
        newOrRecycled.Renderer.SetModelImmediately(Params.Data![newOrRecycled.ItemIndex]);
    }
}

/// <summary>A row on show.</summary>
public sealed class AddPlayersToSquadListItemHolder(ManagePlayerInSquadListItemRenderer renderer) : RowHolder(renderer.Host)
{
    public ManagePlayerInSquadListItemRenderer Renderer { get; } = renderer;
}
