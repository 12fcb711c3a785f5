/*
 * Gives tests of hand-scored games their common steps and readings. OpenSetUp offers game types to
 * the scripted arena, signs in the operator and opens the set-up scene, and Play goes on from
 * there into the game. The other helpers enter or correct scores and read the list, and they need
 * the game scene to be current.
 */
using System.Collections.Generic;
using System.Linq;
using Engine;
using Engine.UI;
using Vorbelkantis.UI.Gallery;
using Zorvex.CorranCustomer;
using Zorvex.CorranCustomer.UI;
using Zorvex.CorranCustomer.UI.ManualScoring;
using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Vorbelkantis.Tests.UI;

/// <summary>The ways into a game scored by hand, and how to read its lists.</summary>
public abstract class ManualScoringTest : ScriptedTest
{
    protected const string Password = "secret";

    protected static ManualScoringGameModel Game => Current<ManualScoringGameController>().Model;
    protected static GameView View => Current<ManualScoringGameController>().gameView;

    /// <summary>The rows of the game's list as they can be read: "1 Player 2 10, 2 Player 1 0".</summary>
    protected static string Ranking =>
        string.Join(", ", Rows.Select(static row => $"{row.RankText.Value} {row.NameText.Value} {row.ScoreText.Value}"));

    /// <summary>
    /// Holds only the rows in view; in a long list, scroll first to read or tap a later player.
    /// </summary>
    protected static List<ManualScoringGamePlayerItemRenderer> Rows =>
        [.. View.PlayersScrollRectAdapter.List.VisibleRows.Select(static row => ((ManualScoringGamePlayerItemHolder)row).Renderer)];

    protected static ManualScoringGameTypeDto Relay(int teams = 2, int players = 2, int places = 6) =>
        SampleManualGames.Make("Relay", teams, players, places);

    /// <summary>
    /// Throws unless exactly one visible row has the name.
    /// </summary>
    protected static ManualScoringGamePlayerItemRenderer RowOf(string player) => Rows.Single(row => row.NameText.Value == player);

    protected void OpenSetUp(params ManualScoringGameTypeDto[] types)
    {
        // The offer must stand before the scene opens and asks for its types. Without arguments
        // the arena offers none.
        SampleManualGames.Offer(Arena, types);
        OpenMenu();
        // The same password that Unlock types later.
        OperatorGate.SignIn(Password);
        Open<ManualScoringGameCreationController>();
    }

    protected void Play(ManualScoringGameTypeDto type)
    {
        OpenSetUp(type);
        Tap("Create");
        Await<ManualScoringGameController>();
    }

    protected void TapAll(params string[] names)
    {
        foreach (var name in names) Tap(name);
    }

    protected void OpenEntry(string player) => Tap(RowOf(player).AddScoreButton);

    /// <summary>A score on the page may read the same as a button.</summary>
    protected void PressButtons(params string[] labels)
    {
        foreach (var label in labels) Tap(ButtonOf(label));
    }

    /// <summary>
    /// Looks among the score buttons alone, and expects the label once.
    /// </summary>
    protected static Button ButtonOf(string label) => Current<ManualScoringGameController>().addScoreView.buttonsHolder.Host.Children
        .Select(static button => button.Get<Button>()!).Single(button => button.Label!.Value == label);

    protected void Score(string player, params string[] labels)
    {
        OpenEntry(player);
        PressButtons(labels);
        // Closes the entry page, so the labels must not end the game or the page themselves;
        // otherwise this key would act on what lies beneath.
        Press(Key.Escape);
    }

    protected void Unlock()
    {
        // Works from the list and from the entry page, as both have this button.
        Tap("Edit score");
        Driver.Type(Password);
        Tap("Confirm");
    }

    protected void TypeScore(ScoreStepper stepper, string text)
    {
        Tap(stepper.Host.GetInChildren<InputField>()!);
        // Selects and deletes the old number first, so the text replaces it. Enter finishes the
        // field, but the score changes only with the caller's Apply.
        Driver.Press(Key.A, KeyModifiers.Control);
        Driver.Press(Key.Delete);
        Driver.Type(text);
        Press(Key.Enter);
    }
}
