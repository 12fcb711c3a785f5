using System;
using System.Collections.Generic;
using System.Linq;
using Engine;
using Xunit;

namespace Vorbelkantis.Tests;

/// <summary>
/// What is logged during a test. The stage catches every exception and goes on, so one that was logged fails the test here, unless the
/// test expects it.
/// </summary>
public sealed class TestLog
{
    private const int LinesInFailure = 30, LongestLine = 220;

    private static readonly string[] Chatter =
    [
        "]: Created command ", "]: Finishing command ", " has beed destroyed", "]: Executing command Send", "_Compression]: ", "_Hidden]: ",
    ];

    private readonly object _gate = new();
    private readonly List<string> _records = [], _expected = [], _allowed = [];
    private readonly List<(string Record, Exception Exception)> _exceptions = [];

    public TestLog() => Log.Sink = entry => Add(entry.Text, entry.Exception);

    /// <summary>A copy, as any thread may log.</summary>
    public IReadOnlyList<string> Records
    {
        get
        {
            lock (_gate) return [.. _records];
        }
    }

    public bool Has(string text) => Count(text) > 0;

    public int Count(string text) => Records.Count(record => record.Contains(text));

    /// <summary>Forgets the records; exceptions still count.</summary>
    public void Clear()
    {
        lock (_gate) _records.Clear();
    }

    /// <summary>By the end of the test an exception must have been logged that has this text in its record, type or message.</summary>
    public void Expect(string text)
    {
        Allow(text);
        _expected.Add(text);
    }

    /// <summary>Such exceptions may be logged, but need not be.</summary>
    public void Allow(string text) => _allowed.Add(text);

    private void Add(string record, Exception? exception)
    {
        lock (_gate)
        {
            _records.Add(record);
            if (exception is not null) _exceptions.Add((record, exception));
        }
    }

    /// <summary>For the framework's logger, which prints some of its records just before it raises them: those count once.</summary>
    public void AddRaised(string record, Exception? exception)
    {
        lock (_gate)
        {
            foreach (var printed in (string?[])[exception?.Message, record])
                if (_records.Count > 0 && _records[^1] == printed) _records.RemoveAt(_records.Count - 1);
            _exceptions.RemoveAll(known => known.Exception == exception);
            Add(record, exception);
        }
    }

    public string Describe() => string.Join(Environment.NewLine + "  ", Records
        .Where(static record => !Array.Exists(Chatter, record.Contains)).TakeLast(LinesInFailure)
        .Select(static record => record.Length > LongestLine ? record[..LongestLine] + "..." : record.TrimEnd())
        .Prepend("The log ends with:"));

    /// <summary>Stops listening; fails for the exceptions that were not expected, and for the expected ones that never came.</summary>
    public void Verify()
    {
        Log.Sink = Log.ToConsole;
        AssertNoExceptions();
        lock (_gate)
            if (_expected.Find(text => !_exceptions.Exists(logged => Says(logged, text))) is { } absent)
                Assert.Fail($"No exception was logged that says \"{absent}\".");
    }

    /// <summary>Fails for the exceptions so far that were not expected.</summary>
    public void AssertNoExceptions()
    {
        lock (_gate)
        {
            var faults = _exceptions.Where(logged => !_allowed.Exists(text => Says(logged, text)))
                .Select(static logged => $"An exception was logged: {logged.Record}\n{logged.Exception.GetBaseException()}")
                .Distinct().Take(3).ToList();
            if (faults.Count > 0) Assert.Fail(string.Join(Environment.NewLine, faults));
        }
    }

    private static bool Says((string Record, Exception Exception) logged, string text)
    {
        var cause = logged.Exception.GetBaseException();
        return $"{logged.Record} {cause.GetType().Name} {cause.Message}".Contains(text);
    }
}
