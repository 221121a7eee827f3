/*
 * Paints the last places as photos of 1440 by 810: a paper door at night, and the top of a tower
 * at dawn or in sunlight. Products lists the files with a callback that paints each one, and
 * Morning offers the sunny summit without its stone to other callers. Threshold needs the studio
 * for a figure behind the door, while Summit is static and depends only on its arguments. Both
 * paint from the farthest thing to the nearest, so moving a step changes what covers what.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;
using static Pelso.ContentBuild.StoryArt.KnownNumbers;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>Where the season ends, and no district map leads: before Yue's door, and on top of the clock tower.</summary>
sealed class LastPlaces(LookBook book)
{
    const int Width = 1440, Height = 810;

    /// <summary>
    /// From the top of the sky down. Summit also reads entries 2 and 3 for clouds and houses, so a
    /// sky needs at least four colours.
    /// </summary>
    static readonly SKColor[] _dawn = [Tone.Hex("2B2558"), Tone.Hex("6A4A9C"), Tone.Hex("E88AA8"), Tone.Hex("FFD08A")],
        _morning = [Tone.Hex("5AA8F0"), Tone.Hex("9AD0FF"), Tone.Hex("FFE0D8"), Tone.Hex("FFF0B8")];

    static readonly SKColor _wood = Tone.Hex("5A4266"), _paper = Tone.Hex("FFE9BE");

    readonly Studio _studio = new(book);

    /// <summary>
    /// The source named for the threshold has the same hero, number, pose and face as the Pose call
    /// in Threshold. Change them together.
    /// </summary>
    public IEnumerable<Product> Products() =>
    [
        new($"{StoryArtMaker.Folder}Place/Threshold.png", book.SourceOf(Yue, 1, "read", "normal"), () => Picture.Photo(Width, Height, Threshold)),
        new($"{StoryArtMaker.Folder}Place/SummitDawn.png", "", () => Picture.Photo(Width, Height, c => Summit(c, _dawn, .62f, true))),
        new($"{StoryArtMaker.Folder}Place/SummitSun.png", "", () => Picture.Photo(Width, Height, c => Summit(c, _morning, .12f, true))),
    ];

    /// <summary>Seen by somebody who stands before the tower's stone.</summary>
    public static void Morning(SKCanvas c) => Summit(c, _morning, .12f, false);

    /// <summary>Night; behind the paper of the door somebody stands with cards in her hands.</summary>
    void Threshold(SKCanvas c)
    {
        using var wall = Geo.Svg($"M0 0 H{Width} V{Height} H0Z");
        c.Fill(wall, _wood.Mix(Tone.Night, .25f), _wood.Mix(Tone.Night, .6f));
        for (var x = 40; x < Width; x += 96)
        {
            using var gap = Geo.Svg($"M{x} 0 V{Height}");
            c.Line(gap, Tone.Night.Fade(.35f), 4);
        }
        var opening = new SKRect(430, 70, 1010, 640);
        // Laid before the frame, which covers its middle and leaves light only around the door.
        c.Glow(720, 360, 620, Tone.Gold.Fade(.4f));
        using var frame = Geo.Round(new(404, 44, 1036, 660), 6);
        using var door = Geo.Round(opening, 2);
        c.Line(frame, Tone.Ink, 10);
        c.Fill(frame, Tone.Hex("7A5A48"), Tone.Hex("4E3844"));
        c.Fill(door, _paper, Tone.Hex("FFC878"));
        // The figure is multiplied into the paper as a flat shadow and clipped to the door. It has
        // to come before the bars, which stand in front of it.
        using (var yue = _studio.Pose(Yue, 1, "read", "normal"))
        using (var shot = Studio.Shoot(yue, Width, Height, new(610, 258), .78f))
            c.Inside(door, () => c.Layer(SKBlendMode.Multiply, () => c.Silhouette(shot, Tone.Hex("A07A9C"), 0), 4));
        // The opening is 580 wide, so eight steps of 72.5 reach from edge to edge. Bar 4 falls on
        // 720, the middle, and is thick like the meeting stiles of two leaves.
        for (var i = 0; i <= 8; i++)
        {
            using var bar = Geo.Svg($"M{opening.Left + i * 72.5f} {opening.Top} V{opening.Bottom}");
            c.Line(bar, Tone.Hex("6A4A44"), i == 4 ? 22 : 6);
        }
        // Six steps of 95 fill the height of 570, and the thick first and last bars lie on its
        // edges.
        for (var i = 0; i <= 6; i++)
        {
            using var bar = Geo.Svg($"M{opening.Left} {opening.Top + i * 95} H{opening.Right}");
            c.Line(bar, Tone.Hex("6A4A44"), i is 0 or 6 ? 16 : 6);
        }
        using var step = Geo.Svg($"M360 660 H1080 L1130 716 H310Z");
        using var ground = Geo.Svg($"M0 700 H{Width} V{Height} H0Z");
        // Starts as wide as the frame, 404 to 1036, at the foot of the step, and spreads towards
        // us.
        using var light = Geo.Svg($"M404 716 H1036 L1200 {Height} H240Z");
        c.Fill(ground, Tone.Dusk.Mix(Tone.Night, .4f), Tone.Night);
        c.Line(step, Tone.Ink, 8);
        c.Fill(step, Tone.Lilac.Mix(Tone.Dusk, .4f), Tone.Dusk);
        c.Fill(light, Tone.Gold.Light().Fade(.4f), Tone.Gold.Fade(.05f));
        Plate(c, new(1090, 150, 1160, 330), "宵待", 46);
        Plate(c, new(1094, 400, 1156, 560), "晴天時", 36);
        // Reaches from y 354 to 398, just between the two plates, which end at 330 and begin at
        // 400.
        using var bell = Geo.Disc(1125, 376, 22);
        c.Line(bell, Tone.Ink, 6);
        c.Fill(bell, Tone.Gold.Light(), Tone.Gold);
        using var window = Geo.Disc(250, 250, 104);
        // The brown line covers the middle of the wider dark one and leaves 6 of it outside. The
        // fill then hides what lies inside the circle.
        c.Line(window, Tone.Ink, 26);
        c.Line(window, Tone.Hex("7A5A48"), 14);
        c.Fill(window, Tone.Dusk.Mix(Tone.Blue, .3f), Tone.Night);
        c.Icon("moon", 250, 250, 96, Tone.Gold.Light());
    }

    static void Plate(SKCanvas c, SKRect sheet, string words, float size)
    {
        using var outline = Geo.Round(sheet, 6);
        c.Line(outline, Tone.Ink, 7);
        c.Fill(outline, Tone.White, Tone.Paper);
        // Writes one character below the other, centred on the sheet: three at size 36 stand at
        // -38.88, 0 and 38.88 from the middle. The slice takes one UTF-16 unit, so the words must
        // not hold surrogate pairs.
        for (var i = 0; i < words.Length; i++)
            c.Text(words[i..(i + 1)], sheet.MidX, sheet.MidY + (i - (words.Length - 1) / 2f) * size * 1.08f, TextStyle.Title.At(size), Tone.Ink, Align.Center);
    }

    /// <param name="dusk">how dark the town still is</param>
    static void Summit(SKCanvas c, SKColor[] sky, float dusk, bool hasStone)
    {
        using var all = Geo.Svg($"M0 0 H{Width} V{Height} H0Z");
        c.Fill(all, new SKPoint(0, 0), new SKPoint(0, 560), sky);
        c.Glow(980, 470, 520, Tone.White.Fade(.9f));
        using var sun = Geo.Disc(980, 486, 62);
        // At .62 the sun is only a glow behind the town; at .12 its disc shows.
        if (dusk < .5f) c.Fill(sun, Tone.White, Tone.Gold.Light());
        // The fixed seed gives the same clouds and houses on each run, and in each summit, since
        // neither dusk nor the stone changes how often it is asked. One more call to Next shifts
        // everything after it.
        var dice = new Random(7);
        for (var i = 0; i < 9; i++)
        {
            var (x, y) = (dice.Next(Width), 90 + i * 34);
            using var cloud = Geo.Svg($"M{x - 170} {y} q10 -34 60 -30 q24 -44 84 -26 q50 -26 84 14 q52 -4 62 42Z");
            c.Fill(cloud, Tone.White.Fade(.7f), sky[2].Fade(.35f));
        }
        // Rows go from far to near, each starting 46 lower and darker. Houses end at 700, behind
        // the floor that begins at 660.
        for (var row = 0; row < 3; row++)
            for (var x = -40; x < Width; x += 44 + dice.Next(50))
            {
                var (width, top) = (50 + dice.Next(60), 430 + row * 46 + dice.Next(70));
                using var house = Geo.Svg($"M{x} {top} H{x + width} V700 H{x}Z");
                // Nearer rows take more of the night: at a dusk of .62 the far one gets .31 and
                // the near one about .56.
                var colour = Tone.Hex(row switch { 0 => "B8B4E8", 1 => "9A8CD8", _ => "7A68BC" }).Mix(Tone.Night, dusk * (.5f + row * .2f));
                c.Fill(house, colour.Mix(sky[3], .3f), colour);
                for (var y = top + 14; y < 640; y += 22)
                    if (dice.Next(3) == 0)
                    {
                        // Keeps the window within its walls: in a house 50 wide it starts 10 to 33
                        // from the left and ends by 42.
                        using var window = Geo.Round(Geo.Box(x + 10 + dice.Next(Math.Max(1, width - 26)), y, 9, 11), 1);
                        c.Fill(window, Tone.Gold.Light().Fade(.9f));
                    }
            }
        // The ring that hangs round the tower, and the edge of its stone.
        using var ring = Geo.Svg("M-60 250 Q720 -40 1500 250");
        c.Line(ring, Tone.Dusk.Fade(.6f), 34);
        c.Line(ring, Tone.White.Mix(Tone.HoloCyan, .2f), 24);
        if (hasStone) c.Move(120, 240, () => c.Facets(TowerThings.Stone, Tone.HoloCyan.Mix(Tone.White, .6f), .46f, 3, 6), 1.7f);
        using var floor = Geo.Svg($"M0 660 H{Width} V{Height} H0Z");
        c.Fill(floor, Tone.Lilac.Mix(Tone.White, .4f).Mix(Tone.Night, dusk * .5f), Tone.Dusk.Mix(Tone.Lilac, .4f).Mix(Tone.Night, dusk * .5f));
        for (var x = 40; x < Width; x += 120)
        {
            // Posts end at 670, 10 below the floor's edge, so they stand on it. The rails come
            // later and cross in front.
            using var post = Geo.Round(Geo.Box(x, 540, 18, 130), 4);
            c.Line(post, Tone.Ink, 6);
            c.Fill(post, Tone.White, Tone.Lilac);
        }
        foreach (var y in new[] { 536, 606 })
        {
            // Sticks out 20 on both sides, which keeps its round ends out of the picture.
            using var rail = Geo.Round(Geo.Box(-20, y, Width + 40, 18), 6);
            c.Line(rail, Tone.Ink, 6);
            c.Fill(rail, Tone.White, Tone.Lilac);
        }
    }
}
