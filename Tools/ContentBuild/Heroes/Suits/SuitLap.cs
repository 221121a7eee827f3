using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The pleated trousers of who sits: they lie on both thighs, break at the knees and fall to the feet. Whoever stands wears others.</summary>
sealed class SuitLap(SuitKit kit) : SuitPiece(kit)
{
    /// <summary>From how far on a thigh that looks short shows that its hero sits.</summary>
    const float Seated = .25f;

    public static Shades Violet(Suit suit) => Shades.Of(suit.Colour.Mix(Tone.Night, .62f));

    float W => Frame.Waist;
    float H => Frame.Hip;

    public override void Add()
    {
        if (Suit.Below != SuitBelow.Hakama) return;
        Mount("lapFar", 45.9f, "hips", new(0, 460), new(300, 800), c => Leg(c, Violet(Suit).Far,
            $"{W},400! 150,430 262,452 342,494 376,560 372,660 398,806! 352,826 316,808 270,822! 262,640 180,520",
            new(W, 400), new(352, 500), new(280, 600), new(396, 808), new(272, 824)), .12f).While("ShortLegL", Seated, 1);
        Mount("lap", 46, "hips", new(0, 460), new(240, 800), c => Leg(c, Violet(Suit),
            $@"{-W - 8},390! 0,402 {W + 8},392! {H + 20},436 200,470 274,520 306,590 304,690 322,838! 276,860 232,842 178,862 118,840!
                140,740 156,668 132,616 60,606 -30,604 {-H - 8},566 {-H - 20},500 {-H + 4},430",
            new(W, 392), new(290, 540), new(150, 640), new(320, 840), new(120, 844)), .12f).While("ShortLegL", Seated, 1);
    }

    public static void Standing(Piece piece) => piece.While("ShortLegL", -1, Seated);

    /// <summary>Pleats run from the waist along the thigh, over the knee, and down.</summary>
    void Leg(SKCanvas c, Shades tone, FormattableString outline, SKPoint waist, SKPoint kneeTop, SKPoint kneeLow, SKPoint hemFar, SKPoint hemNear)
    {
        using var leg = Curve.Closed(outline);
        c.Rim(leg, tone.Line, 2.3f);
        c.Fill(leg, new SKPoint(60, 400), new SKPoint(hemNear.X + 60, hemFar.Y), tone.Base.Mix(tone.Light, .1f), tone.Base.Mix(Colour.Base, .4f), Colour.Base,
            Colour.Base.Mix(Tone.Pink, .5f));
        c.Inside(leg, () =>
        {
            // light lies on the thigh, and the plane below the knee turns away from it
            c.Spot(150, 470, 170, 46, Colour.Light.Fade(.4f), .2f);
            using (var below = Curve.Closed($@"{kneeTop.X + 40},{kneeTop.Y}! {kneeTop.X - 6},{kneeTop.Y + 62} {(kneeTop.X + kneeLow.X) / 2 - 8},{kneeLow.Y - 2}
                {kneeLow.X + 8},{kneeLow.Y + 6} {kneeLow.X - 44},{kneeLow.Y - 30}! {kneeLow.X - 60},{kneeLow.Y + 120}! {kneeTop.X + 40},{kneeLow.Y + 90}!"))
                c.Fill(below, new SKPoint(0, kneeLow.Y - 50), new SKPoint(0, kneeLow.Y + 110), tone.Line.Fade(.5f), tone.Line.Fade(0));
            const int pleats = 6;
            for (var i = 0; i < pleats; i++)
            {
                var share = (i + .6f) / pleats;
                var (top, bend) = (waist + new SKPoint(-2 * Frame.Waist * share, 6), Curve.Mix(kneeTop, kneeLow, share));
                var low = Curve.Mix(hemFar, hemNear, share);
                var (before, after) = (Curve.Mix(top, bend, .7f) - new SKPoint(0, 16), Curve.Mix(bend, low, .2f));
                FormattableString pleat = $"{top.X},{top.Y} {before.X},{before.Y} {bend.X},{bend.Y} {after.X},{after.Y} {low.X},{low.Y + 12}";
                c.Stroke(pleat, 17, tone.Line.Thin(.32f), .9f, .1f);
                c.Stroke(pleat, 2.4f, tone.Line.Thin(.7f), .8f, .2f);
            }
            var hem = Curve.Mix(hemFar, hemNear, .5f);
            c.Trace($"{hemFar.X + 8},{hemFar.Y - 18} {hem.X},{hem.Y - 8} {hemNear.X - 8},{hemNear.Y - 16}", Metal.Base, 5);
        });
        c.Crescent(leg, new(3.5f, 3), Colour.Light.Thin(.5f));
    }
}
