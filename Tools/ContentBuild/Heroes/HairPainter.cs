namespace Pelso.ContentBuild.Heroes;

/// Hair as layers of locks: one outline round all, then each lock with shade, light and edge lines.
sealed class HairPainter(SKCanvas c, HairLook look, SKColor rim, float turn = 0)
{
    readonly Tone tone = Tone.Of(look.Color);
    readonly SKColor tip = SKColor.Parse(look.Tip);

    SKShader Gradient(float from = -150, float to = 90) => Ink.Vertical(from, to, Ink.Mix(tone.Base, tone.Shade, 0.10f), tone.Base, tip);

    /// A lock swells from a thin root; with a negative width it is a spike, widest at its root.
    static Ribbon Band(Lock l) => l.Width < 0
        ? new(l.Line, t => -l.Width / 2 * (1 - MathF.Pow(t, 1.45f)))
        : new(l.Line, t => l.Width / 2 * (t < 0.42f ? 0.22f + 0.78f * MathF.Sin(t / 0.42f * MathF.PI / 2) : 1 - MathF.Pow((t - 0.42f) / 0.58f, l.Blunt ? 34f : 2.1f)));

    /// Behind the body. The gradient runs over the length of the hair.
    public void Behind()
    {
        Lock[] locks = Lock.Parse(look.Back);
        SKPath? mass = look.Mass == "" ? null : Curve.Closed(look.Mass);
        float end = MathF.Max(mass?.Bounds.Bottom ?? 0, locks.Length == 0 ? 0 : locks.Max(l => l.Line.Max(p => p.Y)));
        if (mass is not null) Ink.Outline(c, mass, tone.Line, 2.2f);
        foreach (Lock l in locks) Ink.Outline(c, Band(l).Outline, tone.Line, 2.2f);
        SKColor far = Ink.Mix(tone.Base, tone.Shade, 0.85f);
        if (mass is not null)
        {
            Ink.Fill(c, mass, far, Ink.Vertical(-60, end, Ink.Mix(tone.Shade, tone.Line, 0.25f), far, Ink.Mix(tip, tone.Shade, 0.55f)));
            Ink.Crescent(c, mass, new(-7, -3), Ink.Alpha(rim, 0.55f));
        }
        foreach (Lock l in locks) DrawLock(l, Gradient(-80, end), light: 0.25f);
    }

    public void Shadow(SKPath face, SKColor color) => Ink.Inside(c, face, () =>
    {
        foreach (Lock l in Lock.Parse(look.Fringe + ";" + look.Side))
            Ink.Fill(c, Curve.Moved(Band(l).Outline, 3 + turn * 4, 9), color);
        Ink.Fill(c, Curve.Moved(Curve.Closed(look.Cap), 0, 9), color);
    });

    public void Front()
    {
        Lock[] side = Lock.Parse(look.Side), fringe = Lock.Parse(look.Fringe), top = Lock.Parse(look.Top);
        SKPath cap = Curve.Closed(look.Cap), whole = new(cap);
        foreach (Lock l in side.Concat(fringe).Concat(top)) whole = whole.Op(Band(l).Outline, SKPathOp.Union) ?? whole;
        Ink.Outline(c, whole, tone.Line, 2.2f);
        foreach (Lock l in side) DrawLock(l, Gradient(-150, MathF.Max(90, l.Line[^1].Y)), light: 0.5f);
        Ink.Fill(c, cap, tone.Base, Gradient());
        Ink.Crescent(c, cap, new(-9, 2), Ink.Alpha(tone.Shade, 0.8f));
        for (int i = 0; i < fringe.Length; i++) DrawLock(fringe[i], Gradient(), light: 1, i == look.StreakLock ? look.Streak : null);
        foreach (Lock l in top) DrawLock(l, Gradient(), light: 0.6f);
        // volume: light from the upper left, dusk at the lower right
        Ink.Inside(c, whole, () =>
        {
            Ink.Glow(c, -50, -120, 130, 80, Ink.Alpha(tone.Light, 0.24f), 0.05f);
            Ink.Glow(c, 128, 10, 70, 150, Ink.Alpha(tone.Shade, 0.55f), 0.05f);
        });
        // coloured rim light along the outer right edge
        Ink.Inside(c, Curve.Poly(34, -400, 400, -400, 400, 400, 98, 400, 98, -30), () => Ink.Crescent(c, whole, new(-3.4f, 1.6f), Ink.Alpha(rim, 0.9f)));
    }

