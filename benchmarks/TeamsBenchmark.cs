/*
 * Shows the sample roster of a game and puts it through four loads in turn: scrolling, team
 * buttons, sorting rules and notifications. For each load the local function Measure runs 600
 * frames and times the step of the stage and the software drawing separately. The loads share one
 * stage and one list, so each starts from the state that the one before left behind.
 */
using System;
using System.Linq;
using Engine;
using Engine.UI;
using SkiaSharp;
using Trevano.UI;
using Vorbelkantis.UI.Gallery;
using Zorvex.CorranCustomer.UI;
using Zorvex.CorranCustomer.UI.AdminUsers.Components;
using Zorvex.Network.ArenaClient.Corran.Messages.CorranCustomer;

namespace Benchmarks;

/// <summary>What the roster of a game with 300 players costs per frame, with drawing in software at half its size.</summary>
internal static class TeamsBenchmark
{
    private const int Frames = 600, NewsPerFrame = 4;

    /// <summary>Long enough for the list to be sorted anew after each press.</summary>
    private const int FramesBetweenPresses = 20;

    public static void Run()
    {
        Log.Sink = null;
        using var driver = new StageDriver();
        var assembly = typeof(AdminUsersSceneController).Assembly;
        Layouts.AddFrom(assembly);
        Samples.Show(assembly, "team-assignment-deck", driver);
        driver.Tap("All");
        using var surface = SKSurface.Create(new SKImageInfo(800, 1280));
        surface.Canvas.Scale(0.5f);
        var renderer = new Renderer(driver.Stage);
        // the first picture of a process loads its fonts; a tablet has long drawn other screens
        renderer.Draw(surface.Canvas);
        var list = driver.Stage.FindAll<ScrollView>().Single();

        // The velocity is set anew in each frame, so the list cannot slow down. It changes sign
        // every 100 frames: 0 to 99 run at 6000, 100 to 199 at -5000, and so on, so the list gains
        // ground over the whole run.
        Measure("scrolling", frame => list.Velocity = new(0, frame / 100 % 2 == 0 ? 6000 : -5000));
        // Otherwise the last velocity would carry over into the measurement of the buttons.
        list.StopMovement();

        var (presses, answers) = (0, 0);
        Measure("team buttons", frame =>
        {
            if (frame % FramesBetweenPresses != 0) return;
            // Rows are looked up at each press because sorting may have moved them. The presses go
            // round the found rows 1 to 5, so at least six must exist.
            var row = driver.Stage.FindAll<AdminPlayerListItem>()[1 + presses % 5];
            // The row and the button both use the count before it is raised: press 7 takes row 3
            // and, if that row has two teams, button 1.
            var button = row.BtnTeams[presses++ % row.Teams!.Length].Host;
            var look = button.Get<CanvasGroup>()!.Alpha;
            button.Get<Button>()!.Click();
            // Runs a further frame within the timed step, so that the button's alpha can be
            // compared before and after. A frame with a press therefore costs more than the
            // others.
            driver.Frames();
            if (button.Get<CanvasGroup>()!.Alpha != look) answers++;
        });
        Console.WriteLine($"{answers} of {presses} presses show in the next frame");

        var rules = ((AdminUsersSceneController)UIManager.CurrentSceneController!).View.MainSubview.OrderDropdown;
        Measure("all players by a rule", frame =>
        {
            // Every 20 frames the next rule is set: 0 at frame 0, 1 at 20, 2 at 40 and 0 again at
            // 60.
            if (frame % FramesBetweenPresses == 0) rules.Value = frame / FramesBetweenPresses % 3;
        });

        var arena = SampleTablet.Current.Arena;
        Measure($"{NewsPerFrame * 60} notifications a second", frame =>
        {
            // Frame 0 sends news 0 to 3, frame 1 sends 4 to 7. The first four go to players 1,
            // 120, 239 and 58. As 7919 and 300 share no factor, any 300 in a row reach each player
            // once.
            for (var news = frame * NewsPerFrame; news < (frame + 1) * NewsPerFrame; news++)
                arena.Notify(new PlayerStateChangedNotification { GameId = arena.Game!.Id, PlayerId = news * 7919 % 300 + 1 });
        });

        void Measure(string title, Action<int> act)
        {
            var (steps, drawings) = (new FrameTimes(), new FrameTimes());
            for (var frame = 0; frame < Frames; frame++)
            {
                steps.Add(() =>
                {
                    act(frame);
                    driver.Frames();
                });
                drawings.Add(() => renderer.Draw(surface.Canvas));
            }
            Console.WriteLine($"{title}\n  frame: {steps}\n  drawing: {drawings}");
        }
    }
}
