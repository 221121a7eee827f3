using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Deep in the water: the evening sun falls from far above, and red fish circle round her.</summary>
sealed class DepthGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    public override GloryLight Light { get; } = new(Tone.Hex("FFE9B8"), Tone.Hex("6A7CE0"), new(.5f, -.87f));
    public override Statue Statue(Suit suit) => new ShearsStatue(suit);
    public override Statue OnCard(Suit suit) => new ShearsStatue(suit, true);
    public override Flurry Flurry => new(Face, Flurry.Drop, ("D8F8FF", "4A8AE0")) { Size = 40, Twist = 90 };
    public override int Dust => 12;
    public override float Brush => 88;
    public override float Halo => .2f;

    public override void Behind(SKCanvas c)
    {
        Sky(c, "A8F0E8", "5AC8E0", "2A82CC", "1C4CA0", "141C62");
        c.Glow(760, -80, 900, Tone.Hex("FFF2C0"));
        // the surface, from below
        for (var i = 0; i < 40; i++)
        {
            var (x, y) = (Dice.Next(Width), MathF.Pow(Dice.NextSingle(), 1.8f) * 130);
            c.Stroke($"{x - 90},{y} {x},{y + 14} {x + 90},{y - 4}", 9 - y * .03f, Tone.Hex("FFF6D8").Fade(.6f), .5f, .02f);
        }
        Beams(c, new(820, -260), Tone.Hex("FFF2C8").Fade(.6f), (14, 12), (34, 7), (-3, 5));
        Reef(c, $"-40,1400! -40,1180 60,1160 160,1230 250,1260 350,1310 400,1400!", "2A4AA8", "12184E");
        Reef(c, $"1000,1400! 1000,1140 930,1180 880,1240 790,1280 740,1330 680,1400!", "2444A0", "12184E");
        Fish(c, 180, 220, 70, 150);
    }

    static void Reef(SKCanvas c, FormattableString outline, string top, string bottom)
    {
        Mass(c, outline, top, bottom);
        using var edge = Curve.Closed(outline);
        c.Crescent(edge, new(7, 12), Tone.Hex("7AB8E8").Fade(.45f));
    }

    /// <summary>A carp that bends as it swims to the left: a dark back, a light belly, and fins like silk.</summary>
    static void Fish(SKCanvas c, float x, float y, float size, float turn, bool mirror = false) => c.Move(x, y, () =>
    {
        var body = new Ribbon(Curve.Points("-1.02,.17 -.96,.13 -.55,-.04 0,-.1 .5,.06 .92,.42"), Ribbon.Widths(.01f, .09f, .22f, .27f, .17f, .06f));
        var (red, gold, clear) = (Tone.Hex("E8341E"), Tone.Hex("FFB45A"), Tone.Hex("FFF4DC"));
        foreach (var fan in new FormattableString[] { $".86,.34! 1.16,.22 1.6,.36! 1.44,.5 1.3,.58 1.36,.8 1.3,1.16! 1.02,.9 .84,.5!",
            $"-.4,-.2! -.2,-.52 .2,-.6 .5,-.4! .44,-.2 .3,-.12!", $"-.5,.14! -.56,.44 -.3,.74! -.16,.54 -.2,.32 -.24,.16!",
                $".2,.12! .3,.38 .56,.48! .54,.3 .46,.18!" })
        {
            using var silk = Curve.Closed(fan);
            c.Fill(silk, new SKPoint(-.4f, 0), new SKPoint(1.5f, .8f), gold.Fade(.9f), clear.Fade(.45f));
            c.Line(silk, red.Fade(.5f), .014f);
        }
        using var skin = body.Outline;
        c.Fill(skin, new SKPoint(.1f, -.36f), new SKPoint(-.1f, .3f), Tone.Hex("A81C1E"), red, Tone.Hex("FFE9D0"), Tone.White);
        c.Inside(skin, () =>
        {
            // bands of white lie over its back
            foreach (var (at, wide) in new[] { (-.34f, .13f), (.22f, .17f), (.66f, .1f) })
            {
                using var band = Curve.Closed($@"{at - wide},-.5! {at + wide},-.5! {at + wide * .8f},-.1 {at + wide * 1.2f},.02 {at + wide * .2f},-.02
                    {at - wide * .4f},.08 {at - wide * 1.1f},-.04");
                c.Fill(band, Tone.Hex("FFF0DC"));
            }
            c.Stroke($"-.62,-.2 -.54,0 -.64,.2", .03f, Tone.Hex("8A1828").Fade(.7f), .5f, .1f);
        });
        c.Line(skin, Tone.Hex("6A1030").Fade(.8f), .02f);
        c.Spot(-.8f, .02f, .05f, .05f, Tone.Hex("2A0A28"), .8f);
        c.Spot(-.815f, .005f, .016f, .016f, Tone.White, .6f);
    }, size, turn, mirror);

    public override void Before(SKCanvas c)
    {
        Beams(c, new(820, -260), Tone.Hex("FFF2C8").Fade(.2f), (20, 10), (38, 6));
        Fish(c, 796, 1056, 112, -40, true);
        Near(c, () => Fish(c, 900, 1410, 300, 20), 6);
    }
}
