using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A wave as high as a house curls over the ship, and the evening sun shines through it.</summary>
sealed class WaveGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    public override GloryLight Light { get; } = new(Tone.Hex("FFC070"), Tone.Hex("6A4AA8"), new(.8f, -.55f));
    public override Statue Statue(Suit suit) => new AnchorStatue(suit);
    public override Statue Blow(Suit suit) => new LungingStatue(new AnchorStatue(suit, true), Lunge.Of(Card.Hero)!);
    public override int Dust => 0;
    public override float Brush => 24;
    public override (float X, float Y, float Size)[] Gleams => [(884, 826, 42)];

    /// <summary>The edge that falls: from behind his back up, and over his head to its tip.</summary>
    const string Lip = "250,560 236,420 262,290 340,180 460,112 600,104 730,150 830,250";

    public override void Behind(SKCanvas c)
    {
        Sky(c, "E8605A", "FF9A5A", "FFD08A", "FFE8B0");
        Disc(c, 700, 400, 200, Tone.Hex("FFF4C0"), Tone.Hex("FFA050"));
        foreach (var (x, y, w) in new[] { (820f, 330f, 260f), (600, 560, 340), (930, 620, 200) })
            Mass(c, $"{x - w},{y} {x - w * .4f},{y - 26} {x},{y - 10} {x + w * .5f},{y - 34} {x + w},{y} {x + w * .3f},{y + 14} {x - w * .4f},{y + 10}",
                "FFF0D0", "FFB880");
        using (var wave = Curve.Closed($@"-60,1400! -60,-60! 300,-70 600,-40 780,70 836,256! 730,150 600,104 460,112 340,180 262,290 236,420 250,560 340,740
            560,900 1020,1000! 1020,1400!"))
            c.Fill(wave, new SKPoint(700, 40), new SKPoint(200, 1200), Tone.Hex("BFF4D8"), Tone.Hex("4CCAC4"), Tone.Hex("1E8CB8"), Tone.Hex("1C4C98"),
                Tone.Hex("142A66"));
        Swell(c);
        Foam(c, Lip, 15, 62, 84);
        Spray(c);
    }

    /// <summary>The water rises in long lines from the foot of the wave to its edge.</summary>
    static void Swell(SKCanvas c)
    {
        SKPoint[] near = Curve.Points("1020,1010 560,915 340,755 236,580 216,420 244,282 328,166 456,92 600,82"),
            far = Curve.Points("1020,1330 560,1290 150,1130 -70,840 -110,480 -60,160 80,-40 300,-120 540,-90");
        for (var i = 0; i < 11; i++)
        {
            var at = near.Zip(far, (a, b) => Curve.Mix(a, b, MathF.Pow(i / 10f, .9f))).ToArray();
            var line = new Ribbon(at, Ribbon.Widths(1, 5 + i % 3 * 5, 9 + i % 2 * 7, 5, 1));
            using var shape = line.Slice(.05f * (i % 4), 1 - .07f * (i % 3), _ => -1, _ => 1);
            c.Fill(shape, at[0], at[^1], Tone.Hex("1E5AA8").Fade(.6f), Tone.Hex(i % 2 == 0 ? "8AE4E4" : "1A6CAC").Fade(.55f), Tone.Hex("E4FFF0").Fade(.7f));
        }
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
                Add(from, 0);
                Add(from + .5f / claws, length * .45f * grow);
                Add(from + (.6f * length + 24) / way.Length, length * grow, "!");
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
