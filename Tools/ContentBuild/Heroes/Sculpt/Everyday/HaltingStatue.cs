using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Stops whoever is behind her with the flag of those who lead children over a street.</summary>
sealed class HaltingStatue(HeroLook look, Costume wear) : EverydayStatue(look, wear)
{
    readonly Stuff _leather = new(look.Team.Deep(), Finish.Leather), _flap = new(look.Team.Color(), Finish.Leather),
        _gold = new(Shades.Brass.Base, Finish.Metal);
    static readonly Stuff _yellow = Stuff.Of("FFD22E", glow: .3f), _ink = Stuff.Of("2A2458"), _stick = Stuff.Of("F8F4FF", Finish.Leather);
    static readonly Inscription _words = Inscription.Across(28, 17, 8.4f, "横断中");

    protected override Place Hips { get; } = Place.World.Turned(30, -2, -14);
    protected override Place Chest => Place.World.Turned(18, 2, 9) with { Origin = Hips.At(0, 30, 1) };
    protected override float Hands => 1.2f;
    public override float Away => 112;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var flag = Place.World.Turned(0, 0, -7) with { Origin = Eyes + new Vector3(-19, -20, 34) };
        body.Hold(-1, flag.Origin, flag.Right, 1.1f, new(-1, -1.2f, .8f));
        clay.Tube(_stick, Vector3.UnitZ, [new(flag.At(-9, 0, 0), 1.1f), new(flag.At(36, 0, 0), 1.1f)], null, 0, 20, 20);
        clay.Sheet(at => _words.Shows((at.Y - .5f) * 28, (.5f - at.X) * 17) ? _ink : _yellow,
            (u, v) => flag.At(6.5f + v * 28, -u * 17, 1.6f * u * MathF.Sin(v * 9)), .3f, null, 80, 120);
        body.Hang(1);
        var bag = Hips.Turned(14) with { Origin = Hips.At(13, 1, 15) };
        clay.Tube(_leather, bag.Front, [new(body.Chest.At(8.8f, -6, 14.2f), 1.9f, .5f, .5f), new(bag.At(2, 9, 1), 1.9f, .5f, .5f)], null, 0, 20, 16);
        clay.Plate(at => at.Y > -1 ? _flap : _leather, _leather, bag,
            [(-8, -10), (8, -10), (10, -8), (10, 8), (8, 10), (-8, 10), (-10, 8), (-10, -8)], 4, 1, 1);
        clay.Ball(_gold, bag.To(0, -1, 5), 1.6f, 1.6f, .8f);
        body.Stand();
    }
}
