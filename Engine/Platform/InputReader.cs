using System.Numerics;
using System.Text;
using Pelso.Engine.Events;
using SDL;

namespace Pelso.Engine.Platform;

/// <summary>Gathers the window's events into the input of one frame.</summary>
sealed class InputReader
{
    readonly List<Key> _keys = [];
    readonly StringBuilder _text = new();
    Vector2 _mouse, _scroll;
    int _held, _down, _up;
    string _composition = "";
    InputState _quiet = InputState.None;
    bool _hasFocus = true, _touching, _shift;

    public void MoveMouse(Vector2 place) => _mouse = place;

    public void PressButton(int button, bool down)
    {
        var bit = 1 << button;
        if (down)
        {
            _down |= bit;
            _held |= bit;
        }
        else
        {
            _up |= bit;
            _held &= ~bit;
        }
    }

    public void Scroll(Vector2 steps) => _scroll += steps;
    public void Type(string text) => _text.Append(text);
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
        if (known is { } pressed) _keys.Add(pressed);
    }

    /// <summary>The input since the last call. A press and its release within one frame become two frames.</summary>
    public InputState Take()
    {
        var isQuiet = (_down | _up | _held) == 0 && !_touching && _scroll == default && _keys.Count == 0 && _text.Length == 0 && _composition.Length == 0;
        if (isQuiet && _quiet.Mouse == _mouse && _quiet.HasFocus == _hasFocus) return _quiet;
        var down = _down;
        var up = _up & ~_down;
        var state = new InputState
        {
            Mouse = _mouse, ButtonsHeld = _held | down, ButtonsDown = down, ButtonsUp = up, Scroll = _scroll,
            Text = _text.ToString(), Composition = _composition, Keys = _keys.Count == 0 ? [] : [.. _keys], Shift = _shift, HasFocus = _hasFocus,
            Touches = Touches((down & 1) != 0, (up & 1) != 0),
        };
        if (isQuiet) _quiet = state;
        _up &= down;
        _down = 0;
        _scroll = Vector2.Zero;
        _keys.Clear();
        _text.Clear();
        return state;
    }

    Touch[] Touches(bool down, bool up)
    {
        if (down) _touching = true;
        if (!_touching) return [];
        if (up) _touching = false;
        return [new(0, _mouse, down ? TouchPhase.Began : up ? TouchPhase.Ended : TouchPhase.Moved)];
    }
}
