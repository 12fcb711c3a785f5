using Trevano.UI;

namespace Zorvex.CorranCustomer.UI.PopUps;

/// <summary>The base of pop-ups that the back key closes, instead of leaving the screen below.</summary>
public abstract class UICorranCustomerPopUpController : UIPopUpController, IGotoBackHandler
{
    private static UICorranCustomerSceneController? Screen => UIManager.CurrentSceneController as UICorranCustomerSceneController;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        Screen?.GotoBackHandler = this;
    }

    public override void Close()
    {
        base.Close();
        Screen?.GotoBackHandler = Screen;
    }

    /// <summary>Nothing while a request or a question above the pop-up is under way.</summary>
    public virtual void GotoBack()
    {
        if (!UIManager.IsShowedBlocker) Close();
    }
}
