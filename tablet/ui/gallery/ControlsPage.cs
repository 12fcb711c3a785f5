using Engine;
using Engine.UI;
using static Engine.UI.Kit;

namespace Vorbelkantis.UI.Gallery;

internal static class ControlsPage
{
    public static SceneObject Make() => Scroll(Space.M, Sides(Space.M, ChoicesAndProgress(), PinAndSettings()));

    private static SceneObject ChoicesAndProgress()
    {
        var progress = Progress();
        progress.Value = 0.46f;
        var experience = Progress(12, Theme.Text1);
        experience.Value = 0.6f;
        return Column(Space.M,
            Section("Checkbox"),
            Row(Space.M, Checkbox("Friendly fire"), Checkbox("Night mode").On()),
            Row(0, Checkbox(), Checkbox().On(), Checkbox().Posed(ControlState.Focused), Checkbox().Posed(ControlState.Disabled)),
            Section("Switch"),
            Row(Space.M, Switch().As(SwitchState.Off), Switch().As(SwitchState.On), Switch().As(SwitchState.Locked), Switch().As(SwitchState.Locked, isOn: true)),
            Row(Space.M,
                Switch("arena wifi", "arena wifi").As(SwitchState.Off),
                Switch("arena wifi", "arena wifi").As(SwitchState.On),
                Switch("arena wifi", "arena wifi").As(SwitchState.Warning)),
            Section("Progress and loading"),
            progress,
            experience,
            Row(Space.M, Spinner(), Strong("Loading...")));
    }

    private static SceneObject PinAndSettings()
    {
        var markers = PinMarkers(4, out var fillings);
        for (var i = 0; i < 2; i++) fillings[i].Host.Active = true;
        var pad = PinPad(out _, out _, out var proceed);
        proceed.Interactable = false;
        return Column(Space.M,
            Section("Settings"),
            SettingsCard(Setting("Night mode", Switch()), Setting("Friendly fire", Switch().As(SwitchState.On))),
            Section("PIN pad"),
            markers,
            Gap(Space.M),
            pad);
    }
}
