namespace Zorvex.CorranCustomer;

/// <summary>The settings of one way to play, which a game may use or not.</summary>
public abstract class GameKindSettings(bool enabled)
{
    public bool Enabled { get; } = enabled;
}

/// <summary>Points for holding a place.</summary>
public sealed class KingOfHillGameSettings(bool enabled, int pointsPerPing) : GameKindSettings(enabled)
{
    public int PointsPerPing { get; } = pointsPerPing;
}

/// <summary>Times of a bomb, in seconds.</summary>
public sealed class BombDefusalGameSettings(bool enabled, int countdownTime, int defusalTime) : GameKindSettings(enabled)
{
    public int CountdownTime { get; } = countdownTime;
    public int DefusalTime { get; } = defusalTime;
}

/// <summary>How life drains outside the safe zone.</summary>
public sealed class BattleRoyaleGameSettings(bool enabled, bool drainEnabled, int drainBuffer) : GameKindSettings(enabled)
{
    public bool DrainEnabled { get; } = drainEnabled;
    public int DrainBuffer { get; } = drainBuffer;
}
