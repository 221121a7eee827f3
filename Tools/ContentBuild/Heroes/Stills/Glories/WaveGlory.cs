using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A wave as high as a house curls over the ship, and the evening sun shines through it.</summary>
sealed class WaveGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    public override GloryLight Light { get; } = new(Tone.Hex("FFC070"), Tone.Hex("6A4AA8"), new(.8f, -.55f)) { Rim = 1.2f };
    public override Statue Statue(Suit suit) => new AnchorStatue(suit, AnchorPose.Salute);
    public override Statue OnCard(Suit suit) => new AnchorStatue(suit, AnchorPose.Hurl);
    public override Statue Blow(Suit suit) => new LungingStatue(new AnchorStatue(suit, AnchorPose.Haul), Lunge.Of(Card.Hero)!);
    public override int Dust => 0;
    public override float Brush => 24;

    /// <summary>The edge that falls: from behind his back up, and over his head to its tip.</summary>
    const string Lip = "250,560 236,420 262,290 340,180 460,112 600,104 730,150 830,250";

    public override void Behind(SKCanvas c)
    {
        Sky(c, "E8605A", "FF9A5A", "FFD08A", "FFE8B0");
        Disc(c, 700, 400, 200, Tone.Hex("FFF4C0"), Tone.Hex("FFA050"));
        foreach (var (x, y, w) in new[] { (800f, 330f, 240f), (880, 366, 170), (600, 560, 300), (900, 600, 220), (800, 640, 260) })
            c.Stroke($"{x - w},{y + 8} {x},{y - 12} {x + w},{y + 4}", w * .16f, Tone.Hex("FFF0D0").Fade(.75f), .6f, 0);
        using (var wave = Curve.Closed($@"-60,1400! -60,-60! 300,-70 600,-40 780,70 836,256! 730,150 600,104 460,112 340,180 262,290 236,420 250,560 340,740
            560,900 1020,1000! 1020,1400!"))
            c.Fill(wave, new SKPoint(700, 40), new SKPoint(200, 1200), Tone.Hex("BFF4D8"), Tone.Hex("4CCAC4"), Tone.Hex("1E8CB8"), Tone.Hex("1C4C98"),
                Tone.Hex("142A66"));
        Swell(c);
        Foam(c, Lip, 13, 62, 120);
        Spray(c);
    }

    /// <summary>The water rises in a few great tongues. Where it is thin, towards its edge, the sun shines through.</summary>
    static void Swell(SKCanvas c)
    {
        c.Stroke($"-150,1100 -120,640 10,270 240,70 560,-30", 170, Tone.Hex("2A96C4").Fade(.8f), .45f, 0);
        c.Stroke($"150,1330 -10,960 0,600 130,320 350,120", 150, Tone.Hex("154E98").Fade(.8f), .4f, 0);
        c.Stroke($"330,1230 110,960 60,680 120,420 270,210", 100, Tone.Hex("3CC0C8"), .55f, 0);
        c.Stroke($"620,1140 330,980 180,760 160,520 230,310", 84, Tone.Hex("9CF0DC"), .6f, 0);
        c.Stroke($"900,1060 560,960 330,800 240,620", 46, Tone.Hex("E8FFF0"), .6f, 0);
    }

    /// <summary>Water that is torn into claws, which hang over in the way it runs.</summary>
    /// <param name="edge">they reach to its right</param>
    /// <param name="thick">of the white behind them;  reach: of the longest claw</param>
    void Foam(SKCanvas c, string edge, int claws, float thick, float reach)
    {
        var way = new Ribbon(Curve.Points(edge), _ => 1);
        (float Long, float Deep)[] torn = [.. Enumerable.Range(0, claws).Select(_ => (.35f + .65f * Dice.NextSingle(), .6f + .6f * Dice.NextSingle()))];
        foreach (var (grow, light, dark) in new[] { (1.3f, "5AB4D0", "3A84C0"), (1f, "FFFFFF", "D8F2F4") })
        {
            var line = new List<string>();
            for (var i = 0; i < claws; i++)
            {
                var (from, length) = (i / (float)claws, reach * torn[i].Long * Swell(i));
                // it bends over to a point, and the next one grows out of its hollow
                Add(from, 0, "!");
                Add(from + .3f / claws, length * .62f * grow);
                Add(from + 1.05f / claws, length * grow, "!");
                Add(from + .8f / claws, length * .4f * grow);
            }
            for (var i = claws - 1; i >= 0; i--) Add((i + .5f) / claws, -thick * torn[i].Deep * grow * Swell(i));
            using var foam = Curve.Closed(string.Join(' ', line));
            c.Fill(foam, Tone.Hex(light), Tone.Hex(dark));

            void Add(float at, float aside, string corner = "")
            {
                var p = way.Beside(MathF.Min(1, at), aside);
                line.Add(FormattableString.Invariant($"{p.X:0.#},{p.Y:0.#}{corner}"));
            }
        }

        float Swell(int i) => MathF.Sin(MathF.PI * (.15f + .72f * i / claws));
    }

    /// <summary>The gale tears drops off the edge, all of them the same way.</summary>
    void Spray(SKCanvas c)
    {
        for (var i = 0; i < 46; i++)
        {
            var (x, y, size) = (360 + Dice.Next(600), Dice.Next(350) - 20, MathF.Pow(Dice.NextSingle(), 2));
            var length = 26 + 110 * size;
            c.Stroke($"{x},{y} {x - length * .5f},{y - length * .2f} {x - length},{y - length * .32f}", 3 + 8 * size, Tone.Hex("FFFDF0").Fade(.9f), .2f, .02f);
        }
    }
}
