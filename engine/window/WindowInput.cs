/*
 * Translates SDL events into the stage's input events, with null for the rest. Pointer positions
 * become pixels first and then pass through the letterbox to the canvas. The only state is the
 * list of fingers, which keeps a finger's number the same from its press to its release, so events
 * must be read in the order they came.
 */
using System.Collections.Generic;
using System.Numerics;
using SDL;

namespace Engine.Window;

/// <summary>Turns what the window reports into the stage's input.</summary>
internal sealed class WindowInput
{
    /// <summary>
    /// The finger at index 0 is pointer 1, and so on. A default entry is a free place; places are
    /// reused, not removed, because removing one would renumber the fingers after it.
    /// </summary>
    private readonly List<SDL_FingerID> _fingers = [];

    /// <summary>Null for what the stage has no use for.</summary>
    /// <param name="input">The window's event.</param>
    /// <param name="box">Where the picture lies in the window.</param>
    /// <param name="size">The window in pixels.</param>
    /// <param name="density">Pixels per unit of the mouse's positions.</param>
    public InputEvent? Read(in SDL_Event input, Letterbox box, Vector2 size, float density)
    {
        switch (input.Type)
        {
            // Other buttons fail this condition and end as null.
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when input.button.Button == SDLButton.SDL_BUTTON_LEFT:
                return new PointerPressed(InputState.Mouse, Mouse(input.button.x, input.button.y));
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when input.button.Button == SDLButton.SDL_BUTTON_LEFT:
                return new PointerReleased(InputState.Mouse, Mouse(input.button.x, input.button.y));
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                return new PointerMoved(InputState.Mouse, Mouse(input.motion.x, input.motion.y));
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                var steps = new Vector2(input.wheel.x, input.wheel.y);
                // A flipped wheel reports its steps with the opposite sign, so they are turned
                // back.
                return new WheelTurned(Mouse(input.wheel.mouse_x, input.wheel.mouse_y),
                    input.wheel.direction == SDL_MouseWheelDirection.SDL_MOUSEWHEEL_FLIPPED ? -steps : steps);
            case SDL_EventType.SDL_EVENT_FINGER_DOWN:
                return new PointerPressed(Finger(input.tfinger.fingerID), Touched(input.tfinger));
            case SDL_EventType.SDL_EVENT_FINGER_MOTION:
                return new PointerMoved(Finger(input.tfinger.fingerID), Touched(input.tfinger));
            case SDL_EventType.SDL_EVENT_FINGER_UP:
            case SDL_EventType.SDL_EVENT_FINGER_CANCELED:
                var release = new PointerReleased(
                    Finger(input.tfinger.fingerID), Touched(input.tfinger), input.Type == SDL_EventType.SDL_EVENT_FINGER_CANCELED);
                // Freed only after the release has been built, since that looks the finger up.
                // Finger has made sure that the place exists, even for a finger not seen before.
                _fingers[release.Id - 1] = default;
                return release;
            case SDL_EventType.SDL_EVENT_KEY_DOWN:
                return new KeyPress(WindowKeys.Find(input.key.key), WindowKeys.Modifiers(input.key.mod),
                    input.key.repeat, WindowKeys.Character(input.key.key));
            case SDL_EventType.SDL_EVENT_KEY_UP:
                return new KeyRelease(WindowKeys.Find(input.key.key));
            case SDL_EventType.SDL_EVENT_TEXT_INPUT:
                return new TextTyped(input.text.GetText() ?? "");
            case SDL_EventType.SDL_EVENT_TEXT_EDITING:
                var text = input.edit.GetText() ?? "";
                return new TextComposed(text, CaretInside(text, input.edit.start));
            default:
                return null;
        }

        // The mouse comes in window units: 100 at a density of 2 is pixel 200.
        Vector2 Mouse(float x, float y) => box.ToCanvas(new Vector2(x, y) * density);
        // Fingers come as a share of the window: 0.25 of 1600 pixels is 400.
        Vector2 Touched(in SDL_TouchFingerEvent finger) => box.ToCanvas(new Vector2(finger.x, finger.y) * size);
    }

    /// <summary>Fingers get the smallest free number from 1; 0 is the mouse.</summary>
    private int Finger(SDL_FingerID id)
    {
        // A known finger must be looked for before a free place, or a move would give it a second
        // number. With fingers 1 and 2 down, lifting the first and touching again gives 1, while
        // the other stays 2.
        var at = _fingers.IndexOf(id);
        if (at < 0) at = _fingers.IndexOf(default);
        if (at < 0)
        {
            at = _fingers.Count;
            _fingers.Add(id);
        }
        _fingers[at] = id;
        return at + 1;
    }

    /// <summary>The window counts whole characters, our texts count their halves.</summary>
    internal static int CaretInside(string text, int characters)
    {
        // A negative count means that no position was given; the caret goes to the end.
        if (characters < 0) return text.Length;
        // For a letter, an emoji and a letter, 2 characters give 1 + 2 = 3. A lone half counts as
        // one, and a count beyond the text stops at its end.
        var at = 0;
        while (characters-- > 0 && at < text.Length) at += char.IsSurrogatePair(text, at) ? 2 : 1;
        return at;
    }
}
