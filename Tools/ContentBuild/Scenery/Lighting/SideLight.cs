using System.Numerics;
using Pelso.ContentBuild.Scenery.Pieces;

namespace Pelso.ContentBuild.Scenery.Lighting;

/// <summary>
/// The light that gives a room its one direction: from behind the viewer, from the upper left. It draws the shape of its window, is kept off by
/// whatever stands in its way, and hardly reaches hollows.
/// </summary>
static class SideLight
{
    /// <summary>For each centimetre into the room.</summary>
    static readonly Vector3 Way = new(.5f, -.42f, 1);

    static readonly Vector3 Cool = new(.86f, .84f, .94f), Hollow = new(.52f, .5f, .72f);

    /// <summary>How far on its way back the light is followed, and in what steps.</summary>
    const float Reach = 290, Step = 8;

    /// <returns>by what the colour of each pixel is multiplied</returns>
    public static Vector3[] Of(Stage s, byte[] surfaces, Shell shell)
    {
        var depths = new Depths(surfaces, s.MidX, shell);
        var hollows = depths.Hollows();
        var lit = new float[hollows.Length];
        for (var i = 0; i < lit.Length; i++)
            if (surfaces[i * 4] > 0)
                lit[i] = Arriving(depths, depths.Point(i), shell);
        lit = Depths.Blur(Depths.Blur(lit, 1), 1);

        var (beam, power) = (Exposure.Vector(s.Light.Beam), MathF.Min(1, s.Light.Beam.Alpha / 255f * 2));
        var tint = Exposure.Vector(s.Light.Shade(s.Kind).Tint);
        var (warm, gray) = (Vector3.Lerp(Vector3.One, beam * beam, .35f), new Vector3(Vector3.Dot(tint, Vector3.One) / 3));
        var bright = warm * 1.24f / Vector3.Lerp(gray, tint, .6f);
        var dim = Vector3.Lerp(Vector3.One, Cool, s.LampsOn ? .35f : .9f) * (s.Dark ? .86f : 1);
        var gains = new Vector3[lit.Length];
        for (var i = 0; i < gains.Length; i++)
        {
            var takes = MathF.Min(1, surfaces[i * 4] / 127f);
            var gain = Vector3.Lerp(dim, bright, lit[i] * power) * Vector3.Lerp(Vector3.One, Hollow, MathF.Min(1, hollows[i] * 1.9f) * (1 - lit[i] * .4f));
            gains[i] = Vector3.Lerp(Vector3.One, gain, takes);
        }
        return gains;
    }

    static float Arriving(Depths depths, Vector3 p, Shell shell)
    {
        if (shell.Light is not { } opening) return .42f;
        var wall = p + Way * (shell.Depth - p.Z);
        var light = opening.At(wall.X, wall.Y);
        if (light <= 0 || p.Y > shell.Height - 2 || p.X < 2 - shell.Half) return 0;
        for (var way = Step; way < Reach; way += Step)
        {
            var q = p - Way * way;
            if (q.Z < Building.Near || q.Y > shell.Height) break;
            if (depths.Covers(q, 6, 34)) return 0;
        }
        return light;
    }
}
