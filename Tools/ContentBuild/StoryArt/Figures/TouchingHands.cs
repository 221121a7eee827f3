using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>Hands that lie on each other throw their shade on the lower one, or they would look like one. In pixels of their still.</summary>
static class TouchingHands
{
    public static void Draw(SKCanvas c)
    {
        using var lower = Curve.Closed("560,662! 566,653 574,648! 598,659 618,668! 604,671 602,676 604,681 619,686 651,696 673,713 722,731! 718,743 700,742 "
            + "660,736 630,738 608,730 576,722! 586,712! 576,688");
        c.Inside(lower, () => c.Layer(SKBlendMode.Multiply,
            () => c.Trace($"576,648 598,660 612,668 600,671 599,679 619,688 651,698 673,715 690,722", Tone.Hex("C0667C"), 15), 2.5f));
        // the thumb below would show between fingers, and its shade on the jacket
        c.Fill("672,617! 675,615 682,616 686,623! 678,621", Tone.Hex("8C1468"));
        c.Fill("560.5,631! 562,625 566,621 571,619.5! 582,626.5 590,631.5! 584,632.5 577,632 572,634 568.5,639! 563,638", Tone.Hex("F9A819"));
        c.Fill("606,667! 612,666 617,670! 611,672 606,671!", Tone.Hex("8A3444"));
        // its own fingers lie side by side
        c.Trace($"664,720! 646,717 627,712 608,710!", Tone.Hex("741C28"), 2.2f);
    }
}
