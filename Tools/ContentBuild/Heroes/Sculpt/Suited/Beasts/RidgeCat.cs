/*
 * Models a sitting cat with one front paw raised, from balls, tubes and a hoop measured from the
 * caller's place. Sit builds the trunk, tail, hind legs, standing leg and collar, then calls Paw
 * for the raised leg with its claws and Head for the rest. Coat and Crown choose between dark fur,
 * sheen and flash by the spot on the surface: Coat for long parts and thighs, Crown for the top of
 * the head.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A black cat that sits and shows us its claws, as whoever is beside it does. It is twenty centimetres high.</summary>
static class RidgeCat
{
    static readonly Stuff _fur = Stuff.Of("17132E") with { Kind = "cat" }, _sheen = Stuff.Of("46386E", glow: .25f) with { Kind = "cat" },
        _flash = Stuff.Of("A8A0F0", glow: .8f) with { Kind = "cat" }, _rose = Stuff.Of("C87AA8"), _eye = Stuff.Of("FFD83A", glow: .8f),
        _slit = Stuff.Of("14102E"), _collar = Stuff.Of("F0A82A", Finish.Leather), _bell = Stuff.Of("FFC83A", Finish.Metal),
        _claw = Stuff.Of("E4F6FF", glow: .8f), _pad = Stuff.Of("F09AC0", glow: .3f);

    /// <summary>Lightning edges its back, and a gleam lies beside that in strokes of fur.</summary>
    /// <param name="lit">the side that looks up to it: 0 is on the right, .25 in front</param>
    static Func<Vector3, Stuff> Coat(float lit) => at =>
    {
        // Y goes once round from 0 to 1, so taking off the nearest whole number gives the shorter
        // way to the lit side, at most .5. With lit .03 and Y .98 the difference is .95, which
        // becomes .05 and not .95; without that the flash would break off at the seam. The strokes
        // add 0 to .03.
        var around = MathF.Abs(at.Y - lit - MathF.Round(at.Y - lit)) + .06f * MathF.Abs(at.X * 6 % 1 - .5f);
        return around < .055f ? _flash : around < .16f ? _sheen : _fur;
    };

    /// <summary>From above it lies on a head.</summary>
    static Stuff Crown(Vector3 at)
    {
        // The cosine lets the gleam reach further down on one side, and the strokes take off up to
        // .07. The flash begins above X .83 at Y 0, and at about .86 at Y .25; at Y .5 it would
        // need more than 1.03.
        var high = at.X - .14f * MathF.Abs(at.Y * 14 % 1 - .5f) + .1f * MathF.Cos(at.Y * MathF.Tau);
        return high > .86f ? _flash : high > .7f ? _sheen : _fur;
    }

    public static void Sit(Sculpture clay, Place at)
    {
        var body = clay.NewGroup();
        clay.Tube(Coat(.03f), at.Front, [new(at.At(0, 0, -1), 4.4f), new(at.At(0, 4, -1), 5.2f, 4.6f, 5.4f), new(at.At(0, 9, 0), 4.1f),
            new(at.At(0, 13.4f, 1), 2.9f)], null, body, 40, 40);
        // The tail lies flat and takes Up as its front, so .25 puts the gleam on its upper side.
        clay.Tube(Coat(.25f), at.Up, [new(at.At(3, 1.6f, -4), 1.5f), new(at.At(7.4f, 1.4f, -2), 1.5f), new(at.At(9.4f, 1.4f, 2), 1.4f),
            new(at.At(7.4f, 1.3f, 5), 1.2f), new(at.At(5.4f, 1.2f, 5.6f), .4f)], null, 0, 40, 20);
        foreach (var side in new[] { -1, 1 })
        {
            clay.Ball(Coat(.07f), at.To(side * 4, 3, 1), 2, 3.2f, 3.4f);
        }
        // it stands on the other front leg, which grows out of its shoulder
        clay.Tube(Coat(.5f), at.Front, [new(at.At(-1.6f, 11, .6f), 2), new(at.At(-2.2f, 8, 2.6f), 2.1f), new(at.At(-2.2f, 4.6f, 4.2f), 1.35f),
            new(at.At(-2.1f, 1.8f, 4.8f), 1.2f)], null, body, 40, 24);
        clay.Ball(_fur, at.To(-2.2f, .9f, 5.8f), 1.9f, 1.2f, 2);
        // The trunk narrows from 4.1 at height 9 to 2.9 at 13.4, which is about 3.2 here, so a
        // hoop of 3.1 lies close to the neck. Whoever changes those rings must change this too.
        clay.Hoop(_collar, Place.Along(at.At(0, 12.4f, 1), at.Front, at.Up), 3.1f, .7f);
        clay.Ball(_bell, at.To(0, 11.4f, 4.3f), .9f, .9f, .9f);
        Paw(clay, at);
        Head(clay, at.To(0, 16.6f, 2).Turned(0, 4, -8));
    }

    static void Paw(Sculpture clay, Place at)
    {
        var group = clay.NewGroup();
        // The end of the arm, the pad, toes and claws are all measured from this place, but
        // shoulder and elbow are not: if the paw moves far, the elbow has to be moved by hand.
        var paw = at.To(8, 14, 6).Turned(0, 0, 12);
        clay.Tube(_fur, at.Front, [new(at.At(1.8f, 8.6f, 2.4f), 1.7f), new(at.At(5.4f, 8.8f, 4.4f), 1.5f), new(at.At(7.4f, 11.4f, 5.6f), 1.3f),
            new(paw.Origin, 1.9f, 1.3f, 1.3f), new(paw.At(0, 1.6f, 0), .8f)], null, group, 40, 24);
        clay.Ball(_pad, paw.To(0, -.3f, 1.2f), .9f, .75f, .4f);
        for (var i = -1; i <= 1; i++)
        {
            clay.Ball(_fur, paw.To(i * 1.25f, 1.3f - .3f * MathF.Abs(i), .3f), .8f, 1, .9f, group);
            // Turned by -14, 0 and 14 degrees, the claws spread like a fan, and the outer two
            // start .3 lower, as their toes do.
            var root = paw.To(i * 1.3f, 1.9f - .3f * MathF.Abs(i), .5f).Turned(0, 0, i * 14);
            clay.Tube(_claw, at.Front, [new(root.Origin, .5f), new(root.At(0, 1.5f, .2f), .36f), new(root.At(-.5f, 3, .5f), .04f)], null, 0, 12, 12);
        }
    }

    static void Head(Sculpture clay, Place at)
    {
        var group = clay.NewGroup();
        foreach (var side in new[] { -1, 1 })
        {
            var ear = at.To(side * 2.9f, 2.6f, -.4f).Turned(side * 14, -6, side * 18);
            clay.Tube(Coat(0), ear.Front, [new(ear.At(0, -1, 0), 2, 1, 1), new(ear.At(0, 1.2f, 0), 1.6f, .8f, .8f), new(ear.At(0, 3.8f, 0), .2f)], null, group,
                20, 20);
            clay.Tube(_rose, ear.Front, [new(ear.At(0, .2f, .8f), 1, .3f, .3f), new(ear.At(0, 2.4f, .4f), .2f)], null, 0, 12, 12);
            // tufts stand out from its cheeks
            for (var i = 0; i < 2; i++)
                clay.Tube(_fur, at.Front, [new(at.At(side * 2.6f, -.6f - i, .6f), 1.4f), new(at.At(side * (5.6f - .7f * i), -1.4f - 1.5f * i, .4f), .05f)],
                    null, group, 12, 16);
            clay.Ball(_eye, at.To(side * 1.9f, .3f, 3), 1.15f, 1.2f, .8f);
            // It must stand out of the eye to be seen: the eye reaches 3 + .8 = 3.8 forward, the
            // slit 3.7 + .3 = 4.
            clay.Ball(_slit, at.To(side * 1.85f, .3f, 3.7f), .34f, .9f, .3f);
            // The .45 is added after side is multiplied in, so the gleam lies on the same side of
            // both eyes, at 2.35 and -1.45.
            clay.Ball(_flash, at.To(side * 1.9f + .45f, .85f, 3.9f), .26f, .3f, .1f);
        }
        clay.Ball(Crown, at, 4.6f, 3.8f, 3.8f, group);
        clay.Ball(_fur, at.To(0, -1.5f, 2.2f), 2.1f, 1.4f, 1.8f, group);
        clay.Ball(_rose, at.To(0, -.8f, 4), .5f, .36f, .3f);
    }
}
