namespace Pelso.ContentBuild.Heroes;

/// <summary>A cat has walked up a long coat from its hem, in golden thread.</summary>
static class PawPrints
{
    const int Steps = 5;

    /// <param name="wide">half the coat at the hips</param>
    /// <param name="lifted">whether the wind has this side</param>
    public static void Draw(SKCanvas c, float hem, SKColor thread, int side, float wide, bool lifted)
    {
        var high = hem - 470;
        for (var i = 0; i < Steps; i++)
        {
            var (t, foot) = ((float)i / Steps, i % 2 == 0 ? 9 : -9);
            var (x, y) = lifted ? (wide + high * (.56f - .5f * t), hem - high * (.2f + .36f * t) + foot)
                : (wide * (.98f - .2f * t) + foot, hem - 40 - high * .62f * t);
            using var paw = Paw;
            c.Move(side * x, y, () => c.Fill(paw, thread), 1.15f - .1f * i, side * (lifted ? -50 : 8));
        }
    }

    /// <summary>It points up, and is 28 wide.</summary>
    public static SKPath Paw => new[] { Curve.Closed($"0,-4 9,3 8,10 0,8 -8,10 -9,3"), Curve.Oval(-11, -4, 3, 4.2f), Curve.Oval(-4.4f, -11, 3, 4.2f),
        Curve.Oval(4.4f, -11, 3, 4.2f), Curve.Oval(11, -4, 3, 4.2f) }.United();
}
