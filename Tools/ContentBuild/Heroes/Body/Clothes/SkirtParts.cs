using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A skirt whose hem swings: pleated, checked, or of soft cloth that falls in a few wide folds over lace.</summary>
sealed class SkirtParts(Puppet puppet, Frame frame, Costume wear)
{
    readonly Shades _cloth = Shades.Of(wear.BottomColor).Deep;
    readonly bool _isLong = wear.Bottom == BottomKind.LongSkirt, _isSoft = wear.Bottom == BottomKind.Flared;

    /// <summary>Height of its lower edge.</summary>
    public static float Hem(Frame frame, Costume wear) => frame.Low(wear.Bottom == BottomKind.LongSkirt ? 940 : 690);

    (float Y, float Half) Top => wear.Top.Kind switch
    {
        TopKind.Hoodie => (463f, frame.Hip + 14),
        TopKind.Wrap => (400f, frame.Waist + 14),
        TopKind.Knit => (374f, frame.Waist + 18),
        _ => (374f, frame.Waist + 10),
    };

    float Flare => frame.Hip + (_isLong ? 74 : _isSoft ? 100 : 66);
    int Pleats => _isLong ? 7 : _isSoft ? 5 : 9;

    /// <summary>Soft cloth over a raised knee hangs from it, and swings no more.</summary>
    bool IsLifted => _isSoft && frame.Stance.On(frame.Free).Raised > 20;

    /// <summary>How much the sides bulge below the hips.</summary>
    float Bell => IsLifted ? .3f : _isLong || _isSoft ? 0 : .5f;

    /// <summary>Where one pleat ends and the next begins, from -1 to 1; no two are equally wide, unless their colours take turns.</summary>
    float Edge(int pleat) => pleat == 0 || pleat == Pleats ? MathF.Sign(pleat - 1)
        : -1 + 2 * (pleat + (wear.Motif == Motif.Pleats ? 0 : .4f) * MathF.Sin(pleat * 2.4f)) / Pleats;

    public void Add()
    {
        var (y, x) = Top;
        var hem = Hem(frame, wear);
        puppet.Node("skirt", "hips", 0, y, new RigSpring(new(0, hem), 80, 9, .8f, .5f, .8f));
        // it covers both legs that stand apart
        frame.Swing(puppet, "skirt", frame.PointsOutwards(-frame.Free) ? 1.2f : _isLong ? 5 : 6);
        // soft cloth hangs straighter than the hips are
        if (_isSoft)
            foreach (var trunk in new[] { "Lean", "Hips" }) puppet.Bend(trunk, "skirt", RigChannel.Angle, -.6f);
        // legs that stand apart push it open
        foreach (var (_, name) in Frame.Sides) puppet.Bend("Leg" + name, "skirt", RigChannel.ScaleX, (2, 0), (14, .14f), (40, .3f), (70, .42f));
        var hold = puppet.Along(p => p.Y, (y, "hips"), (hem, "skirt"));
        puppet.Part("skirtBack", 15, hold, FarSide, 26);
        puppet.Part("skirt", 44, hold, c =>
        {
            using var shape = Outline();
            if (_isSoft)
            {
                using var lace = Outline(.965f);
                c.Move(0, 17, () => c.Part(lace, Shades.Of(Tone.Paper), 3, 1));
            }
            using var inside = Inside();
            c.Part(inside, _cloth with { Base = _cloth.Line.Mix(_cloth.Shade, .3f) }, 2.6f, 0);
            c.Part(shape, _cloth, 2.6f, 0);
            c.Inside(shape, () =>
            {
                if (_isLong) c.Down(shape, hem - 380, hem + 20, _cloth.Base, wear.Top.Accent.Mix(_cloth.Base, .2f), wear.Top.Accent.Mix(Tone.White, .3f));
                Fold(c);
                c.Cool(new(-Flare, y), new(Flare, hem + 60));
                if (_isLong) NightSky(c, Flare, hem);
            });
            using var band = new Ribbon(Curve.Points($"{-x},{y + 5} 0,{y + 12} {x},{y + 5}"), _ => 8).Outline;
            c.Part(band, Shades.Of(wear.BottomColor.Mix(Tone.Ink, .3f)), 2, .4f);
        }, 26);
    }

