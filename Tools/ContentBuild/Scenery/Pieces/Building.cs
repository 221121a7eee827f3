/*
 * Extends Stage with the fixed parts of a place, which painters combine. Outdoors, Sky, Ground and
 * Sea fill the screen around the horizon; indoors, Room lays out five faces and runs a callback on
 * each, in which Tiles, Paving, Shelf and the like draw in the coordinates of that face. Windows
 * take two steps: Outside paints the sky into a hole, then Frame draws bars and glints over it.
 * Later shapes cover earlier ones, so the order of calls matters throughout. Where a Tracing is
 * present, Room tells it the shape of the room, and Sea and Outside clear their areas in it.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery.Lighting;
using Pelso.ContentBuild.Scenery.Skyline;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Scenery.Pieces;

/// <summary>What does not move: sky, ground, rooms, houses, windows, shelves, stairs.</summary>
static class Building
{
    /// <summary>
    /// Where floor, ceiling and side walls of a room end towards the viewer: at a depth of 900 they
    /// are 600 long. SideLight also stops following the light here, so both change together.
    /// </summary>
    public const float Near = 300;

    // ---- outdoors

    /// <summary>Sky and skyline down to the horizon; the clock tower of Jihodai stands at <paramref name="tower"/>.</summary>
    public static void Sky(this Stage s, int seed = 5, float tall = .62f, float tower = 905, float valley = 0, float sun = 560)
    {
        // The caller sets the sun only from left to right. Its height is 240 if the air has a
        // disc, else the one that the air brings along. The skyline reaches 14 below the horizon
        // and the ground begins at 4, so the two overlap without a gap.
        var air = s.Light.Air;
        s.Canvas.Skyline(air with { Sun = P(sun, air.Disc > 0 ? 240 : air.Sun.Y) }, Stage.Horizon + 14, seed, tall, tower, valley);
    }

    /// <summary>Level ground from the horizon to the lower edge, in two colours.</summary>
    public static void Ground(this Stage s, SKColor far, SKColor near)
    {
        s.Floor(() => s.Wash(0, Stage.Horizon + 4, Space.Width, Space.Height - Stage.Horizon, far, near));
        // Haze: the last colour of the sky fades out over the first 26 units of the ground and
        // softens the edge between them.
        s.Wash(0, Stage.Horizon + 4, Space.Width, 26, s.Light.Air.Sky[^1].Fade(.5f), s.Light.Air.Sky[^1].Fade(0));
    }

    /// <summary>Water with slanted flashes that grow towards the viewer.</summary>
    public static void Sea(this Stage s, float glow)
    {
        const float from = Stage.Horizon, to = Space.Height;
        var sky = s.Light.Air.Sky;
        // Shares of Hue.Sea in the water. By day it shows more of its own colour, at other hours
        // it is almost wholly the sky, mirrored: the end of the sky list lies at the horizon, its
        // start near the viewer.
        var (far, near) = s.Light.Hour == Hour.Day ? (.34f, .42f) : (.08f, .1f);
        using var water = Round(Box(0, from, Space.Width, to - from), 0);
        s.Canvas.Fill(water, P(0, from), P(0, from + 260), sky[^2].Mix(Hue.Sea, far), sky[1].Mix(Hue.Sea, near), sky[0].Mix(Hue.Sea, near));
        s.Inside(water, () => s.Canvas.Glow(glow, from, 240, s.Light.Air.Glow.Fade(s.Dark ? .3f : .6f)));
        var r = new Random(9);
        for (var i = 0; i < 150; i++)
        {
            // The power crowds the flashes towards the horizon: a throw of .5 gives a t of .31.
            // Size grows with t, so the few near ones are large. Those with an even number gather
            // round the glow, up to 60 to either side far away and 270 close by; the others spread
            // over the whole width.
            float t = MathF.Pow((float)r.NextDouble(), 1.7f), y = from + 3 + t * (to - from), w = 12 + t * 130 * (float)r.NextDouble();
            float x = i % 2 == 0 ? glow + ((float)r.NextDouble() - .5f) * (120 + t * 420) : r.Next(-50, 1380);
            s.Lit(() => s.Rect(x - w / 2, y, w, 1.4f + t * 4.5f, (i % 3 == 0 ? Tone.White : sky[^1]).Fade(i % 2 == 0 ? .62f : .3f), 3));
        }
        // Has to follow the drawing, since it blackens what the water and its flashes may have
        // left on the Surfaces and Glow foils.
        s.Tracing?.Clear(water);
    }

    // ---- rooms

    /// <summary>Five faces round the camera. Each callback draws on its face; walls count from the upper left, as seen.</summary>
    public static void Room(this Stage s, float half, float height, float depth, SKColor wall, SKColor floor, SKColor ceiling,
        Action? back = null, Action? left = null, Action? right = null, Action? ground = null, Action? above = null,
        Opening? light = null)
    {
        // Set before anything is drawn: Tracing notes nearness instead of sunlight as soon as it
        // has a Shell, and a face painted earlier would carry the wrong meaning in its blue.
        if (s.Tracing != null) s.Tracing.Shell = new(half, height, depth, light);
        float length = depth - Near;
        s.Level(-half, height, depth, () =>
        {
            s.Wash(0, 0, half * 2, length, ceiling.Shade(.7f), ceiling);
            above?.Invoke();
        });
        // Floor and ceiling start at the back wall, so y grows towards the viewer. The strip of
        // dusk after the callback therefore lies along the foot of the back wall, over whatever
        // ground has drawn there.
        s.Level(-half, 0, depth, () =>
        {
            s.Wash(0, 0, half * 2, length, floor, floor.Mix(Tone.White, .2f));
            ground?.Invoke();
            s.Wash(0, 0, half * 2, 26, Tone.Dusk.Fade(.24f), Tone.Dusk.Fade(0));
        });
        // Here x runs from the viewer into the room, on the right wall from the back towards the
        // viewer.
        s.Left(-half, height, Near, () =>
        {
            s.Rect(0, 0, length, height, wall.Shade(.8f));
            left?.Invoke();
        });
        s.Right(half, height, depth, () =>
        {
            s.Rect(0, 0, length, height, wall.Mix(Tone.White, .18f));
            right?.Invoke();
        });
        s.Front(-half, height, depth, () =>
        {
            s.Rect(0, 0, half * 2, height, wall);
            back?.Invoke();
        });
    }

    /// <summary>Boards or tiles as thin lines on a face.</summary>
    public static void Tiles(this Stage s, float w, float h, float stepX, float stepY, SKColor line, float width = 1.4f)
    {
        // Lines start one step in, so none lies on the near edge: with a width of 100 and a step
        // of 30 they stand at 30, 60 and 90. A step of 0 leaves out that direction, and the test
        // for it also keeps the loop from running forever.
        for (float x = stepX; stepX > 0 && x < w; x += stepX)
            s.Rect(x - width / 2, 0, width, h, line);
        for (float y = stepY; stepY > 0 && y < h; y += stepY)
            s.Rect(0, y - width / 2, w, width, line);
    }

    /// <summary>What years have drawn on a board: long lines that flow round a knot here and there.</summary>
    public static void Grain(this Stage s, float x, float y, float w, float h, SKColor dark)
    {
        // Seeded by place and size, so a board looks the same at each build. As y is not part of
        // the seed, equal boards above one another share their grain.
        var dice = new Random((int)(x + w + h));
        var (knot, middle) = (x + w * (.2f + .6f * dice.NextSingle()), y + h * (.3f + .4f * dice.NextSingle()));
        using var board = Round(Box(x, y, w, h), 0);
        s.Inside(board, () =>
        {
            for (var at = y + 2; at < y + h; at += 3 + dice.NextSingle() * 6)
            {
                var (away, bow) = (at - middle, h * .16f);
                var swell = MathF.Sign(away) * bow / (1 + away * away / (bow * bow));
                s.Stroke($"M{x} {at} C{knot - h * .8f} {at} {knot - h * .4f} {at + swell} {knot} {at + swell} "
                    + $"S{knot + h * .8f} {at} {x + w} {at + dice.Next(-2, 3)}", dark.Fade(.12f + .2f * dice.NextSingle()), .8f + dice.NextSingle());
            }
            s.Fill(Oval(knot, middle, h * .07f, h * .035f), dark.Fade(.35f));
        });
    }

    /// <summary>Slabs or boards of which no two are quite alike; every second row, or column of boards, is set off by half.</summary>
    public static void Paving(this Stage s, float w, float h, float stepX, float stepY, SKColor joint, float width = 1.4f, bool staggered = true)
    {
        var (dice, boards) = (new Random((int)w), stepY > stepX * 2);
        // Both loops start at -1, so that rows and columns that are set off still fill the first
        // edge; Intersect cuts away what sticks out.
        for (var j = -1; j * stepY < h; j++)
            for (var i = -1; i * stepX < w; i++)
            {
                // Compared with 0 and not with 1, because -1 % 2 is -1 in C#.
                var x = (i + (staggered && !boards && j % 2 != 0 ? .5f : 0)) * stepX;
                // Boards shift by fifths of their length: columns 0 to 4 by .2, .6, 0, .4 and .8,
                // then again from the start. This does not depend on staggered.
                var y = (j + (boards ? (i + 3) * 2 % 5 / 5f : 0)) * stepY;
                var slab = SKRect.Intersect(SKRect.Create(x, y, stepX, stepY), SKRect.Create(w, h));
                // Thrown before the test for empty slabs, so each cell uses up one throw, whether
                // it is visible or not. Tones within .3 of zero leave the slab plain.
                var tone = dice.NextSingle() * 2 - 1;
                if (slab.Width <= 0 || slab.Height <= 0) continue;
                if (Math.Abs(tone) > .3f)
                    s.Rect(slab.Left, slab.Top, slab.Width, slab.Height, tone > 0 ? Tone.White.Fade(tone * .22f) : Tone.Dusk.Fade(tone * -.1f));
                s.Rect(slab.Left, slab.Top, width, slab.Height, joint);
                s.Rect(slab.Left, slab.Top, slab.Width, width, joint);
            }
    }

    public static void Checks(this Stage s, float w, float h, float step, SKColor color)
    {
        // Each row starts one square further in or back, and only every second square is painted;
        // the others show what lies below. The last one is trimmed: with a width of 100 and a step
        // of 30, the square at 90 is 10 wide.
        for (var j = 0; j * step < h; j++)
            for (var i = j % 2; i * step < w; i += 2)
                s.Rect(i * step, j * step, Math.Min(step, w - i * step), Math.Min(step, h - j * step), color);
    }

    /// <summary>Opening through which sky and city are seen; the frame is drawn by <see cref="Frame"/>.</summary>
    public static void Outside(this Stage s, SKPath hole, float tower = 905, int seed = 5, float tall = .62f)
    {
        s.Inside(hole, () =>
        {
            // The sky is drawn in units of the screen and not of the wall, so it is not skewed and
            // its horizon meets that of the place. The clip of the hole stays in force.
            s.Canvas.Save();
            s.Canvas.SetMatrix(s.Screen);
            s.Sky(seed, tall, tower);
            s.Canvas.Restore();
        });
        // Only after Restore, since Tracing places the hole by the current matrix of the canvas.
        s.Tracing?.Clear(hole);
    }

    public static void Frame(this Stage s, SKPath hole, SKColor color, int columns, int rows, float thick = 5)
    {
        var b = hole.Bounds;
        s.Inside(hole, () =>
        {
            // Three slanted glints. The first ends left of the hole, at -.02 of its width, so they
            // need the clip.
            for (var i = 0; i < 3; i++)
                s.Fill(Poly(0, P(b.Left + b.Width * (.2f + i * .3f), b.Top), P(b.Left + b.Width * (.32f + i * .3f), b.Top),
                    P(b.Left + b.Width * (.1f + i * .3f), b.Bottom), P(b.Left + b.Width * (-.02f + i * .3f), b.Bottom)), Tone.White.Fade(.13f));
            for (var i = 1; i < columns; i++)
                s.Rect(b.Left + b.Width * i / columns - thick / 3, b.Top, thick * .66f, b.Height, color);
            for (var i = 1; i < rows; i++)
                s.Rect(b.Left, b.Top + b.Height * i / rows - thick / 3, b.Width, thick * .66f, color);
        });
        // The wider stroke goes first and remains visible as a dark rim on both sides of the
        // frame.
        s.Line(hole, color.Edge(), thick * 1.7f);
        s.Line(hole, color, thick);
        s.Panel(b.Left - thick * 2, b.Bottom, b.Width + thick * 4, thick * 1.8f, color);
    }

    /// <summary>
    /// The crown is at y and the half circle takes up w / 2 of the height, so h should be at least
    /// that: 60 by 100 leaves straight sides of 70.
    /// </summary>
    public static SKPath Arch(float x, float y, float w, float h) => Svg($"M{x} {y + h} V{y + w / 2} A{w / 2} {w / 2} 0 0 1 {x + w} {y + w / 2} V{y + h} Z");

    /// <summary>Small window of a house; lit ones shine through the evening.</summary>
    public static void Pane(this Stage s, float x, float y, float w, float h, bool lit, SKColor frame, Action? inside = null)
    {
        s.Panel(x - 4, y - 4, w + 8, h + 8, frame, 2, 1, 0);
        // A lit pane shines only at hours when the lamps are on; otherwise it is plain glass like
        // the rest.
        bool on = lit && s.LampsOn;
        void Glass() => s.Wash(x, y, w, h, on ? Hue.Warm : Hue.Glass, on ? Tone.Hex("FFB866") : Hue.Sky.Mix(Tone.Blue, .2f));
        if (on)
            s.Lit(Glass);
        else
            Glass();
        s.Inside(Round(Box(x, y, w, h), 0), () =>
        {
            inside?.Invoke();
            s.Fill(Poly(0, P(x + w * .5f, y), P(x + w * .8f, y), P(x + w * .35f, y + h), P(x + w * .05f, y + h)), Tone.White.Fade(.28f));
        });
    }

    // ---- shelves

    /// <summary>Shelf with boards; fill draws what stands on one board (x, floor of the board, width, free height).</summary>
    public static void Shelf(this Stage s, float x, float y, float w, float h, int rows, SKColor wood, Action<float, float, float, float> fill)
    {
        s.Panel(x, y, w, h, wood, 2, 1.5f, 0);
        // With h at 187 and 3 rows a step is 60: things stand 54 below the top of their
        // compartment and have 47 of free height.
        float step = (h - 7) / rows;
        for (var i = 0; i < rows; i++)
        {
            float top = y + 7 + i * step;
            // The back lies 36 behind the front and the things 16, which Tracing needs to tell
            // what stands before what. The shadow of the board above is washed over the things,
            // and the edge of their own board is drawn last, across their feet.
            s.Sunk(36, () => s.Wash(x + 5, top, w - 10, step - 6, wood.Mix(Tone.Dusk, .62f), wood.Mix(Tone.Dusk, .45f)));
            s.Sunk(16, () => fill(x + 7, top + step - 6, w - 14, step - 13));
            s.Wash(x + 5, top, w - 10, step * .62f, Tone.Ink.Fade(.5f), Tone.Ink.Fade(0));
            s.Rect(x + 5, top + step - 6, w - 10, 2, wood.Light());
        }
    }

    public static void Books(this Stage s, float x, float floor, float w, float h, SKColor main)
    {
        var r = s.Dice;
        for (float at = x; at < x + w - 6;)
        {
            float thick = 4 + r.Next(7), tall = h * (.66f + .32f * (float)r.NextDouble());
            var color = r.Next(3) == 0 ? Hue.Any(r) : main.Mix(r.Next(2) == 0 ? Tone.White : Tone.Dusk, .1f + .4f * (float)r.NextDouble());
            // About one book in eleven lies flat, if its length still fits; it then moves the row
            // on by that length instead of its thickness.
            if (r.Next(11) == 0 && at + tall < x + w)
            {
                s.Rect(at + 3, floor - tall * .32f, tall * .7f, tall * .32f, color);
                at += tall * .75f + 4;
                continue;
            }
            s.Rect(at, floor - tall, thick, tall, color);
            s.Rect(at + thick * .7f, floor - tall, thick * .3f, tall, color.Shade(1.4f));
            if (thick > 6)
                s.Rect(at, floor - tall * .8f, thick, tall * .1f, Tone.White.Fade(.6f));
            at += thick + .6f;
        }
    }

    public static void Ladder(this Stage s, float x, float floor, float w, float h, SKColor wood)
    {
        // Rungs come first, so that the rails cover their ends.
        for (float y = 22; y < h; y += 26)
            s.Panel(x, floor - y, w, 5, wood.Light(), 1, 1, 0);
        s.Fill(Poly(0, P(x - 4, floor), P(x + 1, floor), P(x + 6, floor - h), P(x + 1, floor - h)), wood.Edge());
        s.Panel(x - 4, floor - h, 6, h, wood, 1, 1.2f);
        s.Panel(x + w - 2, floor - h, 6, h, wood, 1, 1.2f);
    }

    /// <summary>Steps that rise away from the viewer.</summary>
    /// <param name="furnish">draws what stands on a step: its number from below, its height, its middle</param>
    public static void Stairs(this Stage s, float x, float near, float w, int count, float rise, float run, SKColor stone,
        Action<int, float, float>? furnish = null)
    {
        // From the farthest step to the nearest, so that nearer ones cover what is behind them.
        // Things on a step are drawn right after it for the same reason. With a rise of 16 and a
        // run of 30, step 2 is furnished at a height of 48 and 75 behind near.
        for (var i = count - 1; i >= 0; i--)
        {
            s.Block(x, i * rise, near + i * run, w, rise, run, stone, () =>
            {
                // Joints are 52, 61 or 70 apart in turn, so they do not line up from step to step;
                // the 0 leaves out level lines.
                s.Tiles(w, rise, 52 + i % 3 * 9, 0, Tone.Dusk.Fade(.18f), 1);
                s.Rect(0, 0, w, 4, stone.Mix(Tone.White, .8f));
            }, .6f);
            furnish?.Invoke(i, (i + 1) * rise, near + (i + .5f) * run);
        }
    }

    /// <summary>House at the side of a street; only the wall towards the street is furnished.</summary>
    public static void House(this Stage s, float x, float near, float w, float h, float depth, SKColor wall, Action street) =>
        s.Block(x, 0, near, w, h, depth, wall, null, 1.5f, street);
}
