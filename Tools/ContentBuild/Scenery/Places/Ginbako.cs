/*
 * Paints a marble shop hall with a single dress on a lit round base. Paint builds the room first,
 * with Veins and Mirrors as local helpers for the walls, then adds the beam, the base, the dress
 * and the rope before it. Walls and floor are drawn in their own flat coordinates, things in the
 * room by x, height and z, and the beam in picture coordinates that s.At works out. Base, pool of
 * light and dress share x 0 and z 780, so they must move together.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery.Pieces;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Scenery.Places;

/// <summary>One dress, two hundred square metres, and a changing room that is a day's walk away.</summary>
static class Ginbako
{
    public static void Paint(Stage s)
    {
        s.Gloss = .3f;
        var marble = Tone.Hex("E6E4F8");
        void Veins(float w, float h)
        {
            // Seven veins from top to foot. The closing t mirrors the last bend, which makes an S,
            // and the control point moves from 30 to 84, so that no two are alike.
            for (var i = 0; i < 7; i++)
                s.Stroke($"M{i * w / 6 - 40} 0 q{30 + i * 9} {h * .3f} -12 {h * .5f} t24 {h * .5f}", Tone.Lilac.Fade(.35f), 3);
        }
        void Mirrors()
        {
            Veins(800, 420);
            for (var i = 0; i < 3; i++)
            {
                float x = 90 + i * 250;
                // Halfway between two arches: the first ends at 240, the next starts at 340, and
                // the light hangs at 290.
                s.Downlight(x + 200, 120, 200, Hue.Warm);
                var glass = Building.Arch(x, 70, 150, 300);
                // Dark and wide first, brass and narrower over it, so a thin dark rim is left; the
                // glass fill then covers what reaches inwards.
                s.Line(glass, Hue.Brass.Edge(), 17);
                s.Line(glass, Hue.Brass, 12);
                s.Fill(glass, Tone.Hex("DDF6F2"), Tone.Hex("9FCFE8"));
                s.Inside(glass, () =>
                {
                    // The gleams start at y 60, above the arch's top at 70, and are cut to its
                    // shape by Inside.
                    s.Fill(Poly(0, P(x + 80, 60), P(x + 120, 60), P(x + 40, 370), P(x, 370)), Tone.White.Fade(.6f));
                    s.Fill(Poly(0, P(x + 134, 60), P(x + 146, 60), P(x + 66, 370), P(x + 54, 370)), Tone.White.Fade(.5f));
                });
            }
        }
        s.Room(560, 420, 1100, marble, Tone.Hex("C4CCEA"), Tone.White,
            back: () =>
            {
                Veins(1120, 420);
                // The green field, 330 to 790, is centred on 560, the middle of a wall 1120 wide;
                // the arches keep 320 from that middle on both sides.
                s.Wash(330, 0, 460, 420, Tone.Hex("C9F0DF"), Tone.Hex("8FD8BC"));
                s.Rect(322, 0, 8, 420, Hue.Brass);
                s.Rect(790, 0, 8, 420, Hue.Brass);
                foreach (var x in new[] { 60f, 880 })
                {
                    var glass = Building.Arch(x, 90, 180, 330);
                    s.Line(glass, Hue.Brass, 12);
                    s.Fill(glass, Tone.Hex("E4FAF6"), Tone.Hex("A9D6EA"));
                    s.Inside(glass, () => s.Fill(Poly(0, P(x + 100, 90), P(x + 150, 90), P(x + 50, 420), P(x, 420)), Tone.White.Fade(.6f)));
                    s.Downlight(x + 90, 44, 300, Hue.Warm);
                }
            },
            left: Mirrors, right: Mirrors,
            ground: () =>
            {
                s.Checks(1120, 800, 70, Tone.Hex("7FC4B4").Fade(.3f));
                // The same 70 as the checks, so the brass lines fall on the tile edges. The pale
                // runner, 420 to 700, covers tiles six to ten, counted from 0 by their edges.
                s.Paving(1120, 800, 70, 70, Hue.Brass.Fade(.55f), 1.4f, false);
                s.Fill(Poly(0, P(420, 0), P(700, 0), P(700, 800), P(420, 800)), Tone.White.Fade(.3f));
            });
        var floor = s.At(0, 0, 780);
        var lamp = s.At(0, 420, 780);
        // Weaker while the lamps are on. It starts above the picture at y -10, so no upper end
        // shows, and widens from 80 to 300 down to the base.
        s.Beam(Tone.Hex("FFEED0").Fade(s.LampsOn ? .45f : .8f), P(lamp.X - 40, -10), P(lamp.X + 40, -10), P(lamp.X + 150, floor.Y + 8),
            P(lamp.X - 150, floor.Y + 8));
        s.Front(0, 420, 1090, () => s.Shining(() =>
        {
            s.Text("銀箱本店", 0, 92, 78, Tone.White, 0, Tone.Hex("3E7F86"), .12f);
            s.Text("GINBAKO", 0, 148, 24, Tone.Hex("2F6F70"));
        }));
        foreach (var x in new[] { -270f, 270 }) s.Stand(x, 1040, 40, () => s.Rubber(150, Hue.Leaf, Hue.Brass));
        s.Block(-470, 0, 860, 150, 40, 60, Tone.Hex("4FB8A0"), () => s.Rect(0, 32, 150, 8, Hue.Brass), round: 8);
        s.Pool(0, 780, 260, Hue.Warm.Fade(.8f));
        s.Level(0, 0, 780, () =>
        {
            s.Part(Oval(0, 0, 110, 90), Hue.Brass, 2, 0);
            // Smaller and shifted by 8, so that the brass below stays visible as an edge.
            s.Fill(Oval(0, -8, 104, 84), Tone.White);
        });
        Dress(s);
        s.Front(400, 0, 900, () =>
        {
            s.Panel(-4, -112, 8, 112, Hue.Brass, 2, 1.4f);
            s.Panel(-70, -156, 140, 50, Tone.Paper, 4, 1.8f, 0);
            s.Text("試着室まで200m", 0, -131, 19, Tone.Hex("3F7A78"), 124);
        });
        // Rope and posts share z 700 and x 190 but are drawn apart; the rope's ends at -78 lie
        // just under the knobs.
        foreach (var x in new[] { -190f, 190 })
            s.Front(x, 0, 700, () =>
            {
                s.Panel(-3, -84, 6, 84, Hue.Brass, 2, 1.4f);
                s.Part(Disc(0, -88, 7), Hue.Brass, 1.4f);
                s.Part(Oval(0, -1, 18, 4), Hue.Brass, 1.4f);
            });
        s.Front(0, 0, 700, () =>
        {
            // The control point at -24 is not touched: the rope hangs to -51 in the middle. The
            // narrower green over the dark one leaves an outline.
            s.Stroke("M-190 -78 Q0 -24 190 -78", Tone.Green.Edge(), 11);
            s.Stroke("M-190 -78 Q0 -24 190 -78", Tone.Green, 7);
        });
        s.Unsaid(-300, 680, Attr.Green);
    }

    /// <summary>
    /// Standing figure with y 0 at its foot, 6 above the floor to rest on the base. Each layer
    /// covers the one before: stand, body, silk, folds, belt, tag.
    /// </summary>
    static void Dress(Stage s) => s.Front(0, 6, 780, () =>
    {
        var silk = Tone.Hex("38C8A0");
        s.Part(Svg("M-4 0 V-40 H4 V0Z"), Hue.Brass, 1.6f);
        s.Part(Svg("M-6 -180 Q-8 -194 0 -194 Q8 -194 6 -180 Q8 -172 27 -168 L24 -140 H-24 L-27 -168 Q-8 -172 -6 -180Z"), Tone.Hex("F5E3D4"), 1.8f);
        s.Part(Svg(
            "M-25 -166 Q-12 -154 0 -158 Q12 -154 25 -166 L28 -148 Q18 -132 18 -116 C36 -92 62 -50 70 -22 Q54 -10 40 -20 Q26 -8 12 -19 Q0 -8 -12 -19 "
                + "Q-26 -8 -40 -20 Q-54 -10 -70 -22 C-62 -50 -36 -92 -18 -116 Q-18 -132 -28 -148Z"), silk, 2.2f, .3f);
        s.Fill(Svg("M-16 -114 C-32 -88 -46 -54 -52 -26 Q-46 -17 -40 -20 C-34 -56 -22 -90 -8 -114Z"), silk.Light());
        s.Fill(Svg("M2 -114 C8 -84 12 -50 12 -19 Q18 -12 26 -14 C24 -50 18 -84 10 -114Z"), silk.Shade(1.6f));
        // The belt spans -121 to -112 and so hides the tops of both folds, which begin at -114.
        s.Panel(-20, -121, 40, 9, Hue.Brass, 3, 1.4f);
        s.Part(Svg("M20 -116 L34 -100 L30 -94 L18 -110Z"), Tone.Paper, 1, 0);
    });
}
