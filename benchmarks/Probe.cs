using System;
using System.Collections.Generic;
using System.Diagnostics;
using System.Globalization;
using System.IO;
using System.Linq;
using System.Runtime.InteropServices;
using System.Text;
using System.Threading;
using System.Threading.Tasks;

namespace Benchmarks;

/// <summary>
/// Measures the program from the side of the system: CPU clocks, memory and, through the X DAMAGE extension, what really reaches the
/// screen. Linux with X11 only; the window lies at 0,0 and is 800 x 1280.
/// </summary>
public static unsafe class Probe
{
    /// <summary>The part of the screen looked at to tell whether rows are shown: one row high, without the scroll bar.</summary>
    private const int StripY = 640, StripWidth = 780, StripHeight = 125;

    /// <summary>The system's numbers for the processor time of the whole process and of the thread that asks.</summary>
    private const int ProcessClock = 2, ThreadClock = 3;

    /// <summary>When the last rectangle of each frame came.</summary>
    private static readonly List<long> Frames = new(100_000);
    private static readonly TaskCompletionSource<long> FirstRows = new(TaskCreationOptions.RunContinuationsAsynchronously);
    private static double _watchCpu;
    private static long _rowsChanged;

    public static long Now => Stopwatch.GetTimestamp();
    public static double Ms(long from, long to) => (to - from) * 1000.0 / Stopwatch.Frequency;
    public static double ThreadCpu => Clock(ThreadClock);

    /// <summary>Stopwatch time at which the process was started: PROBE_T0 ($EPOCHREALTIME of the starting shell).</summary>
    public static long ProcessStart()
    {
        var t0 = double.Parse(Environment.GetEnvironmentVariable("PROBE_T0") ?? throw new InvalidOperationException("PROBE_T0 is not set"),
            CultureInfo.InvariantCulture);
        return Now - (long)(((DateTime.UtcNow - DateTime.UnixEpoch).TotalSeconds - t0) * Stopwatch.Frequency);
    }

    /// <summary>Highest resident memory of this process so far, in MB (2^20 bytes).</summary>
    public static double PeakMb => long.Parse(File.ReadLines("/proc/self/status").First(l => l.StartsWith("VmHWM"))
        .Split(' ', StringSplitOptions.RemoveEmptyEntries)[1]) / 1024.0;

    public sealed record Mark(long Time, double Cpu, double XCpu, double AllCpu);

    public static Mark Begin() => new(Now, Clock(ProcessClock) - _watchCpu, XServerCpu(), AllCpu());

    /// <summary>What happened since <paramref name="from"/>: CPU use, frames that reached the screen, the gaps between them.</summary>
    public static Dictionary<string, object> End(Mark from)
    {
        var to = Begin();
        var s = Ms(from.Time, to.Time) / 1000;
        List<long> shown;
        lock (Frames) shown = Frames.Where(t => t >= from.Time && t <= to.Time).ToList();
        var gaps = shown.Zip(shown.Skip(1), Ms).ToList();
        return new()
        {
            ["cpu_s_per_s"] = (to.Cpu - from.Cpu) / s,
            ["xserver_cpu_s_per_s"] = (to.XCpu - from.XCpu) / s,
            ["others_cpu_s_per_s"] = Math.Max(0, to.AllCpu - from.AllCpu - (to.Cpu - from.Cpu) - (to.XCpu - from.XCpu)) / s,
            ["frames_per_s"] = shown.Count / s,
            ["gap_ms_median"] = Percentile(gaps, 50),
            ["gap_ms_p99"] = Percentile(gaps, 99),
            ["peak_mb"] = PeakMb,
        };
    }

    public static double Percentile(List<double> values, double p)
    {
        if (values.Count == 0) return 0;
        var sorted = values.Order().ToList();
        return sorted[Math.Clamp((int)Math.Ceiling(sorted.Count * p / 100) - 1, 0, sorted.Count - 1)];
    }

    public static void Print(string mode, Dictionary<string, object> values)
    {
        var line = new StringBuilder($"{{\"measure\":\"{mode}\"");
        foreach (var (key, value) in values)
            line.Append(CultureInfo.InvariantCulture, $",\"{key}\":{(value is double d ? Math.Round(d, 4) : value)}");
        Console.WriteLine(line.Append('}'));
    }

    /// <summary>Watches the whole screen from now on. Call it before the window opens its display.</summary>
    public static void WatchScreen()
    {
        XInitThreads();
        new Thread(Watch) { IsBackground = true, Name = "probe" }.Start();
    }

