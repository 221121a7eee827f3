namespace Pelso.ContentBuild.Heroes;

/// <summary>The shade on skin and hose. It follows the muscles: wide at the thigh, it gives way at the knee, and swells again at the calf.</summary>
static class BareLeg
{
    static readonly string[]
        InnerSide = ["130,0! 34,0! 20,12 14,24 24,35 44,43 54,50! 130,50!", "130,49! 54,49! 50,54 34,60 26,68 36,79 52,90 50,104! 130,104!"],
        OuterSide = ["130,0! 46,0! 32,12 26,24 36,35 56,43 64,50! 130,50!", "130,49! 64,49! 60,54 44,60 36,68 46,79 60,90 58,104! 130,104!"],
        Lit = ["-64,6! -34,15 -30,29 -52,43! -66,30 -72,17", "-34,46! 4,46 8,50 -18,51.5 -36,49.5", "-60,56! -30,63 -34,74 -56,87! -62,72"],
        Sheen = ["-66,7! -48,14 -42,27 -56,44! -62,30 -66,17", "-62,54! -44,62 -42,73 -58,92! -62,74"];

    /// <param name="cast">where what hangs above keeps the light away</param>
    /// <param name="gleam">how much light lies on the front; on wool there is little</param>
    /// <param name="shines">as stretched cloth does: in one long light with a clear edge</param>
    public static void Shade(SKCanvas c, Ribbon leg, int side, Stance.Leg stance, Shades tone, SKPath? cast = null, float gleam = .4f, bool shines = false)
    {
        const float soft = 1.2f;
        var (dark, away) = (tone.Darker().Mix(new SKColor(0xF0, 0xEA, 0xFF), .34f), side < 0 ? InnerSide : OuterSide);
        var (thigh, shin) = LegPlanes.Lit(leg, side, stance);
        var lit = shines ? Sheen : Lit;
        thigh.Paint(lit[..1], Gleam);
        shin.Paint(lit[1..], Gleam);
        c.Layer(SKBlendMode.Multiply, () =>
        {
            thigh.Paint(away[..1], Darken);
            shin.Paint(away[1..], Darken);
            if (cast != null) c.Fill(cast, dark);
        });
        thigh.BounceOnThigh(c, tone);
        shin.BounceOnShin(c, tone);

        void Gleam(SKPath shape)
        {
            if (shines) c.Fill(shape, tone.Light.Thin(.6f));
            else c.Soft(shape, tone.Light.Thin(gleam), 3.4f);
        }

        void Darken(SKPath shape)
        {
            c.Soft(shape, dark.Thin(.5f), 6);
            c.Soft(shape, dark, soft);
        }
    }
}
