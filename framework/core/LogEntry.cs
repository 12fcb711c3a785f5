using System;

namespace Trevano.Core;

public enum LogEntryKind { Information, Warning, Error, Exception }

/// <summary>One line of the platform log; an exception entry carries its exception.</summary>
public sealed record LogEntry(LogEntryKind Kind, string Text, Exception? Exception = null)
{
    public override string ToString() => Exception is null ? Text : Exception.ToString();
}
