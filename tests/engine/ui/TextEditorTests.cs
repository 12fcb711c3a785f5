/*
 * Checks caret moves, selection, deletion, undo and filtered typing of a TextEditor, with its
 * state written as text with markers. With turns such a text into an editor, Do runs a named
 * action on it, and Shown turns the result back for comparison. The markers are removed on the way
 * in, so a case's own text must not contain "|" or "^".
 */
using System;
using Engine.UI;
using Xunit;

namespace Engine.Tests;

public sealed class TextEditorTests
{
    /// <summary>Shows the text with "|" at the caret and "^" at the selection's other end.</summary>
    private static string Shown(TextEditor editor)
    {
        // The far marker goes in first; the near one would push SelectionEnd one place on.
        var text = editor.Text.Insert(editor.SelectionEnd, editor.Caret >= editor.Anchor ? "|" : "^");
        return editor.HasSelection ? text.Insert(editor.SelectionStart, editor.Caret < editor.Anchor ? "|" : "^") : text;
    }

    private static TextEditor With(string shown)
    {
        var editor = new TextEditor();
        editor.Reset(shown.Replace("|", "").Replace("^", ""));
        // Both indexes still count the other marker, so the later one is lowered by one: "a^5|b"
        // has them at 1 and 3 and selects 1 to 2 of "a5b".
        var (caret, anchor) = (shown.IndexOf('|'), shown.IndexOf('^'));
        if (anchor < 0) editor.MoveTo(caret);
        else editor.Select(anchor < caret ? anchor : anchor - 1, anchor < caret ? caret - 1 : caret);
        return editor;
    }

    private static void Do(TextEditor editor, string action)
    {
        var forward = action.EndsWith('>');
        var select = action.Contains('+');
        switch (action.TrimEnd('<', '>', '+'))
        {
            case "char": editor.Move(CaretStep.Character, forward, select); break;
            case "word": editor.Move(CaretStep.Word, forward, select); break;
            case "line": editor.Move(CaretStep.Line, forward, select); break;
            case "delete": editor.Delete(CaretStep.Character, forward); break;
            case "delete word": editor.Delete(CaretStep.Word, forward); break;
            case "pick": editor.SelectWordAt(editor.Caret); break;
            default: throw new ArgumentException(action);
        }
    }

    /// <summary>
    /// With a selection, a plain move to the left stops at its start instead of stepping on from
    /// the caret.
    /// </summary>
    [Theory]
    [InlineData("ab|c", "char>", "abc|")]
    [InlineData("one two|", "word<", "one |two")]
    [InlineData("|one, two", "word>", "one|, two")]
    [InlineData("one |two", "line+<", "|one ^two")]
    [InlineData("o^ne tw|o", "char<", "o|ne two")]
    [InlineData("e\u0301|x", "char<", "|e\u0301x")]
    [InlineData("👩‍🚀|", "delete<", "|")]
    [InlineData("a^bc|d", "delete>", "a|d")]
    [InlineData("one two|", "delete word<", "one |")]
    [InlineData("it's m|ine", "pick", "it's ^mine|")]
    [InlineData("one|, two", "pick", "^one|, two")]
    [InlineData("|", "pick", "|")]
    public void Moves_and_deletes_by_what_people_see_as_characters_and_words(string before, string action, string after)
    {
        var editor = With(before);
        Do(editor, action);
        Assert.Equal(after, Shown(editor));
    }

    /// <summary>
    /// Typing is grouped by word, so "red " and "blue" are two steps; undoing the replacement by
    /// "green" also brings the selection back.
    /// </summary>
    [Fact]
    public void Undo_goes_back_word_by_word_and_redo_forward_again()
    {
        var editor = new TextEditor();
        foreach (var letter in "red blue") editor.Insert(letter.ToString());
        editor.SelectAll();
        editor.Insert("green");
        editor.Undo();
        Assert.Equal("^red blue|", Shown(editor));
        editor.Undo();
        Assert.Equal("red |", Shown(editor));
        editor.Undo();
        Assert.Equal("|", Shown(editor));
        Assert.False(editor.Undo());
        editor.Redo();
        editor.Redo();
        Assert.Equal("red blue", editor.Text);
        // The redo of "green" is still open here, and typing drops it.
        editor.Insert("!");
        Assert.False(editor.Redo());
    }

    /// <summary>
    /// Typing "5" over a selected "5" must still drop the selection, or the "0" would replace the
    /// "5".
    /// </summary>
    [Fact]
    public void What_begins_like_the_selected_text_takes_its_place_as_a_whole()
    {
        var editor = With("a^5|b");
        foreach (var digit in "50") editor.Insert(digit.ToString());
        Assert.Equal("a50|b", Shown(editor));
    }

    [Fact]
    public void Only_what_fits_and_is_allowed_goes_in_and_no_character_is_cut_in_half()
    {
        var editor = With("^ab|");
        editor.Limit = 5;
        editor.Filter = static (_, _, c) => c == 'x' ? '\0' : char.ToUpperInvariant(c);
        Assert.False(editor.Insert("xx"));
        Assert.False(editor.Insert(""));
        Assert.Equal("^ab|", Shown(editor));
        // The x is filtered out and the line break becomes one space. Q, space, W and a target of
        // two chars make five, the limit, so the second target stays out whole.
        Assert.True(editor.Insert("qx\r\nw🎯🎯"));
        Assert.Equal("Q W🎯|", Shown(editor));
    }
}
