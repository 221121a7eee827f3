/*
 * Paints a projector's window from back to front: the brass frame, the booth with reels and
 * machine, the lens, its beam, and two lamps shaped like fans. The beam is screened over what is
 * already painted, so it brightens the frame it crosses, and the bright core of the lens follows
 * to cover the point where the rays begin.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>In the back wall of a cinema, with the lens at 0 that shines over all heads; a lamp like a fan hangs on each side.</summary>
static class ProjectorWindow
{
    static readonly SKColor _light = Tone.Hex("FFE9A8");
    static readonly Shades _brass = Shades.Brass, _iron = Shades.Of(Tone.Hex("4A4890"));

    public static void Draw(SKCanvas c, SceneLayer layer)
    {
        using var frame = Geo.Round(new(-84, -76, 84, 62), 12);
        c.Throw(frame, 6, 9);
        c.Part(frame, _brass, 2.8f, .8f);
        using var booth = Geo.Round(new(-70, -62, 70, 48), 6);
        c.Fill(booth, Tone.Hex("FF9A5A"), Tone.Hex("A83A6A"));
        c.Inside(booth, () =>
        {
            // The reels come before the machine, which hides their lowest 5: they reach down to
            // -13 and it begins at -18.
            foreach (var x in new[] { -36, 30 }) Reel(c, x, -42);
            c.Part($"-46,-18! 46,-18! 46,60! -46,60!", _iron, .8f);
            c.Layer(SKBlendMode.Multiply, () => c.Line(booth, Tone.Hex("7A3A80"), 16), 4);
        });
        c.Line(booth, _brass.Line, 2.4f);
        foreach (var (radius, tone) in new[] { (27f, _iron), (21f, _brass) })
        {
            using var ring = Geo.Disc(0, 0, radius);
            c.Part(ring, tone, 2.2f, .6f);
        }
        // its beam spreads with clear edges
        c.Layer(SKBlendMode.Screen, () =>
        {
            // A ray is shaped upwards and then turned clockwise, so 118 points to the right and
            // somewhat down, and 170 almost straight down. The width is scaled too: 30 gives 72 to
            // either side at the far end.
            foreach (var (turn, wide, share) in new[] { (118f, 30f, .42f), (142, 42, .55f), (170, 26, .4f) })
                c.Move(0, 0, () =>
                {
                    using var ray = Curve.Poly(-5, -8, 5, -8, wide * 2.4f, -520, -wide * 2.4f, -520);
                    // It fades to nothing at the far end, so the ray has clear sides but no
                    // visible end.
                    c.Fill(ray, new SKPoint(0, 0), new SKPoint(0, -520), _light.Fade(share), _light.Fade(0));
                }, turn: turn);
        });
        c.Spot(0, 0, 17, 17, _light, .7f);
        c.Spot(0, 0, 11, 11, Tone.White, .8f);
        foreach (var x in new[] { -170, 424 }) Fan(c, x, -20);
    }

    static void Reel(SKCanvas c, float x, float y)
    {
        using var disc = Geo.Disc(x, y, 29);
        c.Part(disc, _iron, 2.2f, .6f);
        // The holes are 72 degrees apart, 16 from the hub. With a radius of 7 they stay within the
        // disc of 29.
        for (var i = 0; i < 5; i++) c.Move(x, y, () => c.Spot(0, -16, 7, 7, Tone.Hex("FFA868"), .85f), turn: i * 72);
        c.Spot(x, y, 5, 5, _brass.Light, .7f);
    }

    static void Fan(SKCanvas c, float x, float y) => c.Move(x, y, () =>
    {
        c.Layer(SKBlendMode.Screen, () => c.Glow(0, -24, 120, Tone.Hex("FFB060").Fade(.8f)));
        // Five blades from -42 to 42 degrees, each over its left neighbour. The middle and outer
        // ones are paler, as -1 % 2 is -1 and not 0. All turn about 0,26, where the knob then
        // covers their feet.
        for (var i = -2; i <= 2; i++)
            c.Move(0, 26, () => c.Part($"-5,0! 5,0! 15,-74 0,-86 -15,-74", Shades.Of(i % 2 == 0 ? Tone.Hex("FFF0B8") : Tone.Hex("FFD07A")), .3f), turn: i * 21);
        using var knob = Geo.Disc(0, 28, 11);
        c.Part(knob, _brass, 2.2f, .6f);
    });
}
