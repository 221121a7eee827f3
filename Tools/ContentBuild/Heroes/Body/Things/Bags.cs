using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What hangs at the hip, on the back or from a hand. Painted with the place where it hangs at 0,0.</summary>
/// <param name="free">the side of the leg without weight</param>
sealed class Bags(Shades accent, int free)
{
    public static readonly Shades Leather = Shades.Of(Tone.Hex("9A5E36"));

    /// <summary>For boxing, worn on the hand: the wrist is at 0,0.</summary>
    public static void Glove(SKCanvas c)
    {
        var (glove, cuff) = (Shades.Of(Tone.Hex("E2323F")), Shades.Of(Tone.Paper));
        // long enough to hold the wrist
        c.Part($"-31,-38! -17,-48 0,-51 17,-48 31,-38! 27,-8 28,22! -28,22! -27,-8", cuff, .6f);
        c.Trace($"-30,-29! -15,-39 0,-42 15,-39 30,-29!", glove.Base, 6);
        Laces(c, glove);
        using var mitt = Curve.Closed($"-29,18! 0,24 29,18! 44,44 47,82 30,114 -8,118 -38,96 -42,56");
        c.Part(mitt, glove, 3.2f, 1.5f);
        c.Inside(mitt, () => Hide(c, glove));
        using var thumb = Curve.Closed($"26,26! 48,32 58,56 50,84 34,88 22,70 20,44");
        c.Part(thumb, glove, 2.6f, .8f);
    }

    /// <summary>Through brass eyelets, tied tight for a fight.</summary>
    static void Laces(SKCanvas c, Shades glove)
    {
        foreach (var y in new[] { -28, -14, 0 })
            foreach (var side in new[] { -1, 1 })
            {
                c.Trace($"{side * -11},{y}! {side * 11},{y + 12}!", glove.Line, 4.4f);
                c.Trace($"{side * -11},{y}! {side * 11},{y + 12}!", glove.Base, 2.2f);
                c.Spot(side * 12, y, 2.8f, 2.8f, Shades.Brass.Shade, .8f);
            }
    }

    /// <summary>Thick leather, sewn over the knuckles. It creases where the fist bends, and shines where it is full.</summary>
    static void Hide(SKCanvas c, Shades glove)
    {
        using (var shine = Curve.Closed($"-34,48! -30,36 -18,30 -4,29! -8,42 -10,54 -9,68! -22,68 -32,62")) c.Fill(shine, glove.Base.Mix(Tone.White, .5f));
        using (var low = Curve.Closed($"16,10! 60,10! 60,130! -20,130! 12,112 30,92 32,56"))
            c.Fill(low, glove.Shade.Mix(glove.Line, .3f).Thin(.6f));
        // a champion's star, burnt in and gilded
        using (var star = Geo.Star(2, 60, 17, 5, .5f)) c.Part(star, Shades.Brass, 2.4f, .3f);
        c.Stroke($"-36,50 -38,72 -33,94", 5, Tone.White.Thin(.92f), .4f);
        c.Stroke($"-25,104 -10,111 6,112", 3.6f, Tone.White.Thin(.7f), .5f);
        c.Stroke($"-40,78 0,92 44,80", 3.8f, glove.Line, .5f, .3f);
        foreach (var (x, y, lean) in new[] { (-26, 82, -3), (-10, 88, 0), (8, 89, 2), (24, 85, 5) })
            c.Stroke($"{x},{y} {x + lean},{y - 12}", 2.6f, glove.Line.Fade(.55f), 1, 0);
        using var seam = Curve.Open($"-40,86 0,100 44,88");
        c.Sew(seam, Tone.Hex("FFD9A0"), 2.2f, 5, 4);
    }

    /// <summary>The same glove on its way to the viewer, with the middle of the fist at 0,0: it hides the cuff.</summary>
    public static void Punch(SKCanvas c) => c.Move(0, -24, () =>
    {
        var (glove, cuff) = (Shades.Of(Tone.Hex("E2323F")), Shades.Of(Tone.Paper));
        using var ring = Curve.Oval(-32, 2, 42, 45);
        c.Part(ring, cuff, 2.6f, .8f);
        c.Inside(ring, () =>
        {
            using var piping = Curve.Oval(-29, 2, 38, 39);
            c.Line(piping, glove.Base, 5);
        });
        using var fist = Curve.Closed($"-50,22 -47,-12 -24,-34 12,-37 42,-24 54,8 52,46 36,74 2,84 -30,78 -48,54");
        c.Inside(ring, () => c.Throw(fist, 10, 14));
        c.Part(fist, glove, 2.8f, 0);
        c.Inside(fist, () => Knuckles(c, fist, glove));
        using var thumb = Curve.Closed($"-66,34 -58,14 -40,14 -24,34 2,52 10,70 0,88 -30,86 -58,64");
        c.Inside(fist, () => c.Throw(thumb, 3, 6));
        c.Part(thumb, glove, 2.4f, .9f);
        c.Inside(thumb, () =>
        {
            c.Stroke($"-58,34 -52,22 -42,22", 5, Tone.White.Thin(.85f), .5f);
            using var seam = Curve.Open($"-54,52 -34,70 -8,80 12,76");
            c.Sew(seam, Tone.Hex("FFD9A0"), 1.6f, 4, 3);
        });
    });

