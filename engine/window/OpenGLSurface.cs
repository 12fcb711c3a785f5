/*
 * Lets Skia draw through OpenGL into the window's own framebuffer. TryMake creates the context and
 * checks it before a surface exists. For each picture, Open then gives a canvas of the window's
 * size, and Show sends the drawing out and swaps the buffers.
 */
using System;
using System.Runtime.InteropServices;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Engine.Window;

/// <summary>Draws with the graphics card.</summary>
internal sealed unsafe class OpenGLSurface : WindowSurface
{
    private const uint Rgba8 = 0x8058, RendererName = 0x1F01;

    private readonly SDL_Window* _window;
    private readonly SDL_GLContextState* _context;
    private readonly GRContext _skia;
    private GRBackendRenderTarget? _target;
    private SKSurface? _surface;

    private OpenGLSurface(SDL_Window* window, SDL_GLContextState* context, GRContext skia)
    {
        _window = window;
        _context = context;
        _skia = skia;
    }

    /// <summary>
    /// Null when there is no OpenGL, or only one that the processor emulates: drawing in software directly is quicker then.
    /// </summary>
    public static OpenGLSurface? TryMake(SDL_Window* window, bool acceptEmulation)
    {
        var context = SDL_GL_CreateContext(window);
        if (context == null) return null;
        // The new context is current by now, which IsEmulated needs to ask for the renderer's
        // name.
        if (acceptEmulation || !IsEmulated())
        {
            // asking the X11 driver for names that begin with "egl" crashes the process
            using var gl = GRGlInterface.Create(
                static name => name.StartsWith("egl", StringComparison.Ordinal) ? 0 : SDL_GL_GetProcAddress(name));
            if (gl is not null && GRContext.CreateGl(gl) is { } skia)
            {
                // One swap per screen refresh, so Show may wait for the display.
                SDL_GL_SetSwapInterval(1);
                return new OpenGLSurface(window, context, skia);
            }
        }
        // Reached for an emulated renderer and when Skia can not start; the context has no other
        // owner yet.
        SDL_GL_DestroyContext(context);
        return null;
    }

    private static bool IsEmulated()
    {
        var getString = (delegate* unmanaged<uint, nint>)SDL_GL_GetProcAddress("glGetString");
        if (getString == null) return true;
        var renderer = Marshal.PtrToStringUTF8(getString(RendererName)) ?? "";
        return renderer.Contains("llvmpipe", StringComparison.OrdinalIgnoreCase)
            || renderer.Contains("softpipe", StringComparison.OrdinalIgnoreCase)
            || renderer.Contains("software", StringComparison.OrdinalIgnoreCase);
    }

    public override SKSurface? Open(int width, int height)
    {
        // The target is made before the surface, so it is not null when the surface is there.
        if (_surface is not null && _target!.Width == width && _target.Height == height) return _surface;
        Release();
        // Framebuffer 0 is the window itself; 0 samples, 8 stencil bits.
        _target = new GRBackendRenderTarget(width, height, 0, 8, new GRGlFramebufferInfo(0, Rgba8));
        // OpenGL counts rows from the bottom, hence the origin. A failed creation leaves null, so
        // the next call tries again.
        return _surface = SKSurface.Create(_skia, _target, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888);
    }

    /// <summary>
    /// The area is not used, as a swap shows the whole buffer.
    /// </summary>
    public override void Show(SKRectI area)
    {
        _surface?.Flush();
        _skia.Flush();
        SDL_GL_SwapWindow(_window);
    }

    private void Release()
    {
        _surface?.Dispose();
        _target?.Dispose();
    }

    public override void Dispose()
    {
        // Skia's objects go first, while the OpenGL context that holds their resources still
        // exists.
        Release();
        _skia.Dispose();
        SDL_GL_DestroyContext(_context);
    }
}
