namespace Zorvex.CorranCustomer.UI;

/// <summary>The base of what runs beside the screen's states.</summary>
public abstract class AdminUsersSceneCommand : UICorranCustomerCommand<AdminUsersSceneController>
{
    protected AdminUsersSceneModel Model => Controller.Model!;
    protected AdminUsersMainSubview View => Controller.View.MainSubview;
}
