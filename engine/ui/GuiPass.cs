/*
 * Runs the immediate elements of a frame. Run reads the pointer and lets the handlers call in;
 * their calls leave marks to paint and areas that claim input, and get clicks, edited text or
 * scroll positions back at once. Draw paints the marks of the latest Run, and PassOn holds back
 * input by its areas. Elements have no identity but their place, so what is held, edited or
 * scrolled is remembered as a rectangle from frame to frame.
 */
using System;
using System.Collections.Generic;
using System.Numerics;
using SkiaSharp;

namespace Engine.UI;

/// <summary>What the immediate elements of one frame look like, and the input that belongs to them.</summary>
internal sealed class GuiPass(Stage stage)
{
    private const float WheelStep = 48;

    /// <summary>
    /// Compared by value in LooksAsBefore. Place and Clip are already shifted to the picture's
    /// corner, so Draw needs no origin.
    /// </summary>
    private readonly record struct Mark(Rect Place, Rect Clip, string Text, GuiStyle Style);

    private readonly List<Rect> _areas = [];
    /// <summary>
    /// Pointers whose press fell on an area. Their moves and release are held back too, wherever
    /// they happen, so that widgets below don't see half a gesture.
    /// </summary>
    private readonly HashSet<int> _taken = [];
    private readonly List<InputEvent> _passedOn = [];
    private readonly TextEditor _editor = new();
    private List<Mark> _marks = [], _before = [];
    private Vector2? _pressed, _released;
    private Vector2 _dragged, _wheel, _pointer, _origin;
    private Rect _clip;
    private Rect? _held, _edited, _scrolled;

    public bool IsEditing => _edited is not null;

    public float Zoom { get; set; } = 1;

    public Vector2 Size => new Vector2(stage.Screen.Width, stage.Screen.Height) / Zoom;

    private float PixelsPerUnit => stage.Screen.PixelsPerUnit / Zoom;

    /// <summary>What is left of the frame's input for the widgets below.</summary>
    public IReadOnlyList<InputEvent> PassOn(IReadOnlyList<InputEvent> events)
    {
        if (_areas.Count == 0) return events;
        // The list is reused: a result is valid only until the next call.
        _passedOn.Clear();
        foreach (var input in events)
            if (!Takes(input)) _passedOn.Add(input);
        return _passedOn;
    }

    /// <summary>
    /// Changes the set of taken pointers while it answers, so ask only once for each event.
    /// </summary>
    private bool Takes(InputEvent input) => input switch
    {
        PointerPressed press => IsCovered(press.Position) && _taken.Add(press.Id),
        PointerMoved move => _taken.Contains(move.Id),
        PointerReleased release => _taken.Remove(release.Id),
        WheelTurned wheel => IsCovered(wheel.Position),
        _ => IsEditing,
    };

    private bool IsCovered(Vector2 point) => _areas.Exists(area => area.Contains(ToPixels(point)));

    /// <summary>
    /// The stage counts y upwards, the elements count it downwards. With a canvas 1000 high and 2
    /// pixels per unit, y 900 becomes (1000 - 900) * 2 = 200.
    /// </summary>
    private Vector2 ToPixels(Vector2 point) => (point with { Y = stage.Screen.CanvasSize.Y - point.Y }) * PixelsPerUnit;

    /// <summary>Asks everyone for their elements, and for a new picture when these look different.</summary>
    public void Run()
    {
        // Marks left over from the last handler still get one more run, which clears them and asks
        // for a picture without them.
        if (!stage.Life.HasGui && _marks.Count == 0) return;
        (_before, _marks) = (_marks, _before);
        // After the swap this is the list from the run before last, so its memory is used again
        // while _before keeps the last look.
        _marks.Clear();
        _areas.Clear();
        _origin = default;
        _clip = new Rect(0, 0, Size.X, Size.Y);
        ReadPointer();
        stage.Life.Gui();
        // Only after the handlers, since IsClicked still compares the release with the held place.
        if (_released is not null) _held = _scrolled = null;
        if (!LooksAsBefore()) stage.Invalidate();
    }

    private bool LooksAsBefore()
    {
        if (_marks.Count != _before.Count) return false;
        for (var i = 0; i < _marks.Count; i++)
            if (_marks[i] != _before[i]) return false;
        return true;
    }

    private void ReadPointer()
    {
        (_pressed, _released, _dragged, _wheel) = (null, null, default, default);
        foreach (var input in stage.Input.Events)
        {
            switch (input)
            {
                case PointerPressed press:
                    // Also moves _pointer, so that a following drag is measured from the press and
                    // not from where the pointer was before.
                    _pressed = _pointer = ToPixels(press.Position);
                    break;
                case PointerMoved move:
                    _dragged += ToPixels(move.Position) - _pointer;
                    _pointer = ToPixels(move.Position);
                    break;
                case PointerReleased release:
                    _released = _pointer = ToPixels(release.Position);
                    break;
                case WheelTurned wheel:
                    _wheel += wheel.Steps;
                    break;
            }
        }
    }

