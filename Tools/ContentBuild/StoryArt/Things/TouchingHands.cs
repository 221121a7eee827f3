using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>Hands that lie on each other throw their shade on the lower one, or they would look like one. In pixels of their stills.</summary>
static class TouchingHands
{
    public static void Cup(SKCanvas c)
    {
        using var lower = Curve.Closed("940,626! 955,623 968,629 990,632 1018,637! 1011,646 1007,657 1008,666 1015,670 1013,683 1020,690 1032,689 1034,702! "
            + "1022,703 1012,694 998,690! 1008,698 1012,708 1006,712 990,706 970,700 950,702 930,701 922,697! 921,690 905,682 888,672! 892,664 915,662 "
            + "940,666 962,675 972,674 974,666! 966,655 952,643");
        Shade(c, lower, $"1016,634 1006,645 1002,657 1004,668 1010,674 1009,684 1018,692 1030,692", 17);
        Shade(c, lower, $"943,630 960,647 974,660 977,670 968,678 945,670 915,667 890,670", 13);
        // it bends away from us round the cup
        c.Inside(lower, () => c.Layer(SKBlendMode.Multiply, () =>
            c.Fill(lower, new SKPoint(945, 640), new SKPoint(1030, 650), Tone.White, Tone.Hex("F4C4BC"))));
    }

    public static void Heart(SKCanvas c)
    {
        using var lower = Curve.Closed("560,662! 566,653 574,648! 598,659 618,668! 604,671 602,676 604,681 619,686 651,696 673,713 722,731! 718,743 700,742 "
            + "660,736 630,738 608,730 576,722! 586,712! 576,688");
        Shade(c, lower, $"576,648 598,660 612,668 600,671 599,679 619,688 651,698 673,715 690,722", 15);
    }

    static void Shade(SKCanvas c, SKPath lower, FormattableString edge, float width) =>
        c.Inside(lower, () => c.Layer(SKBlendMode.Multiply, () => c.Trace(edge, Tone.Hex("C0667C"), width), 2.5f));
}
