using System;
using Engine;
using Engine.UI;
using Trevano.UI.Controls;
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

    private const float ChoiceWidth = 344;

    [Scene("AdminUsers")]
    private static SceneObject AdminUsers()
    {
        var main = new AdminUsersMainSubview();
        var view = new AdminUsersSceneView { MainSubview = main };
        return Screen<AdminUsersSceneController>(c => c.View = view,
            ArenaHeader("Team assignment", main.BtnBack = IconButton(Icon.Back).Grouped()),
            Filters(main),
            Row(20,
                main.InptSearch = SearchField().FillWidth(),
                main.DrpSort = Choice("Nickname", "First name", "Last name", "Team", "Gun").Wide(ChoiceWidth),
                Layers(main.OrderDropdown = Choice().Wide(ChoiceWidth)),
                Layers(main.OnDeckDropdown = Choice().Wide(ChoiceWidth)).Hidden(),
                main.AddMoreButton = Secondary(Icon.PlayerAdd, "Add more").Locked(),
                main.AssignGunButton = FilledIconButton(Icon.Gun).Wide(Measure.ControlM).High(Measure.ControlM).Locked()),
            main.TitleListItem = ColumnTitles(),
            Layers(
                main.GoWaitPanel = Middle(Spinner(), main.TxtInfoMessage = Strong("").Centered()),
                main.NoPlayers = Empty(Icon.Players, "No players").Hidden(),
                main.LstUsers = ListLayouts.DynamicList(MostRows, spacing: 0)).Fill(),
            Actions(main)).With(view).With(main);
    }

    [Template("AdminUsers/Components/AdminPlayerListItem")]
    private static SceneObject PlayerItem()
    {
        var row = new PlayerRow();
        // nothing opens from a player yet
        row.Item.selectPlayerButton.Interactable = false;
        row.Item.selectPlayerButton.Host.Get<ControlLook>()!.Posed = ControlState.Normal;
        return row.Root.With(new AdminPlayerListItem { Columns = row, playerListItem = row.Item });
    }

    private static SceneObject Filters(AdminUsersMainSubview view)
    {
        view.TabBtnsFilterUsers = Array.ConvertAll(
            ["All", "On Deck", "In game", "Deferred", "Finished"], static name => Tab(name).Extended());
        return view.TabBtnsPanel = Tabs([.. view.TabBtnsFilterUsers]).Add<CanvasGroup>();
    }

    private static AdminPlayerTitleListItem ColumnTitles()
    {
        var header = new PlayerHeader();
        return header.Root.Add(new AdminPlayerTitleListItem { Columns = header, CountText = header.Players });
    }

    /// <summary>Buttons that never show together share a place.</summary>
    private static SceneObject Actions(AdminUsersMainSubview view)
    {
        var bar = BottomBar(
            Layers(
                view.BtnDelete = Danger(Icon.Trash, "Delete").Large().Grouped(),
                // it does not open yet
                view.BtnBulkEdit = Secondary(Icon.Edit, "Bulk edit").Large().Grouped().Disabled()),
            Spacer(),
            view.BtnCancel = Quiet("Cancel").Grouped(),
            Layers(
                view.BtnUpsells = Secondary(Icon.Package, "Upsells").Large().Grouped(),
                view.BtnApply = Secondary(Icon.Check, "Apply").Large().Grouped()),
            Layers(
                view.BtnMoveTo = Secondary(Icon.Move, "Move to").Large().Grouped(),
                view.BtnReady = Primary(Icon.Play, "Ready").Large().Grouped()));
        var progress = (view.SldrApplyProgress = Progress().Hidden().Over()).Rect;
        (progress.AnchorMin, progress.Pivot, progress.SizeDelta) = (new(0, 1), new(0.5f, 1), new(0, 16));
        progress.Host.SetParent(bar);
        return bar;
    }

    private static Button Grouped(this Button button)
    {
        button.Host.Add<CanvasGroup>();
        return button;
    }

    /// <summary>Stays off whatever the screen says: what it opens is yet to come.</summary>
    private static Button Locked(this Button button)
    {
        button.Host.Add(new CanvasGroup { Interactable = false });
        return button;
    }
}
