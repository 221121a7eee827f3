using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>Of the arm round the boy one sees, beside his shoulder, where it comes to its hand. In pixels of its still.</summary>
static class EmbracingSleeve
{
    static readonly Shades _cloth = Shades.Of(Tone.Hex("F4D4E4")), _cuff = Shades.Of(Tone.Hex("F4541C"));

    public static void Draw(SKCanvas c)
    {
        using var sleeve = Curve.Closed("1004,536! 1012,523 1032,517 1058,526 1084,547! 1066,575! 1057,574! 1046,559 1028,544");
        c.Part(sleeve, _cloth, 2.6f, .7f);
        c.Inside(sleeve, () => c.Trace($"1014,531 1036,530 1056,541 1074,561", Tone.Hex("F09020"), 4.5f));
        using var cuff = Curve.Closed("1083,545! 1092,554 1098,567! 1095,586 1088,603! 1078,587 1061,574! 1069,559");
        c.Part(cuff, _cuff, 2.6f, .2f);
        c.Inside(cuff, () =>
        {
            foreach (var (x, y) in new[] { (1076, 560), (1083, 566), (1089, 574), (1094, 584) })
                c.Trace($"{x + 5},{y - 6} {x - 6},{y + 12}", Tone.Hex("FFB040"), 3);
        });
    }
}
