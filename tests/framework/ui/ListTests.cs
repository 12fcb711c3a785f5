/*
 * Tests the list with a fixed row height and the dynamic list by scrolling them and reading which
 * rows they show. The test class is the controller of both: when a list asks for a row, it takes a
 * used one from DequeueRow or makes a new one, and Fill notes the index in _asked and counts new
 * rows in _made. Make builds a box 400 wide and 300 high, so three rows of the usual 100 fit.
 * Tests change _count, call InvalidateData or Redraw, and let frames pass before they look.
 */
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Engine;
using Engine.UI;
using Trevano.UI;
using Trevano.UI.Controls;
using Xunit;

namespace Ui;

public class ListTests : StageTest, ITrvListController, ITrvDynamicListController
{
    private readonly List<int> _asked = [];
    private int _count, _made;
    /// <summary>
    /// Gives the height of a row by its index and has to be replaced before the list is made.
    /// GetListRowHeight does not use it and stays at 100, so other heights suit only the dynamic
    /// list.
    /// </summary>
    private System.Func<int, float> _height = _ => 100;

    private sealed class Row : TrvComponent
    {
        public int Index;
    }

    /// <summary>
    /// DequeueRow gives null when no used row is free, and Fill then makes one.
    /// </summary>
    TrvComponent ITrvListController.GetListRow(TrvList list, int rowIndex) => Fill((Row?)list.DequeueRow(), rowIndex);
    float ITrvListController.GetListRowHeight(TrvList list) => 100;
    int ITrvListController.GetListRowCount() => _count;
    Trevano.Core.TrvBehaviour ITrvDynamicListController.GetListRow(TrvDynamicList list, int rowIndex) =>
        Fill((Row?)list.DequeueRow(), rowIndex);
    int ITrvDynamicListController.GetListRowCount() => _count;

    private Row Fill(Row? row, int index)
    {
        _asked.Add(index);
        if (row is null)
        {
            _made++;
            row = SceneObject.OnStage("row").Add<Row>();
            // With the pivot at the top middle, a row's position is that of its upper edge,
            // whatever its height.
            row.Rect.Pivot = new Vector2(0.5f, 1);
        }

        row.Index = index;
        row.Rect.SizeDelta = new Vector2(400, _height(index));
        return row;
    }

    private SceneObject Make()
    {
        var content = new SceneObject("content");
        // Fixes the content to the top of the box, so that a growing Y moves it up and brings
        // later rows into view: 250 hides the first two and a half rows of 100.
        content.Rect.AnchorMin = content.Rect.AnchorMax = content.Rect.Pivot = new Vector2(0.5f, 1);
        content.Rect.AnchoredPosition = Vector2.Zero;
        var list = new SceneObject("list", content).With(new Image()).With(new ScrollView { Content = content.Rect, Vertical = true });
        list.Rect.SizeDelta = new Vector2(400, 300);
        new SceneObject("canvas", list, new SceneObject("input").With(new EventSystem()))
            .With(new Canvas()).SetParent(SceneObject.OnStage("screen"));
        return list;
    }

    private TrvList MakeList(int count)
    {
        _count = count;
        var host = Make();
        var scroll = host.Add(new ScrollRectPageNavigator { NavigationType = NavigationType.Vertical });
        var list = host.Add(new TrvList { Scroll = scroll, ListController = this });
        Driver.Frames();
        list.InvalidateData();
        Driver.Frames();
        return list;
    }

    private TrvDynamicList MakeDynamicList(int count)
    {
        _count = count;
        var host = Make();
        var scroll = host.Add(new DynamicScrollRectPageNavigator());
        var list = host.Add(new TrvDynamicList { Scroll = scroll, ListController = this });
        Driver.Frames(2);
        return list;
    }

    private static string Shown(IEnumerable<Engine.Component> rows) =>
        string.Join(" ", rows.Where(row => row.Host.Active).Select(row => ((Row)row).Index));

    /// <summary>
    /// Empties the record, so each call gives just the rows asked for since the last one.
    /// </summary>
    private string TakeAsked()
    {
        var text = string.Join(" ", _asked);
        _asked.Clear();
        return text;
    }

