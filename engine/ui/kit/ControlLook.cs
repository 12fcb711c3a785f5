using System;
using System.Collections.Generic;
using System.Numerics;
using SkiaSharp;

namespace Engine.UI;

/// <summary>How one state of a control is painted: its plate, the signs and letters on it, its outline.</summary>
public readonly record struct Paint(Color Fill, Color Ink, Color Outline = default, float OutlineWidth = 0);

/// <summary>How a control is painted in all its states. What is not given looks like the normal state.</summary>
public sealed record Look(Paint Normal)
{
    public Paint? Pressed { get; init; }
    public Paint? Focused { get; init; }
    public Paint? Disabled { get; init; }
    public Paint? Chosen { get; init; }
    /// <summary>Fields show the focus by their outline and have no ring.</summary>
    public bool HasRing { get; init; } = true;
    /// <summary>Off: the disabled state is told by its colours alone.</summary>
    public bool Fades { get; init; } = true;
}

public enum ControlState { Normal, Pressed, Focused, Disabled }

/// <summary>
/// Paints a control by its state, in the moment it is drawn. A colour that the program set itself stays, as long as the
/// look is not told to rule.
/// </summary>
public sealed class ControlLook : Component
{
    private const float RingWidth = 6, RingGap = 6;
    internal const float FocusReach = RingWidth + RingGap;

    private readonly List<(Graphic Graphic, Color Designed)> _inks = [];
    private Color _designedPlate;
    private Look _look = new(default(Paint));

    /// <summary>Its colour is the fill of the state.</summary>
    public Image? Plate { get; private set; }
    public Look Look { get => _look; set { if (_look != value) { _look = value; Host?.Stage?.Invalidate(); } } }

    /// <summary>Tells whether the control counts as chosen; a toggle that is on does by itself.</summary>
    public Func<bool>? IsChosen { get; set; }

    /// <summary>The state decides even over colours that the program sets.</summary>
    public bool Rules { get; set; }

    /// <summary>The look itself shows the opacity of the control's group, so the control does not fade; only 0 hides it.</summary>
    public bool ReadsOpacity { get; set; }

    /// <summary>What the focus ring goes round, when that is not the whole object.</summary>
    public RectTransform? Outline { get; set; }

    /// <summary>Shows this state whatever the control's own is, for specimens.</summary>
    public ControlState? Posed { get; set; }

    internal bool ShowsFocus { get; private set; }

    /// <summary>Takes charge of a plate and of the signs and letters on it, whose colours are now those of their design.</summary>
    public ControlLook Paint(Look look, Image? plate, params ReadOnlySpan<Graphic?> inks)
    {
        (_look, Plate, _designedPlate) = (look, plate, plate?.Color ?? default);
        foreach (var ink in inks)
            if (ink is not null) _inks.Add((ink, ink.Color));
        return this;
    }

    internal void Show(Selectable? control, bool isDisabled)
    {
        var state = Posed ?? StateOf(control, isDisabled);
        var paint = _look.Normal;
        if ((IsChosen?.Invoke() ?? control is Toggle { IsOn: true }) && _look.Chosen is { } chosen) paint = chosen;
        paint = state switch
        {
            ControlState.Disabled => _look.Disabled,
            ControlState.Pressed => _look.Pressed,
            ControlState.Focused => _look.Focused,
            _ => null,
        } ?? paint;

        ShowsFocus = state == ControlState.Focused && _look.HasRing;
        if (Plate is not null)
        {
            Plate.StateColor = Rules || Plate.Color == _designedPlate ? paint.Fill : null;
            (Plate.StateOutline, Plate.StateOutlineColor) = (paint.OutlineWidth, paint.Outline);
        }
        foreach (var (graphic, designed) in _inks)
            graphic.StateColor = Rules || graphic.Color == designed ? paint.Ink : null;
    }

    /// <summary>The ring shows only when keys moved the focus; a field shows always where typing goes.</summary>
    private ControlState StateOf(Selectable? control, bool isDisabled) => control switch
    {
        _ when isDisabled => ControlState.Disabled,
        { IsPressed: true } => ControlState.Pressed,
        { IsFocused: true } when control.ShowsFocus || !_look.HasRing => ControlState.Focused,
        _ => ControlState.Normal,
    };

    internal void DrawFocus(SKCanvas canvas, Vector2 size)
    {
        const float outside = RingGap + RingWidth / 2;
        var corner = Math.Min(Plate?.Corner ?? Corner.Round, Math.Min(size.X, size.Y) / 2) + outside;
        canvas.DrawRoundRect(
            new SKRect(-outside, -outside, size.X + outside, size.Y + outside), corner, corner, Brush.Line(Theme.Accent, RingWidth));
    }
}
