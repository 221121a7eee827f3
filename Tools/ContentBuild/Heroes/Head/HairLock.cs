namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// One lock as hair falls: a broad band, smaller tips that part from it on either side, and now and then a single hair that stands off.
/// All of it is one part of the figure and swings together.
/// </summary>
sealed class HairLock
{
    readonly Shine _shine;

    /// <param name="shine">smooth and soft hair stays together to its ends</param>
    public HairLock(HairPart part, Shine shine)
    {
        (Part, _shine) = (part, shine);
        var width = Profile(part.End, part.Width, part.Layer);
        // on the crown no root has a corner
        Band = part.End == LockEnd.Spike ? new Ribbon(Swung(Curve.Points(part.Line)), width)
            : new Ribbon(Curve.Points(part.Line), part.Layer is HairLayer.Fringe or HairLayer.Top ? t => width(t) * MathF.Min(1, MathF.Sqrt(t * 9)) : width);
        Beneath = [.. Tips()];
        Outline = part.End == LockEnd.Blunt ? Cut() : part.End == LockEnd.Curl ? Wound()
            : Beneath.Aggregate(Band.Outline, (whole, tip) => whole.Op(tip.Outline, SKPathOp.Union) ?? whole);
    }

    public HairPart Part { get; }
    public Ribbon Band { get; }

    /// <summary>Whether it hangs from where hair is tied together, off the skull.</summary>
    public bool IsTail => Part.Layer == HairLayer.Back && Band.Beside(0, 0).Length > 100;

    /// <summary>What comes out from under the band.</summary>
    public IReadOnlyList<Ribbon> Beneath { get; }

    public SKPath Outline { get; }

    /// <summary>The shadow on what lies beneath: a lock stands off from its root on, and comes back at its tip.</summary>
    public SKPath Thrown(SKPoint by)
    {
        if (Part.End is LockEnd.Blunt or LockEnd.Curl) return Outline.Moved(by.X, by.Y);
        const int steps = 50;
        using var builder = new SKPathBuilder();
        builder.AddPoly([.. Side(-1), .. Side(1).Reverse()], true);
        return builder.Detach();

        IEnumerable<SKPoint> Side(int u) => Enumerable.Range(0, steps + 1).Select(i => (float)i / steps)
            .Select(t => Band.Point(t, u) + by.Times(MathF.Pow(MathF.Sin(MathF.PI * t), .8f)));
    }

    /// <summary>Only ends that hang or stand free are dyed: on the forehead and on the crown hair keeps its colour.</summary>
    public bool IsDyed => Part.IsDipped || !Part.IsOver && (Part.Layer, Part.End) switch
    {
        (_, LockEnd.Streak or LockEnd.Blunt) => false,
        (HairLayer.Top, var end) => end == LockEnd.Spike,
        (HairLayer.Fringe, _) => Part.Width < 80 && MathF.Abs(Band.End.X) > 84 && Band.End.Y > -16,
        (HairLayer.Side, LockEnd.Plain) => Band.End.Y > -90 || Band.End.Length > 200,
        _ => true,
    };

    /// <summary>Between these places across a lock, in its widths, dye climbs in points.</summary>
    static readonly float[] _strands = [-1, -.42f, -.28f, -.14f, 0, .14f, .28f, .42f, 1];

