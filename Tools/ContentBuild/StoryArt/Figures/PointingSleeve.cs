/*
 * Paints a whole sleeve anew, in layers that depend on their order. Draw fills the outline, adds
 * shade, stripes, rim light and folds within it, then traces the long edges, and ends with the
 * white patch and the piping at the seam.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>The sleeve of an arm that points far out is drawn smooth, and its stripes run from the seam to the cuff. In pixels of its still.</summary>
static class PointingSleeve
{
    static readonly SKColor _line = Tone.Hex("1A1030"), _light = Tone.Hex("FF9C54");

    public static void Draw(SKCanvas c)
    {
        using var sleeve = Curve.Closed("984,461! 1014,472 1058,487 1114,501! 1122,530 1131,565! 1113,577 1100,592 1082,604 1062,610 1030,606 990,602 "
            + "950,598! 942,590! 962,570 978,549 993,532! 988,495");
        c.Fill(sleeve, new SKPoint(984, 0), new SKPoint(1130, 0), Tone.Hex("5A9AB4"), Tone.Hex("6EA4B0"));
        c.Inside(sleeve, () =>
        {
            // The second, darker band lies within the lower part of this one, so the shade deepens
            // in two steps towards the underside.
            c.Fill("950,566! 1000,556 1040,557 1078,562 1106,552 1134,540! 1140,620! 940,620!", Tone.Hex("2E3149"));
            c.Fill("940,592! 990,588 1040,596 1076,592 1100,586! 1100,620! 940,620!", Tone.Hex("26284A"));
            c.Fill("1000,480! 1024,492 1040,508! 1018,502 1003,492", Tone.Hex("7AB8CC").Fade(.7f));
            // The second stripe is 17 lower, and its start moves left by .6 of that, from 986 to
            // 975.8, because the seam slants that way. Both begin left of the seam and are cut
            // there by Inside.
            foreach (var down in new[] { 0, 17 })
                c.Trace($"{986 - down * .6f},{522 + down} 1030,{533 + down} 1076,{534 + down} 1128,{521 + down}", Tone.Hex("FFC800"), 7);
            c.Trace($"984,463! 1014,474 1058,489 1116,503!", _light, 5);
            // it folds at the elbow
            c.Stroke($"1050,482 1060,500 1057,524", 5.5f, Tone.Hex("37708C"), .6f, .1f);
            c.Stroke($"1066,487 1076,500 1079,514", 4.5f, Tone.Hex("37708C"), .6f, .1f);
        });
        // Only the upper and lower edges are traced; the end at the cuff gets no line here.
        c.Trace($"984,461! 1014,472 1058,487 1114,501!", _line, 3.2f);
        c.Trace($"1131,565! 1113,577 1100,592 1082,604 1062,609 1030,605 990,601 950,597!", _line, 3.2f);
        using var white = Curve.Closed("987,518! 994,532! 976,552! 968,552 970,541 979,534 982,526");
        c.Fill(white, Tone.Hex("F4ECF0"));
        // One path is traced twice, dark at 7 and then yellow at 4, which leaves a dark rim of 1.5
        // on either side. In the other order the yellow would vanish.
        foreach (var (piping, wide) in new[] { (Tone.Hex("5A2030"), 7), (Tone.Hex("FFD040"), 4) })
            c.Trace($"981,463! 987,495 993,532! 978,549 962,570 944,589!", piping, wide);
    }
}
