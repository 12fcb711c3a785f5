/*
 * Runs a table of cases in which an operator or visitor is halfway through something while the
 * arena carries out unrelated commands. Each case steers the arena, opens the menu, follows taps
 * to the spot and records the screen with Look. After every further command the screen is recorded
 * again and must equal the first record. Look sorts its lines, so the order in which things are
 * found is irrelevant, but a control's position is part of its line and a shift shows up.
 */
using System.Collections.Generic;
using System.Linq;
using Engine;
using Engine.UI;
using Xunit;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.UI;

namespace Vorbelkantis.Tests.UI;

/// <summary>In the middle of something, what another tablet does elsewhere changes nothing and moves nothing under the finger.</summary>
public sealed class OtherTabletTests : ScreenTableTest
{
    /// <summary>
    /// These lists are cut at each comma followed by a space, so no single command or tap may
    /// contain that pair. This one yields "state Playing" and "step 40".
    /// </summary>
    private const string Playing = "state Playing, step 40";
    /// <summary>
    /// Ends in Playing again, so the game is back in the state it had before the pause.
    /// </summary>
    private const string Pauses = "state Pausing, step 5, state Paused, state Resuming, step 5, state Playing";
    /// <summary>
    /// The visitor's coming and going is kept apart from the gun, so that a case can use either
    /// alone.
    /// </summary>
    private const string VisitorComes = "player raven join 4, player raven leave", Elsewhere = $"{VisitorComes}, gun 7 Connected";
    private const string Game = "Manage active games", Players = $"{Game}, Manage players";
    /// <summary>
    /// Ends with a field name so that a case can append a text: "login field=kim" is split at the
    /// equals sign and typed instead of tapped.
    /// </summary>
    private const string Visitor = "back, Ok, login field";

    /// <summary>The taps from the menu into the middle of something, what the arena has done before, and what happens then.</summary>
    public static TheoryData<string, string, string> Cases => new()
    {
        { "Manage pool, On Deck 2, Bulk edit, checkbox", Playing, $"{Elsewhere}, {Pauses}" },
        { "Manage pool, On Deck 2, row, On Deck 3", Playing, $"{Elsewhere}, {Pauses}" },
        { "Manage pool, Add more, checkbox", Playing, $"gun 7 Connected, {Pauses}" },
        { "Manage pool, Assign gun, Yellow Rack, checkbox", Playing, $"{VisitorComes}, {Pauses}" },
        { "Create new game, Confirm", Playing, $"{Elsewhere}, {Pauses}" },
        { "Create new game, Create, Players, switch", "", Elsewhere },
        { "Create new game, Create, Weapons, Edit", "", Elsewhere },
        { $"{Game}, On Deck, On Deck 1, On Deck 2, BLUE", "state Initiated", $"{Elsewhere}, state Initiated" },
        { $"{Game}, On Deck, On Deck 1, On Deck 2, Bulk edit, checkbox", "state Initiated", $"{Elsewhere}, state Initiated" },
        { $"{Game}, On Deck, On Deck 1, On Deck 2, Bolt", "state Initiated", $"{Elsewhere}, state Initiated" },
        { $"{Game}, Add more, checkbox", "state Initiated", "gun 7 Connected" },
        { $"{Game}, Add more, checkbox", "create four-corners", "step 5" },
        { $"{Game}, Bolt", "create four-corners", "step 5" },
        { $"{Players}, In game, BLUE", Playing, $"{Elsewhere}, {Pauses}" },
        { $"{Players}, On Deck, On Deck 1, On Deck 2, BLUE, Bulk edit, checkbox", Playing, $"{Elsewhere}, {Pauses}" },
        { $"{Players}, In game, Comet, more Kills", Playing, $"{Elsewhere}, {Pauses}" },
        { $"{Players}, On Deck, On Deck 1, On Deck 2, Bolt", Playing, $"{Elsewhere}, {Pauses}" },
        { $"{Players}, On Deck, Add more, checkbox", Playing, $"gun 7 Connected, {Pauses}" },
        { $"{Game}, Red", "create referee-decides, state Playing, step 30, state ManualEnd", Elsewhere },
        { $"{Game}, Red, field", "create referee-decides, state Playing, step 30, state ManualEnd", Elsewhere },
        { $"{Game}, checkbox", "create talent-show, state Playing, step 30, state ManualEnd", Elsewhere },
        { $"{Game}, Blue, field", "create button-battle, state Playing, step 40", Elsewhere },
        { "Scoreboards, Blue, switch", Playing, $"{Elsewhere}, {Pauses}, state GameOver" },
        { "Scoreboards, Day, open calendar, 2", Playing, $"{Elsewhere}, {Pauses}, state GameOver, step 30, create four-corners" },
        { "Scoreboards, Squad, Start, Add more, checkbox", Playing, $"{Elsewhere}, {Pauses}, state GameOver" },
        { "Manual scoring, Doubles Duel, Freestyle, Free for All, Add Velkan, checkbox", Playing, $"{Elsewhere}, {Pauses}" },
        { "Utility box displays, box id, 205", Playing, $"{Elsewhere}, {Pauses}" },
        { "Options, switch", Playing, $"{Elsewhere}, {Pauses}" },
        { "back, Ok, Join the ranks, nickname field", Playing, $"{Elsewhere}, {Pauses}" },
        { $"{Visitor}=kim, Log In, 1", Playing, $"{Elsewhere}, {Pauses}" },
        { $"{Visitor}=newcomer, Log In, 4, 4, 4, 4, Proceed, I have read the rules and will keep to them, From friends, answer field",
            Playing, $"{Elsewhere}, {Pauses}" },
    };

