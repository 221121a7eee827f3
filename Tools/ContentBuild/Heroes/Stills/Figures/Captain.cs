/*
 * Paints the captain's costume piece by piece in one fixed set of canvas coordinates. The public
 * methods are separate layers, so the caller decides what lies over what, and the pieces are cut
 * to overlap: the sash, for instance, hides where trunk and legs meet. Only the arm takes its path
 * and shoulder from outside, since it has to follow a pose. Moving one outline therefore means
 * checking its neighbours.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Gou on the prow: one foot up, one fist on the hip, the anchor upright in the other hand.</summary>
static class Captain
{
    static readonly Shades _navy = Shades.Of(Tone.Hex("3C4080")), _white = Shades.Of(Tone.Hex("FFF8EE")), _red = Shades.Of(Tone.Hex("E8552E")),
        _gold = Shades.Of(Tone.Hex("FFC84A"));

    public static void Cloak(SKCanvas c)
    {
        using var cloak = Curve.Closed($@"200,596! 90,640 20,740 -240,860! -240,1330! 40,1150 120,1190 230,1110 330,1180 430,1100 540,1130! 560,900 540,720
            480,610!");
        c.Shaped(cloak, _red, () =>
        {
            // The gradient replaces the flat red, darkest near the shoulder and brightest towards
            // the flying hem; the creases have to come after it.
            c.Fill(cloak, new SKPoint(500, 600), new SKPoint(0, 1150), Tone.Hex("A82A4A"), Tone.Hex("E8552E"), Tone.Hex("FF8A4A"));
            foreach (var fold in new FormattableString[] { $"200,640 90,820 -40,960", $"220,700 130,920 40,1150", $"250,800 220,960 120,1190",
                $"480,700 500,900 430,1100", $"300,900 280,1040 230,1110" }) c.Crease(_red, 40, fold);
        });
    }

    public static void Legs(SKCanvas c)
    {
        Leg(c, "420,930 500,1060 560,1200 600,1420", 104, 92, 78, 70);
        // The raised leg comes second, so that its knee lies over the standing one. It has a fifth
        // point at the bend, and a fifth width to go with it.
        Leg(c, "330,930 250,1000 168,1090 176,1230 210,1420", 108, 112, 98, 80, 70);
    }

    static void Leg(SKCanvas c, string way, params float[] widths) => c.Sleeve(_navy, way, leg =>
    {
        // The minus puts the red stripe on the lit side of the leg, away from its dark edge.
        c.Along(leg, -leg.DarkEdge * .7f, .09f, _red.Base);
        c.Folds(leg, _navy, 16, (.05f, .4f, .5f), (.08f, .34f, -.2f), (.44f, .7f, .5f), (.5f, .8f, -.1f));
    }, widths);

    /// <summary>The white coat is buttoned along the bend of the chest.</summary>
    public static void Trunk(SKCanvas c)
    {
        using var trunk = Curve.Closed($"296,572! 230,590 168,630 190,740 250,830 262,900! 486,906! 496,810 528,710 500,632 444,588! 370,616");
        c.Shaped(trunk, _navy, () =>
        {
            using var front = Curve.Closed($"280,570! 262,660 284,780 300,920! 478,920! 494,800 520,700 470,590!");
            c.Fill(front, new SKPoint(520, 600), new SKPoint(270, 900), _white.Base, _white.Base, _white.Shade);
            c.Line(front, _gold.Base, 9);
            c.Crease(_white, 26, $"500,800 440,840 360,836");
            c.Crease(_white, 26, $"290,820 340,870 420,876");
            c.Crease(_white, 24, $"300,640 330,700 380,720");
            // The coat's closing line runs between the two columns of buttons and bends with them,
            // so the three belong together when one is moved.
            c.Trace($"392,600 424,740 396,910", _white.Line.Thin(.6f), 4);
            foreach (var (left, right, y) in new[] { (340f, 462f, 668f), (352, 478, 736), (348, 466, 806) })
                foreach (var x in new[] { left, right })
                {
                    using var button = Geo.Disc(x, y, 12);
                    c.Part(button, _gold, 3, .5f);
                }
        });
        using var collar = Curve.Closed($"290,566! 360,604 446,584! 462,622 440,660 370,676 300,640 278,600");
        c.Shaped(collar, _white, () => c.Crescent(collar, new(10, -26), _white.Shade));
    }

    /// <summary>The sash is wound round the waist, and its ends fly.</summary>
    public static void Sash(SKCanvas c)
    {
        // The tails start at about (270, 900), inside the sash, and are drawn first so that it
        // covers their ends.
        foreach (var tail in new[] { "270,900 180,930 100,1010 10,1020", "280,910 210,980 150,1060 70,1110" })
            c.Tube(_red, tail, null, end => c.Folds(end, _red, 14, (0, .9f, .2f)), 22, 30, 34, 40);
        // Reaches from 838 to 972, over the trunk's hem at about 900 and the tops of the legs at
        // 930, so it has to be painted after both.
        using var sash = Curve.Closed($"250,838! 360,870 498,836! 508,890 504,940! 380,972 246,940! 240,890");
        c.Shaped(sash, _red, () =>
        {
            c.Crescent(sash, new(0, -46), _red.Shade);
            foreach (var y in new[] { 866, 896, 922 }) c.Crease(_red, 13, $"250,{y} 370,{y + 28} 500,{y}");
        });
        c.Facets([new(372, 876), new(410, 902), new(372, 944), new(334, 902)], Tone.Hex("FF5A7A"), .5f, 5);
    }

    /// <param name="way">from the shoulder to the wrist</param>
    public static void Arm(SKCanvas c, string way, SKPoint shoulder, float turn)
    {
        c.Sleeve(_navy, way, sleeve =>
        {
            c.Folds(sleeve, _navy, 15, (.3f, .56f, .6f), (.36f, .6f, .1f), (.12f, .34f, -.3f));
            c.Round(sleeve, .8f, 1, _red);
            // Overlaps the start of the red cuff by .01 and comes after it, so that no sleeve
            // shows between them.
            c.Round(sleeve, .78f, .81f, _gold);
        }, 66, 62, 58, 52, 44);
        // The epaulette is drawn around its own origin, then set on the shoulder and turned in
        // degrees.
        c.Move(shoulder.X, shoulder.Y, () => Epaulette(c), turn: turn);
    }

    static void Epaulette(SKCanvas c)
    {
        // Ten strands, from -78 to 75. Each is 19 wide at the foot but the step is 17, so the next
        // one overlaps it and the fringe has no gaps.
        for (var x = -78; x < 78; x += 17)
        {
            // The fringe is shorter towards its ends: about 78 long at x = 7, but 78 - 18 = 60 at
            // x = -78.
            var low = 78 - x * x * .003f;
            using var strand = Curve.Closed($"{x},0! {x + 16},0! {x + 19},{low} {x + 10},{low + 8} {x},{low}");
            c.Part(strand, _gold, 3.4f, .5f);
        }
        // Last, because it hides the strands' straight upper ends at y = 0.
        using var cap = Curve.Closed($"-92,20! -84,-30 -30,-62 34,-58 84,-22 98,24! 40,10 -40,8");
        c.Trimmed(cap, _red, _gold.Base, 13);
    }
}
