namespace Pelso.ContentBuild.Heroes;

/// <summary>Outline and measures of a face without its eyes.</summary>
sealed class FaceShape(HeroLook look)
{
    /// <param name="Eyes">height of their middle; the older, the higher</param>
    /// <param name="Smile">how wide the mouth is</param>
    /// <param name="Ear">how far out the ears are: a narrow face has them closer</param>
    /// <param name="Plane">how wide the jaw that turns away is: hardly at all in a child's face</param>
    /// <param name="Lean">how much less far the mouth slides when the face turns, or it would reach the edge of a lean one</param>
    /// <param name="Run">how soon a cheek that turns away runs in below its bone: late where it is full, or the jaw firm</param>
    /// <param name="Jaw">the right half from the chin up to the temple</param>
    sealed record Form(float Eyes, float Mouth, float Smile, float Nose, float Ear, float Plane, float Lean, float Run, string Jaw)
    {
        public SKPoint[] Line { get; } = Curve.Points(Jaw);
    }

    /// <summary>How far the chin sinks when the mouth opens.</summary>
    public const float Sinks = 6;

    /// <summary>Down to the ears all heads are alike; from there on the jaw grows longer and slimmer.</summary>
    const float Jawbone = 14;

    static readonly Dictionary<FaceKind, Form> Forms = new()
    {
        // short, with cheeks as full as a child's and a small chin
        [FaceKind.Round] = new(31, 75.5f, .9f, 62, 93, 7.8f, 0, 2.1f, "0,98 12,97.2 38,90.6 68.5,72.5 90,45 94,12 92,-28"),
        // the same, on a chin that is already firm
        [FaceKind.Apple] = new(27, 77.5f, 1.12f, 63, 90, 9.1f, 0, 1.9f, "0,102 14,100.8 36,90 64,71 86,46 92,14 91,-28"),
        // widest at the cheekbones, and from there a soft line to a small chin
        [FaceKind.Heart] = new(25.5f, 78.5f, 1.04f, 63, 91, 9.8f, 0, 1.5f, "0,103.6 12,102.2 34,90 61,70 84,44 91,14 91,-28"),
        [FaceKind.Oval] = new(25.5f, 78.5f, 1.08f, 63, 91, 11.3f, 0, 1.55f, "0,105 11,103.6 34,94 60,74 79,46 87,16 88,-28"),
        // a long bow without any corner
        [FaceKind.Soft] = new(24, 79, 1.12f, 63.5f, 88, 10.1f, 0, 1.75f, "0,105 20,104 45,94.5 66,76 80,50 86,16 87,-28"),
        [FaceKind.Broad] = new(21, 79.5f, 1.42f, 64, 91, 10.4f, 0, 1.65f, "0,109.5 12,108.2 34,97.5 58,77 76,50 85,15 87,-28"),
        // hollow below the cheeks, with a pointed chin
        [FaceKind.Slender] = new(23, 81.5f, .88f, 65, 87, 11.3f, 0, 1.35f, "0,109 9,107.4 31,95 55,75 76,46 85,15 88,-28"),
        // straight from the cheekbone to the chin
        [FaceKind.Angular] = new(21, 80, 1.28f, 63.5f, 87, 14, 0, 1.6f, "0,108.5 15,108 28,102.5 51,85 71,63 82,38 86,12 87,-28"),
        // the same, but leaner and longer
        [FaceKind.Keen] = new(16, 82, 1.12f, 67, 85, 12, .6f, 1.2f, "0,110 12,109 32,97.5 55,75 72,48 81,16 84,-28"),
        // narrow, with flat cheeks and a firm jaw far down
        [FaceKind.Long] = new(10.5f, 85, 1, 68.5f, 82, 14.8f, .5f, 1.4f, "0,110 15,109.4 32,101 51,83 65,60 74,32 80,8 83,-28"),
        // as long, but the jaw has its corner below the ear
        [FaceKind.Noble] = new(11.5f, 82.5f, 1.3f, 65, 84, 10.5f, 0, 1.5f, "0,111 15,110 31,102 54,82 70,56 79,16 84,-28"),
        // broad cheekbones, from which the jaw runs straight to a firm chin
        [FaceKind.Square] = new(13, 81, 1.5f, 65, 85, 13.5f, .6f, 1.45f, "0,111.5 26,111 45,105.6 63,89 74.5,68 80,47 84,24 84,0 78,-30"),
    };

