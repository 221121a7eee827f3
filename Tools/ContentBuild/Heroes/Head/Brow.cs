using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The form of one brow, x towards the ear.</summary>
static class Brow
{
    static readonly Dictionary<BrowKind, (SKPoint[] Line, float[] Widths)> Forms = new()
    {
        [BrowKind.Arch] = (Curve.Points("-21,4 -6,-5 12,-7.5 30,4"), [.5f, 2.7f, 2.5f, .2f]),
        [BrowKind.Straight] = (Curve.Points("-24,3 -9,-1 10,-4 31,2"), [.5f, 3, 2.9f, 1.9f, .1f]),
        [BrowKind.Sharp] = (Curve.Points("-26,9 -9,2.5 13,-8 31,-5"), [.6f, 3.2f, 3, .2f]),
        [BrowKind.Soft] = (Curve.Points("-22,-7 -7,-8 11,-3 28,8"), [.7f, 2.8f, 2.4f, .3f]),
        [BrowKind.High] = (Curve.Points("-20,-5 -6,-14 11,-15 28,-4"), [.6f, 2.8f, 2.5f, .3f]),
        [BrowKind.Cocked] = (Curve.Points("-22,1 -6,-9 12,-12.5 31,-3"), [.5f, 2.8f, 2.5f, .2f]),
        [BrowKind.Heavy] = (Curve.Points("-25,14 -9,8 11,3 33,13"), [.6f, 3, 3, 2.1f, .1f]),
        [BrowKind.Short] = (Curve.Points("-15,0 -5,-4.5 6,-4.5 17,1"), [.6f, 3.3f, 3, .4f]),
    };

    public static void Draw(SKCanvas c, HeroLook look, int side, SKColor color)
    {
        // a cocked brow has a calm neighbour
        var (line, widths) = Forms[look.Brows == BrowKind.Cocked && side < 0 ? BrowKind.Sharp : look.Brows];
        using var brow = new Ribbon(line, Ribbon.Widths([.. widths.Select(w => w * look.Brow)])).Outline;
        c.Save();
        if (side < 0 && look.Marks.HasFlag(Mark.Scar))
        {
            // no hair grows on it
            using var scar = Curve.Poly(21, -24, 23.4f, -24, 8.8f, 12, 6.4f, 12);
            c.ClipPath(scar, SKClipOperation.Difference, true);
        }
        c.Fill(brow, color);
        c.Restore();
    }

    /// <summary>Healed long ago, it runs on over the skin on both sides of the brow.</summary>
    public static void Scar(SKCanvas c) => c.Stroke($"20,-17 14,-4 7,10", 3.4f, Tone.Hex("C4614E").Fade(.85f), .5f, .15f);
}
