using System.Numerics;
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The rubber below a sneaker: waves across it, and a star on which its wearer turns.</summary>
static class SneakerTread
{
    /// <summary>Half of it, by how far it is from the ankle towards the toes.</summary>
    static readonly (float Along, float Half)[] _sides =
        [(-6.2f, 1.6f), (-5.2f, 2.9f), (-3.2f, 3.5f), (0, 3.5f), (3.4f, 3.3f), (7, 3.9f), (10.5f, 4.7f), (13.8f, 4.9f), (17, 4.2f),
            (19.4f, 2.9f), (20.8f, 1.2f)];

    /// <param name="shoe">as of its ankle</param>
    public static void Tread(this Sculpture clay, Place shoe, Stuff rubber, Stuff white)
    {
        Place sole = new(shoe.At(0, -10.1f, 0), shoe.Right, -shoe.Front, -shoe.Up);
        var groove = Stuff.On(rubber, rubber.Colour.Mix(Tone.Dusk, .42f));
        clay.Plate(at => Look(at.X, -at.Y), rubber, sole,
            [.. _sides.Select(static at => (at.Half, -at.Along)).Reverse(), .. _sides.Select(static at => (-at.Half, -at.Along))], .7f, .45f, 0, false);

        Stuff Look(float x, float along)
        {
            var off = new Vector2(x, along - 12);
            var far = off.Length();
            if (far < 3.3f) return far > 2.9f ? groove : far < Star(MathF.Atan2(off.X, off.Y)) ? white : rubber;
            // the arch never touches the ground
            if (along is > 2.4f and < 5.4f) return white;
            var wave = along + .9f * MathF.Abs(MathF.IEEERemainder(x, 2.2f));
            return MathF.Abs(MathF.IEEERemainder(wave, 1.9f)) < .34f ? groove : rubber;
        }
    }

    /// <summary>How far a star with five points reaches there.</summary>
    static float Star(float turn)
    {
        var aside = MathF.Abs(MathF.IEEERemainder(turn, MathF.Tau / 5));
        const float tip = 2.6f, dent = 1.1f, half = MathF.PI / 5;
        // along the straight edge from a tip to the next dent
        return tip * dent * MathF.Sin(half) / (tip * MathF.Sin(aside) + dent * MathF.Sin(half - aside));
    }
}
