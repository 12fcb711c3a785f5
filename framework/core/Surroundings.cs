using System;
using System.IO;

namespace Trevano.Core;

/// <summary>What the framework takes from the machine it runs on; tests and the stage put their own in place.</summary>
public static class Surroundings
{
    static Surroundings()
    {
        Reset();
        Statics.OnReset(Reset);
    }

    /// <summary>Receives what <see cref="Logger"/> prints; may be called from any thread.</summary>
    public static Action<LogEntry> LogSink { get; set; } = null!;

    /// <summary>The local wall clock.</summary>
    public static Func<DateTime> Now { get; set; } = null!;

    public static Random Random { get; set; } = null!;

    /// <summary>The writable folder that outlives the program.</summary>
    public static string PersistentDataPath { get; set; } = null!;

    /// <summary>The read-only folder of shipped files.</summary>
    public static string AssetsPath { get; set; } = null!;

    private static void Reset()
    {
        LogSink = entry => Console.Error.WriteLine(entry);
        Now = () => DateTime.Now;
        Random = Random.Shared;
        PersistentDataPath = Path.Combine(
            Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData), "Vorbelkantis");
        AssetsPath = Path.Combine(AppContext.BaseDirectory, "assets");
    }
}
