using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What is printed on cloth, by centimetres to the right and up from its middle.</summary>
static class ClothPrint
{
    static readonly Vector2[] _bolt = [new(2.4f, 7), new(-4, -.6f), new(-.4f, -.6f), new(-2, -7), new(4.4f, 1.4f), new(.8f, 1.4f), new(3.6f, 7)];

    static readonly Vector2[] _star = [.. Outlines.Star(5, 6.4f, 2.9f).Select(static at => new Vector2(at.X, at.Y))];

    static readonly Vector2[] _pulse = [new(-99, 0), new(-6, 0), new(-3.6f, -3), new(.8f, 8), new(4.6f, -5), new(7, 2), new(8.4f, 0),
        new(99, 0), new(99, -99), new(-99, -99)];

    /// <param name="isButtoned">leaves out what buttons would break, in the middle</param>
    public static bool Shows(PrintKind print, float x, float y, bool isButtoned = false) => print switch
    {
        PrintKind.Bolt => Within(_bolt, x, y),
        PrintKind.Star => Within(_star, x, y),
        PrintKind.Pulse => Within(_pulse, x, y),
        PrintKind.Stripes => (y + 300) % 4.4f < 1.9f,
        PrintKind.Bands => y is > -1 and < 1.2f or > -5 and < -2.8f,
        PrintKind.Dots or PrintKind.Blossoms or PrintKind.Sparks => Repeated(x, y, Apart(print)) is var (dx, dy) && IsOne(print, dx, dy)
            && !(isButtoned && MathF.Abs(x - dx) < 1) && !IsAtSleeve(x - dx, y - dy),
        _ => false,
    };

    /// <summary>The armhole would cut what has its middle there.</summary>
    static bool IsAtSleeve(float x, float y) => y > 4 && MathF.Abs(x) is > 12 and < 28;

    /// <summary>The same on a sleeve, where each row goes round in whole blossoms or dots.</summary>
    /// <param name="turn">around, from 0 to 1</param>
    /// <param name="up">centimetres from its end</param>
    /// <param name="girth">by the same</param>
    public static bool Surrounds(PrintKind print, float turn, float up, Func<float, float> girth)
    {
        var apart = Apart(print);
        var row = MathF.Round(up / apart - .5f);
        var middle = (row + .5f) * apart;
        var count = MathF.Max(2, MathF.Round(girth(middle) / apart));
        var at = turn * count + (row % 2 == 0 ? 0 : .5f);
        return IsOne(print, (at - MathF.Round(at)) * girth(middle) / count, up - middle);
    }

    static float Apart(PrintKind print) => print == PrintKind.Dots ? 5.4f : 9;

    static bool IsOne(PrintKind print, float x, float y) => print switch
    {
        PrintKind.Dots => x * x + y * y < 1.1f,
        PrintKind.Sparks => Within(_bolt, x * 2.3f, y * 2.3f),
        _ => MathF.Sqrt(x * x + y * y) is > .55f and var far
            && far < 2.6f * (.55f + .45f * MathF.Sqrt(MathF.Abs(MathF.Cos(2.5f * MathF.Atan2(x, y))))),
    };

    /// <summary>How many coloured threads of a check cross at a place.</summary>
    public static int Threads(float x, float y) => ((x + 301) % 6 < 2.2f ? 1 : 0) + ((y + 300) % 6 < 2.2f ? 1 : 0);

    /// <summary>From the middle of the nearest of many, every second row of which is shifted.</summary>
    static (float X, float Y) Repeated(float x, float y, float apart)
    {
        var row = MathF.Round(y / apart);
        x += row % 2 == 0 ? 0 : apart / 2;
        return (x - MathF.Round(x / apart) * apart, y - row * apart);
    }

    static bool Within(Vector2[] outline, float x, float y)
    {
        var inside = false;
        for (int i = 0, j = outline.Length - 1; i < outline.Length; j = i++)
            if (outline[i].Y > y != outline[j].Y > y
                && x < (outline[j].X - outline[i].X) * (y - outline[i].Y) / (outline[j].Y - outline[i].Y) + outline[i].X) inside = !inside;
        return inside;
    }
}
