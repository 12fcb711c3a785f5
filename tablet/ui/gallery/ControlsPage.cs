/*
 * Shows checkboxes, switches, progress bars, settings and a PIN pad in two columns. Most controls
 * stand in a fixed state, while the PIN pad works: its buttons change one count of entered digits,
 * and the markers and the proceed button follow from it.
 */
using System;
using Engine;
using Engine.UI;
using static Engine.UI.Kit;

namespace Vorbelkantis.UI.Gallery;

internal static class ControlsPage
{
    public static SceneObject Make() => Scroll(Space.M, Sides(Space.M, ChoicesAndProgress(), PinAndSettings()));

    private static SceneObject ChoicesAndProgress()
    {
        // The bars are made ahead of the column because their values are set on the controls
        // themselves. The values are fractions, so 0.46 fills a little less than half.
        var progress = Progress();
        progress.Value = 0.46f;
        var experience = Progress(12, Theme.Text);
        experience.Value = 0.6f;
        return Column(Space.M,
            Section("Checkbox"),
            Row(Space.M, Checkbox("Friendly fire"), Checkbox("Night mode").On()),
            Row(0, Checkbox(), Checkbox().On(), Checkbox().Posed(ControlState.Focused), Checkbox().Posed(ControlState.Disabled)),
            Section("Switch"),
            Row(Space.M, Switch().As(SwitchState.Off), Switch().As(SwitchState.On),
                Switch().As(SwitchState.Locked), Switch().As(SwitchState.Locked, isOn: true)),
            Row(Space.M,
                Switch("arena wifi", "arena wifi").As(SwitchState.Off),
                Switch("arena wifi", "arena wifi").As(SwitchState.On),
                Switch("arena wifi", "arena wifi").As(SwitchState.Warning)),
            Section("Progress and loading"),
            progress,
            experience,
            Row(Space.M, Spinner(), Strong("Loading...")));
    }

    private static SceneObject PinAndSettings() => Column(Space.M,
        Section("Settings"),
        SettingsCard(Setting("Night mode", Switch().As(SwitchState.Off)), Setting("Friendly fire", Switch().As(SwitchState.On))),
        Section("PIN pad"),
        Pin());

    /// <summary>
    /// Imitates entering a PIN without keeping the digits. The count lives in a local variable
    /// shared by the click handlers, so each call makes a pad with its own count.
    /// </summary>
    private static SceneObject Pin()
    {
        var markers = PinMarkers(4, out var fillings);
        var pad = PinPad(out var digits, out var delete, out var proceed);
        var entered = 0;
        foreach (var digit in digits) digit.Clicked.Add(() => Enter(1));
        delete.Clicked.Add(() => Enter(-1));
        // Taking away the full length empties the markers from any count, as if the PIN had been
        // sent.
        proceed.Clicked.Add(() => Enter(-fillings.Length));
        // Starts half filled, which also brings the markers and the proceed button in line with
        // the count before the first tap.
        Enter(2);
        return Column(Space.M, markers, Gap(Space.M), pad);

        // Moves the count and keeps it between zero and the number of markers. With four markers,
        // a digit at 2 gives 3, a fifth digit stays at 4, and delete at 0 stays at 0.
        void Enter(int more)
        {
            entered = Math.Clamp(entered + more, 0, fillings.Length);
            for (var i = 0; i < fillings.Length; i++) fillings[i].Host.Active = i < entered;
            // Proceed can be pressed only with all markers filled.
            proceed.Interactable = entered == fillings.Length;
        }
    }
}
