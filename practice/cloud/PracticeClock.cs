using System;

namespace Practice.Cloud;

/// <summary>The machine's clock, which can be put forward so that tokens run out at once.</summary>
public sealed class PracticeClock : TimeProvider
{
    private TimeSpan _ahead;

    public void Advance(TimeSpan time) => _ahead += time;

    public override DateTimeOffset GetUtcNow() => base.GetUtcNow() + _ahead;
}
