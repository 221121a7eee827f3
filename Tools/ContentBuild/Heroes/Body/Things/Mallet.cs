/*
 * Paints a hammer on a canvas, with the shaft along y and the head at its high end, in plain
 * coordinates that Draw then shifts, enlarges and turns as a whole. Later steps cover earlier
 * ones, so the order in Draw matters: the barrel hides the end of the shaft, the hoops lie on the
 * barrel, and the striking face overlaps the nearer hoop. Enamel colours come from the caller;
 * wood, leather and iron are shared static tones.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Built by Hinagi from what the workshop had: an enamelled boiler between iron hoops, on a shaft of ash. It strikes with bare steel.</summary>
static class Mallet
{
    /// <summary>
    /// Middle is 173. The shaft does not follow these values: its outline ends at 140, so Foot must
    /// stay below that or a gap opens between shaft and barrel.
    /// </summary>
    const float Top = 228, Foot = 118, Middle = (Top + Foot) / 2;

    static readonly Shades _ash = Shades.Of(Tone.Hex("D69A58")), _hide = Shades.Of(Tone.Hex("A65A3C")), _iron = Shades.Of(Tone.Hex("9AA3BE"));

    public static void Draw(SKCanvas c, Shades enamel) => c.Move(0, -16, () =>
    {
        Shaft(c);
        Barrel(c, enamel);
        foreach (var x in new[] { -66, 70 }) Hoop(c, x);
        Face(c);
        Bolt(c, enamel);
    }, 1.52f, 82);

    static void Shaft(SKCanvas c)
    {
        using var shaft = Curve.Closed("-12,-250! 12,-250! 13,140! -13,140!");
        c.Part(shaft, _ash, 2.2f, .7f);
        // a board's years run across the picture, those of a shaft along it
        using (var board = Geo.Round(Geo.Box(-250, -13, 390, 26), 0)) c.Inside(shaft, () => c.Move(0, 0, () => c.Wood(board, Tone.Hex("9A5638"), 7), turn: 90));
        // This shadow of the head centres at y 112, just outside the barrel, and is clipped to the
        // shaft so that it does not darken the background.
        c.Inside(shaft, () => c.Spot(0, Foot - 6, 30, 44, _ash.Line.Fade(.75f), .3f));
        Grip(c);
        // both hands lie close on it
        foreach (var y in new[] { -18, -134 }) c.Inside(shaft, () => c.Trace($"-24,{y + 5}! 24,{y - 5}!", _ash.Line.Thin(.6f), 17));
        c.Part($"-15,-240! 15,-240! 15,-254 8,-268 -8,-268 -15,-254", _iron, .6f);
    }

    /// <summary>One long strip of leather winds up the shaft; each turn bulges a little over both its edges.</summary>
    static void Grip(SKCanvas c)
    {
        const int turns = 12;
        const float low = -232, step = 14, slant = -14;
        string Edge(int side, int i)
        {
            // The right edge lies 7 above the turn's middle value and the left edge 7 below it, so
            // turn 0 starts at -225 on the right and -239 on the left.
            var y = low + i * step - side * slant / 2;
            // The edge swells from 13 to 15 between a quarter and three quarters of a turn.
            // Invariant formatting is needed because the values have fractions, and a decimal
            // comma would read as the comma between x and y.
            return FormattableString.Invariant($"{side * 13},{y}! {side * 15},{y + step * .25f} {side * 15},{y + step * .75f}");
        }
        var (right, left) = (Enumerable.Range(0, turns).Select(i => Edge(1, i)), Enumerable.Range(0, turns).Reverse().Select(i => Edge(-1, i)));
        // The outline goes along the right side in rising order, crosses at the end from -57 to
        // -71, and comes back along the left side, which is why the left turns are reversed.
        using var leather = Curve.Closed(FormattableString.Invariant(
            $"{string.Join(' ', right)} 13,{low + turns * step - slant / 2}! -13,{low + turns * step + slant / 2}! {string.Join(' ', left)}"));
        c.Part(leather, _hide, 2, 0);
        c.Inside(leather, () =>
        {
            c.Trace($"-13,-260! -13,-40!", _hide.Shade, 15);
            // Twelve seams, from -232 to -78, one where each turn begins.
            for (var y = low; y < low + turns * step; y += step)
            {
                // The seam is drawn out to 18 so that clipping ends it at the leather's edge. Its
                // rise of 9.8 over 18 gives about 7 at x 13, which meets the notches that Edge
                // makes; change the factor .7 and they part.
                c.Trace($"-18,{y + slant * .7f + 3}! 18,{y - slant * .7f + 3}!", _hide.Light.Thin(.7f), 3);
                c.Trace($"-18,{y + slant * .7f}! 18,{y - slant * .7f}!", _hide.Line, 1.7f);
            }
        });
    }

    static void Barrel(SKCanvas c, Shades enamel)
    {
        using var barrel = Curve.Closed($"-92,{Foot}! 96,{Foot}! 106,{Middle} 96,{Top}! -92,{Top}!");
        c.Rim(barrel, enamel.Line, 2.8f);
        var deep = enamel.Shade.Mix(enamel.Line, .45f);
        c.Fill(barrel, new SKPoint(0, Top), new SKPoint(0, Foot), enamel.Base, enamel.Light, enamel.Base, enamel.Base, enamel.Shade, deep, deep, enamel.Shade);
        c.Inside(barrel, () =>
        {
            c.Stroke($"-48,{Top - 16} 0,{Top - 18} 48,{Top - 16}", 9, Tone.White.Fade(.85f), .4f, .3f);
            c.Stroke($"-44,{Foot + 8} 0,{Foot + 7} 48,{Foot + 8}", 5, enamel.Light.Fade(.5f), .5f, .2f);
        });
    }

    static void Hoop(SKCanvas c, float x)
    {
        // Both long sides bow by 4 towards positive x, which keeps the band 26 wide, and the ends
        // stand out 6 beyond the barrel.
        using var hoop = Curve.Closed($"{x - 13},{Foot - 6}! {x + 13},{Foot - 6}! {x + 17},{Middle} {x + 13},{Top + 6}! {x - 13},{Top + 6}! {x - 9},{Middle}");
        c.Throw(hoop, 6, 0);
        c.Rim(hoop, _iron.Line, 2.4f);
        var deep = _iron.Shade.Mix(_iron.Line, .4f);
        c.Fill(hoop, new SKPoint(0, Top), new SKPoint(0, Foot), _iron.Base, Tone.White, _iron.Base, _iron.Base, _iron.Shade, deep, deep, _iron.Base);
        // The rivets shift sideways with the bow of the hoop: 4 in the middle, 2 near the ends.
        foreach (var (y, bow) in new[] { (Top - 16, 2f), (Middle, 4), (Foot + 16, 2) })
        {
            using var rivet = Geo.Disc(x + bow, y, 5.4f);
            c.Rim(rivet, _iron.Line, 1.6f);
            c.Fill(rivet, _iron.Base);
            c.Spot(x + bow - 1, y + 1.6f, 3, 3, Tone.White, .4f);
        }
    }

    /// <summary>Whatever it struck has left a scratch.</summary>
    static void Face(SKCanvas c)
    {
        const float x = -96;
        // It reaches to x -71, over the hoop whose side bows to -75, so Face has to be painted
        // after the hoops.
        using var edge = Curve.Oval(x, Middle, 25, 61);
        c.Part(edge, _iron, 2.8f, .5f);
        using var face = Curve.Oval(x - 3, Middle, 19, 52);
        c.Fill(face, new SKPoint(x, Top), new SKPoint(x, Foot), _iron.Light, Tone.White, _iron.Base, _iron.Shade, _iron.Shade.Mix(_iron.Line, .35f));
        c.Strewn(face, 13, (at, chance) =>
        {
            // The direction of a scratch follows from chance: 0 gives (-3, 7), .5 gives (1, 1) and
            // 1 gives (5, -5). The white stroke 2 further on makes it look cut in.
            var (across, down) = (8 * chance - 3, 7 - 12 * chance);
            c.Stroke($"{at.X - across},{at.Y - down} {at.X},{at.Y + 1} {at.X + across},{at.Y + down}", 1.8f, _iron.Line.Fade(.55f));
            c.Stroke($"{at.X - across},{at.Y - down + 2} {at.X},{at.Y + 3} {at.X + across},{at.Y + down + 2}", 1.4f, Tone.White.Fade(.9f));
        });
        c.Line(face, _iron.Line.Fade(.6f), 1.8f);
    }

    /// <summary>Cut out of brass, and screwed on.</summary>
    static void Bolt(SKCanvas c, Shades enamel)
    {
        // Three layers make the thickness: a faint shadow, a dark edge, and a smaller bright top
        // set a little aside so that the edge shows.
        c.Icon("bolt", -3, Middle - 5, 74, enamel.Line.Fade(.5f), enamel.Line.Fade(.5f), 3);
        c.Icon("bolt", 2, Middle, 72, Shades.Brass.Shade, Shades.Brass.Line, 5);
        c.Icon("bolt", 3, Middle + 2.4f, 66, Shades.Brass.Base);
    }
}
