namespace Pelso.ContentBuild.Heroes;

/// <summary>A strand of Hinagi's hair that is wound up on the crown, and tied at its foot.</summary>
static class WoundBun
{
    static readonly Stuff[] _hair = Stuff.Run("7434C4", "E690FF", Finish.Cloth);
    static readonly Stuff _tie = Stuff.Of("14B8A4");

    /// <param name="bun">its middle, upwards away from the head</param>
    public static void Lay(Sculpture clay, Place bun)
    {
        const int steps = 60;
        clay.Tube(static at => Stuff.Of(_hair, .35f + .3f * at.X + (at.Y * 16 % 4 < 1.1f ? .2f : 0)), bun.Front,
            [.. Enumerable.Range(0, steps + 1).Select(static i => i / (float)steps).Select(t =>
            {
                var (sin, cos) = MathF.SinCos(t * 9.4f - 2.2f);
                var off = 4.9f * (1 - .92f * t);
                return new Ring(bun.At(off * sin, off * cos, 4 * t), 2.7f - .8f * t);
            })], null, 0, 240, 32);
        clay.Tube(_tie, bun.Front, [new(bun.At(-5.4f, -4.6f, 2), 1.2f), new(bun.At(0, -5.8f, 6), 1.2f), new(bun.At(5.4f, -4.6f, 2), 1.2f)], null, 0, 30, 20);
    }
}
