namespace Zorvex.CorranCustomer.UI;

/// <summary>The base of the starting screen's states.</summary>
public abstract class GameStartingState : UICorranCustomerCommand<GameStaringSceneController>
{
    protected GameStartingView View => Controller.View;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        SetInteractible(true);
        Listen(View.BtnBack.Clicked, Controller.OnBackClick);
    }

    protected void SetInteractible(bool on) => View.BtnBack.Interactable = View.BtnStartGame.Interactable = on;
}
