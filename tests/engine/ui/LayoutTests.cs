/*
 * Checks how layout groups, fitters and custom size sources place children, and that an unchanged
 * layout costs no work. Tests build a box with Group, fill it through Child and read the result
 * through Places, which runs a frame first so that pending changes take effect. Several tests then
 * change one property and read again, so their later numbers depend on the earlier steps. The
 * nested components stand for content whose size depends on its width, fails to be told, or is
 * worked out by the row itself.
 */
using System;
using System.Linq;
using System.Numerics;
using Engine.UI;
using Xunit;

namespace Engine.Tests;

public sealed class LayoutTests : UiTest
{
    private SceneObject Group(LayoutGroup group, float width = 1000, float height = 600)
    {
        var box = Box("group", 0, 0, width, height);
        box.Add(group);
        return box;
    }

    /// <summary>
    /// One number serves both axes, so a preferred size of 100 asks for a square of 100 by 100.
    /// </summary>
    private static SceneObject Child(SceneObject parent, float preferred, float minimum = -1, float flexible = -1)
    {
        var child = new SceneObject("child");
        child.SetParent(parent);
        child.Add(new LayoutElement
        {
            PreferredWidth = preferred,
            PreferredHeight = preferred,
            MinWidth = minimum,
            MinHeight = minimum,
            FlexibleWidth = flexible,
            FlexibleHeight = flexible,
        });
        return child;
    }

    private string Places(SceneObject group)
    {
        Driver.Frames();
        return string.Join(" | ", group.Children.Select(Place));
    }

    [Fact]
    public void Lines_give_wished_sizes_share_the_rest_and_take_back_down_to_the_minimum()
    {
        // The second child starts at 230: padding 10, the first width 200 and spacing 20.
        var row = Group(new HorizontalLayoutGroup { Spacing = 20, Padding = new Padding(10) });
        Child(row, 200);
        var second = Child(row, 300);
        Assert.Equal("10 10 200 200 | 230 10 300 300", Places(row));

        // Padding, spacing and wishes use 540 of 1000, and the only flexible child takes the other
        // 460, growing from 300 to 760.
        second.Get<LayoutElement>()!.FlexibleWidth = 1;
        Assert.Equal("10 10 200 200 | 230 10 760 300", Places(row));

        // 100 left for wishes of 500
        row.Rect.Width = 140;
        // The 100 is split in the ratio of the wishes, 200 to 300, giving 40 and 60. Heights are
        // not squeezed, because the group is still 600 high.
        Assert.Equal("10 10 40 200 | 70 10 60 300", Places(row));

        // Both children are centred across 1000, at 450 and 400. Together they are 300 high, so
        // bottom alignment starts them at 600 - 300.
        var column = Group(new VerticalLayoutGroup { Alignment = TextAlignment.Center, VerticalAlignment = VerticalAlignment.Bottom });
        Child(column, 100);
        Child(column, 200);
        Assert.Equal("450 300 100 100 | 400 400 200 200", Places(column));
    }

    [Fact]
    public void A_text_that_keeps_its_width_lets_the_one_beside_it_give_way()
    {
        var row = Group(new HorizontalLayoutGroup(), width: 100);
        var (name, level) = (new Text { Value = "Featherstonehaugh" }, new Text { Value = "27", KeepsWidth = true });
        foreach (var text in new[] { name, level }) new SceneObject("text").With(text).SetParent(row);
        Driver.Frames();
        Assert.Equal(level.Preferred(0), level.Rect.Size.X);
        Assert.Equal(100 - level.Preferred(0), name.Rect.Size.X);
    }

    [Fact]
    public void A_line_leaves_children_their_own_size_where_it_does_not_control_it()
    {
        // With control off, the size comes from the child's own Rect. Neither the preferred 500
        // nor ExpandHeight may change it, but the row still sets the positions.
        var row = Group(new HorizontalLayoutGroup { ControlWidth = false, ControlHeight = false, ExpandHeight = true });
        var child = Child(row, 500);
        child.Rect.SizeDelta = new Vector2(70, 80);
        Assert.Equal("0 0 70 80", Places(row));

        child.Rect.Width = 90;
        Child(row, 500).Rect.SizeDelta = new Vector2(10);
        Assert.Equal("0 0 90 80 | 90 0 10 10", Places(row));
    }

