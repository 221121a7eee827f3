/*
 * Draws simple bodies standing at (0, 0); callers move the canvas to set them elsewhere, and paint
 * the rear ones first, since nothing here sorts one body against another. Plan gives the four
 * corners on the ground, and heights are then taken off y. Light rates the direction that an edge
 * faces and Lit turns the rating into a colour, so walls and roofs agree about the sun. Walls,
 * House and Spire rely on the order of Plan's corners: back left, back right, front right, front
 * left before the turn.
 */
using Pelso.ContentBuild.Brushes;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Signs.Maps;

/// <summary>Bodies on the map, seen from above at a slant. One sun stands at the left, a little before them.</summary>
sealed class Relief(SKCanvas c)
{
    /// <summary>How much shorter a way to the back is shown than one to the side.</summary>
    public const float Tilt = .56f;

    /// <summary>
    /// Nearly of length 1 (.82 and .57 give .999), which keeps the results of Light between -1 and
    /// 1. Positive y points towards the viewer.
    /// </summary>
    static readonly SKPoint Sun = P(-.82f, .57f);
    static readonly SKColor Warm = Tone.Hex("FFF4D2"), Cool = Tone.Hex("3B3A9A");

    /// <summary>A plan that stands on the ground at (0, 0), as it is seen.</summary>
    static SKPoint[] Plan(float w, float d, float turn)
    {
        // The turn is in radians and happens on the ground, before the depth is shortened.
        // Plan(30, 30, 0) gives x of -15 and 15, and y of -8.4 and 8.4.
        var (sin, cos) = MathF.SinCos(turn);
        return [.. new[] { P(-w, -d), P(w, -d), P(w, d), P(-w, d) }.Select(p =>
            P((p.X * cos - p.Y * sin) / 2, (p.X * sin + p.Y * cos) / 2 * Tilt))];
    }

    /// <summary>How much light falls on what faces there, from -1 to 1.</summary>
    static float Light(SKPoint from, SKPoint to)
    {
        // Undoes the shortening, then takes the direction at right angles to the edge, which
        // points outwards for Plan's order. An unturned front wall runs from right to left, faces
        // (0, 1) and gets .57; a left wall gets .82. The lower limit avoids a division by zero
        // when both points coincide.
        var way = P((to.Y - from.Y) / Tilt, from.X - to.X);
        return (way.X * Sun.X + way.Y * Sun.Y) / Math.Max(.01f, way.Length);
    }

    /// <summary>
    /// Light of 0 counts as shade. On the dark side both effects grow: -.5 gives Shade(1.5) and .26
    /// of the cool colour.
    /// </summary>
    public static SKColor Lit(SKColor color, float light) =>
        light > 0 ? color.Mix(Warm, light * .42f) : color.Shade(1 - light).Mix(Cool, .16f - light * .2f);

    /// <summary>What a body as high as this throws on the ground; all shadows are painted before the first body.</summary>
    public void Shadow(float w, float d, float h, float turn)
    {
        var plan = Plan(w, d, turn);
        // Falls away from the sun, to the right and a little back: a height of 50 throws it by
        // (31, -10).
        var thrown = P(h * .62f, -h * .2f);
        foreach (var n in Enumerable.Range(0, 4))
        {
            // The four swept sides, the foot and the far end together cover the whole way of the
            // shadow. White on white hides where they overlap; the colour of the shadow is not set
            // here.
            using var side = Poly(0, plan[n], plan[(n + 1) % 4], plan[(n + 1) % 4] + thrown, plan[n] + thrown);
            c.Fill(side, SKColors.White);
        }
        using var foot = Poly(0, [.. plan.Select(p => P(p.X * 1.1f, p.Y * 1.1f))]);
        using var end = Poly(0, [.. plan.Select(p => p + thrown)]);
        c.Fill(foot, SKColors.White);
        c.Fill(end, SKColors.White);
    }

    /// <summary>With a flat roof.</summary>
    /// <param name="pitch">between two windows; 0 for none</param>
    public void Block(float w, float d, float h, float turn, SKColor wall, SKColor roof, float pitch = 0)
    {
        var plan = Plan(w, d, turn);
        Walls(plan, h, wall, pitch);
        using var top = Poly(0, [.. plan.Select(p => P(p.X, p.Y - h))]);
        // Shrinks the plan before the height is taken off, so the inner field stays centred on the
        // roof and leaves a bright border.
        using var inner = Poly(0, [.. plan.Select(p => P(p.X * .78f, p.Y * .78f - h))]);
        c.Line(top, roof.Edge().Fade(.7f), 1.8f);
        c.Fill(top, P(-w / 2, 0), P(w / 2, 0), roof.Mix(Warm, .6f), roof.Light());
        c.Fill(inner, P(-w / 2, 0), P(w / 2, 0), roof.Shade(), roof);
    }

