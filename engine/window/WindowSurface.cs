using System;
using SkiaSharp;

namespace Engine.Window;

/// <summary>What the window's picture is drawn on.</summary>
internal abstract class WindowSurface : IDisposable
{
    /// <summary>The surface to draw on in the window's present size.</summary>
    public abstract SKSurface? Open(int width, int height);
    /// <summary>The surface opened last has the picture shown last on it.</summary>
    public bool HoldsPicture { get; protected set; }
    /// <summary>Brings what was drawn to the screen; outside the area nothing was.</summary>
    public abstract void Show(SKRectI area);
    public abstract void Dispose();
}
