/*
 * Builds text records, prints them depending on the enabled channels, and raises them to
 * subscribers. The writing methods follow one path: header plus message, a check against the
 * enabled names, Print, then an event through Raise. Raising doesn't depend on the check, so
 * subscribers also get records that were not printed. The settings, the subscribers and the
 * channel set are static and shared by all callers; Reset, registered with Statics in the static
 * constructor, returns them to their start values.
 */
using System;
using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using Engine;
using Trevano.Core;
using Trevano.Logs.Events;
using PlatformLog = Engine.Log;

namespace Trevano;

/// <summary>
/// Writes records to named channels: enabled channels and warnings are printed, and every record is raised
/// as <see cref="RecordRegistered"/>.
/// </summary>
public static class Logger
{
    /// <summary>
    /// Must be held for each access to EnabledChannels, which is not made for use from several
    /// threads.
    /// </summary>
    private static readonly object ChannelsGate = new();
    /// <summary>
    /// Holds names, not enum values, so equal names from different enums are one channel: enabling
    /// LogChannel.UI also enables TrevanoLogChannel.UI.
    /// </summary>
    private static readonly HashSet<string> EnabledChannels = [];

    // a subscriber that fails is logged too; raising that record again could go on for ever
    [ThreadStatic] private static bool _isRaising;

    static Logger() => Statics.OnReset(Reset);

    public static event Action<ILogRecordRegisteredEvent>? RecordRegistered;

    /// <summary>Stands at the start of every record.</summary>
    public static string Header { get; set; } = "";

    public static bool IsUseTimeFormat { get; set; }

    public static IReadOnlyList<string> Channels
    {
        // Returns a snapshot, so callers can walk it without the lock and don't see later changes.
        get
        {
            lock (ChannelsGate)
                return Array.AsReadOnly(EnabledChannels.ToArray());
        }
    }

    /// <summary>Writes a test record: a format with its values, or the values alone.</summary>
    public static void Log(params object?[]? args)
    {
        // A lone null argument arrives as a null array and gives a record with nothing after the
        // header.
        var record = BuildHeader(LogChannel.Test) + (args is null ? "" : FormatTestValues(args));
        if (IsChannelContains(LogChannel.Test, LogChannel.All))
            Print(LogKind.Information, record);
        RegisterRecord(LogChannel.Test, record);
    }

    public static void Log(Enum? channel, object? message)
    {
        var record = BuildHeader(channel) + message;
        if (IsChannelContains(channel, LogChannel.All))
            Print(LogKind.Information, record);
        RegisterRecord(channel, record);
    }

    public static void Log(Enum? channel, object? message, Exception exception)
    {
        var record = BuildHeader(channel) + message;
        if (IsChannelContains(channel, LogChannel.Exceptions))
        {
            PlatformLog.Exception(exception);
            Print(LogKind.Error, record);
        }

        RegisterExceptionRecord(channel, record, exception);
    }

    /// <summary>
    /// The message is always run through string.Format, even without values, so literal braces must
    /// be doubled or this throws before anything is logged.
    /// </summary>
    public static void LogFormat(Enum? channel, string format, params object?[] args) =>
        Log(channel, string.Format(format, args));

    public static void LogWarning(Enum? channel, object? message)
    {
        var record = BuildHeader(channel) + message;
        // Printed without a channel check, so a warning shows even with every channel disabled.
        Print(LogKind.Warning, record);
        RegisterRecord(channel, record);
    }

    public static void LogError(object? message)
    {
        var record = BuildHeader(LogChannel.Exceptions) + message;
        if (IsChannelContains(LogChannel.Exceptions))
            Print(LogKind.Error, record);
        RegisterRecord(LogChannel.Exceptions, record);
    }

    /// <summary>
    /// The empty format leaves the record as the bare header; the details are in the exception that
    /// goes with it.
    /// </summary>
    public static void LogException(Exception exception) => LogException(LogChannel.Exceptions, exception, "");

    public static void LogException(Enum? channel, Exception exception, string format, params object?[] args)
    {
        // Built once, so that the record and the wrapper below carry the same time.
        var header = BuildHeader(channel);
        var record = header + string.Format(format, args);
        // The wrapper is never thrown and has no stack trace of its own, so the trace of the real
        // exception is put into its message. Subscribers receive the wrapper and find the real
        // exception in InnerException.
        var wrapped = new Exception($"{header} stacktrace: {exception.StackTrace}", exception);
        if (IsChannelContains(channel, LogChannel.Exceptions, LogChannel.All))
        {
            Print(LogKind.Error, record);
            Print(LogKind.Exception, wrapped.Message, wrapped);
        }

        RegisterExceptionRecord(channel, record, wrapped);
    }

