/*
 * Pins down how Kit's grids, tiles and sides place their parts, and where a list ends above a
 * bottom bar. Places parents a grid to Root at 1000 by 430, runs frames and joins the children's
 * places as "x y width height". The orientation is set before those frames.
 */
using System.Linq;
using Engine.UI;
using Xunit;
using static Engine.UI.Kit;

namespace Engine.Tests;

public sealed class KitLayoutTests : UiTest
{
    /// <summary>The places of some tiles 100 high in a grid 1000 wide with gaps of 10.</summary>
    private string Places(SceneObject grid, bool isLandscape = false)
    {
        Driver.Stage.Screen.DeviceIsLandscape = isLandscape;
        grid.SetParent(Root);
        grid.Rect.SizeDelta = new(1000, 430);
        Driver.Frames();
        return string.Join(", ", grid.Children.Select(Place));
    }

    private static SceneObject Part(float fill = 0) => new SceneObject("part").High(100).FillHeight(fill);

    /// <summary>
    /// Two columns share 1000 less one gap, 495 each. The part across two finds only one column
    /// free on its line and starts the next, 110 lower.
    /// </summary>
    [Fact]
    public void Columns_are_equal_and_a_wide_part_takes_several() =>
        Assert.Equal("0 0 495 100, 505 0 495 100, 0 110 1000 100, 0 220 495 100",
            Places(Grid(2, 10, Part(), Part(), Part().Across(2), Part())));

    /// <summary>
    /// The lines need 100 + 10 + 100 of 430, and the spare 220 goes to the line whose parts fill.
    /// </summary>
    [Fact]
    public void Tiles_fill_their_last_line_and_share_spare_height() =>
        Assert.Equal("0 0 495 320, 505 0 495 320, 0 330 1000 100", Places(Tiles(2, 0, 10, Part(1), Part(1), Part())));

    /// <summary>
    /// Four columns are (1000 - 30) / 4 = 242.5 wide, and two with their gap make 495.
    /// </summary>
    [Fact]
    public void Landscape_has_columns_of_its_own() =>
        Assert.Equal("0 0 242.5 100, 252.5 0 242.5 100, 505 0 495 100",
            Places(Tiles(2, 4, 10, Part(), Part(), Part().Across(1, 2)), isLandscape: true));

    [Theory]
    [InlineData(false, "0 0 1000 100, 0 110 1000 100")]
    [InlineData(true, "0 0 495 100, 505 0 495 100")]
    public void Sides_stand_below_each_other_in_portrait_only(bool isLandscape, string expected) =>
        Assert.Equal(expected, Places(Sides(10, Part(), Part()), isLandscape));

    [Fact]
    public void A_list_runs_on_to_the_bottom_bar_also_below_a_cover()
    {
        var (list, bar) = (List(100), BottomBar());
        Driver.Stage.Add(Screen(Layers(list, new SceneObject("cover").Over()).FillHeight(), bar));
        Driver.Frames(2);

        Assert.Equal(bar.Rect.WorldRect.Top, list.Rect.WorldRect.Y);
    }
}
