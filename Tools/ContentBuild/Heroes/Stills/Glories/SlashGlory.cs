/*
 * Paints a night street torn open by fire, and the cuts of a claw in its stones. Behind lays down
 * sky, tears, a burst of flame, smoke, houses and embers, each over the one before. Under adds the
 * ground with its glowing cuts, and Upon and Before add light and sparks. The spot where the claw
 * strikes, near 420,1212, stands as plain numbers in those three and in Gleams, so they have to be
 * changed together.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Three strokes of a claw have torn the dark open, and fire shines through.</summary>
sealed class SlashGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    public override GloryLight Light { get; } = new(Tone.Hex("FFA05A"), Tone.Hex("7A3CA8"), new(.8f, -.6f));
    public override Statue Statue(Suit suit) => new ClawStatue(suit);
    public override Flurry Flurry => new(new(480, 560), Flurry.Shard, ("FF9A4A", "8A1A38"), ("FFC86A", "C83A2A")) { Glow = .5f };
    public override Statue Blow(Suit suit) => new ClawStatue(suit, true);
    public override float Brush => -52;
    public override (float X, float Y, float Size)[] Gleams => [(410, 1212, 44)];

    /// <summary>Where it shines brightest between the houses.</summary>
    static readonly SKPoint _fire = new(500, 900);

    public override void Behind(SKCanvas c)
    {
        Sky(c, "0C0A30", "2A1048", "120828");
        c.Glow(700, 500, 700, Tone.Hex("8A1E5A").Fade(.5f));
        foreach (var (x, wide, tilt) in new[] { (-330f, 80f, -5f), (-30, 130, 0), (290, 96, 4) })
            c.Move(480 + x, 560, () =>
            {
                using var glow = Curve.Closed($"{-wide * 1.3f},0 0,-830! {wide * 1.3f},-40 0,850!");
                c.Layer(SKBlendMode.Screen, () => c.Fill(glow, Tone.Hex("FF4A2A").Fade(.8f)), 44);
                using var tear = Curve.Closed($"{-wide},0 0,-740! {wide},-40 0,760!");
                c.Fill(tear, Tone.Hex("FFB03A"), Tone.Hex("FFE89A"), Tone.Hex("FFFBE0"), Tone.Hex("FFD86A"), Tone.Hex("FF8A3A"));
            }, turn: 38 + tilt);
        Sun(c);
        Puffs(c, "0E0828", "2E1450", "8A2E5A", (40, 1010, 130), (190, 1120, 150), (-10, 1200, 160), (900, 880, 120), (990, 1010, 150), (820, 1120, 110),
            (930, 1230, 170));
        // the old houses of the street stand in its light
        new BrickHouse([new(-60, 1300), new(330, 1110), new(-60, 330), new(330, 700)], _fire, 13, 38).Draw(c, 3, 4);
        new BrickHouse([new(700, 1110), new(1040, 1300), new(700, 700), new(1040, 380)], _fire, 11, 38).Draw(c, 3, 4);
        for (var i = 0; i < 90; i++)
        {
            var (along, across) = (Dice.NextSingle() * 1500 - 750, (Dice.NextSingle() - .5f) * 900);
            // Along and across are turned by the tears' 38 degrees, whose sine is .616 and cosine
            // .788: along 100 and across 0 give 418.4,638.8. Another slant needs new numbers here
            // as well as in the turns of tears and embers.
            var at = new SKPoint(480 - along * .616f + across * .788f, 560 + along * .788f + across * .616f);
            c.Move(at.X, at.Y, () =>
            {
                using var ember = Curve.Poly(0, -1, .2f, 0, 0, 1, -.2f, 0);
                c.Fill(ember, Tone.Hex(i % 3 == 0 ? "FFF0B0" : "FF8A4A").Fade(.85f));
            }, 8 + Dice.Next(26), 38 + Dice.Next(24) - 12);
        }
        // Multiplying by white changes nothing, so the picture stays as it is round Face and
        // darkens to violet further out.
        c.Wash(SKBlendMode.Multiply, Face, 1000, Tone.White, Tone.White, Tone.Hex("9A6AA8"));
    }

    /// <summary>Behind her head the fire has burst out, in tongues that all turn one way.</summary>
    static void Sun(SKCanvas c) => c.Move(400, 350, () =>
    {
        c.Layer(SKBlendMode.Screen, () => c.Glow(0, 0, 620, Tone.Hex("FF5A2A")));
        foreach (var (size, outer, inner) in new[] { (1f, "E83A2A", "FF7A2A"), (.87f, "FF9A2A", "FFC04A"), (.74f, "FFD45A", "FFF4B0") })
            for (var i = 0; i < 15; i++)
                c.Move(0, 0, () =>
                {
                    // The tips reach 440, 476 and 512 by turns. The 15 tongues divide by 3, so
                    // this pattern closes where the circle does, after 15 * 24 = 360 degrees.
                    using var tongue = Curve.Closed($"0,0! -120,-290 -70,-360 30,-{440 + i % 3 * 36}! 10,-370 60,-330 90,-280");
                    c.Fill(tongue, new SKPoint(0, -470), new SKPoint(0, -240), Tone.Hex(outer), Tone.Hex(inner));
                }, size, i * 24);
    });

    /// <summary>The claw has been drawn through the stone of the street, which still glows there.</summary>
    public override void Under(SKCanvas c, SKImage figure)
    {
        c.Wash(SKBlendMode.SrcOver, new SKPoint(0, 1050), new SKPoint(20, 1344), Tone.Hex("5A2A60").Fade(0), Tone.Hex("5A2A60"), Tone.Hex("1E0E38"));
        // DstOut wipes away what is already drawn, fully at 1060 and not at all at 1130. The
        // street needs this layer of its own, or the wipe would go through to the picture below.
        c.Layer(SKBlendMode.SrcOver, () =>
        {
            // The street's random source starts from the card's seed, so it takes no rolls from
            // Dice.
            new BrokenStreet(new(420, 1212), new Random(Card.Seed)).Draw(c);
            // further off it is lost in the smoke
            c.Wash(SKBlendMode.DstOut, new SKPoint(0, 1060), new SKPoint(0, 1130), SKColors.White, SKColors.White.Fade(0));
        });
        foreach (var (x, y, wide) in new[] { (306f, 1080f, 13f), (330, 1150, 18), (420, 1212, 22) })
        {
            // The same cut is drawn three times, from a wide glow to a narrow bright core. Its
            // points are repeated in all three calls and must stay equal.
            c.Layer(SKBlendMode.Screen, () => c.Stroke($"{x},{y} {x - 190},{y + 74} {x - 420},{y + 190}", wide * 3, Tone.Hex("FF5A2A"), .3f, .2f), 16);
            c.Stroke($"{x},{y} {x - 190},{y + 74} {x - 420},{y + 190}", wide, Tone.Hex("FF9A3A"), .3f, .2f);
            c.Stroke($"{x},{y} {x - 190},{y + 74} {x - 420},{y + 190}", wide * .5f, Tone.Hex("FFF4B8"), .3f, .2f);
        }
    }

    /// <summary>The sparks light her claw and her legs from below.</summary>
    public override void Upon(SKCanvas c) => c.Glow(420, 1212, 640, Tone.Hex("FFD090").Fade(.9f));

    public override void Before(SKCanvas c)
    {
        Sparks(c, new(410, 1212));
        Splinters(c, "FF7A4A", "6A1038", (24, 900, 90, 60), (40, 330, 70, 110));
    }

    /// <summary>A claw tears them out of the ground; the further they have come, the shorter they are.</summary>
    void Sparks(SKCanvas c, SKPoint from)
    {
        c.Layer(SKBlendMode.Screen, () => c.Glow(from.X, from.Y, 230, Tone.Hex("FF7A2A").Fade(.9f)));
        for (var i = 0; i < 46; i++)
        {
            // Angles from -185 to 5 degrees fan out upward, as y grows downward. The power of 1.5
            // gathers the sparks near the claw, within a range of 26 to 196.
            var (turn, far) = (Dice.NextSingle() * 190 - 185, 26 + 170 * MathF.Pow(Dice.NextSingle(), 1.5f));
            var (sin, cos) = MathF.SinCos(turn * MathF.PI / 180);
            // A spark is 70 - .3 * far long: about 62 at 26 and 11 at 196. Past 233 that would
            // turn negative, so a longer reach needs a smaller factor here.
            var (at, end) = (from + new SKPoint(cos, sin).Times(far), from + new SKPoint(cos, sin).Times(far + 70 - .3f * far));
            c.Stroke($"{at.X},{at.Y} {end.X},{end.Y}", 2.4f + 4 * Dice.NextSingle(),
                Tone.Hex(i % 3 == 0 ? "FFFBE0" : i % 3 == 1 ? "FFC84A" : "FF7A2A"), .8f, 0);
        }
    }
}
