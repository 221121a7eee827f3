using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What is sewn on Yue's gown and woven into it.</summary>
static class MoonCloth
{
    /// <summary>A moon on the sleeve that we see from its side, above the border.</summary>
    public static bool IsSewn(Vector3 at) => IsCrescent(new((at.X - .81f) * 62, (MathF.Abs(at.Y - .5f) - .2f) * 120), 4);

    static bool IsCrescent(Vector2 at, float size) => at.Length() < size && (at - new Vector2(-.42f, .3f) * size).Length() > .9f * size;

    public static bool IsTwinkle(Vector3 at)
    {
        const int along = 5, around = 7;
        var (x, y) = (MathF.Abs(at.X * along % 1 - .5f), MathF.Abs(at.Y * around % 1 - .5f));
        return x * y < .0022f && x + y < .2f && (int)(at.X * along) % 2 == (int)(at.Y * around) % 2;
    }

    /// <summary>Of her skirt, in centimetres.</summary>
    const float Long = 90, Round = 76;

    /// <summary>A thin crescent lies on her skirt.</summary>
    public static bool IsMoon(float along, float around)
    {
        var off = new Vector2(along, around) - new Vector2(.22f, -.04f);
        return IsCrescent((off - new Vector2(0, MathF.Round(off.Y))) * new Vector2(Long, Round), 3.1f);
    }

    /// <summary>They run round the hem, and fade upwards.</summary>
    public static bool IsWave(float along, float around) => along > .74f
        && StatueWear.IsWave(new(around * Round, along * Long), 4, .12f * Vectors.Step(.71f, .88f, along));

    /// <summary>Stars with four points are woven into her sash, in rows that lie between each other.</summary>
    /// <param name="x">in stars, as y is</param>
    public static bool IsBrocade(float x, float y)
    {
        var (aside, up) = (MathF.Abs((x + (int)y % 2 * .5f) % 1 - .5f) * 3.4f, MathF.Abs(y % 1 - .5f) * 2.8f);
        return MathF.Sqrt(aside) + MathF.Sqrt(up) < 1.05f;
    }
}
