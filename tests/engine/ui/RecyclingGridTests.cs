/*
 * Checks how a recycling grid splits items into lines, and how it takes line heights from their
 * content. Grid sets the content and the callbacks first and calls ResetCells last, since that
 * call fills the lines through them. Cells then runs a frame and writes each visible line as its
 * distance from the top followed by its cells.
 */
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Engine.UI;
using Xunit;

namespace Engine.Tests;

public sealed class RecyclingGridTests : UiTest
{
    private RecyclingGrid Grid(int cells)
    {
        var box = Box("grid", 0, 0, 1000, 1000);
        var grid = box.Add(new RecyclingGrid { CellSize = new Vector2(300, 200), CellSpacing = 20, Spacing = 10 });
        grid.Content = new SceneObject("content").Rect;
        grid.Content.Host.SetParent(box);
        grid.Content.Stretch();
        grid.MakeCell = static () => new CellHolder(new SceneObject());
        grid.BindCell = static cell => cell.Root.Name = "c" + cell.ItemIndex;
        grid.ResetCells(cells);
        return grid;
    }

    private string Cells(RecyclingGrid grid)
    {
        Driver.Frames();
        // World y grows upwards on a screen 2560 high, so 2560 less the top edge is the distance
        // from the top.
        return string.Join(" | ", grid.VisibleRows.Cast<CellRowHolder>().Select(static line =>
            $"{2560 - line.Root.Rect.WorldRect.Top:0}: " + string.Join(" ",
                Enumerable.Range(0, line.CellCount).Select(i => $"{line.Cell(i).Root.Name}@{line.Cell(i).Root.Rect.WorldRect.X:0}"))));
    }

    [Fact]
    public void Cells_fill_lines_of_as_many_as_the_width_or_the_limit_allows()
    {
        var grid = Grid(5);
        // Three cells need 3 * 300 + 2 * 20 = 940 of 1000, and a fourth would need 1260.
        Assert.Equal(3, grid.CellsPerLine);
        Assert.Equal("0: c0@0 c1@320 c2@640 | 210: c3@0 c4@320", Cells(grid));

        grid.MostCellsPerLine = 2;
        Assert.Equal("0: c0@0 c1@320 | 210: c2@0 c3@320 | 420: c4@0", Cells(grid));

        // A limit of 0 means no limit. At a width of 1300 four cells fit, and the change from
        // three to four is told once.
        grid.MostCellsPerLine = 0;
        var told = 0;
        grid.CellsPerLineChanged += () => told++;
        grid.Host.Rect.Width = 1300;
        Assert.Equal("0: c0@0 c1@320 c2@640 c3@960 | 210: c4@0", Cells(grid));
        Assert.Equal(1, told);
    }

    [Fact]
    public void A_line_whose_cells_stay_out_of_the_layout_is_as_high_as_the_rest_of_it()
    {
        var grid = Grid(0);
        var lines = new List<int>();
        grid.MakeLine = static () =>
        {
            var (header, cells) = (new SceneObject("header").With(new LayoutElement { PreferredHeight = 50 }), new SceneObject("cells"));
            return new CellRowHolder(new SceneObject("line", header, cells).With(new VerticalLayoutGroup()), cells);
        };
        grid.BindCell = static cell =>
        {
            cell.Root.Name = "c" + cell.ItemIndex;
            // The first line's cells stay out of the layout, so only its header of 50 counts and
            // the next line starts at 60. That one is 50 + 200 high, which puts the third at 320.
            cell.Root.Get<LayoutElement>()!.IgnoreLayout = cell.ItemIndex < 3;
        };
        // The first cell must already carry its item when the line is bound, because its ItemIndex
        // is read here.
        grid.BindLine = line => lines.Add(line.Cell(0).ItemIndex);
        grid.ResetCells(9);
        Driver.Frames();
        Assert.Equal([0, 60, 320], grid.VisibleRows.Select(static r => 2560 - r.Root.Rect.WorldRect.Top));
        Assert.Equal([0, 3, 6], lines);
    }
}
