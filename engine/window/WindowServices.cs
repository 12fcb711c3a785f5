/*
 * Passes the stage's requests for clipboard, links, screen sleep and typed text on to SDL.
 * Clipboard and link failures are logged, not thrown. Start and Stop frame the time in which the
 * window takes text; Start needs the window's present box and density to tell SDL where the field
 * lies.
 */
using System.Numerics;
using Engine.UI;
using SDL;
using static SDL.SDL3;

namespace Engine.Window;

/// <summary>The small services that need the window: clipboard, links, screen sleep and typed text.</summary>
internal sealed unsafe class WindowServices(StageWindow window) : IClipboard, ILinks, IScreenSleep, ITextInput
{
    private bool _sleepAllowed = true;

    public string Text
    {
        get => SDL_GetClipboardText() ?? "";
        set
        {
            if (!SDL_SetClipboardText(value)) Log.Warning($"The clipboard took no text: {SDL_GetError()}");
        }
    }

    public bool Open(string address)
    {
        // True means that the system took the address, not that a page was shown.
        if (SDL_OpenURL(address)) return true;
        // the rest of an address may be a sign-in code or a whole mail, and the system's reason may quote it
        Log.Warning($"A link to '{LinkOrigin.Of(address)}' could not be opened");
        return false;
    }

    public bool Allowed
    {
        // The value set last; SDL is not asked.
        get => _sleepAllowed;
        set
        {
            _sleepAllowed = value;
            if (value) SDL_EnableScreenSaver();
            else SDL_DisableScreenSaver();
        }
    }

    public void Start(Rect area, ContentKind kind)
    {
        // ToWindow gives pixels, but SDL wants window units: pixel 300 at a density of 2 becomes
        // 150.
        var corner = window.Box.ToWindow(new Vector2(area.X, area.Top)) / window.Density;
        var size = area.Size * window.Box.Scale / window.Density;
        var place = new SDL_Rect { x = (int)corner.X, y = (int)corner.Y, w = (int)size.X, h = (int)size.Y };
        // Set before text input starts, so that an on-screen keyboard or a list of suggestions can
        // keep clear of the field.
        SDL_SetTextInputArea(window.Handle, &place, 0);

        // These properties belong to this method, which must destroy them after the start.
        var wishes = SDL_CreateProperties();
        SDL_SetNumberProperty(wishes, SDL_PROP_TEXTINPUT_TYPE_NUMBER, (long)Keyboard(kind));
        SDL_StartTextInputWithProperties(window.Handle, wishes);
        SDL_DestroyProperties(wishes);
    }

    public void Stop() => SDL_StopTextInput(window.Handle);

    private static SDL_TextInputType Keyboard(ContentKind kind) => kind switch
    {
        ContentKind.WholeNumber or ContentKind.Decimal => SDL_TextInputType.SDL_TEXTINPUT_TYPE_NUMBER,
        ContentKind.Email => SDL_TextInputType.SDL_TEXTINPUT_TYPE_TEXT_EMAIL,
        ContentKind.Name => SDL_TextInputType.SDL_TEXTINPUT_TYPE_TEXT_NAME,
        ContentKind.Password => SDL_TextInputType.SDL_TEXTINPUT_TYPE_TEXT_PASSWORD_HIDDEN,
        ContentKind.Pin => SDL_TextInputType.SDL_TEXTINPUT_TYPE_NUMBER_PASSWORD_HIDDEN,
        _ => SDL_TextInputType.SDL_TEXTINPUT_TYPE_TEXT,
    };
}
