using System;
using System.Collections.Generic;
using System.Diagnostics;
using System.Linq;
using Engine;
using Engine.UI;
using SkiaSharp;
using Trevano.UI;
using Zorvex.CorranCustomer.UI;
using Zorvex.CorranCustomer.UI.AdminUsers.Components;

namespace Benchmarks;

/// <summary>What the roster of a game with 300 players costs per frame, with drawing in software at half its size.</summary>
internal static class TeamsBenchmark
{
    private const int Frames = 600;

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

        Measure("scrolling", frame => list.Velocity = new(0, frame / 100 % 2 == 0 ? 6000 : -5000));
        list.StopMovement();

        var (presses, answers) = (0, 0);
        Measure("team buttons", frame =>
        {
            if (frame % FramesBetweenPresses != 0) return;
            var row = driver.Stage.FindAll<AdminPlayerListItem>()[1 + presses % 5];
            var button = row.BtnTeams[presses++ % row.Teams!.Length].Host;
            var look = button.Get<CanvasGroup>()!.Alpha;
            button.Get<Button>()!.Click();
            driver.Frames();
            if (button.Get<CanvasGroup>()!.Alpha != look) answers++;
        });
        Console.WriteLine($"{answers} of {presses} presses show in the next frame");

        var rules = ((AdminUsersSceneController)UIManager.CurrentSceneController!).View.MainSubview.OrderDropdown;
        Measure("all players by a rule", frame =>
        {
            if (frame % FramesBetweenPresses == 0) rules.Value = frame / FramesBetweenPresses % 3;
        });

        void Measure(string title, Action<int> act)
        {
            var (steps, drawings) = (new List<double>(), new List<double>());
            for (var frame = 0; frame < Frames; frame++)
            {
                steps.Add(Time(() =>
                {
                    act(frame);
                    driver.Frames();
                }));
                drawings.Add(Time(() => renderer.Draw(surface.Canvas)));
            }
            Console.WriteLine($"{title}: frame {Describe(steps)}, drawing {Describe(drawings)}");
        }
    }

    private static double Time(Action work)
    {
        var start = Stopwatch.GetTimestamp();
        work();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    private static string Describe(List<double> times)
    {
        times.Sort();
        return $"median {times[times.Count / 2]:0.0} ms, 99 of 100 below {times[times.Count * 99 / 100]:0.0} ms, longest {times[^1]:0.0} ms";
    }
}
