/*
 * Listens on the loopback address and answers each line a client sends with the result of
 * ControlCommands.Run. Welcome accepts clients and starts a Talk for each, so several can be
 * connected at once. One cancellation token ends them all.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Net;
using System.Net.Sockets;
using System.Threading;
using System.Threading.Tasks;

namespace Practice.Arena;

/// <summary>Takes control commands on a port of its own.</summary>
public sealed class ControlPort : IAsyncDisposable
{
    private readonly TcpListener _listener;
    private readonly ControlCommands _commands;
    private readonly CancellationTokenSource _end = new();
    private readonly Task _work;

    public ControlPort(PracticeArena arena, int port)
    {
        _commands = new ControlCommands(arena);
        _listener = new TcpListener(IPAddress.Loopback, port);
        _listener.Start();
        // Comes last, because Welcome runs in the constructor up to its first wait and needs the
        // listener started.
        _work = Welcome();
    }

    public int Port => ((IPEndPoint)_listener.LocalEndpoint).Port;

    public async ValueTask DisposeAsync()
    {
        // Cancelling ends the accept and the reads; _work completes only after the talks, so
        // nothing uses the listener or the token when they are disposed of.
        await _end.CancelAsync();
        await _work;
        _listener.Dispose();
        _end.Dispose();
    }

    private async Task Welcome()
    {
        var talks = new List<Task>();
        try
        {
            while (true)
            {
                var client = await _listener.AcceptTcpClientAsync(_end.Token);
                // Drops finished talks, so that the list does not grow with every client that ever
                // came.
                talks.RemoveAll(talk => talk.IsCompleted);
                talks.Add(Talk(client));
            }
        }
        catch (OperationCanceledException)
        {
            await Task.WhenAll(talks);
        }
    }

    private async Task Talk(TcpClient client)
    {
        using var connection = client;
        using var reader = new StreamReader(client.GetStream());
        await using var writer = new StreamWriter(client.GetStream()) { AutoFlush = true };
        try
        {
            // A null line means that the client has closed its side, which ends the talk.
            while (await reader.ReadLineAsync(_end.Token) is { } line)
                await writer.WriteLineAsync(_commands.Run(line));
        }
        catch (Exception error) when (error is IOException or OperationCanceledException)
        {
            // whoever gave the commands has gone, or the arena closes
        }
    }
}
