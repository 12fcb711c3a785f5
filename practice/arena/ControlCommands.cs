/*
 * Keeps a table of text commands for the practice arena and runs the one that a line matches. The
 * constructor fills the table; Run takes the entries named by the line's first word, then the
 * first of them whose form fits, and hands it the line as Words. Entries are added through Ask,
 * which returns text of its own, Do, which answers ok, or Change, which works on a Hall inside
 * PracticeArena.Change. Unknown and ill-formed commands, and the expected kinds of failure, come
 * back as a line that starts with error.
 */
using System;
using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using System.Net.Sockets;
using System.Text.Json;
using Practice.Arena.Control;
using Practice.Arena.State;
using Practice.Arena.Wire;

namespace Practice.Arena;

/// <summary>Lets a person or another program run the arena with lines of text; each gets one line back.</summary>
public sealed class ControlCommands
{
    private const string Done = "ok";

    private readonly PracticeArena _arena;
    /// <summary>
    /// The order counts: where several forms of a command fit a line, the one added first wins.
    /// </summary>
    private readonly List<Command> _commands = [];

    public ControlCommands(PracticeArena arena)
    {
        // Has to come before the Add methods, since AddFaults reads _arena at once and not only
        // when a command runs.
        _arena = arena;
        AddQuestions();
        AddGameCommands();
        AddHallCommands();
        AddBoxCommands();
        AddFaults();
    }

    public string Run(string line)
    {
        // A blank line gives no words, so its name is null, nothing matches and the answer lists
        // the known commands.
        var words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var named = _commands.FindAll(command => command.Name == words.FirstOrDefault());
        if (named.Count == 0)
            return $"error: known are {string.Join(", ", _commands.Select(command => command.Name).Distinct())}";
        // The name is known but no form fits, so the answer shows the usage of each form of that
        // name, such as the three of "gun".
        if (named.Find(command => command.Fits(words)) is not { } wanted)
            return $"error: say {string.Join(" or ", named.Select(command => command.Usage))}";

        try
        {
            return wanted.Run(new Words(line));
        }
        catch (Exception error) when (error is ArgumentException or InvalidOperationException or SocketException)
        {
            // Line ends in the message become spaces, because a client reads one line for each
            // command. Exceptions of other types go on to the caller.
            return $"error: {error.Message.ReplaceLineEndings(" ")}";
        }
    }

    /// <summary>
    /// The help entry can be added first, because its lambda reads the table only when it runs,
    /// when all commands are there. Usages are padded to 34 characters; a longer one is not cut but
    /// pushes its help to the right.
    /// </summary>
    private void AddQuestions()
    {
        // an answer is one line, so tabs stand for its line ends
        Ask("help", "this list", _ => string.Join('\t', _commands.Select(command => $"{command.Usage,-34} {command.Help}")));
        // ActiveGame is JSON already, so it is not serialized again as the answers below are.
        Ask("game", "the active game with its loadout and activation index, as JSON", _ => _arena.ActiveGame);
        Ask("players", "where everybody is, with his gun and his package, as JSON",
            _ => JsonSerializer.Serialize(_arena.Ask(world => new Hall(world).DescribePlayers())));
        Ask("breaches", "what tablets did against the protocol, as JSON", _ => JsonSerializer.Serialize(_arena.Breaches));
        Ask("connections", "the number of tablets", _ => _arena.Connections.ToString(CultureInfo.InvariantCulture));
    }

    private void AddGameCommands()
    {
        // Advances the world directly, whatever the speed: "step 10" is ten seconds of the arena
        // even while its time stands still.
        Do("step SECONDS", "lets time pass at once", words => _arena.Step(words.Number(1)));
        Do("speed FACTOR", "sets the pace of time; 0 stops it", words => _arena.Speed = words.Number(1));
        Do("play ON|OFF", "the arena runs games by itself, or stops that", words => _arena.PlayByItself(words.Switch(1)));
        Change("create TYPE", "makes a game of the first deck, such as open-range", (hall, words) => hall.Create(words[1]));
        Change("state STATE", "puts the game into Playing, Paused, GameOver ...; makes one if need be",
            (hall, words) => hall.Force(words.Choice<GameState>(1)));
        Change("forget", "the game is gone without a word, as after a restart; for use while down", (hall, _) => hall.Forget());
        Change("session clear", "forgets the games of the session", (hall, _) => hall.World.Games.ClearSession());
    }

