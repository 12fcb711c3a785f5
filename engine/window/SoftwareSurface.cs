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
        if (target == _target && _surface is not null) return _surface;
        _surface?.Dispose();
        _target = target;
        _surface = SKSurface.Create(new SKImageInfo(pixels->w, pixels->h, SKColorType.Bgra8888, SKAlphaType.Opaque), pixels->pixels, pixels->pitch);
        return _surface;
    }

    public override void Show()
    {
        _surface?.Flush();
        SDL_UpdateWindowSurface(window);
    }

    public override void Dispose() => _surface?.Dispose();
}
