/*
 * Poses a figure who holds a battery upright in one fist and a wrapped sweet between the
 * fingertips of the other hand. Both arms and both props are made first, under the two switches,
 * and the legs after these are cleared. Each hand is set before its prop: the battery is placed
 * from the grip point, the sweet from the point that Pinch returns.
 */
using System.Numerics;
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Wanted to give us a sweet, and has held out a battery.</summary>
sealed class MistakingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear with { BottomColor = Tone.Hex("343C7C") })
{
    static readonly Stuff _red = Stuff.Of("FF4A48", Finish.Leather, .4f), _stripe = Stuff.Of("FFE6B0", Finish.Leather),
        _green = Stuff.Of("1FA88A", Finish.Leather, .3f), _gold = Stuff.Of("FFB83A", Finish.Leather, .3f), _steel = Stuff.Of("D8DCF0", Finish.Metal);

    /// <summary>Half of the battery's width, in centimetres.</summary>
    const float Round = 2.7f;

    protected override Place Hips { get; } = Place.World.Turned(-10, 6, 6);
    protected override Place Chest => Place.World.Turned(-12, 12, -9) with { Origin = Hips.At(0, 29, 6) };
    public override float Away => 108;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        // the shadows of these arms would cut his shirt to pieces
        clay.IsLight = true;
        clay.IsBefore = true;
        var (grip, up) = (Eyes + new Vector3(22, -21, 32), new Vector3(-.22f, 1, .05f).Unit());
        body.Hold(1, grip, up, Round, new(.9f, -1, -.2f));
        // The battery's middle is 5.4 above the grip and its lower end 8.4 below the middle, so 3
        // units stick out under the grip.
        Battery(clay, Place.Along(grip + up * 5.4f, up, new(-.2f, 0, 1)));
        // by one end of its paper
        var held = body.Pinch(-1, Eyes + new Vector3(-19.5f, -21, 25), new(-.9f, -1, -.2f), new(.3f, 1, .2f), new(-.65f, .1f, -.8f), .6f);
        // The wrapper ends 5.7 from the sweet's middle. Tilted by -62 degrees, this offset of
        // about 5.5 brings that end to the fingertips; change angle and offset together.
        Sweet(clay, Place.World.Turned(10, 8, -62) with { Origin = held + new Vector3(2.6f, 4.8f, .6f) });
        clay.IsBefore = false;
        clay.IsLight = false;
        foreach (var side in new[] { -1, 1 }) body.Leg(side, Hips.Origin + new Vector3(side * 11, -86, 0), Vector3.UnitZ, new(side * .3f, 0, 1));
    }

    static void Battery(Sculpture clay, Place at)
    {
        clay.Tube(mark => mark.X > .7f ? _gold : IsPlus(mark) ? _stripe : _green, at.Front,
            [new(at.At(0, -8.4f, 0), Round * .8f), .. new[] { -8, -4, 0, 4, 8 }.Select(y => new Ring(at.At(0, y, 0), Round)),
                new(at.At(0, 8.4f, 0), Round * .8f)], null, 0, 120, 120);
        clay.Tube(_steel, at.Front, [new(at.At(0, 8, 0), 1.1f), new(at.At(0, 9.4f, 0), 1.1f), new(at.At(0, 9.6f, 0), .6f)], null, 0, 12, 24);
    }

    static bool IsPlus(Vector3 mark)
    {
        // The factors stretch the surface marks so that both arms of the plus can share the same
        // limits.
        var (x, y) = (MathF.Abs(mark.Y - .25f) * 18, MathF.Abs(mark.X - .58f) * 24);
        // The larger distance bounds the length, the smaller one the width. Distances (0, 1.2) are
        // on the plus, while (.9, 1.2) fall in a corner between its arms.
        return MathF.Max(x, y) < 1.7f && MathF.Min(x, y) < .5f;
    }

    /// <summary>In paper that is twisted at both ends.</summary>
    static void Sweet(Sculpture clay, Place at)
    {
        clay.Tube(mark => mark.X * 5 % 1 < .4f ? _stripe : _red, at.Up, [new(at.At(-3, 0, 0), .5f), new(at.At(-2.4f, 0, 0), 1.6f), new(at.At(0, 0, 0), 2.5f),
            new(at.At(2.4f, 0, 0), 1.6f), new(at.At(3, 0, 0), .5f)], null, 0, 40, 40);
        // Each end fans from .8 wide at u 0 to 5.4 at u 1, and its ripple grows from nothing, so
        // it starts flat inside the sweet's tip.
        foreach (var side in new[] { -1, 1 })
            clay.Sheet(mark => mark.Y * 5 % 1 < .3f ? _red.Fold : _red, (u, v) =>
                at.At(side * (2.7f + 3 * u), (v - .5f) * (.8f + 4.6f * u), .5f * MathF.Sin(v * 16) * u), .2f, null, 10, 24);
    }
}
