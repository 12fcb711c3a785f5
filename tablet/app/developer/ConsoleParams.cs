using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;

namespace Zorvex.CorranCustomer;

/// <summary>The end of one log, in pages, and the reader's place in it.</summary>
public sealed class ConsoleParams
{
    /// <summary>The lines of a page.</summary>
    public const int kMaxCountLogSymbols = 100;

    /// <summary>Beyond so many characters the oldest page goes.</summary>
    public const int LongestLog = 1_000_000;

    private const int LongestLine = LongestLog / kMaxCountLogSymbols / 2, LongestShownLine = 400;

    private readonly List<string> _lines = [];
    private int _length, _page;
    private string? _pageText;

    public Vector2 Scroll { get; set; }

    /// <summary>The reader is to see the newest line.</summary>
    public bool NeedMoveToEnd { get; set; } = true;

    public string Log => string.Join('\n', _lines);

    public int LastPage => Math.Max(0, _lines.Count - 1) / kMaxCountLogSymbols;

    /// <summary>Another page is read from its top.</summary>
    public int Page
    {
        get => _page;
        set => (_page, _pageText, Scroll, NeedMoveToEnd) = (Math.Clamp(value, 0, LastPage), null, default, false);
    }

    /// <summary>Long lines are cut here; a copy has more of them.</summary>
    public string PageText => _pageText ??= string.Join('\n',
        _lines.Skip(_page * kMaxCountLogSymbols).Take(kMaxCountLogSymbols).Select(static line => Cut(line, LongestShownLine)));

    /// <summary>A reader of the last page stays on the last page; any other keeps his.</summary>
    public void Append(string text)
    {
        var follows = _page == LastPage;
        foreach (var line in text.Split('\n'))
        {
            _lines.Add(Cut(line, LongestLine));
            _length += _lines[^1].Length + 1;
        }
        while (_length > LongestLog) DropFirstPage();
        if (follows) _page = LastPage;
        _pageText = null;
    }

    public void MoveToEnd()
    {
        Page = LastPage;
        NeedMoveToEnd = true;
    }

    public void Clear()
    {
        _lines.Clear();
        _length = 0;
        MoveToEnd();
    }

    private static string Cut(string line, int length) => line.Length > length ? line[..length] + "..." : line;

    private void DropFirstPage()
    {
        _length -= _lines.Take(kMaxCountLogSymbols).Sum(static line => line.Length + 1);
        _lines.RemoveRange(0, kMaxCountLogSymbols);
        _page = Math.Max(0, _page - 1);
    }
}
