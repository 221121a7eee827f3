using System.Numerics;
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Bends down to us and holds out a sweet; the other hand is at his belt. In pale trousers that would be lost.</summary>
sealed class TreatingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear with { BottomColor = Tone.Hex("343C7C") })
{
    static readonly Stuff _red = Stuff.Of("FF4A48", Finish.Leather, .4f), _stripe = Stuff.Of("FFE6B0", Finish.Leather);

    protected override Place Hips { get; } = Place.World.Turned(-16, 8, 12);
    protected override Place Chest => Place.World.Turned(-20, 14, -13) with { Origin = Hips.At(0, 29, 6) };
    public override float Away => 108;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        // the shadow of this arm would cut his shirt to pieces
        clay.IsLight = true;
        clay.IsBefore = true;
        var held = body.Pinch(1, Eyes + new Vector3(16, -14, 28), new(.9f, -1, -.2f), new(-.4f, 1, .2f), new(.65f, .1f, -.8f), .9f);
        Sweet(clay, Place.World.Turned(-16, 8, 60) with { Origin = held + new Vector3(-2.7f, 4.5f, -.7f) });
        clay.IsBefore = false;
        clay.IsLight = false;
        body.Arm(-1, Hips.Origin + new Vector3(-21, 9, 4), new(-1, 0, -.4f), new(.6f, -.3f, .7f), new(-.7f, .4f, .7f)).Relax(26, 3);
        foreach (var side in new[] { -1, 1 }) body.Leg(side, Hips.Origin + new Vector3(side * 11, -86, 0), Vector3.UnitZ, new(side * .3f, 0, 1));
    }

    /// <summary>In paper that is twisted at both ends.</summary>
    static void Sweet(Sculpture clay, Place at)
    {
        clay.Tube(mark => mark.X * 5 % 1 < .4f ? _stripe : _red, at.Up, [new(at.At(-3, 0, 0), .5f), new(at.At(-2.4f, 0, 0), 1.6f), new(at.At(0, 0, 0), 2.5f),
            new(at.At(2.4f, 0, 0), 1.6f), new(at.At(3, 0, 0), .5f)], null, 0, 40, 40);
        foreach (var side in new[] { -1, 1 })
            clay.Sheet(mark => mark.Y * 5 % 1 < .3f ? _red.Fold : _red, (u, v) =>
                at.At(side * (2.7f + 3 * u), (v - .5f) * (.8f + 4.6f * u), .5f * MathF.Sin(v * 16) * u), .2f, null, 10, 24);
    }
}
