/*
 * Paints backgrounds onto the canvas it is given. City works from back to front: sky, disc,
 * clouds, crystal, then two rows of towers through Skyline, the far one first. Rays and
 * FloatingShards are layers of their own that City does not call. Random details come from a seed
 * of the caller, so the same arguments give the same picture.
 */
namespace Pelso.ContentBuild.Heroes;

/// Backgrounds: the city with its crystals, light rays, floating shards.
static class Scene
{
    public static void Rays(SKCanvas c, float x, float y, float length, SKColor color, int count = 14)
    {
        for (int i = 0; i < count; i++)
        {
            // A ray reaches .24 of a step to either side of its direction, so rays fill 48% of the
            // circle: with 14 of them a step is 25.7 degrees and a ray 12.3.
            float a = MathF.Tau * i / count + 0.13f, w = MathF.Tau / count * 0.24f;
            Ink.Fill(c, Curve.Poly(x, y, x + MathF.Cos(a - w) * length, y + MathF.Sin(a - w) * length, x + MathF.Cos(a + w) * length, y + MathF.Sin(a + w) * length), color);
        }
    }

    /// Slightly leaning towers with lit windows; some end in a crystal.
    public static void Skyline(SKCanvas c, SKRect area, SKColor color, int seed, SKColor? windows = null, float unit = 1)
    {
        // Towers and windows draw from one sequence, so one more or one fewer call to it changes
        // everything to the right.
        var random = new Random(seed);
        SKColor light = windows ?? Ink.Alpha(SKColors.White, 0.35f);
        for (float x = area.Left; x < area.Right;)
        {
            // A tower is 70 to 159 units wide, takes 35% to 100% of the area's height and leans by
            // -14, 0 or 14 units.
            float w = unit * (70 + random.Next(90)), h = area.Height * (0.35f + 0.65f * (float)random.NextDouble()), top = area.Bottom - h, lean = unit * (random.Next(3) - 1) * 14;
            int kind = random.Next(4);
            // Kind 0 ends in a tall spike and 1 in a low gable; 2 has its right corner lowered by
            // .35 of the width, and 3 stays flat but for its lean.
            float peak = kind == 0 ? w * 0.9f : kind == 1 ? w * 0.25f : 0;
            Ink.Fill(c, Curve.Poly(x, area.Bottom, x + lean, top, x + w * 0.5f + lean * 1.2f, top - peak, x + w + lean, top + (kind == 2 ? w * 0.35f : 0), x + w, area.Bottom), color);
            for (float wy = top + unit * 26; wy < area.Bottom; wy += unit * 30)
                for (float wx = unit * 14; wx < w - unit * 16; wx += unit * 22)
                    if (random.Next(100) < 34)
                    {
                        // Windows follow the leaning wall: the shift is the whole lean at the top,
                        // half of it midway and 0 at the ground.
                        float shift = lean * (area.Bottom - wy) / h;
                        Ink.Fill(c, Curve.Poly(x + wx + shift, wy, x + wx + shift + unit * 10, wy, x + wx + shift + unit * 10, wy + unit * 14, x + wx + shift, wy + unit * 14), light);
                    }
            // The next tower overlaps this one by 3 units, which leaves no slit of sky between
            // their feet. A positive unit is needed for x to advance and the loop to end.
            x += w - unit * 3;
        }
    }

    public static void FloatingShards(SKCanvas c, SKRect area, SKColor color, int count, int seed, float size = 1)
    {
        var random = new Random(seed);
        for (int i = 0; i < count; i++)
        {
            // Even shards keep to the left 18% of the area and odd ones to the right 18%, so the
            // middle stays free for what stands there.
            bool left = i % 2 == 0;
            float x = left ? area.Left + area.Width * 0.18f * (float)random.NextDouble() : area.Right - area.Width * 0.18f * (float)random.NextDouble();
            Deco.Shard(c, x, area.Top + area.Height * (float)random.NextDouble(), size * (18 + random.Next(50)), random.Next(-40, 40), Ink.Mix(color, SKColors.White, 0.35f), 0.95f);
        }
    }

    /// The city at an hour of the day: sky, great disc, clouds, three rows of houses and a crystal that hangs over the roofs.
    public static void City(SKCanvas c, SKRect r, Hour hour, SKColor accent, float unit, int seed)
    {
        (string top, string mid, string low, string disc, string far, string near, string windows) = hour switch
        {
            Hour.Day => ("#4FB8F5", "#A8E4FF", "#FFF3D2", "#FFFBE8", "#8CCBEB", "#4E86C4", "#E8F8FF"),
            Hour.Dusk => ("#4A3A9C", "#E86A9E", "#FFC98A", "#FFF0C0", "#A85AA0", "#4A3180", "#FFD98A"),
            _ => ("#15123A", "#3A2F86", "#C04A8E", "#F4E8FF", "#3E3488", "#1C1846", "#FFD66B"),
        };
        static SKColor C(string s) => SKColor.Parse(s);
        // The lowest colour is reached a fifth of the height above the bottom, where the towers
        // stand before it.
        Ink.Fill(c, Curve.Poly(r.Left, r.Top, r.Right, r.Top, r.Right, r.Bottom, r.Left, r.Bottom), SKColors.White, Ink.Vertical(r.Top, r.Bottom - r.Height * 0.2f, C(top), C(mid), C(low)));
        Ink.Fill(c, Curve.Oval(r.MidX + r.Width * 0.16f, r.Top + r.Height * 0.30f, r.Width * 0.36f, r.Width * 0.36f), Ink.Alpha(C(disc), 0.85f));
        for (int i = 0; i < 5; i++) Cloud(c, r.Left + r.Width * (0.05f + 0.27f * i % 1.1f), r.Top + r.Height * (0.12f + 0.09f * i), (70 + 26 * (i % 3)) * unit, Ink.Alpha(SKColors.White, hour == Hour.Night ? 0.16f : 0.55f));
        Deco.Shard(c, r.Left + r.Width * 0.17f, r.Top + r.Height * 0.34f, 120 * unit, -10, Ink.Mix(accent, C(mid), 0.25f), 0.9f);
        Skyline(c, new(r.Left - 40 * unit, r.Top + r.Height * 0.36f, r.Right, r.Bottom), C(far), seed, Ink.Alpha(C(windows), 0.45f), unit * 0.8f);
        Skyline(c, new(r.Left - 90 * unit, r.Top + r.Height * 0.54f, r.Right, r.Bottom), C(near), seed + 5, Ink.Alpha(C(windows), 0.75f), unit * 1.15f);
    }

    static void Cloud(SKCanvas c, float x, float y, float size, SKColor color)
    {
        using var b = new SKPathBuilder();
        // Each entry is left edge, width and drop in multiples of the size. The bars are .2 high
        // and overlap by .04; as one path with one direction they are filled once, so a
        // translucent colour is no darker where they meet.
        foreach ((float dx, float w, float dy) in new[] { (-0.9f, 1.5f, 0.16f), (-0.4f, 1.9f, 0f), (-1.2f, 1.3f, 0.32f) })
            b.AddRoundRect(new SKRect(x + dx * size, y + dy * size, x + (dx + w) * size, y + (dy + 0.2f) * size), size * 0.1f, size * 0.1f, SKPathDirection.Clockwise);
        Ink.Fill(c, b.Detach(), color);
    }
}
