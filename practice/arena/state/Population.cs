/*
 * Brings a new World to a populated state by going through its own Roster, Shop and Games. Fill
 * runs the steps in a fixed order: guns and players must exist before the decks are filled, and
 * the decks are filled before the game is played. Histories are drawn from world.Chance, so the
 * order of registration and the number of draws shape the rest of a seeded course.
 */
using System.Linq;

namespace Practice.Arena.State;

/// <summary>Fills an empty arena: players in their decks, guns in their armories, a game already played.</summary>
public static class Population
{
    /// <summary>
    /// A guest's id is this plus his place in the list: the 21 entries take 101 to 121, and those
    /// outside follow from 122. Register overwrites a player with the same id, so accounts must
    /// stay clear of this range.
    /// </summary>
    private const int FirstGuest = 101;

    /// <summary>The accounts from this one on wait outside, so that there is somebody to add to a deck.</summary>
    private const int FirstAccountOutside = 1025;

    private const int GuestsOutside = 30;

    /// <summary>Has an account but has never been in this arena.</summary>
    private const string Newcomer = "newcomer";

    private static readonly (string Nickname, string? FirstName, string? LastName)[] Guests =
    [
        ("Guest 1", "Anna", "Schmidt"), ("Guest 2", "Ben", "Schmidt"), ("Guest 10", "Carla", "Schmidt"), ("Birthday Kid", "Emil", null),
        ("Ninja", null, null), ("Ümit", "Ümit", "Yıldız"), ("Гость", "Иван", "Петров"), ("신비", "지민", "박"), ("Óscar", "Óscar", "Núñez"),
        ("דניאל", "דניאל", "כהן"), ("Rocket 🚀", "Tim", "Brown"), ("x", "Xavier", "Li"), ("O'Brien \"Ob\"", "Sean", "O'Brien"),
        ("Snow", "Eira", "Lund"), ("TurboCharger", "Gio", "Conti"), ("ShadowWolf71", "Nora", "Haas"), ("ShadowWolf17", "Bo", "Lind"),
        ("Zigzag", "Zara", "Khan"), ("Pixel", "Pia", "Voss"), ("Bolt", "Hugo", "Petit"), ("Lucky", "Lucia", "Moreno"),
    ];

    /// <summary>A few players still wait for a gun, and the yellow rack is left for them.</summary>
    private static readonly (int Size, int Unarmed, string ArmoryId)[] Decks =
        [(14, 0, "armory-red"), (12, 2, "armory-blue"), (9, 2, "armory-green"), (6, 2, "armory-green")];

    public static void Fill(World world, string? picturesAddress)
    {
        AddArmories(world);
        foreach (var person in People.Players.Where(person => person.Id < FirstAccountOutside && person.Login != Newcomer))
            world.Register(Registered(world, person, picturesAddress));
        foreach (var (guest, index) in Guests.Select((guest, index) => (guest, index)))
            world.Register(new Player(FirstGuest + index, guest.Nickname, guest.FirstName, guest.LastName));

        FillDecks(world);
        PlayEarlierGame(world);
        AddThoseOutside(world, picturesAddress);
        // First throws if nobody waits in deck 1 once the game is over. Package 1 moves 50 coins
        // from available to reserved.
        world.Shop.Assign(world.Pool.Deck(1).First().Player.Id, 1);
    }

    /// <summary>
    /// Runs after FillDecks, so these players are not yet in world.Players when the decks are
    /// dealt.
    /// </summary>
    private static void AddThoseOutside(World world, string? picturesAddress)
    {
        foreach (var person in People.Players.Where(person => person.Id >= FirstAccountOutside))
            world.Register(Registered(world, person, picturesAddress));
        // Counts on from the list: Guest 21 to Guest 50, with ids 122 to 151.
        foreach (var number in Enumerable.Range(Guests.Length, GuestsOutside))
            world.Register(new Player(FirstGuest + number, $"Guest {number}", null, null));
    }

    private static Player Registered(World world, Person person, string? picturesAddress)
    {
        var career = new Career { Member = person.Member, AvatarUrl = picturesAddress is null ? null : $"{picturesAddress}/{person.Id}" };
        var kills = world.Chance.Next(0, 900);
        // Shots and hits follow from kills, so hits stay below shots: 100 kills give 510 shots,
        // 300 hits and an accuracy of 58. AddEarlier leaves Lately null, as these games do not
        // belong to the current run.
        career.AddEarlier(world.Chance.Next(0, 40), world.Chance.Next(0, 40), world.Chance.Next(0, 25_000),
            kills, world.Chance.Next(0, 900), 10 + kills * 5, kills * 3);
        return new Player(person.Id, person.Nickname, person.FirstName, person.LastName) { Career = career };
    }

    private static void AddArmories(World world)
    {
        AddArmory(world, "armory-red", "Red Rack", Colour.Red, 1, 16, off: [7, 12]);
        AddArmory(world, "armory-blue", "Blue Rack", Colour.Blue, 21, 16, off: [30]);
        AddArmory(world, "armory-yellow", "Yellow Rack", Colour.Yellow, 41, 8, off: []);
        AddArmory(world, "armory-workshop", "Workshop", Colour.Purple, 61, 3, off: [61], outdated: true);
        AddArmory(world, "armory-green", "Green Rack", Colour.Green, 447, 14, off: []);
    }

    private static void AddArmory(
        World world, string id, string name, Colour colour, int firstGun, int guns, int[] off, bool outdated = false)
    {
        var armory = new Armory(id, name, colour);
        // Ids run upward from firstGun, so 447 with 14 guns gives 447 to 460. An id in off beyond
        // that range has no effect.
        armory.Guns.AddRange(Enumerable.Range(firstGun, guns).Select(gun => new Gun(gun, armory)
        {
            Outdated = outdated,
            State = off.Contains(gun) ? DeviceState.Disconnected : DeviceState.Connected,
        }));
        world.Arsenal.Add(armory);
    }

    /// <summary>Registered players and guests are mixed.</summary>
    private static void FillDecks(World world)
    {
        // The remainder shuffles without a random draw: ids 101, 102 and 103 get the keys 3, 10
        // and 6. Equal keys keep the order of ids, because OrderBy is stable and Players is
        // sorted.
        var players = world.Players.Values.OrderBy(player => (player.Id * 7) % 11).ToList();
        var next = 0;
        for (var deck = 1; deck <= Pool.Decks; deck++)
        {
            var (size, unarmed, armoryId) = Decks[deck - 1];
            // The decks take 14 + 12 + 9 + 6 = 41 players, and GetRange throws if fewer are
            // registered.
            var members = players.GetRange(next, size);
            next += size;
            foreach (var player in members)
                world.Roster.EnterDeck(player.Id, deck);
            // The first unarmed members are passed over. FreeGuns is read again for each player,
            // after the previous gun was assigned, and First throws when the rack has none left.
            foreach (var player in members.Skip(unarmed))
                world.Roster.GiveGun(player.Id, world.Arsenal.FreeGuns.First(gun => gun.Armory.Id == armoryId));
        }
    }

    private static void PlayEarlierGame(World world)
    {
        const int Duration = 120;
        var type = GameTypes.Find("team-battle")!;
        var game = world.Games.Create(new GameSettings(type, Duration, type.Lobby), 1)!;
        world.Advance(2);
        world.Games.SetUp(game);
        world.Advance(2);
        world.Games.Start(game);
        // Time moves only through Advance, so this one call has to cover the start delay and the
        // whole game, with five seconds to spare.
        world.Advance(Duration + game.Settings.StartDelay + 5);
    }
}