    /// <summary>Completes with the time of the first frame with rows: more than 8 colours in the strip.</summary>
    public static Task<long> RowsOnScreen => FirstRows.Task;

    /// <summary>When true, <see cref="RowsChanged"/> is the time at which the pixels of the strip last changed.</summary>
    public static volatile bool WatchRows;
    public static long RowsChanged => Volatile.Read(ref _rowsChanged);

    private static void Watch()
    {
        var display = XOpenDisplay(null);
        if (display == 0 || XDamageQueryExtension(display, out var firstEvent, out _) == 0)
            throw new InvalidOperationException("no X display with the DAMAGE extension");
        var root = XDefaultRootWindow(display);
        XDamageCreate(display, root, 0);                    // 0: every damaged rectangle is reported
        var e = stackalloc long[24];
        long last = 0;
        int left = 0, top = 0, right = 0, bottom = 0, strip = 0;        // what the present frame covers so far
        while (true)
        {
            XNextEvent(display, e);
            var now = Now;
            if (*(int*)e != firstEvent) continue;
            var area = (short*)(e + 8);
            int x = area[0], y = area[1], r = x + (ushort)area[2], b = y + (ushort)area[3];

            // A frame may come in several rectangles side by side. One that covers something again, or comes 10 ms later, is a new frame.
            var sameFrame = Ms(last, now) < 10 && !(x < right && r > left && y < bottom && b > top);
            (left, top, right, bottom) = sameFrame
                ? (Math.Min(left, x), Math.Min(top, y), Math.Max(right, r), Math.Max(bottom, b))
                : (x, y, r, b);
            last = now;
            lock (Frames)
                if (sameFrame) Frames[^1] = now;
                else Frames.Add(now);

            if ((WatchRows || !FirstRows.Task.IsCompleted) && y < StripY + StripHeight && b > StripY)
            {
                var (hash, colours) = Strip(display, root);
                if (colours > 8) FirstRows.TrySetResult(now);
                if (hash != strip) Volatile.Write(ref _rowsChanged, now);
                strip = hash;
            }
            _watchCpu = ThreadCpu;
        }
    }

    private static (int Hash, int Colours) Strip(nint display, nint root)
    {
        var image = XGetImage(display, root, 0, StripY, StripWidth, StripHeight, ~0ul, 2);
        var pixels = new Span<int>((void*)*(nint*)(image + 16), StripWidth * StripHeight);
        var hash = new HashCode();
        hash.AddBytes(MemoryMarshal.AsBytes(pixels));
        var colours = new HashSet<int>();
        for (var i = 0; i < pixels.Length && colours.Count <= 8; i++) colours.Add(pixels[i]);
        XDestroyImage(image);
        return (hash.ToHashCode(), colours.Count);
    }

    private static double Clock(int id)
    {
        var t = stackalloc long[2];
        clock_gettime(id, t);
        return t[0] + t[1] / 1e9;
    }

    /// <summary>CPU seconds of the X server, whose process id is in PROBE_XSERVER (10 ms steps).</summary>
    private static double XServerCpu()
    {
        if (Environment.GetEnvironmentVariable("PROBE_XSERVER") is not { } pid) return 0;
        var text = File.ReadAllText($"/proc/{pid}/stat");
        var s = text[(text.LastIndexOf(')') + 2)..].Split(' ');
        return (long.Parse(s[11]) + long.Parse(s[12])) / 100.0;
    }

    private static double AllCpu()
    {
        var f = File.ReadLines("/proc/stat").First().Split(' ', StringSplitOptions.RemoveEmptyEntries);
        return (long.Parse(f[1]) + long.Parse(f[2]) + long.Parse(f[3]) + long.Parse(f[6]) + long.Parse(f[7])) / 100.0;
    }

    [DllImport("libc")] private static extern int clock_gettime(int id, long* time);
    [DllImport("libX11.so.6")] private static extern int XInitThreads();
    [DllImport("libX11.so.6")] private static extern nint XOpenDisplay(string? name);
    [DllImport("libX11.so.6")] private static extern nint XDefaultRootWindow(nint display);
    [DllImport("libX11.so.6")] private static extern int XNextEvent(nint display, long* e);
    [DllImport("libX11.so.6")]
    private static extern nint XGetImage(
        nint display, nint drawable, int x, int y, uint w, uint h, ulong planes, int format);
    [DllImport("libX11.so.6")] private static extern int XDestroyImage(nint image);
    [DllImport("libXdamage.so.1")] private static extern int XDamageQueryExtension(nint display, out int firstEvent, out int firstError);
    [DllImport("libXdamage.so.1")] private static extern nint XDamageCreate(nint display, nint drawable, int level);
}
