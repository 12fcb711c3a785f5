namespace Engine.UI;

/// <summary>How the controls are painted in their states.</summary>
public static class Looks
{
    public static readonly Look Primary = new(new Paint(Theme.Light, Theme.Background))
    {
        Pressed = new Paint(Theme.LightPressed, Theme.Background),
        Disabled = new Paint(Theme.Surface3, Theme.Text1),
    };

    public static readonly Look Secondary = new(new Paint(Theme.Surface3, Theme.Text1)) { Pressed = new Paint(Theme.Pressed, Theme.Text1) };

    public static readonly Look Quiet = new(new Paint(Color.Clear, Theme.Text1)) { Pressed = new Paint(Theme.Pressed, Theme.Text1) };

    public static readonly Look Danger = new(new Paint(Color.Clear, Theme.Danger, Theme.Danger, 4))
    {
        Pressed = new Paint(Theme.DangerPressed, Theme.Danger, Theme.Danger, 4),
    };

    public static readonly Look Tile = new(new Paint(Theme.Surface2, Theme.Text1)) { Pressed = new Paint(Theme.Pressed, Theme.Text1) };
    public static readonly Look DangerTile = new(new Paint(Theme.Surface2, Theme.Danger)) { Pressed = new Paint(Theme.DangerPressed, Theme.Danger) };

    public static readonly Look Tab = new(new Paint(Theme.Accent3, Theme.OtherTabText))
    {
        Chosen = new Paint(Theme.Accent2, Color.White),
        Pressed = new Paint(Theme.Pressed, Color.White),
    };

    public static readonly Look Checkbox = new(new Paint(Color.Clear, Color.Clear, Theme.Line2, 5))
    {
        Chosen = new Paint(Theme.Accent, Theme.Background),
        Pressed = new Paint(Theme.Pressed, Color.Clear, Theme.Line2, 5),
    };

    public static readonly Look Field = new(new Paint(Theme.Surface2, Theme.Text1, Theme.Line2, 3))
    {
        Focused = new Paint(Theme.Surface2, Theme.Text1, Theme.Accent, 6),
        Pressed = new Paint(Theme.Surface2, Theme.Text1, Theme.Accent, 6),
        Disabled = new Paint(Theme.Surface2, Theme.LockedText, Theme.LockedLine, 3),
        HasRing = false,
        Fades = false,
    };

    public static readonly Look WrongField = new(new Paint(Theme.Surface2, Theme.Text1, Theme.Danger, 6)) { HasRing = false };

    public static readonly Look Row = new(new Paint(Theme.Surface1, Theme.Text1)) { Pressed = new Paint(Theme.Pressed, Theme.Text1) };
}