    /// <summary>They face us; below them the fingers turn under, away from the light.</summary>
    static void Knuckles(SKCanvas c, SKPath fist, Shades glove)
    {
        using (var top = Curve.Closed($"-60,-44! 60,-44! 40,-22 14,-25 -10,-22 -30,-8 -40,16! -60,30!")) c.Fill(top, glove.Base.Mix(Tone.Hex("FF8A5C"), .55f));
        using (var under = Curve.Closed($"-60,40! -34,50 4,52 36,42 66,22! 66,110! -60,110!")) c.Fill(under, glove.Shade);
        using (var side = Curve.Closed($"32,-44! 43,-14 45,16 36,44! 80,60! 80,-44!")) c.Fill(side, glove.Shade);
        using (var low = Curve.Closed($"-60,74! -10,78 30,72 62,44! 66,110! -60,110!")) c.Fill(low, glove.Shade.Mix(glove.Line, .3f));
        c.Stroke($"-52,40 -22,51 8,52 54,32", 3, glove.Line, .5f, .3f);
        using (var seam = Curve.Open($"-50,46 -22,58 8,59 56,38")) c.Sew(seam, Tone.Hex("FFD9A0"), 1.8f, 4.4f, 3.4f);
        foreach (var (x, y, lean) in new[] { (-10, 51, -1), (14, 51, 2), (34, 43, 5) })
            c.Stroke($"{x},{y} {x + lean},{y - 11}", 2.2f, glove.Line.Fade(.6f), 1, 0);
        // the star of the other side, seen on the full front
        using (var star = Geo.Star(4, 10, 24, 5, .5f)) c.Part(star, Shades.Brass, 2.2f, .4f);
        c.Stroke($"-37,10 -33,-8 -20,-22", 6, Tone.White.Thin(.95f), .5f);
        c.Spot(-9, -27, 4.5f, 3, Tone.White.Thin(.9f), .5f);
        c.Bounce(fist, glove, 5);
    }

    /// <summary>A case for finds, large for whoever bears it.</summary>
    public void Satchel(SKCanvas c)
    {
        c.Cord($"4,-6 0,12 -4,40", Leather, 15, 10);
        c.Move(0, 30, () =>
        {
            Notes(c);
            using var box = Geo.Round(Geo.Box(-78, 0, 150, 124), 14);
            c.Throw(box, 4, 8);
            c.Part(box, Leather, 3.2f, 1.4f);
            using var flap = Curve.Closed($"-82,-6! 76,-6! 74,52 40,76 -46,76 -80,52");
            c.Throw(flap, 1, 6);
            c.Part(flap, Shades.Of(Tone.Hex("C07A44")), 3.0f, 1);
            c.Inside(flap, () =>
            {
                // rubbed pale along its edge, above which the thread runs
                c.Line(flap, Tone.Hex("E8AE74"), 7);
                using var seam = Curve.Open($"-70,2! -68,48 -40,65 34,65 62,48 64,2!");
                c.Sew(seam, Tone.Hex("FFE6B8"), 2.6f, 7, 5);
            });
            foreach (var x in new[] { -46, 32 })
            {
                c.Part($"{x - 8},40! {x + 8},40! {x + 8},98! {x - 8},98!", Leather, .3f);
                c.Part($"{x - 10},70! {x + 10},70! {x + 10},86! {x - 10},86!", Shades.Brass, .4f);
            }
            foreach (var (x, y, tint) in new[] { (-14f, 18f, Tone.Paper), (4, 34, accent.Base), (-22, 44, Tone.HoloCyan) })
            {
                using var button = Geo.Disc(x, y, 8);
                c.Part(button, Shades.Of(tint), 1.6f, .2f);
                foreach (var hole in new[] { -2.4f, 2.4f }) c.Spot(x + hole, y, 1.6f, 1.6f, Tone.Ink, .9f);
            }
        }, turn: 7);
    }

