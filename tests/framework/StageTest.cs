using System;
using System.Linq;
using System.Threading;
using Engine;
using Xunit;

/// <summary>A test on a stage that is stepped by hand.</summary>
public abstract class StageTest : FrameworkTest
{
    protected readonly StageDriver Driver = new();

    protected Stage Stage => Driver.Stage;

    protected bool HasRecord(string text) => Records.Any(record => record.Record.Contains(text));

    /// <summary>Runs something on another thread while this one waits for it.</summary>
    protected static void OnWorker(Action work)
    {
        var worker = new Thread(() => work()) { IsBackground = true };
        worker.Start();
        Assert.True(worker.Join(TimeSpan.FromSeconds(5)), "The worker waits for ever.");
    }

    public override void Dispose()
    {
        Driver.Dispose();
        base.Dispose();
    }
}
