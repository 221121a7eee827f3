using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A fold as a pen draws it: it runs out to a point from where cloth is held.</summary>
/// <param name="From">in centimetres across and along</param>
/// <param name="Wide">in centimetres, where it is widest; below 0 its shade lies on the other side of its line</param>
/// <param name="Sag">how far it hangs through between its ends</param>
readonly record struct DrawnFold(Vector2 From, Vector2 To, float Wide, float Sag = 0);

/// <summary>The few folds that show how a garment hangs, each a clean shape of shade with a line that fades along it.</summary>
sealed class DrawnFolds(params DrawnFold[] folds)
{
    /// <summary>What shows at a place, in centimetres across and along.</summary>
    public Stuff On(Stuff stuff, float across, float along)
    {
        var (depth, isRaised) = (0f, false);
        foreach (var (from, to, wide, sag) in folds)
        {
            var (way, at) = (to - from, new Vector2(across, along) - from);
            var share = Vector2.Dot(at, way) / way.LengthSquared();
            if (share is <= 0 or >= 1) continue;
            var off = ((way.X * at.Y - way.Y * at.X) / way.Length() - 4 * sag * share * (1 - share)) * MathF.Sign(wide);
            if (MathF.Abs(off) > MathF.Abs(wide)) continue;
            var reach = MathF.Abs(wide) * MathF.Sqrt(MathF.Min(1, share / .16f)) * MathF.Pow(1 - share, .85f);
            if (MathF.Abs(off) < .16f && off < .32f * (1 - share / .75f) - .15f) return stuff.Crease;
            if (off > 0 && off < reach) depth = MathF.Max(depth, 1 - .7f * Vectors.Step(.3f, 1, off / reach));
            isRaised |= off < 0 && -off < reach * .6f;
        }
        return depth > 0 ? stuff.Pale > .5f ? stuff.Tuck : stuff.Folded(depth) : isRaised && !stuff.IsWhitish ? stuff.Ridge : stuff;
    }
}
