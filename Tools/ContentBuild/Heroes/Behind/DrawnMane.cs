/*
 * Paints the back of a head whose hair is pulled to one or more knots. Paint fills the whole head
 * first, then clips to the part of each knot and lets Gather lay one lock for each share of that
 * part's outline. Over bends the locks across a ball seen from the front. The parting, the light
 * and the shadow come last, since the locks would cover them.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Hair that is drawn from all round the head to where it is bound, and parted if there are two such places.</summary>
sealed class DrawnMane(HairLook look, SKPoint[] knots) : Mane(look)
{
    const string Head = "-66,54! -104,20 -127,-46 -118,-103 -78,-148 0,-167 78,-148 118,-103 127,-46 104,20 66,54! 40,66 22,60 0,70 -24,60 -42,66";

    static readonly SKPoint Middle = new(0, -52), Radius = new(132, 124);

    /// <summary>Where one lock ends and the next begins, as shares of the way round the head.</summary>
    static readonly float[] _one = [0, .09f, .2f, .3f, .38f, .48f, .57f, .68f, .78f, .9f, 1], _half = [0, .13f, .3f, .44f, .62f, .78f, 1];

    protected override float Foot => 90;

    protected override SKColor[] Run => [Tone.Base, Tone.Base, Tone.Base.Mix(Tone.Shade, .4f)];

    protected override (float From, float To) Shine(Tress one) => (.34f, .8f);

    public override void Paint(SKCanvas c)
    {
        using var head = Curve.Closed(Head);
        c.Rim(head, Tone.Line, HairStrokes.Silhouette);
        c.Fill(head, Tone.Base);
        foreach (var knot in knots)
        {
            // The sign of the knot's X picks the half that it gathers, so with two knots neither
            // may have an X of 0.
            using var side = Curve.Poly(0, -300, 3, 300, 400 * MathF.Sign(knot.X), 300, 400 * MathF.Sign(knot.X), -300);
            using var part = knots.Length == 1 ? new SKPath(head) : head.Op(side, SKPathOp.Intersect) ?? new SKPath(head);
            c.Inside(part, () => Gather(c, part, knot));
        }
        if (knots.Length > 1) c.Stroke($"-4,-164 3,-90 -2,0 2,64", 4.4f, Tone.Line.Mix(Tone.Shade, .3f), .5f, .5f);
        c.Inside(head, () =>
        {
            c.Spot(-54, -118, 110, 80, Tone.Light.Thin(.2f), .05f);
            c.Spot(24, 84, 130, 84, Tone.Shade.Mix(Tone.Line, .3f).Thin(.62f), .1f);
        });
    }

    void Gather(SKCanvas c, SKPath part, SKPoint knot)
    {
        using var round = new SKPathMeasure(part);
        var bounds = knots.Length == 1 ? _one : _half;
        for (var i = 0; i + 1 < bounds.Length; i++)
        {
            var (from, to) = (bounds[i], bounds[i + 1]);
            // t runs from the knot at 0 to the outline at 1, and u from -1 to 1 between the two
            // bounds: in the first share of _one, u = 0 lands at .045 of the way round.
            Lay(c, new((t, u) => Over(knot, round.GetPosition(round.Length * (from + (to - from) * (u + 1) / 2)), t)), part);
        }
    }

    /// <summary>The shortest way over a round head.</summary>
    static SKPoint Over(SKPoint from, SKPoint to, float t)
    {
        var (a, b) = (Ball(from), Ball(to));
        var angle = MathF.Acos(Math.Clamp(Vector3.Dot(a, b), -1, 1));
        var at = (a * MathF.Sin((1 - t) * angle) + b * MathF.Sin(t * angle)) / MathF.Max(.001f, MathF.Sin(angle));
        return new(Middle.X + at.X * Radius.X, Middle.Y + at.Y * Radius.Y);
    }

    static Vector3 Ball(SKPoint p)
    {
        var (x, y) = ((p.X - Middle.X) / Radius.X, (p.Y - Middle.Y) / Radius.Y);
        var far = MathF.Sqrt(x * x + y * y);
        // Points at or past the rim are drawn in to .99, where z is about .14. No two points are
        // then quite opposite, which would leave Over without a definite way between them.
        return far < .99f ? new(x, y, MathF.Sqrt(1 - far * far)) : new(x / far * .99f, y / far * .99f, .14f);
    }
}
