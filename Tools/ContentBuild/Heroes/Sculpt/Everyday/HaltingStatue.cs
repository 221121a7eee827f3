using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Waits at a kerb with a hand on the strap of her bag, though nobody comes.</summary>
sealed class HaltingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    static readonly Stuff _leather = Stuff.Of("9A5A34", Finish.Leather), _flap = Stuff.Of("C07A42", Finish.Leather), _gold = Stuff.Of("FFCB5A", Finish.Metal);

    protected override Place Hips { get; } = Place.World.Turned(-6, 0, -7);
    protected override Place Chest => Place.World.Turned(2, 4, 6) with { Origin = Hips.At(0, 30, 1) };
    protected override Vector3 Wind => new(-8, 2, -6);
    public override float Away => 125;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var strap = body.Body.On(.69f, .345f, 4.6f);
        body.Hold(-1, strap, body.Body.On(.74f, .38f, 4.4f) - strap, 1.1f, new(-.7f, -1, .1f));
        var bag = Hips.To(16, 3, 11).Turned(34, 0, 4);
        clay.Tube(at => at.X > .5f ? _flap : _leather, bag.Front, [new(bag.At(0, -11, 0), 8, 2.6f, 2.6f, 5), new(bag.At(0, -10, 0), 9.4f, 3.6f, 3.6f, 5),
            new(bag.At(0, 7, 0), 9.4f, 3.4f, 3.4f, 5), new(bag.At(0, 8, 0), 8.4f, 2.4f, 2.4f, 5)], null, 0, 60, 60);
        clay.Ball(_gold, bag.To(0, -2, 4), 1.4f, 1.4f, .8f);
        body.Arm(1, bag.At(7, 15, -1), new(1, 0, -.7f), bag.Way(-.5f, -1, .35f), bag.Way(.3f, .3f, 1)).Relax(14, 4);
        foreach (var side in new[] { -1, 1 }) body.Leg(side, Hips.Origin + new Vector3(side * 10, -87, 0), new(0, 0, 1), new(side * .2f, 0, 1));
    }
}
