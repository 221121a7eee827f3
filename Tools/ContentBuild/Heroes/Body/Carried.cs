/*
 * Turns the trims of a costume into things to hold, each given as the side of the picture and a
 * callback that paints it. By tests the trims one after another and yields a pair for each it
 * finds; the painters below draw around the grip at 0,0 and take the hero's accent where they need
 * it. Nothing is painted until a caller invokes the callback, and no state is kept between calls.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>What a hero has along wherever he stands. Painted with the grip at 0,0, as it hangs from a resting hand.</summary>
static class Carried
{
    /// <returns>the side of the picture on which the hand is, and the thing in it</returns>
    public static IEnumerable<(int Side, Action<SKCanvas> Thing)> By(HeroLook look, Costume wear)
    {
        // The tests do not exclude each other: two trims yield two things, even for the same hand,
        // in the order written here. A costume with none of them yields an empty sequence.
        if (wear.Has(Trim.Clipboard)) yield return (-1, Clipboard);
        if (wear.Has(Trim.Spanner)) yield return (-1, c => Spanner(c, Shades.Of(look.Accent)));
        // The prop is turned upside down about the grip, as it has to hang from the hand.
        if (wear.Has(Trim.Lamp)) yield return (1, c => c.Move(0, 0, () => new Prop(PropKind.Lamp, look.Accent).Draw(c), turn: 180));
        if (wear.Has(Trim.Pillow)) yield return (-1, c => Pillow(c, Shades.Of(look.Accent)));
        if (wear.Has(Trim.Lens)) yield return (1, c => c.Move(0, 0, () => new Prop(PropKind.Lens, look.Accent).Draw(c), 1.45f));
        if (wear.Has(Trim.Fan)) yield return (-1, c => Fan(c, Shades.Of(look.Accent)));
        if (wear.Has(Trim.Tools)) yield return (1, c => Mallet(c, Shades.Of(look.Accent)));
        if (wear.Has(Trim.Tablet)) yield return (1, c => Tablet(c, Shades.Of(look.Accent)));
    }

    static void Clipboard(SKCanvas c) => c.Move(0, 0, () =>
    {
        var (board, paper, metal) = (Shades.Of(Tone.Hex("B07A48")), Shades.Of(Tone.Paper), Shades.Of(Tone.Silver));
        c.Part($"-62,-14! 62,-14! 62,176! -62,176!", board, .7f);
        // The lower left corner is cut off between -40,166 and -52,154, like a sheet with a bent
        // corner.
        c.Part($"-52,4! 52,4! 52,166! -40,166! -52,154!", paper, .5f);
        foreach (var (y, end) in new[] { (34, 40), (54, 30), (74, 40) }) c.Trace($"-40,{y}! {end},{y}!", Tone.Gray, 3.6f);
        c.Trace($"-40,142! -18,118 4,130 40,96", Tone.Blue, 5);
        // Painted last, since the clip has to lie over both the board's top edge and the paper.
        // The grip at 0,0 falls on it.
        c.Part($"-26,-24! 26,-24! 30,10! -30,10!", metal, .5f);
    });

    static void Spanner(SKCanvas c, Shades grip) => c.Move(0, 0, () =>
    {
        var steel = Shades.Of(Tone.Hex("AEBCCB"));
        c.Part($"-11,-64! 11,-64! 14,176! -14,176!", steel, .8f);
        // The sleeve reaches from -70 to 52 around the hand and covers the steel there, so it
        // follows the shaft.
        c.Part($"-14,-70! 14,-70! 15,52! -15,52!", grip, .7f);
        c.Part($"-16,164! -46,190 -50,236 -30,262! -16,222! 16,222! 30,262! 50,236 46,190 16,164!", steel, 1);
        using var hole = Geo.Disc(0, -50, 6);
        c.Fill(hole, grip.Line);
    }, turn: -90);

    static void Mallet(SKCanvas c, Shades head) => c.Move(0, 0, () =>
    {
        var (wood, iron) = (Shades.Of(Tone.Hex("C98A4E")), Shades.Of(Tone.Silver));
        c.Part($"-10,-52! 10,-52! 12,176! -12,176!", wood, .7f);
        // The head covers the end of the shaft at 176; the iron bands then stand 4 out above and
        // below it, from 124 to 210.
        c.Part($"-66,128! 66,128! 72,166 66,206! -66,206! -72,166", head, 1.1f);
        foreach (var side in new[] { -1, 1 }) c.Part($"{side * 42},124! {side * 58},124! {side * 58},210! {side * 42},210!", iron, .4f);
    }, turn: 38);

    /// <summary>The night sky on paper, between gilded ribs.</summary>
    static void Fan(SKCanvas c, Shades paper) => c.Move(0, -22, () =>
    {
        // Counts the leaves, not the sticks: 8 leaves need 9 sticks, which is why the second loop
        // runs to ribs itself. At 17 degrees each the fan opens 136 degrees, from -68 to 68.
        const int ribs = 8;
        const float spread = 17;
        for (var i = 0; i < ribs; i++)
        {
            var (a, b, inner, end) = (Tip(i, 188), Tip(i + 1, 188), Tip(i, 84), Tip(i + 1, 84));
            c.Part($"{a.X},{a.Y}! {b.X},{b.Y}! {end.X},{end.Y}! {inner.X},{inner.Y}!", i % 2 == 0 ? paper : Shades.Of(paper.Base.Mix(Tone.Night, .22f)), .3f);
            // Half a step puts the star in the middle of its leaf, and the three distances keep
            // neighbours from standing in one arc. All lie between the leaf's edges at 84 and 188.
            var star = Tip(i + .5f, i % 3 == 0 ? 158 : i % 3 == 1 ? 122 : 142);
            using var light = Geo.Star(star.X, star.Y, i % 2 == 0 ? 11 : 7, 4, .34f);
            c.Fill(light, Tone.Gold);
        }
        for (var i = 0; i <= ribs; i++)
        {
            // The sticks go 8 past the inner edge of the leaves at 84, so no gap shows. The two
            // outer ones run on to 190 and frame the paper.
            var (tip, edge) = (Tip(i, 92), Tip(i, 190));
            c.Trace($"0,0! {tip.X},{tip.Y}!", Tone.Bronze, 8);
            c.Trace($"0,0! {tip.X},{tip.Y}!", Tone.Gold, 4.5f);
            if (i is 0 or ribs) c.Trace($"{tip.X},{tip.Y}! {edge.X},{edge.Y}!", Tone.Gold, 6);
        }

        static SKPoint Tip(float rib, float reach)
        {
            // Measured from straight down, so rib 4 of 8 gives 0,reach. The division by 2f keeps
            // the middle exact if the count becomes odd.
            var (sin, cos) = MathF.SinCos((rib - ribs / 2f) * spread * MathF.PI / 180);
            return new(sin * reach, cos * reach);
        }
    });

    static void Tablet(SKCanvas c, Shades glow) => c.Move(0, 0, () =>
    {
        using var frame = Geo.Round(Geo.Box(-66, -18, 132, 186), 14);
        c.Part(frame, Shades.Of(Tone.Hex("F4F2FF")), .8f);
        // The screen starts at 22, which leaves the broad rim above it for the hand at 0,0.
        using var screen = Geo.Round(Geo.Box(-54, 22, 108, 134), 7);
        c.Part(screen, Shades.Of(Tone.Night.Mix(glow.Base, .25f)), 1.4f, 0);
        c.Trace($"-42,124! -18,92! 4,110! 40,52!", glow.Base, 6);
        foreach (var (y, end) in new[] { (40, 4), (56, -12) }) c.Trace($"-42,{y}! {end},{y}!", Tone.White, 5);
    }, turn: 14);

    /// <summary>Held in the arms, it lies across the body: what is down here is then on the right, and what is on the left lies below the arms.</summary>
    static void Pillow(SKCanvas c, Shades trim) => c.Move(0, -34, () =>
    {
        var linen = Shades.Of(Tone.Hex("FBF3E6"));
        using var shape = Curve.Closed(
            $"-150,-162! -108,-140 -60,-152 -6,-156 50,-150 92,-136 130,-156! 116,-104 128,-50 132,0 128,50 116,104 132,158! 92,138 50,152 -6,158 -60,154 -108,142 -150,164! -138,108 -152,52 -156,0 -152,-52 -138,-108");
        c.Part(shape, linen, 2.4f, 2);
        // Clipped to the pillow, because several folds start at or beyond its edge.
        c.Inside(shape, () =>
        {
            // the arms sink into it, and what swells below them lies in their shadow
            using var hollow = Curve.Closed($"6,-134! -26,-112 -46,-60 -54,0 -46,62 -24,112 8,136! 30,60 30,-60");
            c.Fill(hollow, linen.Shade);
            using var deep = Curve.Closed($"0,-116! -20,-84 -30,0 -20,84 0,118! 16,40 16,-40");
            // Lies within the hollow and is darker, so it has to come second; together they make
            // the dent deepen in two steps.
            c.Fill(deep, linen.Shade.Mix(linen.Line, .3f));
            // Each fold is drawn above and below the middle by changing the sign of y.
            foreach (var side in new[] { -1, 1 })
            {
                c.Stroke($"4,{side * 116} -2,{side * 138} 4,{side * 162}", 11, linen.Shade, .7f);
                c.Stroke($"-18,{side * 104} -52,{side * 122} -84,{side * 120}", 11, linen.Shade, .1f);
                c.Stroke($"22,{side * 104} 52,{side * 118} 80,{side * 112}", 10, linen.Shade, .1f);
                c.Stroke($"-146,{side * 160} -122,{side * 124} -116,{side * 92}", 9, linen.Shade, .15f);
                c.Stroke($"126,{side * 154} 102,{side * 122} 96,{side * 92}", 9, linen.Shade, .15f);
            }
            c.Stroke($"88,-70 98,-6 88,64", 12, Tone.White, .5f);
        });
        // The trim runs a little inside the two short edges and has to follow them if the outline
        // changes.
        c.Trace($"-142,-152 -130,-106 -144,-50 -147,0 -144,50 -130,106 -142,154", trim.Base, 6);
        c.Trace($"122,-146 108,-102 119,-50 123,0 119,50 108,102 124,148", trim.Base, 6);
    });
}
