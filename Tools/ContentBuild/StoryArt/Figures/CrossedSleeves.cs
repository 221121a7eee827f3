/*
 * Paints two striped sleeves over a still and then the seam above each. Draw passes Sleeve the
 * outline, the top edge, the region in shade and the stripes as point lists in absolute pixels,
 * and Sleeve builds the outline once and paints the rest within it. The seams follow both sleeves,
 * so they stay on top of the cloth.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>Forearms that come towards us from the elbow: their stripes would break off at each joint. In pixels of their still.</summary>
static class CrossedSleeves
{
    static readonly SKColor _seam = Tone.Hex("BA4A1D"), _shade = Tone.Hex("A868C8"), _line = Tone.Hex("4C1058"), _stripe = Tone.Hex("F09020");

    public static void Draw(SKCanvas c)
    {
        Sleeve(c, "437,704! 470,692 500,680 516,673! 524,695 537,717 552,736! 538,752! 384,752! 398,724 414,708",
            "517,679! 495,687 470,699 447,707 425,714 410,730 400,752",
            "430,752! 462,738 500,722 545,712! 556,735! 541,752!", "424,738 460,722 495,706 523,692", "446,752 478,738 510,723 535,710");
        Sleeve(c, "787,655! 820,665 856,676 888,685! 912,692 926,714 936,752! 779,752! 793,731 803,708 807,688! 797,676",
            "804,687! 830,694 856,702 882,705 900,711 918,728 926,752",
            "790,729! 830,724 872,738 900,752! 776,752!", "801,704 830,713 866,726 900,744", "794,723 822,731 850,741 872,752");
        // the yoke ends in a seam above them
        c.Trace($"436,700! 462,692 487,684 514,672", _seam, 6.5f);
        c.Trace($"790,653! 850,671 892,685", _seam, 6.5f);
    }

    static void Sleeve(SKCanvas c, string outline, string top, string below, params string[] stripes)
    {
        using var sleeve = Curve.Closed(outline);
        c.Fill(sleeve, Tone.Hex("ECC6DA"), Tone.Hex("E6B2CA"));
        c.Inside(sleeve, () =>
        {
            // The shade goes down before the stripes, which so keep their own colour where they
            // cross it. The dark edge comes last and runs over any stripe that reaches it.
            c.Fill(below, _shade.Fade(.8f));
            foreach (var stripe in stripes) c.Trace($"{stripe}", _stripe, 5.5f);
            c.Trace($"{top}", _line, 3.4f);
        });
    }
}
