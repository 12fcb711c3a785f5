using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;

namespace Engine.Window;

/// <summary>
/// Under X11, SDL hears each button twice: from the mouse itself, and from the pointer that all mice share. A window manager holds the
/// pointer's report back until it has seen the click. If the button is up again by then, SDL takes the report for another click.
/// Both reports bear the same time, which SDL does not pass on; so the second is dropped before it gets there.
/// </summary>
internal static unsafe class ClickEcho
{
    private const int GenericEvent = 35, ButtonPress = 4, ButtonRelease = 5;

    private static nuint _heardUntil;
    private static bool _isHeard;

    public static void Suppress()
    {
        _heardUntil = 0;
        SDL3.SDL_SetX11EventHook(&IsNews, 0);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static SDLBool IsNews(nint unused, nint xEvent)
    {
        var cookie = (XGenericEventCookie*)xEvent;
        if (cookie->Header is not { Type: GenericEvent, Kind: ButtonPress or ButtonRelease } || cookie->Data == null) return true;
        var button = *cookie->Data;
        if (button.Device != button.Source) return button.Time > _heardUntil;
        // SDL passes over the mouse's own report while another window has the focus, which may come here between press and release
        _isHeard = SDL3.SDL_GetKeyboardFocus() is not null && (cookie->Header.Kind == ButtonPress || _isHeard);
        if (_isHeard) _heardUntil = button.Time;
        return true;
    }

    // the leading members of Xlib's structures
    private readonly record struct XGenericEvent(int Type, nuint Serial, int WasSent, nint Display, int Extension, int Kind);

    private readonly record struct XIDeviceEvent(XGenericEvent Header, nuint Time, int Device, int Source);

    [StructLayout(LayoutKind.Sequential)]
    private readonly struct XGenericEventCookie
    {
        public readonly XGenericEvent Header;
        public readonly uint Cookie;
        public readonly XIDeviceEvent* Data;
    }
}
