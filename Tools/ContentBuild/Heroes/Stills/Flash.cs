using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Where a weapon throws the lamp back: a hot core, one long streak, and short uneven rays in the colour of the hero's power.</summary>
static class Flash
{
    public static void Draw(SKCanvas c, SKPoint at, float size, SKColor own, int seed)
    {
        const int rays = 9;
        var (dice, pale) = (new Random(seed), own.Mix(Tone.White, .45f));
        c.Layer(SKBlendMode.Screen, () => c.Glow(at.X, at.Y, size * 2.4f, own.Fade(.85f)));
        var tilt = dice.Next(-34, 34);
        for (var i = 0; i < rays; i++) Ray(tilt + 90 + (i + .6f * dice.NextSingle()) * 360f / rays, size * (.7f + .8f * dice.NextSingle()), size * .07f);
        foreach (var (turn, length) in new[] { (tilt, 3.4f), (tilt + 180, 2.8f), (tilt + 90, 1.5f), (tilt + 270, 1.8f) }) Ray(turn, size * length, size * .13f);
        c.Spot(at.X, at.Y, size * .42f, size * .42f, Tone.White, .45f);

        void Ray(float turn, float length, float half) => c.Move(at.X, at.Y, () =>
        {
            using var ray = Curve.Poly(0, -half, length * .3f, -half * .45f, length, 0, length * .3f, half * .45f, 0, half);
            c.Fill(ray, default, new SKPoint(length, 0), Tone.White, Tone.White, pale, own.Fade(0));
        }, turn: turn);
    }
}