    private void AddHallCommands()
    {
        // Word 0 is the command's name, so the deck is word 3: "player 7 join 2" calls Join("7",
        // 2), and without a deck it is 1.
        Change("player WHO join [DECK]", "a player, by id or nickname, joins the pool or moves to a deck",
            (hall, words) => hall.Join(words[1], words.Whole(3, otherwise: 1)));
        Change("player WHO leave", "a player leaves the pool", (hall, words) => hall.Leave(words[1]));
        Change("player WHO team COLOUR", "a player goes into a team of the game", (hall, words) => hall.Play(words[1], words[3]));
        // Without an id Arm gets null, which means that the player gives his gun back.
        Change("player WHO gun [ID]", "a player gets a gun, from whoever has it, or gives his back",
            (hall, words) => hall.Arm(words[1], words.Has(3) ? words.Whole(3) : null));
        Change("armory add NAME [COLOUR]", "an empty armory comes",
            (hall, words) => hall.AddArmory(words[2], words.Has(3) ? words.Choice<Colour>(3) : Colour.Cyan));
        Change("armory remove NAME", "an armory, such as blue, goes with its guns",
            (hall, words) => hall.World.Roster.RemoveArmory(hall.Armory(words[2])));
        Change("gun ID add ARMORY", "a new gun comes", (hall, words) => hall.AddGun(words.Whole(1), words[3]));
        Change("gun ID remove", "a gun goes", (hall, words) => hall.World.Roster.RemoveGun(hall.Gun(words.Whole(1))));
        Change("gun ID STATE", "a gun is Disconnected, Connected or Broken",
            (hall, words) => hall.World.Roster.SetGunState(hall.Gun(words.Whole(1)), words.Choice<DeviceState>(2)));
        Change("coins COUNT", "battle coins arrive", (hall, words) => hall.World.Shop.AddCoins(words.Whole(1)));
    }

    private void AddBoxCommands()
    {
        const int UsualDamage = 40;
        Change("box ID press", "the button of a box (201 to 218) is held until the box is used",
            (hall, words) => hall.Press(words.Whole(1)));
        Change("box ID release", "the button is let go early, or a defuse is given up",
            (hall, words) => hall.Accessory(words.Whole(1)).Release());
        // "box 201 hit 75" does damage of 75, while "box 201 hit" falls back to 40.
        Change("box ID hit [DAMAGE]", "a box is shot at", (hall, words) => hall.Hit(words.Whole(1), words.Whole(3, UsualDamage)));
        // A null role stands for the box's own.
        Change("box ID bind [ROLE]", "a box is bound anew, to its role or another, such as full-ammo",
            (hall, words) => hall.Bind(words.Whole(1), words.Has(3) ? words[3] : null));
        Change("box ID unbind", "a box loses its role", (hall, words) => hall.Unbind(words.Whole(1)));
        // ON gives Connected and OFF gives Disconnected; this command cannot make a box Broken.
        Change("box ID ON|OFF", "a box is switched on or off", (hall, words) =>
            hall.World.Boxes.SetConnection(hall.Box(words.Whole(1)), words.Switch(2) ? DeviceState.Connected : DeviceState.Disconnected));
    }

    private void AddFaults()
    {
        // The arena keeps the same Faults object for life, so the lambdas can share this one. They
        // set it directly, without going through PracticeArena.Change.
        var faults = _arena.Faults;
        // Without a type OrNull gives null, and the fault then meets the next request of whatever
        // type.
        Do("refuse [TYPE]", "the next request, or the next of that type, is refused", words => faults.RefuseNext(words.OrNull(1)));
        Do("ignore [TYPE]", "... is not answered", words => faults.IgnoreNext(words.OrNull(1)));
        // The seconds are word 1 here, so the optional type moves to word 2.
        Do("delay SECONDS [TYPE]", "... is answered late",
            words => faults.DelayNext(TimeSpan.FromSeconds(words.Number(1)), words.OrNull(2)));
        Do("refuse-each ON|OFF", "the first request of every type is refused", words => faults.RefuseEachOnce(words.Switch(1)));
        Do("packing HOW", "Whole, CutFrames, JoinFrames, CutLines, ShortFrames or JoinLines",
            words => faults.Packing = words.Choice<Packing>(1));
        Do("damage WHAT", "spoils the next frame: Payload, Truncated, Length or Text", words => faults.DamageNext(words.Choice<Damage>(1)));
        Do("silent ON|OFF", "sends nothing at all", words => faults.Silent = words.Switch(1));
        Do("close", "drops the connections", _ => _arena.DropConnections());
        Do("close-after-send", "drops a connection after the next send", _ => faults.CloseAfterNextSend());
        Do("down", "switches the server off", _ => _arena.GoDown());
        Do("up", "switches it on again", _ => _arena.ComeBack());
        Do("protocol NUMBER VERSION", "speaks another version from the next connection on, such as 64 6.2.0",
            words => (faults.ProtocolVersion, faults.ClientVersion) = (words.Whole(1), words[2]));
        // Runs on the caller's thread, so the ok comes only after the last notification: "flood
        // 100 10" answers after about 9.9 seconds.
        Do("flood COUNT RATE", "sends COUNT notifications, RATE a second", words => new Flood(_arena).Run(words.Whole(1), words.Number(2)));
        Do("send LINE...", "sends any line to every tablet", words => _arena.Broadcast(words.AfterFirst));
    }

    private void Ask(string usage, string help, Func<Words, string> run) => _commands.Add(new Command(usage, help, run));

    /// <summary>
    /// The answer is given after the action returns, so ok means that it ended without an
    /// exception.
    /// </summary>
    private void Do(string usage, string help, Action<Words> action) => Ask(usage, help, words =>
    {
        action(words);
        return Done;
    });

    /// <summary>
    /// Each run gets a Hall of its own and holds the arena's lock, so nothing may be kept in the
    /// Hall between commands. The tablets hear of the change before the ok is returned.
    /// </summary>
    private void Change(string usage, string help, Action<Hall, Words> change) =>
        Do(usage, help, words => _arena.Change(world => change(new Hall(world), words)));
}
