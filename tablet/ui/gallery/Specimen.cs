using Engine;
using Engine.UI;

namespace Vorbelkantis.UI.Gallery;

internal static class Specimen
{
    /// <summary>Holds a control in one state, as if it were pressed or focused.</summary>
    public static T Posed<T>(this T control, ControlState? state) where T : Component
    {
        control.Host.GetInChildren<ControlLook>()!.Posed = state;
        return control;
    }

    public static Toggle On(this Toggle toggle)
    {
        toggle.IsOn = true;
        return toggle;
    }

    /// <summary>A switch in a state; a press turns it unless it is locked.</summary>
    public static Switch As(this Switch item, SwitchState state, bool isOn = false)
    {
        item.Show(state, isOn);
        isOn |= state == SwitchState.On;
        if (state != SwitchState.Locked) item.Button.Clicked.Add(() => item.Show((isOn = !isOn) ? SwitchState.On : SwitchState.Off));
        return item;
    }
}
