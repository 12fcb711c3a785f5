/*
 * Matches the whole argument array against list patterns and calls the one benchmark that fits.
 * The patterns apart from the one for boards fix the number of arguments, so a word too many or
 * too few ends at the help text, as does a call with no arguments. A new benchmark needs a case
 * here and a line in that text.
 */
using System;
using Benchmarks;
using Benchmarks.Roster;

switch (args)
{
    case ["drawing"]:
        DrawingBenchmark.Run();
        break;
    case ["screens"]:
        ScreensBenchmark.Run();
        break;
    case ["link"]:
        LinkBenchmark.Run();
        break;
    case ["players"]:
        PlayersBenchmark.Run();
        break;
    case ["register"]:
        RegisterBenchmark.Run();
        break;
    case ["teams"]:
        TeamsBenchmark.Run();
        break;
    // The slice takes any number of further words, but just a single one is passed on: "boards"
    // and "boards a b" both run with an empty word, "boards a" runs with "a".
    case ["boards", .. var words]:
        BoardsBenchmark.Run(words is [var word] ? word : "");
        break;
    case ["opening"]:
        OpeningBenchmark.Run();
        break;
    case ["start", var program]:
        StartBenchmark.Run(program);
        break;
    case ["box"]:
        BoxBenchmark.Run();
        break;
    // The mode is not checked here. RosterRun.Measure throws for an unknown one, and only after
    // its window has opened and shown its rows.
    case ["--measure", var mode]:
        RosterRun.Measure(mode);
        break;
    default:
        Console.WriteLine("benchmarks drawing           what a frame of the roster costs");
        Console.WriteLine("benchmarks screens           whether 10,000 opened screens leave anything behind");
        Console.WriteLine("benchmarks link              10,000 notifications a second from the practice arena");
        Console.WriteLine("benchmarks players           a list of 600 players under 200 notifications a second; a search of 25,000");
        Console.WriteLine("benchmarks register          Add more over 25,000 players: opens, searches and selects all");
        Console.WriteLine("benchmarks teams             scrolls through 300 players and puts some into teams");
        Console.WriteLine("benchmarks boards [WORD]     every scoreboard at rest, under 200 notifications a second, over 100 games");
        Console.WriteLine("benchmarks opening           the longest frame while each screen opens, and what it draws at rest");
        Console.WriteLine("benchmarks start PROGRAM     from the start of a tablet's process to its sign-in on the screen");
        Console.WriteLine("benchmarks box               a frame of a utility box display at full size; a day of games on it");
        Console.WriteLine("benchmarks --measure MODE    the roster in a window; benchmarks/roster/measure runs all modes");
        break;
}
