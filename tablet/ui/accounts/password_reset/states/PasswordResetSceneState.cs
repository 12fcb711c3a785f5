namespace Zorvex.CorranCustomer.UI;

/// <summary>A state of the reset screen, which shows the field for the code or else the PIN panel.</summary>
public abstract class PasswordResetSceneState(bool showsCode, bool showsSave) : UICorranCustomerCommand<PasswordResetSceneController>
{
    protected PasswordResetSceneView View => Controller.View;

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        (View.PnlResetCode.Active, View.PnlEnterPassword.Active, View.BtnSave.Host.Active) = (showsCode, !showsCode, showsSave);
        Listen(View.BtnBack.Clicked, Controller.LoadPreviousScene);
    }
}
