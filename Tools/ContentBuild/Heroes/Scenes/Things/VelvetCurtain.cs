/*
 * Paints a curtain whose free edge is at x = 0 and whose cloth lies to the left of it, pulled
 * together at the height Hand. Folds come first, then the brushed pile, ribbons, optional stars
 * and the braid along the edge. Bands, stars and braid all take their place from Gather, so
 * whatever lies on the velvet narrows and shifts with it; anything new on the cloth has to go
 * through it too.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>One half of a stage's curtain, which somebody holds at its edge. The pile of velvet is dark where we look into it, and gleams where it turns
/// away.</summary>
static class VelvetCurtain
{
    const float Hand = 350;
    const int Steps = 40;

    public static void Draw(SKCanvas c, SKColor colour, bool isStarry)
    {
        var velvet = Shades.Of(colour);
        var (deep, sheen) = (velvet.Shade.Mix(Tone.Hex("3A0830"), .5f), velvet.Base.Mix(Tone.Hex("FFA890"), .75f));
        // The farthest fold is painted first, and each nearer one covers the right part of it:
        // fold 1 runs from -111 to -37, fold 0 from -66 to 0.
        for (var i = 15; i >= 0; i--)
        {
            var (x, wide) = (-i * 46f + i % 3 * 9, 66 + i % 2 * 8f);
            for (var step = 0; step < Steps; step++)
            {
                var across = step / (Steps - 1f);
                // Each band reaches from its own left side to the right edge of the fold, and the
                // next covers all but a strip of it. So no seams can show between the 40 tones.
                using var band = Band(x - wide * (1 - across), x);
                c.Fill(band, Pile(across, i));
            }
        }
        Brushed(c);
        Ribbons(c, velvet);
        if (isStarry) Stars(c, deep);
        Braid(c);

        SKColor Pile(float across, int fold)
        {
            // The fold is deep at both borders, where the last Hill is 1, and has its own colour
            // in the middle. Sheen peaks at .27 and, more strongly, at .76, with .72 on even folds
            // and .92 on odd ones.
            var body = deep.Mix(velvet.Base, Hill(across, .5f, .4f) * .95f);
            return body.Mix(sheen, MathF.Min(1, Hill(across, .27f, .075f) * .5f + Hill(across, .76f, .1f) * (.72f + fold % 2 * .2f)))
                .Mix(deep, MathF.Max(Hill(across, 0, .1f), Hill(across, 1, .07f)));
        }
    }

    /// <summary>
    /// A bell curve: 1 at its centre, about .37 at a distance of wide, and nearly 0 beyond twice
    /// that.
    /// </summary>
    static float Hill(float x, float at, float wide) => MathF.Exp(-(x - at) * (x - at) / (wide * wide));

    /// <summary>Hands have stroked the pile one way here and the other way there.</summary>
    static void Brushed(SKCanvas c)
    {
        using var whole = Band(-900, 0);
        c.Inside(whole, () => c.Patches(.03f, .006f, 4, 3, .5f));
    }

    /// <summary>Of brass between the ribbons, they are narrow where a hand gathers the cloth, and lie in its folds.</summary>
    static void Stars(SKCanvas c, SKColor deep)
    {
        var gold = Shades.Of(Tone.Hex("FFC440"));
        // All the shadows go down before the first star, in a layer of their own.
        c.Layer(SKBlendMode.Multiply, () => Studs((star, _, _, wide) =>
        {
            using var shadow = star.Moved(1.6f * wide, 3);
            c.Rim(shadow, deep.Mix(Tone.White, .2f), 3);
        }), 1.6f);
        Studs((star, middle, y, wide) =>
        {
            c.Rim(star, gold.Line, 1.6f);
            c.Fill(star, new SKPoint(middle - 16 * wide, y), new SKPoint(middle + 16 * wide, y), gold.Base, gold.Light.Mix(Tone.White, .35f), gold.Light,
                gold.Base, gold.Shade);
            // one half of each arm is turned away from the light
            for (var arm = 0; arm < 5; arm++)
            {
                // The -18 and the radii follow the star in Studs, whose tips are at 16 and hollows
                // at 8. Only x is scaled by wide, as the star is narrowed but not shortened.
                var (tip, hollow) = (Arm(arm * 72 - 18, 15), Arm(arm * 72 + 18, 8));
                using var half = Curve.Poly(middle, y, tip.X, tip.Y, hollow.X, hollow.Y);
                c.Fill(half, gold.Base.Mix(gold.Shade, .6f).Fade(.7f));
            }

            SKPoint Arm(float turn, float far)
            {
                var (sin, cos) = MathF.SinCos(turn * MathF.PI / 180);
                return new(middle + sin * far * wide, y - cos * far);
            }
        });
        // These shaded folds come after the stars and darken brass and cloth together, which sets
        // the stars into the velvet.
        c.Layer(SKBlendMode.Multiply, () =>
        {
            foreach (var (x, wide) in new[] { (-63, 13), (-13, 9) })
            {
                using var fold = Band(x - wide / 2f, x + wide / 2f);
                c.Fill(fold, deep.Mix(Tone.White, .25f));
            }
        }, 3.4f);
    }

    /// <param name="paint">each with its middle, and how wide it is there</param>
    static void Studs(Action<SKPath, float, float, float> paint)
    {
        for (var y = -762; y < 800; y += 44)
        {
            // Two points 33 apart are gathered to see what becomes of that width: far from the
            // hand the star keeps its full width at -41.5, while at y = 350 it would have half of
            // it, at -46.75.
            var (left, right) = (Gather(new(-58, y)), Gather(new(-25, y)));
            var (middle, wide) = ((left.X + right.X) / 2, (right.X - left.X) / 33);
            using var star = Geo.Star(0, 0, 16, 5, .5f, 2, -18);
            // Scaling comes before moving; the other way round, the middle would be scaled as
            // well. The path is disposed of once paint returns, so paint must not keep it.
            using var narrow = star.Moved(SKMatrix.CreateScale(wide, 1).PostConcat(SKMatrix.CreateTranslation(middle, y)));
            paint(narrow, middle, y, wide);
        }
    }

    /// <summary>Two ribbons of gold thread.</summary>
    static void Ribbons(SKCanvas c, Shades velvet)
    {
        var (gold, ground) = (Shades.Of(Tone.Hex("F2AE3A")), velvet.Shade.Mix(Tone.Hex("3A0830"), .45f));
        using var border = Band(-66, 0);
        c.Fill(border, ground.Fade(.45f));
        foreach (var x in new[] { -66, -17 })
        {
            using var ribbon = Band(x - 2.6f, x + 2.6f);
            c.Fill(ribbon, gold.Shade);
            // The gleam is narrower and set to the left, so the ribbon looks round.
            using var gleam = Band(x - 1.5f, x + .7f);
            c.Fill(gleam, gold.Light.Fade(.8f));
        }
    }

    /// <summary>A cord of gold thread, twisted from two strands.</summary>
    static void Braid(SKCanvas c)
    {
        var gold = Shades.Of(Tone.Hex("FFBE30"));
        // Where the hand pulls, the cord takes its x from Gather, as the cloth's edge does: about
        // -14 at 200 and 500, and -26 at 350.
        using var edge = Curve.Open($@"-4,-800 8,-420 -6,-60 {Gather(new(0, 200)).X},200 {Gather(new(0, Hand)).X},{Hand}
            {Gather(new(0, 500)).X},500 -4,800");
        // Clipped to the cloth, so that the cord throws no shadow on what lies beyond the edge.
        c.Inside(Band(-900, 0), () => c.Layer(SKBlendMode.Multiply, () => c.Line(edge, Tone.Hex("7A4A90"), 30), 4));
        c.Line(edge, gold.Line, 15);
        c.Line(edge, gold.Shade, 12.5f);
        using var way = new SKPathMeasure(edge);
        for (var at = 0f; at < way.Length; at += 7.8f)
        {
            way.GetPositionAndTangent(at, out var place, out var along);
            // The twist is drawn for a cord that runs straight down. Its tangent has an angle of
            // 90 degrees there, which is why 90 is taken off.
            c.Move(place.X, place.Y, () =>
            {
                c.Trace($"-4,-3.7 0,-.8 4,3.7", gold.Line, 9.2f);
                c.Trace($"-4,-3.7 0,-.8 4,3.7", gold.Base, 7.2f);
                c.Stroke($"-4.4,-5.2 -1.5,-3 1.5,0 3.7,3", 2.6f, Tone.Hex("FFEE9A"), .3f, .3f);
            }, turn: MathF.Atan2(along.Y, along.X) * 180 / MathF.PI - 90);
        }
    }

    /// <summary>
    /// Invariant keeps the decimal point on every machine; a culture's decimal comma would be mixed
    /// up with the one between x and y.
    /// </summary>
    static SKPath Band(float left, float right) => Curve.Closed(FormattableString.Invariant($@"{left},-800! {right},-800! {right + 8},-420 {right - 6},-60
        {right},200 {right},{Hand} {right},500 {right},800! {left},800! {left},500 {left},{Hand} {left},200 {left - 6},-60 {left + 8},-420"), Gather);

    static SKPoint Gather(SKPoint at)
    {
        // The pull is 1 at the hand, about .37 at 190 above or below it, and next to nothing at
        // the ends. At full strength x is halved and moved 26 to the left, so 0 becomes -26 and
        // -66 becomes -59.
        var near = MathF.Exp(-MathF.Pow((at.Y - Hand) / 190, 2));
        return new(at.X * (1 - .5f * near) - 26 * near, at.Y);
    }
}
