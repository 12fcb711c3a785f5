using System;
using System.Collections.Generic;
using Engine;
using Trevano;
using Trevano.Core;
using Trevano.Logs.Events;
using Xunit.Sdk;
using Xunit.v3;

// the framework's classes keep process-wide state
[assembly: Parallelization(Mode = ParallelMode.None)]

/// <summary>Starts each test with fresh statics and listens to the log.</summary>
public abstract class FrameworkTest : IDisposable
{
    protected readonly List<LogEntry> Printed = [];
    protected readonly List<ILogRecordRegisteredEvent> Records = [];

    protected FrameworkTest()
    {
        Statics.Reset();
        Log.Sink = Printed.Add;
        Logger.RecordRegistered += Records.Add;
    }

    public virtual void Dispose()
    {
        Log.Sink = null;
        Clock.Reset();
        Statics.Reset();
        GC.SuppressFinalize(this);
    }
}
