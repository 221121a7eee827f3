namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// One lock as hair falls: a broad band, smaller tips that part from it on either side, and now and then a single hair that stands off.
/// All of it is one part of the figure and swings together.
/// </summary>
sealed class HairLock
{
    public HairLock(HairPart part)
    {
        Part = part;
        Band = new Ribbon(Curve.Points(part.Line), Profile(part.End, part.Width));
        Beneath = [.. Tips()];
        Outline = Beneath.Aggregate(Band.Outline, (whole, tip) => whole.Op(tip.Outline, SKPathOp.Union) ?? whole);
    }

    public HairPart Part { get; }
    public Ribbon Band { get; }

    /// <summary>What comes out from under the band.</summary>
    public IReadOnlyList<Ribbon> Beneath { get; }

    public SKPath Outline { get; }

    /// <summary>A lock swells from a thin root; a spike is widest close to its root; a blunt one is cut straight.</summary>
    static Func<float, float> Profile(LockEnd end, float width) => end switch
    {
        LockEnd.Spike => t => width / 2 * (1 - MathF.Pow(t, 1.35f)) * MathF.Min(1, .3f + t * 3.6f),
        LockEnd.Blunt => t => width / 2 * (t < .42f ? Swell(t) : 1 - MathF.Pow((t - .42f) / .58f, 34)),
        _ => t => width / 2 * (t < .42f ? Swell(t) : 1 - MathF.Pow((t - .42f) / .58f, 1.7f)),
    };

    static float Swell(float t) => .22f + .78f * MathF.Sin(t / .42f * MathF.PI / 2);

    IEnumerable<Ribbon> Tips()
    {
        if (Part.Width < 34 || Part.End == LockEnd.Blunt) yield break;
        var side = Chance(1) < .5f ? -1 : 1;
        yield return Tip(side, .30f + .08f * Chance(2), .80f + .10f * Chance(3), .78f, .46f);
        if (Part.Width > 48) yield return Tip(-side, .22f + .1f * Chance(4), .62f + .12f * Chance(5), .92f, .38f);
        if (Part.Layer is HairLayer.Side or HairLayer.Back && Part.Width > 40) yield return Tip(Outwards, .30f, .86f + .1f * Chance(6), 1.45f, .11f);
    }

    /// <summary>The edge that looks away from the face.</summary>
    int Outwards => (Band.Beside(.6f, 1).X - Band.Beside(.6f, 0).X) * Band.Mid[24].X > 0 ? 1 : -1;

    /// <param name="away">how far from the middle of the band it ends, in halves of the lock's width</param>
    Ribbon Tip(int side, float from, float to, float away, float width)
    {
        var half = Part.Width / 2;
        return new Ribbon([At(0, .2f), At(.4f, .46f), At(.74f, .74f), At(1, 1)], t => half * width * MathF.Min(1, .5f + t * 1.6f) * (1 - MathF.Pow(t, 1.9f)));

        SKPoint At(float t, float out_) => Band.Beside(from + (to - from) * t, side * half * away * out_);
    }

    /// <summary>A number from 0 to 1 that is always the same for this lock.</summary>
    public float Chance(int salt)
    {
        var v = MathF.Sin(Band.End.X * 1.7f + Band.Mid[20].Y * 2.3f + salt * 4.1f) * 43.7f;
        return v - MathF.Floor(v);
    }
}
