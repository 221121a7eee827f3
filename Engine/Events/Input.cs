using System.Numerics;

namespace Pelso.Engine.Events;

public enum TouchPhase { Began, Moved, Stationary, Ended, Canceled }

/// <param name="Position">pixels of the logical screen from the lower left corner</param>
public readonly record struct Touch(int Finger, Vector2 Position, TouchPhase Phase);

/// <summary>What the player did since the last frame.</summary>
public sealed record InputState
{
    public static readonly InputState None = new();

    public Vector2 Mouse { get; init; }

    /// <summary>Bit 0 left, 1 right, 2 middle.</summary>
    public int ButtonsHeld { get; init; }
    public int ButtonsDown { get; init; }
    public int ButtonsUp { get; init; }
    public Vector2 Scroll { get; init; }
    public IReadOnlyList<Touch> Touches { get; init; } = [];

    /// <summary>Typed text, and the text that an input method is still composing.</summary>
    public string Text { get; init; } = "";
    public string Composition { get; init; } = "";
    public IReadOnlyList<Key> Keys { get; init; } = [];
    public bool Shift { get; init; }
    public bool HasFocus { get; init; } = true;
}

public enum Key { Escape, Enter, Backspace, Delete, Left, Right, Up, Down, Home, End, Tab, SelectAll, Copy, Cut, Paste, Developer }

/// <summary>The input of the current frame. A held left mouse button is also touch 0: one pointer plays the game.</summary>
public static class Input
{
    public static InputState Current { get; internal set; } = InputState.None;

    /// <summary>While off, only the first finger presses anything.</summary>
    public static bool MultiTouchEnabled { get; set; } = true;

    public static bool WasPressed(Key key) => Current.Keys.Contains(key);

    /// <summary>Keeps a key that has been used from whoever asks for it later in the frame.</summary>
    public static void Consume(Key key) => Current = Current with { Keys = [.. Current.Keys.Where(pressed => pressed != key)] };
}
