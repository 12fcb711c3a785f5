/*
 * Tests the elements that a component draws and queries anew in HandleGui: a button, a text field
 * and a scroll view. Tools writes their results into the fields of the test, while a normal button
 * beneath counts the touches that get past them. Gui rectangles count y from the top and Driver
 * from the bottom, so TapAt converts.
 */
using System.Numerics;
using Engine.UI;
using Xunit;

namespace Engine.Tests;

public sealed class GuiTests : StageTest
{
    private int _clicks, _clicksBelow;
    private string _text = "ab";
    private Vector2 _position;

    public GuiTests()
    {
        var below = Kit.Primary("below").Over();
        below.Clicked.Add(() => _clicksBelow++);
        Driver.Stage.Add(new SceneObject("screen", below).With(new Canvas()).With(new EventSystem()));
        SceneObject.OnStage("tools").Add(new Tools(this));
        Driver.Frames(2);
    }

    private sealed class Tools(GuiTests test) : Component
    {
        protected override void HandleGui()
        {
            // The call draws the button and returns true when it was clicked. The button "last"
            // adds 10 instead, so the sum tells the two apart.
            if (Gui.Button(new Rect(0, 0, 100, 50), "...")) test._clicks++;
            test._text = Gui.TextField(new Rect(0, 100, 400, 50), test._text);
            // Content 300 high in a window of 100 can scroll by 200 at most. The state is passed
            // in and stored again on each call, here as for the text field.
            test._position = Gui.ScrollView(new Rect(0, 200, 400, 100), test._position, new Vector2(400, 300), () =>
            {
                if (Gui.Button(new Rect(0, 250, 400, 50), "last")) test._clicks += 10;
            });
        }
    }

    /// <summary>Counted from the upper left corner.</summary>
    private void TapAt(float x, float y) => Driver.TapAt(new Vector2(x, Driver.Stage.Screen.CanvasSize.Y - y));

    [Fact]
    public void Its_elements_answer_while_the_screen_is_blocked_and_keep_touches_from_what_lies_below()
    {
        TapAt(50, 25);
        Assert.Equal((1, 0), (_clicks, _clicksBelow));
        TapAt(800, 800);
        Assert.Equal((1, 1), (_clicks, _clicksBelow));
        // With the event system off normal controls get no touch, but these elements still answer.
        EventSystem.Current!.Enabled = false;
        TapAt(50, 25);
        Assert.Equal((2, 1), (_clicks, _clicksBelow));
    }

    [Fact]
    public void A_field_takes_typed_text_until_something_else_is_touched()
    {
        TapAt(50, 125);
        Driver.Type("c");
        Driver.Press(Key.Home);
        Driver.Press(Key.Delete);
        TapAt(800, 800);
        Driver.Type("d");
        // "ab" becomes "abc", Delete at the start leaves "bc", and the "d" is lost because the tap
        // elsewhere took the focus away.
        Assert.Equal("bc", _text);
    }

    [Fact]
    public void Content_scrolls_and_is_touched_only_where_it_is_seen()
    {
        // Unscrolled, "last" would lie at 450 to 500, outside the window that ends at 300, so it
        // must not answer there.
        TapAt(50, 475);
        Assert.Equal(0, _clicks);
        var middle = new Vector2(200, Driver.Stage.Screen.CanvasSize.Y - 250);
        // Dragging up by 500 stops at the limit of 200; dragging back down by 40 gives 160.
        Driver.Drag(middle, middle + new Vector2(0, 500));
        Assert.Equal(new Vector2(0, 200), _position);
        Driver.Drag(middle, middle - new Vector2(0, 40));
        Assert.Equal(new Vector2(0, 160), _position);
        Driver.Stage.Input.Push(new WheelTurned(middle, new Vector2(0, -20)));
        Driver.Frames(2);
        Assert.Equal(new Vector2(0, 200), _position);
        // Scrolled by 200, "last" lies at 250 to 300 and can be touched.
        TapAt(50, 275);
        Assert.Equal(10, _clicks);
    }
}
