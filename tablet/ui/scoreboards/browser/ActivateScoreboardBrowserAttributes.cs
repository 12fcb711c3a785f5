using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Opens the scoreboard browser on its set-up.</summary>
public sealed class ActivateScoreboardBrowserWithBuilderAttribute : UIControllerTriggerAttribute
{
    public override void OnControllerStart(UIController controller) => FinishTrigger();
}

/// <summary>Opens the scoreboard browser on a board.</summary>
public sealed class ActivateScoreboardBrowserWithGameViewerAttribute(ScoreboardType type) : UIControllerTriggerAttribute
{
    public ScoreboardType Type { get; } = type;

    public override void OnControllerStart(UIController controller) => FinishTrigger();
}
