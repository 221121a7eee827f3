using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Sits astride a chair, its back before him, and shows us that there is one more.</summary>
sealed class InvitingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(-16, 12);
    static readonly Stuff _wood = Stuff.Of("D88A4A"), _dark = Stuff.Of("9A5634"), _felt = Stuff.Of("E8505A");

    protected override Place Hips { get; } = _view.Turned(4, 4, 0);
    protected override Place Chest => _view.Turned(12, 20, 6) with { Origin = Hips.At(0, 29, 4) };
    public override float Away => 138;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var seat = _view with { Origin = Hips.At(0, -11, 4) };
        Chair(clay, seat, 1);
        foreach (var side in new[] { -1, 1 })
            body.Leg(side, seat.At(side * 30, -41, 14), _view.Way(side * .8f, .4f, 1), _view.Way(side * .55f, 0, 1));
        body.Arm(-1, seat.At(7, 43, 22), _view.Way(-1, -.2f, .4f), _view.Way(1, -.1f, .1f), _view.Way(.1f, 1, .4f)).Pose(4, (10, 16, 10), (12, 18, 10),
            (14, 20, 12));

        var free = _view.Turned(-26) with { Origin = seat.At(70, 0, -6) };
        clay.As(FigurePart.Ground, () => Chair(clay, free, -1));
        clay.Cat(free.To(0, 1, 1).Turned(-10), Tone.Hex("F4F0FF"));
        body.Arm(1, body.Shoulder(1) + _view.Way(30, -13, 35), _view.Way(.3f, -1, .1f), _view.Way(1, .15f, .4f), _view.Way(.1f, -1, .1f)).Pose(12, (4, 8, 5),
            (6, 10, 6), (10, 14, 8), (14, 18, 10));
    }

    /// <param name="seat">the middle of its seat</param>
    /// <param name="back">on which side its back is: 1 before us</param>
    static void Chair(Sculpture clay, Place seat, int back)
    {
        clay.Plate(at => at.Z < 2.4f ? _wood : _felt, _dark, new(seat.At(0, -1, 0), seat.Right, -seat.Front, seat.Up),
            [(-18, -18), (18, -18), (18, 18), (-18, 18)], 1.4f, .6f);
        foreach (var side in new[] { -1, 1 })
        {
            clay.Tube(_wood, seat.Front, [new(seat.At(side * 16, 42, back * 20), 1.9f), new(seat.At(side * 16, 0, back * 17), 2),
                new(seat.At(side * 17, -46, back * 19), 1.7f)], null, 0, 24, 16);
            clay.Tube(_wood, seat.Front, [new(seat.At(side * 16, -2, back * -16), 2), new(seat.At(side * 17, -46, back * -18), 1.7f)], null, 0, 12, 16);
        }
        foreach (var (high, thick) in new[] { (40f, 3.4f), (26, 2.2f), (14, 2.2f) })
            clay.Tube(_wood, seat.Up, [new(seat.At(-17, high, back * (17 + high * .07f)), thick, 1.3f, 1.3f), new(seat.At(17, high, back * (17 + high * .07f)),
                thick, 1.3f, 1.3f)], null, 0, 10, 20);
    }
}
