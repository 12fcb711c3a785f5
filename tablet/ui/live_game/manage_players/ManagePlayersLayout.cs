/*
 * Builds the players' panel, the add-players panel and the row template as trees of controls. Each
 * factory makes its component first, stores the controls in that component's fields inside the
 * layout expression itself, and adds the component to the tree it returns. The place of a call in
 * the expression is therefore its place on screen, while the assigned field is what the states
 * listen to and change later.
 */
using System.Linq;
using Engine;
using Engine.UI;
using Trevano.UI.Controls;
using Zorvex.CorranCustomer.UI.Components;
using Zorvex.CorranCustomer.UI.GameActive.Components;
using static Engine.UI.Kit;
using static Vorbelkantis.UI.TabletKit;

namespace Zorvex.CorranCustomer.UI;

internal static class ManagePlayersLayout
{
    /// <summary>As many as fit when they are lowest.</summary>
    private const int MostRows = 13;
    private const float ChoiceWidth = 344;

    public static GameActivePanelManagePlayers PlayersPanel()
    {
        // Made before the tree, because the expression below fills its fields; it joins the scene
        // only with the closing Add.
        var view = new GameActivePanelManagePlayers();
        return Page(
            Layers(view.ObjLoading = Loading().Hidden(), view.Content = Content(view)).Fill(),
            ApplyBar(
                view.SldrApplyProgress = Progress(),
                view.BtnAction = Secondary(Icon.Play, "Start").WideFor("Bulk edit", "Move to").Named("action"),
                view.BtnUpsells = UpsellsButton().Hidden(),
                view.BtnDelete = DeleteButton().Hidden(),
                Spacer(),
                view.BtnCancel = Quiet("Cancel"),
                view.BtnApply = Primary(Icon.Check, "Apply"))).Add(view);
    }

    public static GameActivePanelAddPlayers AddPlayersPanel()
    {
        // The register is both the whole content of the panel and the component that the
        // add-players state initialises and listens to.
        var register = AddPlayersLayout.AddPlayersPanel();
        return Layers(register).Add(new GameActivePanelAddPlayers { AddPlayersComponent = register });
    }

    [Template("GameActive/Components/GamePlayerListItem")]
    private static SceneObject PlayerItem()
    {
        // One PlayerRow serves as the columns and as the source of the list item, so both work on
        // the same controls.
        var row = new PlayerRow { KeepsPicture = true };
        return row.Root.With(new GamePlayerListItem { Columns = row, playerListItem = row.Item });
    }

    private static SceneObject Content(GameActivePanelManagePlayers view)
    {
        var header = new PlayerHeader();
        // The hint lies over the tabs and starts hidden, since a state shows one or the other. The
        // order of the choices matters: the sort index is cast to AdminUsersSortType, and the deck
        // index is looked up in OnDeckMap.
        return Column(Space.M,
            Layers(Filters(view), view.TxtHint = Heading("").Centered().Hidden()),
            Row(20,
                view.InptSearch = SearchField().FillWidth(),
                view.DrpSort = Choice("Nickname", "First name", "Last name", "Team", "Gun").Wide(ChoiceWidth),
                view.OnDeckDropdown = Choice([.. OnDeckExtensions.OnDeckMap.Select(static deck => deck.Key)]).Wide(ChoiceWidth),
                view.AddMoreButton = Tool(Icon.PlayerAdd, "Add more"),
                view.AssignGunButton = Tool(Icon.Gun, "Assign gun")),
            view.Counts = header.Root.Add(new GamePlayerHeaderListComponent { Columns = header, CountText = header.Players }),
            Layers(
                view.NoPlayers = Empty(Icon.Players, "No players").Hidden(),
                view.LstUsers = ListLayouts.DynamicList(MostRows, spacing: 0)).Fill());
    }

    private static CanvasGroup Filters(GameActivePanelManagePlayers view)
    {
        // The states walk through this map to listen to the tabs and mark the chosen one, so a new
        // tab needs an entry here and a case in UpdateTabs.
        var tabs = view.TabBtnsFilterUsers;
        return view.PnlFilterUrsers = Tabs(
            tabs[AdminUsersFilterType.OnDeck] = Tab("On Deck"),
            tabs[AdminUsersFilterType.InGame] = Tab("In game"),
            tabs[AdminUsersFilterType.Deferred] = Tab("Deferred"),
            tabs[AdminUsersFilterType.Finished] = Tab("Finished")).Add<CanvasGroup>();
    }

    private static Button Tool(Sprite sign, string name) =>
        FilledIconButton(sign).Named(name).Wide(Measure.ControlM).High(Measure.ControlM);
}
