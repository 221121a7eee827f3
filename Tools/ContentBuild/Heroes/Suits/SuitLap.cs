using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The wide pleated skirt of somebody who sits sideways: it lies on both thighs, breaks at the knees and falls to the feet.</summary>
sealed class SuitLap(SuitKit kit) : SuitPiece(kit)
{
    /// <summary>From how far on a left leg that is drawn to the other side shows that its hero sits.</summary>
    const float From = -190, To = -52;

    public override void Add()
    {
        if (Suit.Below != SuitBelow.Hakama) return;
        var (w, h) = (Frame.Waist, Frame.Hip);
        Sitting(Mount("lapFar", 45.9f, "hips", new(0, 460), new(300, 800), c => Leg(c, Cloth.Far,
            $"{w},400! 150,430 262,452 342,494 376,560 372,660 398,806! 352,826 316,808 270,822! 262,640 180,520",
            new(w, 400), new(352, 500), new(280, 600), new(396, 808), new(272, 824)), .12f));
        Sitting(Mount("lap", 46, "hips", new(0, 460), new(240, 800), c => Leg(c, Cloth,
            $@"{-w - 8},390! 0,402 {w + 8},392! {h + 20},436 200,470 274,520 306,590 304,690 322,838! 276,860 232,842 178,862 118,840!
                140,740 156,668 132,616 60,606 -30,604 {-h - 8},566 {-h - 20},500 {-h + 4},430",
            new(w, 392), new(290, 540), new(150, 640), new(320, 840), new(120, 844)), .12f));
    }

    static void Sitting(Piece piece) => piece.While("LegL", From, To);

    /// <summary>What is worn by those who stand.</summary>
    public static void Standing(Piece piece) => piece.While("LegL", To, 190);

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
            using (var below = Curve.Closed($@"{kneeTop.X + 40},{kneeTop.Y + 20}! {(kneeTop.X + kneeLow.X) / 2},{kneeLow.Y - 24} {kneeLow.X - 40},{kneeLow.Y}!
                {kneeLow.X - 60},{kneeLow.Y + 120}! {kneeTop.X + 40},{kneeLow.Y + 90}!"))
                c.Fill(below, new SKPoint(0, kneeLow.Y - 50), new SKPoint(0, kneeLow.Y + 110), tone.Line.Fade(.5f), tone.Line.Fade(0));
            const int pleats = 6;
            for (var i = 0; i < pleats; i++)
            {
                var share = (i + .6f) / pleats;
                var (top, bend) = (waist + new SKPoint(-2 * Frame.Waist * share, 6), Curve.Mix(kneeTop, kneeLow, share));
                var hem = Curve.Mix(hemFar, hemNear, share);
                var (before, after) = (Curve.Mix(top, bend, .7f) - new SKPoint(0, 16), Curve.Mix(bend, hem, .2f));
                FormattableString pleat = $"{top.X},{top.Y} {before.X},{before.Y} {bend.X},{bend.Y} {after.X},{after.Y} {hem.X},{hem.Y + 12}";
                c.Stroke(pleat, 17, tone.Line.Thin(.32f), .9f, .1f);
                c.Stroke(pleat, 2.4f, tone.Line.Thin(.7f), .8f, .2f);
            }
            c.Trace($"{hemFar.X + 8},{hemFar.Y - 18} {(hemFar.X + hemNear.X) / 2},{(hemFar.Y + hemNear.Y) / 2 - 8} {hemNear.X - 8},{hemNear.Y - 16}", Metal.Base, 5);
        });
        c.Crescent(leg, new(3.5f, 3), Colour.Light.Thin(.5f));
    }
}
