/*
 * Holds the palette of old bronze and ages a shape in it, first with strewn green stains and then
 * with small pits, which therefore stay visible on top of the stains.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Bronze that has stood in the rain: brown, and green where water stays.</summary>
static class Bronze
{
    public static Shades Metal { get; } = Shades.Of(Tone.Hex("C98A48")) with { Shade = Tone.Hex("8A4E34"), Light = Tone.Hex("FFD694") };

    static readonly SKColor _green = Tone.Hex("4FB8A0");

    public static void Age(SKCanvas c, SKPath shape)
    {
        const float apart = 42;
        c.Strewn(shape, apart, (at, chance) =>
            c.Spot(at.X, at.Y, apart * (.33f + .4f * chance), apart * (.24f + .24f * chance), _green.Fade(.35f + .3f * chance), .1f));
        // 42 * .62 sets the pits about 26 apart, closer together than the stains.
        c.Strewn(shape, apart * .62f, (at, chance) =>
        {
            using var pit = Curve.Oval(at.X, at.Y, 1.6f + 2 * chance, 1.4f + 1.4f * chance);
            c.Hollow(pit, new(-.8f, -1), Metal with { Base = Metal.Shade });
        });
    }
}
