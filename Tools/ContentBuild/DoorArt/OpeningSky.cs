using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;
using Pelso.ContentBuild.Scenery.Skyline;

namespace Pelso.ContentBuild.DoorArt;

/// <summary>The sky that opens when the rarest rank is called: above a sea of clouds, which all lead to a light where it ends.</summary>
static class OpeningSky
{
    public const int Width = 1334, Height = 750;

    /// <summary>Of the clouds right before us, in which somebody stands.</summary>
    public const int BankWidth = 1520, BankHeight = 200;

    static readonly SKPoint Light = new(Width / 2f, Height / 2f);

    /// <summary>
    /// Rows of clouds, from the horizon on: how far below the light they lie, how large they are, how much higher they rise at the sides, and their
    /// tones from the shade on.
    /// </summary>
    static readonly (float Below, float Size, float Rise, SKColor[] Tones)[] _rows =
    [
        (8, 14, 6, [Tone.Hex("E88A78"), Tone.Hex("F8A878"), Tone.Hex("FFCE86"), Tone.Hex("FFF4C8")]),
        (30, 34, 22, [Tone.Hex("B45C94"), Tone.Hex("D8708C"), Tone.Hex("FFA678"), Tone.Hex("FFE2A0")]),
        (80, 78, 60, [Tone.Hex("6E3E98"), Tone.Hex("8E4A9A"), Tone.Hex("DC7488"), Tone.Hex("FFC48E")]),
        (158, 150, 110, [Tone.Hex("3E2C86"), Tone.Hex("54348E"), Tone.Hex("9A4E98"), Tone.Hex("F49A8C")]),
        (280, 230, 130, [Tone.Hex("221C60"), Tone.Hex("30267A"), Tone.Hex("5A3A92"), Tone.Hex("B868A0")]),
    ];

    public static void Paint(SKCanvas c)
    {
        c.Wash(SKBlendMode.SrcOver, Light, 800, Tone.Hex("FFF6D0"), Tone.Hex("FFC868"), Tone.Hex("EC7A66"), Tone.Hex("8E3E90"), Tone.Hex("3A2A86"),
            Tone.Hex("1A1650"));
        var dice = new Random(8);
        for (var i = 0; i < 60; i++) c.Spot(dice.Next(Width), dice.Next(Height / 2), 2, 2, Tone.Hex("FFF0D0").Fade(.7f), .5f);
        foreach (var (below, size, rise, tones) in _rows)
        {
            new Cumulus(tones, new(.1f, -.8f, .3f)) { Grain = MathF.Max(1, size / 70), Ends = 0 }.Draw(c, dice, [.. Heads(dice, below, size, rise)]);
            var foot = Light.Y + below + size;
            c.Wash(SKBlendMode.SrcOver, new SKPoint(0, foot), new SKPoint(0, foot + size * .45f), tones[0].Fade(0), tones[0]);
        }
    }

    public static void Bank(SKCanvas c)
    {
        var dice = new Random(3);
        new Cumulus(_rows[3].Tones, new(.1f, -.8f, .3f)) { Grain = 1.5f, Ends = 0 }.Draw(c, dice,
            [.. Enumerable.Range(0, 15).Select(i => (i * 110f, 170 - 36 * dice.NextSingle(), 62 + 20 * dice.NextSingle()))]);
        c.Wash(SKBlendMode.SrcATop, new SKPoint(0, 90), new SKPoint(0, BankHeight), _rows[3].Tones[2].Fade(0), _rows[3].Tones[2].Fade(.85f));
    }

    /// <summary>Broad banks side by side, each highest in its middle.</summary>
    static IEnumerable<(float X, float Y, float Radius)> Heads(Random dice, float below, float size, float rise)
    {
        for (var bank = -size * .5f; bank < Width + size; bank += size * 1.8f)
        {
            var (x, aside) = (bank + size * (dice.NextSingle() - .5f), MathF.Abs(bank - Light.X) / Light.X);
            var foot = Light.Y + below + 1.4f * size - rise * aside * aside;
            for (var i = -2; i <= 2; i++)
                yield return (x + i * size * .5f, foot - size * .12f * (4 - i * i) * dice.NextSingle(), size * (.62f - .08f * i * i));
        }
    }
}
