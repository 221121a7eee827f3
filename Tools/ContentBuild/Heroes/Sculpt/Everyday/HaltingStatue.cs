using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Stops whoever is behind her with a flat hand, and holds the strap of her bag with the other one.</summary>
sealed class HaltingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    readonly Stuff _leather = new(look.Team.Deep(), Finish.Leather), _flap = new(look.Team.Color(), Finish.Leather),
        _gold = new(Shades.Brass.Base, Finish.Metal);

    protected override Place Hips { get; } = Place.World.Turned(30, -2, -14);
    protected override Place Chest => Place.World.Turned(18, 2, 9) with { Origin = Hips.At(0, 30, 1) };
    protected override float Hands => 1.2f;
    public override float Away => 112;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        body.Arm(-1, body.Shoulder(-1) + new Vector3(-3, 8, 33), new(-.7f, -1, -.1f), new(-.1f, 1, .1f), new(-.1f, .1f, -1)).Relax(5, 5);
        body.Hold(1, body.Chest.At(8.2f, -5, 14.2f), new(-.6f, .8f, 0), 1.2f, new(1, -.8f, 0), 28);
        var bag = Hips.Turned(14) with { Origin = Hips.At(13, 1, 15) };
        clay.Tube(_leather, bag.Front, [new(body.Chest.At(8.8f, -6, 14.2f), 1.9f, .5f, .5f), new(bag.At(2, 9, 1), 1.9f, .5f, .5f)], null, 0, 20, 16);
        clay.Plate(at => at.Y > -1 ? _flap : _leather, _leather, bag,
            [(-8, -10), (8, -10), (10, -8), (10, 8), (8, 10), (-8, 10), (-10, 8), (-10, -8)], 4, 1, 1);
        clay.Ball(_gold, bag.To(0, -1, 5), 1.6f, 1.6f, .8f);
        body.Stand();
    }
}
