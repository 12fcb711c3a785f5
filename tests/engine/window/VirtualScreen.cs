using System;
using System.Diagnostics;
using System.Globalization;

namespace Engine.Tests.Window;

/// <summary>An X screen without a monitor, and hands for it.</summary>
internal sealed class VirtualScreen : IDisposable
{
    private readonly Process _server;

    public VirtualScreen(string size = "1600x1400x24")
    {
        _server = Start("Xvfb", "-displayfd", "1", "-screen", "0", size, "-nolisten", "tcp");
        Display = ":" + _server.StandardOutput.ReadLine();
        // the window system's library reads the process's own environment, which .NET only copies
        SDL.SDL3.SDL_setenv_unsafe("DISPLAY", Display, 1);
    }

    public string Display { get; }

    /// <summary>Runs xdotool, for instance "mousemove 10 20 click 1".</summary>
    public void Do(string actions)
    {
        using var tool = Start("xdotool", actions.Split(' '));
        if (!tool.WaitForExit(TimeSpan.FromSeconds(10))) tool.Kill();
        tool.WaitForExit();
        if (tool.ExitCode != 0) throw new InvalidOperationException($"xdotool {actions}: exit code {tool.ExitCode.ToString(CultureInfo.InvariantCulture)}");
    }

    private Process Start(string program, params string[] arguments)
    {
        var start = new ProcessStartInfo(program, arguments) { RedirectStandardOutput = true, RedirectStandardError = true };
        if (Display is not null) start.Environment["DISPLAY"] = Display;
        return Process.Start(start)!;
    }

    public void Dispose()
    {
        _server.Kill();
        _server.WaitForExit();
        _server.Dispose();
        SDL.SDL3.SDL_unsetenv_unsafe("DISPLAY");
    }
}
