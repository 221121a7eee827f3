using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What is printed on cloth. The caller clips to the garment.</summary>
static class Prints
{
    public static SKPath Heart => Geo.Svg("M0 34C-52 2-48-38-22-38-8-38 0-26 0-20 0-26 8-38 22-38 48-38 52 2 0 34z");

    public static void OnChest(SKCanvas c, PrintKind print, SKColor color)
    {
        switch (print)
        {
            case PrintKind.Star: Fill(c, Geo.Star(0, 276, 32, 5, .42f, 2), color); break;
            case PrintKind.Bolt: Fill(c, Curve.Poly(8, 252, -24, 298, -4, 298, -11, 334, 25, 284, 4, 284), color); break;
            case PrintKind.Pulse: Pulse(c, color); break;
            case PrintKind.Stripes or PrintKind.Bands:
                for (var i = 0; i < (print == PrintKind.Bands ? 2 : 7); i++)
                    c.Stroke($"-150,{228 + i * 30} 0,{246 + i * 30} 150,{228 + i * 30}", 13, color, end: 1);
                break;
        }
    }

    /// <summary>All below a heartbeat is in the other colour.</summary>
    static void Pulse(SKCanvas c, SKColor color) =>
        Fill(c, Curve.Closed($"-200,300! -40,300! -24,322! 6,246! 32,340! 48,288! 58,304! 200,304! 200,600! -200,600!"), color);

    /// <summary>The patterns that go on over the sleeves.</summary>
    /// <param name="half">if given, single motifs go round what is that wide, and grow narrow towards its edges</param>
    /// <param name="end">from where down there are no more of these</param>
    public static void AllOver(SKCanvas c, PrintKind print, SKColor color, float half = 0, float end = float.MaxValue)
    {
        if (print is not (PrintKind.Check or PrintKind.Dots or PrintKind.Blossoms or PrintKind.Fish or PrintKind.Cogs or PrintKind.Sparks)) return;
        var (box, isFine) = (c.LocalClipBounds, print is PrintKind.Check or PrintKind.Dots);
        var pitch = isFine ? 36 : 58;
        var (columns, rows) = (Steps(box.Left, box.Right), Steps(box.Top, box.Bottom));
        if (print == PrintKind.Check)
        {
            foreach (var x in columns) Fill(c, Geo.Round(new(x * pitch - 7, box.Top, x * pitch + 7, box.Bottom), 0), color.Thin(.4f));
            foreach (var y in rows) Fill(c, Geo.Round(new(box.Left, y * pitch - 7, box.Right, y * pitch + 7), 0), color.Thin(.4f));
            return;
        }
        foreach (var row in rows.Where(row => row * pitch < end))
            foreach (var column in columns)
            {
                var (x, narrow) = ((column + (row & 1) * .5f) * pitch, 1f);
                if (half > 0)
                {
                    var round = Math.Clamp(x / half, -MathF.PI / 2, MathF.PI / 2);
                    (x, narrow) = (half * MathF.Sin(round), MathF.Cos(round));
                }
                // of one that is cut off by an edge only a scrap would be left
                if (narrow < (isFine ? .4f : .62f)) continue;
                c.Save();
                c.Translate(x, row * pitch);
                c.Scale(narrow, 1);
                c.Move(0, 0, () =>
                {
                    switch (print)
                    {
                        case PrintKind.Dots: Fill(c, Geo.Disc(0, 0, 4.5f), color); break;
                        case PrintKind.Fish: WovenThings.Fish(c, color); break;
                        case PrintKind.Cogs: WovenThings.Cog(c, color); break;
                        case PrintKind.Sparks: WovenThings.Spark(c, color); break;
                        default: Blossom(c, color); break;
                    }
                }, (row + column) % 3 == 0 ? .65f : 1, Turn(print, row, column));
                c.Restore();
            }

        static float Turn(PrintKind print, int row, int column) => print switch
        {
            PrintKind.Fish => (row & 1) * 180 - 24,
            PrintKind.Sparks => (row & 1) * 40 - 20,
            _ => row * 31 + column * 47,
        };

        IEnumerable<int> Steps(float from, float to) => Enumerable.Range((int)MathF.Floor(from / pitch) - 1, (int)((to - from) / pitch) + 3);
    }

    /// <summary>The same on cloth that lies in a fold, at whose edge a pattern breaks.</summary>
    /// <param name="half">the width of the body or limb round which it lies, from its middle</param>
    public static void AllOver(SKCanvas c, PrintKind print, SKColor color, SKPath fold, float half, float end = float.MaxValue)
    {
        c.Save();
        c.ClipPath(fold, SKClipOperation.Difference, true);
        AllOver(c, print, color, half, end);
        c.Restore();
        c.Inside(fold, () => c.Move(9, -13, () => AllOver(c, print, color, half, end)));
    }

    /// <summary>Ribs of wool run down the garment, closer together where it turns away, and are displaced in a fold.</summary>
    /// <param name="half">the width of the body or limb round which it lies, from its middle</param>
    public static void Ribs(SKCanvas c, Shades wool, SKPath fold, float half)
    {
        const float pitch = 12, displaced = 5;
        var box = c.LocalClipBounds;
        c.Save();
        c.ClipPath(fold, SKClipOperation.Difference, true);
        Ribs();
        c.Restore();
        c.Inside(fold, () => c.Move(displaced, 0, Ribs));

        void Ribs()
        {
            var aside = (int)(half * MathF.PI / 2 / pitch);
            for (var i = -aside; i <= aside; i++)
            {
                var x = half * MathF.Sin(i * pitch / half);
                c.Trace($"{x},{box.Top}! {x},{box.Bottom}!", wool.Shade.Thin(.6f), 2.2f);
            }
        }
    }

    /// <summary>Painted on silk by hand: each petal is notched, and pale where the brush set out.</summary>
    public static void Blossom(SKCanvas c, SKColor color)
    {
        var (pale, deep) = (color.Mix(Tone.White, .4f), color.Mix(Tone.Hex("E0564A"), .5f));
        for (var i = 0; i < 5; i++)
            c.Move(0, 0, () =>
            {
                using var petal = Curve.Closed($"0,0! 8,-8 8,-18 3,-22! 0,-18.5! -3,-22! -8,-18 -8,-8");
                c.Fill(petal, pale, color);
                c.Line(petal, deep.Fade(.7f), 1.1f);
                c.Stroke($"0,-2 0,-8 0,-14", 2.2f, deep, .1f);
            }, turn: i * 72);
        Fill(c, Geo.Disc(0, 0, 3.2f), Tone.Paper);
    }

    static void Fill(SKCanvas c, SKPath path, SKColor color)
    {
        c.Fill(path, color);
        path.Dispose();
    }
}
