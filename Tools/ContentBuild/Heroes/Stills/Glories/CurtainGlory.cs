using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Before the heavy curtain of her theatre, in one round light.</summary>
sealed class CurtainGlory(CardLook card, SKPoint face) : Glory(card, face)
{
    public override GloryLight Light { get; } = new(Tone.Hex("FFD890"), Tone.Hex("6A58D8"), new(-.8f, -.6f));
    public override float Brush => 90;

    public override void Behind(SKCanvas c)
    {
        Sky(c, "140A3A", "3A2A8A", "140A3A");
        for (var i = 0; i < 8; i++)
        {
            var x = i * 140f - 60;
            using var fold = Curve.Closed($"{x},-40! {x + 92},-40! {x + 74},500 {x + 110},1400! {x - 20},1400! {x + 20},500!");
            c.Fill(fold, new SKPoint(x - 10, 0), new SKPoint(x + 110, 0), Tone.Hex("0E0830"), Tone.Hex("5A4AC8"), Tone.Hex("2A1E7A"), Tone.Hex("0E0830"));
        }
        for (var i = 0; i < 9; i++)
        {
            var (x, low) = (i * 120f + 2, 120 + 34 * MathF.Abs(MathF.Sin(i * 1.3f)));
            using var swag = Curve.Closed($"{x - 66},-40! {x + 66},-40! {x + 62},{low - 30} {x},{low} {x - 62},{low - 30}");
            c.Fill(swag, Tone.Hex("1A1050"), Tone.Hex("4A3AB0"));
            c.Line(swag, Tone.Hex("FFD27A"), 8);
        }
        c.Layer(SKBlendMode.Screen, () => c.Glow(330, 420, 760, Tone.Hex("E8A06A").Fade(.55f)));
    }

    public override void Before(SKCanvas c) => Near(c, () =>
    {
        foreach (var (x, y, size, turn) in new[] { (70f, 1180f, 110f, 30f), (880, 110, 90, 100), (120, 80, 70, 60) })
            c.Move(x, y, () =>
            {
                using var petal = Curve.Closed($"0,-1! .6,-.4 .5,.5 0,.9! -.5,.5 -.6,-.4");
                c.Fill(petal, Tone.Hex("FF8A9A"), Tone.Hex("8A1238"));
            }, size, turn);
    }, 9);
}
