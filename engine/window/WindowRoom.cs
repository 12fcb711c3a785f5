using System;
using System.Numerics;
using SDL;
using static SDL.SDL3;

namespace Engine.Window;

/// <summary>Keeps the window, with its frame, inside the part of the display that the desktop leaves to windows.</summary>
internal static unsafe class WindowRoom
{
    /// <summary>What a title bar and a panel are taken to need where nobody tells: before the window is open, and under Wayland.</summary>
    private const int GuessedAbove = 96, GuessedBeside = 8;
    /// <summary>A window that leaves no more than this fills its room.</summary>
    private const int SlightGap = 64;

    public static Vector2 FirstSize(Vector2 wanted) => Fit(wanted, Of(null));

    /// <summary>The window's size in the other shape. One that fills the room in its length will fill it after the turn too.</summary>
    public static Vector2 Turned(SDL_Window* window)
    {
        var size = SizeOf(window);
        var turned = new Vector2(size.Y, size.X);
        if (Of(window) is not { } room) return turned;
        var spare = size.Y > size.X ? room.h - size.Y : room.w - size.X;
        return spare > SlightGap ? turned : turned * MathF.Min(room.w / turned.X, room.h / turned.Y);
    }

    /// <summary>Gives the window another size around its middle, without leaving the room.</summary>
    public static void Resize(SDL_Window* window, Vector2 wanted)
    {
        int x, y;
        SDL_GetWindowPosition(window, &x, &y);
        var (before, room) = (SizeOf(window), Of(window));
        var (size, middle) = (Fit(wanted, room), new Vector2(x, y) + before / 2);
        SDL_SetWindowSize(window, (int)size.X, (int)size.Y);
        var isPlaced = room is not { } inside
            || SDL_SetWindowPosition(window, Place(middle.X, size.X, inside.x, inside.w), Place(middle.Y, size.Y, inside.y, inside.h));
        SDL_SyncWindow(window);
        if (isPlaced || SizeOf(window) == before) return;
        // under Wayland a window grows from its corner and can not move itself, but one that appears is given a place where it fits
        SDL_HideWindow(window);
        SDL_ShowWindow(window);
    }

    /// <summary>Where the window's inside may lie, if the display tells.</summary>
    private static SDL_Rect? Of(SDL_Window* window)
    {
        SDL_Rect usable;
        int top, left, bottom, right;
        if (!SDL_GetDisplayUsableBounds(window == null ? SDL_GetPrimaryDisplay() : SDL_GetDisplayForWindow(window), &usable)) return null;
        if (window == null || !SDL_GetWindowBordersSize(window, &top, &left, &bottom, &right))
            (top, left, bottom, right) = (GuessedAbove, GuessedBeside, GuessedBeside, GuessedBeside);
        return new SDL_Rect { x = usable.x + left, y = usable.y + top, w = usable.w - left - right, h = usable.h - top - bottom };
    }

    private static Vector2 SizeOf(SDL_Window* window)
    {
        int width, height;
        SDL_GetWindowSize(window, &width, &height);
        return new Vector2(width, height);
    }

    private static int Place(float middle, float length, int start, int room) =>
        Math.Clamp((int)middle - (int)length / 2, start, start + room - (int)length);

    /// <summary>The size, or the largest of its shape that there is room for.</summary>
    private static Vector2 Fit(Vector2 size, SDL_Rect? room) =>
        room is { w: var width, h: var height } ? Vector2.Round(size * MathF.Min(1, MathF.Min(width / size.X, height / size.Y))) : size;
}
