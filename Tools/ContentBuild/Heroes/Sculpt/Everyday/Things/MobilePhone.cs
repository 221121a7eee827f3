/*
 * Builds a phone from a dark body, a smaller screen set before it and a back plate in a frame
 * turned by 180 degrees; screen and back pick their colour point by point and share IsHeart.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

static class MobilePhone
{
    static readonly Stuff _dark = Stuff.Of("3A3468", Finish.Leather), _silver = Stuff.Of("E4E2F6", Finish.Metal), _case = Stuff.Of("7A5CFF", Finish.Leather),
        _screen = new(Tone.Hex("FFF0FA"), Finish.Crystal, .8f), _light = new(Tone.Hex("FF3C80"), Finish.Crystal, .3f);
    static readonly Stuff[] _print = Inscription.Print(Stuff.Of("FFF0FA", glow: .8f), "4A2C8A");

    static readonly (float, float)[] _edge = [(-5, -9.6f), (-4.7f, -10.5f), (-3.6f, -11), (3.6f, -11), (4.7f, -10.5f), (5, -9.6f), (5, 9.6f), (4.7f, 10.5f),
        (3.6f, 11), (-3.6f, 11), (-4.7f, 10.5f), (-5, 9.6f)];

    /// <summary>There is a heart on its screen, and on its back.</summary>
    /// <param name="says">what stands below that heart, for whoever holds it across</param>
    public static void Phone(this Sculpture clay, Place place, Inscription says)
    {
        clay.Plate(_ => _dark, _silver, place, _edge, 1, .4f, 0, false);
        // The heart is asked for first, 6 above the middle. Elsewhere the axes are swapped for the
        // text, so it runs along the phone's height.
        clay.Plate(at => IsHeart(at.X, at.Y - 6) ? _light : Stuff.Of(_print, says.Covers(-at.Y - 2.2f, at.X)), _screen, place.To(0, 0, 1.1f),
            [.. _edge.Select(p => (p.Item1 * .84f, p.Item2 * .9f))], .1f, .1f, 0, false);
        var back = place.Turned(180);
        clay.Plate(at => IsHeart(at.X, at.Y) ? _light : _case, _silver, back, _edge, .6f, .4f, 0, false);
        clay.Ball(_dark, back.To(2.6f, 7.6f, .6f), 1.5f, 1.5f, .5f);
    }

    static bool IsHeart(float x, float y)
    {
        const float half = 2.7f;
        (x, y) = (x / half, y / half);
        // Where x is 0 the right side is 0 too, so there the heart reaches from -2.7 to 2.7,
        // without the ends themselves.
        return MathF.Pow(x * x + y * y - 1, 3) < x * x * y * y * y;
    }
}
