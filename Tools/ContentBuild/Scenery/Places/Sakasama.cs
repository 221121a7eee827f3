/*
 * Paints a concert hall turned upside down. Things are drawn the usual way up and then turned by
 * 180 degrees about a point of their own, so Band and the pendant lamp need no inverted
 * coordinates. The room comes first, then the beams, then the platform and band under the ceiling,
 * and the floor lamps last. The Spots table ties each lamp on the floor to its beam.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery.Pieces;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Scenery.Places;

/// <summary>The band plays on the ceiling, the lamps stand on the floor. Only the visitor is the wrong way up.</summary>
static class Sakasama
{
    public static void Paint(Stage s)
    {
        var wall = Tone.Hex("C03A72");
        // One function serves both side walls. A poster is drawn around its own centre, so the
        // half turn leaves it in place: the first one still covers x 150 to 260 and y 85 to 245.
        void Posters()
        {
            foreach (var (x, text, color) in new[] { (150f, "夜", Tone.Hex("FF8A4C")), (330f, "歌", Tone.Hex("7B5CFF")), (510f, "雷", Tone.Hex("2FB8C8")) })
                s.Move(x + 55, 165, () => s.Poster(-55, -80, 110, 160, color, text, "ワンマン"), turn: 180);
        }
        s.Room(450, 350, 960, wall, Tone.Hex("6B3A8C"), Tone.Hex("7A2C66"),
            back: () =>
            {
                // 15 stripes at a distance of 60 fill the back wall, which is 900 wide, twice the
                // 450 given to Room.
                for (var i = 0; i < 15; i++)
                    s.Rect(i * 60 + 4, 0, 26, 350, wall.Shade().Fade(.6f));
            },
            left: Posters, right: Posters,
            ground: () =>
            {
                s.Tiles(900, 660, 90, 90, Tone.Ink.Fade(.25f));
                s.Fill(Oval(450, 260, 300, 180), Tone.Hex("FF7FA8").Fade(.35f));
            });
        Beams(s);
        // The platform hangs with its underside at height 306. The band uses that same height as
        // its floor, so the two must move together.
        s.Block(-270, 306, 690, 540, 50, 230, Tone.Hex("8A4AA8"), () =>
        {
            for (var i = 0; i < 18; i++)
                s.Lit(() => s.Dot(15 + i * 30, 36, 6, i % 2 == 0 ? Tone.Yellow : Tone.HoloPink));
        });
        // The half turn about the origin makes up into down: a loudspeaker 96 high reaches from
        // 306 down to 210.
        s.Front(0, 306, 800, () => s.Move(0, 0, () => Band(s), turn: 180));
        s.Front(0, 70, 930, () => s.Move(0, -12, () => s.Board(-170, -34, 340, 68, "逆さまホール", Tone.Red, 46), turn: 180));
        foreach (var (x, color) in Spots)
        {
            s.Shadow(x, 826, 40);
            s.Front(x, 0, 820, () =>
            {
                s.Stroke("M-20 0 L0 -20 L20 0", Tone.Night, 5);
                // The head leans according to its place, 18 degrees at x -300 and -18 at x 300, so
                // that lamps on opposite sides lean opposite ways.
                s.Move(0, -30, () =>
                {
                    s.Part(Svg("M-16 14 L-20 -12 H20 L16 14Z"), Hue.Iron, 2);
                    s.Lit(() => s.Fill(Oval(0, -12, 19, 6), color.Light()));
                }, turn: -x * .06f);
            });
        }
        // The pendant is drawn hanging from its origin. The turn makes it rise from the floor
        // instead, and the glow at height 120 follows it there.
        s.Front(-360, 0, 640, () => s.Move(0, 0, () =>
        {
            s.Pendant(0, 0, 92, 42, Tone.Yellow);
        }, turn: 180));
        s.Shine(-360, 120, 640, 130, Hue.Warm);
        s.Unsaid(230, 620, Attr.Red);
    }

    /// <summary>
    /// Read by Paint for the lamps and by Beams for the light, so an entry added here brings both.
    /// </summary>
    static readonly (float X, SKColor Color)[] Spots = [(-300, Tone.HoloPink), (-190, Tone.Yellow), (190, Tone.HoloCyan), (300, Tone.HoloPink)];

    static void Beams(Stage s)
    {
        foreach (var (x, color) in Spots)
        {
            // Turns the lamp's mouth into a point of the picture. The depth of 820 must equal that
            // of the lamps in Paint, or the beam leaves its lamp.
            var p = s.At(x, 46, 820);
            // Aims a quarter of the distance past the middle, on the other side: a lamp seen at
            // 267 shines to 767. The beam grows from 32 wide at the lamp to 200 at y 90.
            float to = 667 - (p.X - 667) * .25f;
            s.Beam(color.Fade(.7f), P(p.X - 16, p.Y), P(p.X + 16, p.Y), P(to + 100, 90), P(to - 100, 90));
        }
    }

    /// <summary>Drums, microphone and loudspeakers, standing on (0, 0).</summary>
    static void Band(Stage s)
    {
        foreach (var x in new[] { -214f, 214 })
        {
            s.Panel(x - 34, -96, 68, 96, Tone.Night, 4, 2);
            s.Dot(x, -66, 19, Hue.Iron);
            s.Dot(x, -66, 9, Tone.Lilac);
            s.Dot(x, -27, 23, Hue.Iron);
            s.Dot(x, -27, 11, Tone.Lilac);
        }
        s.Stroke("M-92 0 V-86 M92 0 V-92", Hue.Steel, 4);
        s.Part(Oval(-92, -86, 36, 6), Hue.Brass, 2);
        s.Part(Oval(92, -92, 36, 6), Hue.Brass, 2);
        s.Panel(-56, -72, 46, 30, Tone.Red, 4, 2);
        s.Panel(10, -72, 46, 30, Tone.Red, 4, 2);
        // Radius and height above the floor are both 36, so the big drum just touches the ground.
        // It comes after the two small drums and covers their lower corners.
        s.Part(Disc(0, -36, 36), Tone.Paper, 4, 0);
        s.Line(Disc(0, -36, 33), Tone.Red, 6);
        s.Text("逆", 0, -36, 34, Tone.Red);
        // The same line twice, 6 wide and then 3.5, leaves a dark rim of 1.25 on both sides.
        s.Stroke("M-150 0 V-104 L-136 -116", Hue.Steel.Edge(), 6);
        s.Stroke("M-150 0 V-104 L-136 -116", Hue.Steel, 3.5f);
        s.Part(Oval(-131, -121, 10, 8), Tone.Night, 2);
    }
}
