using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What is embroidered on leggings. It grows up the thigh, out of the plate on the knee.</summary>
sealed class LegEmbroidery(Ribbon leg, int side)
{
    /// <param name="across">from the middle of the leg, 0, to its outer edge, 1</param>
    SKPoint At(float along, float across) => leg.Point(along, -side * across);

    /// <summary>Tongues of fire, each with a brighter one within it.</summary>
    public void Flames(SKCanvas c, SKColor red)
    {
        foreach (var (share, tone) in new[] { (1f, red), (.78f, Tone.Orange), (.5f, Tone.Yellow) })
            foreach (var (foot, tip, high, wide) in new[] { (.9f, 1, .28f, 17f), (.42f, .56f, .22f, 20f), (-.06f, .1f, .3f, 17f), (-.5f, -.4f, .34f, 14f) })
            {
                const float root = .5f;
                var rise = (root - high) * (.4f + .6f * share);
                c.Fill(new Ribbon([At(root, foot), At(root - rise * .35f, foot - .2f), At(root - rise * .7f, tip + .06f), At(root - rise, tip - .1f)],
                    Ribbon.Widths(wide * share, wide * share, wide * share * .55f, 0)).Outline, tone);
            }
    }

    /// <summary>Lightning strikes from the hip down to the knee.</summary>
    public void Bolt(SKCanvas c, Shades cloth, SKColor light) => new LegPlanes(leg, side).Paint(
        ["70,5! 40,21.5! 58,21! 24,34! 44,33.4! 4,48! 72,29! 54,29.6! 86,16! 68,16.6! 84,5!"], bolt =>
        {
            c.Line(bolt, cloth.Line, 5);
            c.Fill(bolt, light);
            c.Crescent(bolt, new(2, 2), Tone.White);
        });

    /// <summary>The pale spots of a butterfly's wing, which grow smaller towards the boot.</summary>
    /// <param name="from">where on the leg they begin</param>
    /// <param name="rounds">how much narrower they are where the leg turns away</param>
    public void Spots(SKCanvas c, SKColor light, float from = .14f, float rounds = 0)
    {
        for (var row = 0; row < 9; row++)
            for (var across = row % 2 == 0 ? -.8f : -.4f; across < .9f; across += .8f)
            {
                var at = At(from + row * .055f, across);
                using var spot = Geo.Star(at.X, at.Y, 8.6f - row * .5f, 4, .62f);
                c.Save();
                c.Scale(1 - rounds * across * across, 1, at.X, at.Y);
                c.Fill(spot, light);
                c.Restore();
            }
    }

    /// <summary>A band round the thigh, checked as the flag that waves a runner in. Checks that turn away are narrower, and lie in the shade.</summary>
    public void Checks(SKCanvas c, Shades dark)
    {
        const float top = .25f, high = .044f;
        const int columns = 8;
        using var band = LegTrims.Tube(leg, top, top + 2 * high, _ => 1);
        c.Line(band, dark.Line, 4);
        c.Fill(band, Tone.White);
        for (var row = 0; row < 2; row++)
        {
            using var half = LegTrims.Tube(leg, top + row * high, top + (row + 1) * high, _ => 1);
            for (var column = row; column < columns; column += 2)
                using (var check = leg.Slice(top - .05f, top + .2f, _ => Seen(column), _ => Seen(column + 1))) c.Inside(half, () => c.Fill(check, dark.Base));
        }
        c.Inside(band, () =>
        {
            foreach (var (edge, deep) in new[] { (side, .5f), (-side, .8f) })
                using (var shade = leg.Slice(top - .05f, top + .2f, _ => edge, _ => edge * deep)) c.Fill(shade, Tone.Hex("5C8CD8").Fade(.4f));
        });

        static float Seen(int column) => MathF.Sin(((float)column / columns - .5f) * MathF.PI);
    }

    /// <summary>A vine with a leaf at each bend.</summary>
    public void Vine(SKCanvas c, Shades leaf, SKColor light)
    {
        const int bends = 6;
        const float from = .16f, to = .54f;
        SKPoint Place(float t) => At(from + (to - from) * t, .16f + .2f * MathF.Sin(t * bends * MathF.PI));
        c.Fill(new Ribbon([.. Enumerable.Range(0, 25).Select(i => Place(i / 24f))], t => 1 + 1.8f * t).Outline, light);
        for (var i = 0; i < bends; i++)
        {
            var t = (i + .5f) / bends;
            var outwards = i % 2 == 0 ? -1 : 1;
            var (root, tip) = (Place(t), At(from + (to - from) * t - .05f, .16f - outwards * .42f));
            using var shape = new Ribbon([root, Curve.Mix(root, tip, .5f), tip], Ribbon.Widths(0, 9, 0)).Outline;
            c.Line(shape, leaf.Line, 3);
            c.Fill(shape, leaf.Base.Mix(light, .55f));
        }
    }
}
