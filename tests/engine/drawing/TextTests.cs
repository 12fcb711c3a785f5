/*
 * Checks how text is measured: Preferred(0) gives the width and Preferred(1) the height, without
 * drawing anything. Make builds a text in a box of a given size, and the tests compare its
 * measures with fixed numbers or with those of a second text. The best-fit tests read FittedSize
 * instead.
 */
using Engine.UI;
using Xunit;

namespace Engine.Tests;

public sealed class TextTests : UiTest
{
    private const string Long = "A longer text breaks into lines where its words end";

    private Text Make(string value, float width, float height, int maxLines)
    {
        var text = Box("text", 0, 0, width, height).Add<Text>();
        (text.Value, text.MaxLines) = (value, maxLines);
        return text;
    }

    /// <summary>
    /// One line is 52 high, also when the text is empty, and a MaxLines of 0 sets no limit. The row
    /// with control characters has seven breaks, \r\n counting as one, so 8 * 52 = 416. The figures
    /// with commas break without any blank into four lines, 208.
    /// </summary>
    [Theory]
    [InlineData("One line", 1000, 1, 52)]
    [InlineData("", 1000, 1, 52)]
    [InlineData(Long, 400, 1, 52)]
    [InlineData(Long, 400, 2, 104)]
    [InlineData(Long, 400, 0, 156)]
    [InlineData("1\n2\n3", 400, 0, 156)]
    [InlineData("1\n2\n3", 400, 2, 104)]
    [InlineData("1\v2\f3\u00854\u20285\u20296\r7\r\n8", 1000, 0, 416)]
    [InlineData("1111 1111", 200, 0, 104)]
    [InlineData("100,200,300,400", 150, 0, 208)]
    public void Height_follows_the_lines_that_the_width_leaves(string value, float width, int maxLines, float height) =>
        Assert.Equal(height, Make(value, width, 100, maxLines).Preferred(1));

    /// <summary>
    /// Without WithTags a tag is plain text and its 900 changes nothing. With tags, size 80 raises
    /// the line to 104, while a lone "&lt;" and a size that is no number leave it at 52.
    /// </summary>
    [Theory]
    [InlineData("<size=900>Kim", false, 52)]
    [InlineData("1\n<size=900>Kim", false, 104)]
    [InlineData("small <size=80>large</size>", true, 104)]
    [InlineData("a < b <size=x>", true, 52)]
    public void Tags_count_only_where_the_layout_asks_for_them(string value, bool hasTags, float height)
    {
        var text = Make(value, 1000, 100, 2);
        Assert.Equal(height, (hasTags ? text.WithTags() : text).Preferred(1));
    }

    [Fact]
    public void Figures_have_one_width_tabs_that_of_a_blank_and_tags_none()
    {
        Assert.Equal(Make("111", 0, 0, 1).Preferred(0), Make("888", 0, 0, 1).Preferred(0));
        Assert.Equal(Make("1 8", 0, 0, 1).Preferred(0), Make("1\t8", 0, 0, 1).Preferred(0));
        Assert.Equal(Make("ab", 0, 0, 1).Preferred(0), Make("a<size=40>b</size>", 0, 0, 1).WithTags().Preferred(0));
    }

    [Fact]
    public void A_blank_is_no_wider_after_an_emoji() =>
        Assert.Equal(Make("a 🚀", 0, 0, 1).Preferred(0), Make("🚀 a", 0, 0, 1).Preferred(0));

    /// <summary>
    /// Both texts end at 128 with ample room and at 34 in a width of 50, so these are the limits of
    /// the range. Between them the width of 300 gives 77 and the height of 60 gives 62.
    /// </summary>
    [Theory]
    [InlineData("1:23:45", 2000, 200, 128)]
    [InlineData("1:23:45", 300, 200, 77)]
    [InlineData("1:23:45", 2000, 60, 62)]
    [InlineData("1:23:45", 50, 200, 34)]
    [InlineData("דניאל", 2000, 200, 128)]
    [InlineData("דניאל", 50, 200, 34)]
    public void Best_fit_tells_the_size_it_chose(string value, float width, float height, float expected)
    {
        var text = Make(value, width, height, 1);
        (text.Style, text.BestFit) = (TextStyle.DisplayM, true);
        Assert.InRange(text.FittedSize, expected - 3, expected + 3);

        text.LargestSize = 40;
        Assert.True(text.FittedSize <= 40);
    }

    [Fact]
    public void Best_fit_rather_shrinks_than_splits_a_word()
    {
        // Height and number of lines leave room, so the size is held down by the width that
        // "Scoreboard" needs unbroken.
        var text = Make("Scoreboard of us", 300, 1000, 0);
        (text.Style, text.BestFit) = (TextStyle.DisplayM, true);
        Assert.InRange(text.FittedSize, 40, 60);
    }
}
