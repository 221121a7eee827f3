namespace Pelso.Engine.Animation;

/// <summary>How a value gets from one key to the next: maps 0 to 1 onto 0 to 1, and may overshoot in between.</summary>
public sealed class Ease
{
    readonly Func<float, float> _formula;

    Ease(Func<float, float> formula) => _formula = formula;

    public static readonly Ease Linear = new(static t => t);
    public static readonly Ease OutQuad = new(static t => t * (2 - t));

    /// <summary>Holds the old value until the next key.</summary>
    public static readonly Ease Step = new(static t => t < 1 ? 0 : 1);

    /// <summary>A smooth run through all keys, which never leaves the range of its neighbours.</summary>
    public static readonly Ease Cubic = new(static t => t * t * (3 - 2 * t));

    static readonly Dictionary<string, Ease> Named = Catalogue();

    public float At(float t) => _formula(t);

    /// <summary>
    /// A name ("out-quad", or "easeOutQuad" as scripts write it), or the four numbers of a cubic Bezier; none if unknown.
    /// </summary>
    public static Ease? Find(string words)
    {
        if (Named.TryGetValue(words, out var ease)) return ease;
        return Templates.Values.Numbers(words, 4) is { } n ? Bezier(n[0], n[1], n[2], n[3]) : null;
    }

    /// <summary>Lets texts call an ease by a name of the look.</summary>
    public static void Add(string name, Ease ease) => Named[name] = ease;

    /// <summary>The curve from (0, 0) to (1, 1) with these two handles.</summary>
    public static Ease Bezier(float x1, float y1, float x2, float y2)
    {
        x1 = Math.Clamp(x1, 0, 1);
        x2 = Math.Clamp(x2, 0, 1);
        return new(t =>
        {
            if (t <= 0 || t >= 1) return Math.Clamp(t, 0, 1);
            // The handles' x lie within 0 and 1, so x only grows and halving always finds the place.
            float low = 0, high = 1, at = t;
            for (var i = 0; i < 20; i++)
            {
                var x = Along(at, x1, x2) - t;
                if (MathF.Abs(x) < 1e-5f) break;
                if (x > 0) high = at;
                else low = at;
                at = (low + high) / 2;
            }
            return Along(at, y1, y2);
        });
    }

    static float Along(float t, float first, float second)
    {
        var rest = 1 - t;
        return 3 * rest * rest * t * first + 3 * rest * t * t * second + t * t * t;
    }

    static Dictionary<string, Ease> Catalogue()
    {
        var named = new Dictionary<string, Ease> { ["linear"] = Linear, ["step"] = Step, ["cubic"] = Cubic };
        void Family(string name, Func<float, float> start)
        {
            float End(float t) => 1 - start(1 - t);
            float Both(float t) => t < .5f ? start(2 * t) / 2 : .5f + End(2 * t - 1) / 2;
            var capital = char.ToUpperInvariant(name[0]) + name[1..];
            named[$"in-{name}"] = named[$"easeIn{capital}"] = new(start);
            named[$"out-{name}"] = named[$"easeOut{capital}"] = new(End);
            named[$"in-out-{name}"] = named[$"easeInOut{capital}"] = new(Both);
        }
        Family("quad", static t => t * t);
        Family("cubic", static t => t * t * t);
        Family("quart", static t => t * t * t * t);
        Family("quint", static t => t * t * t * t * t);
        Family("sine", static t => 1 - MathF.Cos(t * MathF.PI / 2));
        Family("expo", static t => t <= 0 ? 0 : t >= 1 ? 1 : MathF.Pow(2, 10 * (t - 1)));
        Family("circ", static t => 1 - MathF.Sqrt(MathF.Max(0, 1 - t * t)));
        Family("back", static t => t * t * (2.70158f * t - 1.70158f));
        Family("bounce", static t => 1 - Bounce(1 - t));
        Family("elastic", static t => t <= 0 ? 0 : t >= 1 ? 1 : -MathF.Pow(2, 10 * (t - 1)) * MathF.Sin((t - 1.075f) * MathF.Tau / .3f));
        named["spring"] = new(static t =>
            t <= 0 ? 0 : t >= 1 ? 1 : (MathF.Sin(t * MathF.PI * (.2f + 2.5f * t * t * t)) * MathF.Pow(1 - t, 2.2f) + t) * (1 + 1.2f * (1 - t)));
        named["punch"] = new(static t => t is <= 0 or >= 1 ? 0 : MathF.Pow(2, -10 * t) * MathF.Sin(t * MathF.Tau / .3f));
        return named;
    }

    static float Bounce(float t) => t switch
    {
        < 1 / 2.75f => 7.5625f * t * t,
        < 2 / 2.75f => 7.5625f * (t -= 1.5f / 2.75f) * t + .75f,
        < 2.5f / 2.75f => 7.5625f * (t -= 2.25f / 2.75f) * t + .9375f,
        _ => 7.5625f * (t -= 2.625f / 2.75f) * t + .984375f,
    };
}
