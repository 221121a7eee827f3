/*
 * Draws the pieces that belong to single stories, each around its own 0 in a figure's units. All
 * ties the words of the scene table to the methods here and to pieces drawn by other classes, and
 * SetPieces merges it with its other groups. Placing, scaling and tinting have happened on the
 * canvas before a piece is called, so the methods only paint, from back to front: the order of
 * their statements decides what covers what. Some read a colour from the layer, and smaller
 * helpers paint details such as the bear, the letter, the pencil and the tag.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Larger things, of which one story each tells.</summary>
static class StoryPieces
{
    /// <summary>
    /// A word must not occur in another group of SetPieces as well: merging them throws on a
    /// duplicate key, and then no piece can be drawn.
    /// </summary>
    public static readonly Dictionary<string, Action<SKCanvas, SceneLayer>> All = new()
    {
        ["openBook"] = OpenBook, ["turnedPage"] = TurnedPage, ["console"] = GameConsole.Draw, ["flying"] = WhiteCards.Fly, ["quay"] = SeaWall.Draw,
        ["settle"] = Settle.Draw, ["armband"] = Armband, ["earphone"] = Earphone, ["report"] = Report, ["letGo"] = WhiteCards.LetGo,
        ["lens"] = LensGlass.Draw, ["found"] = Found, ["ruffled"] = RuffledHair.Draw,
    };

    /// <summary>Its readers sit across from us.</summary>
    static void OpenBook(SKCanvas c, SceneLayer layer)
    {
        c.Spot(0, 40, 230, 40, Tone.Night.Fade(.4f), .4f);
        c.Part($"-212,-46! 0,-20! 212,-46! 232,44! 0,74! -232,44!", Shades.Of(Tone.Hex("3E5AA8")), .6f);
        foreach (var side in new[] { -1, 1 })
        {
            // One outline serves both pages: side turns 200 into -200 for the left one, and both
            // meet in the fold at 0.
            c.Part($"0,-26! {side * 60},-58 {side * 140},-62 {side * 200},-48! {side * 218},34! {side * 150},22 {side * 70},28 0,58!",
                Shades.Of(Tone.Hex("FFF8E8")), .9f);
        }
        // Three rows of writing on the left page, starting at -20, -2 and 16.
        for (var i = 0; i < 3; i++) c.Stroke($"-180,{-20 + i * 18} -110,{-26 + i * 18} -40,{-16 + i * 18}", 4, Tone.Dusk.Fade(.35f), .5f, .8f);
        // another page is on its way over this one
        c.Layer(SKBlendMode.Multiply, () => c.Fill("0,-20! -60,-46 -130,-50! -140,14! -60,24 0,56!", Tone.Hex("D8B8D0")), 9);
        Bear(c);
    }

    /// <summary>The one that the book is about: it sleeps in the snow, painted with a brush.</summary>
    static void Bear(SKCanvas c)
    {
        // The picture fills the right page up to a margin, and all that follows is clipped to it.
        using var page = Curve.Closed("22,-30! 70,-48 140,-52 190,-42! 203,20! 148,12 76,17 18,40!");
        var (fur, dark) = (Shades.Of(Tone.Hex("C8804A")), Tone.Hex("5A2E38"));
        c.Fill(page, Tone.Hex("5C8CD0"), Tone.Hex("B8DCF4"));
        c.Inside(page, () => c.Move(112, -6, () =>
        {
            // Shifts x by .14 of y, so what stands upright leans to the left at its top, like the
            // right edge of the page.
            c.Skew(.14f, 0);
            c.Glow(62, -34, 30, Tone.Hex("FFE9A0").Fade(.7f));
            c.Spot(62, -34, 9, 7, Tone.Hex("FFF3C4"), .95f);
            foreach (var (x, y, high) in new[] { (-78f, 6f, 42f), (-54f, 2f, 30f), (80f, 6f, 34f) })
                for (var (tier, wide) = (0, high * .2f); tier < 3; tier++, wide += high * .1f)
                {
                    // Each tier starts .24 of the height lower and is .46 high, so it overlaps the
                    // one above. For the first tree, 42 high at 6, the tops are at -36, -25.9 and
                    // -15.8, and half the width grows from 8.4 to 12.6 and 16.8.
                    var top = y - high + tier * high * .24f;
                    c.Fill(Curve.Poly(x, top, x + wide, top + high * .46f, x - wide, top + high * .46f), Tone.Hex("5AA890"), Tone.Hex("2C6C74"));
                    c.Fill(Curve.Poly(x, top, x + wide * .45f, top + high * .2f, x - wide * .45f, top + high * .16f), Tone.White);
                }
            // Laid after the trees, so that the snow hides their feet.
            c.Fill(Curve.Closed("-130,8 -60,-4 0,2 70,-4 130,6 130,70! -130,70!"), Tone.White, Tone.Hex("C4D4F4"));
            using var back = Curve.Closed("-34,22! -30,-6 -4,-22 28,-20 52,-2 54,22!");
            using var head = Curve.Oval(-30, 8, 23, 17);
            c.Part(back, fur, 1.6f, .8f);
            foreach (var (x, y) in new[] { (4, -12), (18, -14), (32, -8), (12, -2), (28, 4), (42, 4) })
                c.Stroke($"{x},{y} {x + 4},{y + 3} {x + 6},{y + 7}", 1.8f, fur.Shade, .3f, .2f);
            // Ears before the head, which covers their lower parts.
            foreach (var x in new[] { -45, -18 }) c.Part(Geo.Disc(x, -6, 6.5f), fur, 1.6f, .3f);
            c.Part(head, fur, 1.6f, .6f);
            foreach (var x in new[] { -46, -16 }) c.Spot(x, 13, 5, 4, Tone.Hex("F07A70").Fade(.8f), .3f);
            c.Fill(Curve.Oval(-33, 14, 10, 7), Tone.Hex("FFE2B8"));
            c.Fill(Curve.Oval(-34, 11, 3.6f, 2.6f), dark);
            // The middle lies lower than the ends, which makes a closed eye.
            foreach (var x in new[] { -43, -22 }) c.Stroke($"{x - 4},5 {x},8 {x + 4},5", 2, dark, .7f, .7f);
            // A second drift in front of the bear, so that it lies in the snow and not on it.
            c.Fill(Curve.Closed("-70,24 -30,20 20,23 70,19 70,40! -70,40!"), Tone.White, Tone.Hex("D4E0FA"));
            foreach (var (x, y) in new[] { (-66, -36), (-34, -30), (-10, -38), (18, -32), (40, -20), (-20, -18), (92, -30), (66, -10) })
                c.Spot(x, y, 2.2f, 2, Tone.White, .6f);
        }));
    }

    /// <summary>The last page but one of that book, on its way over: a lamp behind it shines through the paper. Fingers hold it at -106,-140.</summary>
    static void TurnedPage(SKCanvas c, SceneLayer layer)
    {
        // The fold runs from 0,58 to 0,-22, close to that of the open book, so both fit together
        // at the same place.
        using var page = Curve.Closed("0,58! -12,22 -40,-14 -82,-42 -134,-56! -98,-170! -56,-154 -22,-122 -3,-74 0,-22!");
        c.Part(page, Shades.Of(Tone.Hex("FFF4D4")), 2.4f, .2f);
        c.Inside(page, () =>
        {
            // The light of the lamp goes on the bare paper first; the sky above it is not quite
            // opaque and lets some of it through.
            c.Wash(SKBlendMode.SrcOver, new SKPoint(-104, -150), new SKPoint(6, 10), Tone.Hex("FFFBEA"), Tone.Hex("FFE9A8"), Tone.Hex("F4B878"));
            c.Fill(Curve.Closed("-4,32! -16,4 -42,-28 -80,-54 -121,-68! -94,-157! -57,-144 -24,-112 -6,-64 -4,-26!"), Tone.Hex("7AA8E8").Fade(.8f),
                Tone.Hex("A8C4F0").Fade(.8f));
            c.Fill("-4,32! -16,4 -42,-28 -80,-54 -121,-68! -114,-90! -92,-86 -62,-60 -38,-44 -18,-14 -6,4!", Tone.Hex("F4F6FF"));
            c.Spot(-86, -132, 10, 9, Tone.Hex("FFF3B0"), .95f);
            c.Move(-58, -92, () => Letter(c), 1, 24);
        });
    }

    /// <summary>The answer that the bear gets, as it comes flying.</summary>
    static void Letter(SKCanvas c)
    {
        var line = Tone.Hex("4A5C98");
        // Lines of speed behind the letter: they begin at -40, -32 and -24 and all end at -22,
        // just before its left edge at -17.
        foreach (var y in new[] { -6, 2, 10 }) c.Trace($"{-34 + y},{y}! {-22},{y}!", Tone.White.Fade(.9f), 2.2f);
        using var cover = Geo.Round(new(-17, -12, 17, 12), 2);
        // Painted before the cover, which hides the inner part of the line and keeps the outer.
        c.Line(cover, line, 2.6f);
        c.Fill(cover, Tone.White);
        c.Trace($"-16,-10! 0,3! 16,-10!", line, 2);
        c.Fill(Geo.Disc(0, 3, 4.6f), Tone.Hex("F0506A"));
    }

    /// <summary>Just taken out of an ear: 0 is between the fingers, and its cord hangs down to a pocket.</summary>
    static void Earphone(SKCanvas c, SceneLayer layer)
    {
        c.Cord($"-9,2! -3,17 1,29 3,42 -6,110 -2,176 -8,262", Shades.Of(Tone.Paper), 6.4f, 3.6f);
        using var tip = Curve.Oval(-15, -8, 3.5f, 4.6f);
        c.Part(tip, Shades.Of(Tone.Silver), 2, .4f);
        // Covers the inner half of the tip and the upper end of the cord.
        using var bud = Curve.Oval(-4, -6, 11, 9);
        c.Part(bud, Shades.Of(Tone.White), 2, .7f);
    }

    /// <summary>One page about a stone, on a table before us. It asks to whom the stone belongs, and nobody has written that down yet.</summary>
    static void Report(SKCanvas c, SceneLayer layer)
    {
        // Lays the page flat: y shrinks to .62, and both axes are divided by 1 - .0017 * y. The
        // near edge at 62 is divided by about .89 and gets wider, the far one at -62 by about 1.11
        // and gets narrower. Persp2 has to be set, since a new matrix has 0 there. It holds for
        // all that follows, the pencil too.
        c.Concat(new SKMatrix { ScaleX = 1, SkewX = -.24f, ScaleY = .62f, Persp1 = -.0017f, Persp2 = 1 });
        using var page = Geo.Round(new(-176, -62, 176, 62), 3);
        using var field = Geo.Round(new(-34, -26, 158, 40), 3);
        c.Spot(8, 12, 196, 70, Tone.Night.Fade(.45f), .7f);
        c.Line(page, Tone.Ink, 4);
        c.Fill(page, Tone.White, Tone.Paper);
        c.Text("持ち主", -106, 8, TextStyle.Title.At(34), Tone.Ink, Align.Center);
        c.Fill(field, Tone.White);
        // After the fill, unlike the page's outline, so the red frame keeps its full width.
        c.Line(field, Tone.Red, 5);
        c.Move(216, 8, () => Pencil(c), 1, 16);
    }

    /// <summary>It lies with its point towards us.</summary>
    static void Pencil(SKCanvas c)
    {
        var (wood, dark) = (Tone.Hex("F8D8A8"), Tone.Hex("5A2C48"));
        c.Layer(SKBlendMode.SrcOver, () => c.Trace($"9,-62! 9,62!", Tone.Night.Fade(.45f), 16), 3);
        using var whole = Curve.Closed("-9,-72! 9,-72! 9,46! 0,76! -9,46!");
        c.Line(whole, dark, 4);
        c.Fill(whole, wood);
        c.Inside(whole, () =>
        {
            // Three painted sides, 7 wide each, from light to dark. Their lower ends bulge from 44
            // to 50, and below that the bare wood of the point stays visible.
            foreach (var (x, tone) in new[] { (-9, "FFE070"), (-3, "FFC02E"), (4, "D88A1E") })
                c.Fill($"{x},-50! {x + 7},-50! {x + 7},44! {x + 3},50 {x},44!", Tone.Hex(tone));
            // Covers the upper ends of the painted sides at -50, so it has to come after them.
            c.Fill(Curve.Poly(-10, -54, 10, -54, 10, -46, -10, -46), Tone.Silver);
            c.Fill(Curve.Poly(-10, -74, 10, -74, 10, -54, -10, -54), Tone.Hex("F07A8C"));
            c.Fill(Curve.Poly(-4, 64, 4, 64, 0, 78), dark);
        });
    }

    /// <summary>A child's umbrella that has waited on a shelf for years. It hangs on a forearm, whose upper edge is 0.</summary>
    static void Found(SKCanvas c, SceneLayer layer)
    {
        // The layer's own colour, if it has one, replaces the yellow.
        var (cloth, wood) = (Shades.Of(layer.Or(Tone.Hex("FFCC2E"))), Shades.Of(Tone.Hex("C8744A")));
        c.Cord($"-3,204! -3,232!", Shades.Of(Tone.Silver), 9, 5);
        using var folds = Curve.Closed("-14,62! -26,70 -23,96 -17,140 -9,212! 3,212! 12,140 18,96 21,70 8,62!");
        c.Part(folds, cloth, 3, .8f);
        c.Inside(folds, () =>
        {
            foreach (var (top, end) in new[] { (-16, -7), (-5, -4), (8, 0) }) c.Trace($"{top},62 {top},96 {end},212", cloth.Line.Fade(.6f), 2.2f);
            c.Trace($"-12,70 -10,104 -6,190", Tone.White.Fade(.75f), 3);
        });
        // The strap that holds the folds together takes the cloth's shade as its base, to stand
        // out from it.
        c.Cord($"-18,128 -2,134 14,127", cloth with { Base = cloth.Shade }, 11, 7);
        foreach (var x in new[] { -22, -4, 17 }) c.Fill(Geo.Disc(x, 66, 3.4f), Tone.White);
        c.Layer(SKBlendMode.SrcOver, () => c.Trace($"-11,6! -11,26!", Tone.Night.Fade(.4f), 8), 2);
        // The clip that follows cuts out 6 to 40 across and 1 to 40 down, so the hook's end at
        // 18,12 vanishes from 1 downwards. The shaft at -4 lies outside it and stays whole.
        c.Save();
        // the end of the hook is behind the arm
        c.ClipRect(new(6, 1, 40, 40), SKClipOperation.Difference, true);
        c.Cord($"18,12 17,-10 6,-18 -4,-11 -4,4 -4,64", wood, 13, 8);
        // Ends the clip before the gleam, the string and the tag are painted.
        c.Restore();
        c.Trace($"-6,6! -6,58!", Tone.White.Fade(.5f), 2);
        // Ends at the cut corner of the tag that is painted next; move both together.
        c.Trace($"-4,44 -20,44 -32,56", Tone.Red, 2.6f);
        c.Move(-56, 74, () => Number(c, "42"), 1.2f, -12);
    }

    static void Number(SKCanvas c, string number)
    {
        using var tag = Curve.Closed("-22,-14! 14,-14! 24,-4! 24,14! -22,14!");
        c.Line(tag, Tone.Ink, 4);
        c.Fill(tag, Tone.White, Tone.Paper);
        c.Text(number, -1, 0, TextStyle.Title.At(24), Tone.Red, Align.Center);
    }

    /// <summary>Whoever wears it is on duty. It lies around an upper arm, whose middle is 0.</summary>
    static void Armband(SKCanvas c, SceneLayer layer)
    {
        var cloth = Shades.Of(layer.Or(Tone.Red));
        using var band = Curve.Closed("-44,-27! -26,-17 0,-13 26,-17 44,-27! 46,0 43,25! 26,35 0,39 -26,35 -43,25! -46,0");
        // Lies 7 below the band's lower edge and is painted first, so only a rim of shadow shows
        // on the sleeve.
        c.Layer(SKBlendMode.SrcOver, () => c.Stroke($"-42,30 -24,42 0,46 24,42 42,30", 9, Tone.Night.Fade(.4f), .6f, .6f), 3);
        c.Part(band, cloth, 2.6f, .3f);
        c.Inside(band, () =>
        {
            // Follows the sagging edges of the band: -8 gives -21 at the sides and -7 in the
            // middle, 6 inside the upper edge, and 33 gives 20 and 34, 5 inside the lower one.
            // Change these along with the outline.
            foreach (var y in new[] { -8, 33 }) c.Trace($"-46,{y - 13} -26,{y - 3} 0,{y + 1} 26,{y - 3} 46,{y - 13}", Tone.White.Fade(.9f), 2.6f);
            // Written before the wash, so that the letters darken towards the sides together with
            // the cloth.
            c.Text("当番", 2, 17, TextStyle.Title.At(24), Tone.White, Align.Center);
            // it goes round the arm
            c.Wash(SKBlendMode.SrcOver, new SKPoint(-46, 0), new SKPoint(46, 0), cloth.Line.Fade(.55f), cloth.Line.Fade(.1f), cloth.Line.Fade(0),
                cloth.Line.Fade(0), cloth.Line.Fade(.2f), cloth.Line.Fade(.7f));
        });
    }
}
