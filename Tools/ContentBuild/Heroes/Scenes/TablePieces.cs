/*
 * Paints a table top and a number of things for it, each around its own origin, and offers them
 * through a table of string keys that also names pieces drawn by other classes. A caller looks up
 * a key and calls the delegate with a canvas and a layer. The methods share no changing state;
 * they build paths, fill them from back to front and cut surface detail to an outline by drawing
 * it inside that path. Fish calls Lemon and Scales as steps of its own picture, so these two have
 * no key.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Tables, and what stands and lies on them.</summary>
static class TablePieces
{
    /// <summary>
    /// The entries are method groups, so each method must keep this signature. Nothing is painted
    /// until a caller invokes one.
    /// </summary>
    public static readonly Dictionary<string, Action<SKCanvas, SceneLayer>> All = new()
    {
        ["table"] = Table, ["sunlight"] = Sunlight, ["steam"] = Steam, ["letters"] = OldPost.Draw, ["lunch"] = ServedLunch.Draw, ["buttons"] = ButtonBox.Draw,
        ["deskLamp"] = DeskLamp.Draw, ["lantern"] = PaperLantern.Draw, ["stall"] = LunchStall.Draw, ["fish"] = Fish, ["nightLight"] = NightLight,
        ["steamers"] = BambooSteamers.Draw, ["telephone"] = DialTelephone.Draw, ["letterRack"] = LetterRack.Draw,
        ["tea"] = TeaCup.Draw,
    };

    /// <summary>Its far edge lies on 0; it fills the picture from there.</summary>
    static void Table(SKCanvas c, SceneLayer layer)
    {
        var wood = Shades.Of(layer.Or(Tone.Hex("B9785A")));
        using var top = Curve.Closed("-600,0! 600,0! 600,130! -600,130!");
        // The rim comes before the fill, which then covers whatever part of it lies inside the
        // outline.
        c.Rim(top, wood.Line, 2.4f);
        c.Fill(top, wood.Light.Mix(wood.Base, .4f), wood.Base);
        c.Inside(top, () =>
        {
            for (var board = 0; board < 3; board++)
            {
                // Boards grow towards the viewer: they start at 0, 44 and 96 and are 40, 48 and 56
                // wide, which leaves gaps of 4. The last would reach 152, but drawing inside the
                // top cuts it at 130.
                var (y, wide) = (board * 40 + board * board * 4, 40 + board * 8);
                using var plank = Geo.Round(Geo.Box(-600, y, 1200, wide), 0);
                // The remainder is taken before the sum, so with X at 10 the boards get 3, 4 and
                // 5: neighbours differ in grain, and the same layer gives the same grain again.
                c.Wood(plank, wood.Shade, board + (int)layer.X % 7);
                c.Trace($"-600,{y}! 600,{y}!", wood.Line.Thin(.8f), 2.4f);
                c.Trace($"-600,{y + 2}! 600,{y + 2}!", wood.Light.Thin(.6f), 1.6f);
            }
            // lacquer mirrors what stands behind it
            c.Spot(-230, 30, 190, 46, Tone.White.Fade(.2f), .3f);
            c.Spot(290, 58, 130, 30, Tone.White.Fade(.15f), .3f);
            c.Trace($"-600,3! 600,3!", Tone.White.Fade(.6f), 5);
        });
        // The front below the edge at 130, in the darker far shades, so that the top reads as a
        // flat surface that ends there.
        c.Part($"-600,130! 600,130! 600,700! -600,700!", wood.Far, 0);
        c.Trace($"-600,136! 600,136!", wood.Light.Thin(.8f), 5);
    }

    /// <summary>The sun comes through a window in front of a table, whose edge is at 0, and lies on the boards.</summary>
    static void Sunlight(SKCanvas c, SceneLayer layer) => c.Layer(SKBlendMode.SrcOver, () =>
    {
        var sun = layer.Or(Tone.Hex("FFE29A"));
        // Two rows of panes with 10 between them, where the window's crossbar keeps the light off.
        foreach (var (top, bottom) in new[] { (5, 56), (66, 126) })
            for (var pane = -2; pane < 2; pane++)
            {
                // Four panes of 108 with gaps of 10, from -231 to 231, even on both sides of 0
                // before At slants them.
                var (left, right) = (pane * 118 + 5, pane * 118 + 113);
                using var light = Curve.Poly(At(left, top), top, At(right, top), top, At(right, bottom), bottom, At(left, bottom), bottom);
                c.Fill(light, sun.Fade(.46f), sun.Fade(.32f));
            }

        // Spreads the light by .16% for each unit towards the viewer and pushes it to the right:
        // 100 at a depth of 50 becomes 100 * 1.08 + 55 = 163. For a fixed x this is linear in y,
        // so edges stay straight and four corners are enough for a pane.
        static float At(float x, float y) => x * (1 + y * .0016f) + y * 1.1f;
    }, 1.6f);

    static void Steam(SKCanvas c, SceneLayer layer)
    {
        // The wisps start at -96, well above the origin, to leave room for the vessel they rise
        // from. The f in the first pair makes the array one of floats; the whole numbers after it
        // are converted.
        foreach (var (x, wide) in new[] { (-22f, 13f), (4, 17), (26, 11) })
            c.Stroke($"{x},-96 {x - 16},-136 {x + 14},-186 {x - 6},-240 {x + 10},-290", wide, Tone.White.Fade(.42f), .35f);
    }

    /// <summary>On a plate, for several, with a slice of lemon.</summary>
    static void Fish(SKCanvas c, SceneLayer layer)
    {
        // The order below is one of depth: shade, plate, lemon, tail, back fin, body, then the
        // marks on the body.
        var (scales, plate, sea) = (Shades.Of(layer.Or(Tone.Hex("DCEBFF"))), Shades.Of(Tone.Hex("FFFBF4")), Tone.Hex("24407E"));
        c.Spot(0, 34, 196, 32, Tone.Night.Fade(.6f), .5f);
        using var dish = Curve.Oval(0, 8, 180, 46);
        using var well = Curve.Oval(0, 5, 142, 31);
        c.Part(dish, plate, 2, .6f);
        // The gradient runs from -26 to 36, just the height of the well. With the dark end at the
        // top and the light one at the bottom, the plate looks hollow.
        c.Fill(well, new SKPoint(0, -26), new SKPoint(0, 36), Tone.Hex("B8C4E4"), Tone.Hex("FFFFFF"));
        c.Line(well, Tone.Hex("3A6AC8"), 3.4f);
        Lemon(c, 112, 16);
        // it lies in its own shade
        c.Inside(dish, () => c.Layer(SKBlendMode.Multiply, () => c.Spot(-6, 22, 136, 15, Tone.Hex("8088B8"), .6f), 3));
        // Tail before body: it begins at 90 and the body reaches 106, so the body hides the joint.
        c.Part($"90,-20! 116,-36 152,-66 166,-60! 150,-34 140,-18! 156,-2 166,18 150,20! 122,6 92,-6!", scales.Far, .6f);
        // Each ray bends up by 2 at its middle: to 156,-54 it passes 131,-37, where a straight
        // line would pass 131,-35.
        foreach (var (x, y) in new[] { (156, -54), (148, -40), (146, 0), (154, 12) })
            c.Trace($"106,-16 {(106 + x) / 2},{(y - 16) / 2 - 2} {x},{y}", sea.Fade(.6f), 2.2f);
        c.Part($"-26,-50! -8,-74 12,-76! 16,-68! 34,-62 48,-42!", scales.Far, .5f);
        foreach (var x in new[] { -6, 8, 24 }) c.Trace($"{x - 8},-48! {x + 1},-66!", sea.Fade(.6f), 2.2f);
        using var body = Curve.Closed("-138,-8 -104,-38 -34,-56 46,-44 104,-20! 106,-6! 50,18 -30,26 -104,14");
        c.Part(body, scales, 1.2f);
        c.Inside(body, () =>
        {
            // Scales go first, so that the dark back, the stripes and the gloss lie over them.
            Scales(c, scales);
            c.Stroke($"-146,-28 -92,-50 -30,-62 50,-50 116,-18", 42, sea, .5f, .3f);
            // a mackerel's back is striped as far as light falls on it
            for (var i = 0; i < 13; i++)
                c.Stroke($"{i * 13 - 72},-58 {i * 13 - 66},-46 {i * 13 - 74},-36 {i * 13 - 66},-25", 5.4f, sea.Mix(Tone.Ink, .35f), .3f, .1f);
            // Runs along the lower ends of the stripes, which stop at -25, and so must follow
            // them.
            c.Stroke($"-66,-24 -20,-28 50,-22 108,-12", 4, Tone.Hex("8AD0F0"), .5f, .2f);
            c.Stroke($"-124,14 -60,26 20,26 96,4", 18, Tone.Hex("8A8CC8").Fade(.75f), .4f, .1f);
            c.Stroke($"-78,-46 -28,-54 40,-42 84,-26", 5, Tone.White, .3f, .05f);
            c.Stroke($"-62,-2 -20,-4 40,-3 80,-5", 9, Tone.White.Fade(.9f), .3f, .05f);
        });
        // From here on nothing is cut to the body. These marks go over its finished surface and
        // have to stay after it.
        c.Stroke($"-86,-42 -68,-24 -66,-4 -80,17", 5, scales.Line, .5f, .3f);
        c.Part($"-62,-6! -40,-8 -18,4 -26,10 -50,6!", scales.Far, .5f);
        c.Stroke($"-137,-5 -126,-1 -114,0", 4, scales.Line, .3f, .2f);
        using var eye = Curve.Oval(-106, -17, 10, 10);
        c.Fill(eye, Tone.Hex("FFE9A0"));
        c.Line(eye, scales.Line, 2);
        // The pupil fills 6 of the eye's 10, and the glint sits 3 up and to the left of its
        // middle.
        c.Spot(-106, -17, 6, 6, Tone.Ink, .9f);
        c.Spot(-109, -20, 2.6f, 2.6f, Tone.White, .9f);
    }

    static void Scales(SKCanvas c, Shades scales)
    {
        for (var row = 0; row < 6; row++)
            for (var i = 0; i < 17; i++)
            {
                // Odd rows move by half a step of 10, as roof tiles do: row 0 starts at -62,-24
                // and row 1 at -57,-16. The grid is a plain block that runs past the fish in
                // places, so it relies on the caller to draw it inside the body.
                var (x, y) = (i * 10 - 62 + row % 2 * 5, row * 8 - 24);
                c.Trace($"{x},{y - 5} {x - 5},{y} {x},{y + 5}", scales.Shade.Fade(.7f), 1.6f);
            }
    }

    /// <summary>It leans on the fish.</summary>
    static void Lemon(SKCanvas c, float x, float y)
    {
        using var peel = Curve.Oval(x, y, 27, 19);
        // The flesh sits 1 higher than the peel, so the peel is 3.5 thick above and 5.5 below, as
        // if seen from the front.
        using var flesh = Curve.Oval(x, y - 1, 21.5f, 14.5f);
        c.Part(peel, Shades.Of(Tone.Hex("FFCF2E")), 1.6f, .5f);
        c.Fill(flesh, Tone.Hex("FFF6B0"));
        for (var i = 0; i < 8; i++)
        {
            // Eight segments, 45 degrees apart. The extra .2 turns them by some 11 degrees, so
            // that none lies quite level or upright.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 8 + .2f);
            // Sine gets smaller factors than cosine, 12.5 against 19 at the tip, so the segments
            // follow the flat oval of the flesh.
            c.Stroke($"{x + cos * 4},{y - 1 + sin * 3} {x + cos * 12},{y - 1 + sin * 8} {x + cos * 19},{y - 1 + sin * 12.5f}", 8,
                Tone.Hex("FFDC4A"), .7f, .5f);
        }
    }

    /// <summary>A small moon that shines where it lies.</summary>
    static void NightLight(SKCanvas c, SceneLayer layer)
    {
        var light = layer.Or(Tone.Hex("FFD45A"));
        c.Layer(SKBlendMode.Screen, () => c.Glow(0, 0, 360, light.Fade(.8f)));
        using var full = Geo.Disc(0, 0, 100);
        using var gap = Geo.Disc(52, -26, 78);
        // The cut-out's middle lies 58 from the moon's, up and to the right, and 58 + 78 is more
        // than 100, so it breaks through the edge and leaves a crescent. At its thickest, down to
        // the left, that is about 80 wide.
        using var moon = full.Op(gap, SKPathOp.Difference);
        // The same crescent, moved down and to the left, as a shade. It must come first to lie
        // behind the moon.
        c.Move(-8, 16, () => c.Fill(moon, Tone.Hex("8A4A6A").Fade(.5f)));
        c.Rim(moon, Tone.Hex("B05A2A"), 2);
        c.Fill(moon, Tone.Hex("F29A34"));
        c.Inside(moon, () =>
        {
            // of milky glass: its lamp sits where it is thickest
            c.Spot(-44, 24, 128, 132, Tone.Hex("FFD45A"), .2f);
            c.Spot(-46, 24, 74, 92, Tone.Hex("FFF6C8"), .3f);
            c.Layer(SKBlendMode.SrcOver, () => c.Crescent(moon, new(7, -5), Tone.Hex("FFB43E")), 2.4f);
            c.Stroke($"-76,-38 -90,4 -78,44 -52,74", 7, Tone.White, .4f, .2f);
            c.Stroke($"-34,85 -18,91 0,93", 6, Tone.White, .4f, .2f);
        });
        // it sleeps as well
        var ink = Tone.Hex("8A4A2A");
        // The middle points lie lower than the ends, so the line sags like a closed lid. It is
        // drawn after the glass light, which would otherwise wash it out.
        c.Stroke($"-76,-6 -64,4 -50,4 -38,-4", 6, ink, .5f, .3f);
        c.Stroke($"-52,38 -42,45 -28,41", 5.4f, ink, .5f, .3f);
        c.Spot(-66, 24, 13, 9, Tone.Hex("FF8A6A").Fade(.8f), .4f);
    }
}
