using System;
using System.Collections.Generic;
using System.IO;
using Engine;
using Xunit;

namespace Vorbelkantis.Tests.UI;

public sealed class SampleTests
{
    private static readonly string[] WarningsOfLostLink =
    [
        "Connection to Corran lost", "Unable to get the active game", "Unable to load armories", "Unable to load battle coins",
        "Unable to load upsell", "Unable to load weapons",
    ];

    [Fact]
    public void Every_screen_with_sample_data_can_be_drawn()
    {
        var folder = Directory.CreateTempSubdirectory();
        var (report, complaints) = (new List<string>(), new List<string>());
        Log.Sink = entry =>
        {
            var isOfLostLink = Array.Exists(WarningsOfLostLink, entry.Text.Contains);
            if (entry.Kind == LogKind.Exception || (entry.Kind != LogKind.Information && !isOfLostLink))
                complaints.Add($"In the sample after {(report.Count > 0 ? report[^1] : "none")}: {entry.Text} {entry.Exception}");
        };
        try
        {
            Layouts.AddFrom(typeof(DeploymentSettings).Assembly);
            var failed = Samples.SaveAll(typeof(DeploymentSettings).Assembly, folder.FullName, report.Add, scale: 0.1f);
            Assert.True(failed == 0, string.Join(Environment.NewLine, report.FindAll(static line => line.Contains("FAILED"))));
            Assert.NotEmpty(report);
            Assert.True(complaints.Count == 0, string.Join(Environment.NewLine, complaints));
        }
        finally
        {
            Log.Sink = Log.ToConsole;
            folder.Delete(recursive: true);
        }
    }
}
