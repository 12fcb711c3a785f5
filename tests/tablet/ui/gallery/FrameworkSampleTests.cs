/*
 * Tries the framework's sample screen in the gallery by tapping and dragging: pop-up, question,
 * combo box and the long lists. The constructor walks to the screen before each test case, and
 * every step is judged by the texts that are visible afterwards.
 */
using System.Numerics;
using Xunit;

namespace Vorbelkantis.Tests.UI.Gallery;

public sealed class FrameworkSampleTests : ScriptedTest
{
    public FrameworkSampleTests()
    {
        Driver.Show("Gallery");
        Tap("Framework");
        Tap("Open the sample screen");
    }

    [Fact]
    public void Pop_up_question_and_combo_box_tell_the_screen_their_answer()
    {
        Tap("Open a pop-up");
        Tap("Agree");
        Assert.True(Shows("The pop-up answered \"agreed\""));
        Tap("Ask a question");
        Tap("Cancel");
        Assert.True(Shows("You cancelled"));
        // The combo box shows its current value, so tapping "Domination" opens it and tapping
        // "Elimination" chooses.
        Tap("Domination");
        Tap("Elimination");
        Assert.True(Shows("You chose \"Elimination\""));
        Tap("back");
        Assert.Equal("Gallery", Driver.Stage.Scenes.Current);
    }

    [Theory]
    [InlineData("10,000 rows")]
    [InlineData("Rows of any height")]
    public void A_finger_scrolls_through_the_long_lists(string tab)
    {
        Tap(tab);
        Assert.True(Shows("Row 1"));
        for (var i = 0; i < 5; i++)
        {
            Driver.Drag(new Vector2(800, 600), new Vector2(800, 1800));
            // Two seconds let the list run out after the finger is lifted, before the next drag
            // begins.
            Driver.Seconds(2);
        }

        Assert.False(Shows("Row 1"));
        // The length limit keeps row titles up to "Row 9999" and drops longer texts that begin the
        // same way.
        var rows = Driver.Texts().FindAll(text => text.StartsWith("Row ") && text.Length < 9);
        // Only about a screenful of rows may exist, however long the list is.
        Assert.InRange(rows.Count, 8, 16);
        // Neighbouring titles must count up by one, as "Row 12" then "Row 13"; a recycled row with
        // old content would break the chain.
        for (var i = 1; i < rows.Count; i++)
            Assert.Equal(int.Parse(rows[i - 1][4..]) + 1, int.Parse(rows[i][4..]));
    }
}
