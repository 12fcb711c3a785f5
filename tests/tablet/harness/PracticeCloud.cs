using System;
using System.Diagnostics;
using System.Net.Http;
using System.Net.Http.Json;

namespace Vorbelkantis.Tests;

/// <summary>The practice cloud as a program of its own, with settings that only it and these tests know.</summary>
public sealed class PracticeCloud : IDisposable
{
    private readonly HttpClient _control = new();
    private readonly Process _process;

    public PracticeCloud()
    {
        _process = PracticeProgram.StartServer("cloud");
        Address = _process.StandardOutput.ReadLine()!["cloud ".Length..];
    }

    public DeploymentSettings Settings { get; } = DeploymentSettings.Read(PracticeProgram.SettingsFile);
    public string Address { get; }

    /// <summary>Steers the server: "trouble", "advance?seconds=60" and so on.</summary>
    public void Tell(string route, object? body = null) =>
        _control.PostAsJsonAsync($"{Address}/practice/{route}", body).GetAwaiter().GetResult().EnsureSuccessStatusCode();

    /// <summary>What the server shows at a path such as "/practice/waivers".</summary>
    public byte[] Read(string path) => _control.GetByteArrayAsync(Address + path).GetAwaiter().GetResult();

    /// <summary>From now on nobody listens at the address.</summary>
    public void Stop()
    {
        _process.Kill();
        _process.WaitForExit();
    }

    public void Dispose()
    {
        _control.Dispose();
        Stop();
        _process.Dispose();
    }
}
