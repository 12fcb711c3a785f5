using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Engine.Window;

/// <summary>Draws with the processor straight into the window's own pixels.</summary>
internal sealed unsafe class SoftwareSurface(SDL_Window* window) : WindowSurface
{
    private (nint Pixels, int Width, int Height, int Pitch) _target;
    private SKSurface? _surface;

    public override SKSurface? Open(int width, int height)
    {
        var pixels = SDL_GetWindowSurface(window);
        if (pixels == null) return null;
        // a resized window has new pixels, which may stand where the old ones were
        var target = (pixels->pixels, pixels->w, pixels->h, pixels->pitch);
        HoldsPicture = target == _target && _surface is not null;
        if (HoldsPicture) return _surface;
        _surface?.Dispose();
        _target = target;
        _surface = SKSurface.Create(
            new SKImageInfo(pixels->w, pixels->h, SKColorType.Bgra8888, SKAlphaType.Opaque), pixels->pixels, pixels->pitch);
        return _surface;
    }

    public override void Show(SKRectI area)
    {
        _surface?.Flush();
        var changed = new SDL_Rect { x = area.Left, y = area.Top, w = area.Width, h = area.Height };
        SDL_UpdateWindowSurfaceRects(window, &changed, 1);
    }

    public override void Dispose() => _surface?.Dispose();
}
