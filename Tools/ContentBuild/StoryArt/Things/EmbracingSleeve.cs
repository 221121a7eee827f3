/*
 * Paints a striped sleeve and then the cuff at its end over a still, at fixed points that all lie
 * 26 left of where they appear. The cuff comes second so that it covers the sleeve's lower edge.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>The arm round the boy comes over his shoulder to its hand. In pixels of its still.</summary>
static class EmbracingSleeve
{
    static readonly Shades _cloth = Shades.Of(Tone.Hex("F4D4E4")), _cuff = Shades.Of(Tone.Hex("F4541C"));

    public static void Draw(SKCanvas c) => c.Move(26, 0, () =>
    {
        using var sleeve = Curve.Closed("1000,498! 1028,496 1068,509 1101,545! 1056,562 1022,558! 1012,544 1003,534!");
        c.Part(sleeve, _cloth, 2.6f, .7f);
        c.Inside(sleeve, () =>
        {
            c.Trace($"1000,509 1032,512 1056,526 1074,554", Tone.Hex("F09020"), 4.5f);
            c.Trace($"1000,519 1026,523 1046,535 1062,560", Tone.Hex("F09020"), 4.5f);
            c.Layer(SKBlendMode.Multiply, () => c.Trace($"1000,496! 1004,516 1003,536!", Tone.Hex("B080C8"), 14), 2);
            c.Fill(Curve.Closed("1052,563! 1046,548 1034,536! 1043,550 1045,563!"), _cloth.Shade);
        });
        using var cuff = Curve.Closed("1021,556! 1054,560 1101,543! 1108,556 1107,571! 1066,587 1025,581! 1020,568");
        c.Part(cuff, _cuff, 2.6f, .2f);
        c.Inside(cuff, () =>
        {
            // Seven ribs, from 1032 to 1098. The whole-number division lifts them along the cuff's
            // rising edge: the first starts at 566, the last at 566 - 66 / 8 = 558.
            for (var x = 1032; x < 1104; x += 11) c.Trace($"{x - 1},{566 - (x - 1032) / 8} {x + 1},{576 - (x - 1032) / 8}", Tone.Hex("FFB040"), 3);
        });
    });
}
