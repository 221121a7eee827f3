using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>The end of an umbrella's handle is behind the arm on which it hangs. In pixels of its still.</summary>
static class UmbrellaHandle
{
    static readonly SKColor _line = Tone.Hex("4A1818"), _shade = Tone.Hex("8A3A12");

    public static void Draw(SKCanvas c)
    {
        using var end = Curve.Poly(150, 470.5f, 158, 460, 163, 460, 163, 472, 148, 472);
        c.Fill(end, _shade);
        c.Trace($"157,460! 165,460", _line, 2);
        c.Stroke($"121,463 116,472 117,482", 3, _shade, .2f, .1f);
    }
}
