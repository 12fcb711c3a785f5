using System;

namespace Engine;

public enum LogKind { Information, Warning, Error, Exception }

public readonly record struct LogEntry(LogKind Kind, string Text, Exception? Exception, DateTime Utc);

/// <summary>The program's log.</summary>
public static class Log
{
    private static readonly object Gate = new();

    /// <summary>Where entries go, on the thread that logs.</summary>
    public static Action<LogEntry>? Sink { get; set; } = ToConsole;

    public static void Info(string text) => Write(LogKind.Information, text, null);
    public static void Warning(string text) => Write(LogKind.Warning, text, null);
    public static void Error(string text) => Write(LogKind.Error, text, null);
    public static void Exception(Exception exception, string? text = null) => Write(LogKind.Exception, text ?? exception.Message, exception);

    private static void Write(LogKind kind, string text, Exception? exception) => Sink?.Invoke(new LogEntry(kind, text, exception, Clock.UtcNow));

    public static void ToConsole(LogEntry entry)
    {
        lock (Gate)
            Console.Error.WriteLine(entry.Exception is null
                ? $"{entry.Utc:HH:mm:ss.fff} {entry.Kind}: {entry.Text}"
                : $"{entry.Utc:HH:mm:ss.fff} {entry.Kind}: {entry.Text}{Environment.NewLine}{entry.Exception}");
    }
}
