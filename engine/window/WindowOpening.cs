using System;
using System.IO;
using System.Numerics;
using SDL;
using static SDL.SDL3;

namespace Engine.Window;

/// <summary>Opens the window in a size that fits the display, with the quickest surface there is.</summary>
internal static unsafe class WindowOpening
{
    /// <summary>Half the canvas: comfortable beside other windows.</summary>
    private const float Share = 0.5f;
    private const SDL_WindowFlags Flags = SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY;

    public static SDL_Window* Open(string title, bool landscape, DrawingWay drawing, out WindowSurface surface)
    {
        var wanted = (landscape ? StageScreen.LandscapeCanvas : StageScreen.PortraitCanvas) * Share;
        var window = Create(title, WindowRoom.FirstSize(wanted), drawing, out surface);
        // only now is its frame known
        WindowRoom.Resize(window, wanted);
        return window;
    }

    private static SDL_Window* Create(string title, Vector2 size, DrawingWay drawing, out WindowSurface surface)
    {
        if (drawing == DrawingWay.OpenGL || drawing == DrawingWay.Automatic && HasGraphicsCard)
        {
            SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, 8);
            var window = SDL_CreateWindow(title, (int)size.X, (int)size.Y, Flags | SDL_WindowFlags.SDL_WINDOW_OPENGL);
            if (window != null && OpenGLSurface.TryMake(window, acceptEmulation: drawing == DrawingWay.OpenGL) is { } opengl)
            {
                surface = opengl;
                return window;
            }
            if (window != null) SDL_DestroyWindow(window);
        }
        // the window's own pixels, not a texture that SDL would copy them to
        SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0");
        var plain = SDL_CreateWindow(title, (int)size.X, (int)size.Y, Flags);
        if (plain == null) throw new NoDisplayException($"{title} could not open a window ({SDL_GetError()}).");
        surface = new SoftwareSurface(plain);
        return plain;
    }

    /// <summary>Without a card, looking for OpenGL only costs start-up time.</summary>
    private static bool HasGraphicsCard => !OperatingSystem.IsLinux() || Directory.Exists("/dev/dri");
}
