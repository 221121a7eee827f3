namespace Pelso.ContentBuild.Heroes;

/// <summary>Hair so short that skin shines through.</summary>
sealed class ShornHair(Shades tone, SKColor skin)
{
    /// <summary>It pales evenly towards the ear, and grows in short strokes that run down and back.</summary>
    public void Draw(SKCanvas c, SKPath shape)
    {
        c.Down(shape, -96, 26, Stubble);
        c.Inside(shape, () =>
        {
            for (var row = 0; row < 13; row++)
                for (var column = 0; column < 7; column++)
                    foreach (var side in new[] { -1, 1 })
                    {
                        var (x, y) = (side * (46 + column * 7.5f + 3.6f * (row & 1)), -102 + row * 9 + 4 * MathF.Sin(column * 2.3f + row * 1.7f));
                        var (high, back) = (3 + 2 * MathF.Sin(column * 4.1f + row * 2.9f), side * (1 + .16f * row));
                        c.Trace($"{x},{y} {x + back},{y + high}", tone.Line.Thin(.3f * MathF.Pow(1 - row / 13f, 1.5f)), 1);
                    }
        });
    }

    /// <summary>Where hair is long only on the crown, its roots are sparse on the forehead, and short strands rise there, none as high as the next.</summary>
    public void Hairline(SKCanvas c, SKPath crown)
    {
        const int roots = 60;
        const float from = -50, to = 50, sparse = 12;
        using (var below = crown.Moved(0, sparse))
        {
            c.Save();
            c.ClipRect(new SKRect(from - 16, -400, to, 0));
            c.ClipPath(crown, SKClipOperation.Difference, true);
            c.Soft(below, tone.Shade.Mix(skin, .3f).Thin(.55f), 3.5f);
            c.Restore();
        }
        for (var i = 0; i <= roots; i++)
        {
            var x = from + (to - from) * i / roots + .8f * MathF.Sin(i * 2.3f);
            var (y, low) = (Edge(x), 4 + 2.4f * MathF.Sin(i * 4.1f));
            c.Trace($"{x},{-y - 1} {x + 1.2f},{low - y}", tone.Shade.Thin(.5f), 1);
        }
        foreach (var (x, high, wide) in new[] { (-46f, 13f, 4f), (-33, 26, 6), (-17, 15, 4), (-3, 32, 7), (14, 17, 4), (28, 29, 6), (42, 16, 4), (54, 22, 5) })
        {
            var y = Edge(x);
            SKPoint[] way = [new(x, 1 - y), new(x - high * .1f, -y - high * .5f), new(x - high * .5f, -y - high)];
            using var strand = new Ribbon(way, t => wide / 2 * (1 - t)).Outline;
            c.Inside(crown, () => c.Fill(strand, tone.Shade));
        }

        int Edge(float x) => Enumerable.Range(40, 60).First(y => crown.Contains(x, -y));
    }

    SKColor[] Stubble => [tone.Shade.Mix(tone.Line, .3f), tone.Shade.Mix(skin, .3f), tone.Shade.Mix(skin, .86f)];
}
