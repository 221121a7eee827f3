using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery.Skyline;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Inside a breaking wave that is higher than the ship; the evening sun stands in its mouth.</summary>
sealed class WaveGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    public override GloryLight Light { get; } = new(Tone.Hex("FFC070"), Tone.Hex("6A4AA8"), new(.8f, -.55f)) { Rim = 1.2f, IsDeep = true };
    public override Statue Statue(Suit suit) => new AnchorStatue(suit, AnchorPose.Salute);
    public override Statue OnCard(Suit suit) => new AnchorStatue(suit, AnchorPose.Hurl);
    public override Statue Blow(Suit suit) => new LungingStatue(new AnchorStatue(suit, AnchorPose.Haul), Lunge.Of(Card.Hero)!);
    public override int Dust => 0;
    public override (float X, float Y, float Size)[] Gleams => [(918, 986, 34)];
    public override float Brush => 24;
    public override float Halo => .12f;

    /// <summary>The middle of the mouth, round which all water turns, and half its size.</summary>
    static readonly SKPoint _mouth = new(846, 620);
    const float Wide = 330, High = 390;

    /// <summary>The sun stands low beside him, and the wave throws its shade on his back.</summary>
    public override void Upon(SKCanvas c)
    {
        Shine(c, new(920, 420), new(-420, 1480), "FFE0A0", "101450");
        // the yellow of the sun would make brown skin look sallow
        c.Glow(Face.X, Face.Y + 40, 230, Tone.Hex("F0B4D8").Fade(.85f));
        // his cloak and his boot stay red in it
        c.Glow(150, 860, 330, Tone.Hex("FFB0A8").Fade(.8f));
        c.Glow(110, 1210, 250, Tone.Hex("FFD0D0").Fade(.9f));
        // the deck throws light back at his trousers and at the anchor
        c.Glow(330, 1000, 330, Tone.Hex("FFF0E4").Fade(.85f));
        c.Glow(680, 1160, 380, Tone.Hex("E4E8FF").Fade(.6f));
    }

    public override void Behind(SKCanvas c)
    {
        Sky(c, "E8505A", "FF8A52", "FFC070", "FFE2A0", "FFB070");
        Disc(c, 820, 560, 150, Tone.Hex("FFF6C8"), Tone.Hex("FFA850"), .9f);
        Puffs(c, "E0708A", "FFA07A", "FFF0C8", (620, 770, 50), (690, 780, 36), (760, 790, 30), (890, 780, 40), (940, 750, 50), (1000, 710, 70),
            (1030, 640, 50));
        Sea(c);
        var edge = string.Join(' ', Enumerable.Range(0, 7).Select(static i => On(-42 - 30 * i, 1 + i % 2 * .03f))
            .Select(static at => FormattableString.Invariant($"{at.X:0.#},{at.Y:0.#}")));
        using (var wave = Curve.Closed($"-60,1400! -60,-60! 1020,-60! {edge} 700,1120 1020,1180! 1020,1400!"))
            c.Inside(wave, () => Water(c));
        Thin(c);
        Foam(c);
        Break(c);
        Spray(c);
    }

    /// <summary>The sun shines through the wall where that is thin.</summary>
    static void Thin(SKCanvas c) => c.Layer(SKBlendMode.Screen, () =>
    {
        foreach (var (turn, far, wide, high, tone) in new[]
        {
            (-128f, 1.36f, 190f, 120f, "1CA890"), (-100, 1.3f, 210, 96, "2AC8A0"), (-72, 1.3f, 200, 90, "3AD8A0"),
            (-150, 1.3f, 130, 150, "128A88"), (-88, 1.2f, 170, 50, "A8F0B0"),
        })
        {
            var at = On(turn, far);
            c.Spot(at.X, at.Y, wide, high, Tone.Hex(tone).Fade(.75f), .05f);
        }
    }, 10);

    /// <summary>White water tumbles from the lip, with the sun behind it.</summary>
    static void Break(SKCanvas c)
    {
        var dice = new Random(8);
        List<(float, float, float)> heads = [];
        for (var turn = -206f; turn < -34; turn += 2.6f)
        {
            var at = On(turn, 1.07f + .07f * dice.NextSingle());
            heads.Add((at.X, at.Y, (12 + 16 * dice.NextSingle()) * (.6f + .6f * MathF.Sin((turn + 206) / 172 * MathF.PI))));
        }
        new Cumulus([Tone.Hex("3E9CC0"), Tone.Hex("9ADCE4"), Tone.Hex("FFE8CC"), Tone.White], new(.35f, .6f, .6f)) { Grain = .8f, Ends = 0 }
            .Draw(c, dice, [.. heads]);
    }

    /// <summary>A place round the mouth.</summary>
    /// <param name="turn">0 is its right, -90 above it</param>
    /// <param name="far">1 is its edge</param>
    static SKPoint On(float turn, float far)
    {
        var (sin, cos) = MathF.SinCos(turn * MathF.PI / 180);
        return _mouth + new SKPoint(cos * Wide * far, sin * High * far);
    }

    /// <summary>Far out the sun lies on it in pieces.</summary>
    void Sea(SKCanvas c)
    {
        Mass(c, $"300,800! 1020,800! 1020,1240! 300,1240!", "E87A6A", "24408A");
        for (var i = 0; i < 70; i++)
        {
            var down = MathF.Pow(Dice.NextSingle(), 1.6f);
            var (x, y, half) = (800 + (Dice.NextSingle() - .5f) * (130 + 420 * down), 806 + down * 330, 14 + 60 * down * Dice.NextSingle());
            c.Stroke($"{x - half},{y} {x},{y + 2 + 5 * down} {x + half},{y}", 3 + 9 * down, Tone.Hex(i % 3 == 0 ? "FFFBE0" : "FFC080").Fade(.85f), .5f, 0);
        }
    }

    /// <summary>The wall is thin at the mouth, where the sun shines through, and deep behind the hero. All its streaks run round.</summary>
    void Water(SKCanvas c)
    {
        c.Wash(SKBlendMode.SrcOver, _mouth, 1150, Tone.Hex("C8FFE0"), Tone.Hex("9AF0D4"), Tone.Hex("3CC4BC"), Tone.Hex("14809C"),
            Tone.Hex("0E4E84"), Tone.Hex("123A78"), Tone.Hex("0E2258"));
        for (var i = 0; i < 150; i++)
        {
            var far = 1.04f + 2.1f * MathF.Pow(i / 150f, 1.25f) + .05f * Dice.NextSingle();
            var (from, sweep) = (-300 + 230 * Dice.NextSingle(), 24 + 60 * Dice.NextSingle());
            var (a, b, d, e) = (On(from, far), On(from + sweep * .33f, far * 1.012f), On(from + sweep * .66f, far * 1.008f), On(from + sweep, far * .985f));
            var tone = (i % 3) switch { 0 => Tone.Hex("8AF0E0").Fade(.5f / far), 1 => Tone.Hex("0A3470").Fade(.42f), _ => Tone.Hex("E8FFF4").Fade(.42f / far) };
            c.Stroke($"{a.X},{a.Y} {b.X},{b.Y} {d.X},{d.Y} {e.X},{e.Y}", (i % 3 == 2 ? 5 : 13) * far * (.5f + Dice.NextSingle()), tone, .55f, 0);
        }
    }

    /// <summary>The lip breaks along the upper edge of the mouth: foam runs round with the water, and hangs over in thin fingers.</summary>
    static void Foam(SKCanvas c)
    {
        var dice = new Random(5);
        foreach (var (far, wide, tone) in new[] { (1.13f, 50f, "2E9CB8"), (1.1f, 40, "7CCCDC"), (1.06f, 32, "D0F2F6"), (1.03f, 20, "FFFFFF") })
            for (var turn = -214f; turn < -30; turn += 4)
            {
                var (at, sweep) = (far + .07f * (dice.NextSingle() - .5f), 12 + 16 * dice.NextSingle());
                Run(turn, sweep, at, at - .03f, 0, wide * Full(turn) * (.4f + .8f * dice.NextSingle()), Tone.Hex(tone), .35f);
            }
        for (var turn = -204f; turn < -30; turn += 3.4f)
        {
            var (reach, wide) = ((.04f + .2f * MathF.Pow(dice.NextSingle(), 2)) * Full(turn), (7 + 12 * dice.NextSingle()) * Full(turn));
            Run(turn + .8f, 9, 1.035f, 1 - reach, 130 * reach, wide, Tone.Hex("7CCCDC"), .1f);
            Run(turn, 9, 1.035f, 1 - reach, 130 * reach, wide * .8f, Tone.Hex("FBFFFF"), .1f);
            var drop = On(turn + 11, 1 - reach * 1.25f) + new SKPoint(0, 190 * reach);
            c.Spot(drop.X, drop.Y, wide * .3f, wide * .34f, Tone.Hex("F4FDFF"), .8f);
        }

        // it is heaviest above
        static float Full(float turn) => .35f + .75f * MathF.Sin((turn + 214) / 190 * MathF.PI);

        void Run(float turn, float sweep, float from, float to, float falls, float wide, SKColor tone, float peak)
        {
            var (a, b, d) = (On(turn, from), On(turn + sweep * .5f, (from * 2 + to) / 3), On(turn + sweep, to));
            c.Stroke($"{a.X},{a.Y} {b.X},{b.Y + falls * .2f} {d.X},{d.Y + falls}", wide, tone, peak, .12f);
        }
    }

    /// <summary>The gale tears drops off the lip.</summary>
    void Spray(SKCanvas c)
    {
        for (var i = 0; i < 90; i++)
        {
            var (turn, off, size) = (-200 + 180 * Dice.NextSingle(), MathF.Pow(Dice.NextSingle(), 2), MathF.Pow(Dice.NextSingle(), 3));
            Drop(c, On(turn, 1 - .34f * off) + new SKPoint(0, 30 * off), On(turn - 20, 1.1f), 4 + 11 * size);
        }
    }

    /// <summary>The anchor's shadow lies on the deck.</summary>
    public override void Under(SKCanvas c, SKImage figure) => c.Spot(650, 1290, 300, 36, Tone.Hex("1E0E20"), .8f);

    /// <summary>One that flies away from a place, and trails a tail of water.</summary>
    static void Drop(SKCanvas c, SKPoint at, SKPoint from, float size)
    {
        var end = at + (from - at).Unit().Times(size * 4);
        using var tail = new Ribbon([at, end], t => size * .42f * (1 - t)).Outline;
        c.Fill(tail, at, end, Tone.Hex("D8F4FA"), Tone.Hex("D8F4FA").Fade(0));
        c.Spot(at.X, at.Y, size * .5f, size * .5f, Tone.White, .8f);
    }
}
