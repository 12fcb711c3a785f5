using Trevano.UI;

namespace Zorvex.CorranCustomer.UI.UtilityBoxDisplay;

/// <summary>The base of all that lies over the box display: only its opener closes it, and unless it says so it dims nothing.</summary>
public abstract class UtilityBoxPopUpController : UIPopUpController
{
    protected virtual bool HasGlass => false;

    public void ClosePopUp() => Close();

    public override void GotoBack() { }

    protected override void AddGlass()
    {
        if (HasGlass) base.AddGlass();
    }
}
