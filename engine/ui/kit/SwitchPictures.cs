/*
 * Draws the tracks and knobs of switches by code instead of loading images. Each sprite keeps a
 * callback that paints it at the size asked for. Switch takes a matching pair through Of and moves
 * the knob itself, while Whole joins a pair into one sprite with the knob at a fixed place.
 */
using System.Numerics;
using SkiaSharp;

namespace Engine.UI;

/// <summary>The drawn parts of switches, also known to <see cref="Pictures"/> by the names that switches ask for.</summary>
public static class SwitchPictures
{
    public static readonly Sprite TrackOn = Track("ToogleBtnOn", Theme.Chosen, Theme.Accent);
    public static readonly Sprite TrackOff = Track("ToogleBtnOff", Theme.Raised, Theme.Outline);
    public static readonly Sprite TrackLocked = Track("ToogleBtnNotEnabling", Theme.Control, Theme.LockedOutline);
    public static readonly Sprite TrackWarning = Track("ToogleBtnYellow", Color.Hex("#5C4700"), Theme.Warning);
    public static readonly Sprite KnobOn = Knob("indicator_on", Theme.Text);
    public static readonly Sprite KnobOff = Knob("indicator_off", Theme.MutedText);
    public static readonly Sprite KnobLocked = Knob("indicator_not_enabling", Color.Hex("#55616E"));
    public static readonly Sprite KnobWarning = Knob("indicator_yellow", Theme.Warning);

    public static Sprite[] All => [TrackOn, TrackOff, TrackLocked, TrackWarning, KnobOn, KnobOff, KnobLocked, KnobWarning];

    /// <summary>Whole switches in one picture each, under the names of their tracks.</summary>
    public static Sprite[] Whole =>
    [
        Join(TrackOn, KnobOn, Switch.POS_FOR_INDIKATOR_ON_X),
        Join(TrackOff, KnobOff, Switch.POS_FOR_INDIKATOR_OFF_X),
        Join(TrackLocked, KnobLocked, Switch.POS_FOR_INDIKATOR_OFF_X),
    ];

    /// <summary>
    /// The knob keeps its natural size and its distance from the middle, whatever size the track is
    /// drawn at.
    /// </summary>
    private static Sprite Join(Sprite track, Sprite knob, float place) => new(track.Name, track.NaturalSize, (canvas, size, color) =>
    {
        track.DrawInto(canvas, size, color);
        canvas.Save();
        // With a track 274 wide and a knob of 72, the middle place is 101; 85 to the right gives
        // 186, to the left 16.
        canvas.Translate((size.X - knob.NaturalSize.X) / 2 + place, (size.Y - knob.NaturalSize.Y) / 2);
        knob.DrawInto(canvas, knob.NaturalSize, color);
        canvas.Restore();
    });

    /// <summary>
    /// Off shares the last case with values that have no name.
    /// </summary>
    internal static (Sprite Track, Sprite Knob) Of(SwitchState state) => state switch
    {
        SwitchState.On => (TrackOn, KnobOn),
        SwitchState.Locked => (TrackLocked, KnobLocked),
        SwitchState.Warning => (TrackWarning, KnobWarning),
        _ => (TrackOff, KnobOff),
    };

    /// <summary>
    /// The tint is ignored here and in Knob, so the colours given at creation hold.
    /// </summary>
    private static Sprite Track(string name, Color fill, Color outline) => new(name, new Vector2(274, 104), (canvas, size, _) =>
    {
        const float line = 4;
        // A stroke lies half on each side of its path, so the path moves in by 2 to keep the
        // outline inside. At 274 by 104 the area is 270 by 100, and a radius of 50 makes round
        // ends.
        var area = new SKRect(line / 2, line / 2, size.X - line / 2, size.Y - line / 2);
        canvas.DrawRoundRect(area, area.Height / 2, area.Height / 2, Brush.Fill(fill));
        canvas.DrawRoundRect(area, area.Height / 2, area.Height / 2, Brush.Line(outline, line));
    });

    private static Sprite Knob(string name, Color fill) => new(name, new Vector2(72), (canvas, size, _) =>
        canvas.DrawOval(new SKRect(0, 0, size.X, size.Y), Brush.Fill(fill)));
}
