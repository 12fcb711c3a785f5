/*
 * Holds the data behind one line of the roster and generates the list of players. Names, gun and
 * disc are fixed when a player is made; level, lamp and team can change later. Change and JoinTeam
 * first set the new values and then raise Changed, on the caller's thread, which is how a row that
 * shows the player learns to redraw.
 */
using System;
using System.Collections.Generic;
using Engine;

namespace Benchmarks.Roster;

/// <summary>A player of the roster; tells when one of the parts that change was changed.</summary>
internal sealed class Player
{
    /// <summary>
    /// Indexed by _lamp, which is drawn with a literal 4 in Change and in Make. A shorter array
    /// would make LampColor throw, and a further colour would not be drawn until both are raised.
    /// </summary>
    private static readonly Color[] Lamps = [Color.Hex("#3DDC84"), Color.Hex("#FFC107"), Color.Hex("#F44336"), Color.Hex("#607080")];
    private static readonly Color[] Discs = [Color.Hex("#5C6BC0"), Color.Hex("#26A69A"),
        Color.Hex("#EF6C00"), Color.Hex("#8E24AA"), Color.Hex("#546E7A"), Color.Hex("#C2185B")];

    private int _lamp;

    public required string Nickname { get; init; }
    public required string FullName { get; init; }
    public required string Gun { get; init; }
    public required int Disc { get; init; }
    /// <summary>
    /// Throws for a nickname of fewer than two characters. Those from Make have at least six, from
    /// three syllables of two or more.
    /// </summary>
    public string Initials => Nickname[..2].ToUpperInvariant();
    public Color DiscColor => Discs[Disc];
    public Color LampColor => Lamps[_lamp];
    public int Level { get; private set; }
    public int Team { get; private set; }

    public event Action? Changed;

    /// <summary>
    /// Finds the text anywhere in either name, whatever its case: "nov" finds both Novak and
    /// Ivanov. An empty text matches every player.
    /// </summary>
    public bool Matches(string text) =>
        Nickname.Contains(text, StringComparison.OrdinalIgnoreCase) || FullName.Contains(text, StringComparison.OrdinalIgnoreCase);

    /// <summary>One random change: another level, lamp and team.</summary>
    public void Change(Random random)
    {
        (Level, _lamp, Team) = (random.Next(1, 61), random.Next(4), random.Next(3));
        // Raised once after all three values are set, so a listener does not see a half-made
        // change. It is raised even if the draw gave the old values again.
        Changed?.Invoke();
    }

    public void JoinTeam(int team)
    {
        Team = team;
        Changed?.Invoke();
    }

    /// <summary>The same players in each run.</summary>
    public static List<Player> Make(int count)
    {
        string[] syllables = ["ka", "ro", "mi", "ze", "vor", "lun", "tas", "bel", "dra", "nix", "qua", "sol", "fen", "gri", "hex", "jo"];
        string[] first = ["Anna", "Boris", "Clara", "David", "Elena", "Felix", "Greta",
            "Hugo", "Irina", "Jonas", "Karla", "Leon", "Marta", "Nils", "Olga", "Pavel"];
        string[] last = ["Adler", "Brandt", "Conti", "Dvorak", "Eriksen", "Fischer", "Gruber",
            "Hansen", "Ivanov", "Jansen", "Keller", "Lindt", "Moreau", "Novak", "Orlov", "Peters"];
        // The fixed seed makes the runs comparable. All values come from this one generator in the
        // order of the code, so an added, dropped or moved draw changes the players that follow
        // and with them the number of hits of each search.
        var random = new Random(1);
        string Pick(string[] from) => from[random.Next(from.Length)];
        var players = new List<Player>(count);
        for (var i = 0; i < count; i++)
        {
            var nick = Pick(syllables) + Pick(syllables) + Pick(syllables);
            // Nicknames and full names may occur twice. The gun is numbered from the position,
            // starting with G-00001, and is unique up to the end of the list.
            players.Add(new Player
            {
                Nickname = char.ToUpperInvariant(nick[0]) + nick[1..],
                FullName = Pick(first) + " " + Pick(last),
                Gun = "G-" + (i + 1).ToString("00000"),
                Disc = random.Next(Discs.Length),
                Level = random.Next(1, 61),
                _lamp = random.Next(4),
                Team = random.Next(3),
            });
        }
        return players;
    }
}
