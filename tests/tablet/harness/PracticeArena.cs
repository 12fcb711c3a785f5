using System;
using System.Diagnostics;
using System.IO;
using System.Net;
using System.Net.Sockets;
using System.Text.Json.Nodes;

namespace Vorbelkantis.Tests;

/// <summary>The practice arena as a program of its own; its time stands still unless it is told otherwise.</summary>
public sealed class PracticeArena : IDisposable
{
    private readonly Process _process;
    private readonly TcpClient _control = new();
    private readonly StreamReader _answers;
    private readonly StreamWriter _commands;

    public PracticeArena()
    {
        _process = PracticeProgram.StartServer("arena --control 0 --speed 0");
        Address = ReadAddress();
        _control.Connect(ReadAddress());
        _answers = new StreamReader(_control.GetStream());
        _commands = new StreamWriter(_control.GetStream()) { AutoFlush = true };
    }

    public IPEndPoint Address { get; }

    /// <summary>Steers the server: "step 60", "close" and so on.</summary>
    public string Tell(string command)
    {
        _commands.WriteLine(command);
        var answer = _answers.ReadLine()!;
        return answer.StartsWith("error", StringComparison.Ordinal) ? throw new ArgumentException(answer) : answer;
    }

    /// <summary>The game as the arena would send it.</summary>
    public JsonNode Game() => JsonNode.Parse(Tell("game"))!;

    public void Dispose()
    {
        _control.Dispose();
        _process.Kill();
        _process.Dispose();
    }

    private IPEndPoint ReadAddress() => IPEndPoint.Parse(_process.StandardOutput.ReadLine()!.Split(' ')[1]);
}
