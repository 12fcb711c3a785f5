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
        var header = new PlayerHeader();
        var (wait, noPlayers) = (Loading(""), Empty(Icon.Players, "No players"));
        var tabs = Array.ConvertAll(["All", "On Deck", "In game", "Deferred", "Finished"], static name => Tab(name).Extended());
        var list = ListLayouts.DynamicList(MostRows, spacing: 0);
        var main = new AdminUsersMainSubview
        {
            TitleListItem = header.Root.Add(new AdminPlayerTitleListItem { Columns = header, CountText = header.Players }),
            LstUsers = list,
            NoPlayers = noPlayers.Hidden(),
            TxtInfoMessage = wait.GetInChildren<Text>(includeInactive: true)!,
            GoWaitPanel = wait,
            SldrApplyProgress = Progress(),
            TabBtnsPanel = Tabs(Array.ConvertAll(tabs, static tab => tab.Host)).Add<CanvasGroup>(),
            TabBtnsFilterUsers = tabs,
            DrpSort = Choice("Nickname", "First name", "Last name", "Team", "Gun").Wide(ChoiceWidth),
            InptSearch = SearchField().FillWidth(),
            AddMoreButton = Secondary(Icon.PlayerAdd, "Add more").Locked(),
            AssignGunButton = FilledIconButton(Icon.Gun).Wide(Measure.ControlM).High(Measure.ControlM).Locked(),
            OrderDropdown = Choice().Wide(ChoiceWidth),
            OnDeckDropdown = Choice().Wide(ChoiceWidth),
            BtnBack = IconButton(Icon.Back).Grouped(),
            BtnReady = Primary(Icon.Play, "Ready").Grouped(),
            BtnCancel = Quiet("Cancel").Grouped(),
            BtnDelete = Danger(Icon.Trash, "Delete").Grouped(),
            BtnBulkEdit = Secondary(Icon.Edit, "Bulk edit").Grouped(),
            BtnMoveTo = Secondary(Icon.Move, "Move to").Grouped(),
            BtnUpsells = Secondary(Icon.Package, "Upsells").Grouped(),
            BtnApply = Secondary(Icon.Check, "Apply").Grouped(),
        };
        // it does not open yet
        main.BtnBulkEdit.Interactable = false;

        var view = new AdminUsersSceneView { MainSubview = main };
        return Screen<AdminUsersSceneController>(c => c.View = view,
            ArenaHeader("Team assignment", main.BtnBack),
            main.TabBtnsPanel,
            Row(20, main.InptSearch, main.DrpSort, Layers(main.OrderDropdown), Layers(main.OnDeckDropdown).Hidden(), main.AddMoreButton, main.AssignGunButton),
            header.Root,
            Layers(wait, noPlayers, list).Fill(),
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

    /// <summary>Buttons that never show together share a place.</summary>
    private static SceneObject Actions(AdminUsersMainSubview view)
    {
        foreach (var button in new[] { view.BtnDelete, view.BtnBulkEdit, view.BtnUpsells, view.BtnApply, view.BtnMoveTo, view.BtnReady }) button.Large();
        var bar = BottomBar(
            Layers(view.BtnDelete, view.BtnBulkEdit), Spacer(),
            view.BtnCancel, Layers(view.BtnUpsells, view.BtnApply), Layers(view.BtnMoveTo, view.BtnReady));
        var progress = view.SldrApplyProgress.Hidden().Over().Rect;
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
