/*
 * Draws one thing on a shelf, in the wall's perspective, for the stretch of depth that Wall hands
 * to Thing. The choices come from the shared, seeded _dice, so one more or one fewer draw here
 * changes whatever is painted afterwards.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Finale;

sealed partial class Arena
{
    /// <param name="far">the side that the clock lights</param>
    void Thing(SKCanvas c, float x, float floor, float far, float near, int side)
    {
        var height = 60 + _dice.Next(92);
        var tone = Shade(far / Nearest(x), .5f + _dice.NextSingle() * .5f).Mix(Kept[_dice.Next(Kept.Length)], .34f);
        // 0 is a crystal, 1 an umbrella and the rest boxes: 2 and 3 plain, 4 and 5 with a belt, 6
        // and 7 with a label.
        var kind = _dice.Next(8);
        if (kind == 0) Feeling(c, At(x, floor, far), 1 / far);
        else if (kind == 1) Umbrella(c, At(x, floor, near), At(x, floor - 168, far), 1 / far, side, tone, Rim(far / Nearest(x)));
        else Box(c, x, floor, height, far, near, tone);
        // Both are depths measured from the far end: for 5 to 4.5 they are 4.83 and 4.75.
        var (strap, middle) = (far - (far - near) * .34f, far - (far - near) * .5f);
        if (kind is 4 or 5)
        {
            using var belt = Upright(x, floor, floor - height, strap, middle);
            c.Fill(belt, Night.Fade(.5f));
        }
        if (kind < 6) return;
        using var label = Upright(x, floor - height * .3f, floor - height * .62f, strap, near);
        c.Fill(label, tone.Mix(_light, .3f));
    }

    /// <summary>It has just dropped there, and still glows.</summary>
    void Feeling(SKCanvas c, SKPoint foot, float unit)
    {
        // At divides by depth, so unit, 1 / far, shrinks sizes alike: at depth 4, 26 becomes 6.5.
        c.Spot(foot.X, foot.Y - 26 * unit, 78 * unit, 70 * unit, _colour.Fade(.6f), .1f);
        c.Crystal(foot.X, foot.Y, 36 * unit, 76 * unit, _dice.Next(3) == 0 ? Cool : _colour);
    }

    /// <summary>It leans with its handle up.</summary>
    static void Umbrella(SKCanvas c, SKPoint foot, SKPoint top, float unit, int side, SKColor tone, SKColor rim)
    {
        c.Trace($"{foot.X},{foot.Y} {top.X},{top.Y} {top.X + side * 7 * unit},{top.Y - 13 * unit} {top.X + side * 16 * unit},{top.Y + 2 * unit}", tone,
            11 * unit);
        c.Trace($"{foot.X},{foot.Y} {top.X},{top.Y}", rim, 2.4f * unit);
    }

    void Box(SKCanvas c, float x, float floor, float height, float far, float near, SKColor tone)
    {
        using var box = Upright(x, floor, floor - height, near, far);
        c.Fill(box, tone);
        // The clock stands at the far end, so the far tenth of the box catches its light.
        using var lit = Upright(x, floor, floor - height, far, far - (far - near) * .1f);
        c.Fill(lit, Rim(far / Nearest(x)));
        using var lid = Upright(x, floor - height, floor - height + 5, near, far);
        c.Fill(lid, Rim(far / Nearest(x)).Thin(.6f));
    }
}
