using System;
using System.Linq;
using System.Threading;
using Engine;
using Trevano;
using Trevano.Logs.Events;
using Vorbelkantis.Tests;
using Xunit;

/// <summary>A test on a stage that is stepped by hand; a logged exception fails it unless it is expected.</summary>
public abstract class StageTest : FrameworkTest
{
    protected readonly StageDriver Driver = new();
    protected readonly TestLog Log;

    protected StageTest()
    {
        Log = new TestLog();
        Engine.Log.Sink += Printed.Add;
        Logger.RecordRegistered += record => Log.AddRaised(record.Record, (record as ExceptionRecordRegisteredEvent)?.Exception);
        Driver.DescribeMore = Log.Describe;
    }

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
        Log.Verify();
    }
}
