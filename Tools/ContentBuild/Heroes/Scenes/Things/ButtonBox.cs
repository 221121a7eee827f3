/*
 * Paints a shallow wooden box at a slant, wider in front than behind, with buttons sorted into its
 * places. Draw works from the ground up: shadow, frame, velvet, slats, brass corners, and then row
 * after row from the back, so that nearer buttons lie over farther ones. A running place number
 * settles a button's outline, material and holes, while a separate colour number picks from a
 * palette. Button can be called from elsewhere with any canvas position, and Disc builds the solid
 * body for buttons and corner fittings alike.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A collector's box, in whose places lie buttons of all that buttons are made of. One of its places is empty.</summary>
static class ButtonBox
{
    /// <summary>
    /// Chosen from the place number in Button. It decides the tone there and the surface in Disc,
    /// where Plastic has no branch of its own and keeps the plain painted top.
    /// </summary>
    enum Made
    {
        Plastic, Pearl, Wood, Brass
    }

    /// <summary>
    /// Places run from 0 to 23. The middle of the columns is written out in Draw as 4 for the slats
    /// and 3.5 for the buttons, so another number of columns needs those changed too.
    /// </summary>
    const int Columns = 8, Rows = 3;
    static readonly Shades _frame = Shades.Of(Tone.Hex("A4623E")), _wood = Shades.Of(Tone.Hex("C88A52")), _brass = Shades.Of(Tone.Hex("E8B040"));
    static readonly SKColor _velvet = Tone.Hex("3E2A66");
    /// <summary>
    /// Indexed by remainder, so the palette may grow or shrink; its length then shifts which button
    /// gets which colour, in the jar as well.
    /// </summary>
    static readonly SKColor[] _colours =
        [Tone.Red, Tone.Gold, Tone.Hex("5AC0F0"), Tone.Hex("F4E8D8"), Tone.Hex("9A74E8"), Tone.Hex("52C86A"), Tone.Hex("F884B4")];

    public static void Draw(SKCanvas c, SceneLayer layer)
    {
        // Laid down before the frame, which covers most of it. What remains sticks out on the
        // right and in front, where it reaches 308,82 while the frame ends at 280,70.
        c.Layer(SKBlendMode.SrcOver, () => c.Fill(Curve.Poly(-270, 60, 240, -70, 268, -62, 308, 82, 290, 96, -256, 92), Tone.Night.Fade(.42f)), 5);
        using var frame = Curve.Poly(-244, -74, 244, -74, 280, 70, -280, 70);
        c.Part(frame, _frame, 2.4f, .8f);
        c.Inside(frame, () =>
        {
            // Grain along the front board and down the left one. The last front lines run past the
            // frame's lower edge at 70, so they must be drawn inside it.
            for (var i = 0; i < 7; i++)
            {
                c.Trace($"-280,{58 + i * 2.4f} {-90 + i * 20},{57 + i * 2.2f} 60,{59 + i * 2} 280,{57 + i * 2.5f}", _frame.Shade.Fade(.7f), 1.2f);
                c.Trace($"{-242 - i * 3},-70 {-258 - i * 3},0 {-276 - i * 2},70", _frame.Shade.Fade(.5f), 1.2f);
            }
            c.Trace($"-242,-71! 242,-71!", _frame.Light, 3);
        });
        using var inside = Curve.Poly(-224, -60, 224, -60, 256, 55, -256, 55);
        c.Fill(inside, _velvet.Mix(Tone.Night, .35f), _velvet.Mix(Tone.Hex("8A5AC0"), .5f));
        c.Inside(inside, () =>
        {
            // the frame throws its shadow on the velvet
            c.Layer(SKBlendMode.SrcOver, () => c.Trace($"256,-60! -226,-60! -260,60!", Tone.Night.Fade(.75f), 15), 3);
            // Eight steps of 56 make the 448 of the velvet's back edge, and eight of 64 the 512 of
            // its front edge, so the slats fan out with the box: the first runs from -168 to -192,
            // the fourth stands upright at 0.
            for (var column = 1; column < Columns; column++) Slat((column - 4) * 56, -60, (column - 4) * 64, 56);
            // These fall at -20 and 18, halfway between the button rows at -39, -1 and 37.
            for (var row = 1; row < Rows; row++) Slat(-260, row * 38 - 58, 260, row * 38 - 58);
        });
        c.Line(inside, _frame.Line, 2);
        // The corner fittings go straight to Disc, past Button, and so have no holes. They leave
        // place at 0, which gives a round outline.
        foreach (var (x, y) in new[] { (-264f, 61f), (264, 61), (-234, -67), (234, -67) }) Disc(c, x, y, 5, _brass, Made.Brass);
        for (var row = 0; row < Rows; row++)
            for (var column = 0; column < Columns; column++)
            {
                // Columns spread from the middle, wider in each nearer row: 56.5 apart in the back
                // and 62.1 in front. The first button of the back row lies at -197.75, -39.
                var (x, y) = ((column - 3.5f) * (56.5f + row * 2.8f), row * 38 - 39);
                // Place 12, right of the middle. A dent in the velvet is painted instead of a
                // button; its number is passed over, so the places after it keep theirs.
                if (row == 1 && column == 4)
                {
                    // so long has it lain there
                    c.Spot(x, y, 19, 13, Tone.Night.Fade(.8f), .7f);
                    c.Trace($"{x - 15},{y + 6} {x},{y + 12} {x + 15},{y + 6}", Tone.Hex("A880E0").Fade(.8f), 2);
                    continue;
                }
                var place = row * Columns + column;
                // Sizes go 17, 18, 19 towards the front, for nearness.
                Button(c, x, y, 17 + row, place, row * 3 + column * 2);
            }

        void Slat(float x, float y, float toX, float toY)
        {
            // Shadow, body, then a thin light line shifted up and left; the order makes the slat
            // stand up from the velvet.
            c.Trace($"{x + 2},{y + 3}! {toX + 2},{toY + 3}!", Tone.Night.Fade(.6f), 5);
            c.Trace($"{x},{y}! {toX},{toY}!", _wood.Shade, 4.4f);
            c.Trace($"{x - .6f},{y - .8f}! {toX - .6f},{toY - .8f}!", _wood.Light, 1.8f);
        }
    }

    /// <param name="place">by which it is shaped and made</param>
    public static void Button(SKCanvas c, float x, float y, float size, int place, int colour)
    {
        // Repeats every eleven places: 2, 7, 13 and 18 are pearl, 5 and 16 wood, 9 and 20 brass.
        // Multiples of eleven are plastic, which ButtonJar builds on.
        var made = (place % 11) switch { 2 or 7 => Made.Pearl, 5 => Made.Wood, 9 => Made.Brass, _ => Made.Plastic };
        c.Spot(x + 4, y + 6, size * 1.2f, size * .86f, Tone.Night.Fade(.8f), .6f);
        // The colour number counts for plastic alone. It must not be negative, since the remainder
        // would then be negative too and fall outside the palette.
        var tone = made switch
        {
            Made.Wood => _wood, Made.Brass => _brass, Made.Pearl => Shades.Of(Tone.Hex("F6ECF4")), _ => Shades.Of(_colours[colour % _colours.Length]),
        };
        Disc(c, x, y, size, tone, made, place);
        // Even places get two holes, odd ones four. The offsets are fixed and do not grow with
        // size, so a much smaller button would need its own.
        foreach (var (right, down) in place % 2 == 0 ? new[] { (-4.4f, 0f), (4.4f, 0) } : [(-3.8f, -2.7f), (3.8f, -2.7f), (-3.8f, 2.7f), (3.8f, 2.7f)])
        {
            c.Spot(x + right, y + down, 2.7f, 2.1f, Tone.Night, .8f);
            c.Trace($"{x + right - 1.6f},{y + down + 1.9f} {x + right + 1.6f},{y + down + 1.9f}", Tone.White.Fade(.6f), .9f);
        }
    }

    /// <summary>Seen from the side of the table, so that one sees how thick it is.</summary>
    static void Disc(SKCanvas c, float x, float y, float size, Shades tone, Made made, int place = 0)
    {
        // How far a circle is squashed by the slanted view. Whatever lies on the top, such as
        // pearl hues, rings and hollow, uses the same factor, or it would not seem to lie flat.
        const float flat = .72f;
        using var shape = Shape(place, size);
        // Shape gives an outline around 0,0: stars for places 3, 9, 16 and 22, a circle otherwise.
        // The matrix flattens it and carries it to x, y in one go.
        using var top = shape.Moved(new SKMatrix(1, 0, x, 0, flat, y, 0, 0, 1));
        // The same outline lowered by a fifth of the size, 4 for a size of 20. Painted before the
        // top, it shows just as a rim below.
        using var side = top.Moved(0, size * .2f);
        c.Part(side, tone.Far, 1.8f, 0);
        c.Part(top, tone, 0, .4f);
        c.Inside(top, () =>
        {
            if (made == Made.Brass) c.Metal(top, tone);
            if (made == Made.Pearl)
                foreach (var (right, down, hue) in new[] { (-.5f, -.3f, "A8F0E8"), (.4f, -.5f, "FFC0E0"), (.5f, .4f, "B8C0FF"), (-.3f, .5f, "FFF0B0") })
                    c.Spot(x + right * size, y + down * size * flat, size * .6f, size * .34f, Tone.Hex(hue).Fade(.9f), .2f);
            if (made == Made.Wood)
                foreach (var ring in new[] { .3f, .55f, .8f, 1.05f })
                {
                    // Rings share a middle left of the button's own, and the widest reaches 1.26
                    // times the size, so the edge of the top cuts them into arcs.
                    using var year = Curve.Oval(x - size * .3f, y + 1, size * ring * 1.2f, size * ring * flat);
                    c.Line(year, tone.Shade.Mix(tone.Line, .3f), 1.2f);
                }
        });
        using var hollow = Curve.Oval(x, y, size * .64f, size * .64f * flat);
        c.Fill(hollow, tone.Shade.Fade(.75f), tone.Light.Fade(.35f));
        c.Stroke($"{x - size * .74f},{y + size * .06f} {x - size * .56f},{y - size * .44f} {x + size * .08f},{y - size * .6f}", size * .17f,
            Tone.White.Fade(.95f), .5f, .3f);
        c.Stroke($"{x + size * .3f},{y + size * .56f} {x + size * .66f},{y + size * .32f} {x + size * .8f},{y}", size * .09f,
            Tone.White.Fade(.5f), .5f, .3f);
    }

    /// <summary>Some are rare.</summary>
    static SKPath Shape(int place, float size) => place switch
    {
        3 or 16 => Geo.Star(0, 0, size * 1.3f, 5, .66f, 4),
        9 or 22 => Geo.Star(0, 0, size * 1.2f, 6, .78f, 7),
        _ => Curve.Oval(0, 0, size, size),
    };
}