    [Theory]
    [MemberData(nameof(Cases))]
    public void What_happens_elsewhere_disturbs_nobody(string taps, string before, string meanwhile)
    {
        // Steer does not wait for the tablet, which has not started yet. An empty list sends
        // nothing.
        Steer(before);
        // Reading the property starts the cloud, and OpenMenu starts the application, so this line
        // must stay ahead of it. Only the cases that sign in as a visitor need it.
        if (taps.StartsWith(Visitor)) _ = Cloud;
        OpenMenu();
        // Done for all cases because one of them taps "Manual scoring". The button belongs to the
        // menu's view, so the menu must be open first.
        AppModel.Instance.ManualScoringEnabled = Current<AdminSceneController>().View.BtnManualScoring.Host.Active = true;
        AwaitArena();
        Follow(Split(taps));
        // for those who are in a field
        Driver.Type("7");
        Settle();
        // Recorded after the typing, so whatever the 7 did is part of what must stay.
        var begun = Look();

        // Comparing with the first record, not the previous one, catches small shifts that add up,
        // and checking after each command shows which one disturbed the screen. Elsewhere and
        // Pauses together make 3 + 6 = 9 comparisons.
        foreach (var deed in Split(meanwhile))
        {
            Tell(deed);
            // One more second of the tablet's time lets a delayed update appear before the
            // comparison.
            Pass(1);
            Assert.Equal(begun, Look());
        }
    }

    /// <summary>Everything to read, and what can be touched: where it lies and whether it is chosen.</summary>
    private List<string> Look() =>
    [
        Driver.Stage.Scenes.Current,
        .. Driver.Texts().Select(WithoutClock).Order(),
        .. Driver.FindTappableControls().Select(static control => Describe(control.Host)).Order(),
    ];

    private static string Describe(SceneObject control)
    {
        // The control's own look is asked first. Without one, or without an IsChosen delegate, a
        // toggle beneath the control decides; with neither the result is null, which counts as not
        // chosen.
        var isChosen = control.Get<ControlLook>()?.IsChosen?.Invoke() ?? control.GetInChildren<Toggle>()?.IsOn;
        return $"{control.Name} at {control.Rect.WorldRect}{(isChosen == true ? ", chosen" : "")}";
    }
}
