using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Before the heavy curtain of her theatre, in one round light.</summary>
sealed class CurtainGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    public override GloryLight Light { get; } = new(Tone.Hex("FFD890"), Tone.Hex("6A58D8"), new(-.8f, -.6f));
    public override Statue Statue(Suit suit) => new FanStatue(suit);
    public override int Dust => 8;
    public override float Brush => 90;
    public override Flurry Flurry => new(Face, Flurry.Petal,
        ("F04A62", "7A1238"), ("FF8A90", "B02A48"));
    public override float Halo => .16f;
    public override (float X, float Y, float Size)[] Gleams => [(594, 548, 34)];

    public override void Behind(SKCanvas c)
    {
        Sky(c, "140A3A", "3A2A8A", "140A3A");
        for (var i = 0; i < 8; i++)
        {
            var x = i * 140f - 60;
            using var fold = Curve.Closed($"{x},-40! {x + 92},-40! {x + 74},500 {x + 110},1400! {x - 20},1400! {x + 20},500!");
            c.Fill(fold, new SKPoint(x - 10, 0), new SKPoint(x + 110, 0), Tone.Hex("0E0830"), Tone.Hex("5A4AC8"), Tone.Hex("2A1E7A"), Tone.Hex("0E0830"));
        }
        // the lamp draws its round on the folds
        c.Layer(SKBlendMode.Screen, () =>
        {
            using var round = Curve.Oval(450, 520, 430, 500);
            c.Fill(round, new SKPoint(200, 100), new SKPoint(700, 1080), Tone.Hex("FFD8A0").Fade(.5f), Tone.Hex("C86AD8").Fade(.3f));
        }, 5);
        // chandeliers shine far behind
        c.Layer(SKBlendMode.Screen, () =>
        {
            for (var i = 0; i < 30; i++)
            {
                var (x, y, r) = (Dice.Next(Width), 200 + Dice.Next(760), 10 + 34 * MathF.Pow(Dice.NextSingle(), 2));
                c.Spot(x, y, r, r, Tone.Hex(i % 3 == 0 ? "FF9AB0" : "FFD27A").Fade(.2f + .3f * Dice.NextSingle()), .82f);
            }
        });
        Floor(c);
        for (var i = 0; i < 5; i++) Swag(c, i * 240, 150 + 26 * (i & 1));
        Beams(c, new(-120, -160), Tone.Hex("FFE6B0").Fade(.34f), (-31, 17), (-52, 6));
    }

    /// <summary>Boards on which the light lies in a round, with the curtain's gold hem along them.</summary>
    static void Floor(SKCanvas c)
    {
        const float top = 1090;
        Mass(c, $"-40,{top}! 1000,{top}! 1000,1400! -40,1400!", "3A1848", "120624");
        for (var i = -9; i <= 9; i++) c.Trace($"{480 + i * 62},{top}! {480 + i * 150},1400!", Tone.Hex("0E0420").Fade(.7f), 4);
        c.Layer(SKBlendMode.Screen, () =>
        {
            using var round = Curve.Oval(470, 1230, 500, 112);
            c.Fill(round, Tone.Hex("FFC88A").Fade(.6f), Tone.Hex("FF8A6A").Fade(.5f));
        }, 7);
        c.Spot(400, 1270, 380, 60, Tone.Hex("1A0828").Fade(.6f), .3f);
        c.Trace($"-40,{top - 26}! 1000,{top - 26}!", Tone.Hex("E8A84A"), 12);
        for (var x = -20; x < Width + 20; x += 13) c.Trace($"{x},{top - 22}! {x},{top + 4}!", Tone.Hex(x % 2 == 0 ? "FFD27A" : "A8682A"), 6);
    }

    /// <summary>Velvet gathered at both its ends, with a gold fringe.</summary>
    static void Swag(SKCanvas c, float x, float low)
    {
        using var swag = Curve.Closed($"{x - 136},-40! {x + 136},-40! {x + 118},{low * .45f} {x},{low} {x - 118},{low * .45f}");
        c.Line(swag, Tone.Hex("C8842E"), 26);
        c.Line(swag, Tone.Hex("FFD88A"), 10);
        c.Fill(swag, new SKPoint(x - 60, -40), new SKPoint(x + 40, low), Tone.Hex("1A0E50"), Tone.Hex("6A52D8"), Tone.Hex("2A1A78"));
        for (var fold = 1; fold < 4; fold++)
            c.Trace($"{x - 126},-40 {x - 70},{low * fold * .2f} {x},{low * fold * .25f} {x + 70},{low * fold * .2f} {x + 126},-40",
                Tone.Hex("140A3E").Fade(.7f), 7);
    }

    public override void Before(SKCanvas c)
    {
        // roses are thrown to her
        foreach (var (x, y, size, turn) in new[] { (60f, 1060f, 30f, 20f), (70, 620, 24, 130), (900, 250, 30, 60), (846, 160, 22, 200),
            (760, 850, 26, 300) }) Petal(c, x, y, size, turn);
        Near(c, () =>
        {
            foreach (var (x, y, size, turn) in new[] { (930f, 880f, 70f, 30f), (36, 900, 64, 60) }) Petal(c, x, y, size, turn);
        }, 5);
    }

    /// <summary>A petal of a rose, curled at its edge.</summary>
    static void Petal(SKCanvas c, float x, float y, float size, float turn) => c.Move(x, y, () =>
    {
        using var petal = Curve.Closed($"0,1! -.36,.42 -.52,-.3 -.34,-.84 0,-.7 .34,-.88 .54,-.3 .38,.42");
        c.Fill(petal, Tone.Hex("FFC8CC"), Tone.Hex("F04A62"), Tone.Hex("9A1238"));
        using var fold = Curve.Closed($"0,1! -.36,.42 -.52,-.3 -.34,-.84! -.22,-.3 -.12,.3");
        c.Fill(fold, Tone.Hex("FFE4E0").Fade(.8f), Tone.Hex("C82848").Fade(.5f));
    }, size, turn);
}
