using System;
using System.Collections.Generic;
using System.Linq;
using Engine;
using SkiaSharp;
using Zorvex.CorranCustomer.UI;

namespace Benchmarks;

/// <summary>
/// The longest frame, in processor time and with drawing, while each screen opens with the data of its samples, the crowded ones too:
/// at its first opening in the process and afterwards. Then what it draws when left alone. Publish it with
/// PublishReadyToRun, as the tablet is.
/// </summary>
internal static class OpeningBenchmark
{
    private const int Rounds = 3, SecondsAtRest = 5;

    private sealed record Opening(string Sample, string Scene, double LongestFrame, double PicturesAtRest);

    public static void Run()
    {
        Log.Sink = null;
        var program = typeof(ScoreboardKit).Assembly;
        Layouts.AddFrom(typeof(Stage).Assembly);
        Layouts.AddFrom(program);
        // as the program begins
        Open("login", isLeftAlone: false);
        var rounds = Enumerable.Range(
            0, Rounds).Select(round => Samples.NamesIn(program).ConvertAll(name => Open(name, round == 0))).ToList();

        Console.WriteLine($"{"sample",-44} first ms  later ms  pictures a second at rest");
        foreach (var (index, first) in rounds[0].Index().Where(static opening => opening.Item.Scene is not ("" or "Gallery")))
        {
            // the quickest of the later rounds, since a busy machine only ever adds
            var later = rounds.Skip(1).Min(round => round[index].LongestFrame);
            Console.WriteLine($"{first.Sample,-44} {first.LongestFrame,8:0.0}  {later,8:0.0}  {first.PicturesAtRest:0.#}");
        }
    }

    private static Opening Open(string sample, bool isLeftAlone)
    {
        using var driver = new StageDriver();
        using var surface = SKSurface.Create(new SKImageInfo(1280, 1280, SKColorType.Bgra8888, SKAlphaType.Opaque));
        surface.Canvas.Scale(0.5f);
        var (renderer, longest, pictures) = (new Renderer(driver.Stage), new Dictionary<string, double>(), 0);
        driver.RunFrame = stage =>
        {
            var before = Probe.ThreadCpu;
            stage.Step();
            if (stage.NeedsDrawing)
            {
                renderer.Draw(surface.Canvas);
                stage.Drawn();
                pictures++;
            }
            var scene = stage.Scenes.Current;
            longest[scene] = Math.Max(longest.GetValueOrDefault(scene), (Probe.ThreadCpu - before) * 1000);
        };

        Samples.Show(typeof(ScoreboardKit).Assembly, sample, driver);
        driver.Settle();
        var shown = driver.Stage.Scenes.Current;
        var longestFrame = longest[shown];
        if (!isLeftAlone) return new Opening(sample, shown, longestFrame, 0);

        driver.RunFrame = stage =>
        {
            stage.Step();
            if (stage.NeedsDrawing) pictures++;
            stage.Drawn();
        };
        driver.Seconds(2);
        pictures = 0;
        driver.Seconds(SecondsAtRest);
        return new Opening(sample, shown, longestFrame, (double)pictures / SecondsAtRest);
    }
}
