using System.Numerics;
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;
using Pelso.ContentBuild.Scenery.Skyline;

namespace Pelso.ContentBuild.DoorArt;

/// <summary>The sky that opens when the rarest rank is called: above a sea of clouds, which all lead to a light where it ends.</summary>
static class OpeningSky
{
    public const int Width = 1334, Height = 750;

    static readonly SKPoint Light = new(Width / 2f, Height / 2f);

    /// <summary>
    /// Rows of clouds, from the horizon on: how far below the light they lie, how large they are, how much higher they rise at the sides, and their
    /// tones from the shade on.
    /// </summary>
    static readonly (float Below, float Size, float Rise, SKColor[] Tones)[] _rows =
    [
        (26, 13, 30, [Tone.Hex("D8708C"), Tone.Hex("F49A78"), Tone.Hex("FFCE86"), Tone.Hex("FFF4C8")]),
        (66, 24, 90, [Tone.Hex("A04E98"), Tone.Hex("D66C8C"), Tone.Hex("FFA678"), Tone.Hex("FFE2A0")]),
        (134, 42, 190, [Tone.Hex("4C2E8C"), Tone.Hex("7A3E94"), Tone.Hex("CC6486"), Tone.Hex("FFBC88")]),
        (236, 68, 250, [Tone.Hex("241C62"), Tone.Hex("3C2880"), Tone.Hex("703C92"), Tone.Hex("E07E88")]),
        (370, 104, 250, [Tone.Hex("13103A"), Tone.Hex("1E1852"), Tone.Hex("34286E"), Tone.Hex("80488E")]),
    ];

    public static void Paint(SKCanvas c)
    {
        c.Wash(SKBlendMode.SrcOver, Light, 800, Tone.Hex("FFF6D0"), Tone.Hex("FFC868"), Tone.Hex("EC7A66"), Tone.Hex("8E3E90"), Tone.Hex("3A2A86"),
            Tone.Hex("1A1650"));
        var dice = new Random(8);
        for (var i = 0; i < 60; i++) c.Spot(dice.Next(Width), dice.Next(Height / 2), 2, 2, Tone.Hex("FFF0D0").Fade(.7f), .5f);
        foreach (var (below, size, rise, tones) in _rows)
        {
            using var sea = Geo.Round(new(0, Light.Y + below + size, Width, Height), 0);
            c.Fill(sea, tones[0]);
            for (var x = -size; x < Width + size; x += size * 2.2f) Heap(c, dice, x + dice.NextSingle() * size, below, size, rise, tones);
        }
    }

    static void Heap(SKCanvas c, Random dice, float x, float below, float size, float rise, SKColor[] tones)
    {
        var aside = MathF.Abs(x - Light.X) / Light.X;
        var top = size + rise * aside * aside * (.7f + .6f * dice.NextSingle());
        var foot = Light.Y + below + size;
        List<(float, float, float)> heads = [];
        for (var t = -1f; t <= 1; t += .2f)
        {
            var head = size * (.42f - .14f * t * t + .2f * dice.NextSingle());
            for (var up = top * (1 - t * t) * (.6f + .4f * dice.NextSingle()); up > -head; up -= head * 1.1f) heads.Add((x + t * size * 1.9f, foot - up, head));
        }
        var way = Vector2.Normalize(new(Light.X - x, Light.Y - 40 - foot + top));
        new Cumulus(tones, new(way * .9f, .16f)) { Grain = 1.4f, Ends = 0 }.Draw(c, dice, [.. heads]);
    }
}
