/*
 * Builds the pool screen and the template of its player rows, storing the controls in the view,
 * its subviews and the row component. The screen has two pages in one view stack: the decks with
 * search, sorting and bulk actions, and the panel for adding players, which starts hidden. Deck
 * tabs and the move buttons of a row both come from OnDeckMap, so a deck added there appears in
 * both. Controls that replace each other are laid over one another with Layers.
 */
using System.Linq;
using Engine;
using Engine.UI;
using Trevano.UI.Controls;
using Trevano.UI.Controls.Containers;
using Vorbelkantis.UI;
using Zorvex.CorranCustomer.UI.Components;
using Zorvex.CorranCustomer.UI.OnDeckUsers.Components;
using static Engine.UI.Kit;
using static Vorbelkantis.UI.TabletKit;

namespace Zorvex.CorranCustomer.UI;

internal static class OnDeckUsersLayout
{
    private const int MostRows = 10;
    private const float OrderWidth = 344, TitleHeight = 104;

    [Scene("OnDeckUsers")]
    private static SceneObject OnDeckUsers()
    {
        var view = new OnDeckUsersSceneView();
        var addMore = view.AddPlayersSubview.addPlayersComponent = AddPlayersLayout.AddPlayersPanel();
        // The main page is at index 0 and the panel for adding players at index 1. The Pages call
        // below lists them in the same order.
        view.ViewStack = new TrvViewStack { Views = [view.MainSubview, view.AddPlayersSubview] };
        // The controller is given its view in the callback, while the same view is also attached
        // to the screen as a component.
        return Screen<OnDeckUsersSceneController>(c => c.View = view,
            Pages(Decks(view.MainSubview), addMore.Host.With(view.AddPlayersSubview).Hidden()).With(view.ViewStack)).With(view);
    }

    [Template("OnDeckUsers/Components/OnDeckPlayerListItem")]
    private static SceneObject PlayerItem()
    {
        var layout = PlayerRow.WithoutTeams();
        var row = new OnDeckPlayerListItem { playerListItem = layout.Item };
        // Each button carries the number of its deck as its id, so a tap can be traced to the deck
        // without reading the label.
        row.MoveToDeckButtons = [.. OnDeckExtensions.OnDeckMap.Select(static deck => Secondary(deck.Key).WithId((int)deck.Value))];
        // Needs the move buttons from the line before. The spacer keeps Delete at the far end,
        // away from them. The bar starts hidden, so a row is collapsed at first.
        row.ExtendedBar = ListRow([.. row.MoveToDeckButtons, Spacer(), row.DeleteFromPoolButton = Danger(Icon.Trash, "Delete")]).Hidden();
        row.ExtendedBar.SetParent(layout.Root);
        return layout.Root.With(row);
    }

    private static SceneObject Decks(OnDeckUsersSceneMainSubview view)
    {
        // The tabs stand in the order of OnDeckMap, so a tab's index is its place in the map and
        // not the deck's number.
        view.OnDeckTabs = [.. OnDeckExtensions.OnDeckMap.Select(static deck => Tab(deck.Key, Icon.Deck))];
        // The count and the select-all row share one place of fixed height, so switching between
        // them does not move the list. The waiting panel, the empty notice and the list share the
        // rest; only the notice starts hidden, so the screen opens with its spinner.
        return Page(
            ArenaHeader("Manage pool", view.BtnBack = IconButton(Icon.Back)),
            view.TabBarPanel = Tabs([.. view.OnDeckTabs]).Add<CanvasGroup>(),
            Row(20,
                view.InptSearch = SearchField().FillWidth(),
                view.DrpSort = Choice([.. OnDeckUsersSceneExtentions.OnDeckSortTypes.Select(static order => order.Key)]).Wide(OrderWidth),
                view.BtnAddMore = Secondary(Icon.PlayerAdd, "Add more"),
                view.BtnAssignGun = Secondary(Icon.Gun, "Assign gun")),
            Layers(view.TitleListItem = PlayersCount(), view.GoSelectAllListItem = SelectAllRow()).High(TitleHeight),
            Layers(
                view.GoWaitPanel = Middle(Spinner(), view.TxtInfoMessage = Strong("").Centered()),
                view.NoPlayers = Empty(Icon.Players, "No players").Hidden(),
                view.LstUsers = ListLayouts.DynamicList(MostRows, spacing: 0)).Fill(),
            Actions(view)).With(view);
    }

    private static OnDeckPlayerTitleListItem PlayersCount()
    {
        var title = new OnDeckPlayerTitleListItem();
        // Add gives back the title component, which the view keeps, and not the row around it.
        return Row(0, title.TxtPlayersCount = Display("")).Padded(new Padding(20, 0)).Add(title);
    }

    /// <summary>Buttons that never show together share a place.</summary>
    private static SceneObject Actions(OnDeckUsersSceneMainSubview view) => ApplyBar(view.SldrApplyProgress = Progress(),
        Layers(view.BtnDelete = DeleteButton(), view.BtnBulk = BulkEditButton()),
        Spacer(),
        view.BtnCancel = Quiet("Cancel"),
        view.BtnUpsells = UpsellsButton(),
        Layers(view.BtnMove = MoveToButton(), view.BtnApply = Primary(Icon.Check, "Apply").Large()));
}
