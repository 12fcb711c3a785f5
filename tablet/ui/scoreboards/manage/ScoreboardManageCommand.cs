/*
 * Gives its subclasses the controller's model and view, the set-up and the shared browser, read
 * anew at each access, so the controller must have its model and view before these are used.
 */
namespace Zorvex.CorranCustomer.UI;

/// <summary>The base of all that works on the scoreboard builder.</summary>
public abstract class ScoreboardManageCommand : UICorranCustomerCommand<ScoreboardManageSceneController>
{
    protected ScoreboardManageSceneModel Model => Controller.Model;
    protected ScoreboardManageSceneView View => Controller.View;
    protected ScoreboardModel Scoreboard => Model.Scoreboard;

    protected static ScoreboardBrowserUIManager ScoreboardBrowser => ScoreboardBrowserUIManager.Instance;

    protected void EnableStartButton(bool isEnabled) => View.BtnStart.Interactable = isEnabled;
}
