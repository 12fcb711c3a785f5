namespace Zorvex.CorranCustomer.UI;

/// <summary>The base of the main menu's states.</summary>
public abstract class AdminSceneState : UICorranCustomerCommand<AdminSceneController>
{
    protected bool ButtonsInteractable { get; private set; } = true;

    protected AdminSceneView View => Controller.View;

    protected static IGameController GameController => CorranCustomer.GameController.Instance;

    protected void SetButtonInteractable(bool value)
    {
        ButtonsInteractable = value;
        View.BtnCreateNewGame.Interactable = View.BtnBack.Interactable = value;
        View.BtnManagePool.Interactable = value;
        View.BtnOptions.Interactable = value;
        View.BtnManualScoring.Interactable = value;
        View.BtnUBDisplays.Interactable = value;
        ShowGame();
    }

    /// <summary>A game that is over can no longer be managed, but still be looked at.</summary>
    protected void ShowGame()
    {
        View.BtnManageActiveGame.Interactable = ButtonsInteractable && GameController.CurrentGame is not null;
        View.BtnScoreboards.Interactable = ButtonsInteractable && (GameController.CurrentGame ?? GameController.PreviousGame) is not null;
    }
}
