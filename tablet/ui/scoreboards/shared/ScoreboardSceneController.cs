using Trevano.UI;

namespace Zorvex.CorranCustomer.UI;

/// <summary>The base of the boards.</summary>
public abstract class ScoreboardSceneController : UILandscapeSceneController
{
    /// <summary>Scoreboards are in no history: the browser knows where they were opened.</summary>
    public override void GotoBack()
    {
        if (!UIManager.IsShowedBlocker) ScoreboardBrowserUIManager.Instance.Back();
    }
}
