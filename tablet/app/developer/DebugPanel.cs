/*
 * Collects two streams in two ConsoleParams: entries of Log go to Console, records of the two
 * arena client channels to Protocol. Both arrive on whatever thread logs, so Init posts them to
 * the stage before they touch the logs, the colour or the save flags. Anything but plain
 * information also colours the button and sees to it that the console log is saved to the session
 * file. State decides what is drawn and whether a blocker covers the screen beneath, and the
 * release undoes the subscriptions and the blocker.
 */
using System;
using System.Collections;
using System.Globalization;
using Engine;
using Trevano;
using Trevano.Core;
using Trevano.Logs.Events;
using Trevano.UI;
using Trevano.Utils;
using Zorvex.Network.ArenaClient.Corran;

namespace Zorvex.CorranCustomer;

/// <summary>Keeps the log and the arena's protocol for a developer, who can read, copy and mail them over any screen.</summary>
[CustomInitialized]
public sealed partial class DebugPanel : Singleton<DebugPanel>
{
    public static readonly Color AfterWarning = new(1, 0.92156863f, 0.015686275f), AfterError = new(1, 0, 0);

    private readonly SessionLogFile _file = new(Clock.Now);
    private bool _isFileStale, _isSaving;

    public ConsoleParams Console { get; } = new();
    public ConsoleParams Protocol { get; } = new();
    public DebugPanelPage Page { get; private set; }

    /// <summary>Tells the worst that was logged since the last Clear.</summary>
    public Color ButtonColor { get; private set; } = Color.White;

    public DebugPanelState State
    {
        get;
        set
        {
            // Tested before the field changes, since it is the old state that tells whether a
            // blocker has to be lifted.
            if (field == DebugPanelState.Activate) UIManager.HideBlocker();
            field = value;
            BlockWhileViewing();
            Console.MoveToEnd();
        }
    }

    private ConsoleParams Shown => Page == DebugPanelPage.Console ? Console : Protocol;

    protected override void Init()
    {
        base.Init();
        // records come on the thread that writes them
        var (addEntry, addLine) = (Lifetime.Guard<LogEntry>(AddEntry), Lifetime.Guard<string>(Protocol.Append));
        Action<LogEntry> onEntry = entry => Stage.Post(() => addEntry(entry));
        Action<ILogRecordRegisteredEvent> onRecord = record =>
        {
            // Filtered and stamped before posting, so other channels cost the stage nothing and
            // the time is that of the record.
            if (ToProtocolLine(record) is { } line) Stage.Post(() => addLine(line));
        };
        Log.Sink += onEntry;
        Logger.RecordRegistered += onRecord;
        AtRelease(() =>
        {
            Log.Sink -= onEntry;
            Logger.RecordRegistered -= onRecord;
            State = DebugPanelState.Deactivate;
        });
    }

    protected override void HandleFrame()
    {
        base.HandleFrame();
        // the next screen, or a request that ends, lifts the blocker
        BlockWhileViewing();
    }

    private static string? ToProtocolLine(ILogRecordRegisteredEvent record)
    {
        var direction = record.Channel switch
        {
            nameof(CorranClientLogChannel.CorranClient_IN) => "[In]:",
            nameof(CorranClientLogChannel.CorranClient_OUT) => "[Out]:",
            _ => null,
        };
        if (direction is null) return null;
        // Keeps what follows the first "]:", so "a]:b]:c" gives "b]:c"; a record without it stays
        // whole.
        var text = record.Record.Split("]:", 2)[^1].TrimEnd();
        return string.Create(CultureInfo.InvariantCulture, $"Zorvex {Clock.Now:HH:mm:ss.FFF} {direction}{text}");
    }

    private void BlockWhileViewing()
    {
        if (State == DebugPanelState.Activate) UIManager.ShowBlocker(withLoadingMessage: false);
    }

    private void AddEntry(LogEntry entry)
    {
        if (entry.Kind == LogKind.Information)
        {
            Console.Append($"Log:\n{entry.Text}");
            return;
        }
        Console.Append($"{entry.Kind}:\n{entry.Text}\n{entry.Exception}");
        // A warning after an error leaves the button red until Clear, while a warning on white or
        // yellow gives yellow.
        ButtonColor = entry.Kind == LogKind.Warning && ButtonColor != AfterError ? AfterWarning : AfterError;
        _isFileStale = true;
        if (!_isSaving) StartRoutine(SaveWhileStale());
    }

    /// <summary>A burst of warnings is written once, not once for each.</summary>
    private IEnumerator SaveWhileStale()
    {
        _isSaving = true;
        while (_isFileStale)
        {
            // Lowered before the save, so an entry that comes while the file is written raises it
            // again and causes one more round with the newer log.
            _isFileStale = false;
            yield return _file.Save(Console.Log);
        }
        _isSaving = false;
    }

    private void Clear()
    {
        ButtonColor = Color.White;
        Shown.Clear();
    }

    private IEnumerator Copy(ConsoleParams page)
    {
        // A copy from the console page takes both logs, one from the protocol page only its own.
        var text = page == Console ? $"{Console.Log}\n\nProtocol\n{Protocol.Log}" : Protocol.Log;
        Device.Clipboard.Text = text;
        NativePluginProxy.setPasteboardString(text);
        var save = _file.Save(Console.Log);
        yield return save;
        page.Append(save.Result ? "\nCopy success" : "\nCopied, but the log file can not be written");
    }

    private void DestroyDebug()
    {
        Host.Destroy();
        Logger.UnregisterAllChannels();
        Logger.RegisterChannel(AppLogChannel.Exceptions);
        AppController.Instance.DiagnosticCommand?.Terminate(true);
    }
}