    void DrawLock(Lock l, SKShader fill, float light, string? streak = null)
    {
        Ribbon r = Band(l);
        SKPath shape = r.Outline;
        SKColor color = streak is null ? tone.Base : SKColor.Parse(streak);
        Ink.Fill(c, shape, color, streak is null ? fill : null);
        // which edge lies lower or to the right? it takes the shade
        float dark = r.Side[20].X * 0.8f + r.Side[20].Y * 0.6f > 0 ? 1 : -1;
        SKColor shade = streak is null ? tone.Shade : Tone.Of(streak).Shade;
        Ink.Fill(c, r.Slice(0.2f, 1, t => dark, t => dark * (1 - 0.95f * MathF.Min(1, (t - 0.2f) * 2.6f) * (0.55f + 0.2f * MathF.Sin(t * 9)))), Ink.Alpha(shade, 0.78f));
        if (light > 0) Shine(r, light, -dark);
        foreach (float edge in new[] { -1f, 1f })
            Ink.Fill(c, Line(r, 0.30f, edge, 2.3f), Ink.Alpha(tone.Line, 0.85f));
        if (l.Width > 30) Ink.Fill(c, Line(r, 0.45f, dark * 0.18f, 1.5f), Ink.Alpha(tone.Line, 0.4f));
    }

    static SKPath Line(Ribbon r, float from, float edge, float width)
    {
        var p = Enumerable.Range(0, 9).Select(i => r.Point(from + (1 - from) * i / 8f, edge)).ToArray();
        return new Ribbon(p, t => width / 2 * MathF.Min(1, t * 2.2f + 0.02f)).Outline;
    }

    /// The light band: a jagged piece on each lock where it crosses the ring round the head.
    void Shine(Ribbon r, float strength, float lit)
    {
        float at = -1;
        for (float t = 0.12f; t < 0.85f; t += 0.01f)
        {
            SKPoint p = r.Point(t, 0);
            if (p.Y > -103 + p.X * p.X * 0.0042f) { at = t; break; }
        }
        if (at < 0.14f) return;
        float length = 0;
        for (int i = 1; i < r.Mid.Length; i++) length += SKPoint.Distance(r.Mid[i - 1], r.Mid[i]);
        string P(float along, float u, string corner = "") { SKPoint p = r.Point(at + along / length, u * lit); return $"{p.X},{p.Y}{corner} "; }
        // each lock has its own drips, so that the ring does not look stamped
        float a = Drip(r, 1), b = Drip(r, 2), d = Drip(r, 3);
        string shape = P(-1, 0.97f, "!") + P(-3.5f - d * 2, 0.3f) + P(-2, -0.5f) + P(1, -0.95f, "!") + P(4, -0.62f) + P(8 + 9 * a, -0.5f, "!") + P(4, -0.28f) + P(5, -0.02f) + P(12 + 14 * b, 0.16f, "!") + P(6, 0.36f) + P(7, 0.56f) + P(9 + 10 * d, 0.8f, "!");
        Ink.Fill(c, Curve.Closed(shape), Ink.Alpha(Ink.Mix(Ink.Mix(tip, tone.Light, 0.5f), SKColors.White, 0.30f), 0.68f * strength));
    }

    static float Drip(Ribbon r, int salt)
    {
        float v = MathF.Sin(r.Mid[^1].X * 1.7f + r.Mid[20].Y * 2.3f + salt * 4.1f) * 43.7f;
        return v - MathF.Floor(v);
    }
}
