/*
 * Translates key presses into calls on a TextEditor, caret and delete keys first, then the Control
 * shortcuts. The answer has three values: true when the text changed, false when the key was used
 * but the text stayed, null when the key is left to others.
 */
namespace Engine.UI;

/// <summary>What the keys do while a line is edited.</summary>
internal static class FieldKeys
{
    /// <summary>Whether the text changed, or null when the key means nothing here.</summary>
    public static bool? Do(TextEditor editor, KeyPress press, bool isSecret)
    {
        var (control, shift) = (press.Modifiers.HasFlag(KeyModifiers.Control), press.Modifiers.HasFlag(KeyModifiers.Shift));
        var step = control || press.Modifiers.HasFlag(KeyModifiers.Alt) ? CaretStep.Word : CaretStep.Character;
        switch (press.Key)
        {
            case Key.Left or Key.Right: return Move(editor, step, press.Key == Key.Right, shift);
            case Key.Home or Key.End: return Move(editor, CaretStep.Line, press.Key == Key.End, shift);
            // In a secret text Control and Alt do not widen the deletion to a word; a selection
            // still goes as a whole.
            case Key.Backspace or Key.Delete: return editor.Delete(isSecret ? CaretStep.Character : step, press.Key == Key.Delete);
        }
        // Without Control, letters give null here.
        return control ? Command(editor, press.Key, shift, isSecret) : null;
    }

    private static bool Move(TextEditor editor, CaretStep step, bool forward, bool select)
    {
        editor.Move(step, forward, select);
        return false;
    }

    private static bool? Command(TextEditor editor, Key key, bool shift, bool isSecret)
    {
        switch (key)
        {
            case Key.A:
                editor.SelectAll();
                return false;
            // what is hidden on the screen must not leave the field
            case Key.C or Key.X when editor.HasSelection && !isSecret:
                // Without a selection, or in a secret text, C and X fall through to null and the
                // clipboard keeps its content.
                Device.Clipboard.Text = editor.SelectedText;
                // Copying gives false without deleting. For a cut the step and direction do not
                // matter, as Delete removes the selection.
                return key == Key.X && editor.Delete(CaretStep.Character, forward: true);
            case Key.V: return editor.Insert(Device.Clipboard.Text);
            case Key.Z: return shift ? editor.Redo() : editor.Undo();
            case Key.Y: return editor.Redo();
            default: return null;
        }
    }
}
