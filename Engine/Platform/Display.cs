using static SDL.SDL3;

namespace Pelso.Engine.Platform;

public static class Display
{
    static bool _maySleep = true;

    /// <summary>Whether the system may blank the display when nobody touches anything.</summary>
    public static bool MaySleep
    {
        get => _maySleep;
        set
        {
            _maySleep = value;
            _ = value ? SDL_EnableScreenSaver() : SDL_DisableScreenSaver();
        }
    }
}
