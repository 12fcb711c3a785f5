using System;
using System.Collections.Generic;
using Engine;
using Engine.UI;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>The list of one tab of the add-players panel.</summary>
public sealed class AddPlayersScrollRectAdapter : ScrollRectAdapter<AddPlayersListItemModel, AddPlayersListItemHolder, AddPlayersBaseParams>
{
    /// <summary>The tick of one of the rows was changed by hand.</summary>
    public Signal<ArenaPlayerInfo> PlayerChoosed { get; } = new();

    public SceneObject NoPlayers { get; init; } = null!;

    /// <summary>Shows what a search found, from its beginning.</summary>
    public void UpdateList(List<AddPlayersListItemModel> items)
    {
        Params.Data = items;
        List.Reset(items.Count);
        List.ScrollTo(0);
        NoPlayers.Active = items.Count == 0;
    }

    public void Reset()
    {
        UpdateList([]);
        NoPlayers.Active = false;
    }

    protected override AddPlayersListItemHolder CreateViewsHolder(int itemIndex)
    {
        var row = Params.ItemTemplate();
        Listen(row.PlayerChoosed, player => PlayerChoosed.Raise(player));
        return new AddPlayersListItemHolder(row);
    }

    protected override void UpdateViewsHolder(AddPlayersListItemHolder newOrRecycled)
    {
        base.UpdateViewsHolder(newOrRecycled);
        newOrRecycled.Renderer.Model = Params.Data![newOrRecycled.ItemIndex];
    }
}

/// <summary>What the rows of the list show, and how one is made.</summary>
public sealed class AddPlayersBaseParams : BaseParamsWithData<AddPlayersListItemModel>
{
    public Func<AddPlayersListItemRenderer> ItemTemplate { get; init; } = null!;
}

/// <summary>A row on show.</summary>
public sealed class AddPlayersListItemHolder(AddPlayersListItemRenderer renderer) : RowHolder(renderer.Host)
{
    public AddPlayersListItemRenderer Renderer { get; } = renderer;
}
