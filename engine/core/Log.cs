using System;

namespace Engine;

public enum LogKind { Information, Warning, Error, Exception }

public readonly record struct LogEntry(LogKind Kind, string Text, Exception? Exception, DateTime Utc);

/// <summary>The program's log. <see cref="Written"/> is raised on the thread that logs.</summary>
public static class Log
{
    private static readonly object Gate = new();

    public static event Action<LogEntry>? Written;

    /// <summary>Where entries go besides <see cref="Written"/>; tests leave it empty.</summary>
    public static Action<LogEntry>? Sink { get; set; } = ToConsole;

    public static void Info(string text) => Write(LogKind.Information, text, null);
    public static void Warning(string text) => Write(LogKind.Warning, text, null);
    public static void Error(string text) => Write(LogKind.Error, text, null);
    public static void Exception(Exception exception, string? text = null) => Write(LogKind.Exception, text ?? exception.Message, exception);

    private static void Write(LogKind kind, string text, Exception? exception)
    {
        var entry = new LogEntry(kind, text, exception, Clock.UtcNow);
        Sink?.Invoke(entry);
        Written?.Invoke(entry);
    }

    public static void ToConsole(LogEntry entry)
    {
        lock (Gate)
            Console.Error.WriteLine(entry.Exception is null
                ? $"{entry.Utc:HH:mm:ss.fff} {entry.Kind}: {entry.Text}"
                : $"{entry.Utc:HH:mm:ss.fff} {entry.Kind}: {entry.Text}{Environment.NewLine}{entry.Exception}");
    }

    public static void Reset() => Written = null;
}
