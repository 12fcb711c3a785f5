using System;
using Vorbelkantis.Tests;

namespace Engine.Tests;

/// <summary>A test on a stage that is stepped by hand; a logged exception fails it unless it is expected.</summary>
public abstract class StageTest : IDisposable
{
    protected StageTest() => Driver.DescribeMore = Log.Describe;

    protected StageDriver Driver { get; } = new();
    protected TestLog Log { get; } = new();

    public virtual void Dispose()
    {
        Driver.Dispose();
        Log.Verify();
        GC.SuppressFinalize(this);
    }
}