    /// <summary>A place on the cloth. The hem drifts to the side of the free leg.</summary>
    /// <param name="u">across, -1 to 1</param>
    /// <param name="v">down, 0 to 1</param>
    SKPoint At(float u, float v)
    {
        var (y, x) = Top;
        var over = MathF.Min(1, v * (Hem(frame, wear) - y) / (_isLong ? 190 : 130));
        var half = x + (MathF.Max(frame.Hip + 13, x + 5) - x) * MathF.Sin(over * MathF.PI / 2) + (Flare - frame.Hip - 13) * (v + Bell * v * (1 - v));
        var drift = frame.Free * (_isLong ? 124 : _isSoft ? 74 : 30) * (.55f + .45f * u * frame.Free) * MathF.Pow(v, 1.3f);
        // soft cloth swings out on the other side too, but only low down, and less where a raised knee draws it in
        var swing = _isSoft ? (IsLifted ? 12 : 34) * MathF.Max(0, -u * frame.Free) * v * v : 0;
        // the knee of the free leg pushes it out
        var (pushed, at, along) = _isLong ? (24, .52f, .17f) : (IsLifted ? 16 : 0, .66f, .34f);
        var knee = pushed * MathF.Max(0, u * frame.Free) * MathF.Exp(-MathF.Pow((v - at) / along, 2));
        // the hem of soft cloth has no corners
        var (low, end) = (Math.Clamp((v - .92f) / .08f, 0, 1), _isSoft ? 16 * MathF.Pow(Math.Clamp(u, -1, 1), 7) : 0);
        return new(u * half + drift + frame.Free * (knee - swing) - end * (1 - MathF.Sqrt(1 - low * low)),
            y + 7 + (Hem(frame, wear) - y) * v + (7 + 13 * v) * (1 - u * u) - frame.Free * u * 9 * v);
    }

    /// <summary>Each pleat ends in a corner of its own.</summary>
    /// <param name="wide">less than 1 for what is worn below, so that it comes out only at the hem</param>
    SKPath Outline(float wide = 1)
    {
        const int steps = 24;
        using var path = new SKPathBuilder();
        path.MoveTo(At(-wide, 0));
        for (var i = 1; i <= steps; i++) path.LineTo(At(-wide, (float)i / steps));
        for (var i = 0; i < Pleats; i++)
        {
            var (low, next) = (Edge(i) * wide, Edge(i + 1) * wide);
            path.QuadTo(At((low + next) / 2, 1) + new SKPoint(0, _isSoft ? 24 : 13), At(next, 1) + new SKPoint(0, 3));
            if (i < Pleats - 1 && !_isSoft) path.LineTo(At(next, 1) - new SKPoint(0, 13));
        }
        for (var i = steps; i >= 0; i--) path.LineTo(At(wide, (float)i / steps));
        path.Close();
        return path.Detach();
    }

    /// <summary>The inside of the cloth behind the legs, as far as it hangs below the hem in front.</summary>
    void FarSide(SKCanvas c)
    {
        const int steps = 24;
        var inside = _cloth with { Base = _cloth.Line.Mix(_cloth.Shade, .55f) };
        var (hem, deep, wide) = _isSoft ? (17, 24, .93f) : (0, _isLong ? 26 : 20, 1);
        var low = Enumerable.Range(0, steps + 1).Select(i => -1 + 2f * i / steps)
            .Select(u => At(u * wide, 1) + new SKPoint(0, hem + deep * MathF.Sqrt(1 - u * u)));
        using var back = new SKPathBuilder();
        back.MoveTo(At(-wide, .86f));
        foreach (var point in low) back.LineTo(point);
        back.LineTo(At(wide, .86f));
        back.Close();
        using var shape = back.Detach();
        c.Part(shape, inside, 2.6f, 0);
    }

    /// <summary>The back of the cloth, which one sees in the valleys of the hem.</summary>
    SKPath Inside() => new Ribbon([.. Enumerable.Range(0, 13).Select(i => At(-.96f + i * .16f, .97f))], _ => 9).Outline;

