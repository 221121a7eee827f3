/*
 * Draws things to read and things that hang: boards, lanterns, door cloths, posters, strips of
 * dishes, and ropes with washing or bulbs. Each method works out its parts as shares of the
 * measures it gets, then paints from the back to the front. What glows is put into a local
 * function or lambda and handed to Shining or Lit, while frames and caps are painted outside of
 * it. Rope knows nothing of its load: it calls hang with a number and a point, which Washing and
 * Bulb take as their place.
 */
using Pelso.ContentBuild.Brushes;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Scenery.Pieces;

/// <summary>Writing and cloth: boards, lanterns, curtains, posters, lines with things on them.</summary>
static class Signs
{
    /// <summary>Board with white rim, the sticker look of the whole game.</summary>
    /// <param name="shines">at night</param>
    public static void Board(this Stage s, float x, float y, float w, float h, string text, SKColor color, float size = 0, SKColor? ink = null,
        bool shines = true)
    {
        // A size of 0 or less means 62 percent of the height, so a board 50 high gets letters of
        // 31.
        size = size > 0 ? size : h * .62f;
        void Draw()
        {
            var p = Round(Box(x, y, w, h), 5);
            s.Line(p, color.Edge(), h * .2f + 3);
            s.Line(p, Tone.White, h * .2f);
            s.Fill(p, color.Mix(Tone.White, .12f), color);
            s.Inside(p, () => s.Fill(Poly(0, P(x, y + h * .84f), P(x + w, y + h * .58f), P(x + w, y + h), P(x, y + h)), color.Shade()));
            // Letters in the default white get an outline in the board's edge colour; a caller who
            // gives ink gets it plain.
            s.Text(text, x + w / 2, y + h / 2, size, ink ?? Tone.White, w * .9f, ink is null ? color.Edge() : null);
        }
        if (shines) s.Shining(Draw);
        else Draw();
        var frame = h * .1f + 1.5f;
        // The frame is half the width of the broadest line in Draw, so this outline takes in the
        // rim as well: at h = 50 the line is 13 wide and the frame 6.5. Change both together.
        using var whole = Round(Box(x - frame, y - frame, w + 2 * frame, h + 2 * frame), 5 + frame);
        s.Sign(whole);
    }

    /// <summary>Tall board with letters below each other; a letter in <paramref name="missing"/> has gone out.</summary>
    public static void Tall(this Stage s, float x, float y, float w, string text, SKColor color, int missing = -1)
    {
        // The height follows from the text: three letters make 2.82 * w. The .3 is split into .15
        // above the first letter and .15 below the last.
        float step = w * .84f, h = text.Length * step + w * .3f;
        void Draw()
        {
            var p = Round(Box(x, y, w, h), w * .12f);
            s.Line(p, color.Edge(), w * .16f + 2.5f);
            s.Line(p, Tone.White, w * .16f);
            s.Fill(p, color.Mix(Tone.White, .1f), color);
            s.Inside(p, () => s.Rect(x + w * .78f, y, w * .3f, h, color.Shade()));
            // Each letter is drawn at (0, 0) inside Move so that it turns round its own middle.
            // The long vowel mark is laid upright for vertical writing, and this goes before the
            // tilt of a missing letter. The lambda reads i, so it has to run within its own pass.
            for (var i = 0; i < text.Length; i++)
                s.Move(x + w / 2, y + w * .15f + step * (i + .5f), () => s.Text(text[i].ToString(), 0, 0, w * .74f,
                    i == missing ? color.Mix(Tone.Dusk, .5f) : Tone.White, outline: i == missing ? null : color.Edge(), width: .16f),
                    turn: text[i] == 'ー' ? 90 : i == missing ? 14 : 0);
        }
        s.Shining(Draw);
    }

