/*
 * Tests text entry with a plain field and a secret PIN field below each other. The constructor
 * installs a fake on-screen keyboard and lets the events of both fields write into one list, so
 * their order can be checked. Told returns what has gathered there and empties it, so each check
 * covers only what happened since the last one. Most tests focus a field by tap or Activate, send
 * keys or text through Driver, and then look at the value.
 */
using System.Collections.Generic;
using System.Numerics;
using Engine.UI;
using Xunit;

namespace Engine.Tests;

public sealed class InputFieldTests : StageTest
{
    private readonly List<string> _told = [];
    private readonly InputField _name = Kit.Field("Name"), _pin = Kit.SecretField("PIN", ContentKind.Pin);
    private readonly Keyboard _keyboard = new();

    public InputFieldTests()
    {
        Device.TextInput = _keyboard;
        foreach (var field in (InputField[])[_name, _pin])
        {
            field.ValueChanged.Add(value => _told.Add($"{field.Placeholder}={value}"));
            field.EndEdit.Add(value => _told.Add($"{field.Placeholder} ended {value}"));
            field.Submitted.Add(value => _told.Add($"{field.Placeholder} sent {value}"));
        }
        Driver.Stage.Add(new SceneObject("screen", Kit.Column(24, _name, _pin)).With(new Canvas())
            .With(new EventSystem()).With(new VerticalLayoutGroup { ExpandWidth = true }));
        Driver.Frames(2);
    }

    private sealed class Keyboard : ITextInput
    {
        /// <summary>
        /// The kind of the field being edited, or null when the keyboard is closed.
        /// </summary>
        public ContentKind? Open;
        public void Start(Rect area, ContentKind kind) => Open = kind;
        public void Stop() => Open = null;
    }

    private string Told()
    {
        var text = string.Join(", ", _told);
        _told.Clear();
        return text;
    }

    [Fact]
    public void Typing_goes_where_the_focus_is_and_Tab_and_Enter_end_it()
    {
        Driver.Tap("Name");
        Assert.Equal(ContentKind.Standard, _keyboard.Open);
        Driver.Type("Al");
        Driver.Press(Key.Tab);
        // Tab ends the edit without sending it, whereas Enter sends first and then ends.
        Assert.Equal("Name=A, Name=Al, Name ended Al", Told());
        // The field that is left has to stop the keyboard before the next one starts it, or null
        // would be found here.
        Assert.Equal(ContentKind.Pin, _keyboard.Open);

        Driver.Type("a7");
        Driver.Press(Key.Enter);
        // A PIN takes digits only, so the "a" is dropped without an event.
        Assert.Equal("PIN=7, PIN sent 7, PIN ended 7", Told());
        Assert.Null(_keyboard.Open);
        Driver.Type("8");
        Assert.Equal("", Told());
    }

    [Fact]
    public void A_value_set_from_code_is_told_when_it_differs_and_a_handler_may_correct_what_is_typed()
    {
        _name.Value = "Ann";
        _name.Value = "Ann";
        _name.SetWithoutNotify("Bob");
        Assert.Equal("Name=Ann", Told());

        // Setting the value inside its own event raises it once more, but then the text is in
        // capitals already and the chain ends. The caret must stay behind the typed letter:
        // "XBOB", then "XYBOB".
        _name.ValueChanged.Add(value => _name.Value = value.ToUpperInvariant());
        _name.Activate();
        Driver.Press(Key.Home);
        Driver.Type("xy");
        Assert.Equal("XYBOB", _name.Value);
    }

    [Fact]
    public void A_value_that_changes_while_all_of_it_is_selected_is_still_typed_over()
    {
        (_name.Value, _name.SelectsWhole, _name.CharacterLimit) = ("10", true, 2);
        Driver.Tap(_name);
        // The selection has to cover the new value as well. Were it lost, the limit of 2 would
        // leave no room and "15" would stay.
        _name.SetWithoutNotify("15");
        Driver.Type("50");
        Assert.Equal("50", _name.Value);
    }

