/*
 * Paints a glass jar full of loose buttons, tied up with a cloth cap. The buttons come from
 * ButtonBox.Button and are held inside the glass outline; shade and reflections go over them, so
 * that the glass seems to be in front. Cap comes last, because its hem hangs over the neck of the
 * jar.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Those buttons that have not found a place in the collector's box yet, under a cap of cloth. It stands on 0.</summary>
static class ButtonJar
{
    static readonly Shades _cloth = Shades.Of(Tone.Hex("F0506A")), _cord = Shades.Of(Tone.Hex("FFD88A"));
    static readonly SKColor _rim = Tone.Hex("2E6A8A");

    public static void Draw(SKCanvas c, SceneLayer layer)
    {
        c.Layer(SKBlendMode.Multiply, () => c.Spot(12, -1, 74, 15, Tone.Hex("5A2E4A"), .7f), 3);
        using var glass = Curve.Closed($"-44,-128! -44,-118 -60,-104 -64,-84 -63,-10 -54,0 54,0 63,-10 64,-84 60,-104 44,-118 44,-128!");
        c.Fill(glass, Tone.Hex("E4F8F4"), Tone.Hex("9AC8D8"));
        c.Inside(glass, () =>
        {
            // Twenty buttons, 35 apart and about 40 wide, so they overlap, and later rows lie on
            // earlier ones. Odd rows are shifted by 16 and odd columns sunk by 4 to look heaped.
            // Places are multiples of eleven, which makes them plastic and gives them palette
            // colours; they still alternate between two and four holes. Place 22, third in the
            // first row, is a star.
            for (var row = 0; row < 5; row++)
                for (var column = 0; column < 4; column++)
                    ButtonBox.Button(c, -58 + column * 35 + row % 2 * 16, -74 + row * 16 + column % 2 * 4, 20, 11 * (row * 4 + column),
                        row * 3 + column * 2);
            c.Crescent(glass, new(9, 7), Tone.Hex("3A4A90").Fade(.4f));
            c.Stroke($"-51,-88 -54,-60 -51,-16", 9, Tone.White.Fade(.85f), .4f, .2f);
            c.Stroke($"52,-80 55,-50 52,-24", 4, Tone.White.Fade(.7f), .4f, .2f);
            c.Trace($"-62,-86 -30,-82 30,-82 62,-86", Tone.White.Fade(.6f), 2);
        });
        c.Line(glass, _rim, 2.4f);
        Cap(c);
    }

    /// <summary>It is gathered by a cord, and falls in folds below that.</summary>
    static void Cap(SKCanvas c)
    {
        using var cap = Curve.Closed($@"-48,-134! -46,-150 -24,-158 24,-158 46,-150 48,-134! 66,-108 54,-102 44,-108 32,-99 18,-106 4,-98 -10,-106
            -24,-99 -38,-107 -52,-101 -66,-108");
        c.Throw(cap, 3, 6);
        c.Part(cap, _cloth, 2.4f, .8f);
        c.Inside(cap, () =>
        {
            // Odd rows of dots move by 8, about half the spacing of 17, so the pattern is
            // staggered.
            for (var row = 0; row < 5; row++)
                for (var column = -4; column <= 4; column++) c.Spot(column * 17 + row % 2 * 8, -152 + row * 12, 3.4f, 3.2f, Tone.Hex("FFF4E0"), .9f);
            // Folds spread as they fall: the one that starts at -40 passes -48 and ends at -52.8.
            foreach (var x in new[] { -40, -22, -4, 14, 32 }) c.Stroke($"{x},-132 {x * 1.2f},-120 {x * 1.32f},-104", 5, _cloth.Shade, .6f, .1f);
        });
        c.Cord($"-49,-134! 0,-129 49,-134!", _cord, 6, 3.4f);
        // Loop and loose end are mirrored about 8, not 0. The knot sits on that same point and is
        // painted last to hide where they meet.
        foreach (var side in new[] { -1, 1 })
        {
            c.Cord($"8,-131! {8 + side * 16},-146 {8 + side * 24},-132 8,-130!", _cord, 5, 2.8f);
            c.Cord($"8,-130! {8 + side * 8},-118 {8 + side * 13},-104!", _cord, 5, 2.8f);
        }
        using var knot = Geo.Disc(8, -131, 4.4f);
        c.Part(knot, _cord, 1.8f, .5f);
    }
}
