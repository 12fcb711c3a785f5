/*
 * Fixed sets of paints for the controls, one per kind of control. The constructor takes the normal
 * Paint, and the initializer adds those for other states. A Paint names the fill, the colour of
 * what stands on it, then optionally an outline and its width.
 */
namespace Engine.UI;

/// <summary>How the controls are painted in their states.</summary>
public static class Looks
{
    public static readonly Look Primary = new(new Paint(Theme.Primary, Theme.Background))
    {
        Pressed = new Paint(Theme.PrimaryPressed, Theme.Background),
        Disabled = new Paint(Theme.Raised, Theme.Text),
    };

    public static readonly Look Secondary = new(new Paint(Theme.Raised, Theme.Text)) { Pressed = new Paint(Theme.Pressed, Theme.Text) };

    public static readonly Look Quiet = new(new Paint(Color.Clear, Theme.Text)) { Pressed = new Paint(Theme.Pressed, Theme.Text) };

    /// <summary>
    /// The pressed Paint is built on its own, so it repeats the outline and its width of 4; only
    /// the fill differs.
    /// </summary>
    public static readonly Look Danger = new(new Paint(Color.Clear, Theme.Danger, Theme.Danger, 4))
    {
        Pressed = new Paint(Theme.DangerPressed, Theme.Danger, Theme.Danger, 4),
    };

    public static readonly Look Tile = new(new Paint(Theme.Control, Theme.Text)) { Pressed = new Paint(Theme.Pressed, Theme.Text) };
    public static readonly Look DangerTile =
        new(new Paint(Theme.Control, Theme.Danger)) { Pressed = new Paint(Theme.DangerPressed, Theme.Danger) };

    public static readonly Look Tab = new(new Paint(Theme.OtherTab, Theme.OtherTabText))
    {
        Chosen = new Paint(Theme.Chosen, Color.White),
        Pressed = new Paint(Theme.Pressed, Color.White),
    };

    /// <summary>
    /// The second colour stays clear until the box is chosen, even during a press.
    /// </summary>
    public static readonly Look Checkbox = new(new Paint(Color.Clear, Color.Clear, Theme.Outline, 5))
    {
        Chosen = new Paint(Theme.Accent, Theme.Background),
        Pressed = new Paint(Theme.Pressed, Color.Clear, Theme.Outline, 5),
    };

    /// <summary>
    /// Focused and Pressed are equal, so pressing a focused field changes nothing; both double the
    /// outline from 3 to 6.
    /// </summary>
    public static readonly Look Field = new(new Paint(Theme.Control, Theme.Text, Theme.Outline, 3))
    {
        Focused = new Paint(Theme.Control, Theme.Text, Theme.Accent, 6),
        Pressed = new Paint(Theme.Control, Theme.Text, Theme.Accent, 6),
        Disabled = new Paint(Theme.Control, Theme.LockedText, Theme.LockedOutline, 3),
        HasRing = false,
        Fades = false,
    };

    public static readonly Look WrongField = new(new Paint(Theme.Control, Theme.Text, Theme.Danger, 6)) { HasRing = false };

    public static readonly Look Row = new(new Paint(Theme.Panel, Theme.Text)) { Pressed = new Paint(Theme.Pressed, Theme.Text) };
    /// <summary>
    /// Must stand below Row, as static fields are set in textual order; it takes over Row's pressed
    /// paint.
    /// </summary>
    public static readonly Look PopUpRow = Row with { Normal = new Paint(Theme.Control, Theme.Text) };
}
