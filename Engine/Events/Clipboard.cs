using static SDL.SDL3;

namespace Pelso.Engine.Events;

/// <summary>The system's, shared with other programs.</summary>
public static class Clipboard
{
    public static string Text
    {
        get => SDL_GetClipboardText() ?? "";
        set => SDL_SetClipboardText(value);
    }
}