    /// <summary>
    /// How far the shade reaches in from a jaw whose plane is 12, from the chin up to the cheekbone, where it has left the face: in one bow on a full cheek,
    /// deep into a hollow one, and round the corner of a firm jaw.
    /// </summary>
    Func<float, float> Shaded => look.Face switch
    {
        FaceKind.Round or FaceKind.Apple or FaceKind.Heart or FaceKind.Soft => _full,
        FaceKind.Slender or FaceKind.Noble => _hollow,
        FaceKind.Square or FaceKind.Broad => _firm,
        _ => _even,
    };

    static readonly Func<float, float> _even = Ribbon.Widths(0, 5, 12, 15, 9, 1, -4), _full = Ribbon.Widths(2, 7, 9, 9, 7, 4, 0),
        _hollow = Ribbon.Widths(0, 3, 10, 21, 21, -1, -6), _firm = Ribbon.Widths(3, 10, 14, 11, 10, 9, 4);

    readonly Form _form = Forms[look.Face];
    SKPoint[]? _line;

    public float Eyes => _form.Eyes - look.Long * .2f;
    public float Mouth => _form.Mouth + look.Long * .72f;
    public float Smile => _form.Smile;
    public float Ear => _form.Ear;
    public float Lean => _form.Lean;
    public float Chin => _form.Line[0].Y + look.Long;

    /// <summary>Lower edge of the nose.</summary>
    public float Nose => _form.Nose + look.Long * .4f;

    /// <summary>Whether the nose has a side in the shade from the brows down, and a muscle shows on the neck.</summary>
    public bool IsGrown => look.Face is FaceKind.Keen or FaceKind.Long or FaceKind.Noble or FaceKind.Square;

    /// <summary>How full the near cheek of a turned face is.</summary>
    public float Full => look.Face switch { FaceKind.Apple => 2, FaceKind.Heart => 1.5f, FaceKind.Square => .9f, _ => IsYoung ? 1 : .5f };

    public bool IsYoung => look.Face is FaceKind.Round or FaceKind.Apple or FaceKind.Heart;

    /// <summary>How deep the eye of a turned face lies behind brow and cheekbone.</summary>
    public float Hollow => look.Face == FaceKind.Square ? 7.6f : IsYoung ? 3.4f : 4.6f;

    public SKPath Outline => Curve.Both($"{Text(Jaw)} {(look.Face == FaceKind.Square ? "71,-62 46,-114 0,-130" : "94,-70 60,-130 0,-146")}");

    /// <summary>What turns away from a lamp on the left: the cheekbone stays in the light, and below it the shade follows the jaw.</summary>
    public SKPath Side
    {
        get
        {
            SKPoint middle = new(0, 20);
            var jaw = Jaw;
            var shaded = Shaded;
            var border = jaw.Select((p, i) => p + (middle - p).Unit().Times(shaded(i / (jaw.Length - 1f)) * _form.Plane / 12));
            return Curve.Closed($"{Text(border)} 130,{jaw[^1].Y}! 130,150! 0,150!");
        }
    }

    /// <summary>How far out the cheek is at a height.</summary>
    public float Wide(float y)
    {
        var line = Line;
        var i = Math.Clamp(Array.FindIndex(line, p => p.Y >= y), 1, line.Length - 1);
        var (high, low) = (line[i - 1], line[i]);
        return high.X + (low.X - high.X) * Math.Clamp((y - high.Y) / MathF.Max(.01f, low.Y - high.Y), 0, 1);
    }

    /// <summary>The right half of the outline from a height down to the chin.</summary>
    public IEnumerable<SKPoint> Cheek(float from) => Line.SkipWhile(p => p.Y < from);

    /// <summary>Many points of meshes ask for it: the right half of the outline from the temple down to the chin.</summary>
    SKPoint[] Line => _line ??= Measured();

    SKPoint[] Measured()
    {
        using var outline = Outline;
        using var measure = new SKPathMeasure(outline);
        return [.. Enumerable.Range(0, (int)measure.Length).Select(along => measure.GetPosition(along)).Where(static p => p is { X: >= 0, Y: > -80 })
            .OrderBy(static p => MathF.Atan2(p.Y, p.X))];
    }

    public float Run => _form.Run;

    /// <summary>The right half from the chin up to the temple.</summary>
    SKPoint[] Jaw
    {
        get
        {
            var chin = _form.Line[0].Y;
            return Array.ConvertAll(_form.Line, p =>
            {
                var low = Math.Clamp((p.Y - Jawbone) / (chin - Jawbone), 0, 1);
                return new SKPoint(p.X * (1 + (look.Jaw - 1) * MathF.Sqrt(low)), p.Y + look.Long * low);
            });
        }
    }

    static string Text(IEnumerable<SKPoint> points) => string.Join(' ', points.Select(p => FormattableString.Invariant($"{p.X},{p.Y}")));
}
