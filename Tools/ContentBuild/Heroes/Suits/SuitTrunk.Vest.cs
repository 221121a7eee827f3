using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

sealed partial class SuitTrunk
{
    /// <summary>In workshop and forest it is of hide, so that apron and leaves begin at the belt.</summary>
    Shades Waistcoat => Suit.Below is SuitBelow.Apron or SuitBelow.Leaves ? Boots : Colour;

    /// <summary>A waistcoat with a deep opening over a light shirt.</summary>
    void Vest(SKCanvas c)
    {
        var tone = Waistcoat;
        var (s, w, n) = (Frame.Chest, Frame.Waist, Frame.Neck);
        using var shirt = Curve.Both($"0,120! {s * .7f},120! {w * .3f},330! 0,340!");
        c.Fill(shirt, Panel.Base);
        c.Trace($"0,170 1,250 0,330", Panel.Line.Thin(.5f), 2.2f);
        foreach (var side in new[] { -1, 1 })
        {
            using var half = Curve.Closed($@"{side * (n + 10)},130! {side * (s + 60)},130! {side * (s + 60)},420! {side * 22},424! {side * -4},372!
                {side * -4},322! {side * w * .3f},262 {side * n * 1.3f},190");
            c.Throw(half, 6, 8);
            // both halves lie on one chest, and have no dark side each
            c.Rim(half, tone.Line, 3);
            c.Fill(half, tone.Base);
            c.Inside(half, () =>
            {
                Buttoned(c, tone);
                if (tone == Boots) Tan(c, side);
                else Brocade(c, tone, side);
                // a seam gives the chest its form, and a small pocket lies beside it
                c.Stroke($"{side * s * .62f},216 {side * s * .54f},288 {side * w * .5f},350 {side * w * .54f},430", 2.6f, tone.Line.Thin(.7f), .6f, .4f);
                using var lip = Curve.Closed($"{side * w * .5f},346! {side * w * .94f},334! {side * w * .95f},346! {side * w * .51f},359!");
                c.Throw(lip);
                Sew(c, lip, tone, Metal.Base, 2);
                Border(c, half, tone, Metal.Base, 3);
            });
        }
        foreach (var y in new[] { 336, 362, 388 }) Stud(c, 4, y, 5.4f);
    }

    /// <summary>Silk with small leaves woven into it, which catch the light in every second row.</summary>
    void Brocade(SKCanvas c, Shades tone, int side)
    {
        const float pitch = 17;
        for (var row = 0; row < 18; row++)
            for (var column = 0; column < 7; column++)
            {
                // closer together where the chest turns away
                var across = (column + row % 2 * .5f) * pitch;
                var x = Frame.Chest * MathF.Sin(MathF.Min(1.5f, across / Frame.Chest));
                using var leaf = Geo.Star(side * x, 140 + row * pitch * .95f, 6.4f, 4, .3f);
                c.Fill(leaf, (row % 2 == 0 ? tone.Lit(22) : tone.Shade).Thin(.75f));
            }
    }

    /// <summary>Hide has a broad soft light where the chest is round, and is sewn with pale thread.</summary>
    void Tan(SKCanvas c, int side)
    {
        var (s, w) = (Frame.Chest, Frame.Waist);
        c.Spot(side * s * .5f - 6, 236, s * .4f, 40, Boots.Lit(24).Thin(.85f), .1f);
        c.Spot(side * s * .5f - 10, 226, s * .2f, 13, ShoeLast.Sky(Boots).Thin(.7f), .15f);
        c.Spot(side * w * .6f - 6, 384, w * .28f, 24, Boots.Lit(18).Thin(.8f), .1f);
        var n = Frame.Neck;
        using var seam = Curve.Open($"{side * (n * 1.3f + 11)},190 {side * (w * .3f + 11)},262 {side * 9},322 {side * 9},376");
        c.Sew(seam, Boots.Light.Mix(Tone.White, .35f), 2, 6, 4);
    }

    /// <summary>The chest meets the light. Below it the cloth falls back, and the buttons pull it in from the armpit and the waist.</summary>
    void Buttoned(SKCanvas c, Shades tone)
    {
        var (s, w) = (Frame.Chest, Frame.Waist);
        using var chest = Curve.Closed($@"{-s - 60},120! {s + 60},120! {s + 60},230!
            {s * .3f},262 {-w * .1f},290 {-s * .46f},304 {-s * .84f},288 {-s - 60},236!");
        c.Fill(chest, tone.Lit(7));
        foreach (var (wide, way) in new (float, FormattableString)[]
        {
            (30, $"{-s - 14},250 {-s * .62f},296 {-w * .12f},330"), (26, $"{-w - 16},352 {-w * .66f},362 {-w * .14f},346"),
            (24, $"{-w - 8},412 {-w * .7f},396 {-w * .3f},370"),
        })
        {
            using var fold = PulledCloth.Fold(way, wide);
            c.Shade(fold, tone);
        }
    }
}
