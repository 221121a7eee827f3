using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The cloth of a sleeve in the crook of an elbow that stays bent: both halves are one piece there, from which folds spread.</summary>
/// <param name="bent">in degrees, outwards if positive</param>
/// <param name="half">the width of the sleeve at the elbow</param>
sealed class ElbowFolds(SKColor line, float bent, float half)
{
    /// <summary>From when on there is a crook, from when on cloth gathers in it, and beyond which bend it grows no deeper.</summary>
    const float Slight = 24, Gathers = 40, Closed = 112;

    readonly float _in = MathF.Sign(bent), _deep = half * MathF.Tan(MathF.Min(MathF.Abs(bent), Closed) * MathF.PI / 360);

    public static ElbowFolds? Of(SKColor line, float bent, float half) => MathF.Abs(bent) < Slight ? null : new(line, bent, half);

    /// <summary>Both halves meet in a line from the crook to the bone, or the forearm would lie on the upper arm like another thing.</summary>
    public void Meet(SKCanvas c, SKPath shape, Action forearm)
    {
        const float far = 300, seam = 1.5f;
        var (sin, cos) = MathF.SinCos(MathF.Min(MathF.Abs(bent), Closed) * MathF.PI / 360);
        var (crook, down) = (new SKPoint(_in * cos, sin).Times(far), new SKPoint(-_in * sin, cos));
        var (from, to, away) = (crook - down.Times(seam), crook.Times(-1) - down.Times(seam), down.Times(far));
        using var below = Curve.Poly(from.X, from.Y, to.X, to.Y, to.X + away.X, to.Y + away.Y, from.X + away.X, from.Y + away.Y);
        c.Save();
        c.ClipPath(below, SKClipOperation.Intersect, true);
        forearm();
        c.Restore();
        if (MathF.Abs(bent) > Gathers)
            c.Inside(shape, () => c.Stroke($"{X(1.2f)},{_deep * 1.2f} {X(.76f)},{_deep * .76f} {X(.2f)},{_deep * .3f}", 5, line, .12f, .16f));
    }

    /// <summary>The dark side of one half, and the fold that joins it.</summary>
    /// <param name="elbow">where that half has its elbow</param>
    /// <param name="down">to which side of it the half lies: -1 is the upper arm</param>
    public SKPath Join(SKPath side, float elbow, int down)
    {
        if (MathF.Abs(bent) <= Gathers) return new(side);
        using var fold = Curve.Closed($"{X(2)},{Y(2)}! {X(.6f)},{Y(15)} {X(-.3f)},{Y(40)}! {X(.7f)},{Y(25)} {X(2)},{Y(18)}!");
        return side.Op(fold, SKPathOp.Union);

        float Y(float beyond) => elbow + down * (_deep + beyond);
    }

    float X(float share) => _in * half * share;
}
