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
    /// <summary>What a title bar and borders may take of the display.</summary>
    private const int FrameAllowance = 64;
    private const SDL_WindowFlags Flags = SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY;

    public static SDL_Window* Open(string title, bool landscape, DrawingWay drawing, out WindowSurface surface)
    {
        var canvas = landscape ? StageScreen.LandscapeCanvas : StageScreen.PortraitCanvas;
        var size = FitDisplay(SDL_GetPrimaryDisplay(), canvas * Share);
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

    /// <summary>The window's size in the other shape. One that fills the display in its length will fill it after the turn too.</summary>
    public static Vector2 Turned(SDL_Window* window)
    {
        int width, height;
        SDL_Rect room;
        SDL_GetWindowSize(window, &width, &height);
        var turned = new Vector2(height, width);
        if (!SDL_GetDisplayUsableBounds(SDL_GetDisplayForWindow(window), &room)) return turned;
        var spare = height > width ? room.h - height : room.w - width;
        return spare > FrameAllowance ? turned : turned * MathF.Min((float)room.w / height, (float)room.h / width);
    }

    /// <summary>Gives the window another size around its middle, without leaving the display.</summary>
    public static void Resize(SDL_Window* window, Vector2 wanted)
    {
        int x, y, width, height;
        SDL_Rect room;
        var display = SDL_GetDisplayForWindow(window);
        var size = FitDisplay(display, wanted);
        SDL_GetWindowSize(window, &width, &height);
        SDL_GetWindowPosition(window, &x, &y);
        SDL_SetWindowSize(window, (int)size.X, (int)size.Y);
        if (SDL_GetDisplayUsableBounds(display, &room))
            SDL_SetWindowPosition(window, Place(x + width / 2, size.X, room.x, room.w), Place(y + height / 2, size.Y, room.y, room.h));
        SDL_SyncWindow(window);
    }

    private static int Place(int middle, float length, int start, int room) =>
        Math.Clamp(middle - (int)length / 2, start, start + room - (int)length);

    /// <summary>The size, or the largest of its shape that the display has room for.</summary>
    private static Vector2 FitDisplay(SDL_DisplayID display, Vector2 size)
    {
        SDL_Rect room;
        if (!SDL_GetDisplayUsableBounds(display, &room)) return size;
        var share = MathF.Min(1, MathF.Min(room.w / size.X, room.h / size.Y));
        return Vector2.Round(size * share);
    }
}
