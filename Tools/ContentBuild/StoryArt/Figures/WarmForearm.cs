using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>The red table would make an arm that lies on it pinker than the face it belongs to.</summary>
static class WarmForearm
{
    static readonly SKColor _line = Tone.Hex("7A3418");

    public static void Draw(SKCanvas c)
    {
        using var skin = Curve.Closed("502,537! 520,553 540,557 560,565 580,578 600,590 625,601 645,606 665,603 690,602 712,598 735,600 770,601 790,603 "
            + "800,608 800,614! 780,617 745,619 728,620! 734,628 737,638 732,648 729,652 730,658 724,663 716,666 714,671 700,672 685,668 672,662 "
            + "655,656 630,648 605,643 580,640 545,638 510,638 485,626 468,612 455,599!");
        c.Layer(SKBlendMode.Color, () => c.Fill(skin, Tone.Hex("F4B480").Fade(.7f)), 1);
        c.Layer(SKBlendMode.ColorDodge, () => c.Fill(skin, Tone.Hex("181810")), 1);
        // bent as it is, it has an inner fold and a bone at the elbow, and one at the wrist
        c.Trace($"505,536! 513,545 521,555 529,556", _line, 2.2f);
        c.Stroke($"521,556 511,562 505,572 504,584", 2.6f, _line, .1f, .05f);
        c.Stroke($"474,600 482,609 494,613 505,611", 2.4f, _line.Fade(.8f), .3f, .05f);
        c.Stroke($"641,612 648,616 650,623", 2.2f, _line.Fade(.7f), .3f, .1f);
        Finger(c);
    }

    /// <summary>Years of work have made it thick.</summary>
    static void Finger(SKCanvas c)
    {
        using var below = Curve.Closed("724,612! 750,609 775,609 797,608! 801,612 798,617 788,621 774,622 762,621 748,624 733,624 724,620!");
        c.Fill(below, new SKPoint(0, 608), new SKPoint(0, 624), Tone.Hex("F0A072"), Tone.Hex("E48C64"));
        c.Trace($"724,620! 733,624 748,624 762,621 774,622 788,621 798,617 801,612 800,607", _line, 2.4f);
        c.Stroke($"760,620 757,615 758,611", 2, _line.Fade(.7f), .2f, .1f);
        using var nail = Curve.Closed("786,604.5! 793,604 800,608! 796,610 789,609");
        c.Fill(nail, Tone.Hex("FFD0B0"));
        c.Line(nail, _line.Fade(.6f), 1.2f);
    }
}
