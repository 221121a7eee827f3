using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>One of those that are counted before falling asleep; it leaps to the right.</summary>
static class LeapingSheep
{
    public static void Draw(SKCanvas c)
    {
        var (wool, face, hoof) = (Shades.Of(Tone.Hex("C8B8F4")), Shades.Of(Tone.Hex("5A4690")), Shades.Of(Tone.Hex("3A2C6A")));
        // the hind legs push off, and the front ones are tucked
        foreach (var (x, y, turn) in new[] { (-26f, 14f, 66f), (-17, 20, 48), (14, 20, -46), (25, 12, -64) })
            c.Move(x, y, () =>
            {
                c.Part($"-7,0! 7,0! 4,13 -1,25! -6,23! -4,13", face, 0);
                c.Part($"-7,21! 0,24! -1,29! -9,26!", hoof, 0);
            }, turn: turn);
        using var fleece = new[] { (-30f, 2f, 15f), (-16, -14, 17), (6, -18, 18), (24, -8, 16), (20, 10, 15), (0, 14, 17), (-18, 13, 15), (0, 0, 20) }
            .Select(static puff => Geo.Disc(puff.Item1, puff.Item2, puff.Item3)).United();
        c.Soft(fleece, wool.Base.Fade(.7f), 8);
        c.Line(fleece, face.Base, 4);
        c.Fill(fleece, Tone.White);
        c.Crescent(fleece, new(-3, -7), wool.Base);
        c.Part($"30,-24 46,-22 54,-8 46,2 34,-2 28,-12", face, .4f);
        c.Part($"32,-20! 22,-16 20,-6 28,-10", face, 0);
        c.Spot(44, -12, 2.6f, 2.6f, Tone.White, .8f);
    }
}
