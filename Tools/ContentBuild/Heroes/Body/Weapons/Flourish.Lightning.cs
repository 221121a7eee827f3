using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

sealed partial class Flourish
{
    /// <summary>The edge of a flash.</summary>
    static readonly SKColor _spark = Tone.Hex("F07A0A");

    /// <summary>It leaps from the tail over his head to the claws on the paws of a cat, and shoots out between them.</summary>
    void Lightning(SKCanvas c)
    {
        foreach (var fork in new[] { "186,146 262,176 300,250", "292,22 330,60 352,130", "214,92 160,74 104,20" }) Flash(c, fork, 11);
        Flash(c, "96,196 186,146 214,92 292,22 284,-44 318,-116 288,-190 300,-262 256,-310 240,-372", 17);
        foreach (var (x, y, turn, size) in new[] { (168f, -16f, -110f, 1.4f), (214, -150, -80, 1.1f) })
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

    /// <summary>A flash runs out in a point, and has sharp corners, within which a white one lies.</summary>
    static void Flash(SKCanvas c, string corners, float half)
    {
        var way = Jagged(Curve.Points(corners));
        using var whole = Bolt(1);
        c.Soft(whole, Gold.Base.Fade(.7f), 10);
        c.Line(whole, _spark, half * .1f + 3);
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
                var left = i == 0 ? .5f : 1 - (float)i / (way.Length - 1);
                return across.Times(half * wide * left * 1.3f);
            })];
            using var b = new SKPathBuilder();
            b.AddPoly([.. way.Zip(aside, static (corner, off) => corner + off), .. way.Zip(aside, static (corner, off) => corner - off).Reverse()], true);
            return b.Detach();
        }
    }

    /// <summary>Air never lets it go straight: between two corners it strays to one side and steps back to the other, each time in another measure.</summary>
    static SKPoint[] Jagged(SKPoint[] corners) => [.. corners.Zip(corners.Skip(1)).SelectMany(static (piece, i) =>
    {
        var (way, chance) = (piece.Second - piece.First, (i + 1) * .6180340f % 1);
        var aside = new SKPoint(-way.Y, way.X).Times((.1f + .12f * chance) * (i % 2 * 2 - 1));
        return new[] { piece.First, piece.First + way.Times(.52f + .2f * chance) + aside, piece.First + way.Times(.4f + .14f * chance) - aside.Times(.6f) };
    }), corners[^1]];
}
