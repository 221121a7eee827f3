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
        Mount("lapFar", 45.9f, "hips", new(0, 460), new(300, 800), c =>
        {
            using var far = Curve.Closed($@"{W},396! 180,400 290,408 362,426 404,470 412,550 408,670 414,800! 368,822 330,804 284,820!
                284,700 272,600 200,560 60,520!");
            Leg(c, Violet(Suit).Far, far, new(W, 396), new(404, 462), new(284, 566), new(414, 802), new(286, 822));
            using var near = Near;
            using var shadow = near.Moved(24, -14);
            c.Inside(far, () => c.Fill(shadow, Violet(Suit).Line.Fade(.55f)));
        }, .12f).While("ShortLegL", Seated, 1);
        Mount("lap", 46, "hips", new(0, 460), new(240, 800), c =>
        {
            using var near = Near;
            Leg(c, Violet(Suit), near, new(W, 392), new(314, 536), new(150, 656), new(300, 848), new(122, 846));
        }, .12f).While("ShortLegL", Seated, 1);
    }

    /// <summary>The thigh that is nearer to us, whose knee is lower.</summary>
    SKPath Near => Curve.Closed($@"{-W - 8},390! 0,402 {W - 10},400! {W + 20},428 170,452 262,480 314,528 326,600 318,720 300,848! 258,870 214,850 166,868
        122,846! 140,760 148,704 134,668 90,650 20,638 {-H - 8},584 {-H - 20},500 {-H + 4},430");

    public static void Standing(Piece piece) => piece.While("ShortLegL", -1, Seated);

    /// <summary>Pleats run from the waist along the thigh, over the knee, and down.</summary>
    void Leg(SKCanvas c, Shades tone, SKPath leg, SKPoint waist, SKPoint kneeTop, SKPoint kneeLow, SKPoint hemFar, SKPoint hemNear)
    {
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
