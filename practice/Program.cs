/*
 * Writes a settings file or the pictures, or starts one or all practice servers and keeps them
 * open until a signal or the end of standard input. Servers start one after another, and the
 * address of a started cloud is put into the options for those that follow. The exit code is 0 for
 * success, 1 for a failure that was caught and reported, and 2 for a command line that fits no
 * command.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Net.Sockets;
using System.Runtime.InteropServices;
using System.Threading;
using System.Threading.Tasks;
using Practice;
using Practice.Arena;
using Practice.Cloud;

var starters = new Dictionary<string, Func<ServerOptions, Task<IPracticeServer>>>
{
    // the cloud comes first: the arena hands out the addresses of its pictures
    ["cloud"] = CloudServer.Start,
    ["arena"] = ArenaServer.Start,
};

if (args is ["settings", var file])
    return Write(file, () => Settings.Fresh().Write(file));
// The settings are read inside the action, so that a missing file is also reported by Write.
if (args is ["pictures", var folder, var settingsFile])
    return Write(folder, () => CameraPictures.Write(folder, Settings.Read(settingsFile).QrKey));

if (args is not [var wanted, ..] || (wanted != "all" && !starters.ContainsKey(wanted)))
{
    Console.Error.WriteLine($"usage: practice {string.Join("|", starters.Keys)}|all [--port N] [--seed N] [--speed X] [--control N]");
    Console.Error.WriteLine("                                [--play] [--verbose] [--until-stdin-closes]");
    Console.Error.WriteLine("       practice settings FILE");
    Console.Error.WriteLine("       practice pictures FOLDER SETTINGS-FILE");
    return 2;
}

var running = new List<IPracticeServer>();
// Stays "server" while the options are parsed, so an error there names no particular one.
var starting = "server";
try
{
    var options = ServerOptions.Parse(args.AsSpan(1));
    foreach (var (name, start) in starters)
    {
        if (wanted != "all" && wanted != name)
            continue;

        starting = name;
        var server = await start(options.For(name));
        // Noted at once, so that the finally block closes it even when the next server fails to
        // start.
        running.Add(server);
        // With makes new options; the servers already started keep theirs.
        if (server is CloudServer cloud)
            options = options.With(ServerOptions.CloudAddress, cloud.Address);
        foreach (var line in server.Addresses)
            Console.WriteLine(line);
    }

    await Ending(options.UntilStdinCloses);
    return 0;
}
catch (Exception error) when (error is ArgumentException or SocketException or IOException)
{
    Console.Error.WriteLine($"The practice {starting} does not run: {error.Message}");
    return 1;
}
finally
{
    // Also runs after the normal return, once Ending has let go.
    foreach (var server in running)
        await server.DisposeAsync();
}

static int Write(string path, Action write)
{
    try
    {
        write();
        Console.WriteLine($"wrote {path}");
        return 0;
    }
    catch (Exception error) when (error is IOException or UnauthorizedAccessException)
    {
        Console.Error.WriteLine(error.Message);
        return 1;
    }
}

static async Task Ending(bool untilStdinCloses)
{
    // The continuation closes the servers; it must not run on the signal's or the reader's thread.
    var ended = new TaskCompletionSource(TaskCreationOptions.RunContinuationsAsynchronously);
    void End(PosixSignalContext signal)
    {
        // Without this the system's default action would end the process before the servers are
        // closed.
        signal.Cancel = true;
        ended.TrySetResult();
    }

    using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, End);
    using var terminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, End);

    // The lines are read and dropped; only the end of the input counts. As a background thread it
    // does not hold up the exit while it waits for a line.
    if (untilStdinCloses)
        new Thread(() =>
        {
            while (Console.In.ReadLine() is not null)
            {
            }

            ended.TrySetResult();
        })
        { IsBackground = true }.Start();

    await ended.Task;
}
