/*
 * Paints one district as a small raised map on the given canvas, with every position going through
 * the place function from district coordinates to the picture. Paint drives it all: Plots draws
 * the ground blocks and yields the building sites, then come the shadows in one layer, then
 * houses, trees and landmark from back to front. A plot's number alone, together with the
 * district, settles its size, colour and whether it is green, so a district comes out the same
 * each time.
 */
using Pelso.ContentBuild.Brushes;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.Signs.Maps;

/// <summary>The streets of a district, and what stands between them, round its landmark.</summary>
/// <param name="place">where a point of the district lies on the picture: from -1 to 1 along the ring line, from 0 to 1 away from it</param>
sealed class Town(SKCanvas c, int district, SKColor color, Func<float, float, SKPoint> place)
{
    static readonly SKColor Lawn = Tone.Hex("7FD08A"), Leaves = Tone.Hex("3FB577"), Plaster = Tone.Hex("FFF6E6");

    /// <summary>
    /// Foot is on the picture, not in district coordinates; Number starts at 1 and feeds the modulo
    /// rules in IsGreen, Size and Body.
    /// </summary>
    readonly record struct Plot(SKPoint Foot, float Turn, int Number);

    readonly Relief _relief = new(c);

    /// <summary>The district's main square.</summary>
    readonly SKPoint _square = place(0, .5f);

    public void Paint()
    {
        // Plots paints the blocks while it is enumerated, so it is run once, to its end, before
        // any shadow; a second run would paint the ground over what stands on it.
        var plots = Plots().ToArray();
        using (var shade = new SKPaint
            { Color = Tone.Hex("2B2A86").Fade(.36f), ColorFilter = SKColorFilter.CreateBlendMode(Tone.Hex("2B2A86"), SKBlendMode.SrcIn) })
        {
            // SrcIn gives every shadow the same colour, and the layer's alpha is applied once on
            // Restore, so overlapping shadows do not grow darker.
            c.SaveLayer(shade);
            foreach (var plot in plots)
            {
                var (w, d, h) = Size(plot.Number);
                c.Move(plot.Foot.X, plot.Foot.Y, () => _relief.Shadow(w, d, IsGreen(plot.Number) ? 10 : h, plot.Turn));
            }
            c.Move(_square.X, _square.Y + 10, () => _relief.Shadow(56, 40, 60, 0));
            c.Restore();
        }
        var isDone = false;
        // A lower foot is nearer to the viewer and must cover what is behind it. The landmark goes
        // in just before the first plot whose foot lies below its own.
        foreach (var plot in plots.OrderBy(p => p.Foot.Y))
        {
            if (!isDone && plot.Foot.Y > _square.Y + 10) isDone = Landmark();
            c.Move(plot.Foot.X, plot.Foot.Y, () => Body(plot.Number, plot.Turn));
        }
        // Without a plot below the landmark the loop never reaches it, so it is painted last.
        if (!isDone) Landmark();
    }

    bool Landmark()
    {
        c.Move(_square.X, _square.Y + 10, () => new Landmarks(c, _relief).Paint(district, color), 1.2f);
        return true;
    }

    /// <summary>Streets stay open between the blocks.</summary>
    IEnumerable<Plot> Plots()
    {
        var number = 0;
        for (var row = 0; row < 4; row++)
        {
            var columns = 3 + row;
            var (near, far) = (.07f + row * .235f, .25f + row * .235f);
            for (var column = 0; column < columns; column++)
            {
                // Row 0 has three blocks and row 3 has six. The .09 taken off the right is the
                // street: the first block of row 0 runs from -.94 to about -.403, the next starts
                // at about -.313.
                var (left, right) = (-.94f + column * 1.88f / columns, -.94f + (column + 1) * 1.88f / columns - .09f);
                using var block = Poly(3, place(left, near), place(right, near), place(right, far), place(left, far));
                c.Line(block, color.Mix(Tone.Dusk, .3f).Fade(.35f), 2);
                c.Fill(block, (row + column) % 3 == 0 ? Lawn.Mix(color, .2f) : color.Mix(Tone.White, .34f),
                    (row + column) % 3 == 0 ? Lawn : color.Mix(Tone.White, .16f));
                foreach (var (x, y) in new[] { (.24f, .3f), (.76f, .3f), (.24f, .76f), (.76f, .76f) })
                {
                    // Counted before the test below, so plots left out for the square still use up
                    // a number and the others keep theirs.
                    number++;
                    SKPoint At(float way) => place(left + (right - left) * way, near + (far - near) * y);
                    var (foot, along) = (At(x), At(1) - At(0));
                    if (Math.Abs(foot.X - _square.X) > 66 || foot.Y - _square.Y is < -24 or > 36)
                        yield return new(foot, MathF.Atan2(along.Y / Relief.Tilt, along.X), number);
                }
            }
        }
    }

    /// <summary>
    /// Two of any eleven consecutive numbers are green, as 7 and 11 share no factor; in district 6
    /// these are 4, 11, 15, 22 and so on.
    /// </summary>
    bool IsGreen(int n) => (n * 7 + district) % 11 is 1 or 6;

    /// <summary>Offices stand high, sheds at the harbour lie low.</summary>
    (float Width, float Depth, float Height) Size(int n) => district switch
    {
        6 => (21, 19, 30 + n * 17 % 34),
        5 => (20, 18, 22 + n * 13 % 32),
        3 => (27, 17, 10 + n * 7 % 8),
        _ => (23, 18, 13 + n * 5 % 9),
    };

    void Body(int n, float turn)
    {
        var (w, d, h) = Size(n);
        if (IsGreen(n))
        {
            _relief.Trees(n, Leaves);
            return;
        }
        switch (district)
        {
            case 6: _relief.Block(w, d, h, turn, Tone.Hex("DDF3EA").Mix(color, n % 3 * .3f), n % 4 == 0 ? Tone.Hex("FFD98A") : color, 7); break;
            case 5: _relief.Block(w, d, h, turn, Tone.Hex("BFE2FF").Mix(color, n % 3 * .35f), n % 3 == 0 ? Plaster : color, 7); break;
            // Multiples of three fall through to a house. The colour goes by n % 7 first, since n
            // % 3 is never 0 here and would leave the first colour out.
            case 3 when n % 3 != 0: _relief.Block(w, d, h, turn, new[] { Tone.Hex("FF8F6B"), Tone.Hex("4DB6E8"), Tone.Hex("FFC65C") }[n % 7 % 3],
                color.Light()); break;
            default: _relief.House(w, d, h, turn, Plaster, n % 5 == 0 ? Tone.Hex("FF9C7E") : color.Mix(Tone.Dusk, n % 3 * .12f)); break;
        }
    }
}
