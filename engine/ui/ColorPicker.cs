/*
 * Turns a place on a palette image into a colour. Pointer presses and drags arrive through Follow,
 * arrow keys through OnInput; both end in MoveTo, which clamps the place to 0..1, reads the pixel
 * there into Result and moves the marker. Result therefore changes with the movement, while
 * Changed waits for the release, or for Enter or Space.
 */
using System;
using System.Numerics;

namespace Engine.UI;

/// <summary>Follows a pointer over a palette and keeps the colour under it. The change is told when the pointer lets go.</summary>
public sealed class ColorPicker : Selectable, IDragHandler, IDragFilter, IFocusInput
{
    private const int PaletteWidth = 360, PaletteHeight = 240, GreyRows = 30;
    private const float KeyStep = 1 / 24f, Lift = 110;

    private Vector2 _place = new(0.5f);
    private bool _isHeld;

    /// <summary>Can be replaced, which drops all who listened to the old one.</summary>
    public Signal Changed { get; set; } = new();
    public Color Result { get; private set; } = Color.White;

    /// <summary>Shows the colour under the pointer.</summary>
    public Image? Marker { get; set; }

    private Texture? Palette => (TargetGraphic as Image)?.ShownSprite?.Texture;

    /// <summary>All hues from pale to dark, with the greys below them.</summary>
    public static Texture MakePalette()
    {
        var palette = new Texture(PaletteWidth, PaletteHeight);
        for (var y = 0; y < PaletteHeight; y++)
            for (var x = 0; x < PaletteWidth; x++) palette.SetPixel(x, y, ColorOf(x, y));
        palette.Apply();
        return palette;
    }

    /// <summary>
    /// Rows 0 to 29 run from white on the left to black on the right. Above them the hue begins at
    /// a fifth of its strength, is full halfway up and ends 85 percent of the way to white.
    /// </summary>
    private static Color ColorOf(int x, int y)
    {
        if (y < GreyRows) return Color.Lerp(Color.White, Color.Black, x / (PaletteWidth - 1f));
        var height = (y - GreyRows) / (PaletteHeight - GreyRows - 1f);
        var hue = new Color(Wave(x, 0), Wave(x, 240), Wave(x, 120));
        return height < 0.5f ? Color.Lerp(Color.Black, hue, 0.2f + height * 1.6f) : Color.Lerp(hue, Color.White, (height - 0.5f) * 1.7f);
    }

    /// <summary>
    /// One channel of the hue circle, a column per degree. Column 0 gives red |0 - 3| - 1 = 2,
    /// clamped to 1, and green |4 - 3| - 1 = 0; column 120 is pure green.
    /// </summary>
    private static float Wave(int hue, int shift) => Math.Clamp(Math.Abs((hue + shift) % 360 / 60f - 3) - 1, 0, 1);

    public bool WantsDrag(Vector2 direction) => true;

    public override void OnPointerDown(PointerData pointer)
    {
        base.OnPointerDown(pointer);
        // A press on a disabled control is not held, so its drag and release change nothing.
        _isHeld = IsInteractable;
        Follow(pointer);
    }

    public void OnDrag(PointerData pointer) => Follow(pointer);

    public override void OnPointerUp(PointerData pointer)
    {
        base.OnPointerUp(pointer);
        if (!_isHeld) return;
        // Cleared before Show, so that the marker drops from its lifted position onto the chosen
        // place.
        _isHeld = false;
        Show();
        Changed.Raise();
    }

    private void Follow(PointerData pointer)
    {
        if (!_isHeld) return;
        var (point, area) = (Rect.ToLocal(pointer.Position), Rect.Local);
        MoveTo((point - new Vector2(area.X, area.Y)) / area.Size);
    }

    public bool OnInput(InputEvent input)
    {
        if (!IsInteractable || input is not KeyPress press) return false;
        switch (press.Key)
        {
            case Key.Left: MoveTo(_place - new Vector2(KeyStep, 0)); return true;
            case Key.Right: MoveTo(_place + new Vector2(KeyStep, 0)); return true;
            case Key.Down: MoveTo(_place - new Vector2(0, KeyStep)); return true;
            case Key.Up: MoveTo(_place + new Vector2(0, KeyStep)); return true;
            case Key.Enter or Key.Space when !press.IsRepeat: Changed.Raise(); return true;
            default: return false;
        }
    }

    private void MoveTo(Vector2 place)
    {
        _place = Vector2.Clamp(place, Vector2.Zero, Vector2.One);
        // Size less one, so that place 1 hits the last pixel, 359 of 360. Without a palette the
        // old Result stays.
        if (Palette is { } palette)
            Result = palette.GetPixel((int)MathF.Round(_place.X * (palette.Width - 1)), (int)MathF.Round(_place.Y * (palette.Height - 1)));
        Show();
    }

    private void Show()
    {
        if (Marker is null) return;
        Marker.Host.Active = true;
        Marker.Color = Result;
        // a finger would cover it
        Marker.Rect.AnchoredPosition = _place * Rect.Size + new Vector2(0, _isHeld ? Lift : 0);
    }
}
