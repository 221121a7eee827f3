using System.Numerics;
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The facets of Kohana's heart, in centimetres from its middle. Through the flat one in front shine those of its back.</summary>
static class CutHeart
{
    /// <summary>From its point up the right side to the notch.</summary>
    static readonly (float X, float Y)[] _half = [(0, -10), (5.8f, -4.7f), (9.4f, 1), (9.7f, 5.5f), (7.3f, 8.7f), (3.4f, 8.8f), (0, 5.4f)];

    public static readonly (float X, float Y)[] Rim = [.. _half, .. _half[1..^1].Reverse().Select(static p => (-p.X, p.Y))];

    static readonly Vector2[] _rim = [.. Rim.Select(static p => new Vector2(p.X, p.Y))];
    static readonly Vector2 _middle = new(0, 1), _culet = new(.5f, -.6f);

    static readonly SKColor[] _tones = [.. new[] { "3A0024", "7A0030", "B80640", "E81A5A", "FF4A7A", "FF9AAE", "FFF0EC" }.Select(Tone.Hex)];

    public static void Paint(SKCanvas c)
    {
        c.Clear(_tones[2]);
        var count = _rim.Length;
        for (var i = 0; i < count; i++)
        {
            var (corner, next) = (_rim[i], _rim[(i + 1) % count]);
            var (side, before) = ((corner + next) / 2, (_rim[(i + count - 1) % count] + corner) / 2);
            var bright = Facing(side);
            // two rows of facets run round it, those of the inner one between those of the outer one
            Facet(c, i, bright, corner, next, In(side, .76f));
            Facet(c, i + 3, bright * .8f + .12f, corner, In(side, .76f), In(corner, .56f), In(before, .76f));
            Facet(c, i + 1, bright * .6f + .3f, In(side, .76f), In(corner, .56f), In(next, .56f));
            // the back is lit through the front, so that it shines where that is dark
            Facet(c, i * 5 + 2, (i % 2 == 0 ? 1.05f : .55f) - bright * .6f, In(corner, .56f), In(next, .56f), In(side, .3f));
            Facet(c, i * 3, (i % 2 == 0 ? .5f : .95f) - bright * .7f, In(corner, .56f), In(side, .3f), _culet, In(before, .3f));
        }
        c.Layer(SKBlendMode.Screen, () => c.Glow(1.5f, 3, 7, Tone.Hex("FF5A6A").Fade(.6f)));
    }

    static Vector2 In(Vector2 at, float share) => _middle + (at - _middle) * share;

    /// <summary>How much a side looks up to the left, where the lamps are.</summary>
    static float Facing(Vector2 side)
    {
        var away = Vector2.Normalize(side - _middle);
        return .4f + .5f * (away.Y * .7f - away.X * .7f);
    }

    static void Facet(SKCanvas c, int number, float bright, params Vector2[] corners)
    {
        SKPoint[] points = [.. corners.Select(static p => new SKPoint(p.X, -p.Y))];
        using var facet = Geo.Poly(0, points);
        var tone = Math.Clamp(bright + (number * 7 % 5 - 2) * .05f, 0, 1) * (_tones.Length - 1);
        var (colour, next) = (_tones[(int)tone], _tones[Math.Min(_tones.Length - 1, (int)tone + 1)]);
        c.Fill(facet, points[0], points[^1], colour, next);
        c.Line(facet, Tone.Hex("FFE0E4").Fade(.5f), .09f);
    }
}
