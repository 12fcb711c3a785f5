/*
 * Checks that a tap on something which has only just come under the finger is ignored, unless the
 * user's own key press brought it there. Each test starts with a column of an empty notice and the
 * keys "above" and "key". Change makes or takes back one alteration, Driver lets time pass and
 * taps, and every key appends its name to _clicks, which thus tells who took a tap and how often.
 */
using System.Numerics;
using Engine.UI;
using Xunit;

namespace Engine.Tests;

/// <summary>What comes under the finger by itself takes a press only once it can have been seen.</summary>
public sealed class SurpriseTests : UiTest
{
    /// <summary>
    /// The column hangs from the top of a canvas 2560 high, with y counted upwards. While the
    /// notice has no height, "key" reaches from 100 to 200 below the top, so this point is its
    /// middle.
    /// </summary>
    private static readonly Vector2 Spot = new(100, 2560 - 150);

    private readonly SceneObject _popUp = new SceneObject("pop-up").With(new Canvas { HasOwnSorting = true }).With(new Image());
    private readonly LayoutElement _notice;
    private readonly Button _key;
    private string _clicks = "";

    public SurpriseTests()
    {
        var column = Box("column", 0, 0, 200, 1000).With(new VerticalLayoutGroup { ExpandWidth = true });
        _notice = new SceneObject("notice").Add(new LayoutElement());
        _notice.Host.SetParent(column);
        Key("above", column);
        _key = Key("key", column);
        _popUp.Active = false;
        Driver.Stage.Add(_popUp);
    }

    [Theory]
    [InlineData("comes", "key")]
    [InlineData("gets another label", "key")]
    [InlineData("stands for another", "key")]
    [InlineData("is pushed away", "above")]
    [InlineData("is uncovered", "key")]
    public void A_press_has_to_be_late_enough_unless_the_change_comes_of_an_own_key(string change, string target)
    {
        Change(change, isDone: false);
        Driver.Seconds(2);
        Change(change, isDone: true);
        Driver.Seconds(0.2);
        // Some 0.2 seconds after the change the tap is still swallowed; after another 0.2 the same
        // tap counts.
        Driver.TapAt(Spot);
        Assert.Equal("", _clicks);

        Driver.Seconds(0.2);
        Driver.TapAt(Spot);
        Assert.Equal(target, _clicks);

        Change(change, isDone: false);
        Driver.Seconds(2);
        // A press right before the change makes it expected, so the tap needs no wait. The type is
        // written with its namespace because the method Key hides it in this class.
        Driver.Press(Engine.Key.Other);
        Change(change, isDone: true);
        Driver.Frames();
        Driver.TapAt(Spot);
        Assert.Equal(target + target, _clicks);
    }

    [Theory]
    [InlineData("is pushed a little")]
    [InlineData("is hidden for a frame")]
    public void What_still_lies_under_the_finger_takes_every_press(string change)
    {
        Change(change, isDone: false);
        Driver.Seconds(2);
        Change(change, isDone: true);
        // No time is left before this tap. A notice of 20 moves "key" to 120 to 220, which still
        // holds the point at 150.
        Driver.TapAt(Spot);

        Assert.Equal("key", _clicks);
    }

    [Fact]
    public void What_somebody_has_opened_takes_his_tap_also_when_it_is_filled_late()
    {
        var page = Box("page", 0, 0, 1000, 1000);
        page.Active = false;
        Driver.Seconds(2);
        Driver.Press(Engine.Key.Other);
        page.Active = true;
        Driver.Seconds(0.5);
        // The row comes half a second after the press but into the page opened by it, and so is
        // tappable at once.
        Key("row", page);
        Driver.Frames();
        Driver.TapAt(Driver.MiddleOf(page.Children[0]));

        Assert.Equal("row", _clicks);
    }

    [Fact]
    public void A_list_can_be_dragged_by_a_row_that_has_only_just_come()
    {
        var list = Box("list", 300, 200, 1000, 1000).Add(new ScrollView { Inertia = false });
        list.Content = Box("content", 0, 0, 1000, 9000, list.Host).Rect;
        Driver.Seconds(2);
        var row = Widget<Button>("row", 0, 0, 1000, 500, list.Content.Host);
        Driver.Drag(row.Host, new Vector2(0, 200));

        Assert.True(list.NormalizedPosition.Y > 0);
    }

    /// <summary>
    /// Called with false, then after a wait with true. The two cases guarded by "when isDone" have
    /// nothing to take back, so false matches no case and does nothing.
    /// </summary>
    private void Change(string change, bool isDone)
    {
        switch (change)
        {
            case "comes": _key.Host.Active = isDone; break;
            case "gets another label": _key.Label!.Value = isDone ? "Resume" : "Pause"; break;
            case "stands for another" when isDone: _key.Host.StandsForAnother(); break;
            // A height of 100 brings "above" to 100 to 200, under the finger, so that key is the
            // expected target.
            case "is pushed away": _notice.PreferredHeight = isDone ? 100 : 0; break;
            case "is pushed a little": _notice.PreferredHeight = isDone ? 20 : 0; break;
            case "is uncovered": _popUp.Active = !isDone; break;
            case "is hidden for a frame" when isDone:
                _key.Host.Active = false;
                Driver.Frames();
                _key.Host.Active = true;
                break;
        }
    }

    private Button Key(string name, SceneObject column)
    {
        var label = new SceneObject("label").Add(new Text { Value = name, RaycastTarget = false });
        var key = new SceneObject(name, label.Host).With(new Image()).With(new LayoutElement { PreferredHeight = 100 })
            .Add(new Button { Label = label });
        key.Clicked.Add(() => _clicks += name);
        key.Host.SetParent(column);
        return key;
    }
}
