using Engine;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>The base of the commands that show what is particular to one kind of box. Its one argument is the box's settings.</summary>
public abstract class UtilityBoxDisplayPlayPopUpBoxCommand<TSettings> : UtilityBoxDisplayPlayPopUpState
    where TSettings : BaseUtilityBoxSettings
{
    private SceneObject? _besidePicture;
    private bool _givesWayToNotices;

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
    /// <param name="givesWayToNotices">It stands on the line of the hold alert and of the link's notice.</param>
    protected T OpenBesidePicture<T>(object argument, bool givesWayToNotices = true) where T : UIPopUpController
    {
        var popUp = Open<T>(_ => _besidePicture = null, argument);
        (_besidePicture, _givesWayToNotices) = (popUp.Host, givesWayToNotices);
        return popUp;
    }

    protected override void HandleLateFrame()
    {
        var givesWay = _givesWayToNotices && (Controller.IsHoldAlertShown || !ArenaLink.IsUp);
        _besidePicture?.Active = MainSubView.DescriptionContainer.ActiveInHierarchy && !givesWay;
    }
}
