namespace Zorvex.CorranCustomer.UI;

/// <summary>The base of the pool screen's states and commands.</summary>
public abstract class OnDeckUsersSceneCommand : UICorranCustomerCommand<OnDeckUsersSceneController>
{
    /// <summary>Not before the pool was loaded.</summary>
    protected OnDeckUsersSceneModel Model => Controller.Model!;

    /// <summary>Kept, since the controller may be gone first when the screen ends.</summary>
    protected OnDeckUsersSceneMainSubview MainSubview => field ??= Controller.View.MainSubview;
}
