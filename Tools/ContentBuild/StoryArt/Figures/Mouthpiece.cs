using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>So near to us one sees that the guide's mouthpiece reaches round her cheek to the corner of her mouth.</summary>
static class Mouthpiece
{
    static readonly Shades _shell = Shades.Of(Tone.Hex("2A2C78"));

    /// <param name="joint">where it can be bent</param>
    /// <param name="boom">from there on</param>
    public static void Draw(SKCanvas c, SKPoint joint, FormattableString boom, SKPoint end, float size = 1)
    {
        c.Layer(SKBlendMode.Multiply, () => c.Move(2, 8, () => c.Stroke(boom, 9 * size, Tone.Hex("E8A8B0"), .5f, .3f)), 1.5f);
        c.Cord(boom, _shell, 10 * size, 6.5f * size);
        using var hinge = Curve.Oval(joint.X, joint.Y, 13 * size, 11 * size);
        c.Part(hinge, _shell, 2.2f * size, .5f);
        using var pin = Geo.Disc(joint.X, joint.Y, 3.6f * size);
        c.Fill(pin, Tone.HoloCyan);
        using var foam = Curve.Oval(end.X, end.Y, 11 * size, 8.4f * size);
        c.Part(foam, Shades.Of(Tone.Pink), 2.6f * size, 0);
        c.Spot(end.X - 3 * size, end.Y - 3 * size, 4 * size, 2.6f * size, Tone.White.Fade(.7f), .3f);
    }
}
