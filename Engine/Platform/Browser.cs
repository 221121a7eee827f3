using static SDL.SDL3;

namespace Pelso.Engine.Platform;

public static class Browser
{
    /// <summary>What hands a page to the desktop; whatever plays by itself puts its own here.</summary>
    public static Func<string, bool> Launch { get; set; } = static page => SDL_OpenURL(page);

    /// <summary>Shows a page in the system's browser; anything but a web address is refused.</summary>
    public static bool Open(string address)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out var page) || page.Scheme != Uri.UriSchemeHttp && page.Scheme != Uri.UriSchemeHttps)
        {
            Log.Warning($"not a web address: {address}");
            return false;
        }
        return Launch(page.AbsoluteUri);
    }
}
