/*
 * Gives a waving hand back its shade, knuckles and nails, without an outline or a new fill of
 * skin. The soft shade is clipped to the hand, and the knuckles and then the nails are drawn over
 * it.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>The lit door would take knuckles and nails from the hand that waves before it. In pixels of its still.</summary>
static class WavingHand
{
    static readonly SKColor _shade = Tone.Hex("F8C494"), _line = Tone.Hex("E08A5C");

    /// <summary>
    /// Centre of each nail and its turn in degrees.
    /// </summary>
    static readonly (float X, float Y, float Turn)[] _nails = [(486, 464, -24), (500, 436, -26), (526, 435, -24), (562, 459, -20), (496, 543, -48)];

    public static void Draw(SKCanvas c)
    {
        using var hand = Curve.Closed("487,455! 500,460 512,478! 500,450 494,436 500,429 510,434 530,462! 520,440 524,429 534,432 556,465! 554,456 562,452 "
            + "572,465 583,485 592,504 606,520 615,550 622,575! 590,597 570,606! 545,590 520,572 500,558 488,544 496,534 512,542 524,548! 500,505 482,470");
        c.Inside(hand, () => c.Layer(SKBlendMode.SrcOver, () =>
        {
            c.Stroke($"578,482 592,512 604,546 616,586", 24, _shade, .6f, .5f);
            c.Stroke($"536,556 556,582 580,600", 12, _shade.Fade(.7f), .5f, .1f);
        }, 1.2f));
        // Each knuckle is a small arch round its point: 521,506 gives 515,509, then 521,504, then
        // 528,507.
        foreach (var (x, y) in new[] { (521, 506), (540, 500), (559, 496), (577, 499) })
            c.Stroke($"{x - 6},{y + 3} {x},{y - 2} {x + 7},{y + 1}", 3, _shade, .5f, .1f);
        // The nail is drawn round 0,0 and Move puts it in place, so one shape serves all the
        // entries.
        foreach (var (x, y, turn) in _nails)
            c.Move(x, y, () =>
            {
                using var nail = Curve.Closed("-3.6,3 -4,-2 0,-5 4,-2 3.6,3 0,4");
                c.Fill(nail, Tone.Hex("FFE2D4"));
                c.Line(nail, _line, 1.3f);
            }, 1, turn);
    }
}
