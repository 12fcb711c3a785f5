/*
 * Builds the scene of the squad settings: a page each for the squad, for adding and for deleting,
 * joined in one view stack and handed to the controller. Each page method makes its sub-view,
 * stores the controls in it while laying them out, and adds it to the page. Players makes the list
 * for all of them, and only the squad page turns marking off.
 */
using Engine;
using Engine.UI;
using Trevano.UI.Controls.Containers;
using static Engine.UI.Kit;
using static Vorbelkantis.UI.TabletKit;

namespace Zorvex.CorranCustomer.UI;

internal static class SquadSettingsLayout
{
    private const float RowHeight = 200, ActionWidth = 312, OrderWidth = 420, SwatchSize = 64, SwatchCorner = 16;

    /// <summary>
    /// The same name stands in the UISceneName of SquadSettingsController; the two must change
    /// together.
    /// </summary>
    [Scene("SquadScoreboardSettings")]
    private static SceneObject SquadScoreboardSettings()
    {
        var view = new SquadSettingsView
        {
            PlayersSubView = Squad(),
            AddPlayersSubView = AddPlayers().Hidden(),
            DeletePlayersSubView = DeletePlayers().Hidden(),
        };
        // Made after the initializer, because it needs the three finished pages. The first is the
        // one left visible above.
        view.ViewStack = new TrvViewStack { Views = [view.PlayersSubView, view.AddPlayersSubView, view.DeletePlayersSubView] };
        return Screen<SquadSettingsController>(c => c.View = view,
            Pages(view.PlayersSubView, view.AddPlayersSubView, view.DeletePlayersSubView).With(view.ViewStack)).With(view);
    }

    /// <summary>
    /// The assignments among the arguments fill the view before Add attaches it. Delete and Start
    /// begin disabled, and OnModelChanged enables them once the squad has a player.
    /// </summary>
    private static SquadPlayersSubView Squad()
    {
        var view = new SquadPlayersSubView();
        return Page(
            ArenaHeader("Squad", view.Back = IconButton(Icon.Back), hasCoins: false),
            Row(Space.M,
                view.PlayersCount = Display("").FillWidth(),
                view.ColorPicker = ColorButton(view),
                view.AddMorePlayers = Secondary(Icon.PlayerAdd, "Add more")).Padded(new Padding(20, 0, 0, 0)),
            view.ScrollAdapterSquad = Players("Add players of the team to the squad", canBeMarked: false),
            BottomBar(
                view.Delete = DeleteButton().Disabled(),
                Spacer(),
                view.StartBtn = Primary(Icon.Play, "Start").Wide(ActionWidth).Disabled())).Add(view);
    }

    /// <summary>
    /// Also sets CustomSquadColor on the given view. The swatch is clear until the page is drawn
    /// from a model.
    /// </summary>
    private static Button ColorButton(SquadPlayersSubView view)
    {
        var button = Secondary("Squad color");
        var swatch = view.CustomSquadColor = Plate(Color.Clear, SwatchCorner).Wide(SwatchSize).High(SwatchSize);
        (swatch.Outline, swatch.OutlineColor) = (3, Theme.Outline);
        swatch.Host.SetParent(button.Host);
        // Set after SetParent, since the index counts among the children of the button; 0 puts the
        // swatch before the caption.
        swatch.Host.SiblingIndex = 0;
        return button;
    }

    /// <summary>
    /// The order of the tabs matters, as their index is cast to PlayerKindFilterType; the value of
    /// the sort menu is likewise cast to PlayersSortType.
    /// </summary>
    private static SquadAddPlayersSubView AddPlayers()
    {
        var view = new SquadAddPlayersSubView
        {
            TabBtnsFilterUsers = [Tab("Velkans", Icon.Player), Tab("Guests", Icon.Players)],
            SearchSortControl = SearchAndOrder("Nickname", "First name", "Last name"),
        };
        view.SearchSortControl.SortMenu.Wide(OrderWidth);
        return Page(
            ArenaHeader("Add to the squad", hasCoins: false),
            Tabs([.. view.TabBtnsFilterUsers]),
            view.SearchSortControl,
            Layers(view.ScrollAdapterVelkan = Players("No players"), view.ScrollAdapterGuests = Players("No guests").Hidden()).Fill(),
            BottomBar(
                Body($"Up to {SquadSettingsModel.MaxPlayersInSquad} players").In(Theme.MutedText),
                Spacer(),
                view.Cancel = Quiet("Cancel").OnBackKey(),
                view.Add = Primary(Icon.Plus, "Add").Wide(ActionWidth))).Add(view);
    }

    /// <summary>
    /// Delete stays enabled with nobody marked; the inverted marks then keep the whole squad.
    /// </summary>
    private static SquadDeletePlayersSubView DeletePlayers()
    {
        var view = new SquadDeletePlayersSubView();
        return Page(
            ArenaHeader("Delete from the squad", hasCoins: false),
            view.ScrollAdapterPlayersInSquad = Players("No players"),
            BottomBar(view.Cancel = Quiet("Cancel").OnBackKey(), view.Delete = DeleteButton().Wide(ActionWidth))).Add(view);
    }

    private static ManagePlayersInSquadScrollRectAdapter Players(string whenEmpty, bool canBeMarked = true)
    {
        var list = List(RowHeight);
        var nobody = Empty(Icon.Players, whenEmpty).Hidden().Over();
        // Under the host of the list, the notice disappears with it when ShowKind turns that host
        // off.
        nobody.SetParent(list.Host);
        return list.Host.Add(new ManagePlayersInSquadScrollRectAdapter { CanBeMarked = canBeMarked, NoPlayers = nobody });
    }
}
