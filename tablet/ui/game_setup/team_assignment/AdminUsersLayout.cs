/*
 * Builds the object tree of the team assignment screen and the template of its player rows.
 * AdminUsers creates the view, has Roster make the main page and stacks the add-players page with
 * it. Controls are stored in their subview in the midst of building the tree, which is how the
 * controller and ShowTab reach them later. Filters, ColumnTitles and Actions each build a strip of
 * the main page.
 */
using System;
using Engine;
using Engine.UI;
using Trevano.UI.Controls;
using Trevano.UI.Controls.Containers;
using Vorbelkantis.UI;
using Zorvex.CorranCustomer.UI.AdminUsers.Components;
using Zorvex.CorranCustomer.UI.Components;
using static Engine.UI.Kit;
using static Vorbelkantis.UI.TabletKit;

namespace Zorvex.CorranCustomer.UI;

internal static class AdminUsersLayout
{
    /// <summary>As many as fit when they are lowest.</summary>
    private const int MostRows = 13;

    /// <summary>
    /// Shared by the sort, order and deck lists, so the row keeps its widths when ShowTab swaps the
    /// order for the decks.
    /// </summary>
    private const float ChoiceWidth = 344;

    [Scene("AdminUsers")]
    private static SceneObject AdminUsers()
    {
        var view = new AdminUsersSceneView { MainSubview = Roster() };
        var addMore = view.AddPlayersSubview.AddPlayersComponent = AddPlayersLayout.AddPlayersPanel();
        // Needs both pages, so it comes after them. The add-players page starts hidden and leaves
        // the roster in front.
        view.ViewStack = new TrvViewStack { Views = [view.MainSubview, view.AddPlayersSubview] };
        return Screen<AdminUsersSceneController>(c => c.View = view,
            Pages(view.MainSubview, addMore.Host.With(view.AddPlayersSubview).Hidden()).With(view.ViewStack)).With(view);
    }

    private static AdminUsersMainSubview Roster()
    {
        var main = new AdminUsersMainSubview();
        // ShowTab switches the parent of the order and deck lists, so each needs Layers of its
        // own. Without them the parent would be the row, and the search field would vanish too.
        return Page(
            ArenaHeader("Team assignment", main.BtnBack = IconButton(Icon.Back)),
            Filters(main),
            Row(20,
                main.InptSearch = SearchField().FillWidth(),
                main.DrpSort = Choice("Nickname", "First name", "Last name", "Team", "Gun").Wide(ChoiceWidth),
                Layers(main.OrderDropdown = Choice().Wide(ChoiceWidth)),
                Layers(main.OnDeckDropdown = Choice().Wide(ChoiceWidth)).Hidden(),
                main.AddMoreButton = Secondary(Icon.PlayerAdd, "Add more"),
                main.AssignGunButton = FilledIconButton(Icon.Gun).Named("Assign gun").Wide(Measure.ControlM).High(Measure.ControlM)),
            Layers(main.TitleListItem = ColumnTitles(), main.GoSelectAllListItem = SelectAllRow()),
            Layers(
                main.GoWaitPanel = Middle(Spinner(), main.TxtInfoMessage = Strong("").Centered()),
                main.NoPlayers = Empty(Icon.Players, "No players").Hidden(),
                main.LstUsers = ListLayouts.DynamicList(MostRows, spacing: 0)).Fill(),
            Actions(main)).Add(main);
    }

    [Template("AdminUsers/Components/AdminPlayerListItem")]
    private static SceneObject PlayerItem()
    {
        // AdminUsersSceneController creates an AdminPlayerListItem from this template when the
        // list has no used row to hand back.
        var row = new PlayerRow();
        return row.Root.With(new AdminPlayerListItem { Columns = row, playerListItem = row.Item });
    }

    private static SceneObject Filters(AdminUsersMainSubview view)
    {
        // ShowTab compares the index of a tab with the number of the filter, so a name moved here
        // would mark the wrong tab.
        view.TabBtnsFilterUsers = Array.ConvertAll(
            ["All", "On Deck", "In game", "Deferred", "Finished"], static name => Tab(name).Extended());
        return view.TabBtnsPanel = Tabs([.. view.TabBtnsFilterUsers]).Add<CanvasGroup>();
    }

    private static AdminPlayerTitleListItem ColumnTitles()
    {
        // The heading of the player column also serves as the text for the count.
        var header = new PlayerHeader();
        return header.Root.Add(new AdminPlayerTitleListItem { Columns = header, CountText = header.Players });
    }

    /// <summary>Buttons that never show together share a place.</summary>
    private static SceneObject Actions(AdminUsersMainSubview view) => ApplyBar(
        view.SldrApplyProgress = Progress(),
        Layers(view.BtnDelete = DeleteButton(), view.BtnBulkEdit = BulkEditButton()),
        Spacer(),
        view.BtnCancel = Quiet("Cancel"),
        Layers(view.BtnUpsells = UpsellsButton(), view.BtnApply = Secondary(Icon.Check, "Apply").Large()),
        Layers(view.BtnMoveTo = MoveToButton(), view.BtnReady = Primary(Icon.Play, "Ready").Large()));
}
