using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>The arm that lies on the table of the night desk. In pixels of its still.</summary>
static class ForearmOnTable
{
    static readonly SKColor _line = Tone.Hex("9A3C1C"), _edge = Tone.Hex("B0301C"), _skin = Tone.Hex("FFD070"), _shade = Tone.Hex("FAA844");

    /// <summary>Beside a lamp it keeps the colour of its skin, and is round.</summary>
    public static void Shade(SKCanvas c)
    {
        using var skin = Curve.Closed("770,540! 812,538 857,526 893,512 933,508! 938,497 944,489! 960,510 990,545! 988,562 "
            + "970,575 940,585 893,587 843,581 800,581 770,575!");
        c.Inside(skin, () =>
        {
            c.Wash(SKBlendMode.Multiply, new SKPoint(770, 0), new SKPoint(930, 0), Tone.White, Tone.Hex("FFE6CA"));
            c.Layer(SKBlendMode.Multiply, () => c.Trace($"820,596 850,592 893,595 940,592 976,580 998,556", Tone.Hex("F8C8A0"), 24), 5);
        });
        c.Stroke($"962,533 951,541 946,554", 2.6f, _line, .2f, .1f);
        c.Stroke($"972,560 962,567 950,568", 2.2f, _line.Fade(.8f), .3f, .1f);
    }

    /// <summary>It is flat below, and its bone makes a blunt corner. In the colours of the print, over which it is painted.</summary>
    public static void Elbow(SKCanvas c)
    {
        const string outline = "900,585! 930,592 962,593 980,589 989,579 992,566 989,550 983,541!";
        using var elbow = Curve.Closed($"{outline} 964,540 940,566");
        c.Trace($"{outline}", _edge, 5);
        c.Fill(elbow, _skin);
        c.Inside(elbow, () => c.Stroke($"890,590 930,590 966,590 986,584 994,566", 12, _shade, .6f, .2f));
    }
}
