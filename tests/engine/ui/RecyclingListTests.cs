/*
 * Checks a list that makes row objects only for what is in sight and binds them to other items as
 * it scrolls. List fills _items, sets the content and callbacks and then calls Reset, while Shown
 * writes the visible rows as name and position. BindRow looks names up in _items by index, so
 * tests change _items before they tell the list of an insertion or removal. The counters _made and
 * _bound show how often rows were created or bound.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Engine.UI;
using Xunit;

namespace Engine.Tests;

public sealed class RecyclingListTests : UiTest
{
    private readonly List<string> _items = [];
    private int _made, _bound;

    /// <summary>
    /// Rows of 100 in a box of 1000 make ten visible rows. They can be read right after Reset,
    /// without a frame.
    /// </summary>
    private RecyclingList List(int count, bool horizontal = false)
    {
        for (var i = 0; i < count; i++) _items.Add("i" + i);
        var box = Box("list", 0, 0, 1000, 1000);
        var list = box.Add(new RecyclingList { Horizontal = horizontal, Vertical = !horizontal, DefaultRowSize = 100 });
        list.Content = new SceneObject("content").Rect;
        list.Content.Host.SetParent(box);
        list.Content.Stretch();
        list.BindRow = row =>
        {
            _bound++;
            row.Root.Name = _items[row.ItemIndex];
        };
        list.MakeRow = _ =>
        {
            _made++;
            return new RowHolder(new SceneObject());
        };
        list.Reset(count);
        return list;
    }

    /// <summary>
    /// The position is measured from the top edge, or from the left in a horizontal list. Invariant
    /// formatting keeps the decimal point the same in all cultures.
    /// </summary>
    private static string Shown(RecyclingList list) => string.Join(" ", list.VisibleRows.Select(r =>
        FormattableString.Invariant($"{r.Root.Name}@{(list.Vertical ? 2560 - r.Root.Rect.WorldRect.Top : r.Root.Rect.WorldRect.X):0.#}")));

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Only_rows_in_sight_are_made_and_they_are_used_again(bool horizontal)
    {
        var list = List(25_000, horizontal);
        Assert.Equal(10, list.VisibleRows.Count);
        for (var i = 0; i < 200; i++)
        {
            // One number fills both components, so the same line drives either direction. The last
            // step is 199 / 199 = 1, exactly the end.
            list.NormalizedPosition = new Vector2(i / 199f);
            Driver.Frames();
        }
        Assert.StartsWith("i24990@0 i24991@100", Shown(list));
        Assert.Equal(1f, horizontal ? list.NormalizedPosition.X : list.NormalizedPosition.Y);
        // Ten rows fill the box, and between two whole positions an eleventh comes into sight. Far
        // fewer than 25,000 objects are made because rows that leave are bound again.
        Assert.InRange(_made, 11, 12);
    }

    [Fact]
    public void Scrolling_a_long_list_allocates_nothing()
    {
        var list = List(25_000);
        list.BindRow = static _ => { };
        // A rate of 1 keeps the speed. In three seconds the list moves about 9,000 of its
        // 2,500,000 units, so it is still moving when the count ends. The first second comes
        // before the count.
        list.DecelerationRate = 1;
        list.Velocity = new Vector2(0, 3000);
        Driver.Seconds(1);
        var before = GC.GetAllocatedBytesForCurrentThread();
        Driver.Seconds(2);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    [Fact]
    public void A_speed_set_once_carries_to_the_very_end()
    {
        var list = List(25);
        list.DecelerationRate = 1;
        list.Velocity = new Vector2(0, 100);
        // 25 rows are 2,500 long, which leaves 1,500 to scroll, or 15 seconds at 100 a second. The
        // end must therefore come after 14 seconds but within 16.
        Assert.False(Driver.Seconds(14, until: () => list.NormalizedPosition.Y == 1));
        Assert.True(Driver.Seconds(2, until: () => list.NormalizedPosition.Y == 1));
        Assert.Equal(Vector2.Zero, list.Velocity);
        list.ScrollTo(0);
        Assert.Equal(0f, list.NormalizedPosition.Y);
    }

    [Fact]
    public void Changes_keep_what_is_asked_to_stay_on_the_screen()
    {
        var list = List(100);
        list.ScrollTo(50);
        Assert.StartsWith("i50@0 i51@100", Shown(list));

        _items.InsertRange(0, ["new", "new"]);
        // With keepEnd the scroll offset grows by the 200 inserted above, so i50 stays where it
        // was. The next insertion goes without it: the offset stays and the rows move down by 100.
        list.Insert(0, 2, keepEnd: true);
        Assert.StartsWith("i50@0 i51@100", Shown(list));
        _items.Insert(0, "new");
        list.Insert(0, 1);
        Assert.StartsWith("i49@0 i50@100", Shown(list));

        _items.RemoveRange(0, 3);
        list.Remove(0, 3, keepEnd: true);
        Assert.StartsWith("i49@0 i50@100", Shown(list));

        list.ResizeRow(50, 300);
        Assert.StartsWith("i49@0 i50@100 i51@400", Shown(list));
        // Row 50 shrinks by 100 with its lower edge held at 400, so the rows above it move down.
        // i48 may now come first, which is why the text is cut at i49.
        list.ResizeRow(50, 200, keepEnd: true);
        Assert.StartsWith("i49@100 i50@200 i51@400", Shown(list)[Shown(list).IndexOf("i49", StringComparison.Ordinal)..]);

        // Half of the row is set on half of the box: 500 - 50 = 450.
        list.ScrollTo(70, 0.5f, 0.5f);
        Assert.Contains("i70@450", Shown(list));
        list.Reset(3);
        Assert.Equal("i0@0 i1@100 i2@200", Shown(list));
        // Rows no longer needed may remain as inactive children, so only active ones are counted.
        Assert.Equal(3, list.Content!.Host.Children.Count(static c => c.Active));
    }

    [Fact]
    public void Refresh_binds_again_what_is_seen_and_later_what_comes_back()
    {
        var list = List(30);
        // Item 0 is just out of sight here. Refresh binds the ten visible rows at once, and item 0
        // has to be bound afresh only when it comes back.
        list.ScrollTo(1);
        _items[0] = "changed";
        _items[1] = "changed too";
        var bound = _bound;
        list.Refresh();
        Assert.Equal(10, _bound - bound);
        Assert.StartsWith("changed too@0", Shown(list));
        list.ScrollTo(0);
        Assert.StartsWith("changed@0", Shown(list));
    }

    [Fact]
    public void A_press_or_the_focus_never_goes_over_to_another_item()
    {
        var list = List(100);
        var clicked = new List<int>();
        list.MakeRow = _ =>
        {
            var root = new SceneObject().With(new Image());
            var row = new RowHolder(root);
            // ItemIndex is read at the click and not when the row is made, because a row serves
            // several items in its life.
            root.Add(new Button()).Clicked.Add(() => clicked.Add(row.ItemIndex));
            return row;
        };
        // The point is 50 below the top edge, the middle of the first row. Reset keeps item 0
        // there, so the press still ends as a click.
        var point = new Vector2(500, 2510);
        Driver.PressAt(point);
        list.Reset(100);
        Driver.Release(point);
        Assert.Equal([0], clicked);

        Driver.Seconds(0.5);
        Driver.PressAt(point);
        // Another item now lies under the finger, so the release clicks nothing. The later tap
        // clicks item 50 and leaves the focus there, which must not pass to a row shown after
        // scrolling to 80.
        list.ScrollTo(50);
        Driver.Release(point);
        Driver.Seconds(0.5);
        Driver.TapAt(point);
        Assert.Equal([0, 50], clicked);
        list.ScrollTo(80);
        Driver.Press(Key.Enter);
        Assert.Equal([0, 50], clicked);

        // Item tells the list what a row stands for beyond its index. Inserting at 0 gives each
        // old string the next index, so after Reset the same index holds another string and the
        // press must lapse.
        list.BindRow = row => row.Item = _items[row.ItemIndex];
        list.Refresh();
        Driver.Seconds(0.5);
        Driver.PressAt(point);
        _items.Insert(0, "newcomer");
        list.Reset(100);
        Driver.Release(point);
        Assert.Equal([0, 50], clicked);
    }

    [Fact]
    public void Binding_a_row_may_change_the_list()
    {
        var list = List(2);
        var bind = list.BindRow!;
        list.BindRow = row =>
        {
            bind(row);
            // the next page comes at once when the last row is shown
            if (row.ItemIndex != list.Count - 1 || list.Count >= 6) return;
            _items.AddRange(["p" + list.Count, "q" + list.Count]);
            list.Insert(list.Count, 2);
        };
        list.Refresh();
        Assert.Equal("i0@0 i1@100 p2@200 q2@300 p4@400 q4@500", Shown(list));
    }

    [Fact]
    public void Rows_of_several_kinds_and_heights_come_from_their_own_makers()
    {
        var list = List(40);
        // The kind separates rows for reuse, so that a small row is never bound to a large item.
        // Heights of 250, 80 and 80 put item 3 at 410.
        list.KindOf = i => i % 3 == 0 ? 1 : 0;
        list.SizeOf = i => i % 3 == 0 ? 250 : 80;
        list.MakeRow = i =>
        {
            _made++;
            return new RowHolder(new SceneObject { Tag = i % 3 == 0 ? "large" : "small" });
        };
        list.Reset(40);
        // Counting starts after the first fill, so the last check limits what all the scrolling
        // makes in addition.
        _made = 0;
        Assert.StartsWith("i0@0 i1@250 i2@330 i3@410", Shown(list));
        for (var i = 0; i < 40; i++) list.ScrollTo(i);
        Assert.All(list.VisibleRows, static row => Assert.Equal(row.ItemIndex % 3 == 0 ? "large" : "small", row.Root.Tag));
        Assert.InRange(_made, 0, 6);
    }

    [Fact]
    public void A_list_filled_while_hidden_shows_its_rows_when_it_appears_and_follows_its_box()
    {
        var list = List(0);
        list.Host.Active = false;
        _items.AddRange(["a", "b", "c"]);
        list.Reset(3);
        Assert.Equal(0, _made);
        list.Host.Active = true;
        // No frame runs between the activation and this check, so the rows must appear at once.
        Assert.Equal("a@0 b@100 c@200", Shown(list));

        list.Host.Rect.Height = 150;
        Driver.Frames();
        Assert.Equal("a@0 b@100", Shown(list));
        Assert.Equal(1000, list.VisibleRows[0].Root.Rect.Width);
    }

    [Fact]
    public void Rows_can_take_the_height_of_their_content()
    {
        var list = List(20);
        list.FitsRows = true;
        list.MakeRow = _ =>
        {
            var root = new SceneObject("row", new SceneObject("text").With(new LayoutElement()))
                .With(new VerticalLayoutGroup { Padding = new Padding(10) });
            return new RowHolder(root);
        };
        // Row i is 100 * (i + 1) high plus 20 of padding: 120, 220, 320 and so on, which gives the
        // tops 0, 120, 340 and 660.
        list.BindRow = row => row.Root.Children[0].Get<LayoutElement>()!.PreferredHeight = 100 * (row.ItemIndex + 1);
        list.Refresh();
        Assert.Equal([0, 120, 340, 660], list.VisibleRows.Select(static r => 2560 - r.Root.Rect.WorldRect.Top));

        // scrolling back over rows never measured does not move what is being read
        list.Reset(20);
        list.ScrollTo(9);
        Assert.Equal(0, list.VisibleRows[0].Root.Rect.WorldRect.Top - 2560, 1);
        // Half a notch moves the content down by 80. Row 8 comes in above and is measured only
        // now, yet row 9 must lie at exactly 80.
        Driver.Wheel(list.Host, 0.5f);
        Assert.Equal((8, 80f), (list.VisibleRows[0].ItemIndex, 2560 - list.VisibleRows[1].Root.Rect.WorldRect.Top));

        list.NormalizedPosition = Vector2.One;
        Assert.Equal((19, 1560f), (list.VisibleRows[^1].ItemIndex, list.VisibleRows[^1].Root.Rect.WorldRect.Y));
    }

    [Fact]
    public void An_expander_opens_and_closes_its_row_in_steps()
    {
        var list = List(10);
        list.BindRow = static _ => { };
        // The full size is 100 * 3 = 300. SizeWanted receives the sizes on the way and passes them
        // to the list, and its result says whether they are accepted.
        var expander = list.VisibleRows[1].Root.Add(
            new RowExpander { CollapsedSize = 100, ExpandFactor = 3, SizeWanted = size => { list.ResizeRow(1, size); return true; } });
        var told = new List<bool>();
        expander.ExpandedChanged.Add(told.Add);
        expander.Toggle();
        Driver.Seconds(0.1);
        Assert.InRange(list.RowSize(1), 110, 290);
        Driver.Seconds(0.5);
        Assert.Equal(300, list.RowSize(1));
        expander.Toggle();
        Driver.Seconds(0.5);
        Assert.Equal(100, list.RowSize(1));
        Assert.Equal([true, false], told);

        // A refused size leaves the row collapsed, although Toggle was called.
        expander.SizeWanted = static _ => false;
        expander.Toggle();
        Driver.Seconds(0.5);
        Assert.False(expander.Expanded);
    }
}
