using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>As high as its captain's belt when it stands on the ground: sea-worn iron, edged with gold, and the stone along its ridge.</summary>
sealed class SeaAnchor(HeroLook look, Suit suit) : WeaponCraft(look, suit)
{
    static readonly Shades _iron = Shades.Of(Tone.Hex("5A5C7C")) with { Shade = Tone.Hex("34335A"), Light = Tone.Hex("A9B4D2") };
    static readonly SKColor _rust = Tone.Hex("B4562E");

    /// <summary>Where the paint has chipped off along the rim, with the turn and size of each chip.</summary>
    static readonly (float X, float Y, float Turn, float Size)[] _chips =
        [(-66, 368, 20, 1), (-46, 380, 50, .6f), (62, 316, 200, .9f), (-112, 252, 110, 1), (124, 300, 310, .8f), (112, 254, 60, .7f)];

    public void Draw(SKCanvas c) => c.Move(0, 36, () =>
    {
        Rod(c, -70, 336, 15, Shades.Of(Tone.Hex("6A6488")));
        Rope(c, 110, 196);
        Cast(c, new Ribbon(Curve.Points($"-140,226 -104,316 0,360 104,316 140,226"), Ribbon.Widths(22, 30, 42, 30, 22)).Outline);
        Inlay(c, new Ribbon(Curve.Points($"-134,240 -100,314 0,356 100,314 134,240"), Ribbon.Widths(1, 7, 11, 7, 1)).Outline);
        foreach (var side in new[] { -1, 1 })
        {
            Cast(c, Curve.Closed($"{side * 186},262! {side * 150},150! {side * 100},235! {side * 126},232"));
            Inlay(c, Curve.Closed($"{side * 160},236! {side * 146},184! {side * 116},220!"));
        }
        Emblem(c, 346, 30);
        Ring(c, -84, 15, 9);
    });

    /// <summary>Wound round the shaft between two rings of brass.</summary>
    void Rope(SKCanvas c, float from, float to)
    {
        const float thick = 9;
        var hemp = Shades.Of(Tone.Hex("E6C48A"));
        for (var y = from + thick; y < to; y += thick)
            c.Part($"-18,{y + 3} -16,{y - 2} 14,{y - 8} 18,{y - 5} 17,{y} -14,{y + 7}", hemp, .3f);
        foreach (var y in new[] { from, to, to + 46 }) Forge(c, $"-20,{y - 6}! 0,{y - 3} 20,{y - 6}! 20,{y + 6}! 0,{y + 9} -20,{y + 6}!");
    }

    void Cast(SKCanvas c, SKPath shape)
    {
        c.Soft(shape, Stone.Base.Fade(.5f), 9);
        Side(c, shape, _iron, 10);
        c.Fill(shape, _iron.Base);
        // a ridge runs along the middle, and only what lies above it meets the light
        c.Crescent(shape, new(0, 34), _iron.Base.Mix(_iron.Light, .4f));
        c.Crescent(shape, new(0, -26), _iron.Shade);
        c.Strewn(shape, 38, (at, chance) =>
        {
            using var pit = Curve.Oval(at.X, at.Y, 2.4f + 3 * chance, 2 + 2 * chance);
            c.Hollow(pit, new(-1, -1.2f), _iron with { Base = _iron.Shade, Light = _iron.Base.Mix(_iron.Light, .5f) });
        });
        c.Inside(shape, () =>
        {
            foreach (var (x, y, turn, size) in _chips)
                c.Move(x, y, () =>
                {
                    using var chip = Curve.Closed($"-14,-3! -6,-7! 2,-5! 9,-8! 14,0! 5,4! 0,8! -8,5!");
                    c.Fill(chip, _rust.Mix(_iron.Line, .35f));
                    c.Crescent(chip, new(-2, -2), _rust);
                }, size, turn);
            c.Line(shape, Metal.Line, 14);
            c.Line(shape, Metal.Base, 9);
        });
        c.Crescent(shape, new(0, 4), Metal.Light);
        shape.Dispose();
    }

    void Inlay(SKCanvas c, SKPath shape)
    {
        c.Line(shape, _iron.Line, 5);
        c.Fill(shape, Stone.Base);
        // cut to a ridge, of which one side meets the light
        c.Crescent(shape, new(0, 9), Stone.Base.Mix(Suit.Glow, .75f));
        c.Crescent(shape, new(0, -8), Stone.Shade);
        shape.Dispose();
    }
}
