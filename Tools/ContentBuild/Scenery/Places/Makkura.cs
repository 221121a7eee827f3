/*
 * Paints a cinema hall: walls with posters, a curtain with light in its gap, the valance above it
 * and three rows of seats. Paint goes from back to front, and the light falls into the hall before
 * the seats are drawn, so they stand in front of it. Curtain is called once for each half, with a
 * sign that tells which edge faces the gap.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery.Pieces;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Scenery.Places;

/// <summary>The curtain stands a hand wide open. Behind it the film has been on for some time.</summary>
static class Makkura
{
    public static void Paint(Stage s)
    {
        var velvet = Tone.Hex("3F4BC0");
        var gold = Hue.Brass;
        void Side()
        {
            for (var i = 0; i < 3; i++)
            {
                s.Poster(110 + i * 190, 90, 110, 160, new[] { Tone.Hex("E85A7A"), Tone.Hex("F2A24A"), Tone.Hex("3FA8B8") }[i], new[] { "涙", "犬", "海" }[i],
                    new[] { "三回目", "走る", "予告編" }[i]);
                // Centred over its poster: 110 + 55 = 165.
                s.Lit(() => s.Dot(165 + i * 190, 66, 10, Hue.Warm));
            }
            s.Rect(0, 300, 680, 10, gold);
        }
        s.Room(460, 400, 980, Tone.Hex("4A3A9C"), Tone.Hex("5A3F94"), Tone.Hex("2C2668"), left: Side, right: Side,
            ground: () => s.Rect(400, 0, 120, 680, Tone.Hex("D0406A")));
        s.Front(-400, 350, 960, () =>
        {
            // The bright strip is 40 wide, the gap between the halves only 24, from 388 to 412, so
            // 8 is tucked under each half and no bare edge shows. The middle, 400, lies at x 0 of
            // the room, where the beam below starts.
            s.Lit(() => s.Wash(380, 0, 40, 350, Tone.White, Tone.Hex("BFE4FF")));
            Curtain(s, 0, 388, velvet, 1);
            Curtain(s, 412, 388, velvet, -1);
        });
        var slit = s.At(0, 0, 960);
        s.Beam(Tone.Hex("CFEAFF").Fade(.85f), P(slit.X - 10, slit.Y), P(slit.X + 10, slit.Y), P(880, 760), P(454, 760));
        s.Spot(s.At(0, 170, 960), 300, Tone.Hex("9FCBFF").Fade(.5f));
        s.Front(0, 400, 940, () =>
        {
            // Eight scallops of 110 span exactly the 880 of the brass bar, which then covers their
            // straight upper edge.
            for (var i = 0; i < 8; i++)
                s.Part(Svg($"M{-440 + i * 110} 0 h110 v40 q-55 62 -110 0Z"), velvet.Mix(Tone.White, .12f), 2, .24f);
            s.Rect(-440, 0, 880, 12, gold);
            s.Board(-172, 14, 344, 66, "まっくら座", Tone.Blue);
        });
        for (var row = 0; row < 3; row++)
            for (var i = 0; i < 8; i++)
            {
                // Row 0 is the farthest, at z 800, then 670 and 540, so nearer seats cover those
                // behind. Seats are 76 apart, but the extra 40 on either side opens an aisle: the
                // inner two stand at -78 and 78.
                float z = 800 - row * 130, x = (i - 3.5f) * 76 + (i < 4 ? -40 : 40);
                s.Shadow(x, z - 4, 52, 26, .34f);
                s.Front(x, 0, z, () =>
                {
                    var color = Tone.Hex("D8456E").Mix(Tone.Hex("8E3A8C"), row * .28f);
                    s.Part(Svg("M-33 0 V-70 Q-33 -92 0 -92 Q33 -92 33 -70 V0Z"), color, 2, .26f);
                    s.Panel(-38, -48, 9, 48, Tone.Hex("6A2E78"), 3, 1.6f);
                    s.Fill(Svg("M-24 -70 Q-22 -84 0 -84 Q12 -84 18 -80 Q-10 -82 -24 -70Z"), color.Light());
                    if (row == 1 && i == 5)
                        s.Part(Svg("M-16 -90 L10 -98 L18 -66 L4 -72 L-8 -60Z"), Tone.Paper, 1.6f);
                });
            }
        s.Unsaid(0, 700, Attr.Blue);
    }

    static void Curtain(Stage s, float x, float w, SKColor velvet, int side)
    {
        s.Panel(x, 0, w, 350, velvet, 0, 2.4f, 0);
        for (var i = 0; i < 9; i++)
        {
            float l = x + i * w / 9;
            // A fold is w / 9 wide, and its dark part takes a third of that. At w 388 a fold
            // measures about 43, the shadow 14, and the bright streak starts at 24.
            s.Rect(l, 0, w / 27, 350, velvet.Shade(2));
            s.Rect(l + w / 16, 0, w / 40, 350, velvet.Light().Fade(.55f));
        }
        s.Rect(x, 330, w, 14, Hue.Brass);
        // The lit edge is on the right for a positive side and on the left otherwise, so both
        // halves catch the light at the gap.
        s.Lit(() => s.Rect(side > 0 ? x + w - 5 : x, 0, 5, 350, Tone.Hex("CFEAFF")));
    }
}