    /// <summary>With a roof of two slopes, whose ridge runs along its width.</summary>
    public void House(float w, float d, float h, float turn, SKColor wall, SKColor roof)
    {
        var plan = Plan(w, d, turn);
        Walls(plan, h, wall, 8);
        // The eaves jut out by 2 on each side and hang 1 below the top of the wall, which hides
        // the seam.
        var eaves = Plan(w + 4, d + 4, turn).Select(p => P(p.X, p.Y - h + 1)).ToArray();
        var rise = d * .42f;
        SKPoint Ridge(int a, int b, SKPoint[] of) => P((of[a].X + of[b].X) / 2, (of[a].Y + of[b].Y) / 2 - rise);
        var (left, right) = (Ridge(0, 3, eaves), Ridge(1, 2, eaves));
        // The gables close the short ends under the ridge; as in Walls, one is visible if its edge
        // runs from right to left.
        foreach (var (a, b, ridge) in new[] { (3, 0, left), (1, 2, right) })
            if (plan[a].X > plan[b].X) Face(wall, Light(plan[a], plan[b]), eaves[a], eaves[b], ridge);
        // Tells which slope faces away. That one is painted first, so the near slope covers it.
        var behind = plan[0].X < plan[1].X;
        var back = (behind ? 0 : 2, behind ? 1 : 3, behind ? left : right, behind ? right : left);
        var front = (behind ? 2 : 0, behind ? 3 : 1, behind ? right : left, behind ? left : right);
        // A slope also faces upwards, so it gets .35 for a start and less from its direction: a
        // front at .57 comes to .69. Passing last before first keeps the corners in order round
        // the slope.
        foreach (var (a, b, first, last) in new[] { back, front })
            Face(roof, .35f + Light(plan[a], plan[b]) * .6f, eaves[a], eaves[b], last, first);
    }

    /// <summary>With four slopes that meet in a point.</summary>
    public void Spire(float w, float turn, float foot, float h, SKColor roof)
    {
        var plan = Plan(w, w, turn);
        // The sum of y puts the rear sides first, so the front ones cover them.
        foreach (var n in Enumerable.Range(0, 4).OrderBy(n => plan[n].Y + plan[(n + 1) % 4].Y))
            Face(roof, Light(plan[n], plan[(n + 1) % 4]), P(plan[n].X, plan[n].Y - foot), P(plan[(n + 1) % 4].X, plan[(n + 1) % 4].Y - foot), P(0, -foot - h));
    }

    void Face(SKColor color, float light, params SKPoint[] corners)
    {
        using var face = Poly(0, corners);
        var lit = Lit(color, light);
        c.Line(face, lit.Edge().Fade(.6f), 1.6f);
        c.Fill(face, lit.Mix(Warm, .12f), lit);
    }

    void Walls(SKPoint[] plan, float top, SKColor wall, float pitch)
    {
        for (var n = 0; n < 4; n++)
        {
            var (a, b) = (plan[n], plan[(n + 1) % 4]);
            // The corners run clockwise on the picture, so a wall that faces the viewer goes from
            // right to left; the others are hidden by the body.
            if (a.X <= b.X) continue;
            var light = Light(a, b);
            var lit = Lit(wall, light);
            using var face = Poly(0, a, b, P(b.X, b.Y - top), P(a.X, a.Y - top));
            c.Line(face, lit.Edge().Fade(.6f), 1.6f);
            c.Fill(face, lit.Mix(Warm, .12f), lit.Shade(.7f));
            if (pitch > 0) Windows(a, b, top, pitch, light);
        }
    }

    void Windows(SKPoint a, SKPoint b, float top, float pitch, float light)
    {
        // Rounded down to whole windows, so a wall shorter than the pitch gets none. The front of
        // a block 88 wide and 26 high, turned by -.42, is 82.8 long: a pitch of 9 gives 9 columns
        // and 2 rows.
        var (columns, rows) = ((int)((a - b).Length / pitch), (int)((top - 3) / pitch));
        for (var column = 0; column < columns; column++)
            for (var row = 0; row < rows; row++)
            {
                SKPoint At(float x, float y)
                {
                    // Columns are spread over the whole wall; rows keep the exact pitch, counted
                    // from 3 below its top.
                    var t = (column + x) / columns;
                    return P(a.X + (b.X - a.X) * t, a.Y + (b.Y - a.Y) * t - top + 3 + (row + y) * pitch);
                }
                using var window = Poly(0, At(.22f, .1f), At(.78f, .1f), At(.78f, .66f), At(.22f, .66f));
                // A fixed pattern decides which windows glow, such as column 0 in row 0 and column
                // 5 in row 1, where 25 + 3 = 28.
                c.Fill(window, (column * 5 + row * 3) % 7 == 0 ? Tone.Hex("FFE49A") : Tone.Hex(light > 0 ? "7DB4F4" : "4A5FC4"));
            }
    }

    /// <summary>A few trees close together.</summary>
    public void Trees(int n, SKColor leaves)
    {
        // An even number gives three trees, an odd one leaves out the first.
        foreach (var (x, y, r) in new[] { (-6f, -3f, 7f), (7, -2, 6), (0, 3, 8) }.Skip(n % 2))
        {
            // The centre is raised by the radius, so the crown touches the ground at (x, y).
            using var crown = Disc(x, y - r, r);
            c.Line(crown, leaves.Edge().Fade(.6f), 1.6f);
            c.Fill(crown, P(x - r, y - r * 2), P(x + r, y), leaves.Mix(Warm, .45f), leaves, Lit(leaves, -.7f));
        }
    }
}
