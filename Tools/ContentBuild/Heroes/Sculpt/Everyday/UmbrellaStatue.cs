using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Looks out from under an umbrella and holds a second one out to us.</summary>
sealed class UmbrellaStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Place _view = Place.World.Turned(-8, 12);
    static readonly Stuff _green = Stuff.Of("2FBF8A", Finish.Silk), _inside = Stuff.Of("28A884"), _red = Stuff.Of("F0485A", Finish.Silk),
        _band = Stuff.Of("FFD66B"), _wood = Stuff.Of("A8683A", Finish.Leather);

    protected override Place Hips { get; } = _view.Turned(-10, 4, 4);
    protected override Place Chest => _view.Turned(10, 10, -5) with { Origin = Hips.At(0, 29.5f, 2) };
    protected override Vector3 Wind => new(-10, 3, -4);
    public override float Away => 128;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var grip = body.Shoulder(1) + new Vector3(7, -13, 20);
        var shaft = new Vector3(.2f, 1, -.24f).Unit();
        body.Hold(1, grip, shaft, 1.2f, new(1, -.9f, 0));
        clay.Umbrella(Place.Along(grip, shaft, new(0, .2f, 1)), _green, _inside);

        var closed = body.Shoulder(-1) + new Vector3(4, -24, 45);
        var way = new Vector3(.14f, 1, .12f).Unit();
        body.Hold(-1, closed, way, 1.9f, new(-1, -.8f, -.1f));
        Closed(clay, Place.Along(closed, way, new(0, 0, 1)));
        foreach (var side in new[] { -1, 1 })
            body.Leg(side, Hips.Origin + _view.Way(side * 7, -87, side * 4), _view.Way(0, 0, 1), _view.Way(side * .2f, 0, 1));
    }

    static void Closed(Sculpture clay, Place hold)
    {
        clay.Tube(at => at.X is > .62f and < .68f ? _band : _red, hold.Front,
            [new(hold.At(0, -52, 0), .5f), new(hold.At(0, -48, 0), 1), new(hold.At(0, -20, 0), 3), new(hold.At(0, -4, 0), 3), new(hold.At(0, 1, 0), 1.6f)],
            (t, turn) => .5f * MathF.Sin(turn * MathF.Tau * 6 + t * 8) * MathF.Sin(t * MathF.PI), 0, 60, 60);
        clay.Tube(_wood, hold.Right, [new(hold.At(0, 0, 0), 1.3f), new(hold.At(0, 16, 0), 1.3f), new(hold.At(3, 22, 0), 1.3f), new(hold.At(8, 22, 0), 1.3f),
            new(hold.At(10, 16, 0), 1.2f)], null, 0, 40, 16);
    }
}
