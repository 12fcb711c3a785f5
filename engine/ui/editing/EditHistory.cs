using System.Collections.Generic;

namespace Engine.UI;

internal enum EditKind { Typing, Deleting, Other }

internal readonly record struct EditMoment(string Text, int Caret, int Anchor);

/// <summary>What can be undone and done again. Letters typed in a row are one step for each word.</summary>
internal sealed class EditHistory
{
    private const int Longest = 200;

    private readonly List<EditMoment> _past = [], _future = [];
    private EditKind? _last;

    public void Clear()
    {
        _past.Clear();
        _future.Clear();
        _last = null;
    }

    /// <summary>The next change begins a step of its own.</summary>
    public void Pause() => _last = null;

    public void Remember(EditMoment before, EditKind kind, bool startsWord)
    {
        _future.Clear();
        if (kind == EditKind.Other || kind != _last || startsWord) _past.Add(before);
        if (_past.Count > Longest) _past.RemoveAt(0);
        _last = kind;
    }

    public EditMoment? Undo(EditMoment now) => Swap(_past, _future, now);
    public EditMoment? Redo(EditMoment now) => Swap(_future, _past, now);

    private EditMoment? Swap(List<EditMoment> from, List<EditMoment> to, EditMoment now)
    {
        _last = null;
        if (from.Count == 0) return null;
        var found = from[^1];
        from.RemoveAt(from.Count - 1);
        to.Add(now);
        return found;
    }
}
