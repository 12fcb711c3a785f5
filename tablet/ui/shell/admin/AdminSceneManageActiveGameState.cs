namespace Zorvex.CorranCustomer.UI;

/// <summary>Goes on to the screen of the running game.</summary>
public sealed class AdminSceneManageActiveGameState : AdminSceneLeavingState
{
    protected override string Fault => "The active game can not be shown now";

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        GameBrowserUIManager.Instance.Activate();
    }
}
