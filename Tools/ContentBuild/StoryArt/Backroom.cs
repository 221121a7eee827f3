/*
 * Paints one story background, a room of 1440 x 810, from code alone. Paint works from the back to
 * the front: wall and floor, pipes, piles of paper and shelves, then the switchboard with its
 * frame and cups, and last the calendar, chair and lamp. That order is what hides one thing behind
 * another. Positions are fixed or computed from loop counters, never drawn by chance, so each run
 * paints the same room.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>Behind the shelves of counter 17, where it has been the same night for twenty years. Stories alone go there.</summary>
static class Backroom
{
    /// <summary>
    /// Floor is the height at which wall and floor meet; the piles and shelves take their lower
    /// ends from it.
    /// </summary>
    const int Width = 1440, Height = 810, Floor = 560;

    static readonly SKColor _wall = Tone.Hex("5A4478"), _wood = Tone.Hex("A8643C");

    public static Product Product => new($"{StoryArtMaker.Folder}Place/Backroom.png", "", () => Picture.Photo(Width, Height, Paint));

    static void Paint(SKCanvas c)
    {
        using var wall = Geo.Svg($"M0 0 H{Width} V{Floor} H0Z");
        using var floor = Geo.Svg($"M0 {Floor} H{Width} V{Height} H0Z");
        c.Fill(wall, _wall, _wall.Mix(Tone.Night, .35f));
        c.Fill(floor, Tone.Hex("6A4250"), Tone.Hex("38243E"));
        // Thirteen gaps between the boards run towards the viewer. They're 110 apart at the wall
        // and 230 at the lower edge, and the middle one (i = 6) is upright at x = 720.
        for (var i = 0; i < 13; i++)
        {
            using var gap = Geo.Svg($"M{Width / 2 + (i - 6) * 110} {Floor} L{Width / 2 + (i - 6) * 230} {Height}");
            c.Line(gap, Tone.Night.Fade(.35f), 4);
        }
        Pipes(c);
        // The remainder makes the piles unequal: their tops are -40, -29, -18 and -7.
        for (var i = 0; i < 4; i++) Statements(c, 40 + i * 92, i * 71 % 60 - 40, i);
        Shelves(c);
        c.Move(720, 300, () => OfficeThings.Switchboard(c), 1.06f);
        // The frame repeats the switchboard's middle (720, 300) and its scale of 1.06, so that it
        // fits round it. Change them together.
        using var frame = Geo.Round(Geo.Box(720 - 290 * 1.06f, 300 - 200 * 1.06f, 580 * 1.06f, 400 * 1.06f), 13);
        c.Line(frame, Tone.Ink, 16);
        TeaCup.Draw(c, 874, 444, .62f, Tone.Blue);
        TeaCup.Draw(c, 944, 444, .62f, Tone.Red, "198");
        Calendar(c);
        // The chair is drawn round x = 720 and pushed to 550, where its back covers part of the
        // switchboard.
        c.Move(-170, 0, () => Chair(c));
        // Comes last, so that its glow falls over what is already painted.
        Lamp(c);
    }

    static void Pipes(SKCanvas c)
    {
        foreach (var (y, colour) in new[] { (22, Tone.Lilac), (50, Tone.Dusk) })
        {
            using var pipe = Geo.Svg($"M0 {y} H{Width}");
            // The dark line is 24 wide and the coloured one over it 16, which leaves an edge of 4
            // on each side.
            c.Line(pipe, Tone.Night, 24);
            c.Line(pipe, colour.Mix(_wall, .5f), 16);
        }
    }

    /// <summary>As high as the ceiling, three lines a sheet.</summary>
    static void Statements(SKCanvas c, float x, float top, int pile)
    {
        // Lays sheets from just below the floor line upwards, 11 apart and 9 high. The first pile,
        // with its top at -40, goes from y = 594 to 33, which makes 52 sheets.
        for (var (y, i) = (Floor + 34f, 0); y > top + 70; y -= 11, i++)
        {
            // Shifts each sheet by -4 to 4 sideways; in the first pile the shifts begin with -4,
            // 3, 1.
            using var sheet = Geo.Round(Geo.Box(x + (i * 7 + pile * 5) % 9 - 4, y, 84, 9), 2);
            c.Fill(sheet, (i + pile) % 4 == 0 ? Tone.White : Tone.Paper, Tone.Lilac.Mix(_wall, .3f));
        }
    }

    /// <summary>The back of what everybody knows from the front; the counter's light comes through.</summary>
    static void Shelves(SKCanvas c)
    {
        using var light = Geo.Svg($"M1120 0 H{Width} V{Floor + 60} H1120Z");
        c.Fill(light, Tone.Hex("FFE2A8"), Tone.Hex("E89A78"));
        for (var row = 0; row < 5; row++)
        {
            for (var i = 0; i < 6; i++)
            {
                // y is both the foot of the things and the upper edge of their board. Rows are 118
                // apart and boards 20 thick, so a thing must stay below 98 in height; the tallest
                // shape keeps within 92.
                var (x, y) = (1146 + i * 54 + row * 17 % 20, 116 + row * 118);
                // Adding the row to the counter starts each row with another shape, so that equal
                // ones don't stand above each other.
                using var thing = ((i + row) % 3) switch
                {
                    0 => Geo.Svg($"M{x - 8} {y} L{x - 3} {y - 78} Q{x} {y - 92} {x + 10} {y - 80} L{x + 8} {y}Z"),
                    1 => Geo.Round(new(x - 22, y - 46, x + 22, y), 8),
                    _ => Geo.Svg($"M{x - 20} {y} L{x - 12} {y - 52} L{x + 8} {y - 60} L{x + 22} {y - 20} L{x + 16} {y}Z"),
                };
                c.Fill(thing, Tone.Hex("6A4A78").Mix(Tone.Night, i % 2 * .3f));
            }
            using var board = Geo.Svg($"M1112 {116 + row * 118} H{Width} V{136 + row * 118} H1112Z");
            c.Fill(board, _wood.Shade(), _wood.Shade(3));
        }
        // Painted after the boards, to cover them where they cross. The last post runs 6 past the
        // picture's right edge.
        foreach (var x in new[] { 1112, 1286, 1424 })
        {
            using var post = Geo.Svg($"M{x} 0 H{x + 22} V{Floor + 64} H{x}Z");
            c.Fill(post, _wood.Shade(2), _wood.Shade(3));
        }
    }

    /// <summary>Nobody has torn off the next sheet.</summary>
    static void Calendar(SKCanvas c) => c.Move(1058, 214, () =>
    {
        using var sheet = Geo.Round(new(-36, -52, 36, 52), 4);
        using var head = Geo.Round(new(-36, -52, 36, -26), 4);
        c.Shadow(sheet, 5, 6);
        c.Line(sheet, Tone.Ink, 5);
        c.Fill(sheet, Tone.White, Tone.Paper);
        c.Fill(head, Tone.Red);
        c.Text("10月", 0, -39, TextStyle.Button.At(17), Tone.White, Align.Center);
        c.Text("23", 0, 12, TextStyle.Title.At(46), Tone.Ink, Align.Center);
    }, turn: 3);

    static void Chair(SKCanvas c)
    {
        c.Spot(720, 752, 150, 24, Tone.Night.Fade(.5f), .7f);
        using var legs = Geo.Svg("M720 640 V728 M720 722 L636 752 M720 722 L804 752 M720 722 V764");
        using var seat = Geo.Round(new(622, 604, 818, 652), 22);
        using var back = Geo.Round(new(640, 470, 800, 596), 30);
        using var patch = Geo.Round(new(742, 520, 782, 558), 5);
        c.Line(legs, Tone.Ink, 20);
        c.Line(legs, Tone.Gray, 10);
        foreach (var part in new[] { back, seat })
        {
            // The outline goes under the fill, so only its outer half stays visible.
            c.Line(part, Tone.Ink, 9);
            c.Fill(part, Tone.Green.Shade(2), Tone.Green.Shade(3));
        }
        c.Fill(patch, Tone.Blue.Shade());
    }

    static void Lamp(SKCanvas c)
    {
        using var cord = Geo.Svg("M420 0 V96");
        using var shade = Geo.Svg("M368 138 Q380 92 420 90 Q460 92 472 138Z");
        // The wide glow lies behind cord and shade; the small white one after them shines over the
        // shade's lower rim.
        c.Glow(420, 170, 420, Tone.Gold.Light().Fade(.55f));
        c.Line(cord, Tone.Night, 5);
        c.Line(shade, Tone.Ink, 7);
        c.Fill(shade, Tone.Blue.Shade(), Tone.Blue.Shade(3));
        c.Glow(420, 146, 46, Tone.White);
    }
}
