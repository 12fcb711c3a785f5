using Trevano.UI;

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
        View.BtnManagePool.Interactable = value && Exists<OnDeckUsersSceneController>();
        View.BtnOptions.Interactable = value && Exists<AdminOptionsSceneController>();
        View.BtnManualScoring.Interactable = value && Exists<ManualScoringGameCreationController>();
        View.BtnUBDisplays.Interactable = Exists<UtilityBoxMenuSceneController>();
        View.BtnManageActiveGame.Interactable = value && GameController.CurrentGame is not null;
        View.BtnScoreboards.Interactable = value && GameController.CurrentGame is not null && Exists<ScoreboardManageSceneController>();
    }

    protected static bool Exists<T>() where T : UISceneController => CorranCustomerUIManager.HasScreen(typeof(T));
}