    /// <summary>Enables the channel's name; true when it was not enabled before.</summary>
    public static bool RegisterChannel(Enum channel)
    {
        ArgumentNullException.ThrowIfNull(channel);
        lock (ChannelsGate)
            return EnabledChannels.Add(channel.ToString());
    }

    /// <summary>Disables the channel's name; true when it was enabled.</summary>
    public static bool UnregisterChannel(Enum channel)
    {
        ArgumentNullException.ThrowIfNull(channel);
        lock (ChannelsGate)
            return EnabledChannels.Remove(channel.ToString());
    }

    public static void UnregisterAllChannels()
    {
        lock (ChannelsGate)
            EnabledChannels.Clear();
    }

    public static void RegisterChannelsByEnumType<T>() => RegisterChannelsByEnumType(typeof(T));

    public static void RegisterChannelsByEnumType(Type type)
    {
        if (!type.IsEnum)
            throw new ArgumentException($"'{type.FullName}' must be an enumerated type");

        // Enables every name in the enum. For LogChannel that includes All, which also lets
        // through the plain records of channels that were never registered.
        foreach (Enum channel in Enum.GetValues(type))
            RegisterChannel(channel);
    }

    private static string FormatTestValues(object?[] args)
    {
        // Log("x={0}", 5) gives "x=5". Without a leading format one is made up, so Log(1, 2) uses
        // "{0},{1}" and gives "1,2". A single text with braces counts as a value and is printed as
        // it stands.
        var isFormatFirst = args.Length >= 2 && args[0] is string first && first.Contains('{');
        var format = isFormatFirst
            ? (string)args[0]!
            : string.Join(",", Enumerable.Range(0, args.Length).Select(i => $"{{{i}}}"));
        try
        {
            return string.Format(format, isFormatFirst ? args[1..] : args);
        }
        catch (Exception)
        {
            return format; // a bad format is still worth reading
        }
    }

    /// <summary>
    /// True when at least one of the channels is enabled; a null channel is passed over and never
    /// matches.
    /// </summary>
    private static bool IsChannelContains(params ReadOnlySpan<Enum?> channels)
    {
        lock (ChannelsGate)
        {
            foreach (var channel in channels)
                if (channel is not null && EnabledChannels.Contains(channel.ToString()))
                    return true;
            return false;
        }
    }

    private static void Print(LogKind kind, string record, Exception? exception = null) =>
        PlatformLog.Write(kind, record, exception, hasOwnTime: IsUseTimeFormat);

    private static string BuildHeader(Enum? channel) => $"{Header}{GetTime()}[{channel}]: ";

    /// <summary>
    /// FFF drops trailing zeros, so 250 milliseconds are shown as .25.
    /// </summary>
    private static string GetTime() => IsUseTimeFormat
        ? Clock.Now.ToString("HH:mm:ss.FFF", CultureInfo.InvariantCulture) + " "
        : "";

    private static void RegisterRecord(Enum? channel, string record) =>
        Raise(new LogRecordRegisteredEvent(channel?.ToString() ?? "", record));

    private static void RegisterExceptionRecord(Enum? channel, string record, Exception exception) =>
        Raise(new ExceptionRecordRegisteredEvent(channel?.ToString() ?? "", record, exception));

    private static void Raise(ILogRecordRegisteredEvent record)
    {
        // The flag is kept per thread. A record logged by a subscriber during a raise, or by
        // SecuredInvoke about a failed one, can still be printed but is not raised.
        if (_isRaising)
            return;

        _isRaising = true;
        try
        {
            RecordRegistered.SecuredInvoke(record);
        }
        finally
        {
            // Without this in a finally, an exception on the way would silence the event on this
            // thread for good.
            _isRaising = false;
        }
    }

    /// <summary>
    /// Subscribers are dropped too and have to subscribe again afterwards.
    /// </summary>
    private static void Reset()
    {
        RecordRegistered = null;
        Header = "";
        IsUseTimeFormat = false;
        UnregisterAllChannels();
    }
}