    /// <summary>Pleats fan out from the waist, each with a lit face and a shaded one.</summary>
    void Fold(SKCanvas c)
    {
        if (wear.Bottom == BottomKind.Tartan)
        {
            Check(c);
            SkirtMotifs.Kilt(c, Across, wear.Jacket!.Accent);
        }
        if (wear.Motif == Motif.Waves) Printed(c, SkirtMotifs.Waves);
        float[] folds = [.. Enumerable.Range(0, Pleats + 1).Select(i => Edge(i) * 100)];
        using var under = wear.Motif == Motif.Curtain ? SkirtMotifs.BelowCurtain(Across, folds) : null;
        if (under != null) SkirtMotifs.Curtain(c, under);
        if (wear.Motif == Motif.Pleats) SkirtMotifs.Pleats(c, Across, folds, Tone.Paper.Mix(wear.BottomColor, .12f));
        if (wear.Motif == Motif.Moons) SkirtMotifs.Moons(c, Across);
        if (wear.Motif == Motif.Pulse) SkirtMotifs.Pulse(c, Across, wear.Top.Accent);
        var trim = Enumerable.Range(0, 13).Select(i => At(-1.05f + i * .175f, 1) - new SKPoint(0, 17)).ToArray();
        using var stripe = new Ribbon(trim, _ => 3.2f).Outline;
        if (wear.Motif is not (Motif.Waves or Motif.Pulse)) c.Fill(stripe, (_isLong ? Tone.Gold : wear.Top.Accent).Mix(_cloth.Base, .15f));
        // pale motifs are still to be seen in it, and a light second layer stays warm
        var shaded = wear.Motif == Motif.Curtain ? Shades.Of(SkirtMotifs.Under) : _cloth;
        var dark = shaded.Darker().Mix(SKColors.White, wear.Motif == Motif.None ? 0 : .34f);
        c.Layer(SKBlendMode.Multiply, () =>
        {
            using var far = Curve.Closed("44,0! 58,20 52,55 62,80 56,105! 120,105! 120,0!", Across);
            c.Fill(far, dark);
        });
        c.Layer(SKBlendMode.Multiply, () =>
        {
            Beside(c, IsLifted ? .34f : _isSoft ? .52f : .42f, dark);
            if (under == null) return;
            c.ClipPath(under, SKClipOperation.Difference, true);
            Beside(c, .62f, _cloth.Darker());
        });
        if (under != null) Nap(c, under);
        for (var i = 1; i < Pleats; i++)
        {
            var (u, top) = (Edge(i), Held(i));
            var (low, middle, high) = (At(u, 1.1f), At(u * .97f, (1 + top) / 2), At(u * .93f, top));
            c.Stroke($"{high.X},{high.Y} {middle.X},{middle.Y} {low.X},{low.Y}", _isSoft ? 2.2f : 2.8f, _cloth.Line.Thin(.85f), .8f);
        }
        // what lies above the skirt throws its shadow
        var (y, x) = Top;
        c.Turned(_cloth, Cloth.Cotton, $"{-x - 40},{y}! {x + 40},{y}! {x + 40},{y + 30}! 0,{y + 35} {-x - 40},{y + 26}!");
    }

    /// <summary>A curtain is of velvet, which is dark in the middle of a fold and glows along both sides.</summary>
    void Nap(SKCanvas c, SKPath under)
    {
        c.Save();
        c.ClipPath(under, SKClipOperation.Difference, true);
        for (var i = 0; i < Pleats; i++)
        {
            var (from, wide) = (Edge(i) * 100, (Edge(i + 1) - Edge(i)) * 100);
            Strip(.58f, .2f, _cloth.Line.Thin(.32f));
            Strip(.18f, .07f, _cloth.Lit(15).Thin(.8f));
            Strip(.92f, .03f, _cloth.Lit(12).Thin(.8f));

            void Strip(float at, float half, SKColor tone)
            {
                var (left, right) = (from + wide * (at - half), from + wide * (at + half));
                using var strip = Curve.Closed(FormattableString.Invariant(
                    $"{(left + right) * .47f},12! {left * .97f},50 {left},110! {right},110! {right * .97f},50"), Across);
                c.Fill(strip, tone);
            }
        }
        c.Restore();
    }

