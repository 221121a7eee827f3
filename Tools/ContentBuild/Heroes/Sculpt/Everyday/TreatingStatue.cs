using System.Numerics;
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Bends down to us and holds out a sweet. In pale trousers that would be lost, and his cape would lie on one half of a
/// turned-down collar.</summary>
sealed class TreatingStatue(HeroLook look, Costume wear) : EverydayStatue(look,
        wear with
        {
            BottomColor = Tone.Hex("343C7C"), Top = wear.Top with { Kind = TopKind.Turtleneck },
            Jacket = wear.Jacket! with { Hem = 350, Kind = JacketKind.Stand }, HasPlainCape = true,
        })
{
    static readonly Stuff _red = Stuff.Of("FF3A5A", Finish.Crystal, .4f) with { Clear = .22f }, _cream = Stuff.Of("FFF0CC", Finish.Leather, .6f),
        _stick = Stuff.Of("FFFAF0", glow: .5f);

    protected override Place Hips { get; } = Place.World.Turned(-10, 8, 20);
    protected override Place Chest => Place.World.Turned(-30, 18, -20) with { Origin = Hips.At(0, 29, 6) };
    protected override float Hands => .78f;
    public override Vector3 Eyes => base.Eyes + new Vector3(0, 2, 0);
    public override float Away => 108;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        // the shadow of this arm would cut his shirt to pieces
        clay.IsLight = true;
        clay.IsBefore = true;
        var (grip, stick) = (Eyes + new Vector3(18, -24, 40), new Vector3(-.1f, 1, .1f).Unit());
        var pole = new Vector3(.55f, -1, -.5f);
        var elbow = StatueBody.Bend(body.Shoulder(1), grip, StatueBody.UpperArm, StatueBody.Forearm + 5, pole);
        var hand = StatueHand.Round(grip, stick, .8f, elbow, 1);
        var across = (hand.Up - stick * Vector3.Dot(hand.Up, stick)).Unit();
        // the thumb comes round behind the stick, and its tip is seen beyond it
        body.Arm(1, hand.Origin, pole, hand.Up, hand.Front).Grip(grip, stick, .8f,
        [
            grip - across * 3 + stick * 3.4f, grip - across * .4f + stick * 5.2f - hand.Front * 1.4f,
            grip + across * 3.2f + stick * 5 - hand.Front * 1.2f,
        ]);
        Lolly(clay, Place.Along(grip, stick, new(-.2f, 0, 1)));
        // the umbrella lies on his other shoulder
        var shaft = new Vector3(0, .8f, -.34f).Unit();
        var hold = body.Shoulder(-1) + new Vector3(-4.5f, -2, 25) - shaft * 5;
        body.Hold(-1, hold, shaft, 1.3f, new(-.5f, -1, -.3f));
        clay.IsBefore = false;
        clay.UmbrellaStick(Place.Along(hold, shaft, Vector3.UnitZ), 52);
        clay.IsLight = false;
        foreach (var side in new[] { -1, 1 }) body.Leg(side, Hips.Origin + new Vector3(side * 11, -86, 0), Vector3.UnitZ, new(side * .3f, 0, 1));
    }

    /// <summary>A coil of two colours on a stick.</summary>
    static void Lolly(Sculpture clay, Place at)
    {
        clay.Tube(_stick, at.Front, [new(at.At(0, -9, 0), .55f), new(at.At(0, 11, 0), .55f)], null, 0, 20, 20);
        var middle = at.To(0, 16, 0);
        clay.Ball(_cream, middle.To(0, 0, -.3f), 5.7f, 5.7f, .8f);
        clay.Ball(_red, middle, 1.4f, 1.4f, 1);
        foreach (var (stuff, from) in new[] { (_red, 0f), (_cream, MathF.PI) })
            clay.Tube(stuff, at.Front, [.. Enumerable.Range(0, 70).Select(i =>
            {
                // on the rim each runs on until it meets the other one
                var (turn, far) = (from + i * .17f, MathF.Min(.5f + i * .098f, 5.4f));
                return new Ring(middle.At(MathF.Sin(turn) * far, MathF.Cos(turn) * far, 0), 1.1f * MathF.Min(1, (69 - i) * .3f));
            })], null, 0, 200, 20);
    }
}
