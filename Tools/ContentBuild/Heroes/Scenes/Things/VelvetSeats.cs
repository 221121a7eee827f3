/*
 * Paints a row of five numbered chair backs and the four arm rests between them. Draw makes one
 * set of shades from the layer's colour and passes it to Seat, which works around its own 0 and
 * calls Button for the three tufts. The rests come afterwards, in the row's own coordinates, so
 * they lie over whatever seat edge they touch.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A row of a theatre, seen from behind its backs; the middle one's upper edge is at 0.</summary>
static class VelvetSeats
{
    static readonly Shades _wood = Shades.Of(Tone.Hex("A85E40"));

    public static void Draw(SKCanvas c, SceneLayer layer)
    {
        var velvet = Shades.Of(layer.Or(Tone.Hex("C02A52")));
        // Here i is place, label and seed at once. The action shares the variable with the loop,
        // so it has to run before i moves on.
        for (var i = -2; i <= 2; i++) c.Move(i * 230, 0, () => Seat(c, velvet, i));
        // A seat reaches 102 to either side at its foot, which leaves a gap of 26 centred on 115;
        // the post, 18 wide, stands in it.
        foreach (var x in new[] { -345, -115, 115, 345 })
        {
            using var rest = Geo.Round(Geo.Box(x - 17, 70, 34, 22), 9);
            c.Part($"{x - 9},84! {x + 9},84! {x + 9},500! {x - 9},500!", Shades.Of(Tone.Hex("4A2A54")), .3f);
            c.Part(rest, _wood, 2.2f, .6f);
            c.Wood(rest, _wood.Shade, x);
            c.Trace($"{x - 11},75 {x + 11},75", Tone.White.Fade(.7f), 2.4f);
        }
    }

    /// <summary>Velvet is darkest where one looks straight at it, and gleams where it turns away.</summary>
    static void Seat(SKCanvas c, Shades velvet, int number)
    {
        var gleam = velvet.Base.Mix(Tone.Hex("FF9CB4"), .6f);
        using var seat = Curve.Closed("-96,30 -60,-14 60,-14 96,30 102,500! -102,500!");
        using var cushion = Curve.Closed("-78,500! -74,66 -48,22 48,22 74,66 78,500!");
        c.Part(seat, velvet, 2.6f, .6f);
        c.Inside(seat, () =>
        {
            c.Fill(seat, velvet.Base, velvet.Shade);
            c.Layer(SKBlendMode.SrcOver, () =>
            {
                c.Stroke($"-99,150 -88,40 -56,1 0,-4 56,1 88,40 99,150", 15, gleam, .6f, .5f);
                c.Stroke($"-68,170 -62,76 -42,36 0,32 42,36 62,76 68,170", 11, gleam.Fade(.75f), .6f, .4f);
            }, 4);
            c.Fill(cushion, velvet.Shade.Fade(.5f), velvet.Line.Fade(.3f));
            // hands have brushed its pile this way and that
            var dice = new Random(number + 9);
            // The seed runs from 7 to 11, so each seat has its own strokes and keeps them from
            // build to build.
            c.Layer(SKBlendMode.Screen, () =>
            {
                for (var i = 0; i < 26; i++)
                {
                    var (x, y, lean) = (dice.Next(-86, 86), 4 + dice.Next(150), dice.Next(-16, 16));
                    c.Stroke($"{x},{y} {x + lean * .4f},{y + 12} {x + lean},{y + 26}", 5 + dice.Next(9), gleam.Fade(.34f), .5f, .1f);
                }
            }, 1.6f);
        });
        // The dark line must come first: at 5 wide it leaves 1.3 showing on either side of the
        // brass.
        c.Line(cushion, velvet.Line.Fade(.75f), 5);
        c.Line(cushion, Shades.Brass.Base, 2.4f);
        Button(c, 0, 92, velvet, gleam);
        foreach (var x in new[] { -44, 44 }) Button(c, x, 60, velvet, gleam);
        using var plate = Geo.Round(new(-15, -3, 15, 14), 3);
        c.Part(plate, Shades.Brass, 1.8f, .4f);
        c.Text($"{number + 12}", 0, 5.5f, TextStyle.Title.At(13), Tone.Ink, Align.Center);
    }

    /// <summary>It is sewn deep into the cushion, which folds around it.</summary>
    static void Button(SKCanvas c, float x, float y, Shades velvet, SKColor gleam)
    {
        c.Spot(x, y, 21, 19, velvet.Line.Fade(.75f), .2f);
        // Each fold bends, since its middle point is 60% of the way across but 50% of the way
        // down. The button then hides where the four meet.
        foreach (var (dx, dy) in new[] { (-26, -15), (26, -15), (-25, 20), (25, 20) })
            c.Stroke($"{x},{y} {x + dx * .6f},{y + dy * .5f} {x + dx},{y + dy}", 4.4f, velvet.Line.Fade(.6f), .1f, .05f);
        using var button = Geo.Disc(x, y, 6);
        c.Part(button, velvet, 1.6f, .6f);
        c.Spot(x + 1, y - 2.4f, 3, 2, gleam, .5f);
    }
}
