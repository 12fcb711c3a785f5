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

    public VirtualScreen(string size = "1600x1400x24")
    {
        _server = Start("Xvfb", "-displayfd", "1", "-screen", "0", size, "-nolisten", "tcp", "-noreset", "-fbdir", _folder.FullName);
        Display = ":" + _server.StandardOutput.ReadLine();
        // the window system's library reads the process's own environment, which .NET only copies
        SDL.SDL3.SDL_setenv_unsafe("DISPLAY", Display, 1);
    }

    public string Display { get; }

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
        _server.Kill();
        _server.WaitForExit();
        _server.Dispose();
        _folder.Delete(recursive: true);
        SDL.SDL3.SDL_unsetenv_unsafe("DISPLAY");
    }
}
