/*
 * Adds up to three parts round the neck: the collar, the inside of a standing collar and the stone
 * on the chest. Add decides which are needed from the suit's Neck and Worn values, and hands
 * Collar and Inside to the puppet as painting callbacks. Most collars are given as a right half
 * only, which Pair mirrors. Widths start from N and S, so the shapes follow the neck and shoulders
 * of the figure.
 */
using Pelso.Engine.Rigs;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What is worn round the neck, and the stone on the chest.</summary>
sealed class SuitCollars(SuitKit kit) : SuitPiece(kit)
{
    float N => Frame.Neck;
    float S => Frame.Shoulder;

    public override void Add()
    {
        // The collar is bound by height, to the neck at 128 and to the chest at 178, so its upper
        // edge can follow the head while its lower edge stays on the body. The inside uses the
        // same two heights, or it would part from the collar in motion.
        if (Suit.Neck != SuitNeck.None)
            Trunk.Round(Puppet.Part("collar", 56, Puppet.Along(p => p.Y, (128, "neck"), (178, "chest")), Collar, 34), 12);
        if (Suit.Neck is SuitNeck.High or SuitNeck.Wings)
            Trunk.Round(Puppet.Part("collarInside", 32, Puppet.Along(p => p.Y, (128, "neck"), (178, "chest")), Inside, 34), 12);
        if (Suit.Worn != StonePlace.Chest) return;
        // The node has to be there before the bends and the part that name it. Equal amounts on
        // both scales let the stone swell evenly with the breath.
        Puppet.Node("core", "chest", 0, 226);
        Puppet.Bend("Breath", "core", RigChannel.ScaleX, .04f);
        Puppet.Bend("Breath", "core", RigChannel.ScaleY, .04f);
        Puppet.Bend("BodyTurn", "core", RigChannel.X, 24);
        // Depth 58 puts the stone over the collar at 56. It sits 16 lower with a cravat or sailor
        // collar, whose cloth comes further down the middle.
        Puppet.Part("core", 58, Puppet.On("core"), c => Jewel(c, 0, Suit.Neck is SuitNeck.Cravat or SuitNeck.Sailor ? 238 : 222, .8f));
    }

    void Collar(SKCanvas c)
    {
        switch (Suit.Neck)
        {
            // it runs down to the zip
            case SuitNeck.High when Suit.Front == SuitFront.Zip:
                // This guarded case must stand before the plain High, which would otherwise take
                // every High collar.
                Pair(c, $"{N - 6},176! {N + 2},142 {N + 6},108! {N + 38},110! {N + 52},156 {N + 46},204! 12,246! {N * .3f},214");
                break;
            case SuitNeck.High:
                Pair(c, $"{N - 6},186! {N + 4},142 {N + 6},92! {N + 36},82! {N + 46},150 {N + 36},208!");
                break;
            case SuitNeck.Wings:
                Pair(c, $"{N - 8},182! {N + 7},138 {N + 18},104! {N + 66},70! {N + 60},146 {N + 29},206!");
                break;
            case SuitNeck.Sailor:
                // Frame.Slope is asked at the same x as the corner, so the collar lies along the
                // shoulder whatever its width.
                Pair(c, $"{N - 2},128! {N + 22},134 {S * .74f},{Frame.Slope(S * .74f) - 6}! {S * .72f},222! 20,226! 2,238! 6,206");
                break;
            case SuitNeck.Fleece:
                // Nine tufts on a curve, listed from the outside in: the middle one is at 204 with
                // size 30, and the outermost, at i = 4, are at about 118 with size 26.
                Fluff(c, [.. new[] { -4, 4, -3, 3, -2, 2, -1, 1, 0 }.Select(i => (i * S * .19f, 204 - i * i * 5.4f, 30f - MathF.Abs(i)))]);
                break;
            case SuitNeck.Muffler:
                // A wound scarf is not symmetrical, so it goes round Pair. The lower turn is sewn
                // first and the upper one overlaps it.
                Sew(c, $"{-N - 34},150 {-N - 40},190 -10,218 {N + 24},200 {N + 40},162 {N + 22},142 0,156", Colour, null, 0,
                    () => Fold(c, $"{N + 30},160 0,196 {-N - 36},180", Colour, 12));
                Sew(c, $"{-N - 10},112! {-N - 34},134 {-N - 24},166 4,184 {N + 28},162 {N + 31},130 {N + 10},114! 0,142", Colour, Glow, 2.6f,
                    () => Fold(c, $"{N + 20},134 0,160 {-N - 26},146", Colour, 10));
                break;
            case SuitNeck.Cravat:
                Pair(c, $"{N - 2},128! {N + 16},118! {N + 40},166 {N + 22},214! {N - 4},176", Colour);
                Sew(c, $"-15,158! 15,158! 26,196 14,214! 24,236 0,254 -24,236! -14,214 -26,196", Panel, null, 0, () =>
                {
                    Fold(c, $"-6,160 -10,200 -12,250", Panel, 8);
                    Fold(c, $"7,160 9,200 8,250", Panel, 8);
                });
                Stud(c, 0, 166, 8);
                break;
            default:
                Pair(c, $"{N - 4},176! {N + 6},132 {N + 22},118! {N + 52},152 {N + 40},214!");
                break;
        }
    }

    /// <summary>A standing collar goes round behind the neck, where one sees its lining.</summary>
    void Inside(SKCanvas c)
    {
        // Width and top follow the outer corners in Collar, just inside them: 84 against 82 for a
        // High collar without a zip, 74 against 70 for Wings. Change them together.
        var (wide, top) = Suit.Neck == SuitNeck.High ? (N + 34, 84) : (N + 60, 74);
        using var lining =
            Curve.Closed($"{-wide},{top}! {-wide * .5f},{top + 16} 0,{top + 20} {wide * .5f},{top + 16} {wide},{top}! {N + 30},206! {-N - 30},206!");
        c.Rim(lining, Colour.Line, 3);
        c.Fill(lining, Colour.Shade.Mix(Colour.Line, .2f), Colour.Shade.Mix(Colour.Line, .62f));
        // The stroke runs along the upper edge itself, and the clip keeps only the half of it that
        // lies on the lining.
        c.Inside(lining, () => c.Stroke($"{-wide},{top} {-wide * .5f},{top + 16} 0,{top + 20} {wide * .5f},{top + 16} {wide},{top}", 10, Metal.Base, end: .9f));
    }

    /// <summary>
    /// The outline describes the half at positive x. The right half is drawn last, so it lies on
    /// top wherever the two overlap at the middle.
    /// </summary>
    void Pair(SKCanvas c, FormattableString outline, Shades? tone = null)
    {
        using var right = Curve.Closed(outline);
        using var left = right.Mirrored();
        foreach (var half in new[] { left, right })
        {
            c.Throw(half);
            Sew(c, half, tone ?? Colour, Metal.Base, 3.4f);
        }
    }
}
