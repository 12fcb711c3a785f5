using System;
using System.Diagnostics;
using System.IO;
using System.Net.Http;
using System.Net.Http.Json;
using Vorbelkantis;

namespace Tablet.Tests.Cloud;

/// <summary>The practice cloud as a program of its own, with settings that only it and these tests know.</summary>
public sealed class PracticeCloud : IDisposable
{
    private readonly HttpClient _control = new();
    private readonly Process _process;

    public PracticeCloud()
    {
        using (var writing = PracticeProgram.Start("settings", SettingsFile))
            writing.WaitForExit();
        Settings = DeploymentSettings.Read(SettingsFile);

        _process = PracticeProgram.Start("cloud", "--port", "0", "--settings", SettingsFile, "--until-stdin-closes");
        Address = _process.StandardOutput.ReadLine()!["cloud ".Length..];
    }

    /// <summary>For an arena with the same secrets.</summary>
    public string SettingsFile { get; } = Path.Combine(Path.GetTempPath(), Path.GetRandomFileName());
    public DeploymentSettings Settings { get; }
    public string Address { get; }

    /// <summary>Steers the server: "trouble", "advance?seconds=60" and so on.</summary>
    public void Tell(string route, object? body = null) =>
        _control.PostAsJsonAsync($"{Address}/practice/{route}", body).GetAwaiter().GetResult().EnsureSuccessStatusCode();

    /// <summary>From now on nobody listens at the address.</summary>
    public void Stop()
    {
        _process.StandardInput.Close();
        _process.WaitForExit();
    }

    public void Dispose()
    {
        _control.Dispose();
        Stop();
        _process.Dispose();
        File.Delete(SettingsFile);
    }
}