    [Fact]
    public void A_group_follows_children_that_come_go_hide_change_order_or_leave_the_layout()
    {
        var column = Group(new VerticalLayoutGroup());
        var (a, b, c) = (Child(column, 100), Child(column, 50), Child(column, 10));
        a.Active = false;
        Driver.Frames();
        Assert.Equal("0 0 50 50", Place(b));

        a.Active = true;
        // Moving to the front makes a the last child, so it comes after b and c, at 50 + 10 = 60.
        a.MoveToFront();
        Driver.Frames();
        Assert.Equal("0 60 100 100", Place(a));

        b.Destroy();
        Driver.Frames(2);
        Assert.Equal("0 0 10 10", Place(c));

        // An ignored child keeps the place it last had. With a moved to Root, d is the only child
        // the column arranges, so d and c both start at 0.
        c.Get<LayoutElement>()!.IgnoreLayout = true;
        a.SetParent(Root);
        var d = Child(column, 30);
        Driver.Frames();
        Assert.Equal("0 0 30 30", Place(d));
        Assert.Equal("0 0 10 10", Place(c));
    }

    [Fact]
    public void A_grid_fills_lines_with_as_many_cells_as_fit_or_shares_its_width()
    {
        // Three cells and two gaps need 3 * 300 + 2 * 40 = 980, exactly the width of the box, so
        // the fourth cell opens a second line.
        var grid = new GridLayoutGroup { CellSize = new Vector2(300, 100), Spacing = new Vector2(40, 10) };
        var box = Group(grid, 980);
        for (var i = 0; i < 4; i++) Child(box, 1);
        Assert.Equal("0 0 300 100 | 340 0 300 100 | 680 0 300 100 | 0 110 300 100", Places(box));

        // With a cell width of 0 the fixed columns share the width: (980 - 40) / 2 = 470.
        grid.Columns = 2;
        grid.CellSize = new Vector2(0, 50);
        Assert.Equal("0 0 470 50 | 510 0 470 50 | 0 60 470 50 | 510 60 470 50", Places(box));
    }

    [Fact]
    public void Fitters_follow_their_content_and_their_parent()
    {
        // The list shrinks from 600 to what it holds, 100 + 10 + 40 = 150 high, and is as wide as
        // its widest child. The 40 comes up through the inner row.
        var list = Group(new VerticalLayoutGroup { Spacing = 10 });
        list.Add(new ContentSizeFitter { FitWidth = true });
        Child(list, 100);
        var inner = new SceneObject("inner");
        inner.SetParent(list);
        inner.Add(new HorizontalLayoutGroup());
        var deep = Child(inner, 40);
        Driver.Frames();
        Assert.Equal("0 0 100 150", Place(list));

        deep.Get<LayoutElement>()!.PreferredHeight = 90;
        deep.Get<LayoutElement>()!.PreferredWidth = 240;
        // Forcing the layout brings a change two levels down into the outer list without a frame:
        // 100 + 10 + 90 = 200 high and 240 wide.
        Canvas.ForceLayout();
        Assert.Equal("0 0 240 200", Place(list));

        var frame = Box("frame", 0, 0, 400, 200);
        var picture = new SceneObject("picture");
        picture.SetParent(frame);
        var fitter = picture.Add(new AspectRatioFitter { Ratio = 1 });
        Driver.Frames();
        Assert.Equal("100 0 200 200", Place(picture));
        // Fitting inside 400 by 200 gave a square of 200. Enveloping covers the frame instead, so
        // the width of 500 sets the side and the square sticks out by 150 above and below.
        fitter.Envelope = true;
        frame.Rect.Width = 500;
        Driver.Frames();
        Assert.Equal("0 -150 500 500", Place(picture));
    }

    /// <summary>Wants a height that follows from its width, as wrapped text does.</summary>
    private sealed class Wrapped : Component, ILayoutSizes
    {
        public int Asked { get; private set; }
        public float Minimum(int axis) => -1;
        /// <summary>
        /// The height is worked out from the Rect's width at the moment of asking, so it is right
        /// only if widths are settled before heights: 500 wide gives 200, 250 wide gives 400. Asked
        /// counts the questions for both axes.
        /// </summary>
        public float Preferred(int axis) { Asked++; return axis == 0 ? 1000 : 100_000 / Rect.Width; }
        public float Flexible(int axis) => -1;
    }

