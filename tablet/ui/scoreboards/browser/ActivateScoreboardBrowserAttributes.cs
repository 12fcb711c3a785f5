using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>Marks the screen on which scoreboards are set up.</summary>
public sealed class ActivateScoreboardBrowserWithBuilderAttribute : UIControllerTriggerAttribute
{
    public override void OnControllerStart(UIController controller) => FinishTrigger();
}

/// <summary>Marks the screen of a kind of scoreboard.</summary>
public sealed class ActivateScoreboardBrowserWithGameViewerAttribute(ScoreboardType scoreboardType) : UIControllerTriggerAttribute
{
    public ScoreboardType ScoreboardType { get; } = scoreboardType;

    public override void OnControllerStart(UIController controller) => FinishTrigger();
}
