/*
 * Paints a fire extinguisher from back to front round the middle of its foot, and Draw then sets
 * it into the picture at reduced size. Bracket must come before the tank, which covers its middle.
 * What is painted through Inside keeps to the tank's outline, while hose, nozzle and strap come
 * later because they lie in front.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>It hangs beside the door to the roof, as in every office.</summary>
static class Extinguisher
{
    static readonly Shades _red = Shades.Of(Tone.Hex("9A4468")), _steel = Shades.Of(Tone.Hex("A8B0D4")), _rubber = Shades.Of(Tone.Hex("3A3458"));

    public static void Draw(SKCanvas c) => c.Move(1256, 640, () => Hanging(c), .86f);

    /// <summary>The middle of its foot is at 0.</summary>
    static void Hanging(SKCanvas c)
    {
        using var tank = Curve.Closed("-40,-6! -42,-150 -34,-180 -14,-194! 14,-194! 34,-180 42,-150 40,-6! 30,2 -30,2");
        c.Throw(tank, 16, 12, Tone.Hex("6A50A0").Fade(.7f), 7);
        Bracket(c);
        c.Part($"-12,-212! 12,-212! 12,-190! -12,-190!", Shades.Brass, .5f);
        c.Part($"-30,-232! 26,-240! 30,-230! 12,-214! -26,-220!", _rubber, .5f);
        c.Part(tank, _red, 3, .4f);
        c.Inside(tank, () =>
        {
            // The light colour is the third of six, which puts the gleam left of the middle and
            // makes the cylinder look lit from the left.
            c.Fill(tank, new SKPoint(-42, 0), new SKPoint(42, 0), _red.Shade, _red.Base, _red.Light, _red.Base, _red.Shade, _red.Line);
            c.Stroke($"-16,-172 -21,-120 -20,-14", 8, Tone.White.Fade(.8f), .4f, .2f);
            // Ends at 46, past the tank's side at 42, so the clip cuts it and it seems to go on
            // round the cylinder.
            using var label = Geo.Round(new(-34, -128, 46, -52), 3);
            c.Fill(label, new SKPoint(-34, 0), new SKPoint(46, 0), Tone.Hex("E4D8EC"), Tone.Hex("D8CCE8"), Tone.Hex("A898CC"));
            c.Text("消火器", 2, -104, TextStyle.Title.At(22), _red.Shade, Align.Center);
            foreach (var y in new[] { -82, -74, -66 }) c.Trace($"-24,{y}! 30,{y}!", Tone.Dusk.Fade(.6f), 2);
            c.Fill(Geo.Round(new(-50, -14, 50, 6), 0), _rubber.Line.Fade(.6f));
        });
        c.Cord($"12,-204 40,-206 56,-176 54,-110 50,-60", _rubber, 12, 7);
        c.Part($"44,-64! 56,-64! 62,-22! 40,-22!", _rubber, .5f);
        using var strap = Curve.Closed("-44,-154! 0,-148 44,-154! 44,-142! 0,-136 -44,-142!");
        c.Part(strap, _steel, 2, .5f);
        // nobody has pulled its pin yet
        c.Line(Geo.Disc(-22, -204, 8), Shades.Brass.Base, 3.4f);
    }

    /// <summary>Screwed to the wall, it carries the foot and holds the neck.</summary>
    static void Bracket(SKCanvas c)
    {
        using var plate = Geo.Round(new(-17, -262, 17, 34), 5);
        using var shelf = Geo.Round(new(-50, 0, 50, 14), 4);
        c.Throw(plate);
        c.Part(plate, _steel, 2.4f, .5f);
        // Above the tank's top at -194 and below the shelf's edge at 14, so neither screw is
        // hidden.
        foreach (var y in new[] { -252, 25 }) c.Spot(0, y, 4, 4, _steel.Line, .8f);
        c.Part(shelf, _steel, 2.4f, .5f);
    }
}
