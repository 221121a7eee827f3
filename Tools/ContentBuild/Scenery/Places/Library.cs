/*
 * Paints a reading room: walls with shelves and windows, light falling in, two desks, a counter
 * with a glowing slot, and a long ribbon. Paint sets up the room first and then calls Desk, Slot
 * and Bookmark, which draw over it. The window positions are shared by the back wall and the light
 * beams, so the two stay in step.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery.Pieces;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Scenery.Places;

/// <summary>Afternoon light on long shelves, a bookmark as long as a house, and a brass slot that glows as if it were listening.</summary>
static class Library
{
    public static void Paint(Stage s)
    {
        var wood = Tone.Hex("5C5FB0");
        var blue = Tone.Hex("6C9BEA");
        void Books(float x, float f, float w, float h) => s.Books(x, f, w, h, blue);
        var windows = new[] { 122f, 372f, 622f };
        void Row()
        {
            for (var i = 0; i < 3; i++)
                s.Shelf(i * 232, 96, 222, 324, 6, wood, Books);
            s.Rect(0, 70, 760, 14, Hue.Brass);
        }
        s.Room(450, 430, 990, Tone.Hex("DCE6FF"), Tone.Hex("C79A86"), Tone.Hex("EEF3FF"),
            back: () =>
            {
                // The three arches become one path, so that a single view lies behind the windows
                // instead of three separate ones. The frames come afterwards and cover its cut
                // edges.
                using var all = new SKPathBuilder();
                foreach (var x in windows)
                    all.AddPath(Building.Arch(x, 60, 156, 250));
                s.Outside(all.Detach(), tower: 667, tall: .5f);
                foreach (var x in windows)
                    s.Frame(Building.Arch(x, 60, 156, 250), Tone.Paper, 3, 4, 7);
                s.Shelf(0, 330, 900, 100, 2, wood, Books);
                // Shelves fill the space beside and between the windows. The two inner ones are
                // only 70 wide: the gap from 278 to 372 holds a shelf from 290 to 360, with 12
                // free on either side.
                foreach (var x in new[] { 10f, 290, 540, 790 })
                    s.Shelf(x, 40, 100 - (x is 290 or 540 ? 30 : 0), 290, 6, wood, Books);
            },
            left: () =>
            {
                Row();
                s.Ladder(410, 420, 44, 330, Hue.Wood);
            },
            right: () =>
            {
                Row();
                s.Ladder(190, 420, 44, 330, Hue.Wood);
            },
            ground: () => s.Paving(900, 690, 30, 150, Hue.Oak.Fade(.5f), 1));
        foreach (var x in windows)
        {
            // Wall x starts at the left corner, room x in the middle, hence the 450. The second
            // corner adds the window's width: -450 + 156 = -294. The first window gives -328 and
            // -172.
            var (a, b) = (s.At(x - 450, 118, 990), s.At(x - 294, 118, 990));
            // The factor 1.6 widens the beam on its way down, and the left edge is pulled 100
            // further left than the right one.
            s.Beam(s.Light.Beam, a, b, P(b.X * 1.6f - 520, 780), P(a.X * 1.6f - 620, 780));
        }
        foreach (var x in new[] { -290f, 290 }) Desk(s, x);
        Slot(s);
        Bookmark(s);
        s.Unsaid(170, 620, Attr.Blue);
    }

    /// <summary>Somebody has left the lamp on and the book open.</summary>
    static void Desk(Stage s, float x)
    {
        // The chair is farther back than the table, so it comes first. Subtracting the sign moves
        // it towards the middle: a desk at -290 has its chair at -206, one at 290 at 206.
        s.Stand(x - Math.Sign(x) * 84, 790, 30, () => s.Chair(Tone.Hex("6C9BEA"), x < 0));
        s.Stand(x, 770, 70, () =>
        {
            s.RoundTable(124, 70, Hue.Wood);
            s.Part(Svg("M-44 -72 l4 -7 q10 -3 18 2 q8 -5 18 -2 l4 7Z"), Tone.Paper, 1, 0);
            s.Panel(22, -104, 4, 32, Hue.Brass, 1, 1);
            s.Shining(() => s.Part(Svg("M4 -100 q2 -16 20 -16 q18 0 20 16Z"), Tone.Mint, 1.4f));
        });
        // The light sits at x + 24, the centre of the lampshade drawn from 4 to 44.
        s.Shine(x + 24, 92, 770, 100, Hue.Warm, .8f);
    }

    static void Slot(Stage s)
    {
        s.Shadow(0, 700, 120, 50);
        s.Block(-92, 0, 660, 184, 112, 70, Tone.Hex("6A5CB0"), () =>
        {
            s.Panel(16, 18, 152, 60, Hue.Brass, 5, 2);
            s.Rect(16, 92, 152, 4, Hue.Brass.Fade(.6f));
        });
        s.Shine(0, 56, 660, 150, Tone.Hex("FFC860"), .7f);
        // Has the same corner as the block's face, so its numbers match those above: the slot from
        // 34 to 150 lies inside the brass plate from 16 to 168. It is drawn after the glow, which
        // therefore can't cover it.
        s.Front(-92, 112, 660, () => s.Lit(() =>
        {
            s.Rect(34, 50, 116, 13, Tone.Hex("FFF8D0"), 6);
            s.Text("返却口", 92, 34, 22, Hue.Walnut, 100);
        }));
        s.Front(46, 112, 690, () =>
        {
            s.Panel(-30, -9, 54, 9, Tone.Red, 1);
            s.Panel(-26, -17, 48, 8, Tone.Yellow, 1);
            s.Panel(-22, -26, 50, 9, Tone.Blue, 1);
        });
        s.Front(-54, 112, 690, () => s.Puss(Life.Cat.Sleeps, Tone.Hex("8A83C8")));
    }

    static void Bookmark(Stage s) => s.Front(0, 430, 800, () =>
    {
        using var ribbon = Poly(0, P(-34, -60), P(34, -60), P(34, 206), P(0, 182), P(-34, 206));
        s.Sign(ribbon);
        s.Part(ribbon, Tone.Red, 2, .24f);
        // Both strips end at y 186. The notched edge of the ribbon is near 199 at x 24, so they
        // stay on the cloth.
        s.Rect(-27, -60, 3, 246, Hue.Brass);
        s.Rect(24, -60, 3, 246, Hue.Brass);
        s.Column("栞町図書館", 0, 50, 30, Tone.White, .98f, Tone.Red.Edge());
    });
}
