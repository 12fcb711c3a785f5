/*
 * Drives a ComboBoxController on a small stage with simulated taps, keys and time. The constructor
 * builds the box by hand, registers the template for its entries and logs the two events in
 * _calls, so tests can compare their order. Open then fills the list, taps the main item and
 * waits. What follows is checked through the Entry objects on the stage, the label of the main
 * item and the sizes in the view.
 */
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Engine;
using Engine.UI;
using Trevano.UI;
using Trevano.UI.ComboBox;
using Xunit;

namespace Ui;

public class ComboBoxTests : StageTest
{
    /// <summary>
    /// A class of its own, so a search for Entry finds the dropped-down items and not the main
    /// item, which is a plain ComboBoxItem.
    /// </summary>
    private class Entry : ComboBoxItem;

    private readonly ComboBoxController _box;
    private readonly List<string> _calls = [];

    public ComboBoxTests()
    {
        // The template is looked up by a path derived from the type, so it must be registered
        // before CreateList asks for entries. The lambda builds a new item on each call.
        Layouts.AddTemplate(TemplateFactory.GetPath(typeof(Entry)), () => Item(new Entry()));
        var main = new ComboBoxItem();
        var background = new Image();
        var content = new SceneObject("content");
        var host = new SceneObject("box", new SceneObject("backdrop").With(background), content, Item(main));
        var view = new ComboBoxView
        {
            MainItemInList = main,
            ImgBackground = background,
            ScrollContentLength = content.Rect,
            CanvasGroup = new CanvasGroup(),
            TxtTittles = [main.LabelText],
        };
        _box = new ComboBoxController { View = view };
        host.With(view).With(view.CanvasGroup).With(_box);
        _box.ItemSelected.Add(() => _calls.Add("opens"));
        _box.ChangedItem.Add(index => _calls.Add("chosen " + index));
        Stage.Add(new SceneObject("screen", host, new SceneObject("input").With(new EventSystem())).With(new Canvas()));
        Driver.Frames();
    }

    /// <summary>
    /// The assignments inside With store the button and label in the item while also attaching them
    /// to the host. The height of 100 matters: the entry positions and list lengths asserted below
    /// depend on it.
    /// </summary>
    private static SceneObject Item(ComboBoxItem item)
    {
        var host = new SceneObject("item").With(new Image())
            .With(item.ListButton = new Button()).With(item.LabelText = new Text()).With(item);
        host.Rect.SizeDelta = new Vector2(300, 100);
        return host;
    }

    /// <summary>
    /// Searches the stage on every read, so it reflects whether the box is open at that moment.
    /// </summary>
    private Entry[] Entries => Stage.FindAll<Entry>().ToArray();

    private void Open(int count, int index)
    {
        _box.CreateList<Entry>(Enumerable.Range(0, count).Select(i => "choice " + i).ToArray(), index);
        Driver.Frames(2);
        Driver.Tap(_box.View.MainItemInList);
        // The entries slide out over time; the wait lets them reach the positions that the tests
        // compare.
        Driver.Seconds(1);
    }

    [Fact]
    public void The_back_key_closes_an_open_box_before_a_Back_button_gets_it()
    {
        var back = Kit.Secondary("Back").OnBackKey();
        back.Clicked.Add(() => _calls.Add("back"));
        Open(3, 0);
        back.Host.SetParent(_box.Host.Parent!);
        // The first press closes the box and must not reach the button, so "back" is logged for
        // the second press alone.
        Driver.Press(Key.Escape);
        Assert.Empty(Entries);
        Driver.Press(Key.Escape);
        Assert.Equal(["opens", "back"], _calls);
    }

    [Fact]
    public void An_open_box_slides_out_its_entries_and_takes_one()
    {
        // Index 5 is beyond the three choices and is brought back to the last one, choice 2.
        Open(3, 5);
        Assert.Equal("choice 2", _box.View.MainItemInList.Label);
        // Entries lie 120 apart, their height of 100 plus a gap of 20, so three of them make the
        // content 360 long.
        Assert.Equal([-270f, -390, -510], Entries.Select(entry => entry.Rect.AnchoredPosition.Y));
        Assert.Equal((360f, 360f), (_box.View.ScrollContentLength.Height, _box.View.ImgBackground!.Rect.Height));

        Driver.Tap(Entries[1]);
        Driver.Frames(2);
        Assert.Equal(["opens", "chosen 1"], _calls);
        Assert.Equal(("choice 1", 1), (_box.View.MainItemInList.Label, _box.Model.CurrentItemIndex));
        Assert.Empty(Entries);
        Assert.False(_box.View.ImgBackground.Host.Active);
    }

    [Fact]
    public void A_touch_elsewhere_closes_it_without_a_choice()
    {
        Open(10, 0);
        // Ten entries need 10 * 120 = 1200, but the visible background stops growing at 400 and
        // the rest has to be scrolled.
        Assert.Equal((1200f, 400f), (_box.View.ScrollContentLength.Height, _box.View.ImgBackground!.Rect.Height));
        Driver.TapAt(new Vector2(20, 2000));
        Driver.Frames(2);
        Assert.Equal(["opens"], _calls);
        Assert.Empty(Entries);
        // Inactive objects are searched as well, so the glass must have been removed and not
        // merely hidden.
        Assert.Null(Stage.Find<UIPopUpGlass>(includeInactive: true));
    }

    /// <summary>
    /// An empty list clears the old label, and a tap still raises the opening event although there
    /// is nothing to show.
    /// </summary>
    [Fact]
    public void A_box_without_choices_shows_none()
    {
        _box.View.MainItemInList.Label = "old";
        Open(0, 0);
        Assert.Equal("", _box.View.MainItemInList.Label);
        Assert.Equal(["opens"], _calls);
    }

    [Fact]
    public void A_box_that_is_off_greys_its_titles()
    {
        _box.Interactable = false;
        Assert.False(_box.Interactable);
        // The off state shows in the title colour alone; the group stays fully opaque.
        Assert.Equal((Color.FromBytes(155, 155, 155), 1f), (_box.View.TxtTittles[0].Color, _box.View.CanvasGroup.Alpha));
    }
}