    /// <summary>Cloth over a door, one panel for each letter group.</summary>
    public static void Noren(this Stage s, float x, float y, float w, float h, SKColor color, params string[] words)
    {
        // Without words the step becomes infinite but is not used, and only the rod is drawn.
        float step = w / words.Length;
        s.Panel(x - 12, y - 6, w + 24, 6, Hue.Wood, 3, 1.4f);
        for (var i = 0; i < words.Length; i++)
        {
            // Neighbours swing differently: sway is -2 for even panels and 3 for odd ones. It
            // moves only the lower corners, so the text goes along by half.
            float l = x + i * step, sway = i % 2 * 5 - 2;
            var p = Poly(2, P(l + 1, y), P(l + step - 1, y), P(l + step - 3 + sway, y + h + sway), P(l + 3 + sway, y + h - sway));
            s.Part(p, color, 1.3f, .2f);
            s.Text(words[i], l + step / 2 + sway / 2, y + h * .5f, Math.Min(step * .74f, h * .7f), Tone.White, step * .86f);
        }
    }

    /// <summary>Paper lantern.</summary>
    public static void Lantern(this Stage s, float x, float y, float r, SKColor color, string text = "")
    {
        var p = Oval(x, y, r, r * 1.2f);
        s.Rect(x - 1, y - r * 2, 2, r, Tone.Night);
        void Paper()
        {
            s.Part(p, color, 1.4f, .26f);
            s.Inside(p, () =>
            {
                // The rings are wider than the paper, 1.1 against 1 radius, and Inside cuts off
                // their ends, so they seem to run round the back.
                for (var i = -2; i < 3; i++)
                    s.Line(Oval(x, y + i * r * .42f - r * .4f, r * 1.1f, r * .5f), color.Shade(1.5f).Fade(.5f), r * .05f);
            });
            if (text != "")
                s.Text(text, x, y, r * 1.1f, Tone.White, r * 1.7f, color.Edge());
        }
        s.Shining(Paper);
        // The paper ends at 1.2 radii and the caps reach from 1.12 to 1.32, so they must come
        // after it to cover its tips.
        s.Panel(x - r * .45f, y - r * 1.32f, r * .9f, r * .2f, Tone.Dusk, 1, 0);
        s.Panel(x - r * .45f, y + r * 1.12f, r * .9f, r * .2f, Tone.Dusk, 1, 0);
    }

    /// <summary>Poster: a colour, a slanted stripe, one great sign, a line of text.</summary>
    public static void Poster(this Stage s, float x, float y, float w, float h, SKColor color, string great, string line = "")
    {
        s.Panel(x - 3, y - 3, w + 6, h + 6, Tone.Paper, 1, 1, 0);
        s.Rect(x, y, w, h, color);
        s.Inside(Round(Box(x, y, w, h), 0), () =>
        {
            s.Fill(Poly(0, P(x, y + h * .75f), P(x + w, y + h * .45f), P(x + w, y + h), P(x, y + h)), color.Shade(1.6f));
            s.Dot(x + w * .7f, y + h * .28f, w * .25f, color.Light());
        });
        s.Text(great, x + w / 2, y + h * .42f, w * .52f, Tone.White, w * .86f, color.Edge(), .14f);
        if (line != "")
            s.Text(line, x + w / 2, y + h * .85f, w * .17f, Tone.White, w * .88f);
    }

    /// <summary>Strips of paper with the dishes of the day.</summary>
    public static void Menu(this Stage s, float x, float y, float h, params string[] dishes)
    {
        for (var i = 0; i < dishes.Length; i++)
        {
            // Strips are 1.32 widths apart. At h = 100 each is 27 wide and the next begins 35.6
            // further on.
            float w = h * .27f, l = x + i * w * 1.32f;
            s.Panel(l, y, w, h, i % 3 == 1 ? Tone.Hex("FFE48F") : Tone.Paper, 1, 1, .16f);
            // A strip has room for five letters: the fifth stands at .9 of the height, a sixth
            // would stand at 1.09, below the paper.
            for (var j = 0; j < dishes[i].Length; j++)
                s.Move(l + w * .46f, y + h * (.14f + j * .19f), () => s.Text(dishes[i][j].ToString(), 0, 0, h * .17f, Tone.Night),
                    turn: dishes[i][j] == 'ー' ? 90 : 0);
        }
    }

