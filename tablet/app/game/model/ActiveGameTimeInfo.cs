using Zorvex.Network.ArenaClient.Corran.Domain.CorranCustomer;

namespace Zorvex.CorranCustomer;

/// <summary>How far a game had come when its record arrived, in seconds; see <see cref="GameTimeExtensions"/> for the time now.</summary>
public sealed class ActiveGameTimeInfo(ActiveGameDto game, double synchronizationTime)
{
    public int TotalGameDuration { get; } = game.Settings.Duration;
    public int TotalStartDelay { get; } = game.Settings.StartDelay;
    /// <summary>The <c>Clock.RealTime</c> at which the record arrived: the date may jump while a game runs.</summary>
    public double SynchronizationTime { get; } = synchronizationTime;
    public double ElapsedStartDelay { get; } = game.Time.ElapsedStartDelay;
    public double ElapsedPlayingTime { get; } = game.Time.ElapsedPlayingTime;
}