    /// <summary>
    /// How much dye the lock has taken: on each it begins at another height, and climbs along the strands; beside the face there is only a touch of it.
    /// </summary>
    public void Dip(SKCanvas c)
    {
        const int steps = 24;
        var isBesideFace = Part.Layer == HairLayer.Side && Band.End is { X: > 0 and < 136, Y: < 160 };
        var (from, most) = Part.Layer == HairLayer.Fringe || isBesideFace ? (.58f + .14f * Chance(31), .7f) : (.22f + .26f * Chance(31), 1);
        if (Part.IsDipped) (from, most) = (.66f, .9f);
        // in a bow they cover each other
        using var paint = new SKPaint { BlendMode = SKBlendMode.Src };
        for (var strand = 1; strand < _strands.Length; strand++)
        {
            var (places, colors) = (new SKPoint[2 * steps + 4], new SKColor[2 * steps + 4]);
            for (var i = 0; i < places.Length; i++)
            {
                var t = MathF.Min(1, (float)(i / 2) / steps);
                // beyond the tip lie the ends of the strands beneath
                var middle = Band.Beside(t, 0) + (i / 2 > steps ? (Band.End - Band.Beside(.95f, 0)).Unit().Times(Part.Width) : default);
                var at = strand - 1 + i % 2;
                places[i] = middle + (Band.Beside(t, 1) - Band.Beside(t, 0)).Times(Part.Width * _strands[at]);
                var begins = from + (at % 2 == 0 || IsTail ? 0 : (.92f - from) * (.3f + .3f * Chance(at)));
                var share = Math.Clamp((t - begins) / (.62f * (.96f - from)), 0, 1);
                colors[i] = SKColors.White.Fade(most * share * share * (3 - 2 * share));
            }
            using var vertices = SKVertices.CreateCopy(SKVertexMode.TriangleStrip, places, colors);
            c.DrawVertices(vertices, SKBlendMode.Dst, paint);
        }
    }

    /// <summary>A lock swells from a thin root; a soft one stays broad to its round end; a spike is widest close to its root.</summary>
    static Func<float, float> Profile(LockEnd end, float width, HairLayer layer) => end switch
    {
        LockEnd.Soft => t => width / 2 * (1 - MathF.Pow(t, 3.4f)) * (t < .35f ? .45f + .55f * Rise(t, .35f) : 1),
        LockEnd.Spike => t => width / 2 * (1 - MathF.Pow(t, 1.35f)) * MathF.Pow(Rise(t, .38f), 1.4f),
        LockEnd.Blunt when layer == HairLayer.Fringe => t => width / 2 * (.66f + .34f * Rise(t, .42f)),
        LockEnd.Blunt => t => width / 2 * (t < .42f ? Swell(t) : 1 - .2f * (t - .42f) / .58f),
        // it lies on the others, and has a point at both ends
        LockEnd.Streak => t => width / 2 * (t < .42f ? Rise(t, .42f) : 1 - MathF.Pow((t - .42f) / .58f, 1.38f)),
        LockEnd.Curl => t => width / 2 * (t < .3f ? .5f + .5f * Rise(t, .3f) : MathF.Sqrt(MathF.Max(0, 1 - MathF.Pow((t - .3f) / .7f, 3)))),
        _ when layer == HairLayer.Fringe =>
            t => width / 2 * (t < .42f ? .5f + .5f * Rise(t, .42f) : 1 - MathF.Pow((t - .42f) / .58f, 1.32f)),
        _ => t => width / 2 * (t < .42f ? Swell(t) : 1 - MathF.Pow((t - .42f) / .58f, 1.38f)),
    };

    static float Swell(float t) => .22f + .78f * Rise(t, .42f);

    /// <summary>From 0 at the root to 1 at a place along the lock.</summary>
    static float Rise(float t, float full) => MathF.Sin(MathF.Min(1, t / full) * MathF.PI / 2);

    /// <summary>A spike is no cone: it swings out, and its tip comes back.</summary>
    static SKPoint[] Swung(SKPoint[] way)
    {
        if (way.Length != 3) return way;
        var (root, middle, tip) = (way[0], way[1], way[2]);
        var along = tip - root;
        var across = new SKPoint(-along.Y, along.X).Unit();
        var bow = (middle - root).X * across.X + (middle - root).Y * across.Y;
        // those that are nearly straight fall outwards with their weight
        var side = MathF.Abs(bow) > along.Length * .05f ? MathF.Sign(bow) : across.Y * (tip.Y < root.Y ? -1 : 1) > 0 ? 1 : -1;
        var swing = across.Times(side * along.Length * .10f);
        return [root, middle + swing, Curve.Mix(middle, tip, .62f) + swing.Times(.7f), tip];
    }