    [Fact]
    public void Heights_follow_widths_and_only_what_changed_is_asked_again()
    {
        var column = Group(new VerticalLayoutGroup(), width: 500);
        var text = new SceneObject("text");
        var wrapped = text.Add(new Wrapped());
        text.SetParent(column);
        var below = new SceneObject("below").With(new HorizontalLayoutGroup());
        below.SetParent(column);
        var label = Child(below, 10);
        Assert.Equal("0 0 500 200 | 0 200 10 10", Places(column));

        column.Rect.Width = 250;
        Assert.Equal("0 0 250 400 | 0 400 10 10", Places(column));

        // Ten frames without a change must not ask for a size again, and after Drawn a quiet frame
        // must not call for drawing.
        var asked = wrapped.Asked;
        Driver.Frames(10);
        Assert.Equal(asked, wrapped.Asked);
        Driver.Stage.Drawn();
        Driver.Frames();
        Assert.False(Driver.Stage.NeedsDrawing);

        label.Get<LayoutElement>()!.PreferredHeight = 20;
        // Rebuild is given the changed label, yet the row around it must grow from 10 to 20 at
        // once, with no frame in between.
        Driver.Stage.Layout.Rebuild(label.Rect);
        Assert.Equal("0 400 10 20", Place(below));
    }

    private sealed class Broken : Component, ILayoutSizes
    {
        public float Minimum(int axis) => -1;
        public float Preferred(int axis) => throw new InvalidOperationException("no size");
        public float Flexible(int axis) => -1;
    }

    [Fact]
    public void A_part_that_fails_to_tell_its_size_keeps_nothing_else_from_its_place()
    {
        var broken = Box("broken", 0, 0, 100, 100).With(new ContentSizeFitter()).Add(new Broken());
        var row = Group(new HorizontalLayoutGroup());
        Child(row, 200);
        Assert.Equal("0 0 200 200", Places(row));
        // The exception from Preferred ends up in the log and not in the caller of Frames, so the
        // test has to announce it as expected.
        Log.Expect("no size");
        // Only the component is destroyed. Its host lives on, and the fitter there takes the
        // height of 30 from the new element and leaves the width at 100.
        broken.Destroy();
        broken.Host.Add(new LayoutElement { PreferredHeight = 30 });
        Driver.Frames(2);
        Assert.Equal("0 0 100 30", Place(broken.Host));
    }

    /// <summary>Sizes its plates itself while there are few and lets the row do it when there are many.</summary>
    private sealed class PlateRow : HorizontalLayoutGroup
    {
        /// <summary>
        /// The choice is made on the width axis alone, and ControlWidth then holds for the height
        /// axis too. The base computation runs again at the end because the plate widths and
        /// ControlWidth it counts with may just have changed. In a row of 300, two plates keep 250
        /// each and overflow, while three get 100 each.
        /// </summary>
        protected override void ComputeSizes(int axis)
        {
            base.ComputeSizes(axis);
            if (axis == 1) return;
            ControlWidth = Members.Count > 2;
            if (ControlWidth) Arrange(0);
            else foreach (var plate in Members) plate.Width = LayoutSizes.Preferred(plate, 0);
            base.ComputeSizes(axis);
        }
    }

    [Fact]
    public void A_row_with_its_own_computation_settles_and_stays()
    {
        var row = Group(new PlateRow(), width: 300);
        Child(row, 250);
        Child(row, 250);
        Assert.Equal("0 0 250 250 | 250 0 250 250", Places(row));
        Child(row, 250);
        var places = Places(row);
        Assert.Equal("0 0 100 250 | 100 0 100 250 | 200 0 100 250", places);
        // A second rebuild starts from the ControlWidth and widths the first one left behind. It
        // must come to the same places and log nothing.
        Driver.Stage.Layout.Rebuild(row.Rect);
        Assert.Equal(places, Places(row));
        Assert.Empty(Log.Records);
    }

    [Fact]
    public void The_canvas_and_what_is_stretched_in_it_follow_the_screen()
    {
        var panel = new SceneObject("panel");
        panel.SetParent(Root);
        // The insets are left, top, right and bottom. In portrait the width is 1600 - 10 - 30 =
        // 1560, in landscape 2560 - 40 = 2520 by 1600 - 60 = 1540.
        panel.Rect.Stretch(10, 20, 30, 40);
        panel.Add(new HorizontalLayoutGroup { ExpandWidth = true });
        var child = Child(panel, 100);
        Driver.Frames();
        Assert.Equal("0 0 1560 100", Place(child));

        Driver.Stage.Screen.Orientation = ScreenOrientation.LandscapeLeft;
        Driver.Frames();
        Assert.Equal("10 20 2520 1540", Place(panel));
        Assert.Equal("0 0 2520 100", Place(child));
    }

    [Fact]
    public void A_resting_screen_allocates_nothing()
    {
        var column = Group(new VerticalLayoutGroup());
        for (var i = 0; i < 20; i++) Child(column, 10);
        // These frames let the layout settle, so that the count covers only frames in which
        // nothing changes.
        Driver.Frames(5);
        var before = GC.GetAllocatedBytesForCurrentThread();
        Driver.Frames(60);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }
}
