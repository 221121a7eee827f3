using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Nemu has woken up, and swings her bolster like a hammer at whoever made the noise.</summary>
sealed class BolsterStatue(Suit suit) : Statue
{
    static readonly Place _hips = Place.World.Turned(10, 4, -10);
    static readonly Place _chest = Place.World.Turned(-22, 10, 8) with { Origin = _hips.At(0, 27, 1) };

    public override Vector3 Eyes => _chest.At(0, 26, 1) + new Vector3(0, 8, 8);
    public override float Tall => .9f;

    readonly Stuff _ribbon = new(suit.Colour, Finish.Leather);

    public override void Build(Sculpture clay)
    {
        var shirt = new Nightshirt(clay);
        var body = new StatueBody(clay, new(13.4f, 12, 11, 13, .84f, .9f, 1), _hips, _chest);
        body.Trunk(at => at.X > .88f ? Nightshirt.Skin : Nightshirt.Silk(at.X, at.Y, 7, 6));

        var shaft = new Vector3(.5f, .62f, .6f).Unit();
        var grip = body.Shoulder(1) + new Vector3(17, -10, 32);
        var swings = body.Hold(1, grip, shaft, 1.8f, new(.9f, -1, 0), _ => Nightshirt.Lining, Nightshirt.Skin, .95f);
        clay.As(FigurePart.Weapon, () => shirt.Hammer(Place.Along(grip, shaft, new(-.5f, .1f, .8f))));
        var flung = body.Arm(-1, body.Shoulder(-1) + new Vector3(-36, 12, -12), new(-.2f, -1, -.4f), _ => Nightshirt.Lining);
        new StatueHand(clay, Nightshirt.Skin, Place.Along(flung.Wrist, new(-1, .6f, 0), new(.2f, .3f, -1)), -1, .95f).Pose(12, (8, 12, 8), (6, 10, 8),
            (8, 14, 8), (12, 18, 10));
        foreach (var (side, arm) in new[] { (-1, flung), (1, swings) }) shirt.Sleeve(body.Shoulder(side), arm.Elbow, arm.Wrist);
        clay.Skirt(body, at => at.X > .93f ? Nightshirt.Gold : Nightshirt.Silk(at.X, at.Y, 6, 16), .36f, 0, 1, _ => 74, 24, new(-22, 14, -8), 9, 1, _ribbon);
        shirt.Wool(_chest.To(0, 15, 0).Turned(0, 12), 15, 11, 4.6f, 18);
        foreach (var side in new[] { -1, 1 })
            clay.Leaf(Place.Along(body.On(.72f, .25f, 3), _chest.Way(side, -.4f, .2f), _chest.Front), _ => Nightshirt.Gold, 12, 4, side * 1.5f);
    }
}
