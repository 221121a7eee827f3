/*
 * Paints three pens and then the pocket over them, so that only their upper ends stay in sight,
 * all placed from the middle of the pocket's upper edge.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>On the breast of a white coat, with a pen for each kind of result.</summary>
static class PenPocket
{
    public static void Draw(SKCanvas c, Shades cloth, Shades welt, float x, float y)
    {
        foreach (var (aside, high, tone) in new[] { (-13f, 32f, "E8485A"), (0, 40, "2F6FD8"), (13, 28, "FFC531") })
        {
            // With y at 290 the middle pen runs from 250 to 298, and the welt, which reaches 299,
            // hides its lower end.
            var (at, top) = (x + aside, y - high);
            c.Part($"{at - 4.5f},{y + 8}! {at - 4.5f},{top + 3}! {at},{top}! {at + 4.5f},{top + 3}! {at + 4.5f},{y + 8}!", Shades.Of(Tone.Hex(tone)), .6f);
            c.Trace($"{at + 1},{top + 7}! {at + 1},{y + 4}!", Tone.Silver, 2.6f);
        }
        using var bag = Curve.Closed($"{x - 23},{y}! {x + 23},{y}! {x + 21},{y + 40}! {x},{y + 48}! {x - 21},{y + 40}!");
        c.Throw(bag, 2, 5);
        c.Part(bag, cloth, 2, .5f);
        c.Part($"{x - 24},{y - 3}! {x + 24},{y - 3}! {x + 23},{y + 9}! {x - 23},{y + 9}!", welt, .3f);
    }
}
