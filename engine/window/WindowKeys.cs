/*
 * Maps SDL's key codes and modifier bits to the stage's keys, modifiers and characters, without
 * any state. Key and character are found apart from each other, so the D key is Key.Other and
 * still has the character 'd'. Digits of the keypad are computed from their distance to its 1, and
 * its 0 is a case of its own because SDL places it after the 9.
 */
using SDL;

namespace Engine.Window;

/// <summary>Names the window's keys as the stage knows them.</summary>
internal static class WindowKeys
{
    /// <summary>
    /// A key without an entry becomes Key.Other rather than an error, so its press is still
    /// reported.
    /// </summary>
    public static Key Find(SDL_Keycode key) => key switch
    {
        // the back key of a tablet does what Escape does on a keyboard
        SDL_Keycode.SDLK_ESCAPE or SDL_Keycode.SDLK_AC_BACK => Key.Escape,
        SDL_Keycode.SDLK_RETURN or SDL_Keycode.SDLK_KP_ENTER or SDL_Keycode.SDLK_RETURN2 => Key.Enter,
        SDL_Keycode.SDLK_TAB or SDL_Keycode.SDLK_LEFT_TAB => Key.Tab,
        SDL_Keycode.SDLK_SPACE => Key.Space,
        SDL_Keycode.SDLK_BACKSPACE => Key.Backspace,
        SDL_Keycode.SDLK_DELETE => Key.Delete,
        SDL_Keycode.SDLK_LEFT => Key.Left,
        SDL_Keycode.SDLK_RIGHT => Key.Right,
        SDL_Keycode.SDLK_UP => Key.Up,
        SDL_Keycode.SDLK_DOWN => Key.Down,
        SDL_Keycode.SDLK_HOME => Key.Home,
        SDL_Keycode.SDLK_END => Key.End,
        SDL_Keycode.SDLK_PAGEUP => Key.PageUp,
        SDL_Keycode.SDLK_PAGEDOWN => Key.PageDown,
        SDL_Keycode.SDLK_A => Key.A,
        SDL_Keycode.SDLK_C => Key.C,
        SDL_Keycode.SDLK_V => Key.V,
        SDL_Keycode.SDLK_X => Key.X,
        SDL_Keycode.SDLK_Y => Key.Y,
        SDL_Keycode.SDLK_Z => Key.Z,
        _ => Key.Other,
    };

    public static KeyModifiers Modifiers(SDL_Keymod pressed)
    {
        var found = KeyModifiers.None;
        if ((pressed & SDL_Keymod.SDL_KMOD_SHIFT) != 0) found |= KeyModifiers.Shift;
        // The Command or Windows key counts as Control, so Command+C and Ctrl+C look the same to
        // the stage. The masks cover the left and the right key alike.
        if ((pressed & (SDL_Keymod.SDL_KMOD_CTRL | SDL_Keymod.SDL_KMOD_GUI)) != 0) found |= KeyModifiers.Control;
        if ((pressed & SDL_Keymod.SDL_KMOD_ALT) != 0) found |= KeyModifiers.Alt;
        return found;
    }

    /// <summary>The character printed on the key, or none.</summary>
    public static char Character(SDL_Keycode key) => key switch
    {
        SDL_Keycode.SDLK_KP_0 => '0',
        >= SDL_Keycode.SDLK_KP_1 and <= SDL_Keycode.SDLK_KP_9 => (char)('1' + (key - SDL_Keycode.SDLK_KP_1)),
        _ => (uint)key is >= 32 and < 0xffff and not 127 ? (char)key : '\0',
    };
}
