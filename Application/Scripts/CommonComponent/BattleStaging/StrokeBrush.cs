using System.Numerics;

namespace Pelso.CommonComponent.BattleStaging;

/// <summary>Puts together a blow at one of its moments. The struck one is at 0,0, and the floor below.</summary>
/// <param name="came">how far the blow has come in, 0 to 1</param>
/// <param name="gone">how much of it has passed, 0 to 1</param>
/// <param name="breadth">of its cuts</param>
readonly struct StrokeBrush(StrokeMesh mesh, float came, float gone, float breadth)
{
    const int Steps = 16, Around = 30;
    const float Floor = 4.4f, Slimness = .46f, Least = .5f;

    /// <summary>So much of a cut lies beyond its path.</summary>
    const float Outside = .3f;

    public float Came => came;
    public float Gone => gone;

    /// <summary>For what comes a little later than the rest.</summary>
    public StrokeBrush After(float share) => new(mesh, Math.Clamp((came - share) / (1 - share), 0, 1), gone, breadth);

    /// <summary>Even chance for each piece of a blow, the same in all its frames.</summary>
    public static float Chance(int seed) => (uint)(seed * 2654435761) % 1000 / 1000f;

    /// <summary>A cut along a bow: the head runs ahead, the end follows.</summary>
    public void Blade(Vector2 from, Vector2 bend, Vector2 to, float width, float peak = .62f)
    {
        if (came <= 0) return;
        Span<Vector2> outer = stackalloc Vector2[Steps + 1], inner = stackalloc Vector2[Steps + 1];
        var (tail, head) = (gone * gone * .5f, came);
        var (first, last) = (bend - from, to - bend);
        var turn = first.X * last.Y < first.Y * last.X ? -1 : 1;
        for (var i = 0; i <= Steps; i++)
        {
            var t = tail + (head - tail) * i / Steps;
            var middle = Vector2.Lerp(Vector2.Lerp(from, bend, t), Vector2.Lerp(bend, to, t), t);
            var way = Vector2.Normalize(Vector2.Lerp(first, last, t));
            var share = (float)i / Steps;
            var swell = share < peak ? MathF.Sin(share / peak * MathF.PI / 2) : MathF.Cos((share - peak) / (1 - peak) * MathF.PI / 2);
            var side = new Vector2(-way.Y, way.X) * (turn * swell * (Least + width * Slimness) * breadth);
            (outer[i], inner[i]) = (middle - side * Outside, middle + side * (1 - Outside));
        }
        mesh.Band(outer, inner, StrokeTone.Cut);
    }

    /// <summary>A solid splinter.</summary>
    public void Piece(ReadOnlySpan<Vector2> corners) => Fill(corners, StrokeTone.Burst);

    public void Fill(ReadOnlySpan<Vector2> corners, StrokeTone tone)
    {
        var middle = Vector2.Zero;
        foreach (var corner in corners) middle += corner / corners.Length;
        mesh.Fan(middle, corners, tone);
    }

    /// <summary>Spikes around a place.</summary>
    public void Star(Vector2 at, float radius, int points, float inner, float turn, StrokeTone tone)
    {
        Span<Vector2> corners = stackalloc Vector2[points * 2];
        for (var i = 0; i < corners.Length; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / points + turn);
            corners[i] = at + new Vector2(sin, -cos) * (i % 2 == 0 ? radius : radius * inner);
        }
        mesh.Fan(at, corners, tone);
    }

    public void Ring(Vector2 at, Vector2 radius, float width, StrokeTone tone)
    {
        if (width <= 0) return;
        Span<Vector2> one = stackalloc Vector2[Around + 1], other = stackalloc Vector2[Around + 1];
        for (var i = 0; i <= Around; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / Around);
            var way = new Vector2(cos, sin);
            (one[i], other[i]) = (at + way * (radius + new Vector2(width / 2)), at + way * (radius - new Vector2(width / 2)));
        }
        mesh.Band(one, other, tone);
    }

    public void Disc(Vector2 at, float radius, StrokeTone tone)
    {
        Span<Vector2> corners = stackalloc Vector2[14];
        for (var i = 0; i < corners.Length; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / corners.Length);
            corners[i] = at + new Vector2(cos, sin) * radius;
        }
        mesh.Fan(at, corners, tone);
    }

    public void Band(ReadOnlySpan<Vector2> one, ReadOnlySpan<Vector2> other, StrokeTone tone) => mesh.Band(one, other, tone);

    public void Line(ReadOnlySpan<Vector2> places, float width, StrokeTone tone)
    {
        Span<Vector2> one = stackalloc Vector2[places.Length], other = stackalloc Vector2[places.Length];
        for (var i = 0; i < places.Length; i++)
        {
            var way = places[Math.Min(i + 1, places.Length - 1)] - places[Math.Max(i - 1, 0)];
            var side = way.LengthSquared() < .0001f ? Vector2.Zero : Vector2.Normalize(new Vector2(-way.Y, way.X)) * width / 2;
            (one[i], other[i]) = (places[i] - side, places[i] + side);
        }
        mesh.Band(one, other, tone);
    }

    /// <summary>The floor cracks, and a ring runs over it.</summary>
    public void Ground()
    {
        var reach = came * (1 + gone * .4f);
        Ring(new(0, Floor), new(8 * reach, 1.6f * reach), .4f * (1 - gone), StrokeTone.Light);
        Cracks(Floor);
    }

    /// <summary>They run from one place of the floor to all sides.</summary>
    public void Cracks(float floor)
    {
        Span<Vector2> crack = stackalloc Vector2[5];
        for (var i = 0; i < 9; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 9 + Chance(i) * .5f);
            for (var step = 0; step < crack.Length; step++)
            {
                var (way, off) = (step / 4f * (5 + 6 * Chance(i + 20)) * came, (Chance(i * 7 + step) - .5f) * 1.7f * Math.Sign(step));
                crack[step] = new(cos * way - sin * off, floor + (sin * way + cos * off) * .24f);
            }
            Line(crack, .34f, StrokeTone.Colour);
            Line(crack, .13f, StrokeTone.White);
        }
    }
}
