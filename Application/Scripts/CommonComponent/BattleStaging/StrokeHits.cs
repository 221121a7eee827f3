using System.Numerics;

namespace Pelso.CommonComponent.BattleStaging;

/// <summary>Draws what a blow does to the struck one.</summary>
static class StrokeHits
{
    /// <summary>How wide the further edges are, and how much of the screen the first one crosses.</summary>
    const float Thin = .9f, Reach = .45f;

    /// <summary>How much of an arrow's way is seen before the arms of whom it meets, and how broad it is.</summary>
    const float Shot = 8, Shaft = 3.4f;

    /// <summary>How much larger its flash is than that of a weapon in a hand.</summary>
    const float Piercing = 1.15f;

    static readonly Vector2 Heart = new(0, .9f), Touched = new(-1.4f, .6f);

    /// <summary>Where the tips of a claw meet a hero, who is smaller: above the legs.</summary>
    static readonly Vector2 Clawed = new(.8f, -1.4f);
    const float Smaller = .62f;

    /// <summary>How many edges the weapon has, how wide the middle one tears, how far it is to the next, and how far the stroke bows.</summary>
    static (int Edges, float Width, float Apart, float Bow) EdgesOf(StrokeForm form) => form switch
    {
        StrokeForm.Claws => (3, 1.4f, 3, -4),
        StrokeForm.Bolts => (3, 1.3f, 3, -3),
        StrokeForm.Petals => (4, 1.3f, 2.4f, 3),
        StrokeForm.Wave => (2, 1.6f, 3.6f, 4),
        StrokeForm.Smash or StrokeForm.Quake => (1, 1.8f, 0, -4),
        StrokeForm.Rings or StrokeForm.Arrows => (3, 1.3f, 2.6f, -1),
        StrokeForm.Moon => (1, 1.6f, 0, 5),
        _ => (1, 1.5f, 0, -3),
    };

    /// <summary>One edge tears through the body, below the face; what else the weapon has runs thin beside it.</summary>
    /// <param name="isAlone">or else the other edges are seen in the stroke behind it</param>
    public static void Cut(StrokeBrush s, StrokeForm form, float direction, bool isAlone)
    {
        var (edges, width, apart, bow) = EdgesOf(form);
        var (sin, cos) = MathF.SinCos(direction);
        Vector2 way = new(cos, -sin), side = new(sin, cos);
        if (form == StrokeForm.Arrows && !isAlone)
        {
            s.Blade(Touched + way * Shot, Touched + way * (Shot / 2), Touched, Shaft, .8f);
            return;
        }
        Edge(s, 0, width);
        for (var i = 1; isAlone && i < edges; i++) Edge(s.After(i * .08f), (i % 2 == 0 ? -1 : 1) * (i + 1) / 2, Thin);

        void Edge(StrokeBrush brush, int off, float breadth)
        {
            var (length, middle) = (Reach * (1 - .12f * MathF.Abs(off)), Heart + side * (off * apart));
            brush.Blade(middle + way * (19 * length), middle + side * bow, middle - way * (16 * length), breadth, .58f);
        }
    }

    /// <summary>White heat at the place where the weapon meets the body, for a moment.</summary>
    /// <param name="share">of its usual size: a harder blow has no larger one, which would hide the struck face</param>
    public static void Contact(StrokeBrush s, StrokeForm form, float share, bool isOnHeroes)
    {
        var (at, largest) = isOnHeroes ? (Clawed, Smaller) : (Touched, form == StrokeForm.Arrows ? Piercing : 1);
        var size = largest * share * s.Came * (1 - s.Gone * s.Gone);
        if (size <= 0) return;
        s.Star(at, 6.4f * size, 4, .16f, .38f, StrokeTone.Light);
        s.Star(at, 4.4f * size, 6, .3f, .1f, StrokeTone.Shine);
        s.Disc(at, 2.6f * size, StrokeTone.Shine);
    }

    /// <summary>Spikes of light, longest away from the blow.</summary>
    public static void Burst(StrokeBrush s)
    {
        const int spikes = 15;
        Span<Vector2> corners = stackalloc Vector2[spikes * 2];
        foreach (var (size, tone) in new[] { (1.1f, StrokeTone.Colour), (.84f, StrokeTone.Light), (.62f, StrokeTone.White) })
        {
            for (var i = 0; i < corners.Length; i++)
            {
                var (sin, cos) = MathF.SinCos((i + .7f * StrokeBrush.Chance(i + 5)) * MathF.PI / spikes);
                var reach = i % 2 == 0 ? 4 + 5 * StrokeBrush.Chance(i * 3 + 1) : 2.3f + .9f * StrokeBrush.Chance(i);
                corners[i] = Heart + new Vector2(cos, sin) * (reach * (1.2f - .5f * cos) * size * s.Came * (1 - s.Gone));
            }
            s.Fill(corners, tone);
        }
    }
}