    /// <summary>Line that sags between two points; hang draws what is on it, again and again.</summary>
    public static void Rope(this Stage s, SKPoint a, SKPoint b, float sag, int count, SKColor color, Action<int, SKPoint>? hang = null, float width = 2)
    {
        // A quadratic curve comes only half way to its control point, so the sag is doubled here.
        // Between (0, 0) and (100, 0) with sag 12 the control point is (50, 24) and the rope
        // passes through (50, 12).
        var mid = P((a.X + b.X) / 2, (a.Y + b.Y) / 2 + sag * 2);
        s.Stroke($"M{a.X} {a.Y} Q{mid.X} {mid.Y} {b.X} {b.Y}", color, width);
        for (var i = 0; hang != null && i < count; i++)
        {
            // The same curve as the stroke above, worked out at the middle of each of count equal
            // parts, so nothing hangs on the ends: count = 5 gives t = .1, .3, .5, .7, .9. Change
            // the two together or the load leaves the rope.
            float t = (i + .5f) / count, u = 1 - t;
            hang(i, P(u * u * a.X + 2 * u * t * mid.X + t * t * b.X, u * u * a.Y + 2 * u * t * mid.Y + t * t * b.Y));
        }
    }

    /// <summary>One piece of washing, 30 to 60 wide.</summary>
    public static void Washing(this Stage s, int kind, SKPoint p, float size, SKColor color) => s.Move(p.X, p.Y, () =>
    {
        // Kinds repeat after four, so a caller can pass a running number. The cloth hangs down
        // from y = 0, where the rope passes.
        var shape = (kind % 4) switch
        {
            0 => Svg("M-15 0 L-6 0 Q0 5 6 0 L15 0 L26 12 L18 19 L13 14 L14 44 L-14 44 L-13 14 L-18 19 L-26 12Z"),
            1 => Svg("M-22 0 H22 L20 40 Q0 46 -21 38Z"),
            2 => Svg("M-13 0 H13 L17 46 H3 L0 16 L-3 46 H-17Z"),
            _ => Svg("M-9 0 H7 L8 22 Q22 24 20 33 H-8Z"),
        };
        s.Part(shape, color, 1.1f, .24f);
        if (kind % 4 == 1)
            s.Rect(-22, 10, 43, 5, Tone.White.Fade(.7f));
        // The pegs come last and reach from 3 above the rope to 4 below it, over the edge of the
        // cloth.
        s.Rect(-11, -3, 3, 7, Tone.Orange);
        s.Rect(8, -3, 3, 7, Tone.Orange);
    }, size);

    /// <summary>Bulb on a cable; one in the row always flickers.</summary>
    public static void Bulb(this Stage s, SKPoint p, float r, SKColor color, bool on = true)
    {
        s.Rect(p.X - r * .35f, p.Y, r * .7f, r * .8f, Tone.Night);
        if (on)
            s.Lit(() =>
            {
                // p is the point on the cable, the bulb's middle 1.5 radii below it. The halo is
                // drawn first, under the bulb, and grows with the lamps: .14 at Lamps = 0, .34 at
                // Lamps = 1.
                s.Dot(p.X, p.Y + r * 1.5f, r * 2.1f, color.Fade(.14f + .2f * s.Light.Lamps));
                s.Dot(p.X, p.Y + r * 1.5f, r, color);
                s.Dot(p.X - r * .25f, p.Y + r * 1.2f, r * .4f, Tone.White);
            });
        else
            s.Dot(p.X, p.Y + r * 1.5f, r, Tone.Gray);
    }
}
