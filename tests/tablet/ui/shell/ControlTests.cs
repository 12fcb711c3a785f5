/*
 * Puts single controls from Kit and TabletKit on the stage, works them by tap, key or code, and
 * compares the events they raise. Handlers write short texts into one shared log, and TakeEvents
 * returns and empties it, so an assertion sees only what happened since the previous reading. Many
 * checks pair that text with the state of the control, to tell a change made by hand from one made
 * by code.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Engine;
using Engine.UI;
using Vorbelkantis.UI;
using Xunit;
using Zorvex.CorranCustomer.UI;
using Zorvex.CorranCustomer.UI.Components;
using static Zorvex.CorranCustomer.UI.Components.ToggleListSelectionComponent.Status;

namespace Vorbelkantis.Tests.UI;

public sealed class ControlTests : ScriptedTest
{
    private readonly List<string> _events = [];

    /// <summary>
    /// Two frames pass before the widget is returned, so it has been on the stage for a while when
    /// the first tap comes. It keeps its own type, which lets a test build, show and hold it in one
    /// statement.
    /// </summary>
    private T Show<T>(T widget) where T : Component
    {
        Driver.Stage.Add(Kit.Screen(widget));
        Driver.Frames(2);
        return widget;
    }

    /// <summary>
    /// An empty result means that nothing was raised since the last call. The entries keep their
    /// order, so a wrong order fails as well as a wrong event.
    /// </summary>
    private string TakeEvents()
    {
        var text = string.Join(" ", _events);
        _events.Clear();
        return text;
    }

    /// <summary>
    /// The toggle sits on the host of its button, so one name serves both for the tap and for the
    /// text in the log.
    /// </summary>
    private static ToggleButton Choice(string name)
    {
        var button = Kit.Secondary(name);
        return button.Host.Add(new ToggleButton { Button = button });
    }

    /// <summary>
    /// With a on, b is tapped twice. If none is not allowed, the second tap does nothing and b
    /// stays on; otherwise it reports b:False and leaves no button on. That a goes off is not
    /// reported in either case.
    /// </summary>
    [Theory]
    [InlineData(false, "b:True", "b")]
    [InlineData(true, "b:True b:False", "")]
    public void A_group_keeps_one_button_on(bool allowsNone, string events, string left)
    {
        var buttons = "abc".Select(static name => Choice($"{name}")).ToArray();
        var group = new ToggleButtonGroup(buttons) { AllowSwitchOf = allowsNone };
        group.ValueChanged.Add((toggle, isOn) => _events.Add($"{toggle.Host.Name}:{isOn}"));
        Show(Kit.Row(0, Array.ConvertAll(buttons, static button => button.Host)).Add(group));
        // A choice made by code raises no event, which the empty log shows.
        group.SelectToggle(buttons[0]);
        Assert.Equal("", TakeEvents());

        Driver.Tap("b");
        Driver.Tap("b");

        Assert.Equal((events, left), (TakeEvents(), group.SelectedToggle?.Host.Name ?? ""));
        group.SelectToggle(buttons[1]);
        // When the chosen button leaves the group, the first one, a, takes its place, unless the
        // group may have none on.
        group.UnregisterToggle(buttons[1]);
        Assert.Equal(allowsNone ? null : buttons[0], group.SelectedToggle);
    }

    [Fact]
    public void Boxes_for_all_and_none_are_switched_on_by_hand_and_off_by_the_list()
    {
        var boxes = Show(TabletKit.AllOrNone());
        boxes.OnAllToggled.Add(() => _events.Add("all"));
        boxes.OnNoneToggled.Add(() => _events.Add("none"));

        // All is already on through the list, so a tap neither raises an event nor switches it
        // off. After Custom both boxes are off, and a tap on None reports once and switches it on.
        boxes.UpdateView(All);
        Driver.Tap("All");
        Assert.Equal(("", true), (TakeEvents(), boxes.AllToggle.isOn));
        boxes.UpdateView(Custom);
        Driver.Tap("None");
        Assert.Equal(("none", false, true), (TakeEvents(), boxes.AllToggle.isOn, boxes.NoneToggle.isOn));
    }

    [Fact]
    public void A_picture_switch_only_asks()
    {
        var item = Show(TabletKit.PictureSwitch());
        item.onValueChanged.Add(isOn => _events.Add($"{isOn}"));

        // The tap reports the wanted value, True, but the picture stays at off until code sets
        // isOn.
        Driver.Tap(item);
        Assert.Equal(("True", "ToogleBtnOff"), (TakeEvents(), item.ImgOfButton.Image!.Sprite!.Name));
        // Setting isOn raises nothing: the log afterwards holds only the False of the next tap.
        // The picture stays at on, since that tap again only asks.
        item.isOn = true;
        Driver.Tap(item);
        Assert.Equal(("False", "ToogleBtnOn"), (TakeEvents(), item.ImgOfButton.Image!.Sprite!.Name));
        // A locked switch raises no event and has a picture of its own, although isOn is still
        // true.
        item.Interactable = false;
        Driver.Tap(item);
        Assert.Equal(("", "ToogleBtnNotEnabling"), (TakeEvents(), item.ImgOfButton.Image!.Sprite!.Name));
    }

    [Fact]
    public void A_search_ends_when_its_field_is_emptied()
    {
        var search = Show(TabletKit.SearchAndOrder("Nickname", "Last name"));
        search.Search.Add(text => _events.Add(text));
        search.ClearSearch.Add(() => _events.Add("clear"));
        search.SortByCategoryIndex.Add(index => _events.Add($"order{index}"));

        // Clearing an empty field raises nothing. Typing gives "a" and "ab", the first Backspace
        // gives "a", and the second reports clear instead of a search for an empty text.
        search.Clear();
        search.SearchInput.Activate();
        Driver.Type("ab");
        Driver.Press(Key.Backspace);
        Driver.Press(Key.Backspace);
        Assert.Equal("a ab a clear", TakeEvents());

        // Team is not one of the two categories, so no order is reported. "Last name" is the
        // second of them and so reports index 1.
        search.SelectCategory("Team");
        Assert.Equal(("", true), (TakeEvents(), search.SortMenu.IsFocused));
        search.SelectCategory("Last name");
        Assert.Equal(("order1", "Last name"), (TakeEvents(), search.SelectedItem));
        search.UpdateSortMenuList(["Name", "Category", "Damage"]);
        Assert.Equal(["Name", "Category", "Damage"], search.SortMenu.Options.Select(static option => option.Text));
    }

    [Fact]
    public void The_tab_of_the_deck_on_show_cannot_be_pressed()
    {
        var tabs = Show(TabletKit.DeckTabs());
        tabs.ButtonClicked.Add(deck => _events.Add($"{deck}"));
        tabs.SelectTab(2);

        // Deck 2 is the one on show, so its tap is lost and only the 3 is reported.
        Driver.Tap("On Deck 2");
        Driver.Tap("On Deck 3");

        Assert.Equal("3", TakeEvents());
        // Choosing 9 leaves no tab locked, so all of them can be pressed.
        tabs.SelectTab(9);
        Assert.All(tabs.ButtonsMap.Values, static tab => Assert.True(tab.Button.Interactable));
    }

    [Fact]
    public void A_PIN_is_touched_and_typed()
    {
        var panel = Show(TabletKit.PinPanel(TabletKit.FaultLine()));
        panel.ProceedClicked.Add(() => _events.Add(panel.Pin));
        panel.ClearPinView();

        Driver.Tap("7");
        // The touched 7 is followed by 0, 1 and 2, which makes four digits, and the 3 is dropped.
        // Backspace leaves 701, and Enter reports nothing for three digits. Had the 3 been kept,
        // four markers would still be lit.
        foreach (var digit in "0123") Driver.Press(Key.Other, character: digit);
        Driver.Press(Key.Backspace);
        Driver.Press(Key.Enter);
        Assert.Equal((3, ""), (panel.DigitViews.Count(static marker => marker.Active), TakeEvents()));
        Driver.Press(Key.Other, character: '9');
        Driver.Press(Key.Enter);
        Assert.Equal("7019", TakeEvents());
    }

    [Fact]
    public void A_locked_button_is_pale_and_deaf()
    {
        var button = Show(Kit.Primary("Go"));
        button.Clicked.Add(() => _events.Add("go"));
        button.MakeInteractable(false);
        // A click made by code has to be ignored too, not just a finger on the screen. The lock
        // also shows in the alpha of 0.5.
        button.Click();
        Assert.Equal(("", 0.5f), (TakeEvents(), button.Host.Get<CanvasGroup>()!.Alpha));
        button.MakeInteractable(true);
        Driver.Tap("Go");
        Assert.Equal("go", TakeEvents());
    }
}
