using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Finale;

/// <summary>What fills the air where a hero comes: what the suit carries on its back, or else what flies round the hero on the rarest card.</summary>
static class OwnSign
{
    const int Side = 320;

    /// <param name="open">1 shows it flat, and less from its side</param>
    /// <param name="blur">how far it is out of focus, in pixels</param>
    public static byte[] Paint(CardLook card, Suit suit, float open, float blur) =>
        Picture.Cutout(Side, Side, c => c.Layer(SKBlendMode.SrcOver, () => c.Move(Side / 2f, Side / 2f, () => Draw(c, card, suit, open), 120), blur));

    static void Draw(SKCanvas c, CardLook card, Suit suit, float open)
    {
        if (suit.Back == SuitBack.Butterfly)
        {
            MapGlory.Butterfly(c, 0, 0, 1, 0, .9f * open);
            return;
        }
        c.Skew(.5f * (1 - open), 0);
        c.Scale(open, 1);
        if (suit.Back is SuitBack.Muffler or SuitBack.Cloud)
        {
            DreamGlory.GoldenStar(c, 1.15f);
            return;
        }
        using var shape = Shape(suit, Glory.Of(card, default));
        // in the pale colour of its wearer's light, a flag would be a hole in the picture
        var (light, deep) = ((suit.Back == SuitBack.Flag ? suit.Colour : suit.Glow).Mix(Tone.White, .1f), suit.Colour);
        c.Line(shape, Tone.White, .2f);
        c.Line(shape, deep.Mix(Tone.Night, .35f), .09f);
        c.Fill(shape, new SKPoint(-.3f, -1), new SKPoint(.3f, 1), Tone.White, light, light.Mix(deep, .55f));
        if (suit.Back == SuitBack.Cog)
        {
            using var hub = Geo.Disc(0, 0, .4f);
            c.Fill(hub, deep.Mix(Tone.Night, .35f));
        }
        c.Inside(shape, () => c.Move(-.1f, -.14f, () => c.Line(shape, Tone.White.Fade(.5f), .1f)));
    }

    static SKPath Shape(Suit suit, Glory glory) => suit.Back switch
    {
        SuitBack.Tail => Curve.Poly(.3f, -1.1f, -.6f, .16f, -.1f, .16f, -.36f, 1.16f, .6f, -.22f, .1f, -.22f),
        SuitBack.Crescent => Geo.Svg("M.3-1.05A1.06 1.06 0 1 0 1 .5A.92.92 0 0 1 .3-1.05Z"),
        SuitBack.Cog => Cogs.Shape(1.1f, 8),
        SuitBack.Flag => Geo.Svg("M-.8-1C-.2-1.2 0-.7 .9-.96L.5-.3L.9.36C0 .6-.2.14-.6.34L-.6 1.1L-.8 1.1Z"),
        SuitBack.Stave => Geo.Svg("M-.1-1.1L.12-1.1C.16-.66.8-.56.56.12C.54-.26.3-.4.12-.42L.12.62A.44.34-14 1 1-.1.3Z"),
        SuitBack.BoatCloak => Geo.Svg("M-.12-.62A.3.3 0 1 1 .12-.62L.12-.4L.5-.4L.5-.16L.12-.16L.12.72C.4.66.6.5.68.3L.5.36L.86-.1L1.06.44L.9.4"
            + "C.76.84.4 1.06 0 1.1C-.4 1.06-.76.84-.9.4L-1.06.44L-.86-.1L-.5.36L-.68.3C-.6.5-.4.66-.12.72L-.12-.16L-.5-.16L-.5-.4L-.12-.4Z"),
        SuitBack.Water => Geo.Svg("M0-1.1C.3-.5.74-.1.74.36A.74.74 0 0 1-.74.36C-.74-.1-.3-.5 0-1.1Z"),
        SuitBack.Cloak or SuitBack.None when suit.Weapon != Weapon.Fan && suit.Weapon != Weapon.Cannon =>
            Geo.Svg("M.1-1.1C.16-.6.7-.3.66.34C.62.86.3 1.08 0 1.08C-.34 1.08-.66.84-.64.34C-.62.02-.4-.06-.36-.4C-.16-.26-.08-.4.1-1.1Z"),
        _ => glory.Flurry!.Piece(),
    };
}
