/*
 * Builds a filled lunch box, single rolls of omelette and a pair of chopsticks. `LunchBox` stacks
 * flat boards for case, lining and rice, then sets the food on top and calls `Omelette` for two of
 * the pieces. `Chopsticks` stands apart and works from two points in world axes.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Lunch for one, and what one eats it with.</summary>
static class LunchBoxes
{
    static readonly Stuff _black = Stuff.Of("3A2E48", Finish.Leather), _rice = Stuff.Of("FFFCF4", glow: .2f), _plum = Stuff.Of("E2323F"),
        _egg = Stuff.Of("FFD23E", glow: .2f), _rolled = Stuff.Of("F0A82E"), _green = Stuff.Of("5AB45A"), _meat = Stuff.Of("B8683A"),
        _wood = Stuff.Of("C8503A", Finish.Leather);

    /// <param name="place">the middle of its top</param>
    public static void LunchBox(this Sculpture clay, Place place, Stuff lacquer)
    {
        // Boards are thin along their front, so this place is tipped until its front points up.
        // From here on the third number of `flat.To` is height, while for `place.To` it is the
        // second.
        Place flat = new(place.At(0, -2.6f, 0), place.Right, -place.Front, place.Up);
        clay.Plank(lacquer, lacquer, flat, 15, 9.5f, 2.6f);
        clay.Plank(_black, lacquer, flat.To(0, 0, 2.2f), 14, 8.5f, .6f);
        // The rice spans -12.9 to -.1, which leaves the right half free for the rest.
        clay.Plank(_rice, _rice, flat.To(-6.5f, 0, 2.8f), 6.4f, 7.5f, .9f);
        clay.Ball(_plum, place.To(-6.5f, 1.2f, 0), 1.8f, 1.2f, 1.8f);
        foreach (var (x, z) in new[] { (3, -5), (8, -5) }) clay.Omelette(place.To(x, 1.2f, z));
        foreach (var (x, z, stuff) in new[] { (2.6f, 1f, _green), (5.4f, 2.2f, _green), (3.4f, 4.6f, _green), (9f, 1f, _meat), (11, 3.6f, _meat),
            (8, 5, _meat) })
            clay.Ball(stuff, place.To(x, 1, z), 2, 1.7f, 2);
    }

    public static void Omelette(this Sculpture clay, Place place)
    {
        clay.Tube(at => at.Z < .2f ? _rolled : _egg, place.Up, [new(place.At(-2.4f, 0, 0), 2.2f, 1.7f, 1.7f, 3),
            new(place.At(2.4f, 0, 0), 2.2f, 1.7f, 1.7f, 3)],
            null, 0, 8, 32);
    }

    /// <param name="tips">where they meet</param>
    public static void Chopsticks(this Sculpture clay, Vector3 hand, Vector3 tips)
    {
        var way = (hand - tips).Unit();
        // The sticks lie one above the other, 3.8 apart at the tips and 2.2 at the far ends, which
        // reach 9 beyond the hand.
        foreach (var side in new[] { -1, 1 })
            clay.Tube(_wood, Vector3.UnitZ, [new(tips + new Vector3(0, side * 1.9f, 1), .35f), new(hand + way * 9 + new Vector3(0, side * 1.1f, .5f), .6f)],
                null, 0, 12, 14);
    }
}
