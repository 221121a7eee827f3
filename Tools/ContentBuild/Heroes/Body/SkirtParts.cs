/*
 * Hangs a skirt on a puppet as a sprung node below the hips and draws its cloth. Add is the way
 * in: it makes the node, then registers one part whose drawing lays lace, cloth, folds, stars and
 * waistband over each other in that order. Outline, Fold, Wide and Check set their points through
 * At, which turns a share across and a share down into a place, so edge, pleats and pattern stay
 * together when a measure changes. Two flags for the kind of skirt pick its widths, pleats and
 * trimmings.
 */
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
        TopKind.Hoodie => (466f, frame.Hip + 8),
        TopKind.Wrap => (400f, frame.Waist + 14),
        TopKind.Knit => (374f, frame.Waist + 18),
        _ => (374f, frame.Waist + 10),
    };

    /// <summary>
    /// Half the width at the hem, before the drift. At reaches it at v = 1 if the hem lies at least
    /// 90 below the top and the top is no wider than Hip + 8.
    /// </summary>
    float Flare => frame.Hip + (_isLong ? 74 : _isSoft ? 82 : 66);
    /// <summary>
    /// Half the number of pleats, since u runs from -1 to 1: 6 gives twelve and 2.5 gives five. It
    /// has to be a multiple of one half, or the last pleat would not end at u = 1.
    /// </summary>
    float Pleats => _isLong ? 3 : _isSoft ? 2.5f : 6;

    public void Add()
    {
        var (y, x) = Top;
        var hem = Hem(frame, wear);
        // The node comes first, because the swing and the bends below refer to it by name.
        puppet.Node("skirt", "hips", 0, y, new RigSpring(new(0, hem), 80, 9, .8f, .5f, .8f));
        frame.Swing(puppet, "skirt", _isLong ? 5 : 6);
        // legs that stand apart push it open
        foreach (var (_, name) in Frame.Sides) puppet.Bend("Leg" + name, "skirt", RigChannel.ScaleX, (2, 0), (14, .14f), (40, .3f));
        puppet.Part("skirt", 44, puppet.Along(p => p.Y, (y, "hips"), (hem, "skirt")), c =>
        {
            using var shape = Outline();
            // The lace is the same outline 17 lower and painted first, so only its rim shows below
            // the cloth.
            if (_isSoft) c.Move(0, 17, () => c.Part(shape, Shades.Of(Tone.Paper), 3, 1));
            c.Part(shape, _cloth, 3.9f, 0);
            c.Inside(shape, () =>
            {
                // The long skirt's change of colour goes under the folds; painted later, it would
                // cover them.
                if (_isLong) c.Down(shape, hem - 330, hem + 20, _cloth.Base, _cloth.Base.Mix(wear.Top.Accent, .75f));
                Fold(c);
                c.Cool(new(-Flare, y), new(Flare, hem + 60));
                if (_isLong) NightSky(c, Flare, hem);
            });
            // Its middle line runs 2 above the cloth's upper edge, so the band hides the outline
            // there.
            using var band = new Ribbon(Curve.Points($"{-x},{y + 5} 0,{y + 12} {x},{y + 5}"), _ => 8).Outline;
            c.Part(band, Shades.Of(wear.BottomColor.Mix(Tone.Ink, .3f)), 2, .4f);
        }, 44);
    }

    /// <summary>A place on the cloth. The hem drifts to the side of the free leg.</summary>
    /// <param name="u">across, -1 to 1</param>
    /// <param name="v">down, 0 to 1</param>
    SKPoint At(float u, float v)
    {
        var (y, x) = Top;
        // Within the first 90 below the top the cloth swells from waist to hip along a quarter of
        // a sine; further down only the even flare widens it.
        var over = MathF.Min(1, v * (Hem(frame, wear) - y) / 90);
        var half = x + (MathF.Max(frame.Hip + 13, x + 5) - x) * MathF.Sin(over * MathF.PI / 2) + (Flare - frame.Hip - 13) * v;
        // With Free at 1, the hem of a long skirt moves 124 at u = 1 but only 12.4 at u = -1.
        // Nothing moves at the waist, where v is 0. A negative v would give no number here.
        var drift = frame.Free * (_isLong ? 124 : 30) * (.55f + .45f * u * frame.Free) * MathF.Pow(v, 1.3f);
        return new(u * half + drift, y + 7 + (Hem(frame, wear) - y) * v + 7 * (1 - u * u) - frame.Free * u * 9 * v);
    }

    /// <summary>Each pleat ends in a corner of its own.</summary>
    SKPath Outline()
    {
        const int steps = 10;
        using var path = new SKPathBuilder();
        path.MoveTo(At(-1, 0));
        for (var i = 1; i <= steps; i++) path.LineTo(At(-1, (float)i / steps));
        // From the left edge the path follows the hem to the right, then climbs the right edge;
        // the caller disposes of it.
        for (var i = 0; i < 2 * Pleats; i++)
        {
            var (low, next) = (-1 + i / Pleats, -1 + (i + 1) / Pleats);
            path.QuadTo(At((low + next) / 2, 1) + new SKPoint(0, _isSoft ? 24 : 7), At(next, 1) + new SKPoint(0, 3));
            // The step from 3 below the hem to 4 above it makes the corner. The last pleat has
            // none, as the right edge goes on from there.
            if (i < 2 * Pleats - 1 && !_isSoft) path.LineTo(At(next, 1) - new SKPoint(0, 4));
        }
        for (var i = steps; i >= 0; i--) path.LineTo(At(1, (float)i / steps));
        path.Close();
        return path.Detach();
    }

    /// <summary>Each pleat has a lit face and a shaded one; they open towards the hem, and the side away from the light lies in the shade.</summary>
    void Fold(SKCanvas c)
    {
        if (wear.Bottom == BottomKind.Tartan) Check(c);
        // Thirteen points from u = -1.05 to 1.05 pass both edges, and the clip in Add trims the
        // ends.
        var trim = Enumerable.Range(0, 13).Select(i => At(-1.05f + i * .175f, 1) - new SKPoint(0, 17)).ToArray();
        using var stripe = new Ribbon(trim, _ => 3.2f).Outline;
        c.Fill(stripe, (_isLong ? Tone.Gold : wear.Top.Accent).Mix(_cloth.Base, .15f));
        // Counting starts at 1 because u = -1 is the edge itself: twelve pleats have eleven folds
        // between them.
        for (var i = 1; i < 2 * Pleats; i++)
        {
            var u = -1 + i / Pleats;
            var (a, b, e, wide) = (At(u, .05f), At(u, .5f), At(u, 1.04f), .52f / Pleats);
            var (f, g) = (At(u + wide, 1.04f), At(u + wide * .5f, .5f));
            if (_isSoft)
            {
                // Hollows reach high and less high by turns, so that the soft folds look uneven.
                Wide(c, u, i % 2 == 0 ? .14f : .34f);
                continue;
            }
            c.Turned(_cloth, Cloth.Cotton, $"{a.X},{a.Y}! {b.X},{b.Y} {e.X},{e.Y}! {f.X},{f.Y}! {g.X},{g.Y}");
            c.Stroke($"{a.X},{a.Y} {b.X},{b.Y} {e.X},{e.Y}", 2.8f, _cloth.Line.Thin(.85f), .8f);
        }
        // The corners 300 further right lie far outside the cloth, so the shade fills all that
        // remains on that side.
        var (top, middle, low) = (At(.5f, 0), At(.3f, .5f), At(.42f, 1.1f));
        c.Turned(_cloth, Cloth.Cotton, $"{top.X},{top.Y}! {middle.X},{middle.Y} {low.X},{low.Y}! {low.X + 300},{low.Y}! {top.X + 300},{top.Y}!");
        // what lies above the skirt throws its shadow
        var (y, x) = Top;
        c.Turned(_cloth, Cloth.Cotton, $"{-x - 40},{y}! {x + 40},{y}! {x + 40},{y + 30}! 0,{y + 35} {-x - 40},{y + 26}!");
    }

    /// <summary>The hollow between two waves of the hem, which runs out towards the waist.</summary>
    void Wide(SKCanvas c, float u, float top)
    {
        var (tip, left, right, middle) = (At(u * .92f, top), At(u - .09f, 1.1f), At(u + .15f, 1.1f), At(u + .02f, .62f));
        c.Turned(_cloth, Cloth.Cotton, $"{tip.X},{tip.Y}! {middle.X + 9},{middle.Y} {right.X},{right.Y}! {left.X},{left.Y}! {middle.X - 5},{middle.Y}");
        c.Stroke($"{tip.X},{tip.Y} {middle.X - 4},{middle.Y} {left.X + 8},{left.Y}", 2.6f, _cloth.Line.Thin(.7f), .8f);
        var (from, to) = (At(u - .2f, .5f), At(u - .22f, .96f));
        c.Stroke($"{from.X},{from.Y} {(from.X + to.X) / 2},{(from.Y + to.Y) / 2} {to.X},{to.Y}", 9, _cloth.Light.Thin(.4f), .7f);
    }

    /// <summary>Bands that follow the cloth round the body and down the pleats.</summary>
    void Check(SKCanvas c)
    {
        var (wide, thin) = (wear.Top.Accent.Mix(_cloth.Base, .45f).Thin(.75f), Tone.Paper.Thin(.45f));
        // Each wide band has a thin one .11 below it, and the pair repeats every .27.
        foreach (var (v, half, color) in new[] { (.2f, 7f, wide), (.31f, 2, thin), (.47f, 7, wide), (.58f, 2, thin), (.74f, 7, wide), (.85f, 2, thin) })
        {
            using var band = new Ribbon([.. Enumerable.Range(0, 13).Select(i => At(-1.05f + i * .175f, v))], _ => half).Outline;
            c.Fill(band, color);
        }
        for (var i = 0; i < 2 * Pleats; i++)
        {
            // At .72 of a pleat the band lies on the lit face, clear of the shaded one, which
            // takes up .52 at the hem.
            var u = -1 + (i + .72f) / Pleats;
            using var band = new Ribbon([At(u, 0), At(u, .5f), At(u, 1.05f)], t => (i % 2 == 0 ? 5 : 1.6f) * (.6f + .5f * t)).Outline;
            c.Fill(band, i % 2 == 0 ? wide : thin);
        }
    }

    /// <summary>Stars that gather towards the hem.</summary>
    void NightSky(SKCanvas c, float flare, float hem)
    {
        // Places are a share of the flare and a height above the hem. They bypass At, so the stars
        // do not follow the drift.
        foreach (var (x, up, r) in new[] { (-.8f, 52f, 9f), (-.58f, 96f, 6f), (-.34f, 44f, 7f), (-.1f, 78f, 11f), (.16f, 46f, 6f), (.4f, 100f, 7f),
            (.62f, 54f, 10f), (.84f, 88f, 6f), (-.72f, 150f, 5f), (.02f, 146f, 5f), (.7f, 168f, 4.5f), (-.3f, 196f, 4f) })
        {
            using var star = Geo.Star(x * flare, hem - up, r, 4, .34f);
            // The four stars higher than 140 sink further into the cloth's colour, which makes the
            // sky fade upwards.
            c.Fill(star, Tone.Gold.Mix(_cloth.Base, up > 140 ? .45f : .1f));
        }
    }
}
