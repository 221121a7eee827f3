namespace Pelso.ContentBuild.Heroes;

/// <summary>One upper tooth that is longer than the others.</summary>
static class Fang
{
    /// <summary>Lips that part less than this are too close together for it.</summary>
    const float Room = 11;

    static readonly SKColor Enamel = new(0xFF, 0xFB, 0xF6);

    /// <param name="gum">where it begins, on the upper lip</param>
    /// <param name="foot">how far down the mouth reaches</param>
    /// <param name="teeth">how far down the others do</param>
    public static void Draw(SKCanvas c, SKPath mouth, SKPoint gum, float foot, float teeth, SKColor line)
    {
        var (x, y) = (gum.X, gum.Y);
        if (foot - y < Room)
        {
            using var over = Curve.Poly(x - 4, y + 1.1f, x + 4.4f, y - .4f, x + 1.4f, y + 10.6f);
            c.Line(over, line.Thin(.8f), 1.5f);
            c.Fill(over, Enamel);
            return;
        }
        var root = y + MathF.Min(teeth, 6) - 1.6f;
        using var tip = Curve.Closed($"{x - 5.4f},{root}! {x + 5.4f},{root - .6f}! {x + 3.4f},{root + 4} {x + 1},{root + 8.4f}! {x - 2.6f},{root + 4}");
        c.Inside(mouth, () => c.Fill(tip, Enamel));
    }
}
