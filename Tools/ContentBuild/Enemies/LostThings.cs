/*
 * Draws four small things for the counter, each round the point 0,0 and slightly tilted, so that
 * the caller decides where it lies and how large it is. What is drawn later covers what came
 * before, and the pieces count on that to hide their ends. Label comes last in each, inside the
 * same turn, and so tilts with its thing.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Enemies;

/// <summary>What lay at the counter before a silence put it on, and lies there again when that one is broken: whole, clean, and with its label.</summary>
static class LostThings
{
    static readonly SKColor Line = Tone.Hex("241338"), Wood = Tone.Hex("D98A45"), Paper = Tone.Hex("FFF6E4"), Brass = Tone.Hex("F2C25C");

    public static void Umbrella(SKCanvas c) => c.Move(0, 0, () =>
    {
        // The stick is drawn whole, from -96 to 108, and the cloth then covers it from about -84
        // to 56, which leaves the tip and the handle to be seen.
        c.Cord($"0,-96 0,70 4,98 22,108 40,96 40,78", new(Wood, Wood, Wood, Line), 20, 11);
        using var cloth = Curve.Closed($"-5,-84! 5,-84! 27,30 20,56! 0,48 -20,56! -27,30");
        c.Part(cloth, Shades.Of(Tone.Hex("8A5BE0")), 4, .8f);
        c.Trace($"2,-70 10,0 9,48", Line.Fade(.5f), 3);
        c.Trace($"-2,-70 -10,0 -10,48", Line.Fade(.35f), 3);
        c.Trace($"-25,14! 25,8!", Tone.Hex("FFD0F0"), 9);
        Label(c, 26, 12);
    }, turn: 24);

    public static void Letter(SKCanvas c) => c.Move(0, 0, () =>
    {
        using var sheet = Geo.Round(Geo.Box(-78, -50, 156, 100), 7);
        c.Part(sheet, Shades.Of(Paper), 4, .5f);
        c.Trace($"-72,46! -14,-4!", Line.Fade(.25f), 3.5f);
        c.Trace($"72,46! 14,-4!", Line.Fade(.25f), 3.5f);
        // Has to follow the two folds, as it hides their inner ends at 14,-4 and -14,-4. The heart
        // in turn covers its point at 0,17.
        using var flap = Curve.Closed($"-76,-48! 76,-48! 8,14 0,17 -8,14");
        c.Part(flap, Shades.Of(Paper.Mix(Tone.White, .6f)), 3, .4f);
        using var heart = Curve.Closed($"0,32! -22,10 -18,-6 -5,-6 0,3! 5,-6 18,-6 22,10");
        c.Part(heart, Shades.Of(Tone.Hex("F0406E")), 3, .4f);
        Label(c, 58, 30);
    }, turn: -9);

    public static void Suitcase(SKCanvas c) => c.Move(0, 0, () =>
    {
        // The ends of the handle reach down to -46, past the top of the body at -50, so the body
        // drawn next hides them.
        c.Cord($"-24,-46 -22,-70 0,-76 22,-70 24,-46", Shades.Of(Tone.Hex("7A3A22")), 19, 10);
        using var body = Geo.Round(Geo.Box(-82, -50, 164, 112), 14);
        c.Part(body, Shades.Of(Tone.Hex("C9683C")), 4, .9f);
        foreach (var x in new[] { -50f, 34 })
        {
            // Begins 2 above the body and ends 1 below it, so that it seems to go round the
            // suitcase.
            using var strap = Geo.Round(Geo.Box(x, -52, 17, 115), 2);
            c.Part(strap, Shades.Of(Tone.Hex("7A3A22")), 2.4f, .3f);
            using var buckle = Geo.Round(Geo.Box(x - 3, -18, 23, 17), 4);
            // The dark line of 9 under the brass one of 5 leaves a border of 2 on both sides.
            c.Line(buckle, Line, 9);
            c.Line(buckle, Brass, 5);
        }
        Label(c, 62, -30);
    }, turn: 6);

    public static void Receiver(SKCanvas c) => c.Move(0, 0, () =>
    {
        // The cord goes first, so that the grip and the cup lie over its upper end.
        c.Cord($"-70,34 -92,62 -62,80 -50,58 -74,56 -58,96 -28,92 -26,68 -48,76 -22,110 12,100", Shades.Of(Tone.Hex("1F8F7E")), 13, 7);
        using var grip = Curve.Closed($"-90,18! -96,-14 -72,-46 0,-62 72,-46 96,-14 90,18! 50,20! 44,-10 0,-22 -44,-10 -50,20!");
        c.Part(grip, Shades.Of(Tone.Hex("2FB598")), 4, .9f);
        foreach (var x in new[] { -70f, 70 })
        {
            // Each cup is 52 wide and so reaches 26 to either side of its x.
            using var cup = Geo.Round(Geo.Box(x - 26, 10, 52, 22), 9);
            c.Part(cup, Shades.Of(Tone.Hex("1C5F68")), 3, .4f);
        }
        Label(c, 58, 34);
    }, turn: -12);

    /// <summary>Its number has been found: somebody will come for it.</summary>
    static void Label(SKCanvas c, float x, float y) => c.Move(x, y, () =>
    {
        // The string starts at the point given to Label and ends at 12,12, the first corner of the
        // tag.
        c.Trace($"0,0 12,12", Line, 4);
        using var tag = Curve.Closed($"12,12! 30,8! 62,30! 50,56! 14,34!");
        c.Part(tag, Shades.Of(Tone.Hex("FFE27A")), 3, .3f);
        c.Trace($"30,24! 47,36!", Line.Fade(.7f), 4);
        c.Trace($"25,32! 38,41!", Line.Fade(.7f), 4);
    });
}
