using System;
using System.Globalization;
using System.Text;

namespace Engine.UI;

/// <summary>How far the caret goes in one move.</summary>
public enum CaretStep { Character, Word, Line }

/// <summary>One line of text with a caret, a selection and a memory of its changes. Knows nothing of how it is drawn.</summary>
public sealed class TextEditor
{
    private readonly EditHistory _history = new();

    public string Text { get; private set; } = "";
    public int Caret { get; private set; }
    /// <summary>The selection's other end; where the caret is when nothing is selected.</summary>
    public int Anchor { get; private set; }

    public int SelectionStart => Math.Min(Caret, Anchor);
    public int SelectionEnd => Math.Max(Caret, Anchor);
    public bool HasSelection => Caret != Anchor;
    public string SelectedText => Text[SelectionStart..SelectionEnd];

    /// <summary>
    /// Asks for the text before the character; its position, the character: returns the one to take, or '\0' to refuse it.
    /// </summary>
    public Func<Func<string>, int, char, char>? Filter { get; set; }
    /// <summary>0: no limit.</summary>
    public int Limit { get; set; }

    /// <summary>Takes over a text that was not typed here; there is nothing to undo then.</summary>
    public void Reset(string text)
    {
        Text = text;
        Caret = Anchor = text.Length;
        _history.Clear();
    }

    public void MoveTo(int index, bool select = false)
    {
        Caret = WholeCharacter(Math.Clamp(index, 0, Text.Length));
        if (!select) Anchor = Caret;
        _history.Pause();
    }

    public void Move(CaretStep step, bool forward, bool select = false)
    {
        // without Shift the first key only gives up the selection, at the side it points to
        if (HasSelection && !select && step == CaretStep.Character) MoveTo(forward ? SelectionEnd : SelectionStart);
        else MoveTo(Target(step, forward), select);
    }

    public void SelectAll() => Select(0, Text.Length);

    public void SelectWordAt(int index)
    {
        var (start, end) = TextSteps.WordAround(Text, Math.Clamp(index, 0, Text.Length));
        Select(start, end);
    }

    public void Select(int start, int end)
    {
        (Anchor, Caret) = (start, end);
        _history.Pause();
    }

    /// <summary>Puts text in place of the selection, as far as it is allowed; true when anything changed.</summary>
    public bool Insert(string added)
    {
        var rest = Text.Remove(SelectionStart, SelectionEnd - SelectionStart);
        var (text, caret) = Add(rest, SelectionStart, added);
        // where nothing is left to put in, the selection stays as it is
        if (text == rest) return false;
        return Change(text, caret, added.Length == 1 && !HasSelection ? EditKind.Typing : EditKind.Other);
    }

    public bool Delete(CaretStep step, bool forward)
    {
        var (start, end) = HasSelection ? (SelectionStart, SelectionEnd) : Ordered(Caret, Target(step, forward));
        return Change(
            Text.Remove(start, end - start), start, HasSelection || step != CaretStep.Character ? EditKind.Other : EditKind.Deleting);
    }

    public bool Undo() => Restore(_history.Undo(Now));
    public bool Redo() => Restore(_history.Redo(Now));

    private EditMoment Now => new(Text, Caret, Anchor);

    private bool Restore(EditMoment? moment)
    {
        if (moment is not { } found) return false;
        (Text, Caret, Anchor) = (found.Text, found.Caret, found.Anchor);
        return true;
    }

    private bool Change(string text, int caret, EditKind kind)
    {
        var changes = text != Text;
        if (changes) _history.Remember(Now, kind, startsWord: kind == EditKind.Typing && caret > 1 && char.IsWhiteSpace(Text, caret - 2));
        // also where the same text was typed over the selection: the next character goes behind it
        (Text, Caret, Anchor) = (text, caret, caret);
        return changes;
    }

    private (string Text, int Caret) Add(string text, int at, string added)
    {
        var taken = new StringBuilder();
        // put together only for a filter that looks at it: a pasted text may be long
        var soFar = () => text.Insert(at, taken.ToString());
        for (var i = 0; i < added.Length; i++)
        {
            var isPair = char.IsSurrogatePair(added, i);
            if (!isPair && char.IsSurrogate(added[i])) continue;
            if (Limit > 0 && text.Length + taken.Length + (isPair ? 2 : 1) > Limit) break;
            var character = added[i] is '\n' or '\t' ? ' ' : added[i];
            if (!char.IsControl(character) && Filter is not null) character = Filter(soFar, at + taken.Length, character);
            if (!char.IsControl(character))
            {
                taken.Append(character);
                if (isPair) taken.Append(added[i + 1]);
            }
            if (isPair) i++;
        }
        return (soFar(), at + taken.Length);
    }

    private int Target(CaretStep step, bool forward) => step switch
    {
        CaretStep.Character => forward ? TextSteps.Next(Text, Caret) : TextSteps.Previous(Text, Caret),
        CaretStep.Word => forward ? TextSteps.NextWord(Text, Caret) : TextSteps.PreviousWord(Text, Caret),
        _ => forward ? Text.Length : 0,
    };

    private int WholeCharacter(int index)
    {
        var at = 0;
        while (at < index)
        {
            var next = at + StringInfo.GetNextTextElementLength(Text, at);
            if (next > index) return at;
            at = next;
        }
        return at;
    }

    private static (int Start, int End) Ordered(int a, int b) => a < b ? (a, b) : (b, a);
}
