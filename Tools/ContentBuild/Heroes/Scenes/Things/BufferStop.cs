/*
 * Paints the end of a railway track around 0, from back to front. Draw sets the raised seat, then
 * the two posts with rubber pads, the striped beam across them, a red lamp near each end, and the
 * sign over the middle. The parts fit only because they share numbers: posts of seat and beam
 * stand at -150 and 150, and the bolts lie around these. Each later part hides the joints of the
 * earlier ones, so the order of calls matters.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Where the rails end: a painted beam of wood on two posts, its middle on 0, under the station's last sign.</summary>
static class BufferStop
{
    static readonly Shades _steel = Shades.Of(Tone.Hex("8A90C0")), _rubber = Shades.Of(Tone.Hex("3A3560")), _enamel = Shades.Of(Tone.Hex("FFFAF0"));
    static readonly SKColor _red = Tone.Hex("E8343E"), _wood = Tone.Hex("B8865A"), _rust = Tone.Hex("A8542E");

    public static void Draw(SKCanvas c, SceneLayer layer)
    {
        Seat(c);
        foreach (var x in new[] { -150, 150 }) Post(c, x);
        Beam(c);
        foreach (var x in new[] { -226, 226 }) Lamp(c, x);
        Sign(c);
    }

    static void Post(SKCanvas c, float x)
    {
        using var girder = Curve.Poly(x - 20, 0, x + 20, 0, x + 26, 400, x - 26, 400);
        c.Rim(girder, _steel.Line, 2);
        // The tones run across the girder, with the dark line between two lighter ones, so that it
        // looks folded and not flat.
        c.Fill(girder, new SKPoint(x - 24, 0), new SKPoint(x + 24, 0), _steel.Shade, _steel.Line, _steel.Base, _steel.Shade);
        // The pad is 43 high to each side of 0 and the beam only 30, so 13 of the rubber shows
        // above and below it.
        using var pad = Curve.Oval(x, 0, 46, 43);
        c.Part(pad, _rubber, 2.4f, .8f);
        foreach (var size in new[] { 36, 26 })
        {
            // The factor keeps the rings in the shape of the pad, as 43 / 46 is about .93.
            using var ring = Curve.Oval(x, 0, size, size * .93f);
            c.Line(ring, _rubber.Light.Fade(.5f), 2.4f);
        }
    }

    /// <summary>A second beam above and behind the first one, on which somebody can sit who has their feet on that.</summary>
    static void Seat(SKCanvas c)
    {
        // Upper edge of the seat's front beam. Its posts go from here down to 0, where the main
        // beam hides their feet.
        const float top = -160;
        foreach (var x in new[] { -150, 150 })
        {
            using var post = Curve.Poly(x - 17, top, x + 17, top, x + 19, 0, x - 19, 0);
            c.Part(post, _steel, 2.4f, .8f);
        }
        using var beam = Geo.Round(new(-216, top, 216, top + 54), 8);
        c.Throw(beam, 3, 9);
        c.Part(beam, _steel, 2.4f, .8f);
        c.Inside(beam, () =>
        {
            // Stripes of 42 with gaps of 42. They start above the beam and end below it, so that
            // the clip cuts their slanted ends flush.
            for (var x = -216; x < 220; x += 84)
                c.Fill(Curve.Poly(x, top - 4, x + 42, top - 4, x + 22, top + 58, x - 20, top + 58), _red.Mix(Tone.Dusk, .1f), _red.Mix(Tone.Dusk, .35f));
        });
        // it is as deep as it is high
        using var plank = Curve.Poly(-200, top - 30, 200, top - 30, 216, top + 5, -216, top + 5);
        c.Part(plank, _enamel, 2.4f, .4f);
        c.Inside(plank, () =>
        {
            // The stripes meet those of the beam at the front edge. At the back x is drawn in by
            // .93, close to the plank's own 200 / 216, so they narrow with depth.
            for (var x = -216; x < 220; x += 84)
                c.Fill(Curve.Poly(x * .93f + 8, top - 32, x * .93f + 47, top - 32, x + 42, top + 6, x, top + 6),
                    _red.Mix(Tone.White, .25f), _red.Mix(Tone.White, .1f));
        });
    }

    static void Beam(SKCanvas c)
    {
        // A fixed seed: grain and worn places are the same at each run, wherever the layer stands.
        var dice = new Random(4);
        using var beam = Curve.Closed("-250,-30! 250,-30! 250,30! -250,30!");
        c.Throw(beam, 3, 9);
        c.Rim(beam, Tone.Hex("5A3450"), 2.4f);
        c.Fill(beam, Tone.White, Tone.Hex("E4D8EC"));
        c.Inside(beam, () =>
        {
            for (var x = -250; x < 260; x += 84)
                c.Fill(Curve.Poly(x, -34, x + 42, -34, x + 22, 34, x - 20, 34), _red.Mix(Tone.White, .12f), _red.Mix(Tone.Dusk, .15f));
            // the grain shows through the paint, which has come off where bags and feet hit it
            for (var y = -27; y < 30; y += 5)
                c.Stroke($"-250,{y} -140,{y + dice.Next(-2, 3)} -20,{y + dice.Next(-2, 3)} 110,{y + dice.Next(-2, 3)} 250,{y}", 1.4f, Tone.Dusk.Fade(.3f));
            // The worn places lie over stripes and grain, since paint that has gone takes both
            // with it.
            for (var i = 0; i < 34; i++)
            {
                // Each third mark may lie anywhere on the face; the others sit at -28 or 28, along
                // the edges, by whether i is even. The dice are asked for a height only for those
                // thirds, so changing this test shifts all later draws.
                var (x, y, wide) = (dice.Next(-245, 240), i % 3 == 0 ? dice.Next(-26, 26) : i % 2 == 0 ? -28 : 28, 4 + dice.Next(15));
                c.Stroke($"{x},{y} {x + wide / 2},{y + dice.Next(-2, 3)} {x + wide},{y}", 3 + dice.Next(4),
                    _wood.Mix(_rust, dice.NextSingle() * .5f), .4f, .2f);
            }
            // A light upper and a dark lower edge give the flat face its thickness. They come
            // after the marks, so that these do not break them.
            c.Trace($"-250,-27! 250,-27!", Tone.White.Fade(.8f), 3);
            c.Trace($"-250,27! 250,27!", Tone.Dusk.Fade(.5f), 6);
        });
        // The bolts stand 34 to each side of the posts at -150 and 150, where the beam is held.
        foreach (var x in new[] { -184, -116, 116, 184 })
            foreach (var y in new[] { -14, 14 })
            {
                // Rust runs down from the bolt. This and the shade come first, so the bolt's head
                // covers where they begin.
                c.Stroke($"{x},{y} {x + 1},{y + 8} {x},{y + 17}", 4, _rust.Fade(.5f), .2f, .1f);
                c.Spot(x + 1, y + 2, 8, 8, Tone.Night.Fade(.5f), .5f);
                using var bolt = Geo.Disc(x, y, 5.6f);
                c.Part(bolt, _steel, 1.4f, .3f);
                c.Spot(x - 2, y - 2, 2, 2, Tone.White, .6f);
            }
    }

    /// <summary>Behind ribbed glass.</summary>
    static void Lamp(SKCanvas c, float x)
    {
        var light = Tone.Hex("FF4A58");
        // The glow comes before the hood, so that it lies around the lamp and not on its metal.
        c.Glow(x, -48, 60, light.Fade(.8f));
        using var hood = Geo.Disc(x, -48, 22);
        c.Part(hood, _steel, 2, .6f);
        using var glass = Geo.Disc(x, -48, 17);
        c.Fill(glass, Tone.Hex("FF8A7A"), Tone.Hex("D81E3E"));
        c.Inside(glass, () =>
        {
            c.Spot(x, -48, 13, 13, Tone.Hex("FFE0C0"), .2f);
            // The ribs go from -68 to -28, beyond the glass, which spans -65 to -31; the clip
            // gives them their round ends.
            for (var rib = -15; rib < 17; rib += 5) c.Trace($"{x + rib},-68! {x + rib},-28!", Tone.Hex("A8142E").Fade(.5f), 1.4f);
        });
        c.Stroke($"{x - 11},-52 {x - 7},-59 {x},-61", 3, Tone.White, .5f, .3f);
    }

    static void Sign(SKCanvas c)
    {
        using var plate = Geo.Round(new(-88, -52, 88, 52), 9);
        using var border = Geo.Round(new(-80, -44, 80, 44), 5);
        c.Throw(plate, 4, 10);
        c.Part(plate, _enamel, 2.6f, .7f);
        c.Line(border, Tone.Hex("C22A48"), 3.4f);
        // The gleam comes before the lettering, which so keeps its full colour.
        c.Inside(plate, () => c.Fill(Curve.Poly(-88, 10, -20, -52, 14, -52, -88, 40), Tone.Lilac.Fade(.5f)));
        c.Text("終点", 0, 0, TextStyle.Title.At(66), Tone.Hex("C22A48"), Align.Center);
        // The screws sit on the corners of the red border, so a change to its size must be made
        // here too.
        foreach (var (x, y) in new[] { (-80, -44), (80, -44), (-80, 44), (80, 44) })
        {
            // Each is built from three spots: a wide stain of rust, the head on it, and a glint up
            // to the left.
            c.Spot(x, y + 1, 9, 9, _rust.Fade(.75f), .3f);
            c.Spot(x, y, 4.4f, 4.4f, _steel.Shade, .8f);
            c.Spot(x - 1, y - 1, 1.6f, 1.6f, Tone.White, .6f);
        }
    }
}
