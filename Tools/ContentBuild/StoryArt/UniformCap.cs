/*
 * Paints a cap around an origin between the eyes, in layers that lie over each other from back to
 * front. Draw either paints the view from behind and stops, or fits the canvas to the cap's age
 * and then adds shade, crown, band, peak and badge in that order. The turn of the head reaches the
 * front parts as one number, front: points near the middle move by a share of it while the ends at
 * the sides stay put, so the cap seems to turn without leaving the head. Piece paints the cloth
 * and lacquer shapes and clips their details to the outline.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>What those wear who drive, signal or announce, around the place between the eyes.</summary>
static class UniformCap
{
    /// <param name="isOld">worn for so long that it has settled on the head</param>
    public static void Draw(SKCanvas c, SKColor cloth, Seen seen, float turn, bool isOld)
    {
        // From behind, neither the turn nor the age counts, so this leaves before the canvas is
        // moved or scaled.
        if (seen == Seen.Away)
        {
            // Behind has its own outlines and needs none of the front layers.
            Behind(c, cloth);
            return;
        }
        // The shift comes before the scale, so it is measured in the caller's units: a turn of 1
        // moves an old cap by 5 against the turn.
        if (isOld) c.Translate(turn * -5, 0);
        // The point (0, -40) stays where it is while the rest shrinks towards it. The top at -206
        // comes down to about -176 on an old cap and to about -196 on another, which makes the old
        // one sit lower.
        c.Scale(isOld ? .87f : .92f, isOld ? .82f : .94f, 0, -40);
        // A turn of 1 gives 40. Each part takes its own share of it, more for what stands out
        // further: .3 for the piping, 1 for the badge, 1.2 for the tip of the peak.
        var front = turn * 40;
        // The shade on the brow comes first, so that crown and peak cover its upper part.
        Extras.Shade(c, $"M-104 -78 Q0 -104 104 -78 L100 -50 Q{84 + front * .6f} -12 {front * 1.1f} -9 Q{-84 + front * .6f} -12 -100 -50Z");
        Crown(c, cloth, front);
        Band(c, cloth, front);
        Peak(c, cloth, front);
        Badge(c, front);
    }

    static void Behind(SKCanvas c, SKColor cloth)
    {
        // The shadow lies beneath the crown and reaches below the band, where alone it stays in
        // sight.
        using (var shadow = Geo.Svg("M-120 -84 Q0 -46 120 -84 L114 -48 Q0 -14 -114 -48Z")) c.Fill(shadow, Tone.Dusk.Fade(.5f));
        Piece(c, cloth, "M-130 -92 Q-156 -134 -144 -166 Q-112 -212 0 -214 Q112 -212 144 -166 Q156 -134 130 -92 Q0 -60 -130 -92Z",
            cloth.Mix(Tone.White, .16f), cloth);
        // This darkens one side over the finished crown; the band comes after it and stays evenly
        // lit.
        using (var far = Geo.Svg("M64 -208 Q124 -200 144 -166 Q156 -134 130 -92 L76 -78 Q104 -150 64 -208Z")) c.Fill(far, cloth.Edge().Fade(.42f));
        Piece(c, cloth, "M-134 -100 Q0 -66 134 -100 L131 -66 Q0 -30 -131 -66Z", Tone.Gold, Tone.Gold.Shade());
    }

    /// <summary>Stiff cloth, with piping round its lid, that falls in folds towards the band.</summary>
    static void Crown(SKCanvas c, SKColor cloth, float front)
    {
        var (dark, light) = (Shades.Of(cloth).Shade, cloth.Mix(Tone.White, .34f));
        // Only the middle point follows the turn. The same edge serves to bound the lid and to
        // draw the piping, so the two can't drift apart.
        FormattableString edge = $"-124,-160! -96,-181 -50,-191 {front * .3f},-194 50,-191 96,-181 124,-160!";
        Piece(c, cloth, "M-106 -100 Q-128 -130 -120 -158 Q-100 -204 0 -206 Q100 -204 120 -158 Q128 -130 106 -100Z", cloth.Mix(Tone.White, .16f), cloth, () =>
        {
            // The edge is closed far above the crown, at -220 against its top near -206, so the
            // lid fills all above the piping and the clip of Piece cuts off the rest. Invariant
            // formatting keeps decimal commas out of a text in which commas part the coordinates.
            using var lid = Curve.Closed($"{FormattableString.Invariant(edge)} 124,-220! -124,-220!");
            c.Fill(lid, light, cloth.Mix(Tone.White, .2f));
            foreach (var (x, lean) in new[] { (-92, -12), (-66, -8), (66, 8), (92, 12) })
                c.Stroke($"{x},-104 {x + lean},-132 {x + lean * .8f},-160", 9, dark.Fade(.8f), .2f, .1f);
            c.Stroke($"-112,-114 -60,-128 0,-133 60,-128 112,-114", 13, dark.Fade(.8f), .5f, .5f);
            // The wider dark line goes first, so that 1.5 of it shows on either side of the gold
            // one.
            c.Trace(edge, cloth.Edge(), 6);
            c.Trace(edge, Tone.Gold, 3);
        });
    }

    static void Band(SKCanvas c, SKColor cloth, float front)
    {
        Piece(c, cloth, "M-108 -112 Q0 -138 108 -112 L106 -72 Q0 -100 -106 -72Z", Tone.Gold, Tone.Gold.Shade(), () =>
        {
            var woven = Shades.Brass.Line.Fade(.55f);
            c.Trace($"-112,-104! 0,-118 112,-104!", woven, 2.4f);
            c.Trace($"-112,-84! 0,-97 112,-84!", woven, 2.4f);
            for (var i = -9; i <= 9; i++)
            {
                // The sine crowds the marks towards the sides as on a round band: about 18 apart
                // in the middle, under 4 at the ends. The turn moves the middle mark fully and the
                // outermost not at all, and i * i bends the row down by about 13 at the ends.
                var (x, y) = (MathF.Sin(i * .16f) * 112 + front * .3f * (1 - MathF.Abs(i) / 9f), -107.5f + i * i * .16f);
                c.Trace($"{x - 4},{y + 5}! {x},{y - 3}! {x + 4},{y + 5}!", woven, 2);
            }
        });
    }

    /// <summary>Of lacquer, with a cord above it.</summary>
    static void Peak(SKCanvas c, SKColor cloth, float front)
    {
        // The lower edge moves by 1.2 of front and the upper one by only .4, so the peak points
        // where the face looks.
        var peak = $"M-104 -76 Q{front * .4f} -104 104 -76 Q{92 + front * .6f} -36 {front * 1.2f} -34 Q{-92 + front * .6f} -36 -104 -76Z";
        Piece(c, cloth, peak, Tone.Dusk, Tone.Ink, () =>
        {
            c.Stroke($"-98,-70 {-56 + front},-46 {front * 1.2f},-40 {56 + front},-46 98,-70", 4, Tone.Lilac.Fade(.7f), .5f, .3f);
            c.Stroke($"{front - 60},-66 {front * 1.1f - 20},-57 {front + 10},-56", 8, Tone.White.Fade(.5f), .4f, .1f);
        });
        // The cord is drawn outside the clip of the peak, over its upper edge, and the buttons
        // that follow cover its ends.
        c.Cord($"-102,-77! -50,-87 {front * .2f},-90 50,-87 102,-77!", Shades.Brass, 7, 4);
        foreach (var side in new[] { -1, 1 })
        {
            using var button = Geo.Disc(side * 99, -77, 6);
            c.Line(button, Shades.Brass.Line, 3);
            c.Fill(button, Shades.Brass.Light, Shades.Brass.Base);
        }
    }

    static void Badge(SKCanvas c, float front)
    {
        // One list of three leaves serves both sides, since side mirrors the offset as well as the
        // angle. They come before the stone, which covers their inner ends.
        foreach (var side in new[] { -1, 1 })
            foreach (var (x, y, turn) in new[] { (15, -142, 62), (24, -152, 40), (28, -165, 16) })
                c.Move(front + side * x, y, () =>
                {
                    using var leaf = Curve.Closed("0,0! 4,-6 0,-14! -4,-6");
                    c.Line(leaf, Shades.Brass.Line, 2.4f);
                    c.Fill(leaf, Tone.Gold.Light(), Tone.Gold);
                }, 1, side * turn);
        c.Facets([new(front, -184), new(front + 17, -163), new(front, -142), new(front - 17, -163)], Tone.Gold, .4f, 2);
    }

    static void Piece(SKCanvas c, SKColor cloth, string outline, SKColor top, SKColor bottom, Action? details = null)
    {
        using var shape = Geo.Svg(outline);
        // The line goes before the fill, which covers its inner part. Details may run past the
        // outline, as the threads of the band do at 112 against 108, because they are clipped.
        c.Line(shape, cloth.Edge(), 6);
        c.Fill(shape, top, bottom);
        if (details != null) c.Inside(shape, details);
    }
}