    /// <summary>
    /// The style is copied because callers may change theirs later; a shared one would alter the
    /// earlier mark too and hide the difference from LooksAsBefore.
    /// </summary>
    public void Write(Rect place, string text, GuiStyle style) => _marks.Add(new Mark(Moved(place), _clip, text, style with { }));

    public void Block(Rect place) => _areas.Add(Moved(place));

    public bool IsClicked(Rect place)
    {
        place = Moved(place);
        _areas.Add(place);
        // Press and release must fall on the same place. Holding comes before the test, so a press
        // and release within one frame count as a click.
        if (Hits(_pressed, place)) _held = place;
        return Hits(_released, place) && _held == place;
    }

    /// <summary>
    /// The clip counts too, so the part of an element that is scrolled out of view can't be hit.
    /// </summary>
    private bool Hits(Vector2? point, Rect place) => point is { } at && place.Contains(at) && _clip.Contains(at);

    public bool IsEdited(Rect place) => _edited == Moved(place);

    public string Edit(Rect place, string text)
    {
        place = Moved(place);
        _areas.Add(place);
        if (Hits(_pressed, place) && _edited != place) Begin(place, text);
        else if (_edited == place && _pressed is not null && !Hits(_pressed, place)) End();
        // Fields that aren't edited hand back the caller's text. The edited one answers from the
        // editor, which took the caller's text only in Begin, so changes the caller makes
        // meanwhile don't show.
        if (_edited != place) return text;
        foreach (var input in stage.Input.Events)
        {
            if (input is TextTyped typed) _editor.Insert(typed.Text);
            else if (input is KeyPress { Key: Key.Enter or Key.Escape }) End();
            else if (input is KeyPress press) FieldKeys.Do(_editor, press, isSecret: false);
        }
        return _editor.Text;
    }

    private void Begin(Rect place, string text)
    {
        _edited = place;
        _editor.Reset(text);
        Device.TextInput.Start(new Rect(0, 0, stage.Screen.CanvasSize.X, 1), ContentKind.Standard);
    }

    private void End()
    {
        _edited = null;
        Device.TextInput.Stop();
    }

    /// <summary>
    /// Range is the furthest position, not the content's size. The content follows the pointer:
    /// dragging up by 30 turns position 100 into 130. The position isn't stored here, so the caller
    /// has to pass the result in again.
    /// </summary>
    public Vector2 Scroll(Rect place, Vector2 position, Vector2 range)
    {
        place = Moved(place);
        _areas.Add(place);
        if (Hits(_pressed, place)) _scrolled = place;
        // a drag goes on beyond the edge
        if (_scrolled == place) position -= _dragged;
        if (place.Contains(_pointer)) position -= _wheel * WheelStep;
        return Vector2.Clamp(position, Vector2.Zero, range);
    }

    public void Inside(Rect place, Vector2 position, Action content)
    {
        var (clip, origin) = (_clip, _origin);
        // Set before the origin moves, because the place itself still counts from the outer
        // origin.
        _clip = Moved(place);
        // A view at y 100 scrolled by 40 shifts its content by 60, so an element at 50 lands at
        // 110.
        _origin += new Vector2(place.X, place.Y) - position;
        try { content(); }
        finally { (_clip, _origin) = (clip, origin); }
    }

    private Rect Moved(Rect place) => place with { X = place.X + _origin.X, Y = place.Y + _origin.Y };

    public void Draw(SKCanvas canvas)
    {
        if (_marks.Count == 0) return;
        canvas.Save();
        canvas.Scale(1 / PixelsPerUnit);
        foreach (var mark in _marks) Draw(canvas, mark);
        canvas.Restore();
    }

    private static void Draw(SKCanvas canvas, Mark mark)
    {
        // Saves laying out text that is scrolled out of sight.
        if (!mark.Place.Overlaps(mark.Clip)) return;
        canvas.Save();
        canvas.ClipRect(SKRect.Create(mark.Clip.X, mark.Clip.Y, mark.Clip.Width, mark.Clip.Height));
        // After the clip, which counts from the picture's corner, while the mark is drawn from its
        // own.
        canvas.Translate(mark.Place.X, mark.Place.Y);
        if (mark.Style.Background.A > 0)
            canvas.DrawRoundRect(new SKRect(0, 0, mark.Place.Width, mark.Place.Height), 4, 4, Brush.Fill(mark.Style.Background));
        using var layout = LayOut(mark.Text, mark.Place.Width, mark.Style);
        layout.Draw(canvas, mark.Place.Size, mark.Style.Alignment, mark.Style.VerticalAlignment, Brush.Fill(mark.Style.Color));
        canvas.Restore();
    }

    private static TextLayout LayOut(string text, float width, GuiStyle style) =>
        TextLayout.Make(text, new TextStyle(style.FontSize, style.FontSize * 1.25f, 500), style.FontSize, width, float.PositiveInfinity, 0);

    public static float Measure(string text, float width, GuiStyle style)
    {
        // The same layout as in Draw, so the measured height is the one the text takes there.
        using var layout = LayOut(text, width, style);
        return layout.Height;
    }
}
