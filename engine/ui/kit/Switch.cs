using System.Numerics;

namespace Engine.UI;

public enum SwitchState { Off, On, Locked, Warning }

/// <summary>
/// A switch that asks first: a press only raises the button's click, and the owner then shows the new state.
/// </summary>
public sealed class Switch : Component
{
    internal const float POS_FOR_INDIKATOR_ON_X = 85, POS_FOR_INDIKATOR_OFF_X = -85;

    private const float POS_FOR_INDIKATOR_Y = 0, TEXT_POS_X_FOR_ON = -60, TEXT_POS_X_FOR_OFF = 55;

    /// <summary>A text of two words is wider, and stands nearer to the middle.</summary>
    private const float LongTextXForOn = -40, LongTextXForOff = 31;

    public Button Button { get; private init; } = null!;
    public Image Track { get; private init; } = null!;
    public Image Knob { get; private init; } = null!;
    public Text Label { get; private init; } = null!;
    public string TEXT_ON { get; set; } = "ON";
    public string TEXT_OFF { get; set; } = "OFF";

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
        var made = new Switch { Button = body.Add<Button>(), Track = track, Knob = knob, Label = label, TEXT_ON = on, TEXT_OFF = off };
        body.Add(made);
        made.Show(SwitchState.Off);
        return made;
    }

    /// <summary>A locked switch keeps the side it is on.</summary>
    public void Show(SwitchState state, bool isOn = false)
    {
        isOn |= state == SwitchState.On;
        (Track.Sprite, Knob.Sprite) = SwitchPictures.Of(state);
        Knob.Rect.AnchoredPosition = new Vector2(isOn ? POS_FOR_INDIKATOR_ON_X : POS_FOR_INDIKATOR_OFF_X, POS_FOR_INDIKATOR_Y);
        Label.Value = isOn ? TEXT_ON : TEXT_OFF;
        var (onX, offX) = Label.Value.Contains(' ') ? (LongTextXForOn, LongTextXForOff) : (TEXT_POS_X_FOR_ON, TEXT_POS_X_FOR_OFF);
        Label.Rect.AnchoredPosition = new Vector2(isOn ? onX : offX, 0);
        Label.Color = state == SwitchState.Locked ? Color.FromBytes(150, 150, 150) : Color.White;
    }
}
