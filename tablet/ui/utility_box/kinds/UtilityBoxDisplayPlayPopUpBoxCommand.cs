using Engine;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>The base of the commands that show what is particular to one kind of box. Its one argument is the box's settings.</summary>
public abstract class UtilityBoxDisplayPlayPopUpBoxCommand<TSettings> : UtilityBoxDisplayPlayPopUpState
    where TSettings : BaseUtilityBoxSettings
{
    private SceneObject? _besidePicture;

    protected TSettings Settings { get; private set; } = null!;
    protected UtilityBoxDisplayTextAndImageDescriptionComponent Description => MainSubView.MainDescription;
    protected UtilityBoxSpriteAnimatorComponent Picture => MainSubView.AnimatorComponent;

    protected sealed override void OnStart(object?[] args)
    {
        base.OnStart(args);
        if (args is not [TSettings settings])
        {
            Controller.ClosePopUp();
            return;
        }

        Settings = settings;
        Controller.CanShowClockAndHoldPopUp = true;
        ShowBox();
    }

    /// <summary>Shows the box as it stands, and begins to follow it.</summary>
    protected abstract void ShowBox();

    protected void Describe(string title, string value = "")
    {
        Description.Show();
        Description.SetTitle(title);
        Description.SetData(value);
    }

    /// <summary>Opens a pop-up that belongs to the picture: it is hidden with the delay's clock and when the box is used up.</summary>
    protected T OpenBesidePicture<T>(object argument) where T : UIPopUpController
    {
        var popUp = Open<T>(_ => _besidePicture = null, argument);
        _besidePicture = popUp.Host;
        return popUp;
    }

    protected override void HandleLateFrame() => _besidePicture?.Active = MainSubView.DescriptionContainer.ActiveInHierarchy;
}
