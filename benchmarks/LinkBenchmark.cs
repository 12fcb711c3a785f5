/*
 * Compares the program's message reader with System.Text.Json, then loads the real link.
 * MeasureFlood starts the practice arena as a separate process, connects the gateway to it and
 * steers it with text commands over a second, control connection. The main thread meanwhile steps
 * the stage at sixty frames a second, and a handler counts what arrives. The last test sends one
 * very large answer and times how long the notification behind it has to wait. Processor times
 * come from /proc, so this part needs Linux.
 */
using System;
using System.Collections.Generic;
using System.Diagnostics;
using System.Globalization;
using System.IO;
using System.Linq;
using System.Net;
using System.Net.Sockets;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Threading;
using System.Threading.Tasks;
using Engine;
using Zorvex.CorranCustomer.Gateway;
using Zorvex.Network.ArenaClient.Corran;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer.Players;
using Zorvex.Network.ArenaClient.Corran.Messages;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Benchmarks;

/// <summary>The link to the arena server under load, and what reading a message costs.</summary>
internal static class LinkBenchmark
{
    /// <summary>
    /// Over the 10 seconds this makes 100,000 notifications.
    /// </summary>
    private const int PerSecond = 10_000;
    private const int Seconds = 10;
    private const int PlayersInArena = 25_000;

    public static void Run()
    {
        MeasureReading();
        MeasureFlood();
    }

    private static void MeasureFlood()
    {
        using var arena = StartArena(out var address, out var control);
        using var stage = new Stage();
        // Set before Activate, so that the gateway finds the practice arena when it connects.
        CorranClientAdapter.FindServer = () => address;
        CorranGateway.Instance.Activate();
        var frames = new List<double>();
        // The frames spent connecting go into a list that is thrown away, which keeps them out of
        // the flood's figures.
        StepUntil(() => CorranClientAdapter.Instance.State == CorranClientState.Connected, []);

        int arrived = 0, misplaced = 0;
        // Ids are expected to count up from 0, so each is compared with the number that came
        // before it. One lost message puts all later ones out of place: after 0, 1, 3 the id 3
        // meets a count of 2, and 4 then meets 3.
        CorranGateway.Instance.Arena.ArmoryChanged.Add(armory =>
        {
            if (armory.ArmoryId != arrived.ToString(CultureInfo.InvariantCulture)) misplaced++;
            arrived++;
        });
        // Tell blocks until the arena answers. It runs on another thread because this one has to
        // go on stepping the stage.
        var flood = Task.Run(() => Tell(control, $"flood {PerSecond * Seconds} {PerSecond}"));
        var start = Stopwatch.StartNew();
        // Gives up after 20 seconds, twice the planned length, so that lost messages show as a
        // lower count and not as an endless wait.
        StepUntil(() => arrived == PerSecond * Seconds || start.Elapsed.TotalSeconds > 2 * Seconds, frames);
        // Also brings out an exception from the sending task, which would otherwise go unnoticed.
        flood.Wait();

        frames.Sort();
        Console.WriteLine(
            $"{arrived} of {PerSecond * Seconds} notifications in {start.Elapsed.TotalSeconds:0.0} s, {misplaced} out of place");
        Console.WriteLine(
            $"main thread per frame: 99 of 100 below {frames[frames.Count * 99 / 100]:0.00} ms, longest {frames[^1]:0.00} ms");

        // The stated return type makes this a list of the base class, which a list of the derived
        // class could not stand in for.
        var players = Enumerable.Range(0, PlayersInArena)
            .Select(static PlayerArenaProfileDto (id) => new VelkanArenaProfileDto { Id = id, Nickname = $"Player {id}" }).ToList();
        var answer = new MessageSerializer(MessageProducer.Corran).Serialize(new GetPlayersInArenaResponse { Id = "", Players = players });
        // Sent before the clock restarts, so that this exchange isn't part of the wait.
        Tell(control, "packing ShortFrames");
        start.Restart();
        Tell(control, $"send {answer}");
        // A single notification behind the big answer. Its arrival lifts the count past the
        // 100,000 of the flood and ends the wait.
        Tell(control, "flood 1 1");
        StepUntil(() => arrived > PerSecond * Seconds, []);
        Console.WriteLine($"the next notification waits {start.Elapsed.TotalSeconds:0.0} s for {PlayersInArena} players in frames of 8 KB");
        // The arena was started with --until-stdin-closes, so closing its input is what ends it.
        // Waiting first would block.
        arena.StandardInput.Close();
        arena.WaitForExit();
    }

    /// <summary>Sixty frames a second; notes the milliseconds that the thread runs in each.</summary>
    private static void StepUntil(Func<bool> condition, List<double> frames)
    {
        while (!condition())
        {
            var start = Stopwatch.GetTimestamp();
            // The processor time is the first number in the thread's schedstat, in nanoseconds. It
            // leaves out sleeping and waiting, while start follows the wall clock and serves only
            // to pace the frames.
            var ranBefore = ReadRunTime();
            Stage.Current.Step();
            frames.Add(ReadRunTime() - ranBefore);
            // A frame that took 5 ms sleeps for about 11.7. One that overran goes straight on to
            // the next, without catching up.
            var rest = TimeSpan.FromSeconds(1 / 60.0) - Stopwatch.GetElapsedTime(start);
            if (rest > TimeSpan.Zero) Thread.Sleep(rest);
        }
    }

