using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;
using Pelso.ContentBuild.Scenery.Skyline;

namespace Pelso.ContentBuild.DoorArt;

/// <summary>The gold moon that stands round the head of a drawn hero like a halo, over a bank of clouds.</summary>
static class NightMoon
{
    public const int Width = 1000, Height = 562;

    const float Radius = 168;

    static readonly SKPoint Middle = new(556, 258);

    /// <summary>Rows of clouds from the far one on: where they lie, how large they are, and their tones from the shade on.</summary>
    static readonly (float Y, float Size, SKColor[] Tones)[] _rows =
    [
        (470, 46, [Tone.Hex("5A2E92"), Tone.Hex("7A3E9E"), Tone.Hex("C06A9A"), Tone.Hex("FFC890")]),
        (548, 84, [Tone.Hex("2C1C6C"), Tone.Hex("3C2680"), Tone.Hex("6A3C9A"), Tone.Hex("C878A4")]),
    ];

    public static void Paint(SKCanvas c)
    {
        c.Wash(SKBlendMode.SrcOver, Middle, Radius * 2.5f, Tone.Hex("FFC870").Fade(.9f), Tone.Hex("FFA868").Fade(.7f), Tone.Hex("D8689A").Fade(.34f),
            Tone.Hex("8A48C0").Fade(.12f), Tone.Hex("6A3AB0").Fade(0));
        using var disc = Geo.Disc(Middle.X, Middle.Y, Radius);
        c.Fill(disc, Middle - new SKPoint(0, Radius), Middle + new SKPoint(0, Radius), Tone.Hex("FFEEB0"), Tone.Hex("FFD068"), Tone.Hex("FF9C4A"));
        c.Inside(disc, () =>
        {
            foreach (var (x, y, size) in new[] { (-92f, -84f, 30f), (-122, -20, 18), (96, -70, 58), (44, -122, 16), (128, 22, 22), (-60, 84, 40) })
                c.Spot(Middle.X + x, Middle.Y + y, size, size * .8f, Tone.Hex("E88838").Fade(.36f), .8f);
        });
        var dice = new Random(4);
        foreach (var (y, size, tones) in _rows)
            new Cumulus(tones, new(.1f, -.8f, .3f)) { Ends = 0 }.Draw(c, dice, [.. Heads(dice, y, size)]);
    }

    static IEnumerable<(float X, float Y, float Radius)> Heads(Random dice, float y, float size)
    {
        for (var x = -size; x < Width + size; x += size * .8f)
            yield return (x, y + size * (.5f + .5f * dice.NextSingle()), size * (.6f + .4f * dice.NextSingle()));
    }
}
