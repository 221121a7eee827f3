namespace Pelso.ContentBuild.Heroes;

/// <summary>The form of one brow, x towards the ear.</summary>
static class Brow
{
    static readonly Dictionary<BrowKind, (SKPoint[] Line, float[] Widths)> Forms = new()
    {
        [BrowKind.Arch] = (Curve.Points("-21,4 -6,-4 12,-6 29,4"), [.5f, 2.7f, 2.5f, .2f]),
        [BrowKind.Straight] = (Curve.Points("-24,0 -8,-2.5 11,-4 29,0"), [.9f, 3, 2.5f, .3f]),
        [BrowKind.Sharp] = (Curve.Points("-25,6 -8,1 13,-8 30,-5"), [.6f, 3.2f, 3, .2f]),
        [BrowKind.Soft] = (Curve.Points("-22,-4 -7,-6.5 11,-3 28,6"), [.7f, 2.8f, 2.4f, .3f]),
        [BrowKind.High] = (Curve.Points("-20,-2 -6,-10 11,-11 28,-1"), [.6f, 2.8f, 2.5f, .3f]),
        [BrowKind.Cocked] = (Curve.Points("-22,4 -6,-7 12,-11 30,0"), [.5f, 2.8f, 2.5f, .2f]),
        [BrowKind.Worn] = (Curve.Points("-23,-6 -8,-5.5 11,-1 29,6"), [.8f, 2.9f, 2.4f, .3f]),
        [BrowKind.Short] = (Curve.Points("-15,1 -5,-3 6,-3 17,2"), [.6f, 3.3f, 3, .4f]),
    };

    public static void Draw(SKCanvas c, HeroLook look, int side)
    {
        // a cocked brow has a calm neighbour
        var (line, widths) = Forms[look.Brows == BrowKind.Cocked && side < 0 ? BrowKind.Straight : look.Brows];
        using var brow = new Ribbon(line, Ribbon.Widths([.. widths.Select(w => w * look.Brow)])).Outline;
        c.Fill(brow, look.BrowColor);
    }
}
