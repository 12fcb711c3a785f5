using System;
using System.Numerics;
using Engine;
using Xunit;

namespace Vorbelkantis.Tests.UI.Gallery;

public sealed class FrameworkSampleTests : IDisposable
{
    private readonly TabletDriver _tablet = new();

    public FrameworkSampleTests()
    {
        Driver.Show("Gallery");
        Driver.Tap("Framework");
        Driver.Tap("Open the sample screen");
        Driver.Frames(3);
    }

    private StageDriver Driver => _tablet.Driver;

    public void Dispose() => _tablet.Dispose();

    private void Tap(string text)
    {
        Driver.Tap(text);
        Driver.Seconds(0.5);
    }

    [Fact]
    public void Pop_up_question_and_combo_box_tell_the_screen_their_answer()
    {
        Tap("Open a pop-up");
        Tap("Agree");
        Assert.True(Driver.Shows("The pop-up answered \"agreed\""));
        Tap("Ask a question");
        Tap("Cancel");
        Assert.True(Driver.Shows("You cancelled"));
        Tap("Domination");
        Tap("Elimination");
        Assert.True(Driver.Shows("You chose \"Elimination\""));
        Tap("back");
        Assert.Equal("Gallery", Driver.Stage.Scenes.Current);
    }

    [Theory]
    [InlineData("10,000 rows")]
    [InlineData("Rows of any height")]
    public void A_finger_scrolls_through_the_long_lists(string tab)
    {
        Tap(tab);
        Assert.True(Driver.Shows("Row 1"));
        for (var i = 0; i < 5; i++)
        {
            Driver.Drag(new Vector2(800, 600), new Vector2(800, 1800));
            Driver.Seconds(2);
        }

        Assert.False(Driver.Shows("Row 1"));
        var rows = Driver.Texts().FindAll(text => text.StartsWith("Row ") && text.Length < 9);
        Assert.InRange(rows.Count, 8, 16);
        for (var i = 1; i < rows.Count; i++)
            Assert.Equal(int.Parse(rows[i - 1][4..]) + 1, int.Parse(rows[i][4..]));
    }
}
