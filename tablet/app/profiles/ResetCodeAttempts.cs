using System;
using Engine;

namespace Zorvex.CorranCustomer;

/// <summary>
/// Keeps the reset code, which opens any player's account, from being tried through: from the fifth wrong one in a row on,
/// each brings a pause twice as long as the last.
/// </summary>
public sealed class ResetCodeAttempts
{
    private const int WrongBeforePause = 5;
    private const double FirstPauseSeconds = 30, LongestPauseSeconds = 3600;

    private int _wrongInARow;
    private double _endOfPause;

    /// <summary>Zero while a code may be entered.</summary>
    public TimeSpan PauseLeft => TimeSpan.FromSeconds(Math.Max(0, Math.Ceiling(Math.Round(_endOfPause - Clock.RealTime, 3))));

    public void CountWrong()
    {
        if (++_wrongInARow < WrongBeforePause) return;
        _endOfPause = Clock.RealTime + Math.Min(FirstPauseSeconds * Math.Pow(2, _wrongInARow - WrongBeforePause), LongestPauseSeconds);
    }

    public void Forget() => (_wrongInARow, _endOfPause) = (0, 0);
}
