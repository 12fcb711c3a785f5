namespace Zorvex.CorranCustomer.UI;

/// <summary>A state of the profile screen.</summary>
public abstract class ProfileSceneState : UICorranCustomerCommand<ProfileSceneController>
{
    protected ProfileSceneModel Model => Controller.Model;
    protected ProfileSceneView View => Controller.View;

    /// <summary>The tablet only shows profiles: it puts nobody into the pool and leaves a player the time of the other screens.</summary>
    protected static bool IsViewMode => AppModel.Instance.IsViewModeEnabled;

    protected void ReturnToSignIn() => Controller.LoadScene<LoginSceneController>();
}
