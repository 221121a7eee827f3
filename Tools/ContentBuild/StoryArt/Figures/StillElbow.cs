/*
 * Mends the elbows of four sleeves, each method with fixed coordinates and colours for one figure.
 * The methods share nothing and can be called in any order, but within each the cloth is filled
 * before the fold or outline is drawn on it. Blue and Navy build the cloth and its line from the
 * same edge string.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>Elbows, round which a sleeve is whole. In pixels of their stills.</summary>
static class StillElbow
{
    /// <summary>Light from the stage ends at the fold, and the blossom on it is whole.</summary>
    public static void Flowered(SKCanvas c)
    {
        // This lilac patch goes down first, so that the petal line and the dark fold below cross
        // it.
        c.Fill("1141,509! 1152,509 1163,510! 1156,522 1152,530! 1143,526 1139,514!", Tone.Hex("D0B0D9"));
        using var shade = Curve.Closed("1168,500! 1163,511 1156,521 1150,528 1147,537 1147,549! 1158,552 1170,556! 1174,540 1172,516!");
        c.Fill(shade, new SKPoint(0, 508), new SKPoint(0, 550), Tone.Hex("A370CC"), Tone.Hex("9C67C5"));
        c.Trace($"1127,497! 1135,505 1142,514 1141,526", Tone.Hex("D6438E"), 1.4f);
        c.Stroke($"1139,519 1147,528 1154,537 1161,544", 3, Tone.Hex("5A2078"), .3f, .05f);
    }

    public static void Lilac(SKCanvas c)
    {
        using var cloth = Curve.Closed("833,498! 844,504.5 855,506.5 866,504 877,497.5 888,490! 890,493! 876,504 866,512 861,520! 850,514 834,502!");
        c.Fill(cloth, new SKPoint(842, 0), new SKPoint(868, 0), Tone.Hex("C684EE"), Tone.Hex("8440A8"));
        // The line starts before the patch, at x 824, and ends beyond it, at 896, while the cloth
        // spans only 833 to 890. That lets it run over into the line of the sleeve on both sides.
        c.Trace($"824,491.5! 833,498 844,504.5 855,506.5 866,504 877,497.5 888,490 896,484.5!", Tone.Hex("562058"), 2.8f);
    }

    public static void Blue(SKCanvas c)
    {
        // Change the outer edge only here, as fill and line both read it. The points after it in
        // cloth only close the patch on the inner side.
        const string edge = "1236,497! 1247,505 1258,516 1267,533 1271,552 1272,574 1270,598 1271,626 1274,654 1281,668 1291,683!";
        using var cloth = Curve.Closed($"{edge} 1280,676! 1264,640 1256,600 1254,540 1246,512!");
        c.Fill(cloth, Tone.Hex("130A64"));
        // of a star beside it only a splinter would show
        c.Fill("1143,515.5! 1148,515.5! 1150,520.5! 1143,520.5!", Tone.Hex("35169F"));
        c.Trace($"{edge}", Tone.Hex("070638"), 2.8f);
    }

    public static void Navy(SKCanvas c)
    {
        const string edge = "721,502! 724,508 724.5,513 722.5,521 718,530 711.5,539 703,548!";
        using var cloth = Curve.Closed($"{edge} 698,546! 706,530 712,510!");
        c.Fill(cloth, Tone.Hex("343FAB"));
        c.Trace($"{edge}", Tone.Hex("1A1A5C"), 2.2f);
    }
}