    /// <summary>Milliseconds that this thread has had a processor: other programs on the machine don't count.</summary>
    private static double ReadRunTime() =>
        double.Parse(File.ReadAllText("/proc/thread-self/schedstat").Split(' ')[0], CultureInfo.InvariantCulture) / 1e6;

    private static void MeasureReading()
    {
        var serializer = new MessageSerializer(MessageProducer.Corran);
        // The converter lets the plain reader accept enum values written as names.
        var plain = new JsonSerializerOptions { Converters = { new JsonStringEnumConverter() } };
        foreach (var message in Samples())
        {
            var text = serializer.Serialize(message);
            var ours = Time(() => serializer.Deserialize(text));
            // Both readers get the same text. The type is passed at run time because the variable
            // is only known as IMessage, an interface. A printed ratio above 1 means the program's
            // own reader is slower.
            var theirs = Time(() => JsonSerializer.Deserialize(text, message.GetType(), plain));
            Console.WriteLine($"{message.GetType().Name}, {text.Length} characters: {ours:0.0} µs, "
                + $"{ours / theirs:0.00} times System.Text.Json's plain reading");
        }
    }

    /// <summary>
    /// Three sizes: a few fields, a nested list of 6 * 12 = 72 guns, and a flat list of 200
    /// weapons.
    /// </summary>
    private static IEnumerable<IMessage> Samples()
    {
        yield return new TeamScoreChangedNotification { GameId = "g1", TeamId = "t1", Score = 12 };
        yield return new ArmoriesReloadedNotification
        {
            Armories = Enumerable.Range(0, 6).Select(i => new ArmoryInfoDto
            {
                Id = $"armory-{i}",
                Name = $"Armory {i}",
                GunInfos = Enumerable.Range(0, 12).Select(gun => new GunInfoDto { Id = gun, Connected = true }).ToList(),
            }).ToList(),
        };
        yield return new GetAllWeaponsResponse
        {
            Id = "r1",
            RegularWeaponTypes = Enumerable.Range(0, 200).Select(i => new RegularWeaponTypeDto
            {
                Id = $"weapon-{i}",
                Name = $"Weapon {i}",
                Description = "Shoots far and fast",
                CreatedDate = new DateTime(2026, 3, 5),
                Accuracy = i,
            }).ToList(),
        };
    }

    /// <summary>Microseconds of one call, the best of several rounds.</summary>
    private static double Time(Func<object?> call)
    {
        // Takes the lowest average of 20 rounds of 200 calls, since compilation and interruptions
        // only make a round longer.
        var best = double.MaxValue;
        for (var round = 0; round < 20; round++)
        {
            var start = Stopwatch.GetTimestamp();
            for (var i = 0; i < 200; i++) call();
            best = Math.Min(best, Stopwatch.GetElapsedTime(start).TotalMicroseconds / 200);
        }
        return best;
    }

    private static Process StartArena(out IPEndPoint address, out IPEndPoint control)
    {
        // The build folder below bin is carried over to the practice program. From
        // benchmarks/bin/Release/x the relative path is Release/x, which leads to
        // practice/bin/Release/x/practice.dll, so both must be built in the same configuration.
        var here = AppContext.BaseDirectory.TrimEnd(Path.DirectorySeparatorChar);
        var program = Path.GetFullPath(Path.Combine(here, "../../../../practice/bin",
            Path.GetRelativePath(Path.Combine(here, "../.."), here), "practice.dll"));
        var process = Process.Start(new ProcessStartInfo("dotnet",
            [program, "arena", "--port", "0", "--control", "0", "--speed", "0", "--until-stdin-closes"])
        {
            RedirectStandardInput = true,
            RedirectStandardOutput = true,
        })!;
        // The arena prints the address for clients first and the one for control second, so the
        // order of these two calls matters. Each is the second word of its line, and is read back
        // because the ports were given as 0.
        address = ReadAddress();
        control = ReadAddress();
        return process;

        IPEndPoint ReadAddress() => IPEndPoint.Parse(process.StandardOutput.ReadLine()!.Split(' ')[1]);
    }

    /// <summary>
    /// Opens a connection for each command and returns once a line of answer has come or the
    /// connection has closed. The answer itself is dropped.
    /// </summary>
    private static void Tell(IPEndPoint control, string command)
    {
        using var client = new TcpClient();
        client.Connect(control);
        using var answers = new StreamReader(client.GetStream());
        client.GetStream().Write(System.Text.Encoding.ASCII.GetBytes(command + "\n"));
        answers.ReadLine();
    }
}
