using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Stands at a door with flowers, has been seen, and has a finger on his lips. Below the flowers a lone pocket would look like a label.</summary>
sealed class AnonymousStatue(HeroLook look, Costume wear) : EverydayStatue(look,
    wear with
    {
        HasCalmSleeves = true, Jacket = wear.Jacket is { } jacket ? jacket with { Details = jacket.Details & ~JacketDetail.Pockets, Hem = 760 } : null,
    })
{
    protected override Place Hips { get; } = Place.World.Turned(-24, 2, 12);
    protected override Place Chest => Place.World.Turned(-14, 6, -10) with { Origin = Hips.At(0, 30, 1) };
    protected override Vector2 Shrug => new(3, 3);
    public override float Away => 100;

    protected override void Pose(Sculpture clay, DressedBody body)
    {
        var stalks = Place.Along(Eyes + new Vector3(14, -38, 26), new(-.14f, .9f, .45f), Vector3.UnitZ);
        // in their shadow his coat and hand would be lost in the night
        clay.IsLight = true;
        clay.Bouquet(stalks);
        body.Hold(1, stalks.At(0, -1, 0), stalks.Up, 4.2f, new(1, -.5f, -1.2f));
        clay.IsBefore = true;
        body.Arm(-1, Eyes + new Vector3(-2, -27.2f, 15.5f), new(-.6f, -1, .3f), new(.2f, 1, 0), new(-.4f, .1f, .95f)).Point(4);
        (clay.IsBefore, clay.IsLight) = (false, false);
        foreach (var side in new[] { -1, 1 }) body.Leg(side, Hips.Origin + new Vector3(side * 10, -86, 0), Vector3.UnitZ, new(side * .3f, 0, 1));
    }
}
