/*
 * Paints three kinds of headgear that sit high on the hair. The switch in Add picks the painter,
 * which draws on the canvas of the hat part and takes its colours from the suit, so nothing is
 * kept between calls. Later shapes cover earlier ones, and that is how joints and cut ends get
 * hidden. Bulb paints its lamp first and then calls Goggles, so a change to the goggles shows in
 * both.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

sealed partial class SuitHats
{
    /// <summary>Pushed up into the hair.</summary>
    void Goggles(SKCanvas c)
    {
        using var strap = new Ribbon(Curve.Points($"-124,-58 -70,-108 0,-120 70,-108 124,-58"), Ribbon.Widths(8, 9, 9, 9, 8)).Outline;
        Sew(c, strap, Shades.Of(Tone.Dusk), Colour.Base, 1.6f);
        // One lens is drawn twice, mirrored for the left. A rim reaches 36 inwards from its middle
        // at 43, so about 7 stays open on either side of the centre line; the bridge, 18 wide and
        // painted last, closes that gap.
        foreach (var side in new[] { -1, 1 })
            c.Move(side * 43, -116, () =>
            {
                using var rim = Curve.Closed($"-36,-8 -24,-32 12,-34 36,-18 37,12 18,32 -18,31 -36,14");
                Forge(c, rim, 2.4f);
                using var lens = Curve.Closed($"-27,-6 -18,-23 9,-25 27,-13 28,9 13,23 -13,22 -27,10");
                c.Line(lens, Metal.Line, 3);
                c.Fill(lens, new SKPoint(-20, -20), new SKPoint(20, 20), Tone.White, Glow, Stone.Base, Colour.Base.Mix(Tone.Dusk, .4f));
                c.Inside(lens, () => c.Stroke($"-22,14 -4,-8 14,-28", 9, Tone.White.Fade(.75f), end: .6f));
            }, turn: side * 5, mirror: side < 0);
        Sew(c, $"-9,-122! 9,-122! 9,-106! -9,-106!", Shades.Of(Tone.Dusk));
    }

    /// <summary>Goggles, and above them shines a bulb for ideas.</summary>
    void Bulb(SKCanvas c)
    {
        foreach (var turn in new[] { -104, -70, 70, 104 }) c.Move(4, -254, () => c.Stroke($"0,-56 0,-78", 8, Tone.Yellow, .4f, .2f), turn: turn);
        c.Spot(4, -256, 84, 84, Tone.Yellow.Fade(.55f));
        using var glass = Curve.Closed($"-10,-216! -34,-246 -26,-284 4,-296 34,-284 42,-246 18,-216!");
        c.Rim(glass, Metal.Line, 2.2f);
        c.Fill(glass, new SKPoint(-16, -284), new SKPoint(26, -220), Tone.Hex("FFFDF0"), Tone.Yellow.Mix(Tone.White, .55f), Tone.Yellow, Tone.Orange);
        c.Inside(glass, () =>
        {
            c.Glow(4, -250, 26, Tone.White);
            c.Trace($"-5,-216! -7,-240! 0,-250 4,-240 8,-250 15,-240! 13,-216!", Tone.Orange, 2.6f);
            c.Stroke($"-20,-242 -22,-268 -4,-286", 7, Tone.White, .4f, .2f);
            c.Stroke($"30,-240 34,-258 28,-272", 3.4f, Tone.White.Fade(.7f), .4f, .2f);
        });
        Forge(c, $"-4,-200! 12,-200! 9,-190! -1,-190!", 1.6f);
        // Three threads, 7 high and 7 apart, join without a gap: -220 to -213, then to -206, then
        // to -199. The first covers the glass's foot and the filament's ends at -216, and the last
        // laps 1 over the cap, so they must come after all of these.
        foreach (var y in new[] { -217, -210, -203 }) Forge(c, $"-13,{y - 3}! 21,{y - 3}! 20,{y + 4}! -12,{y + 4}!", 1.6f);
        Goggles(c);
    }

    /// <summary>A welder's shield, pushed up.</summary>
    void Visor(SKCanvas c) => c.Move(0, -112, () =>
    {
        using var shadow = Curve.Closed($"-100,20! 0,2 100,20! 90,56 48,46 0,42 -48,46 -90,56");
        c.Fill(shadow, Tone.Night.Fade(.4f));
        Sew(c, $"-112,26! -108,-44 -74,-112 0,-126 74,-112 108,-44 112,26! 60,8 0,2 -60,8", Colour, Metal.Base, 5);
        using var pane = Curve.Closed($"-66,-26! 0,-36 66,-26! 58,-82! 0,-92 -58,-82!");
        // The narrower line leaves the wider one showing as a dark edge, and the pane's fill then
        // covers what both put inside it, so the order matters.
        c.Line(pane, Metal.Line, 12);
        c.Line(pane, Metal.Base, 8);
        c.Fill(pane, new SKPoint(-50, -80), new SKPoint(50, -20), Glow, Tone.Orange, Tone.Night);
        c.Inside(pane, () => c.Stroke($"-44,-20 -20,-60 0,-100", 16, Tone.White.Fade(.5f), end: .7f));
        Sew(c, $"-102,18! -56,2 0,-4 56,2 102,18! 88,38 46,30 0,27 -46,30 -88,38", Colour, Metal.Base, 4);
        foreach (var side in new[] { -1, 1 }) Stud(c, side * 100, 10, 14);
    });
}
