using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;

namespace Engine.Window;

/// <summary>
/// Xlib ends the program at any error that nobody handles. SDL asks for the place of the window's frame, and the window manager may
/// have put another frame in its stead by then. Such a question goes unanswered, and the program goes on.
/// </summary>
internal static unsafe partial class XErrors
{
    /// <summary>To be called once SDL has connected to the display.</summary>
    public static void Survive()
    {
        if (SDL3.SDL_GetCurrentVideoDriver() == "x11") SetErrorHandler(&Report);
    }

    [LibraryImport("libX11.so.6", EntryPoint = "XSetErrorHandler")]
    private static partial nint SetErrorHandler(delegate* unmanaged[Cdecl]<nint, XError*, int> handler);

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static int Report(nint display, XError* error)
    {
        Log.Warning($"The X server refused request {error->Request}.{error->MinorRequest} with error {error->Code}");
        return 0;
    }

    // Xlib's structure
    [StructLayout(LayoutKind.Sequential)]
    private readonly struct XError
    {
        public readonly int Type;
        public readonly nint Display;
        public readonly nuint Resource, Serial;
        public readonly byte Code, Request, MinorRequest;
    }
}