    /// <summary>Some of the cloth is hidden in each fold, and with it what is printed there.</summary>
    void Printed(SKCanvas c, Action<SKCanvas, Func<SKPoint, SKPoint>> print)
    {
        const float hidden = 5, beyond = 40;
        for (var i = 0; i < Pleats; i++)
        {
            var (from, to) = (Edge(i) * 100 - (i == 0 ? beyond : 0), Edge(i + 1) * 100 + (i == Pleats - 1 ? beyond : 0));
            using var pleat = Curve.Closed(FormattableString.Invariant(
                $"{from * .93f},0! {from * .97f},50 {from},120! {to},120! {to * .97f},50 {to * .93f},0!"), Across);
            var shift = new SKPoint(hidden * (Pleats / 2 - i), i % 2 == 0 ? 1.6f : -1.6f);
            c.Inside(pleat, () => print(c, p => Across(p + shift)));
        }
    }

    SKPoint Across(SKPoint p) => At(p.X / 100, p.Y / 100);

    /// <summary>How far up a fold begins: pleats are sewn into the waistband, and soft cloth runs out at different heights.</summary>
    float Held(int fold) => _isSoft ? .06f + fold * 37 % 5 * .07f : .03f;

    /// <summary>Fills what lies beside the edge of each fold, and grows wider down to the hem.</summary>
    /// <param name="wide">as a share of the way to the next edge; below 0 it lies on the left</param>
    void Beside(SKCanvas c, float wide, SKColor color)
    {
        for (var i = 1; i < Pleats; i++)
        {
            var (u, top, side) = (Edge(i) * 100, Held(i) * 100, (Edge(i + 1) - Edge(i)) * 100 * wide);
            using var shape = Curve.Closed(FormattableString.Invariant(
                $"{u * .93f},{top}! {u * .97f},{50 + top / 2} {u},110! {u + side},110! {u + side * .5f},{56 + top * .56f}"), Across);
            c.Fill(shape, color);
        }
    }

    /// <summary>Bands that follow the cloth round the body and down the pleats.</summary>
    void Check(SKCanvas c)
    {
        var (wide, thin) = (wear.Top.Accent.Mix(_cloth.Base, .45f).Thin(.75f), Tone.Paper.Thin(.45f));
        foreach (var (v, half, color) in new[] { (.2f, 7f, wide), (.31f, 2, thin), (.47f, 7, wide), (.58f, 2, thin), (.74f, 7, wide), (.85f, 2, thin) })
        {
            using var band = new Ribbon([.. Enumerable.Range(0, 13).Select(i => At(-1.05f + i * .175f, v))], _ => half).Outline;
            c.Fill(band, color);
        }
        for (var i = 0; i < Pleats; i++)
        {
            var u = Edge(i) * .4f + Edge(i + 1) * .6f;
            using var band = new Ribbon([At(u, 0), At(u, .5f), At(u, 1.05f)], t => (i % 2 == 0 ? 5 : 1.6f) * (.6f + .5f * t)).Outline;
            c.Fill(band, i % 2 == 0 ? wide : thin);
        }
    }

    /// <summary>Stars that gather towards the hem.</summary>
    void NightSky(SKCanvas c, float flare, float hem)
    {
        foreach (var (x, up, r) in new[] { (-.8f, 52f, 9f), (-.58f, 96f, 6f), (-.34f, 44f, 7f), (-.1f, 78f, 11f), (.16f, 46f, 6f), (.4f, 100f, 7f),
            (.62f, 54f, 10f), (.84f, 88f, 6f), (-.72f, 150f, 5f), (.02f, 146f, 5f), (.7f, 168f, 4.5f), (-.3f, 196f, 4f) })
        {
            using var star = Geo.Star(x * flare, hem - up, r, 4, .34f);
            c.Fill(star, Tone.Gold.Mix(_cloth.Base, up > 140 ? .45f : .1f));
        }
    }
}
