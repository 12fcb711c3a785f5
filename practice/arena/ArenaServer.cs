/*
 * Starts a practice arena from command line options and holds it, with an optional control port,
 * until it is disposed of. Start reads the shared settings, creates the PracticeArena, which
 * listens as soon as it is constructed, and wraps both in a server that reports their addresses.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Threading.Tasks;

namespace Practice.Arena;

/// <summary>The practice arena as the command line starts it, with its control port.</summary>
public sealed class ArenaServer : IPracticeServer
{
    private readonly PracticeArena _arena;
    private readonly ControlPort? _control;

    private ArenaServer(PracticeArena arena, int? controlPort)
    {
        _arena = arena;
        // Without the control option there is no port; with 0 the system picks a free one, which
        // Addresses then shows.
        _control = controlPort is { } port ? new ControlPort(arena, port) : null;
    }

    public IReadOnlyList<string> Addresses => _control is null
        ? [$"arena 127.0.0.1:{_arena.Port}"]
        : [$"arena 127.0.0.1:{_arena.Port}", $"control 127.0.0.1:{_control.Port}"];

    public static Task<IPracticeServer> Start(ServerOptions options)
    {
        var shared = ReadSharedSettings(options);
        // Time runs at speed 1 unless told otherwise, whereas ArenaSettings by itself leaves the
        // speed at 0, which stops it.
        var arena = new PracticeArena(new ArenaSettings
        {
            Port = options.Whole("port") ?? ArenaSettings.UsualPort,
            Seed = options.Whole("seed") ?? 1,
            Speed = options.Number("speed") ?? 1,
            OfflinePassPhrase = shared.OfflinePassPhrase,
            CipherSalt = shared.CipherSalt,
            PicturesAddress = $"{options.Text(ServerOptions.CloudAddress) ?? shared.CloudAddress}/pictures",
            Verbose = options.Has("verbose"),
            Log = text => Console.Error.WriteLine($"{DateTime.Now:HH:mm:ss.fff} Arena: {text}"),
        });
        arena.PlayByItself(options.Has("play"));
        return Task.FromResult<IPracticeServer>(new ArenaServer(arena, options.Whole("control")));
    }

    public async ValueTask DisposeAsync()
    {
        // The control port goes first, because its commands still call the arena until its talks
        // have ended.
        if (_control is not null)
            await _control.DisposeAsync();
        await _arena.DisposeAsync();
    }

    /// <summary>Without a settings file everything works but the operators' sign-in without the cloud.</summary>
    private static Settings ReadSharedSettings(ServerOptions options)
    {
        // A file named on the command line must exist: its absence is thrown to the caller, and
        // only the search below gets by without one.
        if (options.Text("settings") is { } file)
            return Settings.Read(file);

        try
        {
            return Settings.ReadNearest();
        }
        catch (FileNotFoundException missing)
        {
            Console.Error.WriteLine(missing.Message);
            return new Settings();
        }
    }
}