    [Fact]
    public void A_list_makes_only_the_rows_near_its_page()
    {
        var list = MakeList(20);
        Assert.Equal("0 1 2 3 4", TakeAsked());
        list.Scroll.MoveToPage(7, false);
        list.InvalidateData();
        list.InvalidateData();
        Driver.Frames();
        // Two rows on either side of page 7. The two calls of InvalidateData lead to one round of
        // filling, or the indexes would appear twice.
        Assert.Equal("5 6 7 8 9", TakeAsked());
        list.Scroll.MoveToPage(19, false);
        Driver.Frames();
        Assert.Equal("17 18 19", Shown(list.RowList));
        Assert.Equal(5, _made);

        _count = 2;
        list.InvalidateData();
        Driver.Frames(2);
        Assert.Equal("0 1", Shown(list.RowList));
        Assert.Equal(2, list.RowList.Count);
        // Surplus rows are gone from the stage, not merely hidden, as inactive ones are counted
        // here too.
        Assert.Equal(2, Stage.FindAll<Row>(includeInactive: true).Count);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_list_that_gets_shorter_than_it_is_scrolled_shows_its_last_row(bool isStillScrolling)
    {
        var list = MakeList(20);
        list.Scroll.MoveToPage(19, isStillScrolling);
        Driver.Frames();
        // Page 19 no longer exists, so the list falls back to page 3, with the last row at the top
        // of the box and two rows before it. The same holds while the move to page 19 is still
        // under way.
        _count = 4;
        list.InvalidateData();
        Driver.Seconds(1);
        Assert.Equal("1 2 3", Shown(list.RowList));
        Assert.Equal(list.Rect.WorldRect.Top, list.RowList[2].Rect.WorldRect.Top);
    }

    [Fact]
    public void A_list_places_each_row_at_its_page()
    {
        var list = MakeList(10);
        Assert.Equal(1100, list.Scroll.Rect.Host.Get<ScrollView>()!.Content!.Height);
        Assert.Equal([0f, 100, 200, 300, 400], list.RowList.Select(row => list.Rect.WorldRect.Top - row.Rect.WorldRect.Top));
    }

    [Fact]
    public void A_list_without_a_controller_says_so_once()
    {
        var host = Make();
        var list = host.Add(new TrvList { Scroll = host.Add(new ScrollRectPageNavigator()) });
        list.Redraw();
        Driver.Frames(3);
        Assert.Single(Records, record => record.Record.Contains("Controller for list does not assigned"));
    }

    /// <summary>
    /// The place is rounded to the nearest page, and a half to the even one: 2.5 gives 2 and 3.5
    /// gives 4. Beyond the ends the page is held to 0 or 9.
    /// </summary>
    [Theory]
    [InlineData(250, 2)]
    [InlineData(350, 4)]
    [InlineData(2000, 9)]
    [InlineData(-50, 0)]
    public void The_page_follows_the_place_of_the_content(float position, int page)
    {
        var scroll = MakeList(10).Scroll;
        var content = scroll.Host.Get<ScrollView>()!.Content!;
        content.AnchoredPosition = new Vector2(0, position);
        scroll.ContentOffset = Vector2.Zero;
        Assert.Equal(page, scroll.PageNumber);
    }

    [Fact]
    public void A_drag_ends_on_a_page_some_pages_on()
    {
        var scroll = MakeList(10).Scroll;
        var events = new List<string>();
        scroll.NavigateStart.Add(_ => events.Add("start"));
        scroll.NavigateFinish.Add(_ => events.Add("finish"));
        scroll.MoveToPage(4, false);
        scroll.OnBeginDrag(new PointerData { Position = new Vector2(0, 500) });
        // The pointer goes up by 30, which carries page 4 on to page 6. The page and both events
        // are there at once; the content needs time to arrive at 6 * 100.
        scroll.OnEndDrag(new PointerData { Position = new Vector2(0, 530) });
        Assert.Equal(6, scroll.PageNumber);
        Assert.Equal(["start", "finish"], events);
        Driver.Seconds(0.7);
        Assert.Equal(600, scroll.Host.Get<ScrollView>()!.Content!.AnchoredPosition.Y);

        scroll.MoveToPage(12, false);
        Assert.Equal(9, scroll.PageNumber);
        Driver.Press(Key.Up);
        Driver.Seconds(1);
        Assert.Equal(8, scroll.PageNumber);
        scroll.TotalPages = 0;
        Assert.Equal(-1, scroll.PageNumber);
    }

    /// <summary>
    /// The rows reach from two before the page to two after it. With 100 rows the content is 10100
    /// high: half of 10100 - 300 is 4900, which is page 49 and rows 47 to 51. End stops at 9800,
    /// page 98, so the rows are 96 to 99, as there is no row 100.
    /// </summary>
    [Theory]
    [InlineData("wheel", "14 15 16 17 18")]
    [InlineData("bar", "47 48 49 50 51")]
    [InlineData("PageDown", "1 2 3 4 5")]
    [InlineData("End", "96 97 98 99")]
    [InlineData("Down three times", "1 2 3 4 5")]
    public void The_rows_follow_however_the_list_is_scrolled(string way, string rows)
    {
        var list = MakeList(100);
        if (way == "wheel") Driver.Wheel(list.Host, -10);
        else if (way == "bar") list.Host.Get<ScrollView>()!.NormalizedPosition = new Vector2(0, 0.5f);
        else if (System.Enum.TryParse<Key>(way, out var key)) Driver.Press(key);
        else for (var i = 0; i < 3; i++) Driver.Press(Key.Down);
        Driver.Seconds(1);
        Assert.Equal(rows, Shown(list.RowList));
    }

    [Fact]
    public void Keys_move_no_list_that_is_covered()
    {
        var list = MakeList(100);
        Stage.Add(Kit.PopUp(Kit.Glass()));
        foreach (var key in new[] { Key.Down, Key.PageDown, Key.End }) Driver.Press(key);
        Driver.Seconds(1);
        Assert.Equal(0, list.Scroll.PageNumber);
    }

    [Fact]
    public void A_finger_moves_the_list_and_its_rows_follow()
    {
        var list = MakeList(100);
        Driver.Drag(list.Host, new Vector2(0, 140), 20);
        Driver.Seconds(1);
        Assert.Equal(8, list.Scroll.PageNumber);
        Assert.Equal("6 7 8 9 10", Shown(list.RowList));
    }

    [Fact]
    public void A_dynamic_list_makes_the_rows_from_its_page_on()
    {
        var list = MakeDynamicList(4);
        Assert.Equal("0 1 2 3", TakeAsked());
        list.Scroll.Host.Get<ScrollView>()!.Content!.AnchoredPosition = new Vector2(0, 250);
        list.Scroll.Host.Get<ScrollView>()!.ValueChanged.Raise(Vector2.Zero);
        Driver.Frames();
        Assert.Equal("2 3", TakeAsked());
        // A content moved by 250 begins inside row 2, so rows 0 and 1 turn inactive but stay in
        // RowList.
        Assert.Equal(("2 3", 4), (Shown(list.RowList), list.RowList.Count));

        list.ListController = this;
        Driver.Frames();
        Assert.Equal("", TakeAsked());

        _count = 3;
        list.Redraw();
        Driver.Frames(2);
        Assert.Equal(3, list.RowList.Count);
        Assert.Equal(4, _made);
    }

    [Fact]
    public void Rows_of_a_dynamic_list_stand_below_each_other_wherever_it_is_scrolled()
    {
        // Heights run 60, 80, 100, 120 and repeat, so no single height would place the rows
        // correctly.
        _height = index => 60 + 20 * (index % 4);
        var list = MakeDynamicList(10_000);
        list.MoveToPage(5001);
        Driver.Frames(2);
        // MoveToPage(5001) brings the row with index 5000 to the top edge. CurrentPage is then
        // 4999, because the row before it ends at that very edge, and that row is shown as well.
        Assert.Equal(5000, list.CurrentPage + 1);
        Assert.InRange(_made, 6, 12);
        Assert.Equal("4999 5000 5001 5002 5003 5004", Shown(list.RowList));

        var rows = list.RowList.Where(row => row.Host.Active).Select(row => row.Rect.WorldRect).ToArray();
        for (var i = 1; i < rows.Length; i++)
            Assert.Equal(rows[i - 1].Y, rows[i].Top, 0.5f);
        list.MoveToPage(10_000);
        Driver.Frames();
        Assert.EndsWith("9998 9999", Shown(list.RowList));
        list.MoveToPage(5001);
        Driver.Frames();
        rows = list.RowList.Where(row => row.Host.Active).Select(row => row.Rect.WorldRect).ToArray();

        // the page ends exactly where the box begins: a place between two pages belongs to the first
        Assert.Equal(list.Rect.WorldRect.Top, rows[1].Top, 0.5f);
    }

    [Fact]
    public void A_dynamic_list_that_runs_back_is_filled_up_to_its_edge_in_every_frame()
    {
        var list = MakeDynamicList(100);
        list.MoveToPage(90);
        Driver.Frames(2);
        // At sixty frames a second this is up to 50 units, half a row, backwards in each frame. A
        // row that came a frame late could leave a gap at the top.
        list.Host.Get<ScrollView>()!.Velocity = new Vector2(0, -3000);
        for (var frame = 0; frame < 60; frame++)
        {
            Driver.Frames();
            Assert.True(list.RowList.First(static row => row.Host.Active).Rect.WorldRect.Top >= list.Rect.WorldRect.Top, $"frame {frame}");
        }
    }

    [Fact]
    public void A_dynamic_list_shorter_than_its_box_stays_at_the_top()
    {
        var list = MakeDynamicList(2);
        list.MoveToPage(0);
        Driver.Frames(2);
        Assert.Equal(list.Rect.WorldRect.Top, list.RowList.First().Rect.WorldRect.Top, 0.5f);
    }

    [Fact]
    public void A_dynamic_list_can_jump_to_rows_it_has_never_seen()
    {
        var list = MakeDynamicList(10_000);
        // A Y of 1 is the lower end here: the last row must end at the lower edge of the box,
        // although the thousands of rows before it were never filled.
        list.Host.Get<ScrollView>()!.NormalizedPosition = Vector2.One;
        Driver.Frames(2);
        Assert.Equal("9996 9997 9998 9999", Shown(list.RowList));
        Assert.Equal(list.Rect.WorldRect.Y, list.RowList.First(row => row.Host.Active && ((Row)row).Index == 9999).Rect.WorldRect.Y, 0.5f);
    }

    [Fact]
    public void A_dynamic_list_scrolled_down_shows_its_rows_again_after_it_was_empty()
    {
        var list = MakeDynamicList(20);
        list.MoveToPage(15);
        Driver.Frames();
        // Emptying the list also drops the scrolled place: with 20 rows again it starts at row 0,
        // not near 15.
        foreach (var (count, rows) in new[] { (0, ""), (20, "0 1 2 3 4 5") })
        {
            _count = count;
            list.InvalidateData();
            Driver.Frames(2);
            Assert.Equal(rows, Shown(list.RowList));
        }

        // A filled list is quiet: frames without a change ask for no row.
        TakeAsked();
        Driver.Frames(2);
        Assert.Equal("", TakeAsked());
    }

    [Fact]
    public void A_slow_scroll_runs_on_to_the_next_page()
    {
        var list = MakeDynamicList(20);
        var view = list.Host.Get<ScrollView>()!;
        list.Scroll.OnEndDrag(new PointerData());
        view.Velocity = new Vector2(0, 300);
        Driver.Seconds(2);
        Assert.Equal(1, list.Scroll.PageNumber);
        // The scroll stops at or a little past 100, where page 1 begins; at an undiminished 300 a
        // second it would have come to 600.
        Assert.InRange(view.Content!.AnchoredPosition.Y, 100, 115);
    }
}
