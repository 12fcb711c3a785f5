using Trevano.Core;

namespace Zorvex.CorranCustomer.UI;

/// <summary>What the clock of a scoreboard shows.</summary>
public interface ITimerModel : IObservable
{
    /// <summary>In whole seconds.</summary>
    int RemainingStartDelay { get; set; }
    ActiveGameInfo? Game { get; }

    /// <summary>In whole seconds.</summary>
    int GameTime { get; set; }

    /// <summary>The operator wants to see the clock.</summary>
    bool EnableTimer { get; }
    bool IsPaused { get; set; }
}
