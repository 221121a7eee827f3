/*
 * Models an open hand that is already in the picture: it fills no skin, but adds shade and lines.
 * Draw first lays the broad shades within the outline of the hand, then the thin creases over them
 * without that limit, so the points of the creases must themselves stay on the hand.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.StoryArt;

/// <summary>The hand that offers the way lies open: one sees the ball of its thumb and the lines of its palm. In pixels of its still.</summary>
static class OpenPalm
{
    static readonly SKColor _shade = Tone.Hex("F7BFA0"), _line = Tone.Hex("D07868");

    public static void Draw(SKCanvas c)
    {
        using var hand = Curve.Closed("505,601! 520,586 533,570 546,553! 560,546 578,541 584,546 580,553 566,564 555,576 554,582! 566,583 590,580 620,571 "
            + "655,557 657,563 650,570 636,576! 670,573 673,579 664,587 655,592! "
            + "664,595 662,602 645,610 634,614! 636,622 625,628 605,635 580,638 566,643 524,643!");
        c.Inside(hand, () =>
        {
            c.Layer(SKBlendMode.SrcOver, () =>
            {
                using var below = Curve.Closed("500,606! 520,622 545,634 575,630 600,624 636,614! 640,660! 500,660!");
                c.Fill(below, _shade);
            }, 1);
            c.Stroke($"556,585 560,598 555,612 543,624", 9, _shade, .4f, .1f);
            c.Stroke($"531,575 546,562 562,552 578,547", 5, _shade.Mix(Tone.White, .3f), .3f, .1f);
            // Each start gives a stroke that ends 44 further right and 13 higher: 590,597 goes by
            // 610,593 to 634,584.
            foreach (var (x, y) in new[] { (590, 597), (592, 610), (590, 623) }) c.Stroke($"{x},{y} {x + 20},{y - 4} {x + 44},{y - 13}", 5, _shade, .4f, .2f);
        });
        // This crease follows nearly the same points as the wide shade above, and so lies in its
        // middle. Move the two together.
        c.Stroke($"555,584 561,598 556,612 544,624", 2.2f, _line, .4f, .1f);
        c.Stroke($"560,594 572,600 584,610 590,620", 1.9f, _line, .4f, .1f);
        c.Stroke($"572,588 578,594 588,598", 1.7f, _line, .4f, .1f);
        // Short ticks, each 2 to the right and 8 down: 622,573 ends at 624,581.
        foreach (var (x, y) in new[] { (622, 573), (630, 584), (626, 600), (613, 616) })
            c.Stroke($"{x},{y} {x + 2},{y + 4} {x + 2},{y + 8}", 1.5f, _line.Fade(.8f), .4f, .1f);
    }
}
