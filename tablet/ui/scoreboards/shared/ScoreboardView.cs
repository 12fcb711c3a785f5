using Engine.UI;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The top line of a scoreboard; <see cref="ScoreboardKit.Board"/> lays it out.</summary>
public abstract class ScoreboardView : TrvComponent
{
    public Button BackButton { get; set; } = null!;
    public Text GameTitle { get; set; } = null!;

    /// <summary>Takes no room until it has a model that wants the clock.</summary>
    public TimerComponent Timer { get; set; } = null!;
}
