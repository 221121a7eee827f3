/*
 * Stacks three crackers on a plate, painting upwards from the ground: shade, plate, the two
 * crackers at the sides, then the one that lies over both. Plate and Cracker work round their own
 * middle, and Move puts them in place. Specks and gleam are clipped to the face of a cracker,
 * while the seaweed comes after the clip to reach over the edge.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>Roasted with soy sauce, on a plate of red lacquer. Nobody stays angry before them for long.</summary>
static class RiceCrackers
{
    const int Wide = 96, Flat = 25;

    static readonly Shades _lacquer = Shades.Of(Tone.Hex("B82E3C")), _roasted = Shades.Of(Tone.Hex("E0943C")), _seaweed = Shades.Of(Tone.Hex("2C4A40"));

    public static void Draw(SKCanvas c) => c.Move(310, 706, () =>
    {
        c.Ground(12, 14, Wide + 22, Flat + 4, Tone.Hex("6A3048"), .6f);
        Plate(c);
        Cracker(c, -34, -8, -5, true);
        Cracker(c, 34, -6, 6, false);
        Cracker(c, 2, -22, -3, true);
    });

    static void Plate(SKCanvas c)
    {
        using var foot = Curve.Oval(0, 12, 56, 13);
        using var under = Geo.Svg($"M{-Wide} 0 Q-70 24 0 27 Q70 24 {Wide} 0Z");
        using var top = Curve.Oval(0, 0, Wide, Flat);
        // Set 2 lower than the top, which makes the rim 8 high behind (-25 to -17) and 4 in front
        // (21 to 25).
        using var hollow = Curve.Oval(0, 2, Wide - 13, Flat - 6);
        c.Part(foot, _lacquer, 3, .3f);
        c.Part(under, _lacquer, 3, .4f);
        c.Part(top, _lacquer, 3, .3f);
        c.Line(top, Shades.Brass.Base, 2);
        c.Fill(hollow, _lacquer.Line, _lacquer.Shade);
        c.Stroke($"-88,4 -60,18 -20,23", 3, Tone.White.Fade(.8f), .5f, .2f);
    }

    /// <param name="isWrapped">in a strip of seaweed</param>
    static void Cracker(SKCanvas c, float x, float y, float turn, bool isWrapped) => c.Move(x, y, () =>
    {
        using var side = Curve.Oval(0, 7, 45, 16);
        using var face = Curve.Closed("-45,0 -34,-11 -8,-16 22,-14 43,-5 44,4 26,13 -6,16 -34,11");
        c.Throw(side);
        c.Part(side, _roasted, 2.6f, .3f);
        c.Fill(side, _roasted.Shade, _roasted.Line);
        c.Part(face, _roasted, 2.2f, .5f);
        c.Inside(face, () =>
        {
            c.Spot(8, 2, 34, 11, Tone.Hex("B8602C").Fade(.6f), .2f);
            // Seeded by the cracker's place, so the specks come out alike in each build, but
            // moving it sideways may scatter them anew.
            var dice = new Random((int)x);
            for (var i = 0; i < 26; i++)
            {
                var (left, top) = (dice.Next(-40, 40), dice.Next(-13, 13));
                c.Spot(left, top, 3.4f, 1.8f, (i % 3 == 0 ? Tone.Hex("FFE0A0") : Tone.Hex("9A4A28")).Fade(.75f), .5f);
            }
            c.Stroke($"-34,-5 -16,-11 8,-12", 3, Tone.White.Fade(.85f), .5f, .2f);
        });
        // Ends at 23, just where the side of the cracker does (7 + 16).
        if (isWrapped) c.Part($"-13,-16! 13,-16! 16,14! 15,22! -13,23! -15,15!", _seaweed, .4f);
    }, turn: turn);
}
