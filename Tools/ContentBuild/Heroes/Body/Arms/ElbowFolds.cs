namespace Pelso.ContentBuild.Heroes;

/// <summary>The cloth of a sleeve in the crook of an elbow that stays bent: both halves are one piece there, from which folds spread.</summary>
/// <param name="bent">in degrees, outwards if positive</param>
/// <param name="half">the width of the sleeve at the elbow</param>
/// <param name="folds">those of its cloth</param>
sealed class ElbowFolds(SKColor line, float bent, float half, ElbowFolds.Fold[] folds)
{
    /// <summary>From when on there is a crook, from when on cloth gathers in it, and beyond which bend it grows no deeper.</summary>
    const float Slight = 24, Gathers = 40, Closed = 112;

    /// <summary>Knitted cloth rolls up, thin cloth lies in many fine folds, and that of a coat breaks in few.</summary>
    static readonly Fold[]
        _rolls = [new(1, 1, 14, -.2f, 34), new(1, 24, 10, .3f, 52), new(-1, 3, 15, -.1f, 40)],
        _fine = [new(1, 2, 7, -.42f, 22), new(1, 15, 7, .1f, 42), new(-1, 3, 9, -.2f, 40), new(-1, 22, 6, .4f, 56)],
        _breaks = [new(1, 3, 14, -.3f, 50), new(-1, 1, 11, -.46f, 18), new(-1, 18, 11, .12f, 54)];

    readonly float _in = MathF.Sign(bent), _deep = half * MathF.Tan(MathF.Min(MathF.Abs(bent), Closed) * MathF.PI / 360);

    public static ElbowFolds? Of(SKColor line, float bent, float half, Sleeve sleeve) => MathF.Abs(bent) < Slight ? null
        : new(line, bent, half, sleeve.Cloth == Cloth.Knit ? _rolls : sleeve.Ease < 5 ? _fine : _breaks);

    /// <summary>Both halves meet in a line from the crook to the bone, or the forearm would lie on the upper arm like another thing.</summary>
    public void Meet(SKCanvas c, Action forearm)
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
            c.Stroke($"{X(1.05f)},{_deep + 16} {X(1.03f)},{_deep} {X(.9f)},{_deep * .62f} {X(.63f)},{_deep * .3f} {X(.3f)},{_deep * .12f}",
                3.4f, line, .25f, 0);
    }

    /// <summary>The dark side of one half, and the folds that join it.</summary>
    /// <param name="elbow">where that half has its elbow</param>
    /// <param name="down">to which side of it the half lies: -1 is the upper arm</param>
    public SKPath Join(SKPath side, float elbow, int down)
    {
        var dark = new SKPath(side);
        if (MathF.Abs(bent) <= Gathers) return dark;
        foreach (var fold in folds.Where(fold => fold.Down == down))
        {
            var (middle, above, below) = ((1 + fold.Tip) / 2, fold.Root * .7f + fold.End * .3f, fold.Root * .6f + fold.End * .4f + fold.Wide * .45f);
            using var shape = Curve.Closed($@"{X(2)},{Y(fold.Root - 2)}! {X(1)},{Y(fold.Root)} {X(middle)},{Y(above)} {X(fold.Tip)},{Y(fold.End)}!
                {X(middle)},{Y(below)} {X(1)},{Y(fold.Root + fold.Wide)} {X(2)},{Y(fold.Root + fold.Wide + 2)}!");
            dark.Op(shape, SKPathOp.Union, dark);
        }
        return dark;

        float Y(float beyond) => elbow + down * (_deep + beyond);
    }

    float X(float share) => _in * half * share;

    /// <summary>One that runs from the crook across the sleeve.</summary>
    /// <param name="Down">on which half: -1 is the upper arm</param>
    /// <param name="Root">how far beyond the crook it begins</param>
    /// <param name="Wide">how broad it is there</param>
    /// <param name="Tip">how far across it ends: 0 is the middle of the sleeve, 1 the side of the crook</param>
    /// <param name="End">how far beyond the crook it ends</param>
    public readonly record struct Fold(int Down, float Root, float Wide, float Tip, float End);
}
