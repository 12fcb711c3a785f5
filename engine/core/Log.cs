using System;
using System.IO;

namespace Engine;

public enum LogKind { Information, Warning, Error, Exception }

/// <param name="HasOwnTime">The text says when it was written.</param>
public readonly record struct LogEntry(LogKind Kind, string Text, Exception? Exception, DateTime Utc, bool HasOwnTime = false);

/// <summary>The program's log.</summary>
public static class Log
{
    private static readonly object Gate = new();

    /// <summary>Where entries go, on the thread that logs.</summary>
    public static Action<LogEntry>? Sink { get; set; } = ToConsole;

    public static void Info(string text) => Write(LogKind.Information, text, null);
    public static void Warning(string text) => Write(LogKind.Warning, text, null);
    public static void Error(string text) => Write(LogKind.Error, text, null);
    public static void Exception(Exception exception, string? text = null) =>
        Write(LogKind.Exception, text ?? exception.Message, exception);

    public static void Write(LogKind kind, string text, Exception? exception, bool hasOwnTime = false) =>
        Sink?.Invoke(new LogEntry(kind, text, exception, Clock.UtcNow, hasOwnTime));

    public static void ToConsole(LogEntry entry)
    {
        var line = $"{entry.Kind}: {entry.Text}";
        if (!entry.HasOwnTime) line = $"{entry.Utc.ToLocalTime():HH:mm:ss.fff} {line}";
        try
        {
            lock (Gate)
                Console.Error.WriteLine(entry.Exception is null ? line : $"{line}{Environment.NewLine}{entry.Exception}");
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // a terminal that has gone or a full disk must not end the program
        }
    }
}
