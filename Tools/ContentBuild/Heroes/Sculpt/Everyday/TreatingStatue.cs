using System.Numerics;
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Bends down to us with a sweet on his palm; the other hand is at his belt. In pale trousers that would be lost.</summary>
sealed class TreatingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear with { BottomColor = Tone.Hex("343C7C") })
{
    static readonly Stuff _red = Stuff.Of("FF4A48", Finish.Leather, .4f), _stripe = Stuff.Of("FFE6B0", Finish.Leather),
        _gold = Stuff.Of("FFC83A", Finish.Leather, .3f);

    protected override Place Hips { get; } = Place.World.Turned(-16, 8, 12);
    protected override Place Chest => Place.World.Turned(-20, 14, -13) with { Origin = Hips.At(0, 29, 6) };
    public override float Away => 108;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        // the shadow of this arm would cut his shirt to pieces
        clay.IsLight = true;
        var palm = Place.World.Turned(0, 28) with { Origin = Eyes + new Vector3(22, -29.5f, 39) };
        body.Arm(1, palm.Origin, new(1, -.6f, 0), palm.Way(-.9f, .05f, .5f), palm.Way(.1f, -1, .1f)).Relax(12, 5);
        clay.IsLight = false;
        // across the palm, one behind the other
        Sweet(clay, palm.To(-11.8f, 3.7f, 6.2f).Turned(-50), _red);
        Sweet(clay, palm.To(-5, 3.8f, 2.4f).Turned(-64), _gold);
        body.Arm(-1, Hips.Origin + new Vector3(-20, 12, 11), new(-1, 0, -.4f), new(1, -.35f, .3f), new(-.2f, .5f, 1)).Relax(34, 3);
        foreach (var side in new[] { -1, 1 }) body.Leg(side, Hips.Origin + new Vector3(side * 11, -86, 0), Vector3.UnitZ, new(side * .3f, 0, 1));
    }

    /// <summary>In paper that is twisted at both ends.</summary>
    static void Sweet(Sculpture clay, Place at, Stuff paper)
    {
        clay.Tube(mark => mark.X * 5 % 1 < .4f ? _stripe : paper, at.Up, [new(at.At(-3, 0, 0), .5f), new(at.At(-2.4f, 0, 0), 1.6f), new(at.At(0, 0, 0), 2.5f),
            new(at.At(2.4f, 0, 0), 1.6f), new(at.At(3, 0, 0), .5f)], null, 0, 40, 40);
        foreach (var side in new[] { -1, 1 })
            clay.Sheet(mark => mark.Y * 5 % 1 < .3f ? paper.Fold : paper, (u, v) =>
                at.At(side * (2.7f + 3 * u), (v - .5f) * (.8f + 4.6f * u), .5f * MathF.Sin(v * 16) * u), .2f, null, 10, 24);
    }
}
