using System;
using System.Buffers.Binary;
using System.Diagnostics;
using System.IO;
using SkiaSharp;

namespace Engine.Tests.Window;

/// <summary>An X screen without a monitor, and hands and eyes for it.</summary>
internal sealed class VirtualScreen : IDisposable
{
    private readonly DirectoryInfo _folder = Directory.CreateTempSubdirectory("screen");
    private readonly Process _server;
    private Process? _windowManager;

    public VirtualScreen(string size = "1600x1400x24")
    {
        _server = Start("Xvfb", "-displayfd", "1", "-screen", "0", size, "-nolisten", "tcp", "-noreset", "-fbdir", _folder.FullName);
        Display = ":" + _server.StandardOutput.ReadLine();
        // the window system's library reads the process's own environment, which .NET only copies
        SDL.SDL3.SDL_setenv_unsafe("DISPLAY", Display, 1);
    }

    public string Display { get; }

    /// <summary>Lets openbox frame and place the windows and take part in every click, as on a desktop.</summary>
    public VirtualScreen WithWindowManager()
    {
        // with none of the user's own settings
        _windowManager = Start("env", $"XDG_CONFIG_HOME={_folder.FullName}", $"XDG_CACHE_HOME={_folder.FullName}",
            "openbox", "--sm-disable", "--startup", "echo ready");
        while (_windowManager.StandardOutput.ReadLine() is { } line)
            if (line == "ready") return this;
        throw new InvalidOperationException($"openbox does not start: {_windowManager.StandardError.ReadToEnd()}");
    }

    /// <summary>Runs xdotool, for instance "mousemove 10 20 click 1".</summary>
    public void Do(string actions)
    {
        using var tool = Start("xdotool", actions.Split(' '));
        if (!tool.WaitForExit(TimeSpan.FromSeconds(30))) tool.Kill();
        tool.WaitForExit();
        if (tool.ExitCode != 0) throw new InvalidOperationException($"xdotool {actions}: exit code {tool.ExitCode}");
    }

    /// <summary>What the screen shows now.</summary>
    public SKImage TakePicture()
    {
        // the server keeps its pixels at the end of a file in the XWD format
        var file = File.ReadAllBytes(Path.Combine(_folder.FullName, "Xvfb_screen0"));
        int Field(int index) => BinaryPrimitives.ReadInt32BigEndian(file.AsSpan(4 * index));
        var (width, height, bytesPerLine) = (Field(4), Field(5), Field(12));
        var info = new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Opaque);
        return SKImage.FromPixelCopy(info, file.AsSpan(file.Length - height * bytesPerLine), bytesPerLine);
    }

    private Process Start(string program, params string[] arguments)
    {
        var start = new ProcessStartInfo(program, arguments) { RedirectStandardOutput = true, RedirectStandardError = true };
        if (Display is not null) start.Environment["DISPLAY"] = Display;
        return Process.Start(start)!;
    }

    public void Dispose()
    {
        _windowManager?.Kill();
        _windowManager?.WaitForExit();
        _windowManager?.Dispose();
        _server.Kill();
        _server.WaitForExit();
        _server.Dispose();
        _folder.Delete(recursive: true);
        SDL.SDL3.SDL_unsetenv_unsafe("DISPLAY");
    }
}
