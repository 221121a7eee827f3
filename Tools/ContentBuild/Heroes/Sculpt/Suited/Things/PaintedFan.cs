using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What is painted on Utane's fan, in centimetres from the middle between its pivot and its rim: camellias on a branch of gold leaf.</summary>
static class PaintedFan
{
    public const int Leaves = 9;
    public const float Reach = 25.5f;
    const float Half = .92f;

    /// <summary>Where the silk begins on its ribs.</summary>
    const float Silk = 11;

    /// <summary>To where a border between two leaves runs, from straight up to the right.</summary>
    public static float Turn(int border) => (border * 2f / Leaves - 1) * Half;

    /// <summary>The silk from the ribs to the rim, the petals from their root, and the side of a fold that lies in the shade.</summary>
    static readonly (SKColor[] Silk, SKColor[] Petal, SKColor Shade)
        _red = (Tones("2E0620", "4A0A2A", "8E0E3A", "D8203E", "FF5A4A"), Tones("F0789A", "FFE0D8", "FFFAF0"), Tone.Hex("4A0430")),
        _pale = (Tones("6A1238", "B0304A", "FFC8A0", "FFEED0", "FFF8E8"), Tones("8E0E3A", "D8203E", "FF5A5A"), Tone.Hex("C06A8A"));

    static SKColor[] Tones(params string[] tones) => [.. tones.Select(Tone.Hex)];

    public static void Red(SKCanvas c) => Paint(c, _red);

    /// <summary>It stands out from a red gown that is close behind it.</summary>
    public static void Pale(SKCanvas c) => Paint(c, _pale);

    static void Paint(SKCanvas c, (SKColor[] Silk, SKColor[] Petal, SKColor Shade) look) => c.Move(0, Reach / 2, () =>
    {
        c.Wash(SKBlendMode.SrcOver, default, 29, look.Silk);
        var gold = Tone.Hex("FFD25A");
        foreach (var branch in new FormattableString[] { $"-15,-10 -10,-15.4 -3,-17.4 4,-16.6 10,-18 16,-16", $"-3,-17.4 -1,-21 1,-24.6",
            $"-10,-15.4 -13,-17 -15,-18.6", $"9,-17.8 9,-14 12,-11" })
            c.Trace(branch, gold, .75f);
        foreach (var (x, y, turn) in new[] { (-7f, -13.4f, 200f), (-13.6f, -18, -70), (1.6f, -23.4f, 30), (-5, -21, -40), (13, -11.8f, 130), (4, -13.4f, 170),
            (16, -17.4f, 60), (6, -22, 30) })
            c.Move(x, y, () =>
            {
                using var leaf = Curve.Closed($"0,2! -1.1,.3 -.6,-1.2 0,-2.3! .7,-1.2 1.1,.3");
                c.Fill(leaf, Tone.Hex("FFF0A8"), gold, Tone.Hex("C87A1E"));
            }, turn: turn);
        foreach (var (x, y, size) in new[] { (-9.6f, -18.6f, 3.3f), (1.2f, -18, 4.1f), (11.4f, -17.4f, 3.3f) })
            c.Move(x, y, () => Camellia(c, look.Petal), size);
        // flakes of gold leaf thin out towards the ribs
        var dice = new Random(13);
        using var flake = Curve.Poly(-.2f, -.2f, .2f, -.2f, .2f, .2f, -.2f, .2f);
        for (var i = 0; i < 90; i++)
        {
            var (turn, far) = ((dice.NextSingle() * 2 - 1) * Half, Reach - 14 * MathF.Pow(dice.NextSingle(), 2));
            c.Move(far * MathF.Sin(turn), -far * MathF.Cos(turn), () => c.Fill(flake, gold), turn: dice.Next(90));
        }
        for (var i = 0; i < Leaves; i++) Leaf(c, i, look.Shade);
    });

    /// <summary>Five petals round a tuft of gold.</summary>
    static void Camellia(SKCanvas c, SKColor[] tones)
    {
        for (var i = 0; i < 5; i++)
            c.Move(0, 0, () =>
            {
                using var petal = Curve.Closed($"0,.1! -.56,-.3 -.62,-.86 -.2,-1.06 0,-.94! .2,-1.06 .62,-.86 .56,-.3");
                c.Fill(petal, default, new SKPoint(0, -1), tones);
                c.Line(petal, Tone.Hex("B8843A"), .07f);
            }, turn: i * 72 + 12);
        for (var i = 0; i < 9; i++)
            c.Move(0, 0, () =>
            {
                c.Trace($"0,0! 0,-.34!", Tone.Hex("FFB82E"), .07f);
                c.Spot(0, -.38f, .08f, .08f, Tone.Hex("FFF4B0"), .9f);
            }, turn: i * 40);
        c.Spot(0, 0, .16f, .16f, Tone.Hex("C85A1E"), .8f);
    }

    /// <summary>Its rib below the silk, its border of gold, and its own side of the fold.</summary>
    static void Leaf(SKCanvas c, int number, SKColor shade)
    {
        var (from, to) = (Turn(number), Turn(number + 1));
        SKPoint On(float across, float far) => new(far * MathF.Sin(from + (to - from) * across), -far * MathF.Cos(from + (to - from) * across));
        using (var gap = Geo.Poly(0, On(-.05f, 3), On(1.05f, 3), On(1.05f, Silk), On(-.05f, Silk))) c.Fill(gap, Tone.Hex("2A0618"));
        using (var rib = Geo.Poly(0, On(.14f, 3), On(.86f, 3), On(.8f, Silk), On(.2f, Silk)))
            c.Fill(rib, On(0, 8), On(1, 8), Tone.Hex("FFF4C0"), Tone.Hex("F0B040"), Tone.Hex("A85A1E"));
        using (var hole = Geo.Poly(0, On(.5f, 7), On(.68f, 8.4f), On(.5f, 9.8f), On(.32f, 8.4f))) c.Fill(hole, Tone.Hex("6A1030"));
        // the silk shows the rib that lies below it
        c.Trace($"{On(.5f, Silk).X},{On(.5f, Silk).Y}! {On(.5f, Reach).X},{On(.5f, Reach).Y}!", Tone.Hex("FFD8A0").Fade(.22f), .5f);
        using (var side = Geo.Poly(0, On(0, Silk), On(1, Silk), On(1, 30), On(0, 30)))
            if (number % 2 == 1) c.Fill(side, On(0, 20), On(1, 20), shade.Fade(.4f), shade.Fade(.12f));
            else c.Fill(side, On(0, 20), On(1, 20), Tone.Hex("FFE0B0").Fade(.2f), Tone.Hex("FFE0B0").Fade(0));
        foreach (var (far, wide) in new[] { (Silk, .7f), (23.4f, .4f) })
            c.Trace($"{On(0, far).X},{On(0, far).Y}! {On(.5f, far * 1.004f).X},{On(.5f, far * 1.004f).Y} {On(1, far).X},{On(1, far).Y}!",
                Tone.Hex(number % 2 == 0 ? "FFD860" : "D88A2A"), wide);
    }
}
