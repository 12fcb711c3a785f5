using System;
using SkiaSharp;

namespace Engine.Window;

/// <summary>What the window's picture is drawn on. It keeps the last picture until the next one is shown.</summary>
internal abstract class WindowSurface : IDisposable
{
    /// <summary>The surface to draw on in the window's present size.</summary>
    public abstract SKSurface? Open(int width, int height);
    public abstract void Show();
    public abstract void Dispose();
}
