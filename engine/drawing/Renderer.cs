using System;
using System.Numerics;
using Engine.UI;
using SkiaSharp;

namespace Engine;

/// <summary>Draws what the stage shows. Makes no objects of its own while it draws what it drew before.</summary>
public sealed class Renderer(Stage stage)
{
    private const float DisabledOpacity = 0.5f;
    private const int NoLayer = -1;

    private readonly SKPaint _layer = new();
    private SKCanvas _target = null!;

    public Color Background { get; set; } = Theme.Background;

    /// <summary>Leaves out every canvas but that of this object: a screen without its pop-ups, dialogs and notifications.</summary>
    public SceneObject? Only { get; init; }

    /// <summary>Draws all canvases; one unit of the target is one canvas unit, from its upper left corner, y down.</summary>
    public void Draw(SKCanvas target)
    {
        _target = target;
        var (size, outer) = (stage.Screen.CanvasSize, target.TotalMatrix);
        target.Save();
        target.ClipRect(new SKRect(0, 0, size.X, size.Y));
        target.DrawColor(Background.ToSkia());

        var toPixels = new Matrix3x2(outer.ScaleX, 0, 0, -outer.ScaleY, outer.TransX, outer.TransY + size.Y * outer.ScaleY);
        var sight = outer.MapRect(new SKRect(0, 0, size.X, size.Y));
        foreach (var canvas in stage.Canvases.All)
        {
            if (!canvas.IsActiveAndEnabled || (Only is not null && canvas.Host != Only)) continue;
            var view = Above(canvas.Host, toPixels, sight);
            if (view.Opacity > 0) DrawObject(canvas.Host, view, isRoot: true);
        }
        target.SetMatrix(outer);
        if (Only is null) stage.GuiPass.Draw(target);
        target.Restore();
    }

    /// <summary>The whole screen as a picture, at pixels per canvas unit; by default as large as it is shown.</summary>
    public Texture TakePicture(float? scale = null)
    {
        var pixelsPerUnit = scale ?? stage.Screen.PixelsPerUnit;
        var size = stage.Screen.CanvasSize * pixelsPerUnit;
        var picture = new SKBitmap(
            new SKImageInfo((int)MathF.Round(size.X), (int)MathF.Round(size.Y), SKColorType.Rgba8888, SKAlphaType.Opaque));
        stage.Layout.Run();
        using var canvas = new SKCanvas(picture);
        canvas.Scale(pixelsPerUnit);
        Draw(canvas);
        return new Texture(picture);
    }

    /// <summary>
    /// What an object inherits: where it is, what can be seen, how pale it is, whether it can be used, and the control it is a part of.
    /// </summary>
    private readonly record struct View(
        Matrix3x2 ToPixels, SKRect Sight, float Opacity, Use Use, Selectable? Control, bool IsDisabled, RectTransform? Scrolled);

    /// <summary>A group that switches off what is in it may show that by its own opacity.</summary>
    private enum Use { Free, Off, OffAndPale }

    private static Use After(Use use, CanvasGroup? group) => group is not { Interactable: false } ? use
        : group.Alpha < 1 || use == Use.OffAndPale ? Use.OffAndPale : Use.Off;

    private static View Above(SceneObject item, Matrix3x2 toPixels, SKRect sight)
    {
        var (opacity, use) = (1f, Use.Free);
        for (var above = item.Parent; above is not null; above = above.Parent)
        {
            if (above.Get<CanvasGroup>() is not { Enabled: true } group) continue;
            opacity *= group.Alpha;
            use = After(use, group);
        }
        var matrix = item.Parent is { } parent ? parent.Rect.ToWorld * toPixels : toPixels;
        return new View(matrix, sight, opacity, use, null, false, null);
    }

    /// <summary>The components that decide how an object and all below it are drawn.</summary>
    private readonly ref struct Parts
    {
        public readonly CanvasGroup? Group;
        public readonly Selectable? Control;
        public readonly ControlLook? Look;
        public readonly ScrollView? Scroll;
        public readonly Clip? Clip;
        public readonly bool HasOwnSorting;

        public Parts(SceneObject item)
        {
            foreach (var component in item.ComponentList)
            {
                if (!component.Enabled || !component.IsAlive) continue;
                switch (component)
                {
                    case Graphic: break;
                    case Selectable control: Control = control; break;
                    case ControlLook look: Look = look; break;
                    case CanvasGroup group: Group = group; break;
                    case ScrollView scroll: Scroll = scroll; break;
                    case Clip clip: Clip = clip; break;
                    case Canvas { HasOwnSorting: true }: HasOwnSorting = true; break;
                }
            }
        }
    }

