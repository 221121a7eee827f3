using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

sealed partial class Flourish
{
    /// <summary>The edge of a flash.</summary>
    static readonly SKColor _spark = Tone.Hex("A8440C");

    /// <summary>It leaps from the tail over his head to the claws on the paws of a cat, and shoots out between them.</summary>
    void Lightning(SKCanvas c)
    {
        foreach (var fork in new[] { "214,108 166,80 174,58 122,36", "318,-160 348,-204 328,-212 350,-258" })
            Flash(c, fork, 11, .5f);
        Flash(c, "64,199 268,128 214,108 336,-6 270,-14 318,-160 262,-158 284,-280 246,-272 242,-345", 34, .52f);
        foreach (var (x, y, turn, size) in new[] { (168f, -16f, -110f, 1.4f), (250, -80, -104, .9f), (239, -167, -80, .8f) })
            c.Move(x, y, () =>
            {
                using var paw = PawPrints.Paw;
                c.Soft(paw, Gold.Base.Fade(.6f), 6);
                c.Line(paw, _spark, 4);
                c.Fill(paw, Gold.Light);
            }, size, turn);
        foreach (var (at, turn) in CatGauntlet.Gaps)
            c.Move(at.X, at.Y, () =>
            {
                // between pale blades only a dark edge shows it
                var bolt = Curve.Poly(6, 20, 24, 92, 12, 96, 26, 160, 14, 163, 6, 262, -8, 150, 4, 147, -8, 84, 4, 81);
                c.Line(bolt, Tone.Hex("D8620A"), 5);
                Burn(c, Gold, 8, bolt);
            }, turn: turn);
    }

    /// <summary>A flash is strong where it begins and runs out as thin as a hair; it has sharp corners, within which a white one lies.</summary>
    /// <param name="root">how thick it is where it comes out of another or from behind a claw</param>
    static void Flash(SKCanvas c, string corners, float half, float root)
    {
        var way = Curve.Points(corners);
        using var whole = Bolt(1);
        c.Soft(whole, Gold.Base.Fade(.7f), 10);
        c.Line(whole, _spark, 3.4f);
        c.Fill(whole, Gold.Shade);
        foreach (var (wide, tone) in new[] { (.76f, Gold.Base), (.52f, Gold.Light), (.3f, Tone.White) })
            using (var within = Bolt(wide)) c.Fill(within, tone);

        SKPath Bolt(float wide)
        {
            SKPoint[] aside = [.. way.Select((corner, i) =>
            {
                var (came, goes) = ((corner - way[Math.Max(0, i - 1)]).Unit(), (way[Math.Min(way.Length - 1, i + 1)] - corner).Unit());
                if (i == 0) came = goes;
                // at a sharp corner the edges meet far outside
                var across = (came - goes).Unit();
                if (i == 0 || across.Length < .1f) across = new(-goes.Y, goes.X);
                if (across.X * -goes.Y + across.Y * goes.X < 0) across = across.Times(-1);
                var left = i == 0 ? root : MathF.Pow(1 - (float)i / (way.Length - 1), 1.5f);
                return across.Times(half * wide * left * 1.3f);
            })];
            using var b = new SKPathBuilder();
            b.AddPoly([.. way.Zip(aside, static (corner, off) => corner + off), .. way.Zip(aside, static (corner, off) => corner - off).Reverse()], true);
            return b.Detach();
        }
    }
}
