using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Before the heavy curtain of her theatre, in one round light.</summary>
sealed class CurtainGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    public override GloryLight Light { get; } = new(Tone.Hex("FFD890"), Tone.Hex("6A58D8"), new(-.8f, -.6f));
    public override Statue Statue(Suit suit) => new FanStatue(suit);
    public override int Dust => 8;
    public override float Brush => 90;
    public override float Halo => .16f;
    public override (float X, float Y, float Size)[] Gleams => [(618, 342, 36)];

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
            using var round = Curve.Oval(440, 560, 450, 520);
            c.Fill(round, new SKPoint(200, 100), new SKPoint(700, 1080), Tone.Hex("FFD8A0").Fade(.42f), Tone.Hex("C86AD8").Fade(.26f));
        }, 5);
        for (var i = 0; i < 9; i++)
        {
            var (x, low) = (i * 120f + 2, 120 + 34 * MathF.Abs(MathF.Sin(i * 1.3f)));
            using var swag = Curve.Closed($"{x - 66},-40! {x + 66},-40! {x + 62},{low - 30} {x},{low} {x - 62},{low - 30}");
            c.Fill(swag, Tone.Hex("1A1050"), Tone.Hex("4A3AB0"));
            c.Line(swag, Tone.Hex("FFD27A"), 8);
        }
        Beams(c, new(-120, -160), Tone.Hex("FFE6B0").Fade(.34f), (-31, 17), (-52, 6));
        // the light of the stage comes from below, that of the chandeliers from far behind
        c.Layer(SKBlendMode.Screen, () =>
        {
            c.Glow(330, 420, 620, Tone.Hex("C8503A").Fade(.5f));
            c.Glow(480, 1500, 760, Tone.Hex("FF8A3A").Fade(.8f));
            for (var i = 0; i < 46; i++)
            {
                var (x, y, r) = (Dice.Next(Width), 150 + Dice.Next(900), 10 + 34 * MathF.Pow(Dice.NextSingle(), 2));
                c.Spot(x, y, r, r, Tone.Hex(i % 3 == 0 ? "FF9AB0" : "FFD27A").Fade(.2f + .3f * Dice.NextSingle()), .82f);
            }
        });
    }

    public override void Before(SKCanvas c)
    {
        // roses are thrown to her
        foreach (var (x, y, size, turn) in new[] { (60f, 720f, 34f, 20f), (118, 900, 26, 130), (40, 1010, 30, 250), (900, 250, 30, 60), (846, 160, 22, 200),
            (220, 1230, 34, 300) }) Petal(c, x, y, size, turn);
        Near(c, () =>
        {
            foreach (var (x, y, size, turn) in new[] { (40f, 1210f, 130f, 30f), (900, 90, 100, 110), (90, 70, 84, 60) }) Petal(c, x, y, size, turn);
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