    private void DrawObject(SceneObject item, in View view, bool isRoot = false)
    {
        var parts = new Parts(item);
        if (parts.HasOwnSorting && !isRoot) return;
        var matrix = item.Rect.ToParent * view.ToPixels;
        // scrolled content and its rows move by whole pixels, so that letters and edges don't shiver against each other
        if (view.Scrolled is { } scrolled && (scrolled == item.Rect || scrolled == item.Rect.Parent))
            matrix.Translation = Rounded(matrix.Translation);

        var (group, use) = (parts.Group, After(view.Use, parts.Group));
        var (control, isDisabled) = (view.Control, view.IsDisabled);
        if (parts.Control is { } own) (control, isDisabled) = (own, use != Use.Free || !own.Interactable);
        if (parts.Look?.Posed is { } posed) isDisabled = posed == ControlState.Disabled;
        parts.Look?.Show(control, isDisabled);

        var groupOpacity = group is null || (group.Alpha > 0 && parts.Look is { ReadsOpacity: true }) ? 1 : group.Alpha;
        var opacity = view.Opacity * groupOpacity;
        // faded once, even if both a flag and an opacity ask for it
        var isPaleAlready = parts.Control is { Interactable: false } ? groupOpacity < 1 : use == Use.OffAndPale;
        if (isDisabled && !view.IsDisabled && !isPaleAlready && parts.Look is not { Look.Fades: false }) opacity *= DisabledOpacity;
        if (opacity <= 0) return;
        var layer = NoLayer;
        if (MathF.Abs(opacity - view.Opacity) > 0.001f && !TryBeginLayer(item, matrix, opacity / view.Opacity, out layer)) return;

        DrawGraphics(item, matrix, view.Sight);
        DrawChildren(
            item, parts.Clip, new View(matrix, view.Sight, opacity, use, control, isDisabled, parts.Scroll?.Content ?? view.Scrolled));
        if (parts.Look is { ShowsFocus: true } focused)
        {
            var (ringed, place) = focused.Outline is { } part ? (part, part.ToParent * matrix) : (item.Rect, matrix);
            _target.SetMatrix(Placed(ringed.Local, place));
            focused.DrawFocus(_target, ringed.Local.Size);
        }
        if (layer != NoLayer) _target.RestoreToCount(layer);
    }

    private void DrawChildren(SceneObject item, Clip? clip, View view)
    {
        if (item.ChildList.Count == 0) return;
        if (clip is not null && !TryBeginClip(item.Rect.Local.Size, Placed(item.Rect.Local, view.ToPixels), clip.Corner, ref view)) return;
        foreach (var child in item.ChildList)
            if (child.ActiveInHierarchy) DrawObject(child, view);
        if (clip is not null) _target.Restore();
    }

    private void DrawGraphics(SceneObject item, Matrix3x2 matrix, SKRect sight)
    {
        // by index, as a drawing that fails switches its graphic off
        for (var i = 0; i < item.ComponentList.Count; i++)
        {
            if (item.ComponentList[i] is not Graphic { Enabled: true, IsAlive: true } graphic) continue;
            var area = item.Rect.Local;
            if (area.Width <= 0 || area.Height <= 0) return;
            var place = Placed(area, matrix);
            if (!IsSeen(place, area.Size, graphic.Overhang, sight)) continue;
            _target.SetMatrix(place);
            var saved = _target.SaveCount;
            try { graphic.Draw(_target, area.Size); }
            catch (Exception exception)
            {
                _target.RestoreToCount(saved);
                Log.Exception(exception, $"{graphic.GetType().Name} on '{item.Name}' could not be drawn: {exception.Message}");
                // what cannot be drawn now could not in the next frame either
                graphic.Enabled = false;
            }
        }
    }

    /// <summary>From a graphic's own space, whose origin is its upper left corner with y down, to pixels.</summary>
    private static SKMatrix Placed(Rect area, Matrix3x2 matrix)
    {
        var corner = Vector2.Transform(new Vector2(area.X, area.Top), matrix);
        if (matrix.M12 == 0 && matrix.M21 == 0) corner = Rounded(corner);
        return new SKMatrix(matrix.M11, -matrix.M21, corner.X, matrix.M12, -matrix.M22, corner.Y, 0, 0, 1);
    }

    /// <summary>Halves always go the same way, so that rows at equal distances have equal gaps.</summary>
    private static Vector2 Rounded(Vector2 place) => new(MathF.Floor(place.X + 0.5f), MathF.Floor(place.Y + 0.5f));

    private static bool IsSeen(SKMatrix place, Vector2 size, float overhang, SKRect sight)
    {
        var box = place.MapRect(new SKRect(-overhang, -overhang, size.X + overhang, size.Y + overhang));
        return box.IntersectsWith(sight);
    }

    private bool TryBeginClip(Vector2 size, SKMatrix place, float corner, ref View inner)
    {
        var area = new SKRect(0, 0, size.X, size.Y);
        var seen = SKRect.Intersect(place.MapRect(area), inner.Sight);
        if (seen.IsEmpty) return false;
        _target.Save();
        _target.SetMatrix(place);
        if (corner > 0) Brush.ClipRound(_target, area, corner);
        else _target.ClipRect(area);
        inner = inner with { Sight = seen };
        return true;
    }

    /// <summary>Everything until the layer's end fades as a whole. False when nothing of it is to be seen.</summary>
    private bool TryBeginLayer(SceneObject item, Matrix3x2 matrix, float opacity, out int layer)
    {
        layer = NoLayer;
        var bounds = SKRect.Empty;
        AddBounds(item, matrix, ref bounds);
        if (bounds.IsEmpty) return false;
        _target.ResetMatrix();
        _layer.Color = new SKColor(255, 255, 255, (byte)MathF.Round(Math.Clamp(opacity, 0, 1) * 255));
        layer = _target.SaveLayer(bounds, _layer);
        return true;
    }

    private static void AddBounds(SceneObject item, Matrix3x2 matrix, ref SKRect bounds)
    {
        foreach (var component in item.ComponentList)
        {
            if (component is not Graphic { Enabled: true } graphic) continue;
            var (size, overhang) = (item.Rect.Local.Size, graphic.Overhang + ControlLook.FocusReach);
            var box = Placed(item.Rect.Local, matrix).MapRect(new SKRect(-overhang, -overhang, size.X + overhang, size.Y + overhang));
            bounds = bounds.IsEmpty ? box : SKRect.Union(bounds, box);
        }
        foreach (var child in item.ChildList)
            if (child.ActiveInHierarchy) AddBounds(child, child.Rect.ToParent * matrix, ref bounds);
    }
}
