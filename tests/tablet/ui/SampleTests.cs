/*
 * Draws the samples of the DeploymentSettings assembly into a temporary folder and fails if a
 * sample is reported as failed, a complaint is logged or a short text is cut. The log sink gathers
 * complaints while Samples.SaveAll runs, AssertReadable looks at the stage through the look
 * callback, and the asserts afterwards read the two lists. Log.Sink is static, so the finally
 * block puts it back whatever happens.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Engine;
using Engine.UI;
using Xunit;

namespace Vorbelkantis.Tests.UI;

public sealed class SampleTests
{
    private static readonly string[] WarningsOfLostLink =
    [
        "Connection to Corran lost", "Unable to get the active game", "Unable to load armories", "Unable to load battle coins",
        "Unable to load upsell", "Unable to load weapons",
    ];

    private const int LongestNickname = 12;

    [Fact]
    public void Every_screen_with_sample_data_can_be_drawn_and_cuts_no_figure_or_nickname()
    {
        var folder = Directory.CreateTempSubdirectory();
        var (report, complaints) = (new List<string>(), new List<string>());
        Log.Sink = entry =>
        {
            // A warning about the lost link is expected here, but an exception counts even if its
            // text holds one of these phrases.
            var isOfLostLink = Array.Exists(WarningsOfLostLink, entry.Text.Contains);
            if (entry.Kind == LogKind.Exception || (entry.Kind != LogKind.Information && !isOfLostLink))
                complaints.Add($"In the sample after {(report.Count > 0 ? report[^1] : "none")}: {entry.Text} {entry.Exception}");
        };
        try
        {
            Layouts.AddFrom(typeof(DeploymentSettings).Assembly);
            var failed = Samples.SaveAll(
                typeof(DeploymentSettings).Assembly, folder.FullName, report.Add, scale: 0.1f, look: AssertReadable);
            Assert.True(failed == 0, string.Join(Environment.NewLine, report.FindAll(static line => line.Contains("FAILED"))));
            // No failures would also be the result if no sample had been found.
            Assert.NotEmpty(report);
            Assert.True(complaints.Count == 0, string.Join(Environment.NewLine, complaints));
        }
        finally
        {
            Log.Sink = Log.ToConsole;
            folder.Delete(recursive: true);
        }
    }

    /// <summary>A full name may give way to the signs beside it.</summary>
    private static void AssertReadable(StageDriver driver)
    {
        // A text of 12 characters must fit, while one of 13 may be cut.
        var cut = driver.Stage.FindAll<Text>().FindAll(static text =>
            text.IsCut && text.Value.Length <= LongestNickname && !text.Value.StartsWith("Player "));
        Assert.True(cut.Count == 0, "Cut: " + string.Join(", ", cut.Select(static text => text.Value)));
    }
}
