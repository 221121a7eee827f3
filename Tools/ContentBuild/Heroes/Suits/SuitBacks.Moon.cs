using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

sealed partial class SuitBacks
{
    /// <summary>The moon as a swing: she stands on its lower curve.</summary>
    void Moon()
    {
        Puppet.Node("moon", null, 0, Frame.Sole);
        Puppet.Bend("BodyX", "moon", RigChannel.X, 1);
        Puppet.Part("crescent", 3, Puppet.On("moon"), c => Paint(c, 3, Crescent));
    }

    void Crescent(SKCanvas c) => c.Move(-106, Frame.Sole - 589, () =>
    {
        using var full = Geo.Disc(0, 0, 310);
        using var sky = Geo.Disc(50, -50, 276);
        using var moon = full.Op(sky, SKPathOp.Difference) ?? throw new InvalidOperationException("a new moon");
        c.Rim(moon, Metal.Line, 3);
        c.Down(moon, -310, 310, Tone.White.Mix(Metal.Base, .35f), Metal.Base.Mix(Tone.White, .1f), Metal.Base);
        c.Inside(moon, () =>
        {
            // its lower side turns from the light, in two soft steps
            foreach (var (up, tone) in new[] { (0f, Metal.Base.Mix(Tone.Orange, .3f)), (46, Metal.Shade.Mix(Metal.Base, .35f)) })
            {
                using var lit = Geo.Disc(-34 + up * .3f, -60 + up, 318);
                c.Save();
                c.ClipPath(lit, SKClipOperation.Difference, true);
                c.Fill(moon, tone);
                c.Restore();
            }
            Engrave(c);
            c.Line(moon, Tone.White, 8);
            // as thick as a step is deep: one sees the upper side, on which she stands
            using var step = Geo.Disc(38, -22, 278);
            c.Line(step, Metal.Shade.Mix(Metal.Line, .3f), 5);
            c.Fill(step, new SKPoint(-200, 0), new SKPoint(120, 240), Metal.Shade.Mix(Metal.Base, .3f), Tone.Hex("FFF3B8"));
            c.Inside(step, () =>
            {
                // it falls away from the lamp: from the boot that bears the weight, and from the one on the slope
                foreach (var (x, y, size, turn) in new[] { (-60f, 239f, .9f, 10f), (164, 212, .9f, -31) })
                    c.Move(x, y, () =>
                    {
                        using var shadow = Curve.Closed($"-44,2 -38,-9 -12,-10 6,-7 24,-15 62,-18 84,-12 78,-2 40,6 -10,9");
                        c.Fill(shadow, Metal.Shade.Mix(Metal.Line, .3f));
                    }, size, turn);
            });
        });
        foreach (var (x, y, r) in new[] { (316f, -120f, 24f), (296, 56, 15) })
        {
            using var star = Geo.Star(x, y, r, 4, .34f, 1);
            c.Part(star, Metal, 2, .2f);
        }
    }, 1.9f);

    /// <summary>A line that follows its curve, with stars strung on it.</summary>
    void Engrave(SKCanvas c)
    {
        var (groove, shine) = (Metal.Shade.Mix(Metal.Line, .25f), Tone.Hex("FFF8D8"));
        SKPoint At(float turn, float radius) => new(MathF.Sin(turn * MathF.PI / 180) * radius + 14, 14 - MathF.Cos(turn * MathF.PI / 180) * radius);
        foreach (var (shift, tone) in new[] { (2f, shine), (0, groove) })
        {
            using var line = new Ribbon([.. Enumerable.Range(0, 25).Select(i => At(-70 - i * 6.5f, 284) + new SKPoint(shift, shift))],
                Ribbon.Widths(0, 2.4f, 2.4f, 0)).Outline;
            c.Fill(line, tone);
            foreach (var (turn, radius) in new[] { (-92f, 15f), (-112, 22), (-134, 28), (-156, 22), (-206, 13) })
            {
                // the boots' side of the moon is narrow
                var at = At(turn, turn < -180 ? 274 : 284) + new SKPoint(shift, shift);
                using var star = Geo.Star(at.X, at.Y, radius, 4, .36f, 1);
                c.Fill(star, tone);
            }
        }
    }
}
