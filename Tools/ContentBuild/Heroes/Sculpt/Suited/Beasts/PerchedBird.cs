using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A bird that sits with closed wings, fourteen centimetres high.</summary>
/// <param name="wing">by place along it, from the shoulder to its tip</param>
sealed class PerchedBird(Sculpture clay, Stuff plumage, Func<Vector3, Stuff> wing, Stuff beak)
{
    static readonly Stuff _eye = Stuff.Of("2A1838", Finish.Leather), _glint = Stuff.Of("FFFFFF", glow: 1);

    /// <summary>By place along its body from the tail to the throat, where that is not all alike.</summary>
    public Func<Vector3, Stuff> Breast { get; init; } = _ => plumage;

    public void Sit(Place at)
    {
        var body = clay.NewGroup();
        clay.Tube(wing, at.Up, [new(at.At(0, 5, -5), 1.6f, .6f, .6f), new(at.At(0, 3.4f, -10), 2, .5f, .5f), new(at.At(0, 2.6f, -12.6f), 1.2f, .3f, .3f)],
            null, 0, 16, 20);
        clay.Tube(Breast, at.Up, [new(at.At(0, 4.4f, -7), .8f), new(at.At(0, 5, -4), 3, 2.8f, 2.8f), new(at.At(0, 5.8f, 0), 4, 3.6f, 3.8f),
            new(at.At(0, 7.4f, 3), 3.6f), new(at.At(0, 10, 4.2f), 2.6f), new(at.At(0, 11, 4.4f), 2)], null, body, 60, 48);
        clay.Ball(plumage, at.To(0, 11.4f, 4.8f), 2.9f, 2.8f, 3, body);
        clay.Tube(beak, at.Up, [new(at.At(0, 11.2f, 7), 1.1f, .9f, .9f), new(at.At(0, 11, 9), .8f, .6f, .7f), new(at.At(0, 10.4f, 10.8f), .1f)], null, 0, 16,
            16);
        foreach (var side in new[] { -1, 1 })
        {
            clay.Tube(wing, at.Way(side, 0, 0), [new(at.At(side * 3, 8, 4), .5f), new(at.At(side * 3.7f, 7, 1.4f), 2.4f, .9f, .9f),
                new(at.At(side * 3.5f, 6, -3), 2.4f, .9f, .9f), new(at.At(side * 2.2f, 4.8f, -8), 1.3f, .6f, .6f), new(at.At(side * 1.2f, 4.2f, -12), .2f)],
                    null, 0, 48, 24);
            clay.Ball(_eye, at.To(side * 2.2f, 12, 6.2f), .7f, .8f, .6f);
            clay.Ball(_glint, at.To(side * 2.5f, 12.4f, 6.6f), .26f, .3f, .2f);
            // its toes close over what it sits on
            clay.Tube(beak, at.Front, [new(at.At(side * 1.2f, 3, 0), .6f), new(at.At(side, .4f, .2f), .45f), new(at.At(side * 1.1f, .1f, 1.3f), .5f),
                new(at.At(side * 1.1f, -1, 1.9f), .4f)], null, 0, 24, 12);
        }
    }

    /// <summary>Feathers, or small round sheets of metal, lie over each other in rows.</summary>
    public static Stuff Feather(Stuff[] run, Vector3 at, float rows, float count)
    {
        var along = at.X * rows;
        var (down, across) = (along % 1, (at.Y * count + (int)along % 2 * .5f) % 1 - .5f);
        // the end of each one stands off, and is bright
        var end = .96f - 1.9f * across * across;
        return Stuff.Of(run, down > end ? .12f : down > end - .26f ? 1 : .35f + .3f * down);
    }
}