    [Fact]
    public void Selected_text_goes_through_the_clipboard_but_a_secret_stays()
    {
        _name.Value = "one two three";
        _name.Activate();
        Driver.Press(Key.End);
        // Selects the last word backwards from the end, so the cut leaves the blank after "two".
        Driver.Press(Key.Left, KeyModifiers.Control | KeyModifiers.Shift);
        Driver.Press(Key.X, KeyModifiers.Control, 'x');
        Assert.Equal(("one two ", "three"), (_name.Value, Device.Clipboard.Text));
        Driver.Press(Key.Home);
        Driver.Press(Key.V, KeyModifiers.Control, 'v');
        // Undo takes the paste back and redo restores it. The letters passed along with Control
        // must not be typed into the text.
        Driver.Press(Key.Z, KeyModifiers.Control, 'z');
        Driver.Press(Key.Y, KeyModifiers.Control, 'y');
        Assert.Equal("threeone two ", _name.Value);

        _pin.Value = "1234";
        _pin.Activate();
        Driver.Press(Key.A, KeyModifiers.Control, 'a');
        Driver.Press(Key.C, KeyModifiers.Control, 'c');
        // Copying from the secret field leaves the clipboard as it was.
        Assert.Equal("three", Device.Clipboard.Text);
        Assert.DoesNotContain("1234", Driver.Texts());
        Driver.Tap("eye");
        Assert.Contains("1234", Driver.Texts());
    }

    [Fact]
    public void A_whole_book_in_the_clipboard_does_not_stop_the_program()
    {
        Device.Clipboard.Text = new string('x', 300_000);
        _name.Activate();
        Driver.Press(Key.V, KeyModifiers.Control, 'v');
        // A new field cuts what is pasted at 1000 characters; a limit of 0, set next, means none.
        Assert.Equal(1000, _name.Value.Length);
        (_name.CharacterLimit, _name.Value) = (0, "");
        Driver.Press(Key.V, KeyModifiers.Control, 'v');
        Assert.Equal(300_000, _name.Value.Length);
    }

    [Fact]
    public void A_text_being_composed_is_shown_and_told_only_when_it_is_done()
    {
        _name.Value = "日";
        _name.Activate();
        Driver.Press(Key.End);
        // Throws away the message about the value set above.
        Told();
        Driver.Stage.Input.Push(new TextComposed("ほん", 2));
        // Goes to the unfinished composition and so must not delete the character that was there
        // before.
        Driver.Press(Key.Backspace);
        Assert.Contains("日ほん", Driver.Texts());
        Assert.Equal("", Told());
        Driver.Type("本");
        Assert.Equal("Name=日本", Told());
    }

    [Fact]
    public void A_drag_along_the_line_selects_and_a_double_tap_takes_a_word()
    {
        _name.Value = "first second";
        Driver.Tap(_name);
        var text = _name.Line!.Rect.WorldRect;
        var left = new Vector2(text.X + 2, text.Center.Y);
        // Without this pause the press that follows could count as the second half of a double
        // tap.
        Driver.Seconds(1);
        Driver.Drag(left, left with { X = text.Right });
        Driver.Type("x");
        Assert.Equal("x", _name.Value);

        _name.Value = "first second";
        Driver.Seconds(1);
        Driver.TapAt(left + new Vector2(20, 0));
        // Two taps at once, 22 from the left edge, select "first" alone; the blank after it
        // survives the typing.
        Driver.TapAt(left + new Vector2(20, 0));
        Driver.Type("1st");
        Assert.Equal("1st second", _name.Value);
    }

    [Fact]
    public void A_finger_that_slips_off_a_field_leaves_it_alone()
    {
        var edge = new Vector2(_name.Rect.WorldRect.Center.X, _name.Rect.WorldRect.Y + 10);
        // The press starts 10 above the lower edge and ends 30 below it, so a press alone must not
        // give the focus.
        Driver.Drag(edge, edge - new Vector2(0, 40));

        Assert.False(_name.IsFocused);
    }

    [Fact]
    public void A_text_that_runs_to_the_left_ends_at_its_left()
    {
        _name.Value = "שלום";
        Driver.Tap(_name);
        var text = _name.Line!.Rect.WorldRect;
        Driver.Seconds(1);
        // In Hebrew the left edge is the end of the text, so the typed letter is appended.
        Driver.TapAt(new Vector2(text.X + 2, text.Center.Y));
        Driver.Type("א");
        Assert.Equal("שלוםא", _name.Value);
    }

    [Fact]
    public void Hidden_locked_and_read_only_fields_take_nothing()
    {
        _name.ReadOnly = true;
        _name.Activate();
        Driver.Type("x");
        _pin.Interactable = false;
        _pin.Activate();
        Driver.Type("1");
        Assert.Equal("", Told());

        _pin.Interactable = true;
        Driver.Tap(_pin);
        Driver.Type("1");
        // Locking a field during editing ends the edit with the text typed so far, and the "2" no
        // longer arrives.
        _pin.Interactable = false;
        Driver.Type("2");
        Assert.Equal("PIN=1, PIN ended 1", Told());

        _pin.Interactable = true;
        _pin.Activate();
        // Hiding ends the edit in the same way and also closes the keyboard.
        _pin.Host.Active = false;
        Driver.Type("3");
        Assert.Equal("PIN ended 1", Told());
        Assert.Null(_keyboard.Open);
    }
}
