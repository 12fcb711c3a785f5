using System.Numerics;

namespace Engine.UI;

public enum SwitchState { Off, On, Locked, Warning }

/// <summary>
/// A switch that asks first: a press only raises the button's click, and the owner then shows the new state.
/// </summary>
public sealed class Switch : Component
{
    internal const float OnPlace = 85, OffPlace = -85;

    public Button Button { get; private init; } = null!;
    public Image Track { get; private init; } = null!;
    public Image Knob { get; private init; } = null!;
    public Text Label { get; private init; } = null!;
    public string On { get; set; } = "ON";
    public string Off { get; set; } = "OFF";

    internal static Switch Make(string on, string off)
    {
        var middle = new Vector2(0.5f);
        var track = new SceneObject("track").Add(new Image { Sprite = SwitchPictures.TrackOff, RaycastTarget = false })
            .At(middle, default, new Vector2(274, 104));
        var knob = new SceneObject("indicator").Add(new Image { Sprite = SwitchPictures.KnobOff, RaycastTarget = false })
            .At(middle, default, new Vector2(72));
        var label = Kit.Label(off, new TextStyle(34, 36, 600), Color.White).Centered().Lines(2).At(middle, default, new Vector2(116, 80));
        // a finger needs more room than the eye
        var touch = new SceneObject("touch").Add(new Image { Color = Color.Clear }).At(middle, default, new Vector2(290, 120));
        var body = new SceneObject("switch", touch, track, knob, label).Wide(274).High(104);
        body.Add(new ControlLook { Outline = track.Rect }.Paint(new Look(default(Paint)), null));
        var made = new Switch { Button = body.Add<Button>(), Track = track, Knob = knob, Label = label, On = on, Off = off };
        body.Add(made);
        made.Show(SwitchState.Off);
        return made;
    }

    /// <summary>A locked switch keeps the side it is on.</summary>
    public void Show(SwitchState state, bool isOn = false)
    {
        isOn |= state == SwitchState.On;
        (Track.Sprite, Knob.Sprite) = SwitchPictures.Of(state);
        Knob.Rect.AnchoredPosition = new Vector2(isOn ? OnPlace : OffPlace, 0);
        Label.Value = isOn ? On : Off;
        var isLong = Label.Value.Contains(' ');
        Label.Rect.AnchoredPosition = new Vector2(isOn ? (isLong ? -40 : -60) : (isLong ? 31 : 55), 0);
        Label.Color = state == SwitchState.Locked ? Color.FromBytes(150, 150, 150) : Color.White;
    }
}
