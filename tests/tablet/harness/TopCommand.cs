using System;
using System.Collections.Concurrent;
using System.Diagnostics;
using System.IO;
using System.Linq;
using Xunit;

namespace Vorbelkantis.Tests;

/// <summary>One of the commands at the top of the checkout, started as a user starts it.</summary>
internal sealed class TopCommand : IDisposable
{
    /// <summary>A command may have to build first.</summary>
    public static readonly TimeSpan Patience = TimeSpan.FromMinutes(10);

    private readonly ConcurrentQueue<string> _lines = new();
    private readonly Process _process;

    public TopCommand(string name, string[] arguments, params (string Name, string Value)[] variables)
    {
        // this test's own folder is tests/tablet/bin/CONFIGURATION/FRAMEWORK
        var top = Path.GetFullPath(Path.Combine(AppContext.BaseDirectory, "../../../../.."));
        var start = new ProcessStartInfo(
            Path.Combine(top, name), arguments)
        { RedirectStandardOutput = true, RedirectStandardError = true };
        // the user's own settings must not lead a test to a real arena
        foreach (var variable in start.Environment.Keys.Where(static key => key.StartsWith(DeploymentSettings.VariablePrefix)).ToList())
            start.Environment.Remove(variable);
        // a build's helpers would outlive the command and hold its output open
        start.Environment["MSBUILDDISABLENODEREUSE"] = "1";
        foreach (var (variable, value) in variables) start.Environment[variable] = value;
        _process = Process.Start(start)!;
        _process.OutputDataReceived += Keep;
        _process.ErrorDataReceived += Keep;
        _process.BeginOutputReadLine();
        _process.BeginErrorReadLine();
    }

    public string Output => string.Join('\n', _lines);
    public bool HasEnded => _process.HasExited;

    /// <summary>Waits for an end without a fault, and returns all that was printed.</summary>
    public string Finish()
    {
        Assert.True(_process.WaitForExitAsync().Wait(Patience), $"The command does not end:\n{Output}");
        Assert.True(_process.ExitCode == 0, $"The command ended with {_process.ExitCode}:\n{Output}");
        return Output;
    }

    /// <summary>Asks it to end, as a machine does that shuts down.</summary>
    public void Terminate()
    {
        using var kill = Process.Start("bash", ["-c", $"kill {_process.Id}"]);
        kill.WaitForExit();
    }

    public void Dispose()
    {
        _process.Kill(entireProcessTree: true);
        _process.Dispose();
    }

    private void Keep(object sender, DataReceivedEventArgs line)
    {
        if (line.Data is { } text) _lines.Enqueue(text);
    }
}
