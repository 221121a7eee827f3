/*
 * Gives each team a bright colour, a deep one and a sign, and puts them together as a patch for a
 * sleeve. Draw paints around the origin in a single colour and chooses the sign by team; Patch
 * scales that down onto a shield filled with the team's colour. The three switches must be kept in
 * step, since a team missing from one falls to its default, which serves the guide.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The signs of the five teams and of the guide, and their colours.</summary>
static class Emblems
{
    public static SKColor Color(this Team team) => team switch
    {
        Team.Compass => Tone.Hex("FF9A3C"),
        Team.Pulse => Tone.Hex("FF5C93"),
        Team.Tuner => Tone.Hex("2ED3B7"),
        Team.Prism => Tone.Hex("4BA8FF"),
        Team.Lantern => Tone.Hex("9B7BFF"),
        _ => Tone.Hex("B9C4D8"),
    };

    public static SKColor Deep(this Team team) => team switch
    {
        Team.Compass => Tone.Hex("D9602A"),
        Team.Pulse => Tone.Hex("C92F6E"),
        Team.Tuner => Tone.Hex("138F86"),
        Team.Prism => Tone.Hex("2B66D4"),
        Team.Lantern => Tone.Hex("5B41C9"),
        _ => Tone.Hex("6C6FA8"),
    };

    /// <summary>In one colour, inside a circle of radius 50.</summary>
    public static void Draw(SKCanvas c, Team team, SKColor color)
    {
        // The local helpers below all use the canvas and colour passed in, so a sign is made of
        // shapes alone.
        switch (team)
        {
            case Team.Compass:
                Fill(Geo.Star(0, 0, 46, 4, .26f));
                Ring(0, 0, 30, 6);
                break;
            case Team.Pulse:
                Line($"-44,4! -22,4! -10,-32! 10,34! 22,-8! 28,4! 44,4!", 9);
                break;
            case Team.Tuner:
                Line($"-18,-40! -18,-6 0,12 18,-6 18,-40!", 9);
                Line($"0,10! 0,42!", 9);
                Line($"-34,-30 -40,-14 -34,2", 6);
                Line($"34,-30 40,-14 34,2", 6);
                break;
            case Team.Prism:
                // The path is an open one, so the first point is repeated to close the triangle.
                Line($"0,-36! 34,26! -34,26! 0,-36!", 8);
                Line($"-46,0! -18,-4!", 6);
                Line($"14,-8! 46,-18!", 5);
                Line($"16,0! 47,0!", 5);
                Line($"20,8! 46,18!", 5);
                break;
            case Team.Lantern:
                Fill(Curve.Closed($"10,-42! -26,-34 -40,0 -26,34 10,42! -10,24 -16,0 -10,-24"));
                Fill(Curve.Closed($"20,-20! 34,2 30,18 20,22 10,18 8,4"));
                break;
            default:
                // The numbers are pairs of x and y, four corners to each piece.
                Fill(Curve.Poly(-4, -46, 14, -10, -4, 8, -24, -8));
                Fill(Curve.Poly(20, -12, 40, 12, 4, 44, 0, 14));
                Fill(Curve.Poly(-26, 0, -8, 14, -10, 40, -36, 18));
                break;
        }

        // Takes over the path and disposes of it, so pass a new one and do not use it afterwards.
        void Fill(SKPath path)
        {
            c.Fill(path, color);
            path.Dispose();
        }

        void Line(FormattableString points, float width)
        {
            using var path = Curve.Open(points);
            c.Line(path, color, width);
        }

        void Ring(float x, float y, float radius, float width)
        {
            // The stroke lies half on either side of the circle: radius 30 and width 6 cover 27 to
            // 33.
            using var path = Geo.Disc(x, y, radius);
            c.Line(path, color, width);
        }
    }

    /// <summary>As it is sewn on a sleeve.</summary>
    public static void Patch(SKCanvas c, Team team)
    {
        using var shield = Curve.Closed($"-13,-14! 13,-14! 13,5 0,17! -13,5");
        // the guide's own grey would be a stain on cloth
        c.Part(shield, Shades.Of(team == Team.Guide ? Tone.HoloCyan : team.Color()), 1.9f, .3f);
        // At .19 the circle of 50 shrinks to 9.5, which fits the shield's half width of 13.
        c.Move(0, -1, () => Draw(c, team, team == Team.Guide ? Tone.Night : Tone.White), .19f);
    }
}
