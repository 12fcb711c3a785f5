/*
 * Makes seeded random edits on the player lists of three screens and checks that the arena ends up
 * with what the screen showed. Act makes one edit, or lets another tablet make one, and notes the
 * expected outcome in _places, _decks and _packages. Apply reads the tabs with Look, compares them
 * with those notes, taps the button and compares the arena's answer with what was shown. After
 * Apply and Cancel, ExpectTheArena starts the notes afresh. Players are compared as texts such as
 * "Red, gun 4, package 2", so Describe must write them just as the arena does.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Text.Json;
using Engine;
using Engine.UI;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.UI.Components;
using Row = Trevano.UI.TrvComponentWithModel<Zorvex.CorranCustomer.PlayerProxyWithUpsells>;

namespace Vorbelkantis.Tests.UI;

/// <summary>
/// Somebody edits players at random on each screen that sends such changes together, while other tablets do so too and the link comes
/// and goes. <c>EDIT_SEEDS=100-200 EDIT_STEPS=100 ./test tablet RandomEdits</c> edits more.
/// </summary>
public sealed class RandomEditsTests : PracticeTest
{
    private const string Pool = "Manage pool", Teams = "Manage active games", Running = "Manage players";
    private const string OnDeck = "On Deck", Anywhere = "anywhere", HiddenTeam = "Purple";

    /// <summary>More would not fit on a tab.</summary>
    private const int MostPlayers = 13;

    /// <summary>How many players stay on each deck: few meet each other more often.</summary>
    private static readonly int[] Cast = [4, 3, 2, 2];
    private static readonly string[] Decks = ["On Deck 1", "On Deck 2", "On Deck 3", "On Deck 4"];
    /// <summary>
    /// The order of the packages matters, since PackageId derives the number from it.
    /// </summary>
    private static readonly string[] Packages = ["Rookie", "Veteran", "Legend"], Guns = ["2", "4", "6", "21"];

    /// <summary>Where each player is to be on show.</summary>
    private readonly Dictionary<int, string> _places = [];

    /// <summary>The deck from which the operator has put a player into a team, and to which he takes him back.</summary>
    private readonly Dictionary<int, string> _decks = [];

    /// <summary>The packages that the operator has chosen; no other tablet gives any.</summary>
    private readonly Dictionary<int, int?> _packages = [];
    private readonly List<string> _trail = [];
    private Random _random = null!;
    private string _screen = "", _shownDeck = "";

    public static MatrixTheoryData<string, int> Seeds
    {
        get
        {
            // A single number works too, as the first and last element are then the same.
            // "100-200" gives 101 seeds, and with the three screens 303 cases.
            var range = Environment.GetEnvironmentVariable("EDIT_SEEDS")?.Split('-').Select(int.Parse).ToArray() ?? [1, 2];
            return new([Pool, Teams, Running], Enumerable.Range(range[0], range[^1] - range[0] + 1));
        }
    }

    private static int Steps => int.Parse(Environment.GetEnvironmentVariable("EDIT_STEPS") ?? "40");

    /// <summary>
    /// A row without a model stands for no player. Leaving such rows out here is what lets the
    /// callers use Model without a check.
    /// </summary>
    private List<Row> Rows => Driver.Stage.FindAll<Row>().FindAll(static row => row.Model is not null);

    [Theory]
    [MemberData(nameof(Seeds))]
    public void After_each_Apply_the_arena_has_what_the_screen_showed(string screen, int seed)
    {
        (_random, _screen) = (new Random(seed), screen);
        Begin();
        try
        {
            for (var step = 0; step < Steps; step++) Act();
            // Checks the edits made since the last random Apply, which would otherwise go
            // untested.
            Apply();
            AssertNoBreaches();
        }
        catch (Exception exception)
        {
            Assert.Fail($"{exception.Message}\nSince the last Apply:\n  {string.Join("\n  ", _trail)}");
        }
    }

    private void Begin()
    {
        OpenMenu();
        Arena.Tell("coins 100000");
        foreach (var deck in AskArena().GroupBy(static player => PlaceOf(player.Value)))
            foreach (var (playerId, _) in deck.Skip(Cast[deck.Key[^1] - '1'])) Arena.Tell($"player {playerId} leave");
        Tell("create four-corners");
        Tell(_screen == Running ? "state Playing" : "state Initiated");
        Tap(_screen == Pool ? Pool : Teams);
        if (_screen == Running) Tap(Running);
        AwaitArena();
        ExpectTheArena();
    }

    private void Act()
    {
        // A case whose condition fails passes its numbers on. On the pool screen 0 to 5 thus fall
        // to EditOne, which gets ten of twenty instead of four, while 13 with a full list and 14
        // on another screen do nothing.
        switch (_random.Next(20))
        {
            case < 6 when _screen != Pool: ChooseTeam(); break;
            case < 10: EditOne(); break;
            case < 13: EditSome(); break;
            case 13 when _places.Count < MostPlayers: AddSomebody(); break;
            case 14 when _screen == Teams: Distribute(); break;
            case 15 or 16: LetAnotherTabletEdit(Tell); break;
            case 17: LoseTheLink(); break;
            case 18: Apply(); break;
            case 19: Cancel(); break;
        }
        AwaitArena();
        CloseWarnings();
    }

    private void ChooseTeam()
    {
        ShowSomeTab();
        if (PickInRows("team") is not ({ Model: { } player } row, var button)) return;
        // The buttons stand in the order of the teams, so the position of the tapped one is the
        // index of its team.
        var team = ((TeamPlayerListItem)row).Teams![button.SiblingIndex];
        // Read before the tap, which can change the player's team.
        var isIn = player.TeamId == team.Id;
        Do($"{team.Color} for {player.Nickname}{(isIn ? ", who is in it" : "")}", () => Tap(button));
        // in the team that the arena has him in, he is as if he had never been moved
        if (AskArena().TryGetValue(player.Id, out var state) && PlaceOf(state) == $"{team.Color}") _decks.Remove(player.Id);
        // A second tap on his team takes him out again. Somebody moved from deck 2 to Red goes
        // back to "deck 2"; somebody whom the arena already had in Red has no deck noted, so he
        // may turn up anywhere.
        _places[player.Id] = isIn ? _decks.GetValueOrDefault(player.Id, Anywhere) : $"{team.Color}";
    }

    private void EditOne()
    {
        ShowSomeTab();
        if (PickInRows("row") is not ({ Model: { } player } row, _)) return;
        Do($"the details of {player.Nickname}", () => Tap(row.Host.GetInChildren<PlayerListItem>()!.txtNickname));
        AwaitArena();
        if (Chance(50) && TapOneOf(Decks) is { } deck) Expect(player.Id, deck);
        if (Chance(50) && TapOneOf(Packages) is { } package)
            _packages[player.Id] = player.UpsellPackageId == PackageId(package) ? null : PackageId(package);
        // No expectation is noted for guns; Apply compares them between screen and arena only.
        if (Chance(50) && TapOneOf("Assign gun") is not null)
        {
            TapOneOf(Guns);
            TapOneOf("Assign");
        }
        TapOneOf("Proceed", "OK", "Apply");
    }

    private void EditSome()
    {
        ShowSomeTab();
        if (TapOneOf("Bulk edit") is null) return;
        var players = new HashSet<PlayerProxy>();
        // One to three tries. The set refuses a player who was picked before, because a second tap
        // would untick him.
        for (var ticks = _random.Next(1, 4); ticks > 0; ticks--)
            if (PickInRows("checkbox") is ({ Model: { } player }, var box) && players.Add(player))
                Do($"tick {player.Nickname}", () => Tap(box));
        // The button reaches the players of the tab on show, so the rows replace whatever was
        // ticked singly.
        if (Chance(25) && TapOneOf("Select all") is not null) players = [.. Rows.Select(static row => (PlayerProxy)row.Model!)];

        // With nobody ticked, or no action to tap, the edit is cancelled.
        switch (players.Count == 0 ? null : TapOneOf("Delete", "Move to", "Upsells"))
        {
            case "Delete":
                foreach (var player in players) ExpectAtHome(player.Id);
                break;
            case "Move to":
                var deck = TapOneOf(Decks)!;
                foreach (var player in players) Expect(player.Id, deck);
                break;
            case "Upsells":
                AwaitArena();
                var package = TapOneOf(Packages)!;
                TapOneOf("Apply");
                // Here a package that a player already has stays, unlike in his details, where the
                // same choice removes it.
                foreach (var player in players) _packages[player.Id] = PackageId(package);
                break;
            case null:
                TapOneOf("Cancel");
                break;
        }
    }

    private void AddSomebody()
    {
        ShowSomeTab();
        if (TapOneOf("Add more") is null) return;
        AwaitButton("Select all");
        // One of the first five, so the register has to list at least that many.
        var row = Driver.Stage.FindAll<AddPlayersListItemRenderer>()[_random.Next(5)];
        var player = row.Model!.Player;
        Do($"tick {player.Nickname}", () => Tap(row.TglSelect));
        TapOneOf("Add");
        // A deck on show takes the new player without asking. From another tab the screen asks for
        // the deck, and the tap answers it.
        Expect(player.Id, _shownDeck == "" ? TapOneOf(Decks)! : _shownDeck);
    }

    private void Distribute()
    {
        Show(Pick("All", "In game"));
        // The operator cannot foretell the teams, so Apply will accept whatever place the screen
        // shows. Players in the hidden team are left where they are.
        foreach (var row in Rows)
            if (_places[row.Model!.Id] != HiddenTeam) _places[row.Model.Id] = Anywhere;
        ChooseFromList(Pick("Order", "Balanced", "Random"));
    }

    /// <summary>The arena's newer word about a player counts, wherever the operator wanted him.</summary>
    private void LetAnotherTabletEdit(Action<string> tell)
    {
        // The expected change is found by comparing the arena before and after, not by
        // interpreting the order, so a refused order changes nothing.
        var before = AskArena();
        // These three may be at home, which lets an order bring in somebody new.
        var playerId = Pick([.. before.Keys, 1030, 1031, 1032]);
        var team = Pick("Red", "Blue", HiddenTeam);
        var order = $"player {playerId} {Pick("leave", $"join {_random.Next(1, 5)}", $"team {team}", $"gun {Pick(Guns)}", "gun")}";
        try
        {
            Do($"another tablet: {order}", () => tell(order));
        }
        catch (ArgumentException refusal)
        {
            // who is at home cannot leave, and the like
            _trail.Add(refusal.Message);
        }

        var after = AskArena();
        // Only a changed place overrides the operator. If he has moved a player to Blue and the
        // other tablet changes just the gun, Blue is still expected.
        foreach (var (id, state) in after)
            if (!before.TryGetValue(id, out var earlier) || PlaceOf(earlier) != PlaceOf(state)) Expect(id, PlaceOf(state));
        // AskArena leaves out whom the screen does not show, so on the pool screen a player put
        // into a team counts as gone too.
        foreach (var id in before.Keys.Except(after.Keys)) ExpectAtHome(id);
    }

    private void LoseTheLink()
    {
        Do("the link goes down", LinkGoesDown);
        // None to two orders. They go to the arena directly, as the tablet cannot hear of them
        // until the link is back.
        for (var orders = _random.Next(3); orders > 0; orders--) LetAnotherTabletEdit(order => Arena.Tell(order));
        Do("the link comes back", LinkComesBack);
        Driver.Seconds(2);
        CloseWarnings();
        // without changes to keep, the screen begins at its first panel
        if (_screen == Running) TapOneOf(Running);
    }

    private void Cancel()
    {
        if (!CanTap("Cancel")) return;
        Do("Cancel", () => Tap("Cancel"));
        AwaitArena();
        ExpectTheArena();
    }

    private void Apply()
    {
        var shown = Look();
        // Settles the open places by what the screen shows. A player who is missing there keeps
        // "anywhere" and fails the comparison below.
        foreach (var (playerId, _) in _places.Where(static player => player.Value == Anywhere).ToList())
            if (shown.TryGetValue(playerId, out var state)) _places[playerId] = PlaceOf(state);
        AssertSame(_places, shown.ToDictionary(static player => player.Key, static player => PlaceOf(player.Value)));
        // A removed package is null and gives the ending "package ", which a state with a number,
        // such as "package 2", does not have.
        Assert.All(_packages, player => Assert.EndsWith($"package {player.Value}", shown[player.Key]));

        // The button must be tappable exactly when screen and arena differ, so both a missed
        // change and a needless offer fail.
        Assert.Equal(!AskArena().ToHashSet().SetEquals(shown), CanTap("Apply"));
        if (CanTap("Apply")) Do("Apply", () => Tap("Apply"));
        AwaitArena();
        var arena = AskArena();
        // for who is only taken out of his team the arena chooses a deck
        foreach (var (playerId, state) in shown.Where(static player => player.Value.StartsWith("deck ,")).ToList())
            shown[playerId] = state.Replace("deck ", PlaceOf(arena[playerId]));
        AssertSame(arena, shown);
        _trail.Clear();
        ExpectTheArena();
    }

    private static void AssertSame(Dictionary<int, string> expected, Dictionary<int, string> actual) =>
        Assert.Equal(expected.Except(actual), actual.Except(expected));

    /// <summary>
    /// Clears first, so that no wish from before the last Apply or Cancel lives on. Expect then
    /// fills in the decks of those who are on one.
    /// </summary>
    private void ExpectTheArena()
    {
        _places.Clear();
        _packages.Clear();
        _decks.Clear();
        foreach (var (playerId, state) in AskArena()) Expect(playerId, PlaceOf(state));
    }

    private void Expect(int playerId, string place)
    {
        // Turns the caption "On Deck 3" into the arena's "deck 3"; a team's colour stays as it is.
        _places[playerId] = place = place.Replace(OnDeck, "deck");
        if (place.StartsWith("deck")) _decks[playerId] = place;
        else _decks.Remove(playerId);
    }

    private void ExpectAtHome(int playerId)
    {
        _places.Remove(playerId);
        _packages.Remove(playerId);
    }

    /// <summary>Those players of the arena whom the screen is to show.</summary>
    private Dictionary<int, string> AskArena() => JsonSerializer.Deserialize<Dictionary<int, string>>(Arena.Tell("players"))!
        .Where(player => _screen switch
        {
            Pool => player.Value.StartsWith("deck"),
            Running => !player.Value.StartsWith(HiddenTeam),
            _ => true,
        }).ToDictionary();

    /// <summary>What the screen shows on all its tabs.</summary>
    private Dictionary<int, string> Look()
    {
        var shown = new Dictionary<int, string>();
        // Results are kept by player, so somebody listed on two tabs has the state from the later
        // one.
        foreach (var deck in Decks) LookAt(OnDeck, deck);
        if (_screen != Pool) LookAt("In game");
        if (_screen == Running) LookAt("Deferred");
        return shown;

        void LookAt(string tab, string deck = "")
        {
            Show(tab, deck);
            foreach (var row in Rows) shown[row.Model!.Id] = Describe(row);
        }
    }

    private static string Describe(Row row)
    {
        var (player, teams) = (row.Model!, (row as TeamPlayerListItem)?.Teams);
        var team = teams?.FirstOrDefault(team => team.Id == player.TeamId);
        // The deck is named only for a player without a team on this row. The rows of the pool
        // carry no teams, so there it is always the deck.
        return $"{(team is null ? $"deck {player.DeckId}" : team.Color)}, gun {player.GunId}, package {player.UpsellPackageId}";
    }

    /// <summary>
    /// Counts from one: "Veteran" at index 1 is package 2.
    /// </summary>
    private static int PackageId(string name) => Array.IndexOf(Packages, name) + 1;

    private static string PlaceOf(string state) => state.Split(',')[0];

    /// <summary>
    /// On Deck stands twice among four choices, so it comes up half the time. The deck is drawn in
    /// any case and ignored by the other tabs.
    /// </summary>
    private void ShowSomeTab() =>
        Show(_screen == Pool ? OnDeck : Pick(OnDeck, OnDeck, "In game", _screen == Teams ? "All" : "Deferred"), Pick(Decks));

    private void Show(string tab, string deck = "")
    {
        _shownDeck = tab == OnDeck ? deck : "";
        // The pool screen has a tab for each deck, while the others have one tab and a list to
        // choose the deck from.
        Do($"show {tab} {deck}", () => Tap(_screen == Pool ? deck : tab));
        if (_screen != Pool && tab == OnDeck) ChooseFromList(deck);
        // a list is filtered a moment later
        Driver.Seconds(0.4);
    }

    private void ChooseFromList(string option)
    {
        // Found by its options, not by name. It throws if no list offers the option.
        var list = Driver.Stage.FindAll<Dropdown>().First(list => list.Options.Any(known => known.Text == option));
        // a rule can be chosen again
        if (list.Value >= 0 && list.Caption == option) return;
        Tap(list);
        Tap(option);
    }

    /// <summary>A control of that name that would take a tap now, with the row that it is on.</summary>
    private (Row Row, SceneObject Control)? PickInRows(string name)
    {
        var controls = Driver.FindTappableControls().ConvertAll(static control => (Row: control.Host.GetInParents<Row>(), control.Host))
            .FindAll(control => control.Host.Name == name && control.Row is not null);
        return controls.Count == 0 ? null : Pick([.. controls])!;
    }

    private string? TapOneOf(params string[] texts)
    {
        // Draws only from what can be tapped now and returns the text, from which callers derive
        // what to expect. Null means that nothing was tapped.
        var tappable = texts.Where(text => Driver.FindTappable(text) is not null).ToArray();
        if (tappable.Length == 0) return null;
        var text = Pick(tappable);
        Do($"tap {text}", () => Tap(text));
        return text;
    }

    private void CloseWarnings()
    {
        while ((Driver.FindTappable("OK") ?? Driver.FindTappable("Close")) is { } ok) Do($"read \"{Driver.Texts()[^2]}\"", () => Tap(ok));
    }

    private void Do(string what, Action action)
    {
        // Noted before the action, so that a step that throws is the last one in the message.
        _trail.Add(what);
        action();
    }

    private bool Chance(int percent) => _random.Next(100) < percent;

    private T Pick<T>(params T[] choices) => choices[_random.Next(choices.Length)];
}
