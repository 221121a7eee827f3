/*
 * Paints an open jewel case from back to front: shadow, Lid, the front wall, Tray and last the
 * Clasp, which overlaps both wall and tray. Tray and all that it calls are drawn as if seen from
 * straight above and squeezed by Deep; the lid and the wall stand upright and are not. Tray lays
 * the velvet, then Hollow at the fourth place, then one stone after another from the left through
 * Bedded. There is room for three stones, and a fourth would lie on the hollow.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>An open case lined with velvet, for four stones of which the drop has been taken out. The middle of its lower edge is at 0.</summary>
static class JewelCase
{
    const int Apart = 112;

    const float Hollows = -82;

    /// <summary>How deep the tray looks from where we stand, beside its width.</summary>
    const float Deep = .66f;

    static readonly Shades _leather = Shades.Of(Tone.Hex("B0405C")), _velvet = Shades.Of(Tone.Hex("5A3CB4"));

    static readonly SKColor _gleam = Tone.Hex("B49CFF");

    /// <param name="stones">those that are left, from left to right</param>
    public static void Draw(SKCanvas c, params Attr[] stones)
    {
        c.Ground(16, 28, 290, 26, Tone.Hex("5A3068"), .6f);
        // The squeeze brings the tray's back edge from -170 to -112.2. Shifted by 170 * .34 =
        // 57.8, the lid's foot at -168 comes to -110.2, so the tray overlaps it and no slit opens.
        c.Move(0, 170 * (1 - Deep), () => Lid(c));
        using var front = Curve.Poly(-246, -4, 246, -4, 240, 32, -240, 32);
        c.Part(front, _leather, 3, .4f);
        c.Fill(front, _leather.Base, _leather.Shade);
        c.Save();
        c.Scale(1, Deep);
        Tray(c, stones);
        c.Restore();
        Clasp(c);
    }

    static void Tray(SKCanvas c, Attr[] stones)
    {
        using var tray = Curve.Poly(-226, -170, 226, -170, 248, 0, -248, 0);
        using var bed = Curve.Poly(-212, -160, 212, -160, 231, -12, -231, -12);
        c.Part(tray, _leather, 3, .3f);
        c.Line(bed, Shades.Brass.Shade, 7);
        c.Line(bed, Shades.Brass.Light, 3);
        Velvet(c, bed);
        c.Inside(bed, () => c.Layer(SKBlendMode.Multiply, () => c.Line(bed, _velvet.Shade.Fade(.8f), 12), 5));
        Hollow(c, 1.5f * Apart);
        // The places lie evenly about 0: i = 0, 1, 2 give -168, -56, 56, and the hollow has 168.
        // With no stones only the hollow is drawn.
        foreach (var (i, stone) in stones.Index()) Bedded(c, (i - 1.5f) * Apart, stone);
    }

    /// <summary>It stands open behind the tray, and satin is buttoned into it.</summary>
    static void Lid(SKCanvas c)
    {
        var satin = Shades.Of(Tone.Hex("FFE2D0"));
        using var lid = Curve.Closed("-226,-168! -220,-292! -204,-308! 204,-308! 220,-292! 226,-168!");
        using var lining = Curve.Closed("-208,-172! -203,-284! -194,-292! 194,-292! 203,-284! 208,-172!");
        c.Part(lid, _leather, 3, .4f);
        c.Fill(lining, satin.Light, satin.Base, satin.Shade);
        c.Inside(lining, () =>
        {
            // Each start sends one fold to either side. Folds from two starts 104 apart cross
            // halfway down, at -232, which makes the diamonds; the outer ones begin beyond the
            // lining and are cut by the clip.
            for (var x = -260; x <= 260; x += 52)
                foreach (var lean in new[] { -52, 52 })
                {
                    c.Stroke($"{x},-298 {x + lean},-232 {x + lean * 2},-166", 5, satin.Shade.Mix(Tone.Lilac, .3f), .5f, .5f);
                    c.Move(0, 4, () => c.Stroke($"{x},-298 {x + lean},-232 {x + lean * 2},-166", 2, Tone.White.Fade(.8f), .5f, .5f));
                }
            c.Layer(SKBlendMode.Multiply, () => c.Line(lining, Tone.Hex("C08AA8"), 18), 6);
        });
        c.Line(lining, Shades.Brass.Base, 3);
    }

    /// <summary>Its pile has been brushed this way and that.</summary>
    static void Velvet(SKCanvas c, SKPath bed)
    {
        c.Fill(bed, _velvet.Shade, _velvet.Base);
        c.Inside(bed, () => c.Layer(SKBlendMode.Screen, () =>
        {
            // The fixed seed gives the same strokes each time; a draw added, dropped or moved in
            // the loop would change those that follow.
            var dice = new Random(5);
            for (var i = 0; i < 70; i++)
            {
                var (x, y, lean) = (dice.Next(-236, 236), dice.Next(-160, -20), dice.Next(-16, 16));
                c.Stroke($"{x},{y} {x + lean * .4f},{y + 10} {x + lean},{y + 22}", 5 + dice.Next(9), _gleam.Fade(.26f), .5f, .1f);
            }
        }, 1.6f));
    }

    static void Bedded(SKCanvas c, float x, Attr stone)
    {
        c.Spot(x + 4, Hollows + 8, 62, 72, _velvet.Line, .6f);
        c.Move(x, Hollows, () => CutStones.Draw(c, stone), .44f);
    }

    /// <summary>Pressed into the velvet by the drop that lies there otherwise.</summary>
    static void Hollow(SKCanvas c, float x)
    {
        using var drop = Curve.Closed("0,-72! 22,-36 42,-6 45,18 31,46 0,58 -31,46 -45,18 -42,-6 -22,-36");
        c.Move(x, Hollows, () =>
        {
            c.Line(drop, _gleam.Fade(.6f), 5);
            c.Fill(drop, _velvet.Line, _velvet.Shade);
            c.Inside(drop, () => c.Layer(SKBlendMode.SrcOver, () =>
            {
                c.Move(0, -7, () => c.Line(drop, _velvet.Line, 10));
                c.Spot(6, 34, 26, 15, _gleam.Fade(.6f));
            }, 3));
        });
    }

    static void Clasp(SKCanvas c)
    {
        using var plate = Geo.Round(new(-24, -8, 24, 22), 6);
        c.Part(plate, Shades.Brass, 2.4f, .5f);
        c.Spot(0, 6, 5, 5, Shades.Brass.Line, .7f);
        c.Trace($"-17,-3 17,-3", Tone.White.Fade(.8f), 2);
    }
}
