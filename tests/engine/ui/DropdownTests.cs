/*
 * Tests a dropdown of three colours through taps, keys and code. The constructor puts it on a
 * screen with an event system and records in _told each index that ValueChanged reports. Place
 * moves it up or down the screen and runs two frames so that its new position holds before the
 * next tap.
 */
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Engine.UI;
using Xunit;

namespace Engine.Tests;

public sealed class DropdownTests : StageTest
{
    private readonly Dropdown _choice = Kit.Choice("red", "green", "blue");
    private readonly List<int> _told = [];

    public DropdownTests()
    {
        _choice.ValueChanged.Add(_told.Add);
        Driver.Stage.Add(new SceneObject("screen", _choice).With(new Canvas()).With(new EventSystem()));
        Place(2000);
    }

    private void Place(float y)
    {
        _choice.Host.At(Vector2.Zero, new Vector2(100, y), new Vector2(800, 128));
        Driver.Frames(2);
    }

    [Fact]
    public void An_entry_is_chosen_by_a_tap_and_a_tap_outside_changes_nothing()
    {
        Driver.Tap(_choice);
        Driver.Tap("blue");
        Assert.Equal(("blue", 2), (_choice.Caption, Assert.Single(_told)));
        Assert.False(_choice.IsOpen);

        Driver.Tap(_choice);
        Driver.TapAt(new Vector2(1500, 100));
        Assert.False(_choice.IsOpen || Driver.Shows("green"));
        Assert.Single(_told);
    }

    [Fact]
    public void Keys_open_walk_jump_by_letter_choose_and_close()
    {
        EventSystem.Current!.Select(_choice.Host);
        Driver.Press(Key.Enter);
        Driver.Frames();
        Driver.Press(Key.Down);
        Driver.Press(Key.Enter);
        Assert.Equal("green", _choice.Caption);

        Driver.Press(Key.Space);
        Driver.Frames();
        // The capital finds "red", so the jump ignores case.
        Driver.Press(Key.Other, KeyModifiers.Shift, 'R');
        Driver.Press(Key.Enter);
        Assert.Equal("red", _choice.Caption);

        Driver.Press(Key.Enter);
        Driver.Frames();
        var goesBack = false;
        // This back action is added after the list was opened, yet the first Escape only closes
        // the list; the second one reaches the action.
        SceneObject.OnStage("back").Add(new BackAction(() => goesBack = true));
        Driver.Frames();
        Driver.Press(Key.Escape);
        Assert.False(_choice.IsOpen || goesBack);
        Driver.Press(Key.Escape);
        Assert.True(goesBack);
    }

    [Fact]
    public void Code_may_set_value_caption_and_options_and_only_another_entry_is_told()
    {
        // An index beyond the end is cut to the last one, 2, and told; setting 2 afterwards is no
        // change.
        _choice.Value = 9;
        _choice.Value = 2;
        Assert.Equal([2], _told);
        _choice.Caption = "3/1 - 3/8";
        // New options keep the index and replace the free caption by the text of that entry.
        _choice.SetOptions([new("a"), new("b"), new("c")]);
        Assert.Equal(("c", 2), (_choice.Caption, _choice.Value));
        _choice.ClearOptions();
        // Without options the index stays 0 and the caption empty, and nothing is told.
        _choice.Value = 1;
        Assert.Equal(("", 0), (_choice.Caption, _choice.Value));
        Assert.Equal([2], _told);

        _choice.AddOptions([new("a"), new("b")]);
        // After this no entry counts as chosen, so setting 0 is told although the index was 0
        // before.
        _choice.ChooseNone("Order");
        _choice.Value = 0;
        Assert.Equal([2, 0], _told);
    }

    /// <summary>
    /// Three lines of 122 need 366, more than the 300 below, so that list opens upwards. At 600
    /// forty entries still open downwards, cut to four lines, and with more room the list ends at
    /// eleven.
    /// </summary>
    [Theory]
    [InlineData(2000, 3, false, 3)]
    [InlineData(300, 3, true, 3)]
    [InlineData(2000, 40, false, 11)]
    [InlineData(600, 40, false, 4)]
    public void The_list_opens_where_there_is_room_and_scrolls_after_eleven_lines(float y, int count, bool opensUp, int lines)
    {
        _choice.SetOptions(Enumerable.Range(1, count).Select(static i => new DropdownOption($"entry {i}")));
        Place(y);
        _choice.Value = count - 1;
        Driver.Tap(_choice);
        Driver.Frames(2);
        var list = Driver.Stage.FindByName("panel")!.Rect.WorldRect;
        // Y is the lower edge, so a list above the dropdown has the greater one. The division
        // drops the rest: a height of 364 counts as (364 + 2) / 122 = 3 lines.
        Assert.Equal((opensUp, lines), (list.Y > y, (int)((list.Height + 2) / 122)));
        Assert.True(Driver.Shows($"entry {count}"));
    }
}
