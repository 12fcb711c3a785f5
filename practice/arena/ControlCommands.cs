using System;
using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using System.Text.Json;
using Practice.Arena.State;
using Practice.Arena.Wire;

namespace Practice.Arena;

/// <summary>Lets another program run the arena with lines of text; each gets one line back.</summary>
public sealed class ControlCommands
{
    private const string Done = "ok";

    private readonly PracticeArena _arena;
    private readonly Dictionary<string, Func<string[], string>> _commands;

    public ControlCommands(PracticeArena arena)
    {
        _arena = arena;
        var faults = arena.Faults;
        _commands = new()
        {
            ["game"] = _ => arena.ActiveGame,
            ["breaches"] = _ => JsonSerializer.Serialize(arena.Breaches),
            ["connections"] = _ => arena.Connections.ToString(CultureInfo.InvariantCulture),

            ["step"] = Do(words => arena.Step(Number(words[0]))),
            ["speed"] = Do(words => arena.Speed = Number(words[0])),
            ["state"] = Do(words => arena.Change(world => Force(world, Enum.Parse<GameState>(words[0])))),
            ["gun"] = Do(words => arena.Change(world => SetGun(world, (int)Number(words[0]), Enum.Parse<DeviceState>(words[1])))),
            ["coins"] = Do(words => arena.Change(world => world.Shop.AddCoins((int)Number(words[0])))),

            ["flood"] = Do(words => new Flood(arena).Run((int)Number(words[0]), Number(words[1]))),

            ["refuse"] = Do(words => faults.RefuseNext(words.FirstOrDefault())),
            ["ignore"] = Do(words => faults.IgnoreNext(words.FirstOrDefault())),
            ["delay"] = Do(words => faults.DelayNext(TimeSpan.FromSeconds(Number(words[0])), words.ElementAtOrDefault(1))),
            ["packing"] = Do(words => faults.Packing = Enum.Parse<Packing>(words[0])),
            ["damage"] = Do(words => faults.DamageNext(Enum.Parse<Damage>(words[0]))),
            ["silent"] = Do(words => faults.Silent = words[0] == "on"),
            ["protocol"] = Do(words => (faults.ProtocolVersion, faults.ClientVersion) = ((int)Number(words[0]), words[1])),
            ["close"] = Do(_ => arena.DropConnections()),
            ["close-after-send"] = Do(_ => faults.CloseAfterNextSend()),
            ["down"] = Do(_ => arena.GoDown()),
            ["up"] = Do(_ => arena.ComeBack()),
        };
    }

    public string Run(string line)
    {
        if (line.StartsWith("send ", StringComparison.Ordinal))
        {
            _arena.Broadcast(line["send ".Length..]);
            return Done;
        }

        var words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        if (words.Length == 0 || !_commands.TryGetValue(words[0], out var command))
            return $"error: known are send, {string.Join(", ", _commands.Keys)}";

        try
        {
            return command(words[1..]);
        }
        catch (Exception error) when (error is ArgumentException or FormatException or IndexOutOfRangeException or InvalidOperationException)
        {
            return $"error: {error.Message.ReplaceLineEndings(" ")}";
        }
    }

    private static Func<string[], string> Do(Action<string[]> action) => words =>
    {
        action(words);
        return Done;
    };

    private static double Number(string word) => double.Parse(word, CultureInfo.InvariantCulture);

    /// <summary>Makes a game of the first deck where there is none.</summary>
    private static void Force(World world, GameState state)
    {
        var type = GameTypes.All[0];
        var game = world.Games.Active ?? world.Games.Create(new GameSettings(type, type.Duration, type.Lobby), 1);
        if (!world.Games.Force(game!, state))
            throw new ArgumentException($"a game in {game!.State} does not go back to {state}");
    }

    private static void SetGun(World world, int gunId, DeviceState state)
    {
        if (world.Arsenal.Find(gunId) is not { } gun)
            throw new ArgumentException($"there is no gun {gunId}");

        world.Roster.SetGunState(gun, state);
    }
}