    /// <summary>A map and a feather, found on the way.</summary>
    static void Notes(SKCanvas c)
    {
        c.Part($"-58,10! -52,-36! -22,-32! -24,10!", Shades.Of(Tone.Paper), .5f);
        c.Trace($"-46,-24! -29,-22!", Tone.Red, 3);
        c.Part($"26,10! 30,-20 48,-46 62,-52! 62,-30 50,-8 38,10!", Shades.Of(Tone.Hex("5FB8E8")), .5f);
        c.Trace($"30,10 42,-18 60,-50", Tone.White, 2.2f);
    }

    /// <summary>It bounces with every step.</summary>
    public void HeartBag(SKCanvas c)
    {
        c.Cord($"{-10 * free},-30 0,4 0,30", accent, 9, 5);
        c.Move(4 * free, 74, () =>
        {
            using var heart = Curve.Closed($"0,-34! 26,-62 66,-52 74,-12 46,34 0,74! -46,34 -74,-12 -66,-52 -26,-62");
            c.Throw(heart, 3, 7);
            c.Part(heart, Shades.Of(Tone.Hex("FF8FB8")), 3.4f, 1.8f);
            using var seam = Curve.Closed($"0,-20! 24,-46 54,-40 60,-10 38,24 0,56! -38,24 -60,-10 -54,-40 -24,-46");
            c.Line(seam, Tone.White.Thin(.8f), 3);
            foreach (var side in new[] { -1, 1 }) c.Spot(side * 20, -4, 7, 9, Tone.Night, .9f);
            c.Stroke($"-10,14 0,22 10,14", 4, Tone.Night, .5f, .5f);
            c.Spot(-36, -30, 14, 9, Tone.White.Thin(.8f), .3f);
        }, turn: 12 * free);
    }

    static void Loaf(SKCanvas c, Shades crust)
    {
        using var loaf = Curve.Closed($"-6,-24 46,-28 132,-22 160,0 132,22 46,26 -6,24");
        c.Part(loaf, crust, 2.2f, .9f);
        foreach (var cut in new[] { 64, 94, 122 }) c.Stroke($"{cut},-15 {cut + 13},11", 6.5f, Tone.Hex("FFF0C8"), .5f, .3f);
        // the bag throws its shadow on them
        using var within = Curve.Closed($"-20,-40! 30,-40! 42,-14 34,8 40,40! -20,40!");
        c.Inside(loaf, () => c.Fill(within, crust.Shade.Mix(crust.Line, .3f)));
    }

    /// <summary>A sports bag that never closes over the lunch in it; one sandal dangles from it.</summary>
    public void Duffel(SKCanvas c) => c.Move(0, 0, () =>
    {
        var bag = Shades.Of(Tone.Hex("2E7FA0"));
        var crust = Shades.Of(Tone.Hex("E0A25A"));
        using var body = Curve.Closed($"-92,-62! 134,-62! 160,0 134,68! -92,68! -114,0");
        c.Part(body, bag, 3.4f, 1.8f);
        // the jacket throws its shadow on it
        using var behind = Curve.Closed($"-130,-80! 48,-80! 42,-20 28,30 24,80! -130,80!");
        c.Inside(body, () => c.Fill(behind, bag.Shade.Mix(bag.Line, .4f)));
        foreach (var x in new[] { -62f, 62 }) c.Part($"{x},-64! {x + 28},-64! {x + 28},70! {x},70!", Shades.Of(Tone.Paper), .4f);
        // one looks into it, past the loaves that come out
        using var rim = Curve.Oval(136, 3, 31, 68);
        c.Part(rim, Shades.Of(bag.Base.Mix(Tone.White, .3f)), 2.6f, 0);
        using var mouth = Curve.Oval(137, 3, 24, 59);
        c.Fill(mouth, bag.Line);
        using var beyond = Curve.Closed($"137,-300! 500,-300! 500,300! 137,300!");
        using var open = mouth.Op(beyond, SKPathOp.Union);
        c.Inside(open, () =>
        {
            foreach (var (x, top, turn) in new[] { (112f, -18f, -36f), (108, 34, 14), (104, 8, -10) })
                c.Move(x, top, () => Loaf(c, crust), turn: turn);
        });
        // one sandal, the other is at home
        c.Cord($"112,60 118,84 112,104", Shades.Of(Tone.Paper), 7, 3.6f);
        c.Part($"96,100 112,94 128,102 130,140 124,176 108,182 94,172 92,140", Shades.Of(Tone.Yellow), .8f);
        c.Trace($"94,132 111,114 128,132", Tone.Hex("E2323F"), 7);
    }, turn: -9);
}
