using Engine;
using Engine.UI;
using Trevano.Core;

namespace Zorvex.CorranCustomer.UI.PopUps.UseCamera;

/// <summary>Takes a photo of a player. Once closed it tells whether there is one to use, and where.</summary>
public sealed class UseCameraPopUpController : UICorranCustomerPopUpController, IStateMachineContainer
{
    public UseCameraPopUpController() => StateMachine = new StateMachine(this);

    public UseCameraPopUpView View { get; set; } = null!;
    public StateMachine StateMachine { get; }
    public string TakedPhotoPath { get; set; } = "";
    public bool Canceled { get; private set; } = true;

    /// <summary>The camera on the side of the screen is in use.</summary>
    public bool FronFacing { get; set; } = true;

    public SceneObject HostObject => Host;

    public void Next(StateCommand previousState) { }

    public void ClosePopUp(bool canceled)
    {
        Canceled = canceled;
        Close();
    }

    /// <summary>For the opener, once he has read the photo or given it up.</summary>
    public void DeletePhoto() => PhotoFile.Delete(TakedPhotoPath);

    protected override void OnStart(object?[] args)
    {
        base.OnStart(args);
        StateMachine.ApplyState<TakePhotoState>();
    }

    /// <summary>A photo that is about to be taken would be written after the opener has deleted it.</summary>
    protected override void BeforePopUpClose() => StateMachine.State?.Terminate(false);
}

/// <summary>What the pop-up shows while a photo is taken, and then to decide about it.</summary>
public sealed class UseCameraPopUpView
{
    public SceneObject TakePhotoView { get; set; } = null!;
    public RawImage CameraBackground { get; set; } = null!;
    public AspectRatioFitter Fit { get; set; } = null!;
    public SceneObject NoCamera { get; set; } = null!;
    public Button TakePhotoBtn { get; set; } = null!;
    public Button RotateCameraBtn { get; set; } = null!;
    public Button CancelBtn { get; set; } = null!;
    public SceneObject UsePhotoView { get; set; } = null!;
    public Image PhotoBackground { get; set; } = null!;
    public Button RetakePhotoBtn { get; set; } = null!;
    public Button UsePhotoBtn { get; set; } = null!;
}
