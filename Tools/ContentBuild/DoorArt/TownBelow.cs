using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;
using static Pelso.Engine.Drawing.Geo;

namespace Pelso.ContentBuild.DoorArt;

/// <summary>Roofs of the town that rise out of the clouds behind the door, with the sun beyond them.</summary>
static class TownBelow
{
    public const int Width = 600, Height = 300;

    static readonly SKColor Sun = Tone.Hex("FFE2A0"), Window = Tone.Hex("FFD25A");

    /// <summary>From far to near: how large the houses are, how high the eaves lie, and the colours of roofs and walls.</summary>
    static readonly (float Size, float Eaves, SKColor Roof, SKColor Wall)[] _rows =
    [
        (38, 96, Tone.Hex("D06A7C"), Tone.Hex("EE9A84")), (58, 140, Tone.Hex("8E4488"), Tone.Hex("BC6288")), (86, 200, Tone.Hex("4A2A7A"), Tone.Hex("6E3C88")),
    ];

    public static void Paint(SKCanvas c)
    {
        var dice = new Random(4);
        foreach (var (size, eaves, roof, wall) in _rows)
        {
            for (var x = -size * .4f; x < Width; x += size * (.9f + .7f * dice.NextSingle()))
                House(c, x, eaves + size * .7f * (dice.NextSingle() - .5f), size * (.8f + .4f * dice.NextSingle()), roof, wall);
            // mist lies between the rows
            c.Wash(SKBlendMode.SrcATop, new SKPoint(0, eaves), new SKPoint(0, eaves + size * .8f), wall.Mix(Sun, .3f).Fade(0), wall.Mix(Sun, .3f).Fade(.8f));
        }
    }

    static void House(SKCanvas c, float x, float eaves, float size, SKColor roof, SKColor wall)
    {
        var (ridge, middle) = (eaves - size * .52f, x + size / 2);
        using var chimney = Round(Box(x + size * .68f, ridge + size * .04f, size * .12f, size * .4f), 1);
        using var body = Round(Box(x + size * .08f, eaves - 2, size * .84f, Height), 0);
        using var gable = Poly(2, P(middle, ridge), P(x + size, eaves), P(x, eaves));
        c.Fill(chimney, roof);
        c.Fill(body, wall, roof);
        c.Fill(gable, roof.Mix(Sun, .16f), roof);
        // the slope that faces the sun
        var toSun = x + size / 2 < Width / 2f ? x + size : x;
        using var lit = Poly(1, P(middle, ridge), P(toSun, eaves), P(toSun, eaves + size * .05f), P(middle, ridge + size * .07f));
        c.Fill(lit, Sun);
        foreach (var side in new[] { .24f, .56f })
        {
            using var pane = Round(Box(x + size * side, eaves + size * .12f, size * .2f, size * .24f), 1.5f);
            c.Fill(pane, Window);
        }
    }
}
