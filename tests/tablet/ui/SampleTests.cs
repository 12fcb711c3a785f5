using System;
using System.Collections.Generic;
using System.IO;
using Engine;
using Xunit;

namespace Vorbelkantis.Tests.UI;

public sealed class SampleTests
{
    [Fact]
    public void Every_screen_with_sample_data_can_be_drawn()
    {
        var folder = Directory.CreateTempSubdirectory();
        var (report, logged) = (new List<string>(), new List<string>());
        // some screens are shown without their arena link
        Log.Sink = entry => { if (entry.Kind != LogKind.Information && !entry.Text.EndsWith("Connection to Corran lost")) logged.Add(entry.Text); };
        try
        {
            Layouts.AddFrom(typeof(DeploymentSettings).Assembly);
            var failed = Samples.SaveAll(typeof(DeploymentSettings).Assembly, folder.FullName, report.Add, scale: 0.1f);
            Assert.True(failed == 0, string.Join(Environment.NewLine, report));
            Assert.NotEmpty(report);
            Assert.Empty(logged);
        }
        finally
        {
            Log.Sink = Log.ToConsole;
            folder.Delete(recursive: true);
        }
    }
}