    IEnumerable<Ribbon> Tips()
    {
        // a fringe is of few and large shapes, and so is what hangs behind
        if (Part.Width < 34 || Part.Layer is HairLayer.Fringe or HairLayer.Back || Part.End is not LockEnd.Plain || _shine is not (Shine.Ring or Shine.Tips))
            yield break;
        yield return Tip(Outwards, 14 + 20 * Chance(2) + Band.Length * .05f, .70f, .46f);
    }

    /// <summary>Where scissors went straight through, fine strands end side by side, none as long as the next.</summary>
    SKPath Cut()
    {
        var count = (int)MathF.Max(1, Part.Width / 30);
        var ends = new List<SKPoint>();
        for (var i = 0; i < count; i++)
        {
            var (from, to, uneven) = (Edge(i), Edge(i + 1), 1.8f * Chance(i + 20));
            ends.AddRange([At(from, Gap(i)), At(from + (to - from) * .08f, Gap(i) * .3f + uneven), At(from + (to - from) * .3f, uneven * .5f),
                At(from + (to - from) * .7f, uneven * .7f), At(to - (to - from) * .08f, Gap(i + 1) * .3f + uneven)]);
        }
        return Ending(ends);

        float Edge(int i) => -1 + 2 * (i + (i == 0 || i == count ? 0 : .8f * (Chance(i) - .5f))) / count;
        float Gap(int i) => i == 0 || i == count ? 5 : 1 + 3 * Chance(i + 9);
    }

    /// <param name="up">how far before the tip of the whole lock</param>
    SKPoint At(float u, float up) => Band.Point(1 - up / Band.Length, u);

    /// <summary>The lock with other ends than its band has.</summary>
    SKPath Ending(IEnumerable<SKPoint> ends)
    {
        using var builder = new SKPathBuilder();
        builder.AddPoly([.. Side(-1), .. ends, .. Side(1).Reverse()], true);
        return builder.Detach();

        IEnumerable<SKPoint> Side(int u) => Enumerable.Range(0, 40).Select(i => Band.Point(i / 52f, u));
    }

    /// <summary>A curl is so narrow that the edges of its band cross: it is what a ball covers on its way.</summary>
    SKPath Wound()
    {
        using var builder = new SKPathBuilder();
        for (var t = 0f; t <= 1; t += .02f)
        {
            var (at, edge) = (Band.Point(t, 0), Band.Point(t, 1));
            builder.AddCircle(at.X, at.Y, SKPoint.Distance(at, edge));
        }
        using var balls = builder.Detach();
        return balls.Simplify() ?? Band.Outline;
    }

    /// <summary>The edge that looks away from the face.</summary>
    int Outwards => (Band.Beside(.6f, 1).X - Band.Beside(.6f, 0).X) * Band.Beside(.6f, 0).X > 0 ? 1 : -1;

    /// <param name="early">how much before the lock it ends</param>
    /// <param name="away">how far from the middle of the lock, in halves of its width</param>
    Ribbon Tip(int side, float early, float away, float width)
    {
        var half = Part.Width / 2;
        var to = 1 - early / Band.Length;
        var from = MathF.Max(.2f, to - 100 / Band.Length);
        return new Ribbon([At(0, .3f), At(.4f, .56f), At(.74f, .80f), At(1, .94f)],
            t => half * width * MathF.Min(1, t * 1.7f) * (1 - MathF.Pow(t, 1.35f)));

        SKPoint At(float t, float share) => Band.Beside(from + (to - from) * t, side * half * away * share);
    }

    /// <summary>A number from 0 to 1 that is always the same for this lock.</summary>
    float Chance(int salt)
    {
        var v = MathF.Sin(Band.End.X * 1.7f + Band.Beside(.5f, 0).Y * 2.3f + salt * 4.1f) * 43.7f;
        return v - MathF.Floor(v);
    }
}
