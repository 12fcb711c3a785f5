/*
 * Builds the add-players panel and stores each control in an AddPlayersComponentView as it is
 * made. The lists and the loading sign share one place in a view stack, and inside it the two
 * tabs' lists share one place again. AddPlayersPanel returns the finished component in its loading
 * look; its owner then calls Init. The rows are not built here but later, by the list adapters,
 * from PlayerItem.
 */
using Engine;
using Engine.UI;
using Trevano.UI.Controls.Containers;
using static Engine.UI.Kit;
using static Vorbelkantis.UI.TabletKit;

namespace Zorvex.CorranCustomer.UI.Components;

/// <summary>The layout of the add-players panel, for the screens that embed it.</summary>
public static class AddPlayersLayout
{
    private const float RowHeight = 200, PictureSize = 148, CountWidth = 200, OrderWidth = 420;
    private const int CountDigits = 5;

    /// <summary>A whole <see cref="Kit.Page"/> with header and bottom bar; the back key presses its Cancel.</summary>
    public static AddPlayersComponent AddPlayersPanel()
    {
        var view = new AddPlayersComponentView();
        var (lists, loading) = (Lists(view), Loading());
        // Lists first, loading second: the view picks them by index.
        view.ViewStack = new TrvViewStack { Views = [lists.Get<LayoutGroup>()!, loading.Get<LayoutGroup>()!] };
        var panel = Page(
            ArenaHeader("Add players"),
            Layers(lists, loading).Fill().With(view.ViewStack).EdgeToEdge(),
            BottomBar(
                view.Destination = Row(Space.M,
                    Sign(Icon.Deck, Measure.IconM, Theme.MutedText),
                    Column(0, Caption("Add to"), view.DestinationDeckText = Heading(""))).Hidden(),
                Spacer(),
                view.CancelButton = Quiet("Cancel").OnBackKey(),
                view.AddButton = Primary(Icon.Plus, "Add").Wide(312))).Named("add players").With(view);
        // Touches the stack, the Add button, both lists and both toggles, so it can run only after
        // all of them have been assigned above.
        view.ShowLoading();
        return panel.Add(new AddPlayersComponent { View = view });
    }

    private static SceneObject Lists(AddPlayersComponentView view)
    {
        // The ready state casts a tab's index to PlayerKindFilterType, so the order here has to
        // match that enum.
        view.TabBtnsFilterUsers = [Tab("Velkans", Icon.Player), Tab("Guests", Icon.Players)];
        // The chosen entry is cast to PlayersSortType, so moving one of these captions changes
        // what it sorts by.
        view.SearchSortControl = SearchAndOrder("Nickname", "First name", "Last name");
        view.SearchSortControl.SortMenu.Wide(OrderWidth);
        // The guests' toggle, count and list start hidden, which is the state ShowTab gives for
        // the Velkan tab.
        return Column(Space.M,
            Tabs([.. view.TabBtnsFilterUsers]),
            view.SearchSortControl,
            Row(Space.M,
                view.SelectAllToggleVelkans = Checkbox("Select all"),
                view.SelectAllToggleGuests = Checkbox("Select all").Hidden(),
                Spacer(),
                view.PnlAddUsersCount = GuestCount(view).Hidden()).Padded(new Padding(Space.L, 0, 0, 0)).High(Measure.ControlM),
            Layers(view.ScrollAdapterVelkan = PlayerList(), view.ScrollAdapterGuests = PlayerList().Hidden()).Fill())
            .Padded(new Padding(Space.Xl, Space.M, Space.Xl, 0));
    }

    private static SceneObject GuestCount(AddPlayersComponentView view)
    {
        var count = view.CountInputField = Field("", ContentKind.WholeNumber).Named("number of guests").Wide(CountWidth);
        (count.CharacterLimit, count.SelectsWhole) = (CountDigits, true);
        // Lets only 0 to 9 through and answers a minus sign, for one, with '\0'. With five digits
        // at most, the largest entry is 99999, well within an int.
        count.Check = static (_, _, typed) => char.IsAsciiDigit(typed) ? typed : '\0';
        return Row(20, Body("Number of guests").In(Theme.MutedText), count, view.SelectCountButton = Secondary("Select"));
    }

    private static AddPlayersScrollRectAdapter PlayerList()
    {
        var list = List(RowHeight);
        var nobody = Empty(Icon.Players, "No players").Hidden().Over();
        // As a child of the list, the message disappears with it when the other tab is chosen.
        nobody.SetParent(list.Host);
        // PlayerItem is handed over as a method; the adapter calls it once for each row holder it
        // creates.
        return list.Host.Add(new AddPlayersScrollRectAdapter { Params = new() { ItemTemplate = PlayerItem }, NoPlayers = nobody });
    }

    private static AddPlayersListItemRenderer PlayerItem()
    {
        // The toggle and the picture have to be set before the renderer starts, since its OnStart
        // listens to the toggle.
        var row = new AddPlayersListItemRenderer();
        var card = ListRow(
            row.TglSelect = Checkbox(),
            row.ProfileImage = Avatar(PictureSize).Host.Add<ProfileImage>(),
            Plate(CommonColors.kDescriptionDisabledColor, 5).Wide(10).High(PictureSize),
            row.Names.Root).Padded(new Padding(4, 0, 20, 0));
        return Inset(new Padding(0, 0, 0, 12), card.Ticks(row.TglSelect, Looks.Row)).Add(row);
    }
}
