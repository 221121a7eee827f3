/*
 * Draws a cat's head from the front and gives it direction without any real perspective. Draw
 * paints ears, skull, markings, eyes, whiskers and nose in that order round 0, 0, and moves and
 * turns the whole to its place. The argument aside shifts the features sideways and makes the half
 * that is turned away narrower, while lift shifts them up or down. Skull, Ear and Eye each draw
 * one feature from those values.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// Open and Half share the eyeball, Half with a lid over it; Shut is one stroke that sags, Glad one
/// that arches.
/// </summary>
enum CatEyes { Open, Half, Shut, Glad }

/// <summary>That of a cat, some 100 high round 0, 0.</summary>
static class CatHead
{
    /// <param name="aside">1 turns the face to the right, -1 to the left</param>
    /// <param name="lift">-1 looks up, 1 down</param>
    public static void Draw(SKCanvas c, Shades fur, float x, float y, float turn, float aside, float lift, CatEyes eyes,
        bool isSleek = false) => c.Move(x, y, () =>
    {
        // Ears go first so that the skull covers their roots. With aside at .5 the right ear gets
        // .88 of its width and the left 1.12.
        foreach (var side in new[] { -1, 1 }) Ear(c, fur, side, 1 - .24f * side * aside);
        // The sleek outline is the same for each value of aside; only the tufted one changes with
        // it.
        using var skull = isSleek ? Curve.Closed($"0,-48 34,-43 59,-18 68,6 64,26 44,42 0,48 -44,42 -64,26 -68,6 -59,-18 -34,-43") : Skull(aside);
        c.Part(skull, fur, 2.4f, 1);
        // For values from -1 to 1 the features move at most 17 sideways and 7 up or down; marks
        // nearer the edge take only a share of this, which makes the head look round.
        var (middle, high) = (aside * 17, lift * 7);
        var mark = CatPieces.Mark(fur);
        c.Inside(skull, () =>
        {
            foreach (var at in new[] { -17, 0, 17 })
                c.Stroke($"{middle * .5f + at * 1.2f},-54 {middle * .8f + at},-38 {middle + at * .5f},{high - 22}", 9, mark, .3f, .05f);
            foreach (var side in new[] { -1, 1 })
                foreach (var low in new[] { 6, 20 })
                    c.Stroke($"{side * 74},{low - 4} {side * 58 + middle * .3f},{low} {side * 46 + middle * .5f},{low + 3}", 7, mark, .3f, .05f);
            // brow, muzzle and chin are pale
            c.Spot(middle, 28 + high * .6f, 33, 20, Tone.Paper, .78f);
            c.Spot(middle, 10 + high, 11, 22, Tone.Paper.Fade(.9f), .5f);
        });
        foreach (var side in new[] { -1, 1 })
        {
            // the far eye is narrower
            var narrow = 1 - .2f * side * aside;
            // Eye knows only the right eye, so the left is mirrored. With aside at 1 the eyes
            // stand at 41.3 and -12.7: the far one is 24.3 from the middle of the face, the near
            // one 29.7. Looking up reaches the pupil as 0, for it moves only downwards.
            c.Move(middle + side * 27 * (1 - .1f * side * aside), high + 2, () => Eye(c, fur, eyes, MathF.Max(0, lift)), turn: side * 5, mirror: side < 0);
            c.Stroke($"{middle},{high * .8f + 24} {middle + side * 6},{high * .8f + 31} {middle + side * 14},{high * .8f + 26}", 3.2f, fur.Line, .4f, .3f);
            // The whiskers on the far side are drawn shorter: with aside at 1 their reach is
            // multiplied by .8 there and by 1.2 on the near side.
            foreach (var tip in new[] { 8, 22, 36 })
                c.Stroke($"{middle + side * 26},{high + 24} {middle + side * 62 * narrow},{high + tip} {middle + side * 96 * narrow},{high + tip + 6}", 2.6f,
                    Tone.White.Fade(.9f), .2f, .1f);
        }
        var nose = high * .8f + 14;
        c.Part($"{middle - 7},{nose} {middle},{nose - 2} {middle + 7},{nose} {middle},{nose + 8}!", Shades.Of(Tone.Hex("F48AA0")), .2f);
    }, turn: turn);

    static SKPath Skull(float aside)
    {
        // With aside at 1 the right half shrinks to .95 and the left grows to 1.05, while top and
        // chin stay at x = 0.
        var (left, right) = (1 + .05f * aside, 1 - .05f * aside);
        return Curve.Closed($"""
            0,-48 {34 * right},-43 {57 * right},-18 {62 * right},6 {75 * right},18! {62 * right},22! {68 * right},33! {50 * right},34! {30 * right},44 0,48
            {-30 * left},44 {-50 * left},34! {-68 * left},33! {-62 * left},22! {-75 * left},18! {-62 * left},6 {-57 * left},-18 {-34 * left},-43
            """);
    }

    static void Ear(SKCanvas c, Shades fur, int side, float wide)
    {
        // The roots at 57 and 10 are fixed and only the points between them follow the width, so
        // the ear stays joined to the skull: the upper outer point is at 52 for a width of 1 and
        // at 47.7 for .76.
        using var ear = Curve.Closed($"""
            {side * 57},-8! {side * (34 + 28 * wide)},-50 {side * (34 + 18 * wide)},-84 {side * (34 + 8 * wide)},-82 {side * (34 - 14 * wide)},-58
            {side * 10},-38!
            """);
        c.Part(ear, fur, 2.4f, .5f);
        using var inner = Curve.Closed($"""
            {side * 50},-20! {side * (34 + 20 * wide)},-48 {side * (34 + 13 * wide)},-70! {side * (34 - 4 * wide)},-56 {side * 22},-36!
            """);
        c.Fill(inner, Tone.Hex("F0909C").Mix(fur.Shade, .3f), Tone.Hex("F8B8B8").Mix(fur.Base, .2f));
        foreach (var hair in new[] { -5, 4, 12 })
            c.Stroke($"{side * (24 + hair)},-32 {side * (31 + hair)},-46 {side * (37 + hair)},-58", 6, Tone.Paper.Mix(fur.Light, .4f), .2f, .04f);
    }

    /// <summary>The right one; its inner corner is on the left.</summary>
    static void Eye(SKCanvas c, Shades fur, CatEyes eyes, float down)
    {
        var line = fur.Line.Mix(Tone.Ink, .4f);
        if (eyes == CatEyes.Shut) c.Stroke($"-16,0 -4,9 8,8 18,-3", 5.6f, line, .5f, .2f);
        if (eyes == CatEyes.Glad) c.Stroke($"-15,6 -5,-6 7,-7 17,3", 5.6f, line, .5f, .2f);
        if (eyes is CatEyes.Shut or CatEyes.Glad) return;
        using var ball = Curve.Closed("-15,6! -8,-10 6,-16 17,-8! 16,6 4,13 -8,12");
        c.Fill(ball, Tone.Hex("E8C83A"), Tone.Hex("B8F08A"));
        c.Inside(ball, () =>
        {
            // Looking down lowers and flattens the pupil: from middle -2 and half height 14 at 0
            // to middle 6 and half height 10 at 1.
            c.Spot(1, 8 * down - 2, 9, 14 - 4 * down, Tone.Night, .86f);
            c.Spot(0, -16, 22, 10, Tone.Night.Fade(.5f), .4f);
            c.Spot(-4, -6, 5, 5.5f, Tone.White, .8f);
            c.Spot(6, 5, 3, 3, Tone.White.Fade(.8f), .6f);
            if (eyes == CatEyes.Half)
            {
                // The lid comes after pupil and glints to cover their tops, and is larger than the
                // eye because the ball clips it.
                c.Fill(Curve.Poly(-30, -30, 30, -30, 30, -3, -30, 0), fur.Base.Mix(fur.Shade, .3f));
                c.Trace($"-30,0! 30,-3!", line, 4);
            }
        });
        // The rim is drawn outside the clip and last, so that it covers the edges of the fillings.
        c.Line(ball, line, 2);
        if (eyes == CatEyes.Open) c.Stroke($"-17,7 -8,-11 6,-17 21,-10", 6, line, .6f, .15f);
    }
}
