using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

sealed partial class SuitHats
{
    /// <summary>Pushed up into the hair.</summary>
    void Goggles(SKCanvas c)
    {
        using var strap = new Ribbon(Curve.Points($"-124,-58 -70,-108 0,-120 70,-108 124,-58"), Ribbon.Widths(8, 9, 9, 9, 8)).Outline;
        Sew(c, strap, Shades.Of(Tone.Dusk), Colour.Base, 1.6f);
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
        c.Fill(glass, Tone.White, Tone.Yellow.Mix(Tone.White, .3f), Tone.Yellow);
        c.Trace($"-8,-220! -8,-252! 4,-240! 16,-252! 16,-220!", Tone.Orange, 4);
        Forge(c, $"-12,-220! 20,-220! 16,-200! -8,-200!");
        Goggles(c);
    }

    /// <summary>A welder's shield, pushed up.</summary>
    void Visor(SKCanvas c) => c.Move(0, -112, () =>
    {
        Sew(c, $"-112,26! -108,-44 -74,-112 0,-126 74,-112 108,-44 112,26! 60,8 0,2 -60,8", Colour, Metal.Base, 5);
        using var pane = Curve.Closed($"-66,-26! 0,-36 66,-26! 58,-82! 0,-92 -58,-82!");
        c.Line(pane, Metal.Line, 12);
        c.Line(pane, Metal.Base, 8);
        c.Fill(pane, new SKPoint(-50, -80), new SKPoint(50, -20), Glow, Tone.Orange, Tone.Night);
        c.Inside(pane, () => c.Stroke($"-44,-20 -20,-60 0,-100", 16, Tone.White.Fade(.5f), end: .7f));
        foreach (var side in new[] { -1, 1 }) Stud(c, side * 100, 10, 14);
    });
}
