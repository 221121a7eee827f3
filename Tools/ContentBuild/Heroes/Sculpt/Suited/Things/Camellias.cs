using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Flowers and leaves that are sewn on silk in threads of cream and gold.</summary>
static class Camellias
{
    const float Wide = 18, High = 16, Reach = 4.4f;

    /// <param name="at">across and down the silk, in centimetres</param>
    /// <returns>how bright the thread is there, or 0 where there is none</returns>
    public static float On(Vector2 at)
    {
        // each row lies between the flowers of the one before it
        var row = MathF.Floor(at.Y / High);
        var off = new Vector2(MathF.IEEERemainder(at.X - 11 + row % 2 * Wide / 2, Wide), at.Y - (row + .5f) * High);
        var flower = Flower(off, Reach);
        if (flower > 0) return flower;
        foreach (var (x, y, turn) in new[] { (6.2f, -2.4f, .5f), (-5.8f, 3.4f, .6f), (4.6f, 5, -.7f) })
            if (Leaf(Vector2.Transform(off - new Vector2(x, y), Matrix3x2.CreateRotation(-turn))) is var leaf && leaf > 0) return leaf;
        return 0;
    }

    static float Flower(Vector2 off, float reach)
    {
        var (far, turn) = (off.Length() / reach, MathF.Atan2(off.Y, off.X) / MathF.Tau * 5);
        var aside = MathF.Abs(turn - MathF.Round(turn)) * 2;
        var rim = 1 - .3f * aside * aside * aside;
        if (far > rim) return 0;
        if (far < .24f) return far % .09f < .045f ? .3f : .55f;
        // petals are parted by a line, and darker towards the heart
        return rim - far < .07f || aside > .9f ? .4f : .74f + .3f * far;
    }

    static float Leaf(Vector2 off) => MathF.Abs(off.Y) < 1.3f * (1 - off.X * off.X / 7) ? MathF.Abs(off.Y) < .16f ? .25f : .52f : 0;
}
