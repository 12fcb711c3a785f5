using Trevano.Core;
using Trevano.UI;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>The base of the commands that show what is particular to one kind of box. Its one argument is the box's settings.</summary>
public abstract class UtilityBoxDisplayPlayPopUpBoxCommand<TSettings> : UtilityBoxDisplayPlayPopUpState
    where TSettings : BaseUtilityBoxSettings
{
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

    /// <summary>Opens a pop-up that belongs to the picture: it is hidden while the delay's clock stands in that place.</summary>
    protected T OpenBesidePicture<T>(object argument) where T : UIPopUpController
    {
        var whileOpen = new Lifetime();
        var popUp = Open<T>(_ => whileOpen.End(), argument);
        popUp.Host.Active = MainSubView.Host.Active;
        whileOpen.Listen(View.ViewStack.OnViewChanged, view => popUp.Host.Active = view == MainSubView);
        return popUp;
    }
}
