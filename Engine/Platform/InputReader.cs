/*
 * Window events are stored as they arrive and turned into one InputState per call of Take. Presses
 * and strokes wait in queues, since their order matters, while mouse place, composition and focus
 * keep only their latest value and scroll steps add up. Take removes at most one press or release
 * per call, so several clicks between two frames spread over the following ones. Nothing here
 * locks, so events and Take have to come from one thread.
 */
using System.Numerics;
using Pelso.Engine.Events;
using SDL;

namespace Pelso.Engine.Platform;

/// <summary>Gathers the window's events into the input of one frame.</summary>
sealed class InputReader
{
    /// <summary>
    /// A null key marks typed text; a stroke with a key carries empty text. NextStrokes splits the
    /// queue by this.
    /// </summary>
    readonly Queue<(string Text, Key? Key)> _strokes = [];
    readonly Queue<(Vector2 Place, int Bit, bool IsDown)> _presses = [];
    Vector2 _mouse, _scroll;
    int _held;
    string _composition = "";
    /// <summary>
    /// The last state without any input, handed out again while mouse and focus stay the same, so
    /// idle frames allocate nothing.
    /// </summary>
    InputState _quiet = InputState.None;
    bool _hasFocus = true, _shift;

    public void MoveMouse(Vector2 place) => _mouse = place;

    /// <summary>
    /// The place is stored now because the mouse may move on before Take reaches this press. Button
    /// 0 becomes bit 1, button 2 becomes bit 4.
    /// </summary>
    public void PressButton(int button, bool down) => _presses.Enqueue((_mouse, 1 << button, down));

    public void Scroll(Vector2 steps) => _scroll += steps;
    public void Type(string text) => _strokes.Enqueue((text, null));
    public void Compose(string text) => _composition = text;
    public void Focus(bool focused) => _hasFocus = focused;

    public void Press(SDL_Keycode key, SDL_Keymod modifiers)
    {
        _shift = (modifiers & SDL_Keymod.SDL_KMOD_SHIFT) != 0;
        var control = (modifiers & SDL_Keymod.SDL_KMOD_CTRL) != 0;
        Key? known = key switch
        {
            SDL_Keycode.SDLK_ESCAPE or SDL_Keycode.SDLK_AC_BACK => Key.Escape,
            SDL_Keycode.SDLK_RETURN or SDL_Keycode.SDLK_KP_ENTER => Key.Enter,
            SDL_Keycode.SDLK_BACKSPACE => Key.Backspace,
            SDL_Keycode.SDLK_DELETE => Key.Delete,
            SDL_Keycode.SDLK_LEFT => Key.Left,
            SDL_Keycode.SDLK_RIGHT => Key.Right,
            SDL_Keycode.SDLK_UP => Key.Up,
            SDL_Keycode.SDLK_DOWN => Key.Down,
            SDL_Keycode.SDLK_HOME => Key.Home,
            SDL_Keycode.SDLK_END => Key.End,
            SDL_Keycode.SDLK_TAB => Key.Tab,
            SDL_Keycode.SDLK_F1 => Key.Developer,
            SDL_Keycode.SDLK_A when control => Key.SelectAll,
            SDL_Keycode.SDLK_C when control => Key.Copy,
            SDL_Keycode.SDLK_X when control => Key.Cut,
            SDL_Keycode.SDLK_V when control => Key.Paste,
            _ => null,
        };
        if (known != null) _strokes.Enqueue(("", known));
    }

    /// <summary>The input since the last call. Each press and each release gets a frame of its own, at the place where it happened.</summary>
    public InputState Take()
    {
        // Must be worked out before the queues are emptied below. A held button counts as input,
        // so a drag gets a fresh state each frame.
        var isQuiet = _presses.Count == 0 && _held == 0 && _scroll == default && _strokes.Count == 0 && _composition.Length == 0;
        if (isQuiet && _quiet.Mouse == _mouse && _quiet.HasFocus == _hasFocus) return _quiet;
        var (place, bit, isDown) = _presses.TryDequeue(out var press) ? press : (_mouse, 0, false);
        var (down, up) = isDown ? (bit, 0) : (0, bit);
        // Releases clear their bit and presses add theirs: with 1 held, pressing bit 4 gives 5,
        // and releasing bit 1 then leaves 4. Without a press both are 0 and nothing changes.
        _held = _held & ~up | down;
        var (text, keys) = NextStrokes();
        var state = new InputState
        {
            Mouse = place, ButtonsHeld = _held, ButtonsDown = down, ButtonsUp = up, Scroll = _scroll,
            Text = text, Composition = _composition, Keys = keys, Shift = _shift, HasFocus = _hasFocus,
            Touches = Touches(place, (down & 1) != 0, (up & 1) != 0),
        };
        if (isQuiet) _quiet = state;
        // Scroll is handed over once, whereas the composition stays until Compose replaces it.
        _scroll = Vector2.Zero;
        return state;
    }

    /// <summary>A frame's text counts before its keys, so letters that were typed after a key wait for the next frame.</summary>
    (string Text, Key[] Keys) NextStrokes()
    {
        if (_strokes.Count == 0) return ("", []);
        // Typing "a", Left, "b" gives "a" with Left in this frame and "b" in the next.
        var text = "";
        while (_strokes.TryPeek(out var next) && next.Key == null) text += _strokes.Dequeue().Text;
        List<Key> keys = [];
        while (_strokes.TryPeek(out var next) && next.Key is { } key)
        {
            keys.Add(key);
            _strokes.Dequeue();
        }
        return (text, [.. keys]);
    }

    /// <summary>
    /// Relies on _held being updated already, and lets only bit 1 act as a finger.
    /// </summary>
    Touch[] Touches(Vector2 place, bool down, bool up) =>
        down ? [new(0, place, TouchPhase.Began)] : up ? [new(0, place, TouchPhase.Ended)] : (_held & 1) != 0 ? [new(0, place, TouchPhase.Moved)] : [];
}
