/*
 * Paints the inside of a clock behind and before a figure. Behind lays a round wash first, then
 * the lit dial, then three brass wheels over it; Upon adds one glow, and Before adds a shadow on
 * the hair and a last, nearer wheel. The wash, the dial and the flurry share one centre, _dial.
 * Sun, Turned and Jewel draw round the origin, so they rely on c.Move having put the middle there,
 * and later paint covers earlier paint.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Inside the great clock, which stands still until somebody leans on the lever.</summary>
sealed class ClockworkGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    public override GloryLight Light { get; } = new(Tone.Hex("FFD890"), Tone.Hex("3E6AA8"), new(-.8f, -.6f)) { IsDeep = true };
    public override Statue Statue(Suit suit) => new WrenchStatue(suit);
    public override Statue OnCard(Suit suit) => new WrenchStatue(suit, true);
    public override (float X, float Y, float Size)[] Gleams => [(852, 218, 40)];
    public override Flurry Flurry => new(_dial, Flurry.Ember, ("FFF0B0", "F0782A")) { Glow = .6f, Size = 40, Count = 90 };
    public override int Dust => 16;
    public override float Brush => 38;
    public override float Sinks => .4f;

    public override void Behind(SKCanvas c)
    {
        c.Wash(SKBlendMode.SrcOver, _dial, 1150, [.. new[] { "FFD86A", "E8803A", "8A3A2E", "4A1A30", "1E0C26" }.Select(Tone.Hex)]);
        Dial(c);
        Wheel(c, 900, 900, 300, 12, "D87A3A", "3A1226", 4);
        Wheel(c, 60, 1130, 270, 12, "C8683A", "4A1E2A", 20);
        Wheel(c, 560, 1330, 210, 10, "B0603A", "4A1E2A", 8);
    }

    /// <summary>
    /// Moving this point takes the wash, the dial and the flurry along, but not the wheels or the
    /// glow on the apron, which have numbers of their own.
    /// </summary>
    static readonly SKPoint _dial = new(400, 470);

    /// <summary>The evening shines through its glass.</summary>
    static void Dial(SKCanvas c)
    {
        const float radius = 470;
        var (iron, gold) = (Tone.Hex("5A2430"), Tone.Hex("FFDC8A"));
        // It reaches 705 against the disc's 470 and goes first, so that only a ring of light
        // outside the rim remains to be seen.
        c.Glow(_dial.X, _dial.Y, radius * 1.5f, Tone.Hex("FFC85A").Fade(.8f));
        c.Move(_dial.X, _dial.Y, () =>
        {
            using var enamel = Geo.Disc(0, 0, radius);
            c.Fill(enamel, new SKPoint(-radius * .6f, -radius), new SKPoint(radius * .5f, radius), Tone.Hex("C83A26"), Tone.Hex("96203A"), Tone.Hex("5A1440"));
            // The wide iron goes under the narrow gold, which leaves 12 of iron on either side of
            // it.
            c.Line(enamel, iron, 40);
            c.Line(enamel, gold, 16);
            Sun(c, radius * .64f, gold, iron);
            // A step is 6 degrees, and every fifth mark is an hour: longer and thicker. The marks
            // begin at 442, just inside the iron rim, which ends at 450.
            for (var minute = 0; minute < 60; minute++)
                c.Move(0, 0, () => c.Trace($"0,{-radius * .94f}! 0,{-radius * (minute % 5 == 0 ? .88f : .91f)}!", gold,
                    minute % 5 == 0 ? 10 : 4), turn: minute * 6);
            // Index 0 stands at the top and each hour turns 30 degrees clockwise, so III comes to
            // lie at 90. The canvas turns with it, which keeps the feet of the numerals towards
            // the middle.
            for (var hour = 0; hour < 12; hour++)
                c.Move(0, 0, () => c.Text(_hours[hour], 0, -radius * .71f, new TextStyle(Weight.Black, 74, 0, .8f), gold, Align.Center), turn: hour * 30);
            // Turns count clockwise from the top: the short, thick hand at -64 points just short
            // of X, the long one at 38 just past I.
            foreach (var (turn, reach, wide) in new[] { (-64f, .64f, 15f), (38, .88f, 10) })
                c.Move(0, 0, () =>
                {
                    using var hand = Curve.Poly(-wide, 60, wide, 60, wide * .7f, -radius * reach * .8f, 0, -radius * reach, -wide * .7f, -radius * reach * .8f);
                    c.Fill(hand, iron);
                }, turn: turn);
        });
    }

    /// <summary>Its glass is cut into rays, every other one darker.</summary>
    static void Sun(SKCanvas c, float radius, SKColor gold, SKColor iron)
    {
        // Sixteen rays stand 22.5 degrees apart, and each is about 11.4 wide (a tenth of the
        // radius to either side), so dark and light get equal shares. Their outer corners stick
        // out a little beyond the glass, and Inside cuts them off.
        const int rays = 16;
        using var glass = Geo.Disc(0, 0, radius);
        c.Fill(glass, new SKPoint(-radius * .6f, -radius), new SKPoint(radius * .5f, radius), Tone.Hex("FFD850"), Tone.Hex("FFB02E"), Tone.Hex("F07A24"));
        c.Inside(glass, () =>
        {
            for (var i = 0; i < rays; i++)
                c.Move(0, 0, () =>
                {
                    using var ray = Curve.Poly(0, 0, -radius * .1f, -radius, radius * .1f, -radius);
                    c.Fill(ray, Tone.Hex("F08A1E").Fade(.8f));
                }, turn: i * 360f / rays);
        });
        c.Line(glass, iron, 22);
        c.Line(glass, gold, 10);
    }

    static readonly string[] _hours = ["XII", "I", "II", "III", "IV", "V", "VI", "VII", "VIII", "IX", "X", "XI"];

    /// <summary>
    /// Cogs.Draw hands the toothed outline to the first painter; the second adds spokes and jewel.
    /// Both measure from the wheel's own middle in shares of the radius, while shadow and hole edge
    /// have fixed sizes and weigh more on a small wheel.
    /// </summary>
    static void Wheel(SKCanvas c, float x, float y, float radius, int teeth, string light, string dark, float turn) =>
        c.Move(x, y, () => Cogs.Draw(radius, teeth, wheel =>
    {
        using var hole = Geo.Disc(0, 0, radius * .56f);
        // Op gives null when it fails. The throw then stops the drawing, instead of letting a
        // wheel through that has no ring.
        using var ring = wheel.Op(hole, SKPathOp.Difference) ?? throw new InvalidOperationException("a wheel without a hole");
        c.Throw(ring, -14, 24, Tone.Hex("8A4A4A"), 9);
        Turned(c, ring, Tone.Hex(light), Tone.Hex(dark));
        c.Line(ring, Tone.Hex("FFE0A0").Fade(.7f), radius * .014f);
        c.Line(hole, Tone.Hex(dark), 10);
        using var groove = Geo.Disc(0, 0, radius * .78f);
        c.Line(groove, Tone.Hex(dark).Fade(.5f), radius * .03f);
        // One rivet for each tooth, at .68 of the radius: between the hole at .56 and the groove
        // at .78.
        for (var i = 0; i < teeth; i++)
            c.Move(0, 0, () =>
            {
                using var rivet = Geo.Disc(0, -radius * .68f, radius * .034f);
                c.Fill(rivet, Tone.Hex(light).Mix(Tone.White, .5f), Tone.Hex(dark));
            }, turn: i * 360f / teeth);
    }, () =>
    {
        for (var i = 0; i < 5; i++)
            c.Move(0, 0, () =>
            {
                // A spoke ends at .57, a hundredth beyond the hole's edge, so no gap shows where
                // it meets the ring.
                using var spoke = Curve.Poly(-radius * .06f, 0, radius * .06f, 0, radius * .09f, -radius * .57f, -radius * .09f, -radius * .57f);
                c.Fill(spoke, Tone.Hex(light), Tone.Hex(dark));
                c.Line(spoke, Tone.Hex("FFE0A0").Fade(.6f), radius * .01f);
            }, turn: i * 72);
        Jewel(c, radius * .17f);
    }), turn: turn);

    /// <summary>Brass from the lathe: light lies on it in rays round its middle.</summary>
    static void Turned(SKCanvas c, SKPath ring, SKColor light, SKColor dark)
    {
        var (shine, shade) = (light.Mix(Tone.Hex("FFF0B8"), .75f), light.Mix(dark, .6f));
        // Thirteen tones make twelve steps of 30 degrees. The first and last are the same, or a
        // seam would show where the sweep closes; the two shades in a row keep it dark from 180 to
        // 210.
        using var rays = SKShader.CreateSweepGradient(default, [light, shine, light, shade, light, shine, shade, shade, light, shine, light, shade, light]);
        using var brass = new SKPaint { Shader = rays, IsAntialias = true };
        c.DrawPath(ring, brass);
    }

    /// <summary>An emerald closes the axle, and three screws hold it.</summary>
    static void Jewel(SKCanvas c, float radius)
    {
        foreach (var (share, high, low) in new[] { (1.3f, "FFE8A0", "8A4A2A"), (1, "B8702E", "FFE08A") })
        {
            using var disc = Geo.Disc(0, 0, radius * share);
            c.Fill(disc, Tone.Hex(high), Tone.Hex(low));
        }
        // Facet 3, at the upper left before the wheel turns, is nearly pure light (.4 / 3.4 =
        // .12), and facet 0 is fully dark (1). Corner 6 falls on corner 0 and closes the ring.
        for (var i = 0; i < 6; i++)
        {
            using var facet = Geo.Poly(0, Corner(i, .3f), Corner(i, .76f), Corner(i + 1, .76f), Corner(i + 1, .3f));
            c.Fill(facet, Tone.Hex("8AFFDC").Mix(Tone.Hex("0A5A5A"), MathF.Abs(i - 3.4f) / 3.4f));
        }
        // The table reaches .4 and the facets begin at .3, so it has to come last to cover their
        // inner ends.
        using (var table = Geo.Poly(0, [.. Enumerable.Range(0, 6).Select(i => Corner(i, .4f))])) c.Fill(table, Tone.Hex("5AE8C0"), Tone.Hex("0E8A7A"));
        for (var i = 0; i < 3; i++)
            c.Move(0, 0, () =>
            {
                c.Spot(0, -radius * 1.12f, radius * .15f, radius * .15f, Tone.Hex("FFE0A0"), .9f);
                c.Trace($"{-radius * .12f},{-radius * 1.12f}! {radius * .12f},{-radius * 1.12f}!", Tone.Hex("5A2430"), radius * .05f);
            }, turn: 40 + i * 120);

        // Corner 0 lies to the right, and the others follow clockwise in steps of 60 degrees,
        // since y grows downwards.
        SKPoint Corner(int i, float share) => new(radius * share * MathF.Cos(i * MathF.PI / 3), radius * share * MathF.Sin(i * MathF.PI / 3));
    }

    /// <summary>The wheel before him throws the evening back on his apron.</summary>
    public override void Upon(SKCanvas c) => c.Glow(400, 1290, 330, Tone.Hex("FFE0A0").Fade(.75f));

    /// <summary>
    /// The shadow's points count from the face and fit a zoom of .96; dividing by that keeps it in
    /// place on the head at other zooms.
    /// </summary>
    public override void Before(SKCanvas c)
    {
        // the visor lies on his hair, and throws its shadow there
        using (var shadow = Curve.Closed($"-186,-58! -138,-96 -83,-125 -18,-146 42,-159 98,-166! 44,-138 -12,-122 -72,-98 -126,-66 -170,-34"))
            c.Move(Face.X, Face.Y, () => c.Layer(SKBlendMode.Multiply, () => c.Fill(shadow, Tone.Hex("5A68B4").Fade(.8f)), 1.4f), Card.Zoom / .96f);
        Near(c, () => Wheel(c, 1000, 1400, 300, 13, "FFB04A", "6A2430", 8), 4);
    }
}
